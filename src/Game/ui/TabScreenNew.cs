namespace Vardeen.Ui;

/// <summary>The screen that hosts a column of tabs and shows one of them.</summary>
public partial class TabScreenNew : MainScreen
{
    public const int CMD_TAB_CLOSE = 0, CMD_BACK_TAB = 1;

    public static int timeRepaint;

    public int selectTab;
    public mVector<MainTabNew> VecTabScreen = new("TabScreenNew VecTabScreen");
    public iCommand? cmdBack;
    public int xback, yback;

    public void addMoreTab(mVector<MainTabNew> vector)
    {
    }

    public MainTabNew? getCurrentTab() => VecTabScreen.elementAt(selectTab);

    public void SetInit()
    {
    }

    public void setCaptionCmd()
    {
    }
}
