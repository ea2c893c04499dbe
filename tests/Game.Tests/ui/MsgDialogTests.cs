namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class MsgDialogTests : Hands
{
    private readonly Target target = new();

    private static MsgDialog top => (MsgDialog)GameCanvas.currentDialog!;

    [Fact]
    public void A_question_has_its_command_on_the_left_and_close_on_the_right()
    {
        GameCanvas.start_Left_Dialog("Bán vật phẩm này?", new iCommand("Bán", 50, target));
        var y = top.yDia + top.hDia - 23;
        click(top.xDia + top.wDia / 2 - 45, y);
        Assert.Equal([(50, -1)], target.commands);

        click(top.xDia + top.wDia / 2 + 45, y);
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void Arrows_choose_an_answer_without_going_round()
    {
        GameCanvas.start_Select_Dialog("Chọn", rows(3, target));
        key(Key.Left);
        key(Key.Return);
        for (var i = 0; i < 4; i++)
        {
            key(Key.Right);
        }
        key(Key.Return);

        Assert.Equal([(50, 0), (50, 2)], target.commands);
    }

    [Fact]
    public void A_waiting_notice_gives_up_at_its_1201st_update()
    {
        GameCanvas.start_Wait_Dialog("Vui lòng chờ.", null);
        var notice = top;
        step(1200);
        Assert.Same(notice, top);

        step();
        Assert.NotSame(notice, top);
        Assert.True(GlobalLogicHandler.isDisConect);
        Assert.Equal(machine.clock.utcMillis + 30000, GlobalLogicHandler.timeReconnect);
    }

    [Fact]
    public void Whatever_message_is_on_top_logs_in_again_when_it_is_time()
    {
        GlobalLogicHandler.isDisConect = true;
        GlobalLogicHandler.timeReconnect = machine.clock.utcMillis + 5000;
        GameCanvas.start_Ok_Dialog("Thông báo");
        var notice = top;
        step(5);
        Assert.Same(notice, top);

        machine.clock.utcMillis += 5000;
        step();
        Assert.NotSame(notice, top);

        top.commandTab(7, -1);
        Assert.False(GlobalLogicHandler.isDisConect);
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void Sound_switches_apply_and_are_kept()
    {
        GameCanvas.start_Volume_Dialog();
        key(Key.Right);
        key(Key.Return);

        Assert.Null(GameCanvas.currentDialog);
        Assert.False(mSound.isMusic);
        Assert.True(mSound.isSound);
        Assert.Equal(new sbyte[] { 1, 0 }, CRes.loadRMS("isVolume"));
    }
}
