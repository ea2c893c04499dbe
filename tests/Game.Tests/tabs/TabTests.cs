/*
 * Drives the tabbed window with simulated taps and keys, which come from the Hands base class. The
 * constructor shows a column of three tabs over another screen, so each test starts from an open
 * window. Focus and layout sit in static fields, so the class belongs to the "game" collection,
 * whose tests do not run in parallel with each other.
 */
namespace Vardeen.Game.Tests.Tabs;

[Collection("game")]
public sealed class TabTests : Hands
{
    private readonly MainScreen behind = new();
    private readonly TabScreenNew window;

    public TabTests()
    {
        var tabs = new mVector<MainTabNew>();
        tabs.addElement(new MainTabNew { typeTab = MainTabNew.INVENTORY });
        tabs.addElement(new MainTabNew { typeTab = MainTabNew.EQUIP });
        tabs.addElement(new MainTabNew { typeTab = MainTabNew.SKILLS });
        window = new TabScreenNew();
        window.addMoreTab(tabs);
        window.Show(behind);
    }

    [Fact]
    public void ATapOnTheColumnSwitchesTabs()
    {
        // Two item heights below the column's top at h / 5, and 5 more, falls into the third row,
        // index 2.
        click(MainTabNew.gI().xTab + 10, GameCanvas.h / 5 + 2 * MainTabNew.wOneItem + 5);
        Assert.Equal(2, window.selectTab);
    }

    [Fact]
    public void ArrowsWalkTheColumnAroundItsEnds()
    {
        // The arrows walk the column while the focus is on TAB: Up from 0 wraps to 2, Down from 2
        // wraps to 0.
        MainTabNew.Focus = MainTabNew.TAB;
        key(Key.Up);
        Assert.Equal(2, window.selectTab);
        key(Key.Down);
        Assert.Equal(0, window.selectTab);
        key(Key.Right);
        Assert.Equal(MainTabNew.INFO, MainTabNew.Focus);
    }

    [Fact]
    public void ClosingReturnsToTheScreenBefore()
    {
        click(TabScreenNew.xback, TabScreenNew.yback);
        Assert.Same(behind, GameCanvas.currentScreen);
        // With AllInfo set to this window, the same tap leads to the game screen, not to the
        // screen given to Show.
        GameCanvas.AllInfo = window;
        window.Show(behind);
        click(TabScreenNew.xback, TabScreenNew.yback);
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void AnOddLastButtonStandsInTheMiddle()
    {
        var buttons = rows(3, new Target());
        var tab = MainTabNew.gI();
        tab.setPosCmd(buttons);
        var foot = tab.hSmall + MainTabNew.ylongwidth - 15;
        Assert.Equal([foot - 30, foot - 30, foot], Enumerable.Range(0, 3).Select(i => buttons.elementAt(i)!.yCmd));
        Assert.Equal(MainTabNew.xlongwidth + MainTabNew.longwidth / 2, buttons.elementAt(2)!.xCmd);
    }

    /// <summary>
    /// At width 512 the side panel ends at 288 + 170 = 458, which leaves the same 54 as on the
    /// left; at 320 it reaches the edge (198 + 122); at 300 there is none.
    /// </summary>
    [Theory]
    [InlineData(512, 300, 54, 288, 170)]
    [InlineData(320, 240, -5, 198, 122)]
    [InlineData(300, 240, 33, 0, 0)]
    public void TheWindowFitsItsScreen(int w, int h, int xTab, int xSide, int wSide)
    {
        GameCanvas.w = w;
        GameCanvas.h = h;
        // Tuple parts are evaluated from left to right, so the constructor has set the static
        // sizes before they are read.
        Assert.Equal((xTab, xSide, wSide), (new MainTabNew().xTab, MainTabNew.xlongwidth, MainTabNew.longwidth));
    }
}
