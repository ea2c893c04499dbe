using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Clans;

/// <summary>Emblems for new clans, a few at a time. Whoever has chosen one is asked for the clan's name.</summary>
public sealed record EmblemShop(string title, int first = 0) : ShopTalk(title)
{
    private const sbyte Emblems = 6;
    private const int All = 12, Shown = 6;

    public override sbyte sort => Emblems;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) =>
        [.. Enumerable.Range(first, Shown).Select(static icon => new Thing(ActorKind.Emblem, (short)icon))];

    public override long priceOf(ItemTables tables, Thing thing) => 0;

    public override void deliver(Visitor visitor, Thing thing, int count) => new ClanNameTalk(thing.id).begin(visitor, visitor.talksTo);

    public EmblemShop turn() => this with { first = (first + Shown) % All };
}
