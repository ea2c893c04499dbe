namespace Vardeen.Hud;

// Panels and countdowns. Not drawn yet.
public partial class PaintInfoGameScreen
{
    public void countTimeHS()
    {
    }

    public void setCountTimeHS(int idMap, long time, int second)
    {
    }

    public void paintInfoPlayer(mGraphics g, int x, int y, bool isborder, mFont fontLv)
    {
    }

    public static void paintHitscr(mGraphics g, bool isMaxdame)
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

    public void paintIconClan(mGraphics g)
    {
    }
}
