namespace Vardeen.Handlers.Records;

/// <summary>The visible parts that a character wears, as pairs of item type and part. Types without a pair are bare.</summary>
internal static class WornPartsRecord
{
    public const int Types = 18;

    /// <summary>Gives the list that dresses a figure by item type.</summary>
    public static sbyte[] read(myReader r) => byType(r.readAll(r.readByte(), static r => (r.readByte(), r.readByte())));

    /// <summary>Lists of people have the pairs the other way round.</summary>
    public static sbyte[] readPartFirst(myReader r) => byType(r.readAll(r.readByte(), static r =>
    {
        var part = r.readByte();
        return (r.readByte(), part);
    }));

    private static sbyte[] byType((sbyte type, sbyte part)[] pairs)
    {
        var worn = new sbyte[Types];
        Array.Fill(worn, (sbyte)-1);
        foreach (var (type, part) in pairs)
        {
            if (type is >= 0 and < Types)
            {
                worn[type] = part;
            }
        }

        return worn;
    }
}
