namespace Vardeen.Handlers.Records;

/// <summary>What lies in a slot of a character's equipment; an empty slot has no item.</summary>
internal sealed record WornItemRecord(sbyte slot, sbyte part, MainItem? item)
{
    /// <summary>A list with fewer slots doesn't dress anyone.</summary>
    public const int FewestSlots = 11;

    private const int SnowPrints = 67;

    public static WornItemRecord[] readAll(myReader r) => r.readAll(r.readByte(), read);

    /// <summary>Whether these shoes leave prints in the snow.</summary>
    public bool hasSnowPrints() => slot == MainTemplateItem.I_GIAY && Array.Exists(item!.mInfo, static info => info.id == SnowPrints);

    private static WornItemRecord read(myReader r)
    {
        var slot = r.readByte();
        if (slot < 0)
        {
            return new WornItemRecord(slot, -1, null);
        }

        var name = r.readName();
        sbyte clazz = r.readByte(), kind = r.readByte();
        var image = r.readShort();
        sbyte part = r.readByte(), tier = r.readByte();
        var level = r.readShort();
        var color = r.readByte();
        var attributes = AttributeRecord.readAll(r);
        var item = MainItem.MainItem_Item(
            slot, name, image, tier, color, clazz, MainObject.CAT_ITEM, attributes, kind, false, -1, 0, level, 0, 0, 0, 0, isLock: r.readByte());
        return new WornItemRecord(slot, part, item);
    }
}
