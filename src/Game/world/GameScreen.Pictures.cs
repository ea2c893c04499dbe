namespace Vardeen.World;

// Pictures of the map's things and people by id.
public partial class GameScreen
{
    public static readonly mHashTable<int, MainImage> HashImageItemMap = new(), HashImageNPC = new();
}
