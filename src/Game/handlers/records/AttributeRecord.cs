namespace Vardeen.Handlers.Records;

/// <summary>Attributes of characters and items: a list with its count in front.</summary>
internal static class AttributeRecord
{
    public static MainInfoItem[] readAll(myReader r) => r.readAll(r.readByte(), static r => new MainInfoItem(r.readUnsignedByte(), r.readLong()));

    /// <summary>Those of pets, whose attacks have an upper bound too.</summary>
    public static MainInfoItem[] readAllOfPet(myReader r) =>
        r.readAll(r.readByte(), static r => new MainInfoItem(r.readUnsignedByte(), r.readLong(), r.readLong()));
}
