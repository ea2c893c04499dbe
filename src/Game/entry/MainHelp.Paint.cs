namespace Vardeen.Entry;

// The pointer of a lesson: a mark on the map, or a bubble with a hand that shows a control.
public partial class MainHelp
{
    public const int POS_NULL = -1, POS_LEFT = 0, POS_RIGHT = 1, POS_CENTER = 2, POS_TOP_LEFT = 3, POS_TOP_RIGHT = 4, POS_TOP_CENTER = 5;
    public const int POS_TOP_NULL = 6, POS_LEFT_CENTER = 7, POS_RIGHT_CENTER = 8;

    // Layers (dis) and kinds (frame) of the pointer.
    private const int FRIST = 0, LAST = 1, POINT_FRAME = 0, POPUP_HAND = 1;
    private const int BorderColor = 0x331C34, FillColor = 0xFFBE6C;
    private const int Corner = 3;

    /// <summary>How far the fingertip is from its box, and from the side of the hand.</summary>
    internal const int Reach = HandHeight + 2, Finger = 3;
    internal const int HandWidth = 12, HandHeight = 16;

    private const int PopupWidth = 80;
    internal const int AnyTab = -1, Boots = 6;

    /// <summary>What the current lesson points at. Its fRe is the hand's place, one of the POS_ values.</summary>
    public Point? p;

    // Text of the bubble, and the tab of the character window that shows it.
    private string[] strpopup = [];
    private int idTabHelp = NoTab;

    /// <summary>The point on the screen that a bubble's hand touches.</summary>
    public (int x, int y)? finger => p is { frame: POPUP_HAND } at ? fingerOf(at.fRe, at.x, at.y, at.w, at.h) : null;

    /// <summary>Marks a place on the map.</summary>
    internal void mark((int x, int y) place) => p = new Point { x = place.x, y = place.y, dis = FRIST, frame = POINT_FRAME };

    /// <summary>The lower edge of a box that stands on its point, hangs below it, or lies beside it.</summary>
    internal static int footOf(int hand, int y, int height) => hand switch
    {
        POS_TOP_LEFT or POS_TOP_RIGHT or POS_TOP_CENTER or POS_TOP_NULL => y + height,
        POS_LEFT_CENTER or POS_RIGHT_CENTER => y + height / 2,
        _ => y,
    };

    /// <summary>Shows a bubble with a hand until the player does what it says.</summary>
    internal void point(string text, Lesson.Spot spot, int tab)
    {
        strpopup = mFont.tahoma_7_black.splitFontArray(text, PopupWidth);
        idTabHelp = tab;
        var height = strpopup.Length * GameCanvas.hText;
        p = new Point { x = spot.x, y = footOf(spot.hand, spot.y, height), w = PopupWidth, h = height, dis = LAST, frame = POPUP_HAND, fRe = (sbyte)spot.hand };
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
        if (fingerOf(archor, x, y, w, h) is not { } finger)
        {
            return;
        }

        var bob = GameCanvas.gameTick / 2 % 4;
        switch (archor)
        {
            case POS_LEFT_CENTER:
                hand(g, mGraphics.TRANS_ROT90, finger.x + bob, finger.y - Finger, 0);
                break;
            case POS_RIGHT_CENTER:
                hand(g, mGraphics.TRANS_MIRROR_ROT270, finger.x - HandHeight + bob, finger.y - Finger, 0);
                break;
            case POS_TOP_LEFT or POS_TOP_RIGHT or POS_TOP_CENTER:
                hand(g, mGraphics.TRANS_MIRROR_ROT180, finger.x - Finger, finger.y + bob, 0);
                break;
            default:
                hand(g, mGraphics.TRANS_NONE, finger.x - Finger, finger.y - HandHeight + bob, 0);
                break;
        }
    }

    /// <summary>Where the hand of a box has its fingertip, null when there is none.</summary>
    private static (int x, int y)? fingerOf(int hand, int x, int y, int w, int h)
    {
        int middle = x + w / 2 - HandWidth / 2 + Finger, right = x + w - HandWidth + Finger;
        int above = y - h - Reach, below = y + Reach, beside = y - h / 2 - HandWidth / 2 + Finger;
        return hand switch
        {
            POS_LEFT => (x + Finger, below),
            POS_RIGHT => (right, below),
            POS_CENTER => (middle, below),
            POS_TOP_LEFT => (x + Finger, above),
            POS_TOP_RIGHT => (right, above),
            POS_TOP_CENTER => (middle, above),
            POS_LEFT_CENTER => (x - HandHeight, beside),
            POS_RIGHT_CENTER => (x + w + 1 + HandHeight, beside),
            _ => null,
        };
    }

    private static void hand(mGraphics g, int turn, int x, int y, int anchor) =>
        g.drawRegion(imgSelect, 0, 0, HandWidth, HandHeight, turn, x, y, anchor, mGraphics.isFalse);
}
