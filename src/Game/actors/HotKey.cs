namespace Vardeen.Actors;

/// <summary>What lies on a quick slot.</summary>
public partial class HotKey
{
    public const sbyte NULL = -1;

    public short id;
    public sbyte type = NULL, typePotion;
}
