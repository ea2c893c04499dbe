/*
 * Drives Main from the MonoGame loop. LoadContent starts it, Update passes on pointer and wheel
 * and then runs the fixed steps that are due, and Draw lets it paint. Keys and text come in
 * between through window events. Losing the focus drops held input and pauses the game.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Key = Vardeen.Host.Key;

namespace Vardeen.Desktop;

/// <summary>The window: turns time, keys and pointer into calls on the game, and repaints 60 times a second.</summary>
public class DesktopWindow : Microsoft.Xna.Framework.Game
{
    private const double StepMs = 50;

    private readonly DesktopPointer pointer = new();
    /// <summary>
    /// Tells the first KeyDown of a key from the repeats that follow while it is held.
    /// </summary>
    private readonly HashSet<Keys> held = [];
    private int wheelBefore;

    /// <summary>The steps until the game is built wait for nothing, so they are owed from the start.</summary>
    private double owedMs = (Main.QuietSteps + 1) * StepMs;

    public DesktopWindow()
    {
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1024,
            PreferredBackBufferHeight = 600,
            GraphicsProfile = Microsoft.Xna.Framework.Graphics.GraphicsProfile.HiDef,
        };
        TargetElapsedTime = TimeSpan.FromSeconds(1 / 60.0);
        IsMouseVisible = true;
        // By default MonoGame sleeps between updates of an inactive window, which would slow the
        // game there.
        InactiveSleepTime = TimeSpan.Zero;
        Window.Title = "Vardeen";
        Window.KeyDown += (_, e) => press(e.Key);
        Window.KeyUp += (_, e) => release(e.Key);
        Window.TextInput += (_, e) =>
        {
            // Keys such as Backspace arrive here as control characters, too; press reports them
            // already.
            if (!char.IsControl(e.Character))
            {
                Main.textInput(e.Character.ToString());
            }
        };
    }

    protected override void LoadContent()
    {
        DesktopPointer.listen();
        Main.start();
    }

    protected override void Update(GameTime time)
    {
        readPointer();
        owedMs += time.ElapsedGameTime.TotalMilliseconds * Machine.clock.timeScale;
        // The remainder is carried over: 40 ms owed and a frame of 17 ms run one step and leave 7.
        // A long frame is made up for by several steps.
        for (; owedMs >= StepMs; owedMs -= StepMs)
        {
            Main.fixedStep();
            pointer.stepped();
        }
    }

    protected override void Draw(GameTime time)
    {
        GraphicsDevice.Clear(Color.Black);
        Main.guiEvent(true);
    }

    protected override void OnDeactivated(object sender, EventArgs args)
    {
        // The release of a key may go to another window. If it stayed in held, its next press
        // would pass for a repeat.
        held.Clear();
        pointer.forget();
        Main.pause();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args) => Main.quit();

    private void readPointer()
    {
        pointer.read();

        const int Notch = 120;
        // Whole notches only; the rest waits in the difference. A wheel 300 past wheelBefore gives
        // 2 notches and leaves 60 towards the next.
        var notches = (Mouse.GetState().ScrollWheelValue - wheelBefore) / Notch;
        if (notches != 0)
        {
            wheelBefore += notches * Notch;
            Main.wheel(notches);
        }
    }

    private void press(Keys code)
    {
        var key = KeyMap.find(code);
        // Add is false for a key already held, so repeats are dropped, except for Backspace, which
        // goes on while held.
        if (held.Add(code) || key == Key.Backspace)
        {
            Main.keyDown(key);
        }
    }

    private void release(Keys code)
    {
        held.Remove(code);
        Main.keyUp(KeyMap.find(code));
    }
}
