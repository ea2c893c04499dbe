/*
 * Hosts a list of tabs inside the shared window and keeps track of which one is selected. Show
 * picks the tab, gives it the focus and restarts the wait for item descriptions; update then runs
 * that tab, and paint draws the game, the window and the tab in that order. The list can be
 * replaced through addMoreTab, so selectTab is checked against its size when the window is shown.
 * Closing goes through commandPointer to showAgain, which returns to an earlier screen or to the
 * game.
 */
namespace Vardeen.Tabs;

/// <summary>The screen that hosts a column of tabs and shows one of them.</summary>
public partial class TabScreenNew : MainScreen
{
    private const int CmdClose = 0;

    private const int wTitle = 75, hTitle = 18, yTitle = 5;

    public static int timeRepaint;
    public static int xback, yback;

    public int selectTab;
    public mVector<MainTabNew> VecTabScreen = new("TabScreenNew VecTabScreen");
    public iCommand cmdBack;

    public static void initStatics() => timeRepaint = 0;

    public TabScreenNew()
    {
        var layout = MainTabNew.gI();
        xback = layout.xTab + 212;
        yback = layout.yTab + GameCanvas.h / 5 + 13;
        cmdBack = new iCommand(T.close, CmdClose, this);
        cmdBack.setPos(xback, yback, PaintInfoGameScreen.fraCloseMenu, "");
    }

    private static int xTitle => GameCanvas.hw - wTitle / 2;

    public void addMoreTab(mVector<MainTabNew> vector) => VecTabScreen = vector;

    private MainTabNew? getCurrentTab() => VecTabScreen.elementAt(selectTab);

    internal void turnTo(int tab)
    {
        selectTab = tab;
        SetInit();
    }

    private void SetInit()
    {
        MainTabNew.Focus = MainTabNew.INFO;
        getCurrentTab()?.init();
    }

    /// <summary>Returns to a screen as it was left; to the game when there is none.</summary>
    public static void showAgain(MainScreen? screen)
    {
        if (screen == null || screen.isGameScr())
        {
            GameScreen.gI().Show();
        }
        else
        {
            // Its own lastScreen is handed back to it, so that its way back is not replaced by
            // this window.
            screen.Show(screen.lastScreen);
        }
    }

    /// <summary>This window always opens over another screen.</summary>
    public override void Show()
    {
    }

    public override void Show(MainScreen? last)
    {
        // A lesson that wants a certain tab overrides the one selected last time.
        if (this == GameCanvas.AllInfo && GameScreen.help.wantedTab is { } tab)
        {
            selectTab = tab;
        }

        selectTab = resetSelect(selectTab, VecTabScreen.size() - 1, false);
        SetInit();
        MainTabNew.timePaintInfo = 0;
        right = cmdBack;
        base.Show(last);
        turnHelp();
    }

    public override void update()
    {
        if (isOver(GameCanvas.game))
        {
            GameScreen.gI().update();
        }

        // The tab stands still under a menu, a dialog or another screen, while the game itself may
        // go on.
        if (!GameCanvas.menu2.isShowMenu && GameCanvas.currentDialog == null && GameCanvas.currentScreen == this)
        {
            getCurrentTab()?.update();
        }
    }

    public override void commandPointer(int index, int subIndex)
    {
        if (index != CmdClose)
        {
            return;
        }

        // AllInfo closes to the game, whatever it was opened over; another window returns to
        // lastScreen, unless that is the current screen itself.
        var isBackFree = lastScreen != GameCanvas.currentScreen && GameCanvas.currentScreen != GameCanvas.AllInfo;
        showAgain(isBackFree ? lastScreen : null);
        GameScreen.help.follow(Exercise.CloseWindow);
    }

    public override void paint(mGraphics g)
    {
        GameScreen.gI().paint(g);
        GameCanvas.resetTrans(g);
        var tab = getCurrentTab();
        MainTabNew.gI().paintTab(g, tab?.nameTab ?? "", selectTab, VecTabScreen, tab?.isClan == true);
        tab?.paint(g);
        // The tab may leave a translation behind, and the title needs screen coordinates.
        GameCanvas.resetTrans(g);
        paintDialog(g, xTitle, yTitle, wTitle, hTitle, 0);
        mFont.tahoma_7b_white.drawString(g, "Menu", GameCanvas.hw, yTitle + 2, mFont.CENTER, mGraphics.isTrue);
        if (Layers.top != this)
        {
            return;
        }

        paintCmd(g);
        if (GameScreen.help.Step >= 0 && tab != null)
        {
            GameScreen.help.itemTabHelp(g, (tab as TabShopNew)?.selected, tab.typeTab);
        }
    }
}
