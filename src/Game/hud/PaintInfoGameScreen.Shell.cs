namespace Vardeen.Hud;

// Parts of the heads-up display that are still to be drawn.
public partial class PaintInfoGameScreen
{
    public static int numMess, xMess, yMess, timeChange, xFocus;
    public static sbyte paint18plush;

    /// <summary>The scrolling notice of the server.</summary>
    public string? strInfoServer;
    public string? strInfoCharServer;

    /// <summary>The panel of the chosen actor is open.</summary>
    public static bool isPaintInfoFocus;

    /// <summary>The two fighters of a duel that others watch, -1 for none.</summary>
    public int idCharLoiDai1 = -1, idCharLoiDai2 = -1;

    /// <summary>An effect that belongs to the map.</summary>
    public EffectAuto? eff;

    /// <summary>Minutes as a countdown, such as 45' or 2h5'.</summary>
    public static string getStringTime(int minutes) => minutes < 60 ? $"{minutes}'" : $"{minutes / 60}h{minutes % 60}'";

    /// <summary>Starts the countdown of a map that has one.</summary>
    public void setCountTimeHS(int idMap, long time, int second)
    {
    }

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
