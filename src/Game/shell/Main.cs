namespace Vardeen.Shell;

/// <summary>The one entry through which the machine drives the game. Every hook runs on the main thread.</summary>
public static partial class Main
{
    public const bool isPC = true;

    /// <summary>The player chose to leave, so a lost connection is no news.</summary>
    public static bool isExit;

    /// <summary>Call once, after <see cref="Machine"/> is set and the window exists.</summary>
    public static void start()
    {
    }

    /// <summary>Call every 50 ms divided by the clock's time scale.</summary>
    public static void fixedStep()
    {
    }

    /// <summary>Call once for each repaint; input events raise their own.</summary>
    public static void guiEvent(bool repaint)
    {
    }

    /// <summary>Call once a rendered frame with the primary button; y runs from the top, in device pixels.</summary>
    public static void pointer(int x, int y, bool pressed, bool held, bool released)
    {
    }

    /// <summary>Notches that the wheel turned since the last frame, above 0 is up.</summary>
    public static void wheel(int notches)
    {
    }

    /// <summary>Call once for each press, and again for the repeats of Backspace alone.</summary>
    public static void keyDown(Key key, bool shift)
    {
    }

    public static void keyUp(Key key)
    {
    }

    /// <summary>Text that the system's keyboard or input method has committed.</summary>
    public static void textInput(string text)
    {
    }

    /// <summary>The window lost the focus or was put away.</summary>
    public static void pause()
    {
    }

    /// <summary>The window is closing.</summary>
    public static void quit()
    {
    }
}
