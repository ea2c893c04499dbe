using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Clans;

/// <summary>Sells potions to a clan: its funds pay, and they come to its store.</summary>
public sealed record ClanPotionShop(string title, short[] potions) : ShopTalk(title)
{
    private const sbyte ClanPotions = 8;

    public override sbyte sort => ClanPotions;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => [.. potions.Select(Thing.potion)];

    public override bool pay(Visitor visitor, long price)
    {
        var server = visitor.player.server;
        if (visitor.character.clan is not { rank: >= Clan.Captain } || server.world.society.clanOf(visitor.character) is not { } clan || clan.gold < price)
        {
            return false;
        }

        clan.gold -= price;
        ClanFeature.tellFunds(server, clan);
        return true;
    }

    public override void deliver(Visitor visitor, Thing thing, int count)
    {
        var server = visitor.player.server;
        ClanFeature.change(server, server.world.society.clanOf(visitor.character)!, thing.id, count);
        visitor.notify($"Kho bang có thêm {count} {server.world.items.nameOf(thing)}.");
    }
}
