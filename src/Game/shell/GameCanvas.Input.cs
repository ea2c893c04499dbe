namespace Vardeen.Shell;

// Input is polled: what happens to keys and pointer is kept here until a view reads and clears it.
public partial class GameCanvas
{
    public const int KeySlots = 41;

    public static readonly bool[] keyMyPressed = new bool[KeySlots];
    public static readonly bool[] keyMyHold = new bool[KeySlots];
    public static int keyAsciiPress;

    public static int px, py, pxLast, pyLast;
    public static bool isPointerDown, isPointerRelease, isPointerSelect, isPointerMove, isPointerClick, isPointerEnd;

    /// <summary>Wheel notches since the last update, above 0 for up.</summary>
    public static int wheel;

    /// <summary>A key went down. The code is one of <see cref="MyKeyMap"/>.</summary>
    public void keyPressed(int code)
    {
    }

    /// <summary>The system repeats a key that is held.</summary>
    public void keyRepeated(int code)
    {
    }

    public void keyReleased(int code)
    {
    }

    /// <summary>The system's text input has committed a character; views get these in place of the keys' codes.</summary>
    public void charTyped(char typed)
    {
    }

    /// <summary>Positions are device pixels, from the top left.</summary>
    public void pointerPressed(int x, int y)
    {
    }

    public void pointerDragged(int x, int y)
    {
    }

    public void pointerReleased(int x, int y)
    {
    }

    public void wheelTurned(int notches) => wheel += notches;

    public static bool isKeyPressed(int slot) => keyMyPressed[slot];

    public static bool isKeyUp() => keyMyHold[31];

    public static bool isKeyDown() => keyMyHold[32];

    public static void releaseKeyUp() => keyMyHold[31] = false;

    public static void releaseKeyDown() => keyMyHold[32] = false;

    public static bool keyMove(int slot) => keyMyHold[slot];

    public static void clearKeyPressed()
    {
        Array.Clear(keyMyPressed);
        isPointerDown = isPointerRelease = false;
    }

    public static void clearKeyPressed(int slot)
    {
        keyMyPressed[slot] = false;
        isPointerDown = isPointerRelease = false;
    }

    public static void clearKeyHold()
    {
        Array.Clear(keyMyHold);
        isPointerDown = isPointerRelease = false;
    }

    public static void clearKeyHold(int slot)
    {
        keyMyHold[slot] = false;
        isPointerDown = isPointerRelease = false;
    }

    public static void clearAll()
    {
        clearKeyHold();
        clearKeyPressed();
        isPointerSelect = isPointerMove = isPointerClick = false;
    }

    public static bool isPoint(int x, int y, int w, int h) => x <= px && px <= x + w && y <= py && py <= y + h;

    public static bool isPointer(int x, int y, int w, int h) => (isPointerDown || isPointerRelease) && isPoint(x, y, w, h);

    public static bool isPointSelect(int x, int y, int w, int h) => isPointerSelect && isPoint(x, y, w, h);

    public static bool isPointLast(int x, int y, int w, int h) => x <= pxLast && pxLast <= x + w && y <= pyLast && pyLast <= y + h;
}
