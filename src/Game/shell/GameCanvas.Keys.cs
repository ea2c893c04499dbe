namespace Vardeen.Shell;

// Input is polled: presses are kept in slots until a view reads and clears them.
public partial class GameCanvas
{
    private const int KeySlots = 41;

    /// <summary>The letters that answer a challenge have five slots from here.</summary>
    public const int FirstAnswer = 21;
    public const int KEY_LEFT_SOFT = 12, KEY_RIGHT_SOFT = 13, KEY_UP = 31, KEY_DOWN = 32, KEY_LEFT = 33, KEY_RIGHT = 34, KEY_FIRE = 36;

    public static readonly bool[] keyMyPressed = new bool[KeySlots];
    public static readonly bool[] keyMyHold = new bool[KeySlots];

    private static readonly bool[] isKeyFresh = new bool[KeySlots];
    private static readonly bool[] isKeyLate = new bool[KeySlots];

    /// <summary>A key went down, or the system repeats one that is held. The code is one of <see cref="MyKeyMap"/>.</summary>
    public static void keyPressed(int code)
    {
        wakeHud();
        if ((isAnswer(code) && isViewNew) || wakeWorld())
        {
            return;
        }

        var isCharacter = code >= ' ';
        if (!isCharacter)
        {
            (code == MyKeyMap.Clear ? Layers.typedInto : Layers.top)?.keypress(code);
        }

        var slot = slotOf(code);
        if (slot < 0 || (isCharacter && (Layers.typedInto != null || Layers.top is MainDialog)) || (code == '5' && currentScreen is not GameScreen))
        {
            return;
        }

        keyMyPressed[slot] = keyMyHold[slot] = isKeyFresh[slot] = true;
        isKeyLate[slot] = false;
    }

    public static void keyReleased(int code)
    {
        var slot = slotOf(code);
        if (slot < 0)
        {
            return;
        }

        // A press shorter than a step must still be seen held by one update.
        if (isKeyFresh[slot])
        {
            isKeyLate[slot] = true;
        }
        else
        {
            keyMyHold[slot] = false;
        }
    }

    /// <summary>Text that the system has committed. Views get it in place of the codes of the keys that typed it.</summary>
    public static void textTyped(string text)
    {
        foreach (var typed in text)
        {
            if (!char.IsControl(typed))
            {
                Layers.typedInto?.keypress(typed);
            }
        }
    }

    public static bool isKeyPressed(int slot) => keyMyPressed[slot];

    public static bool isKeyUp() => keyMyHold[KEY_UP];

    public static bool isKeyDown() => keyMyHold[KEY_DOWN];

    public static void releaseKeyUp() => keyMyHold[KEY_UP] = false;

    public static void releaseKeyDown() => keyMyHold[KEY_DOWN] = false;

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

    /// <summary>Something has appeared or gone: keys held and a press begun before are not meant for what is there now.</summary>
    public static void dropInput()
    {
        clearAll();
        isPointerEnd = true;
        timeNewView = mSystem.currentTimeMillis();
    }

    private static void resetInput()
    {
        clearAll();
        Array.Clear(isKeyFresh);
        Array.Clear(isKeyLate);
        isPointerEnd = isPointerFresh = false;
        lateRelease = null;
        isPressDropped = false;
        timeNewView = 0;
        px = py = pxLast = pyLast = wheel = xHover = yHover = 0;
    }

    /// <summary>Lets go of what was pressed and released within the step that has just been updated.</summary>
    private static void endInputStep()
    {
        for (var slot = 0; slot < KeySlots; slot++)
        {
            if (isKeyLate[slot])
            {
                keyMyHold[slot] = false;
            }
        }

        Array.Clear(isKeyFresh);
        Array.Clear(isKeyLate);

        // A tap that no view has taken must not reach one that appears there later.
        isPointerSelect = isPointerClick = false;
        isPointerFresh = false;
        wheel = 0;
        if (lateRelease is var (x, y))
        {
            release(x, y);
        }
    }

    /// <summary>These confirm or leave, which means nothing before one has seen what.</summary>
    private static bool isAnswer(int code) => code is MyKeyMap.Fire or MyKeyMap.LeftSoft or MyKeyMap.RightSoft or MyKeyMap.Back or '5';

    /// <summary>What wakes the sleeping world does nothing else.</summary>
    private static bool wakeWorld() => Layers.top == game && GameScreen.wake();

    private static void wakeHud()
    {
        PaintInfoGameScreen.timeDoNotClick = timeNow;
        PaintInfoGameScreen.isShowInGame = true;
    }

    private static int slotOf(int code) => code switch
    {
        >= '0' and <= '6' => code - '0',
        >= '7' and <= '9' => 27 + code - '7',
        'w' => 30,
        'c' => 37,
        's' => 38,
        'a' => 39,
        'd' => 40,
        MyKeyMap.Events => 11,
        'r' or 't' or 'y' or 'u' or 'i' when GameScreen.player?.isCapCha() == true => FirstAnswer + "rtyui".IndexOf((char)code),
        MyKeyMap.Up => KEY_UP,
        MyKeyMap.Down => KEY_DOWN,
        MyKeyMap.Left => KEY_LEFT,
        MyKeyMap.Right => KEY_RIGHT,
        MyKeyMap.Fire => KEY_FIRE,
        MyKeyMap.LeftSoft => KEY_LEFT_SOFT,
        MyKeyMap.RightSoft => KEY_RIGHT_SOFT,
        _ => -1,
    };
}
