namespace Vardeen.Hud.Counters;

/// <summary>A titled countdown over the world, such as that to the next wave of a siege.</summary>
public sealed class TimecountDown(short mysecond, string tile, int x, int y)
{
    private const int Second = 1000;

    public bool wantdestroy;

    private readonly string title = tile + " : ";
    private int left = mysecond;
    private long lastT = mSystem.currentTimeMillis();
    private (int second, string text) shown = (-1, "");

    /// <summary>What lies under it begins here.</summary>
    public int bottom => y + GameCanvas.hText / 2 + 11;

    public void update()
    {
        var now = mSystem.currentTimeMillis();
        if (now - lastT >= Second)
        {
            lastT = now;
            left--;
        }

        wantdestroy = left <= 0;
    }

    public void paint(mGraphics g)
    {
        if (shown.second != left)
        {
            shown = (left, title + LoadMap.converSecon2hours(left));
        }

        g.drawImage(AvMain.imgBackInfo, x, y + GameCanvas.hText / 2, MainObject.Middle, mGraphics.isFalse);
        mFont.tahoma_7b_white.drawString(g, shown.text, x, y, mFont.CENTER, mGraphics.isFalse);
    }
}
