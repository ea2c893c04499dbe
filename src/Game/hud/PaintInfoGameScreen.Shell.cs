namespace Vardeen.Hud;

// Parts of the heads-up display that are still to be drawn.
public partial class PaintInfoGameScreen
{
    public static int numMess, xMess, yMess, timeChange, xFocus;
    public static sbyte paint18plush;

    /// <summary>The scrolling notice of the server.</summary>
    public string? strInfoServer;

    public static void paintHitscr(mGraphics g, bool isMaxdame)
    {
    }

    public static void paintinfo18plush(mGraphics g)
    {
    }

    public static void setNameMap()
    {
    }

    public void countTimeHS()
    {
    }

    public void updatePoiterAll()
    {
    }

    public void paintShip(mGraphics g)
    {
    }

    public void paintTimeHS(mGraphics g)
    {
    }

    public void paintPos_minimap(mGraphics g, int x, int y)
    {
    }

    public void paintAdminShortcut(mGraphics g)
    {
    }

    public void paintCombatPower(mGraphics g, int x, int y)
    {
    }

    public void paintVipHud(mGraphics g)
    {
    }

    public void paintInfoThachDau(mGraphics g, int x, int y)
    {
    }

    public void paintInfoThachDauOtherPlayer(mGraphics g, int x, int y)
    {
    }

    public void paintInfoFocus(mGraphics g)
    {
    }

    public void paintKillPlayer(mGraphics g)
    {
    }

    public void PaintIconPlayer(mGraphics g)
    {
    }

    public void paintPoiterAll(mGraphics g)
    {
    }

    public void paintNameMap(mGraphics g)
    {
    }

    public void paintIconClan(mGraphics g)
    {
    }

    public void setNameServer(string name)
    {
    }

    public void paintNameServer(mGraphics g, string name)
    {
    }
}
