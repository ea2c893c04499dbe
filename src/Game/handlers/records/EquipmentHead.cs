namespace Vardeen.Handlers.Records;

/// <summary>How the description of a piece of equipment begins, whoever has it.</summary>
internal readonly record struct EquipmentHead(string name, sbyte clazz, short id, sbyte slot, short icon, sbyte tier, short level, sbyte color)
{
    public static EquipmentHead read(myReader r) =>
        new(r.readName(), r.readByte(), r.readShort(), r.readByte(), r.readShort(), r.readByte(), r.readShort(), r.readByte());

    /// <summary>Stalls tell the id before the name.</summary>
    public static EquipmentHead readIdFirst(myReader r)
    {
        var id = r.readShort();
        return new(r.readName(), r.readByte(), id, r.readByte(), r.readShort(), r.readByte(), r.readShort(), r.readByte());
    }
}
