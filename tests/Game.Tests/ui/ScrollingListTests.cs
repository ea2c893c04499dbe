/*
 * Checks scrolling and choosing in ListNew, MainList and Scroll, with a finger, the wheel and the
 * keys. The lists are not on a screen, so the tests call their updates themselves and step the
 * game in between, which moves the pointer and key state along. In ListNew, cmtoX is the place the
 * list is heading for and cmx the place it has reached. Exact numbers of steps and units are
 * pinned, so changing the order of these calls changes the results.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class ScrollingListTests : Hands
{
    private readonly ListNew list = new(0, 0, 100, 100, 20, 50, 900);
    private readonly Target target = new();

    /// <summary>
    /// Each round moves the camera first, then reads the pointer, then steps the game, so the list
    /// sees a press or release before the step passes over it.
    /// </summary>
    private void stepList(int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            list.moveCamera();
            list.update_Pos_UP_DOWN();
            step();
        }
    }

    /// <summary>
    /// Moves in two halves with an update after each event, so that the list sees a moving finger
    /// and not a single jump.
    /// </summary>
    private void flick(int from, int to)
    {
        press(50, from);
        stepList();
        drag(50, (from + to) / 2);
        stepList();
        drag(50, to);
        stepList();
        release(50, to);
        stepList();
    }

    [Fact]
    public void AFlingRuns81UnitsIn22Steps()
    {
        // Both are set, so the list is at rest at 400 and has room to run either way.
        list.cmtoX = list.cmx = 400;
        flick(80, 60);
        var start = list.cmtoX;

        stepList(21);
        Assert.Equal(start + 80, list.cmtoX);
        stepList();
        Assert.Equal(start + 81, list.cmtoX);
        // The target has stopped by now; the extra steps let cmx catch up with it.
        stepList(5);
        Assert.Equal(start + 81, list.cmx);
    }

    [Fact]
    public void APressStopsAFlingAndIsNoTap()
    {
        list.cmtoX = list.cmx = 400;
        flick(80, 60);
        stepList(3);

        press(50, 50);
        stepList();
        var stopped = list.cmx;
        release(50, 50);
        // The finger is lifted exactly where it went down, which would normally be a tap. None is
        // expected because this press was spent on stopping the fling.
        var gesture = list.update_Pos_UP_DOWN();
        stepList(10);

        Assert.Equal(Gesture.None, gesture);
        Assert.Equal(stopped, list.cmx);
    }

    [Theory]
    [InlineData(19, Gesture.Tap)]
    [InlineData(20, Gesture.None)]
    public void AReleaseIsATapUpTo19UnitsFromItsPress(int distance, Gesture expected)
    {
        press(50, 50);
        stepList();
        release(50, 50 + distance);

        Assert.Equal(expected, list.update_Pos_UP_DOWN());
    }

    [Fact]
    public void ContentPulledPastItsEndFollowsAtHalfSpeedAndReturns()
    {
        press(50, 10);
        stepList();
        drag(50, 20);
        stepList();
        drag(50, 40);
        stepList();
        // The finger has moved 30 units but the content only 20, which fits the first 10 counted
        // in full and the next 20 by half.
        Assert.Equal(-20, list.cmx);

        release(50, 40);
        stepList(40);
        Assert.Equal(0, list.cmx);
    }

    [Fact]
    public void TheWheelScrollsTheListUnderThePointer()
    {
        GameCanvas.pointerMoved(100, 100);
        GameCanvas.wheelTurned(-2);
        stepList(40);

        // Two notches make 48 units, 24 each, and a negative turn scrolls forward.
        Assert.Equal(48, list.cmx);
    }

    [Fact]
    public void ATappedRowOfCommandsActsInTheFourthUpdateAfterTheTap()
    {
        var commands = new MainList(0, 0, 100, 100, 20, 5, 0, -1, rows(5, target));
        // Rows are 20 high, so y = 45 lies in row 45 / 20 = 2, which is the expected sub-index.
        press(50, 45);
        commands.updateMenu();
        step();
        release(50, 45);
        commands.updateMenu();

        commands.updateMenu();
        commands.updateMenu();
        commands.updateMenu();
        Assert.Empty(target.commands);
        commands.updateMenu();
        Assert.Equal([(50, 2)], target.commands);
    }

    [Fact]
    public void ARowHeldUntilItLightsUpActsWhenItIsLetGo()
    {
        var commands = new MainList(0, 0, 100, 100, 20, 5, 0, -1, rows(5, target));
        press(50, 45);
        for (var i = 0; i < 7; i++)
        {
            commands.updateMenu();
            step();
        }

        // The row is already chosen while the finger is down, so the release acts in its first
        // update, without the delay of a short tap.
        Assert.Equal(2, commands.value);

        release(50, 45);
        commands.updateMenu();
        Assert.Equal([(50, 2)], target.commands);
    }

    [Fact]
    public void ArrowsChooseARowAndReturnPerformsIt()
    {
        var commands = new MainList(0, 0, 100, 40, 20, 5, 60, 0, rows(5, target));
        // The list must be updated while the key is down, so this can't use the inherited key
        // helper.
        void keyInList(Key key)
        {
            GameCanvas.keyPressed(MyKeyMap.map(key));
            commands.updateMenu();
            GameCanvas.keyReleased(MyKeyMap.map(key));
            step();
        }

        keyInList(Key.Up);
        // Unlike the answers of a dialog, rows go round: Up from 0 gives 4. Five rows of 20 in a
        // height of 40 scroll by at most 100 - 40 = 60. Two Downs then lead through 0 to 1.
        Assert.Equal((4, 60), (commands.value, commands.cmx));
        keyInList(Key.Down);
        keyInList(Key.Down);
        keyInList(Key.Return);

        Assert.Equal([(50, 1)], target.commands);
    }

    [Fact]
    public void AGridTellsTheItemUnderTheFingerAndNothingBesideIt()
    {
        var scroll = new Scroll();
        scroll.setStyle(10, 20, 0, 0, 70, 60, true, 3);

        // Cells are 20 wide with three in a row, so (25, 25) is column 1 of row 1: 1 * 3 + 1 = 4.
        // At x = 65 the point is inside the width of 70 but past the third column, which gives -1
        // although the gesture still finishes.
        Assert.Equal(4, tap(25, 25));
        Assert.Equal(-1, tap(65, 25));

        int tap(int x, int y)
        {
            press(x, y);
            scroll.updateKey();
            step();
            release(x, y);
            var result = scroll.updateKey();
            step();
            Assert.True(result.isFinish);
            return result.selected;
        }
    }
}
