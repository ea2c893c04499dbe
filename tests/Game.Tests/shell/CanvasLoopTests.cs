/*
 * Checks what a step of the canvas does about a lost connection, waiting notices, tips, changes of
 * screen and the tick counter. The tests set static flags or move the machine's clock and then
 * call step, because the effects appear in the step and not when the flag is set. The steps, keys
 * and presses come from Hands.
 */
namespace Vardeen.Game.Tests.Shell;

[Collection("game")]
public sealed class CanvasLoopTests : Hands
{
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void OnlyAPlayerWhoWantsItIsLoggedInAgainAfterALoss(bool isPlaying, bool isAutoReconnect, bool isArmed)
    {
        SelectCharScreen.isSelectOk = true;
        Player.isAutoReconnect = isAutoReconnect;
        if (!isPlaying)
        {
            GameCanvas.login.Show();
        }

        // The two flags differ by a few letters: isDisconnect reports the loss and is cleared by
        // the step, isDisConect tells whether a new login is armed. The latter starts at the
        // opposite of isPlaying, so the step has to raise it in the first case and lower it in the
        // last.
        GlobalLogicHandler.isDisConect = !isPlaying;
        GlobalLogicHandler.isDisconnect = true;
        step();
        Assert.IsType<MsgDialog>(GameCanvas.currentDialog);
        Assert.Equal(isArmed, GlobalLogicHandler.isDisConect);
        Assert.False(GlobalLogicHandler.isDisconnect);
        if (isArmed)
        {
            Assert.Equal(machine.clock.utcMillis + 5000, GlobalLogicHandler.timeReconnect);
        }
    }

    /// <summary>A character runs into the world for a moment before the next screen opens.</summary>
    [Fact]
    public void TheNoticeOfALossOutlivesTheNextScreenButNotTheLogin()
    {
        GlobalLogicHandler.isDisconnect = true;
        step();
        var notice = GameCanvas.currentDialog;
        GameCanvas.load.Show();
        Assert.NotNull(notice);
        Assert.Same(notice, GameCanvas.currentDialog);

        // Return answers the notice, which closes it and leads to the login.
        key(Key.Return);
        Assert.Same(GameCanvas.login, GameCanvas.currentScreen);
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void ATipFollowsTenMinutesWithoutNotices()
    {
        var notices = GameScreen.VecInfoServer;
        // Ten minutes with an empty list bring no tip. After one notice, ten more minutes add the
        // tip as the second entry.
        machine.clock.utcMillis += 600_000;
        step();
        Assert.Equal(0, notices.size());
        GameCanvas.addInfoCharServer("Sự kiện bắt đầu");
        machine.clock.utcMillis += 600_000;
        step(2);
        Assert.Equal(2, notices.size());
        Assert.StartsWith(T.Tips, notices.lastElement());
    }

    [Fact]
    public void ALongNoticeWaitsForItsTurn()
    {
        GameCanvas.addInfoChar("Ngắn");
        string longText = new('a', 200);
        GameCanvas.addInfoChar(longText);
        // The short notice is on show, so the long one waits. Adding the same text again leaves
        // one entry in the queue.
        GameCanvas.addInfoChar(longText);
        Assert.Equal("Ngắn", GameScreen.infoGame.strInfoCharCline);
        Assert.Equal((1, longText), (GameScreen.VecInfoChar.size(), GameScreen.VecInfoChar.lastElement()));
    }

    [Fact]
    public void AScreenThatIsShownAgainKeepsItsWayBack()
    {
        var first = new MainScreen();
        var second = new MainScreen();
        second.Show(first);
        // Neither the screen itself nor null replaces the way back. A screen that led back to
        // itself could not be left.
        second.Show(second);
        second.Show(null);
        Assert.Same(first, second.lastScreen);
    }

    [Fact]
    public void AStaleTapDoesNotAnswerADialogThatOpensUnderIt()
    {
        // The tap is over before the dialog exists; the steps after it opens would let a
        // remembered tap close it.
        press(256, 240);
        step();
        release(256, 240);
        step();
        GameCanvas.start_Ok_Dialog("Xin chào");
        step(3);
        Assert.NotNull(GameCanvas.currentDialog);
    }

    [Fact]
    public void TicksRunFrom0To10000()
    {
        // The counter passes through 10000 before it returns to 0, so a round has 10001 values.
        GameCanvas.gameTick = 9999;
        step();
        Assert.Equal(10000, GameCanvas.gameTick);
        step();
        Assert.Equal(0, GameCanvas.gameTick);
    }
}
