using Vardeen.PracticeServer.Goods;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Sells what the shop that a player stands in has.</summary>
internal static class ShopFeature
{
    public static void register(GameServer server) => server.onMap(BUY_ITEM, buy);

    private static void buy(Visitor visitor, myReader r)
    {
        var (sort, id, count) = (r.readByte(), r.readShort(), r.readShort());
        var (player, bag) = (visitor.player, visitor.character.bag);
        var tables = player.server.world.items;
        if (visitor.talk is not ShopTalk shop || shop.sort != sort || count < 1
            || shop.goodsFor(tables, visitor.character).FirstOrDefault(thing => shop.idOf(tables, thing) == id) is not { } thing)
        {
            return;
        }

        var pieces = thing.category is ActorKind.Potion or ActorKind.Material ? count : (short)1;
        var price = shop.priceOf(tables, thing) * pieces;
        if (price > bag.coins)
        {
            player.notice("Bạn không đủ vàng.");
        }
        else if (bag.count(thing) + pieces > short.MaxValue)
        {
            player.notice("Bạn không mang được nhiều như vậy.");
        }
        else if (thing.category == ActorKind.Hair || BagFeature.hasRoom(visitor, thing))
        {
            bag.coins -= price;
            shop.deliver(visitor, thing, pieces);
        }
    }
}
