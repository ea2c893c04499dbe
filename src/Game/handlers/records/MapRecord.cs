namespace Vardeen.Handlers.Records;

/// <summary>A map as the server describes it, and how the player comes to it.</summary>
internal sealed record MapRecord(
    int id, int column, int row, int miniMap, string name, sbyte[] tiles, (sbyte kind, short height) background, sbyte[] decorations, Point[] exits,
    bool isTele, sbyte area, sbyte kind, bool isVillage, bool isDuel)
{
    /// <summary>Null when it was cut short. Only what the map is besides may be missing at its end.</summary>
    public static MapRecord? read(myReader r)
    {
        int id = r.readShort(), column = r.readShort(), row = r.readShort(), miniMap = r.readShort();
        var name = r.readName();
        var tiles = r.readBytes(Math.Max((short)0, r.readShort()));
        var background = r.readByte();
        var backgroundHeight = background >= 0 ? r.readShort() : (short)0;
        var decorations = r.readBytes(r.readUnsignedShort());
        var exits = r.readAll(r.readByte(), static r => new Point(r.readShort(), r.readShort()) { name = r.readName() });
        var (isTele, area, kind) = (r.readByte() == 1, r.readByte(), r.readByte());
        return r.hasError || tiles == null || decorations == null
            ? null
            : new(id, column, row, miniMap, name, tiles, (background, backgroundHeight), decorations, exits, isTele, area, kind, r.readBoolean(), r.readBoolean());
    }
}
