namespace Vardeen.Ui;

/// <summary>What the player's finger came to in one step of a list.</summary>
public enum Gesture
{
    None,
    Tap,

    /// <summary>A row that was held until it lit up has been let go.</summary>
    Hold,
}

/// <summary>
/// The one scroll model of the game: drag, fling, wheel and eased settling along one axis, with an optional selection.
/// Its owner paints the rows shifted by <see cref="cmx"/> and decides what a tap means.
/// </summary>
public sealed class ListNew
{
    private const int TapReach = 19;
    private const int HoldSteps = 5;
    private const int FlingReach = 10;
    private const int FlingSpeed = 1000;
    private const int WheelReach = 24;

    // No pointer is ever here, so the press can't end as a tap any more.
    private const int Nowhere = -1000;

    public int x, y, maxW, maxH, itemH, maxSize;

    /// <summary>Target, current and largest offset. The current one may leave the limits while it eases.</summary>
    public int cmtoX, cmx, cmxLim;

    /// <summary>Selected row, -1 for none.</summary>
    public int value;

    /// <summary>Taps and holds select the row under the pointer.</summary>
    internal bool selectsByPointer;

    /// <summary>Only what the canvas calls a tap is one here too.</summary>
    internal bool needsExactTap;

    private readonly int[] pointerDownLastX = new int[3];
    private int pointerDownFirstX, pointerDownTime;
    private bool pointerIsDowning, isDownWhenRunning, isHolding;

    // Fling speed in hundredths of a unit a step, and the sixteenths that easing carries on.
    private int cmRun, cmdx;

    public ListNew(int x, int y, int maxW, int maxH, int itemH, int maxSize, int limX)
    {
        this.x = x;
        this.y = y;
        this.maxW = maxW;
        this.maxH = maxH;
        this.itemH = itemH;
        this.maxSize = maxSize;
        cmxLim = Math.Max(0, limX);
    }

    public bool isPressed => pointerIsDowning;

    public void updateMenu()
    {
        moveCamera();
        updateMenuKey();
    }

    public void updateMenuKey()
    {
        if (ListKeys.up())
        {
            moveSelection(-1, true);
        }
        else if (ListKeys.down())
        {
            moveSelection(1, false);
        }

        update_Pos_UP_DOWN();
    }

    public Gesture update_Pos_UP_DOWN() => follow(GameCanvas.py, y);

    public Gesture updatePos_LEFT_RIGHT() => follow(GameCanvas.px, x);

    /// <summary>Moves the selection by keys; past the ends it goes round or stays.</summary>
    public void moveSelection(int by, bool isRound)
    {
        value = AvMain.resetSelect(value + by, maxSize - 1, isRound);
        cmtoX = clamp(itemH * (value + 1) - maxH / 2);
        if (value <= 0 || value == maxSize - 1)
        {
            cmx = cmtoX;
        }
    }

    /// <summary>Sets out for an offset, or for the nearest end.</summary>
    public void scrollTo(int offset) => cmtoX = clamp(offset);

    /// <summary>The same by a distance; false when there is nothing more that way.</summary>
    public bool scrollBy(int by)
    {
        var old = cmtoX;
        scrollTo(old + by);
        return cmtoX != old;
    }

    /// <summary>Goes no further than it must to show a row of some height.</summary>
    public void reveal(int top, int height) => cmtoX = Math.Min(clamp(top), Math.Max(cmtoX, clamp(top + height - maxH)));

    /// <summary>One step of fling and easing.</summary>
    public void moveCamera()
    {
        if (pointerIsDowning)
        {
            return;
        }

        if (cmRun != 0)
        {
            var target = cmtoX + cmRun / 100;
            cmtoX = clamp(target);
            if (cmtoX == target)
            {
                cmx = target;
            }

            cmRun = Math.Abs(9 * cmRun) < FlingSpeed ? 0 : 9 * cmRun / 10;
        }

        if (cmx != cmtoX)
        {
            var sixteenths = cmdx + 4 * (cmtoX - cmx);
            cmx += sixteenths >> 4;
            cmdx = sixteenths & 15;
        }
    }

    private Gesture follow(int pos, int origin)
    {
        if (GameCanvas.wheel != 0 && GameCanvas.isHover(x, y, maxW, maxH))
        {
            cmRun = 0;
            cmtoX = clamp(cmtoX - GameCanvas.wheel * Math.Max(itemH, WheelReach));
        }

        if (GameCanvas.isPointerDown)
        {
            if (pointerIsDowning)
            {
                drag(pos, origin);
            }
            else if (GameCanvas.isPoint(x, y, maxW, maxH))
            {
                press(pos);
            }

            return Gesture.None;
        }

        var gesture = Gesture.None;
        if (pointerIsDowning && GameCanvas.isPointerClick)
        {
            GameCanvas.isPointerClick = false;
            gesture = release(pos, origin);
        }

        pointerIsDowning = false;
        return gesture;
    }

    private void press(int pos)
    {
        Array.Fill(pointerDownLastX, pos);
        pointerDownFirstX = pos;
        pointerDownTime = 0;
        pointerIsDowning = true;
        isHolding = false;
        isDownWhenRunning = cmRun != 0;
        cmRun = 0;
    }

    private void drag(int pos, int origin)
    {
        pointerDownTime++;
        if (pointerDownTime > HoldSteps && pos == pointerDownFirstX && !isDownWhenRunning)
        {
            pointerDownFirstX = Nowhere;
            if (selectsByPointer)
            {
                isHolding = true;
                value = rowAt(cmtoX, pos, origin);
            }
        }

        var moved = pos - pointerDownLastX[0];
        if (moved != 0)
        {
            value = -1;
            isHolding = false;
        }

        pointerDownLastX[2] = pointerDownLastX[1];
        pointerDownLastX[1] = pointerDownLastX[0];
        pointerDownLastX[0] = pos;
        cmtoX = clamp(cmtoX - moved);
        cmx -= cmx < 0 || cmx > cmxLim ? moved / 2 : moved;
    }

    private Gesture release(int pos, int origin)
    {
        if (isDownWhenRunning)
        {
            return Gesture.None;
        }

        if (Math.Abs(pos - pointerDownLastX[0]) <= TapReach && Math.Abs(pos - pointerDownFirstX) <= TapReach
            && (!needsExactTap || GameCanvas.isPointerSelect))
        {
            cmtoX = clamp(cmx);
            if (selectsByPointer)
            {
                value = rowAt(cmx, pos, origin);
            }

            return Gesture.Tap;
        }

        if (isHolding)
        {
            return Gesture.Hold;
        }

        if (cmx >= 0 && cmx <= cmxLim)
        {
            var moved = pos - pointerDownLastX[2];
            cmRun = moved > FlingReach ? -FlingSpeed : moved < -FlingReach ? FlingSpeed : 0;
        }

        return Gesture.None;
    }

    private int rowAt(int offset, int pos, int origin) => itemH > 0 ? (offset + pos - origin) / itemH : -1;

    private int clamp(int offset) => Math.Clamp(offset, 0, cmxLim);
}
