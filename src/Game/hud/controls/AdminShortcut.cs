/*
 * Draws an "A" button at the right edge below the minimap and, when it is tapped, sends a chat
 * popup request for "admin". Painting, tapping and the reported bottom share one visibility test,
 * so a hidden button takes no tap and no room.
 */
namespace Vardeen.Hud.Controls;

/// <summary>Opens the administrators' menu, for those whom the server counts among them.</summary>
internal static class AdminShortcut
{
    private const int Width = 35, Height = 22, Margin = 3, BelowMap = 31;

    private static int x => Math.Max(2, GameCanvas.w - Width - Margin);

    /// <summary>
    /// Follows the minimap's height, so a map with more rows pushes the button down.
    /// </summary>
    private static int y => GameCanvas.minimap.maxY * MiniMap.wMini + BelowMap;

    /// <summary>What lies under it begins here.</summary>
    public static int bottom => isShown ? y + Height : 0;

    private static bool isShown => GlobalLogicHandler.ac_admin > 0 && Layers.top == GameCanvas.game;

    public static bool tap()
    {
        if (!isShown || !GameCanvas.takeTap(x, y, Width, Height))
        {
            return false;
        }

        GlobalService.gI().chatPopup("admin");
        return true;
    }

    public static void paint(mGraphics g)
    {
        if (isShown)
        {
            GameCanvas.resetTrans(g);
            AvMain.paintDialog(g, x, y, Width, Height, 0);
            mFont.tahoma_7b_white.drawString(g, "A", x + Width / 2, y + 4, mFont.CENTER, mGraphics.isFalse);
        }
    }
}
