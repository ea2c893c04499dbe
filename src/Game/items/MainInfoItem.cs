namespace Vardeen.Items;

/// <summary>One attribute of an item.</summary>
public partial class MainInfoItem
{
    public int id;
    public long value, maxDam;
}
