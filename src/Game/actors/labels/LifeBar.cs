namespace Vardeen.Actors.Labels;

/// <summary>The small bars that show how much life is left.</summary>
public static class LifeBar
{
    private const int Width = 40, StripWidth = 50;
    private const int LifeBack = 0x7B061E, Life = 0xF72849;

    public static void paintLife(mGraphics g, MainObject actor, int x, int y)
    {
        g.setColor(LifeBack);
        g.fillRect(x - Width / 2, y, Width, 3, mGraphics.isFalse);
        g.setColor(Life);
        g.fillRect(x - Width / 2, y, actor.maxHp > 0 ? actor.hp * Width / actor.maxHp : 0, 3, mGraphics.isFalse);
    }

    /// <summary>Paints the bar of somebody shown by a strip of frames; it isn't empty while there is life.</summary>
    public static void paintStripLife(mGraphics g, MainObject actor, int left, int top)
    {
        g.setColor(LifeBack);
        g.fillRect(left, top, StripWidth, 5, mGraphics.isTrue);
        g.setColor(Life);
        g.fillRect(left, top, actor.hp > 0 ? Math.Clamp(actor.hp * StripWidth / actor.maxHp, 1, StripWidth) : 0, 5, mGraphics.isTrue);
    }

    /// <summary>Paints the bar of a monster, filled to a width of up to 24.</summary>
    public static void paintHPQuai(mGraphics g, int x, int y, int wHp)
    {
        g.setColor(0);
        g.fillRect(x - 13, y - 3, 26, 5, mGraphics.isTrue);
        g.setColor(0xFFFFFF);
        g.fillRect(x - 12, y - 2, 24, 3, mGraphics.isTrue);
        g.setColor(0xC22949);
        g.fillRect(x - 12, y - 2, wHp, 3, mGraphics.isTrue);
    }
}
