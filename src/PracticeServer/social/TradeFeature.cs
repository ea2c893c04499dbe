/*
 * Lets two characters on a map open a trade and passes their later steps to it. A client's message
 * reaches handle, which sends asking and beginning to invite and everything else to the Trade that
 * the character is in. The chat word only shows the player a bot's question; a trade starts once a
 * message comes back.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Social;

/// <summary>Players ask each other to trade. Who leaves the map leaves the trade too.</summary>
internal static class TradeFeature
{
    private const sbyte Ask = 0;

    public static void register(GameServer server)
    {
        server.onMap(BUY_SELL, (visitor, r) => handle(server, visitor, r));
        server.left += visitor => visitor.character.trade?.callOff();
        server.onWord("giaodich", (visitor, _) => visitor.invite(BUY_SELL, Ask, server.someBot(visitor).name));
    }

    private static void handle(GameServer server, Visitor visitor, myReader r)
    {
        var character = visitor.character;
        var type = r.readByte();
        if (type is Ask or Trade.Begin)
        {
            // These two carry a name and need no running trade, so they are settled before one is
            // looked up.
            invite(server, visitor, type, r.readUTF());
            return;
        }

        // It may have ended while this was on its way.
        var trade = character.trade;
        // With no trade, each case does nothing, and the rest of the message stays unread.
        switch (type)
        {
            case Trade.Put:
                trade?.put(character, r.readByte(), r.readShort());
                break;
            case Trade.Take:
                trade?.take(character, r.readByte(), r.readShort());
                break;
            case Trade.Lock:
                trade?.lockOffer(character);
                break;
            case Trade.Agree:
                trade?.agree(character);
                break;
            case Trade.CallOff:
                trade?.callOff();
                break;
            case Trade.PartnersMoney:
                trade?.offerMoney(character, r.readInt());
                break;
            case Trade.Say:
                trade?.say(character, r.readUTF());
                break;
        }
    }

    private static void invite(GameServer server, Visitor visitor, sbyte type, string name)
    {
        if (server.partnerFor(visitor, name) is not { } other)
        {
            return;
        }

        // Either side being busy refuses both asking and beginning, so nobody gets into a second
        // trade.
        if (visitor.character.trade != null || other.trade != null)
        {
            visitor.player.notice($"{name} đang bận giao dịch.");
        }
        else if (type == Ask && server.visitorNamed(name) is { } partner)
        {
            partner.invite(BUY_SELL, Ask, visitor.character.name);
        }
        else
        {
            // Reached by Begin, and also by Ask when no visitor bears the name: a bot has nobody
            // to answer the question, so its trade begins at once.
            Trade.begin(server, visitor.character, other);
        }
    }
}
