/*
 * Paints two boxes side by side at the top of the screen and opens a new dialog when one is
 * tapped. Painting and tapping read the same position, so the tapped areas move down with the
 * boxes while the duel bars show.
 */
namespace Vardeen.Hud.Controls;

/// <summary>The two labelled boxes at the top, which open the functions and auto-play.</summary>
internal static class TitleBoxes
{
    private const int Width = 75, Height = 18, FromTop = 5, UnderDuelBars = 48;

    /// <summary>
    /// The left box ends at hw - 2 and the right one begins at hw + 3.
    /// </summary>
    private static int xMenu => GameCanvas.hw - 77;

    private static int xAuto => GameCanvas.hw + 3;

    /// <summary>The bars of a duel take the whole top edge.</summary>
    private static int y => GameScreen.isShowHoiSinh ? UnderDuelBars : FromTop;

    /// <summary>
    /// Gives 23 normally and 66 under the duel bars.
    /// </summary>
    public static int bottom => y + Height;

    public static bool tap()
    {
        if (GameCanvas.takeTap(xMenu, y, Width, Height))
        {
            GameCanvas.currentDialog = new ChucNangDialog();
            return true;
        }

        if (GameCanvas.takeTap(xAuto, y, Width, Height))
        {
            GameCanvas.currentDialog = new AutoConfigDialog();
            return true;
        }

        return false;
    }

    public static void paint(mGraphics g)
    {
        paint(g, xMenu, "Menu");
        paint(g, xAuto, "[ AUTO ]");
    }

    private static void paint(mGraphics g, int x, string title)
    {
        AvMain.paintDialog(g, x, y, Width, Height, 0);
        mFont.tahoma_7b_white.drawString(g, title, x + Width / 2, y + 2, mFont.CENTER, mGraphics.isFalse);
    }
}
