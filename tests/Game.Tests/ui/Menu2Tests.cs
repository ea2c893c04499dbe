/*
 * Checks the pop-up menu in its two shapes: a list of rows opened by startAt and a bar of shortcut
 * icons opened by setAt_Quick. The Hands base class supplies taps, keys, frames and ready-made
 * rows, whose commands carry 50 and the row's index to a recording target. Effects may need
 * further frames, so tests step before they look at the result.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class Menu2Tests : Hands
{
    /// <summary>
    /// Read from GameCanvas at each use, so it follows whichever menu is current.
    /// </summary>
    private static Menu2 menu => GameCanvas.menu2;

    private readonly Target target = new();

    [Fact]
    public void ATappedRowActsAndTheMenuCloses()
    {
        menu.startAt(rows(3, target), 2, "Chọn", false, null);
        // Lands in the second row, which reports index 1.
        click(menu.menuX + 20, menu.menuY + 40);
        step();

        Assert.Equal([(50, 1)], target.commands);
        Assert.False(menu.isShowMenu);
    }

    [Fact]
    public void ATapBesideTheMenuOnlyClosesIt()
    {
        menu.startAt(rows(3, target), 2, "Chọn", false, null);
        click(2, 2);

        Assert.False(menu.isShowMenu);
        Assert.Empty(target.commands);
    }

    /// <summary>
    /// Return runs nothing here because no row has been chosen yet; F1 runs the row that Down has
    /// chosen; F2 drops the choice. The menu closes in all three cases.
    /// </summary>
    [Theory]
    [InlineData(Key.Return, false, 0)]
    [InlineData(Key.F1, true, 1)]
    [InlineData(Key.F2, true, 0)]
    public void EveryKeyThatEndsAMenuClosesIt(Key end, bool isChosen, int performed)
    {
        menu.startAt(rows(3, target), 2, "Chọn", false, null);
        if (isChosen)
        {
            key(Key.Down);
        }

        key(end);
        Assert.False(menu.isShowMenu);
        Assert.Equal(performed, target.commands.Count);
    }

    /// <summary>
    /// The caption names what a tap will do: at -1 the mode is off and the entry offers to turn it
    /// on ("Bật"), at 0 it offers to turn it off ("Tắt").
    /// </summary>
    [Theory]
    [InlineData(-1, "Bật đồ sát")]
    [InlineData(0, "Tắt đồ sát")]
    public void TheShortcutToKillingSaysWhatItDoes(sbyte typePk, string caption)
    {
        // The captions come from the static text table, so Vietnamese is installed first.
        _ = new T();
        GameScreen.player = new Player(1, 0, "An", 0, 0) { typePk = typePk };
        Assert.Equal(caption, Shortcuts.offered().elementAt(Shortcuts.offered().size() - 3)!.caption);
    }

    [Fact]
    public void ALongMenuScrollsToItsLastRowByKeys()
    {
        menu.startAt(rows(12, target), 2, "Chọn", false, null);
        // With nothing chosen, Up goes straight to the last of the 12 rows, index 11, and Return
        // must act on it although it began out of view.
        key(Key.Up);
        key(Key.Return);

        Assert.Equal([(50, 11)], target.commands);
    }

    [Fact]
    public void TheWheelBringsLaterRowsUnderThePointer()
    {
        menu.startAt(rows(12, target), 2, "Chọn", false, null);
        GameCanvas.pointerMoved(2 * (menu.menuX + 20), 2 * (menu.menuY + 40));
        // One notch moves the list by one row: the point that showed row 1 shows row 2 once the
        // scrolling has settled.
        GameCanvas.wheelTurned(-1);
        step(40);
        click(menu.menuX + 20, menu.menuY + 40);
        step();

        Assert.Equal([(50, 2)], target.commands);
    }

    [Fact]
    public void NothingOpensWithoutRowsOrWithoutActorsToChooseFrom()
    {
        menu.startAt(new mVector<iCommand>(), 2, "", false, null);
        // A menu that acts on a chosen actor needs at least one, so an empty list keeps it closed
        // despite its row.
        menu.startAt(rows(1, target), 2, "", true, new mVector<MainObject>());
        Assert.False(menu.isShowMenu);
    }

    [Fact]
    public void LeftAndRightChooseTheActorThatTheRowsActOn()
    {
        var actors = new mVector<MainObject>();
        actors.addElement(new MainObject { name = "An" });
        actors.addElement(new MainObject { name = "Bình" });
        menu.startAt(rows(2, target), 2, "", true, actors);

        // The choice starts at the first actor and goes round, so Left from "An" reaches "Bình".
        key(Key.Left);
        Assert.Equal("Bình", Menu2.objSelect?.name);
        key(Key.Right);
        Assert.Equal("An", Menu2.objSelect?.name);
    }

    /// <summary>Behind the last icon the game would end, and hurried keys reach the bar.</summary>
    [Theory]
    [InlineData(Key.Left)]
    [InlineData(Key.Right)]
    [InlineData(Key.Right, Key.Left, Key.Left)]
    public void ArrowsBeginAtTheFirstShortcutAndDoNotGoRound(params Key[] keys)
    {
        GameScreen.player = new Player(1, 0, "Thạch Sanh", 0, 0);
        menu.setAt_Quick();
        step(20);
        // The keys follow one another closely. The first arrow, whichever it is, selects the first
        // shortcut, and Left from there stays put, so all three cases end on the same icon.
        Array.ForEach(keys, key);
        key(Key.Return);
        step(2);
        // The message is broken into lines at its blanks, so joining them with blanks restores the
        // text.
        Assert.Equal(T.khongcongua, string.Join(' ', GameCanvas.currentDialog!.strinfo!));
    }

    [Fact]
    public void TheBarOfShortcutsOpensActsAndFoldsBack()
    {
        GameScreen.player = new Player(1, 0, "Thạch Sanh", 0, 0);
        menu.setAt_Quick();
        step(20);
        click(GameCanvas.w - 10, 20);
        // The bar is still open right after the tap because it folds back over several frames.
        Assert.True(menu.isShowMenu);
        step(20);
        Assert.False(menu.isShowMenu);

        menu.setAt_Quick();
        step(20);
        click(menu.menuItems.elementAt(0)!.xCmd, menu.menuItems.elementAt(0)!.yCmd);
        // A tapped shortcut closes the bar within two frames, without the long wait needed after a
        // tap beside the icons.
        step(2);
        Assert.False(menu.isShowMenu);
        Assert.Equal(T.khongcongua, string.Join(' ', GameCanvas.currentDialog!.strinfo!));
    }
}
