namespace Vardeen.Hud;

// Panels, notices and countdowns. Not drawn yet.
public partial class PaintInfoGameScreen
{
    public void updateEvent()
    {
    }

    public void updateInfoServer()
    {
    }

    public void updateInfoChar()
    {
    }

    public void updateInfoCharServer()
    {
    }

    public void countTimeHS()
    {
    }

    public void setCountTimeHS(int idMap, long time, int second)
    {
    }

    public static void setNameMap()
    {
    }

    public void setNameServer(string name)
    {
    }

    public void paintShowEvent(mGraphics g)
    {
    }

    public void paintInfoChar(mGraphics g)
    {
    }

    public void paintInfoPlayer(mGraphics g, int x, int y, bool isborder, mFont fontLv)
    {
    }

    public static void paintHitscr(mGraphics g, bool isMaxdame)
    {
    }

    public static void paintinfo18plush(mGraphics g)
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

    public void paintNameServer(mGraphics g, string name)
    {
    }
}
