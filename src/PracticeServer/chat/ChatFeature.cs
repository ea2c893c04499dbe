using System.Globalization;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Chat;

/// <summary>Passes on what players say. A word after a slash makes something happen, for whoever tries the game.</summary>
internal static class ChatFeature
{
    private const char Command = '/';

    public static void register(GameServer server)
    {
        server.onMap(CHAT_POPUP, (visitor, r) => say(server, visitor, r.readUTF().Trim()));
        server.onWord("loa", (visitor, _) => visitor.zone.tell(INFO_EASY_SERVER, w =>
            Visitor.writeNotice(w, $"Loa làng: {visitor.character.name} chúc mọi người một ngày vui vẻ!", isForAll: true)));
    }

    private static void say(GameServer server, Visitor visitor, string text)
    {
        if (text.StartsWith(Command))
        {
            var parts = text[1..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (server.words.TryGetValue(parts.FirstOrDefault(""), out var action))
            {
                action(visitor, [.. parts.Skip(1).Select(part => short.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : (short)0)]);
            }
            else
            {
                visitor.notify("Có thể gõ: " + string.Join(", ", server.words.Keys.Order().Select(word => Command + word)));
            }

            return;
        }

        visitor.zone.tell(CHAT_POPUP, w =>
        {
            w.writeShort(visitor.character.id);
            w.writeByte(ActorKind.Person);
            w.writeUTF(text);
        }, but: visitor.character);
    }
}
