namespace Vardeen.Items;

/// <summary>One attribute of an item. Its value is in the unit of the attribute's kind; an attack has an upper bound too.</summary>
public sealed class MainInfoItem(int id, long value, long maxDam = 0)
{
    public readonly int id = id;
    public readonly long value = value, maxDam = maxDam;
}
