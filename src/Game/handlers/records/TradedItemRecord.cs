/*
 * Reads an item of a trade, whose category decides what follows the shared category, id and icon.
 * Equipment describes itself in full, while potions and materials bring only a count and take
 * their texts from what the client knows of the id. Other categories read nothing more and count
 * as one, without a name.
 */
namespace Vardeen.Handlers.Records;

/// <summary>An item that goes into a trade or out of it.</summary>
internal static class TradedItemRecord
{
    /// <summary>Null for a potion that the game doesn't know.</summary>
    public static MainItem? read(myReader r)
    {
        var category = r.readByte();
        short id = r.readShort(), icon = r.readShort();
        return category switch
        {
            MainObject.CAT_ITEM => readEquipment(r, id, icon),
            MainObject.CAT_POTION => MainTemplateItem.getPotionTem(id) is { } potion
                ? make(id, icon, category, r.readShort(), potion.name ?? "", potion.contentPotion)
                : null,
            MainObject.CAT_MATERIAL => make(id, icon, category, r.readShort(), Item.getMaterial(id)?.itemName ?? "", Item.getMaterial(id)?.content ?? ""),
            _ => make(id, icon, category, 1, "", null),
        };
    }

    private static MainItem readEquipment(myReader r, short id, short icon)
    {
        var name = r.readName();
        sbyte color = r.readByte(), clazz = r.readByte();
        var level = r.readShort();
        var tier = r.readByte();
        // Equipment has no count in the message, so it is one piece.
        return new MainItem(id, name, 1, icon, MainObject.CAT_ITEM, null, AttributeRecord.readAll(r), color, clazz, level, tier, 0, 0);
    }

    /// <summary>
    /// For goods without attributes: the list is empty and color, class, level and tier are zero.
    /// </summary>
    private static MainItem make(short id, short icon, sbyte category, int count, string name, string? content) =>
        new(id, name, count, icon, category, content, [], 0, 0, 0, 0, 0, 0);
}
