namespace Vardeen.PracticeServer.Chat;

/// <summary>Who hears a line of a chat tab. A client names the tab in its player's language.</summary>
internal sealed record Channel(string[] names, Func<Character, Character, bool> isHeard)
{
    public static readonly Channel party =
        new(["Đội nhóm", "Party", "Tim", "Grupo"], static (speaker, listener) => speaker.party != null && speaker.party == listener.party);

    private static readonly Channel[] all =
    [
        party,
        new(["Bang Hội", "Guild", "Clan"], static (speaker, listener) => speaker.clan != null && speaker.clan.name == listener.clan?.name),
    ];

    /// <summary>The channel of a tab; any other name is a player's.</summary>
    public static Channel? of(string tab) => Array.Find(all, channel => channel.names.Contains(tab));
}
