namespace Vardeen.Handlers.Records;

/// <summary>A piece of equipment that somebody owns.</summary>
internal static class ItemRecord
{
    public static MainItem read(myReader r) => read(r, isOwned: false);

    /// <summary>In the bag and the chest it also tells for how long it may be worn.</summary>
    public static MainItem readOwned(myReader r) => read(r, isOwned: true);

    private static MainItem read(myReader r, bool isOwned)
    {
        var head = EquipmentHead.read(r);
        sbyte canSell = r.readByte(), canTrade = r.readByte();
        var attributes = AttributeRecord.readAll(r);
        var timeUse = r.readInt();
        var isLock = r.readByte();
        var (minutes, since) = isOwned ? readPeriod(r) : (-1, -1);
        return MainItem.MainItem_Item(head.id, head.name, head.icon, head.tier, head.color, head.clazz, MainObject.CAT_ITEM, attributes, head.slot,
            false, -1, 0, head.level, canSell, canTrade, timeUse, 0, isLock, minutes, since);
    }

    private static (int minutes, long since) readPeriod(myReader r)
    {
        var period = PeriodRecord.read(r) ?? (-1, -1);

        // Whether it can be sold though not traded, which only the server minds.
        r.readByte();
        return period;
    }
}
