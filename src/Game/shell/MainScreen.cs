namespace Vardeen.Shell;

/// <summary>A full screen, with the screen to return to.</summary>
public class MainScreen : AvMain
{
    public MainScreen? lastScreen;
    public string name = "";

    public virtual void Show()
    {
    }

    public virtual bool isGameScr() => false;

    public virtual void Show(MainScreen? screen)
    {
    }

    public virtual void keyPress(int keyCode)
    {
    }

    public virtual void keyBack()
    {
    }
}
