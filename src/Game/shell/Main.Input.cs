namespace Vardeen.Shell;

// Each input event also hands out received messages, as a repaint does.
public static partial class Main
{
    /// <summary>Call once a rendered frame with the primary button; y runs from the top, in device pixels.</summary>
    public static void pointer(int x, int y, bool pressed, bool held, bool released)
    {
        if (tMidlet == null)
        {
            return;
        }

        GameCanvas.pointerMoved(x, y);
        if (pressed)
        {
            GameCanvas.pointerPressed(x, y);
        }

        if (held)
        {
            GameCanvas.pointerDragged(x, y);
        }

        if (released)
        {
            GameCanvas.pointerReleased(x, y);
        }
    }

    /// <summary>Notches that the wheel turned since the last frame, above 0 is up.</summary>
    public static void wheel(int notches)
    {
        if (tMidlet != null)
        {
            GameCanvas.wheelTurned(notches);
        }
    }

    /// <summary>Call once for each press. Of the system's repeats, pass on those of Backspace alone.</summary>
    public static void keyDown(Key key) => input(GameCanvas.keyPressed, MyKeyMap.map(key));

    public static void keyUp(Key key) => input(GameCanvas.keyReleased, MyKeyMap.map(key));

    /// <summary>Text that the system's keyboard or input method has committed.</summary>
    public static void textInput(string text)
    {
        if (tMidlet != null)
        {
            Guard.run("Text", text, GameCanvas.textTyped);
            guiEvent(repaint: false);
        }
    }

    /// <summary>The window lost the focus or was put away.</summary>
    public static void pause()
    {
        if (tMidlet != null)
        {
            GameCanvas.clearAll();
        }
    }

    /// <summary>The window is closing.</summary>
    public static void quit()
    {
        Machine.log.warning("APP QUIT");
        Session_ME.gI().close();
    }

    private static void input(Action<int> receiver, int code)
    {
        if (tMidlet != null && code != 0)
        {
            Guard.run("Key", code, receiver);
            guiEvent(repaint: false);
        }
    }
}
