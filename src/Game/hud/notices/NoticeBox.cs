/*
 * Holds one text, which update ages and paint draws at the height its caller gives. A new show
 * replaces the old text and starts its time and slide again.
 */
namespace Vardeen.Hud.Notices;

/// <summary>A short text in the middle of the screen, which slides up a little and goes after a while.</summary>
internal sealed class NoticeBox
{
    private const int Width = 140, Height = 20;
    private const int Rise = 10, StepsShown = 120;

    private int age, below;

    public string? text { get; private set; }

    public void show(string text)
    {
        this.text = text;
        age = 0;
        // Falls by 2 in each update, so the box is in place after five.
        below = Rise;
    }

    public void clear() => text = null;

    public void update()
    {
        if (text == null)
        {
            return;
        }

        below = Math.Max(0, below - 2);
        if (++age >= StepsShown)
        {
            text = null;
        }
    }

    public void paint(mGraphics g, int y)
    {
        // The clip stays still while the box moves up into it, which hides the part that is still
        // below.
        g.setClip(GameCanvas.hw - Width / 2, y, Width, Height);
        g.drawImage(AvMain.imgBackInfo, GameCanvas.hw - Width / 2, y + below, 0, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, text, GameCanvas.hw, y + below + 4, mFont.CENTER, mGraphics.isTrue);
        GameCanvas.resetTrans(g);
    }
}
