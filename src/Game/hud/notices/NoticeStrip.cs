namespace Vardeen.Hud.Notices;

/// <summary>A band in which texts pass from right to left, one after the other.</summary>
internal sealed class NoticeStrip(mFont face)
{
    public const int Step = 22;

    private const int Height = 20, Tile = 140;

    /// <summary>How far the text has come, where it is gone, and its way in a step.</summary>
    private int travel, end, speed;

    /// <summary>The text on show, which stays the first of its queue until it has passed.</summary>
    public string? text { get; private set; }

    private static int width => 2 * GameCanvas.w / 3;

    public void clear() => text = null;

    /// <summary>True in the step in which a new text begins.</summary>
    public bool update(mVector<string> queue)
    {
        if (queue.size() == 0)
        {
            return false;
        }

        if (text == null)
        {
            text = queue.elementAt(0) ?? "";
            speed = queue.size() < 2 ? 2 : queue.size() < 5 ? 3 : 4;
            travel = 0;
            end = face.getWidth(text) + width;
            return true;
        }

        if (travel >= end)
        {
            text = null;
            queue.removeElementAt(0);
        }

        travel += speed;
        return false;
    }

    /// <summary>No more than <paramref name="room"/> of the band is seen.</summary>
    public void paint(mGraphics g, int y, int room)
    {
        int strip = width, x = GameCanvas.hw - strip / 2, seen = Math.Min(strip, room);
        g.setClip(GameCanvas.hw - seen / 2, y, seen, Height);
        for (var i = 0; i < strip; i += Tile)
        {
            g.drawRegion(AvMain.imgBackInfo, 0, 0, Math.Min(Tile, strip - i), Height, mGraphics.TRANS_NONE, x + i, y, 0, mGraphics.isTrue);
        }

        face.drawString(g, text, x + strip - travel, y + 4, mFont.LEFT, mGraphics.isTrue);
        GameCanvas.resetTrans(g);
    }
}
