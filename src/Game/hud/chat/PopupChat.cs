namespace Vardeen.Hud.Chat;

/// <summary>A speech bubble, whose text ends at the given point.</summary>
public sealed class PopupChat : AvMain
{
    private const int Narrowest = 20, Widest = 100;
    private const int Rise = 8, RiseSpeed = 2;
    private const int ShortLife = 80, LongLife = 140, LinesOfShort = 2;
    private const int Corner = 3, Tail = 7;

    /// <summary>Room at the edges of the screen for the buttons and boxes there; and how far a bubble sinks over its speaker for it.</summary>
    private const int LeftMargin = 38, RightMargin = 4, TopMargin = 28, DeepestSink = 44;
    private const int Edge = 0x331C34, Fill = 0xFFBE6C;

    /// <summary>The corners in one strip, and the tail.</summary>
    public static readonly mImage?[] mPopup = new mImage?[2];

    public string name = "";

    /// <summary>What it says, line by line; null while there is nothing to show.</summary>
    public string[]? strChat;

    /// <summary>1 puts the tail above the bubble.</summary>
    public int indexpaint;

    private int x = GameCanvas.hw, y = GameCanvas.hh, w, h;
    private int dy, timeOff;
    private bool isStop = true;

    /// <summary>Shows a new text; without <paramref name="isStop"/> it stays until the next.</summary>
    public void setChat(string strContent, bool isStop)
    {
        this.isStop = isStop;
        name = strContent.Trim();
        w = Math.Clamp(mFont.tahoma_7_black.getWidth(name), Narrowest, Widest);
        strChat = mFont.tahoma_7_black.splitFontArray(name, w);
        h = strChat.Length * GameCanvas.hText;
        dy = Rise;
        timeOff = strChat.Length <= LinesOfShort ? ShortLife : LongLife;
    }

    public void updatePos(int x, int y) => (this.x, this.y) = (x, y);

    /// <summary>Ages the bubble; true once its time is over.</summary>
    public bool setOff() => --timeOff <= 0 && isStop;

    public override void paint(mGraphics g)
    {
        if (strChat == null)
        {
            return;
        }

        dy = Math.Max(0, dy - RiseSpeed);
        var (left, top) = place(g.getTranslateX(), g.getTranslateY());
        var tail = Math.Clamp(x - Tail / 2, left, left + w - Tail);
        fill(left - 3, top, w + 6, h, Edge, g);
        fill(left, top - 3, w, h + 6, Edge, g);
        fill(left, top - 2, w, h + 4, Fill, g);
        fill(left - 2, top, w + 4, h, Fill, g);
        paintCorner(g, 0, left - Corner, top - Corner);
        paintCorner(g, 1, left + w, top - Corner);
        paintCorner(g, 2, left + w, top + h);
        paintCorner(g, 3, left - Corner, top + h);
        g.drawRegion(mPopup[1], 0, 0, Tail, Tail, indexpaint == 1 ? 3 : 0, tail, indexpaint == 1 ? top - 9 : top + h + 2, 0, mGraphics.isFalse);
        for (var i = 0; i < strChat.Length; i++)
        {
            mFont.tahoma_7_black.drawString(g, strChat[i], left + w / 2, top + 1 + i * GameCanvas.hText, mFont.CENTER, mGraphics.isFalse);
        }
    }

    /// <summary>Where the text begins on a view that is moved by so much: all of it can be read as long as its speaker is in view.</summary>
    internal (int left, int top) place(int xView, int yView)
    {
        int left = x - w / 2, top = y + dy - h;
        if (x + xView >= 0 && x + xView <= GameCanvas.w)
        {
            left = Math.Clamp(left, LeftMargin - xView, GameCanvas.w - RightMargin - w - xView);
        }

        return (left, Math.Clamp(TopMargin - yView, top, top + DeepestSink));
    }

    private static void paintCorner(mGraphics g, int row, int x, int y) =>
        g.drawRegion(mPopup[0], 0, row * Corner, Corner, Corner, 0, x, y, 0, mGraphics.isFalse);
}
