namespace Vardeen.World;

/// <summary>The regions of the world. They are closed: asking for them says so.</summary>
public class WorldMapScreen : MainScreen
{
    /// <summary>Place names by map id; null until the server has sent them.</summary>
    public static string[]? namePos;
    public static FrameImage? fraMyPos;

    public static void initStatics() => namePos = null;

    public override void Show() => Show(GameCanvas.currentScreen);

    public override void Show(MainScreen? screen) => GameCanvas.start_Ok_Dialog(T.lockMap);
}
