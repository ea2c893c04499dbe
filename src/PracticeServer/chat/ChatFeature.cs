/*
 * Routes what players say near them, in tabs and to the whole world. Nearby speech is first tried
 * as a service, then as a slash word, and only then told to the zone. A tab line goes to a channel
 * if Channel knows the name, otherwise to a player or one of the server's own characters, who
 * replies with a stock answer. Everything in a tab leaves through writeTo.
 */
using System.Globalization;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Chat;

/// <summary>Passes on what players say. A word after a slash makes something happen, for whoever tries the game.</summary>
internal static class ChatFeature
{
    private const char Command = '/';

    /// <summary>What the server's own players answer, by the length of what they are told.</summary>
    private static readonly string[] answers =
        ["Chào bạn!", "Ừ, mình cũng nghĩ vậy.", "Mình đang bận săn quái, lát nữa nói chuyện nhé.", "Hay đấy! Cuối đường làng có đình, gặp nhau ở đó đi."];

    public static void register(GameServer server)
    {
        server.onMap(CHAT_POPUP, (visitor, r) => say(server, visitor, r.readUTF().Trim()));
        // Arguments are evaluated from left to right, so the tab's name must come before the text
        // in the message.
        server.onMap(CHAT_TAB, (visitor, r) => write(server, visitor, r.readUTF(), r.readUTF()));
        server.onMap(CHAT_WORLD, advertise);
        server.onWord("loa", (visitor, _) => visitor.zone.tell(INFO_EASY_SERVER, w =>
            Visitor.writeNotice(w, $"Loa làng: {visitor.character.name} chúc mọi người một ngày vui vẻ!", isForAll: true)));
        server.onWord("nhan", (visitor, _) => writeTo(visitor, server.someBot(visitor).name, "Bạn ơi, cho mình hỏi đường ra ruộng với!"));
        // The party tab has no sender of its own, so the speaker's name is put into the text, as
        // write does for channels.
        server.onWord("nhannhom", (visitor, _) => writeTo(visitor, Channel.party.names[0], $"{server.someBot(visitor).name}: Cả nhóm tập trung ở cổng làng nhé."));
    }

    private static void say(GameServer server, Visitor visitor, string text)
    {
        // A text that matches a service exactly is carried out and not spoken to the zone.
        if (server.services.TryGetValue(text, out var serve))
        {
            serve(visitor);
            return;
        }

        if (text.StartsWith(Command))
        {
            var parts = text[1..].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // A part that is no short becomes null and refuses the whole command: "5 abc" gives 5
            // and null, and 40000 is too large and gives null as well. A null needs a second part,
            // so parts[0] exists where the message uses it.
            var numbers = parts.Skip(1).Select(static part => short.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : (short?)null).ToArray();
            if (numbers.Contains(null))
            {
                visitor.notify($"Sau {Command}{parts[0]} chỉ có số, từ {short.MinValue} đến {short.MaxValue}.");
            }
            else if (server.words.TryGetValue(parts.FirstOrDefault(""), out var action))
            {
                action(visitor, [.. numbers.Select(static number => number!.Value)]);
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

    /// <summary>A line of a tab goes to all who share the channel, or to the one player of its name.</summary>
    private static void write(GameServer server, Visitor visitor, string tab, string text)
    {
        var speaker = visitor.character;
        // Channels are tried first, so a player whose name equals a channel's tab can't be reached
        // by that name here.
        if (Channel.of(tab) is { } channel)
        {
            // The speaker shares their own channel and has to be left out by hand.
            foreach (var listener in server.visitors.Where(other => other.character != speaker && channel.isHeard(speaker, other.character)))
            {
                writeTo(listener, tab, $"{speaker.name}: {text}");
            }

            // One bot of the channel answers, and only the speaker sees it.
            if (server.world.bots.FirstOrDefault(bot => channel.isHeard(speaker, bot)) is { } mate)
            {
                writeTo(visitor, tab, $"{mate.name}: {answerTo(text)}");
            }
        }
        else if (server.visitorNamed(tab) is { } listener)
        {
            // The listener's tab bears the speaker's name, so an answer written there finds its
            // way back.
            writeTo(listener, speaker.name, text);
        }
        else if (server.partnerFor(visitor, tab) is { } other)
        {
            writeTo(visitor, other.name, answerTo(text));
        }
    }

    /// <summary>A word to the whole world costs gems.</summary>
    private static void advertise(Visitor visitor, myReader r)
    {
        var text = r.readUTF();
        var (server, bag) = (visitor.player.server, visitor.character.bag);
        var price = server.world.items.prices.worldChat;
        // Checked before anything is taken, so a refused line costs nothing.
        if (bag.gems < price)
        {
            visitor.player.notice("Bạn không đủ ngọc.");
            return;
        }

        bag.gems -= price;
        bag.showHead(visitor.player);
        foreach (var other in server.visitors)
        {
            other.send(INFO_EASY_SERVER, w => Visitor.writeNotice(w, $"{visitor.character.name}: {text}", isForAll: true));
        }
    }

    /// <summary>
    /// A text of 6 characters gives 6 % 4 = 2, the third answer; an empty one gives the first.
    /// </summary>
    private static string answerTo(string text) => answers[text.Length % answers.Length];

    private static void writeTo(Visitor listener, string tab, string text) => listener.send(CHAT_TAB, w =>
    {
        w.writeUTF(tab);
        w.writeUTF(text);
    });
}
