using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>A shop of a fair, which asks in its own words and calls its trade by its own name.</summary>
public sealed record FairShop(string title, Thing[] goods, string question, string trade) : EquipmentShop(title)
{
    public override sbyte sort => Fair;

    public override IReadOnlyList<Thing> goodsFor(ItemTables tables, Character customer) => goods;

    protected override void write(myWriter w, ItemTables tables, Thing thing)
    {
        base.write(w, tables, thing);
        w.writeUTF($"{question} {tables.nameOf(thing)}: {tables.priceOf(thing)} vàng.");
    }

    protected override void writeEnd(myWriter w) => w.writeUTF(trade);
}
