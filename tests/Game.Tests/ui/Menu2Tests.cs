namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class Menu2Tests : Hands
{
    private static Menu2 menu => GameCanvas.menu2;

    private readonly Target target = new();

    [Fact]
    public void A_tapped_row_acts_and_the_menu_closes()
    {
        menu.startAt(rows(3, target), 2, "Chọn", false, null);
        click(menu.menuX + 20, menu.menuY + 40);
        step();

        Assert.Equal([(50, 1)], target.commands);
        Assert.False(menu.isShowMenu);
    }

    [Fact]
    public void A_tap_beside_the_menu_only_closes_it()
    {
        menu.startAt(rows(3, target), 2, "Chọn", false, null);
        click(2, 2);

        Assert.False(menu.isShowMenu);
        Assert.Empty(target.commands);
    }

    [Fact]
    public void A_long_menu_scrolls_to_its_last_row_by_keys()
    {
        menu.startAt(rows(12, target), 2, "Chọn", false, null);
        key(Key.Up);
        key(Key.Return);

        Assert.Equal([(50, 11)], target.commands);
    }

    [Fact]
    public void The_wheel_brings_later_rows_under_the_pointer()
    {
        menu.startAt(rows(12, target), 2, "Chọn", false, null);
        GameCanvas.pointerMoved(2 * (menu.menuX + 20), 2 * (menu.menuY + 40));
        GameCanvas.wheelTurned(-1);
        step(40);
        click(menu.menuX + 20, menu.menuY + 40);
        step();

        Assert.Equal([(50, 2)], target.commands);
    }

    [Fact]
    public void Nothing_opens_without_rows_or_without_actors_to_choose_from()
    {
        menu.startAt(new mVector<iCommand>(), 2, "", false, null);
        menu.startAt(rows(1, target), 2, "", true, new mVector<MainObject>());
        Assert.False(menu.isShowMenu);
    }

    [Fact]
    public void Left_and_right_choose_the_actor_that_the_rows_act_on()
    {
        var actors = new mVector<MainObject>();
        actors.addElement(new MainObject { name = "An" });
        actors.addElement(new MainObject { name = "Bình" });
        menu.startAt(rows(2, target), 2, "", true, actors);

        key(Key.Left);
        Assert.Equal("Bình", Menu2.objSelect?.name);
        key(Key.Right);
        Assert.Equal("An", Menu2.objSelect?.name);
    }
}
