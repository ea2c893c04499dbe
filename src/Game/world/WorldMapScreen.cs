namespace Vardeen.World;

/// <summary>The regions of the world. Not drawn yet.</summary>
public class WorldMapScreen : MainScreen
{
    /// <summary>Place names by map id; null until the server has sent them.</summary>
    public static string[]? namePos;
    public static FrameImage? fraMyPos;

    public static void initStatics() => namePos = null;
}
