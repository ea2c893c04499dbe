namespace Vardeen.World;

public partial class ItemMap
{
    /// <summary>Ruins of the arena's houses.</summary>
    public static FrameImage[] img_HouseArena_Die = [];
}
