/*
 * Handles a purchase: the request is matched against the shop the player has open, then priced,
 * and then either refused or paid and delivered.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Sells what the shop that a player stands in has.</summary>
internal static class ShopFeature
{
    public static void register(GameServer server) => server.onMap(BUY_ITEM, buy);

    private static void buy(Visitor visitor, myReader r)
    {
        var (sort, id, count) = (r.readByte(), r.readShort(), r.readShort());
        var tables = visitor.player.server.world.items;
        // Goods are listed anew for this customer, so a thing no longer on offer is dropped
        // without an answer.
        if (visitor.talk is not ShopTalk shop || shop.sort != sort || count < 1
            || shop.goodsFor(tables, visitor.character).FirstOrDefault(thing => shop.idOf(tables, thing) == id) is not { } thing)
        {
            return;
        }

        // Other things go singly: asking for 5 swords buys and prices 1.
        var pieces = thing.category is ActorKind.Potion or ActorKind.Material ? count : (short)1;
        var price = shop.priceOf(tables, thing) * pieces;
        if (shop.refuse(visitor, thing, pieces, price) is { } refusal)
        {
            visitor.player.notice(refusal);
            return;
        }

        shop.pay(visitor, price);
        shop.deliver(visitor, thing, pieces);
    }
}
