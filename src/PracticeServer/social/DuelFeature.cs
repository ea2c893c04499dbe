/*
 * Connects duels to messages, chat words and the clock. A challenge passes through handle, which
 * turns down an impossible one or hands it to Wager.offer; challenge then asks a real player or
 * lets a server-played one accept; and begin starts the Duel. A timer drives every running duel
 * through goOn, and a character who retires quits theirs.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Players challenge each other. The server's own players accept every duel, and challenge when told to.</summary>
internal static class DuelFeature
{
    private const sbyte Ask = 0, Accept = 1;
    private static readonly TimeSpan answer = TimeSpan.FromSeconds(1), step = TimeSpan.FromSeconds(0.5);

    public static void register(GameServer server)
    {
        server.onMap(THACH_DAU, (visitor, r) => handle(server, visitor, r.readByte(), r.readUTF()));
        // The same from a ranking of rivals.
        server.onMap(COMPETITION, (visitor, r) => handle(server, visitor, r.readByte(), r.readUTF()));
        // Makes one of the server's own characters the challenger, so the player sees the same
        // question as from another player.
        server.onWord("thachdau", (visitor, _) => invite(visitor, server.someBot(visitor).name));
        server.retired += static character => character.duel?.quit(character);
        server.every(step, () =>
        {
            // Two players in a duel share one object. Without Distinct it would step twice each
            // time, and a countdown of steps would run at double speed.
            foreach (var duel in server.online.Select(static player => player.character?.duel).OfType<Duel>().Distinct().ToList())
            {
                duel.goOn();
            }
        });
    }

    private static void handle(GameServer server, Visitor visitor, sbyte type, string name)
    {
        if (type is not (Ask or Accept))
        {
            return;
        }

        if (server.partnerFor(visitor, name) is not { } other)
        {
            return;
        }

        if (type == Accept)
        {
            begin(server, visitor, other);
        }
        else if (Duel.refuse(visitor.character, other) is { } refusal)
        {
            visitor.player.notice(refusal);
        }
        else
        {
            Wager.offer(visitor, name);
        }
    }

    /// <summary>Another player is asked, too; one of the server's own accepts.</summary>
    public static void challenge(Visitor visitor, string name)
    {
        // An online player is looked for first and only asked. partnerFor is tried next, and
        // whoever it finds accepts after a second.
        var server = visitor.player.server;
        if (server.visitorNamed(name) is { } rival)
        {
            invite(rival, visitor.character.name);
            visitor.notify($"Đã thách đấu {name}.");
        }
        else if (server.partnerFor(visitor, name) is { } other)
        {
            visitor.notify($"{name} nhận lời thách đấu.");
            server.after(answer, () => begin(server, visitor, other));
        }
    }

    /// <summary>
    /// Serves both an acceptance and the delayed yes of a server-played character. Duel.begin
    /// checks gold, health and other engagements again, as they can change in between.
    /// </summary>
    private static void begin(GameServer server, Visitor visitor, Character other)
    {
        // They may have gone elsewhere since.
        if (server.visitors.Contains(visitor) && Duel.begin(server, visitor.character, other) is { } refusal)
        {
            visitor.player.notice(refusal);
            // Reaches the other side only if it is a player; for a server-played character there
            // is no visitor to tell.
            server.visitorNamed(other.name)?.notify(refusal);
        }
    }

    private static void invite(Visitor visitor, string name) => visitor.send(THACH_DAU, w =>
    {
        w.writeByte(Ask);
        w.writeUTF(name);
        w.writeShort(Duel.Stake);
    });
}
