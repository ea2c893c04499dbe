using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Sells equipment that suits its customer: the given kinds, up to a number of tiers.</summary>
public sealed record SmithShop(string title, sbyte[] kinds, int tiers) : ShopTalk(title)
{
    public override sbyte sort => Equipment;

    public override int idOf(ItemTables tables, Thing thing) => tables.iconOf(thing);

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => [.. tables.pieces.offered(customer.clazz, kinds, tiers)];

    protected override void write(myWriter w, ItemTables tables, Thing thing)
    {
        w.writeShort(idOf(tables, thing));
        w.writeUTF(tables.nameOf(thing));
        w.writeByte(tables.wearerOf(thing));
        w.writeByte(thing.id);
        w.writeShort(tables.iconOf(thing));
        w.writeLong(tables.priceOf(thing));
        w.writeShort(tables.pieces.levelOf(thing));
        w.writeByte(thing.colour);
        Store.writeAttributes(w, tables, thing);
        // For coins.
        w.writeByte(0);
    }
}
