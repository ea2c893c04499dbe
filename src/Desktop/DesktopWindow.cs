using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Key = Vardeen.Host.Key;

namespace Vardeen.Desktop;

/// <summary>The window: turns time, keys and pointer into calls on the game, and repaints 60 times a second.</summary>
public sealed class DesktopWindow : Microsoft.Xna.Framework.Game
{
    private const double StepMs = 50;

    private readonly TestCard? testCard;
    private readonly HashSet<Keys> held = [];
    private bool isGalleryDue;
    private double owedMs;
    private bool wasDown;
    private int wheelBefore;

    public DesktopWindow(TestCard? testCard, bool isGallery)
    {
        this.testCard = testCard;
        isGalleryDue = isGallery;
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = testCard?.width ?? 1024,
            PreferredBackBufferHeight = testCard?.height ?? 600,
            GraphicsProfile = Microsoft.Xna.Framework.Graphics.GraphicsProfile.HiDef,
        };
        TargetElapsedTime = TimeSpan.FromSeconds(1 / 60.0);
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.Title = "Vardeen";
        Window.KeyDown += (_, e) => press(e.Key);
        Window.KeyUp += (_, e) => release(e.Key);
        Window.TextInput += (_, e) =>
        {
            if (!char.IsControl(e.Character))
            {
                Main.textInput(e.Character.ToString());
            }
        };
    }

    public GraphicsDeviceManager graphics { get; }

    protected override void LoadContent()
    {
        if (testCard != null)
        {
            testCard.load();
        }
        else
        {
            Main.start();
        }
    }

    protected override void Update(GameTime time)
    {
        if (testCard != null)
        {
            return;
        }

        readPointer();
        owedMs += time.ElapsedGameTime.TotalMilliseconds * Machine.clock.timeScale;
        for (; owedMs >= StepMs; owedMs -= StepMs)
        {
            Main.fixedStep();
        }

        if (isGalleryDue && Main.tMidlet != null)
        {
            isGalleryDue = false;
            new Gallery().Show();
        }
    }

    protected override void Draw(GameTime time)
    {
        GraphicsDevice.Clear(Color.Black);
        if (testCard != null)
        {
            testCard.paint();
        }
        else
        {
            Main.guiEvent(true);
        }
    }

    protected override void OnDeactivated(object sender, EventArgs args)
    {
        held.Clear();
        Main.pause();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args) => Main.quit();

    private void readPointer()
    {
        MouseState mouse = Mouse.GetState();
        bool isDown = mouse.LeftButton == ButtonState.Pressed && IsActive;
        Main.pointer(mouse.X, mouse.Y, isDown && !wasDown, isDown, wasDown && !isDown);
        wasDown = isDown;

        const int Notch = 120;
        int notches = (mouse.ScrollWheelValue - wheelBefore) / Notch;
        if (notches != 0)
        {
            wheelBefore += notches * Notch;
            Main.wheel(notches);
        }
    }

    private void press(Keys code)
    {
        Key key = KeyMap.find(code);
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
