namespace Vardeen.Shell;

/// <summary>Hub of the game: screen, dialogs, menu, clock and input, reachable from everywhere.</summary>
public partial class GameCanvas
{
    public static MainScreen? currentScreen;
    public static MainDialog? currentDialog;
    public static MainDialog? subDialog;
    public static int w, h, hw, hh;
    public static int gameTick;
    public static long timeNow;
}
