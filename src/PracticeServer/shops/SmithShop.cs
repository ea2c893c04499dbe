using Vardeen.PracticeServer.Forge;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Sells equipment that suits its customer: the given kinds, up to a number of tiers. Wings have a window of their own.</summary>
public sealed record SmithShop(string title, sbyte[] kinds, int tiers, bool isForWings = false) : EquipmentShop(title)
{
    public override sbyte sort => isForWings ? Wings : Equipment;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => [.. tables.pieces.offered(customer.clazz, kinds, tiers)];

    /// <summary>Wings aren't ready: they are made, and paid, where the customer watches.</summary>
    public override long priceOf(ItemTables tables, Thing thing) => isForWings ? 0 : base.priceOf(tables, thing);

    public override void deliver(Visitor visitor, Thing thing, int count)
    {
        if (isForWings)
        {
            WingFeature.offer(visitor, thing);
        }
        else
        {
            base.deliver(visitor, thing, count);
        }
    }
}
