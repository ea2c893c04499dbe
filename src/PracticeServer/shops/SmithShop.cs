using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Sells equipment that suits its customer: the given kinds, up to a number of tiers. Wings have a window of their own.</summary>
public sealed record SmithShop(string title, sbyte[] kinds, int tiers, bool isForWings = false) : EquipmentShop(title)
{
    public override sbyte sort => isForWings ? Wings : Equipment;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => [.. tables.pieces.offered(customer.clazz, kinds, tiers)];
}
