namespace Vardeen.Shell;

public partial class GameCanvas
{
    private const int DragStart = 15;
    private const int TapReach = 5;

    /// <summary>Nobody has read sooner what has appeared: such a press or key is the second of two, or was meant for what was there before.</summary>
    private const int ReadingMillis = 300;

    public static int px, py, pxLast, pyLast;
    public static bool isPointerDown, isPointerRelease, isPointerSelect, isPointerMove, isPointerClick, isPointerEnd;

    /// <summary>Wheel notches since the last update, above 0 for up.</summary>
    public static int wheel;

    // Where the pointer is, pressed or not.
    private static int xHover, yHover;

    private static bool isPointerFresh;
    private static (int x, int y)? lateRelease;

    private static long timeNewView;
    private static bool isPressDropped;

    /// <summary>Something has just appeared or gone, and nothing is answered yet.</summary>
    // Unsigned, so that a clock that was set back doesn't take the input away for hours.
    public static bool isViewNew => (ulong)(mSystem.currentTimeMillis() - timeNewView) < ReadingMillis;

    /// <summary>Positions are device pixels, from the top left.</summary>
    public static void pointerMoved(int x, int y)
    {
        xHover = x / mGraphics.zoomLevel;
        yHover = y / mGraphics.zoomLevel;
    }

    public static void pointerPressed(int x, int y)
    {
        if (lateRelease is var (xLate, yLate))
        {
            release(xLate, yLate);
        }

        wakeHud();
        isPressDropped = isViewNew || wakeWorld();
        if (isPressDropped)
        {
            return;
        }

        isPointerFresh = true;
        isPointerDown = true;
        isPointerRelease = isPointerSelect = isPointerMove = isPointerEnd = false;
        px = pxLast = x / mGraphics.zoomLevel;
        py = pyLast = y / mGraphics.zoomLevel;
    }

    public static void pointerDragged(int x, int y)
    {
        if (isPressDropped)
        {
            return;
        }

        px = x / mGraphics.zoomLevel;
        py = y / mGraphics.zoomLevel;
        isPointerMove |= Math.Abs(px - pxLast) >= DragStart || Math.Abs(py - pyLast) >= DragStart;
    }

    public static void pointerReleased(int x, int y)
    {
        // A click shorter than a step must still be seen pressed by one update.
        if (isPressDropped)
        {
            isPressDropped = false;
        }
        else if (isPointerFresh)
        {
            lateRelease = (x, y);
        }
        else
        {
            release(x, y);
        }
    }

    public static void wheelTurned(int notches) => wheel += notches;

    public static bool isPoint(int x, int y, int w, int h) => x <= px && px <= x + w && y <= py && py <= y + h;

    public static bool isHover(int x, int y, int w, int h) => x <= xHover && xHover <= x + w && y <= yHover && yHover <= y + h;

    public static bool isPointer(int x, int y, int w, int h) => (isPointerDown || isPointerRelease) && isPoint(x, y, w, h);

    public static bool isPointSelect(int x, int y, int w, int h) => isPointerSelect && isPoint(x, y, w, h);

    /// <summary>Whether the player has tapped, and nobody has taken the tap yet. The caller has it now.</summary>
    public static bool takeTap()
    {
        var isTapped = isPointerSelect;
        isPointerSelect = false;
        return isTapped;
    }

    /// <summary>The same for a tap into a rectangle; one beside it is left to others.</summary>
    public static bool takeTap(int x, int y, int w, int h) => isPointSelect(x, y, w, h) && takeTap();

    public static bool isPointLast(int x, int y, int w, int h) => x <= pxLast && pxLast <= x + w && y <= pyLast && pyLast <= y + h;

    private static void show(ref MainDialog? slot, MainDialog? dialog)
    {
        if (slot != dialog)
        {
            slot = dialog;
            dropInput();
        }
    }

    private static void release(int x, int y)
    {
        lateRelease = null;
        isPointerFresh = false;
        x /= mGraphics.zoomLevel;
        y /= mGraphics.zoomLevel;
        isPointerSelect |= !isPointerMove && !isPointerEnd && Math.Abs(x - pxLast) < TapReach && Math.Abs(y - pyLast) < TapReach;
        clearKeyHold();
        clearKeyPressed();
        isPointerDown = isPointerMove = isPointerEnd = false;
        isPointerRelease = isPointerClick = true;
        px = x;
        py = y;
    }
}
