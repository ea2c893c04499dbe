namespace Vardeen.World;

public partial class LoadMap
{
    /// <summary>Area of the current map, from 0.</summary>
    public static int Area;
}
