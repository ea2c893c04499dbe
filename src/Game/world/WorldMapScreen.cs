namespace Vardeen.World;

public partial class WorldMapScreen : MainScreen
{
    public static FrameImage? fraMyPos;
}
