/*
 * Sells potions that a clan pays for with its gold and that land in its shared store, not with the
 * buyer. refuse checks membership, rank, room and funds; pay and deliver look the clan up again
 * without testing for null, so they need a refuse that returned null just before.
 */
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

    /// <summary>
    /// The first condition that fails gives the message, and null lets the sale go on. Counts are
    /// kept as shorts: with 32760 in store, 7 more fit and 8 are refused.
    /// </summary>
    public override string? refuse(Visitor visitor, Thing thing, int count, long price) =>
        visitor.player.server.world.society.clanOf(visitor.character) is not { } clan ? "Bạn không ở trong bang nào."
        : visitor.character.clan is not { rank: >= Clan.Captain } ? "Từ Đại Hiệp Sĩ trở lên mới được mua thuốc cho bang."
        : clan.store.GetValueOrDefault(thing.id) + count > short.MaxValue ? "Kho bang không chứa được nhiều như vậy."
        : clan.gold < price ? "Quỹ bang không đủ vàng."
        : null;

    public override void pay(Visitor visitor, long price)
    {
        var server = visitor.player.server;
        var clan = server.world.society.clanOf(visitor.character)!;
        clan.gold -= price;
        ClanFeature.tellFunds(server, clan);
    }

    public override void deliver(Visitor visitor, Thing thing, int count)
    {
        var server = visitor.player.server;
        ClanFeature.change(server, server.world.society.clanOf(visitor.character)!, thing.id, count);
        visitor.notify($"Kho bang có thêm {count} {server.world.items.nameOf(thing)}.");
    }
}
