namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class ScrollingListTests : Hands
{
    private readonly ListNew list = new(0, 0, 100, 100, 20, 50, 900);
    private readonly Target target = new();

    private void stepList(int times = 1)
    {
        for (var i = 0; i < times; i++)
        {
            list.moveCamera();
            list.update_Pos_UP_DOWN();
            step();
        }
    }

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
    public void A_fling_runs_81_units_in_22_steps()
    {
        list.cmtoX = list.cmx = 400;
        flick(80, 60);
        var start = list.cmtoX;

        stepList(21);
        Assert.Equal(start + 80, list.cmtoX);
        stepList();
        Assert.Equal(start + 81, list.cmtoX);
        stepList(5);
        Assert.Equal(start + 81, list.cmx);
    }

    [Fact]
    public void A_press_stops_a_fling_and_is_no_tap()
    {
        list.cmtoX = list.cmx = 400;
        flick(80, 60);
        stepList(3);

        press(50, 50);
        stepList();
        var stopped = list.cmx;
        release(50, 50);
        var gesture = list.update_Pos_UP_DOWN();
        stepList(10);

        Assert.Equal(Gesture.None, gesture);
        Assert.Equal(stopped, list.cmx);
    }

    [Theory]
    [InlineData(19, Gesture.Tap)]
    [InlineData(20, Gesture.None)]
    public void A_release_is_a_tap_up_to_19_units_from_its_press(int distance, Gesture expected)
    {
        press(50, 50);
        stepList();
        release(50, 50 + distance);

        Assert.Equal(expected, list.update_Pos_UP_DOWN());
    }

    [Fact]
    public void Content_pulled_past_its_end_follows_at_half_speed_and_returns()
    {
        press(50, 10);
        stepList();
        drag(50, 20);
        stepList();
        drag(50, 40);
        stepList();
        Assert.Equal(-20, list.cmx);

        release(50, 40);
        stepList(40);
        Assert.Equal(0, list.cmx);
    }

    [Fact]
    public void The_wheel_scrolls_the_list_under_the_pointer()
    {
        GameCanvas.pointerMoved(100, 100);
        GameCanvas.wheelTurned(-2);
        stepList(40);

        Assert.Equal(48, list.cmx);
    }

    [Fact]
    public void A_tapped_row_of_commands_acts_in_the_fourth_update_after_the_tap()
    {
        var commands = new MainList(0, 0, 100, 100, 20, 5, 0, -1, rows(5, target));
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
    public void A_row_held_until_it_lights_up_acts_when_it_is_let_go()
    {
        var commands = new MainList(0, 0, 100, 100, 20, 5, 0, -1, rows(5, target));
        press(50, 45);
        for (var i = 0; i < 7; i++)
        {
            commands.updateMenu();
            step();
        }
        Assert.Equal(2, commands.value);

        release(50, 45);
        commands.updateMenu();
        Assert.Equal([(50, 2)], target.commands);
    }

    [Fact]
    public void Arrows_choose_a_row_and_return_performs_it()
    {
        var commands = new MainList(0, 0, 100, 40, 20, 5, 60, 0, rows(5, target));
        void keyInList(Key key)
        {
            GameCanvas.keyPressed(MyKeyMap.map(key));
            commands.updateMenu();
            GameCanvas.keyReleased(MyKeyMap.map(key));
            step();
        }

        keyInList(Key.Up);
        Assert.Equal((4, 60), (commands.value, commands.cmx));
        keyInList(Key.Down);
        keyInList(Key.Down);
        keyInList(Key.Return);

        Assert.Equal([(50, 1)], target.commands);
    }

    [Fact]
    public void A_grid_tells_the_item_under_the_finger_and_nothing_beside_it()
    {
        var scroll = new Scroll();
        scroll.setStyle(10, 20, 0, 0, 70, 60, true, 3);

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
