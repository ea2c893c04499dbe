/*
 * Lists equipment for sale and lets a purchase name a piece by its icon. write puts idOf first in
 * each entry, and a purchase is matched against idOf again, so both must keep using the same
 * number.
 */
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Shops;

/// <summary>Sells pieces of equipment, which clients know by their pictures.</summary>
public abstract record EquipmentShop(string title) : ShopTalk(title)
{
    /// <summary>
    /// Where two goods share an icon, a purchase gets the first in the list.
    /// </summary>
    public override int idOf(ItemTables tables, Thing thing) => tables.iconOf(thing);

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
