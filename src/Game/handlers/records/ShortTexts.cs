namespace Vardeen.Handlers.Records;

/// <summary>Texts that stand on the screen as they come. Other players may have written them, with any client.</summary>
internal static class ShortTexts
{
    private const int LongestName = 48, LongestSpeech = 300;

    extension(myReader r)
    {
        public string readName() => oneLine(cut(r.readUTF(), LongestName));

        /// <summary>What a player says or has written somewhere.</summary>
        public string readChat() => oneLine(r.readSpeech());

        /// <summary>What a villager says, who may use several lines.</summary>
        public string readSpeech() => cut(r.readUTF(), LongestSpeech);
    }

    private static string cut(string text, int longest) => text.Length <= longest ? text : text[..longest];

    // A second line could pose as somebody else's, or as a notice.
    private static string oneLine(string text) => text.Replace('\n', ' ').Replace('\b', ' ').Replace('\r', ' ');
}
