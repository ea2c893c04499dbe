using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Duels and clans: players ask each other, and the server's own players ask when told to.</summary>
internal static class InvitationFeature
{
    private const sbyte Ask = 0, Accept = 1, ClanAsk = 10, ClanAccept = 11;
    private const short Stake = 500;

    public static void register(GameServer server)
    {
        server.onMap(THACH_DAU, (visitor, r) => duel(server, visitor, r.readByte(), r.readUTF()));
        server.onMap(CLAN, (visitor, r) => joinClan(server, visitor, r));
        server.onWord("thachdau", (visitor, _) => challenge(visitor, server.someBot(visitor).name));
        server.onWord("bang", (visitor, _) => visitor.invite(CLAN, ClanAsk, server.someBot(visitor).name));
    }

    private static void duel(GameServer server, Visitor visitor, sbyte type, string name)
    {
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

    private static void joinClan(GameServer server, Visitor visitor, myReader r)
    {
        if (r.readByte() == ClanAccept && server.characterNamed(r.readUTF())?.clan is { } clan)
        {
            visitor.notify($"Bang {clan.name} sẽ xét đơn của bạn.");
        }
    }

    private static void writeName(myWriter w, sbyte type, string name)
    {
        w.writeByte(type);
        w.writeUTF(name);
    }
}
