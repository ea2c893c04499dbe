namespace Vardeen.Hud.Notices;

/// <summary>Tells where the player has come to, then dips and flies off over the top of the screen.</summary>
internal sealed class NameBanner
{
    private const int RestingPaints = 60, Dip = 10, Lift = 4, FastestRise = -19;
    private const int Gone = -36, SmallestName = 80, Margin = 10;

    private string name = "", place = "";
    private int width, height, y, speed;

    /// <summary>Repaints until it takes off.</summary>
    private int rest;

    private bool isShown;

    /// <summary>Where other notices can begin while it rests; 0 once it is on its way.</summary>
    public int bottom => isShown && rest > 0 ? y + height : 0;

    public void show(string name, string place)
    {
        (this.name, this.place) = (name, place);
        width = Math.Max(SmallestName, Math.Max(mFont.tahoma_7b_white.getWidth(name), mFont.tahoma_7_white.getWidth(place))) + 2 * Margin;
        height = place == "" ? 20 : 35;
        y = GameCanvas.h / 8;
        speed = Dip;
        rest = RestingPaints;
        isShown = true;
    }

    /// <summary>While it rests it stays under <paramref name="top"/>.</summary>
    public void update(int top)
    {
        if (!isShown || rest > 0)
        {
            y = Math.Max(GameCanvas.h / 8, top);
            return;
        }

        y += speed;
        speed -= speed >= FastestRise ? Lift : 0;
        isShown = y > Gone;
    }

    public void paint(mGraphics g)
    {
        if (!isShown)
        {
            return;
        }

        rest--;
        GameCanvas.resetTrans(g);
        AvMain.paintDialog(g, GameCanvas.hw - width / 2, y, width, height, 12);
        mFont.tahoma_7b_white.drawString(g, name, GameCanvas.hw, y + (place == "" ? 4 : 7), mFont.CENTER, mGraphics.isFalse);
        mFont.tahoma_7_white.drawString(g, place, GameCanvas.hw, y + 20, mFont.CENTER, mGraphics.isFalse);
    }
}
