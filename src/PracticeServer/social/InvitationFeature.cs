/*
 * Passes challenges on without starting a fight: a question goes to the named player under the
 * asker's name, while an acceptance only brings a notice. Both ways of asking end in challenge.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Duels: players ask each other, and the server's own players ask when told to.</summary>
internal static class InvitationFeature
{
    private const sbyte Ask = 0, Accept = 1;
    /// <summary>
    /// Equal to Duel.Stake but not tied to it, so a change to one doesn't reach the other.
    /// </summary>
    private const short Stake = 500;

    public static void register(GameServer server)
    {
        server.onMap(THACH_DAU, (visitor, r) => duel(server, visitor, r.readByte(), r.readUTF()));
        server.onWord("thachdau", (visitor, _) => challenge(visitor, server.someBot(visitor).name));
    }

    private static void duel(GameServer server, Visitor visitor, sbyte type, string name)
    {
        // Types other than Accept count as a question, and a name without a visitor is ignored.
        if (type == Accept)
        {
            visitor.notify($"{name} hẹn bạn ở võ đài.");
        }
        else if (server.visitorNamed(name) is { } other)
        {
            challenge(other, visitor.character.name);
        }
    }

    private static void challenge(Visitor visitor, string name) => visitor.send(THACH_DAU, w =>
    {
        writeName(w, Ask, name);
        w.writeShort(Stake);
    });

    private static void writeName(myWriter w, sbyte type, string name)
    {
        w.writeByte(type);
        w.writeUTF(name);
    }
}
