namespace Vardeen.Entry;

// The pointer of a lesson: a mark on the map, or a bubble with a hand that shows a control.
public partial class MainHelp
{
    public const int POS_NULL = -1, POS_LEFT = 0, POS_RIGHT = 1, POS_CENTER = 2, POS_TOP_LEFT = 3, POS_TOP_RIGHT = 4, POS_TOP_CENTER = 5;
    public const int POS_TOP_NULL = 6, POS_LEFT_CENTER = 7, POS_RIGHT_CENTER = 8;

    // Layers (dis) and kinds (frame) of the pointer.
    private const int FRIST = 0, LAST = 1, POINT_FRAME = 0, POPUP_HAND = 1;
    private const int BorderColor = 0x331C34, FillColor = 0xFFBE6C;
    private const int HandWidth = 12, HandHeight = 16, Corner = 3;
    private const int PopupWidth = 80;
    internal const int AnyTab = -1, Boots = 6;

    /// <summary>What the current lesson points at. Its fRe is the hand's place, one of the POS_ values.</summary>
    public Point? p;

    // Text of the bubble, and the tab of the character window that shows it.
    private string[] strpopup = [];
    private int idTabHelp = NoTab;

    /// <summary>Marks a place on the map.</summary>
    internal void mark((int x, int y) place) => p = new Point { x = place.x, y = place.y, dis = FRIST, frame = POINT_FRAME };

    /// <summary>Lets a bubble stand on a point or hang below it, until the player does what it says.</summary>
    internal void point(string text, Lesson.Spot spot, int tab)
    {
        strpopup = mFont.tahoma_7_black.splitFontArray(text, PopupWidth);
        idTabHelp = tab;
        var height = strpopup.Length * GameCanvas.hText;
        var isBelow = spot.hand is POS_TOP_LEFT or POS_TOP_RIGHT or POS_TOP_CENTER;
        p = new Point { x = spot.x, y = spot.y + (isBelow ? height : 0), w = PopupWidth, h = height, dis = LAST, frame = POPUP_HAND, fRe = (sbyte)spot.hand };
    }

    /// <summary>The part that lies on the map, under dialogs.</summary>
    public void paintHelpFrist(mGraphics g)
    {
        if (isGiven && p is { dis: FRIST })
        {
            paintMark(g, p);
        }
    }

    /// <summary>The part that lies over the controls.</summary>
    public void paintHelpLast(mGraphics g)
    {
        if (isGiven && p is { dis: LAST } && idTabHelp == NoTab && GameScreen.player.Action != MainObject.AC_DIE)
        {
            paintPointer(g, p);
        }
    }

    /// <summary>Points at a control of the character window, once the right item is selected there.</summary>
    public void itemTabHelp(mGraphics g, Item? item, int id)
    {
        if (!isGiven || p == null || (idTabHelp != id && idTabHelp != AnyTab))
        {
            return;
        }

        var isMeant = idTabHelp == AnyTab ? null : lesson?.need?.isMeant;
        if (isMeant != null)
        {
            // The short tutorial has nothing to say about potions.
            if (item == null || !isMeant(item) || waitsFor(Exercise.ChooseKey) || (isEnglish && !waitsFor(Exercise.WearBoots)))
            {
                return;
            }

            Lessons.follow(p, item);
        }

        GameCanvas.resetTrans(g);
        paintPointer(g, p);
    }

    /// <summary>The menu row that the lesson points at, or -1.</summary>
    public int itemMenuHelp() => lesson?.menuRow ?? -1;

    /// <summary>Paints a bubble from x to x + w and from y - h to y, with a hand where <paramref name="archor"/> says.</summary>
    public void paintPopup(mGraphics g, int x, int y, int w, int h, int archor, string[] lines)
    {
        fill(x - 3, y - h, w + 6, h, BorderColor, g);
        fill(x, y - h - 3, w, h + 6, BorderColor, g);
        fill(x - 2, y - h - 2, w + 4, h + 4, FillColor, g);
        paintCorner(g, 0, x - Corner, y - h - Corner);
        paintCorner(g, 3, x + w, y - h - Corner);
        paintCorner(g, 9, x - Corner, y);
        paintCorner(g, 6, x + w, y);
        for (var i = 0; i < lines.Length; i++)
        {
            mFont.tahoma_7_black.drawString(g, lines[i], x + w / 2, y - h + 1 + i * GameCanvas.hText, mFont.CENTER, mGraphics.isFalse);
        }

        paintHand(g, x, y, w, h, archor);
    }

    private void paintPointer(mGraphics g, Point at)
    {
        if (at.frame == POPUP_HAND)
        {
            paintPopup(g, at.x, at.y, at.w, at.h, at.fRe, strpopup);
        }
        else if (at.frame == POINT_FRAME)
        {
            paintMark(g, at);
        }
    }

    private static void paintMark(mGraphics g, Point at)
    {
        if (PaintInfoGameScreen.fraFocusIngame is { nFrame: > 0 } frames)
        {
            frames.drawFrame(GameCanvas.gameTick / 2 % frames.nFrame, at.x, at.y, mGraphics.TRANS_NONE, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }

        // A ring alone is lost on sand.
        hand(g, 0, at.x, at.y - HandHeight - 4 - GameCanvas.gameTick / 2 % 4, mGraphics.HCENTER);
    }

    private static void paintCorner(mGraphics g, int row, int x, int y) =>
        g.drawRegion(PopupChat.mPopup[0], 0, row, Corner, Corner, mGraphics.TRANS_NONE, x, y, 0, mGraphics.isFalse);

    private static void paintHand(mGraphics g, int x, int y, int w, int h, int archor)
    {
        var bob = GameCanvas.gameTick / 2 % 4;
        int below = y + bob + 2, above = y - h + bob - 18, middle = y - h / 2;
        switch (archor)
        {
            case POS_LEFT:
                hand(g, 0, x, below, 0);
                break;
            case POS_RIGHT:
                hand(g, 0, x + w, below, mGraphics.RIGHT);
                break;
            case POS_CENTER:
                hand(g, 0, x + w / 2, below, mGraphics.HCENTER);
                break;
            case POS_TOP_LEFT:
                hand(g, mGraphics.TRANS_MIRROR_ROT180, x, above, 0);
                break;
            case POS_TOP_RIGHT:
                hand(g, mGraphics.TRANS_MIRROR_ROT180, x + w, above, mGraphics.RIGHT);
                break;
            case POS_TOP_CENTER:
                hand(g, mGraphics.TRANS_MIRROR_ROT180, x + w / 2, above, mGraphics.HCENTER);
                break;
            case POS_LEFT_CENTER:
                hand(g, mGraphics.TRANS_ROT90, x + bob, middle, mGraphics.RIGHT | mGraphics.VCENTER);
                break;
            case POS_RIGHT_CENTER:
                hand(g, mGraphics.TRANS_MIRROR_ROT270, x + w + bob + 1, middle, mGraphics.VCENTER);
                break;
        }
    }

    private static void hand(mGraphics g, int turn, int x, int y, int anchor) =>
        g.drawRegion(imgSelect, 0, 0, HandWidth, HandHeight, turn, x, y, anchor, mGraphics.isFalse);
}
