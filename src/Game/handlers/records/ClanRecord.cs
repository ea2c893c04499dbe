namespace Vardeen.Handlers.Records;

/// <summary>An actor's membership of a clan, which begins with the clan's icon. A negative icon stands for none.</summary>
internal static class ClanRecord
{
    public static MainClan? read(myReader r)
    {
        var icon = r.readShort();
        return icon < 0 || r.hasError ? null : new MainClan(r.readInt(), icon, r.readName(), r.readByte());
    }

    /// <summary>Lists of characters leave out the clan's id.</summary>
    public static MainClan? readWithoutId(myReader r)
    {
        var icon = r.readShort();
        return icon < 0 || r.hasError ? null : new MainClan(0, icon, r.readName(), r.readByte());
    }
}
