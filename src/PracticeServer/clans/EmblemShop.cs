using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.Clans;

/// <summary>Emblems for new clans, a few at a time: plain ones, then those that cost gems. Whoever has chosen one is asked for the clan's name, and pays with the founding.</summary>
public sealed record EmblemShop(string title, int first = 0) : ShopTalk(title)
{
    private const sbyte Plain = 6, Precious = 7;
    private const int All = 12, Shown = 6;

    public override sbyte sort => first == 0 ? Plain : Precious;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) =>
        [.. Enumerable.Range(first, Shown).Select(static icon => new Thing(ActorKind.Emblem, (short)icon))];

    public override long priceOf(ItemTables tables, Thing thing) => 0;

    public override void deliver(Visitor visitor, Thing thing, int count)
    {
        var gems = first == 0 ? 0 : visitor.player.server.world.items.prices.clanIcon;
        new FormTalk("Lập bang", new() { ["Tên bang"] = "", ["Tên tắt, 2 đến 5 chữ"] = "" })
        {
            whenFilled = texts => ClanFeature.found(
                visitor, thing.id, texts.ElementAtOrDefault(0)?.Trim() ?? "", texts.ElementAtOrDefault(1)?.Trim() ?? "", gems),
        }.begin(visitor, visitor.talksTo);
    }

    public EmblemShop turn() => this with { first = (first + Shown) % All };
}
