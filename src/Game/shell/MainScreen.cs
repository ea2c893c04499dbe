namespace Vardeen.Shell;

/// <summary>A full screen, with the screen to return to.</summary>
public class MainScreen : AvMain
{
    public static Camera cameraMain = null!;
    public static Camera cameraSub = null!;

    public MainScreen? lastScreen;
    public string name = "";

    public virtual void Show() => makeCurrent();

    public virtual bool isGameScr() => false;

    /// <summary>Shows this screen with <paramref name="screen"/> to return to. A screen's own <see cref="Show()"/> doesn't run.</summary>
    public virtual void Show(MainScreen? screen)
    {
        // A screen that led back to itself would paint itself for ever; it still knows what lay under it.
        if (screen != null && !screen.isOver(this))
        {
            lastScreen = screen;
        }

        makeCurrent();
    }

    public sealed override void keypress(int keyCode)
    {
        if (keyCode == MyKeyMap.Back)
        {
            keyBack();
        }
        else
        {
            keyPress(keyCode);
        }
    }

    public virtual void keyPress(int keyCode)
    {
    }

    public virtual void keyBack()
    {
    }

    /// <summary>Whoever has died under this screen has to see it.</summary>
    public virtual void showDeath() => GameScreen.gI().Show();

    internal bool isOver(MainScreen? other)
    {
        var under = this;
        while (under != null && under != other)
        {
            under = under.lastScreen;
        }

        return under != null;
    }

    private void makeCurrent()
    {
        GameCanvas.dropInput();
        GameCanvas.currentScreen = this;
        GameCanvas.end_Dialog();
        GameCanvas.menu2.isShowMenu = false;
        // The line is typed in the world, and would take every key of another screen.
        ChatTextField.isShow = false;
    }
}
