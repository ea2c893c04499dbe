/*
 * Checks when the loading screen gives way to the world, to the story or to a dialog. The
 * constructor shows it over a tiny map, and each test sets flags or moves a clock and then runs
 * update, alone or within a whole step. Two times are in play: logins go by machine.clock, while
 * the wait for pictures goes by GameCanvas.timeNow.
 */
namespace Vardeen.Game.Tests.World;

public sealed class LoadMapScreenTests : WorldTests
{
    private static LoadMapScreen waiting => GameCanvas.load;

    public LoadMapScreenTests()
    {
        setMap("...", "...");
        waiting.Show();
    }

    [Fact]
    public void TheWorldOpensOnceEverythingHasCome()
    {
        LoadMapScreen.isNextMap = MainRMS.isLoadBegin = true;
        // Two of the three flags are not enough, however many steps go by. The third one opens the
        // world in a single step.
        step(3);
        Assert.Same(waiting, GameCanvas.currentScreen);
        waiting.isLoadSkill = true;
        step();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void UnsavedPicturesDelayTheWorldOnlySoLong()
    {
        ready();
        for (short i = 0; i < 6; i++)
        {
            SaveImageRMS.vecSaveImage.addElement(new idSaveImage(i, []));
        }

        // Six unsaved pictures hold the world back for 46,000 ms. One millisecond less still
        // waits.
        pass(45_999);
        Assert.Same(waiting, GameCanvas.currentScreen);
        pass(1);
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void TheStoryIsToldOnTheFirstMapOnly()
    {
        ready();
        SelectCharScreen.isSelectOk = false;
        GameScreen.help.Step = 0;
        GameScreen.help.Next = -5;
        step();
        Assert.IsType<StoryScreen>(GameCanvas.currentScreen);
        // Nothing is set back before the second showing, so the story itself must have seen to it
        // that it is not told again.
        waiting.Show();
        step();
        Assert.Same(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void ANewLoginIsCountedDown()
    {
        LoginScreen.username = "hiepsi";
        GameCanvas.timenextLogin = machine.clock.utcMillis + 2500;
        waiting.update();
        // Whole seconds, rounded down: 2500 ms give 2.
        Assert.Equal(2, waiting.timeWait);
        machine.clock.utcMillis += 2500;
        waiting.update();
        Assert.Equal((0, 0), (waiting.timeWait, GameCanvas.timenextLogin));
        Assert.True(SelectCharScreen.reSelect);
    }

    [Theory]
    [InlineData(15_999, false)]
    [InlineData(16_000, true)]
    public void ALoginWithoutAnswerIsGivenUp(int millis, bool isGivenUp)
    {
        GameCanvas.countLogin = machine.clock.utcMillis - millis;
        waiting.update();
        Assert.Equal(isGivenUp, GameCanvas.currentDialog != null);
    }

    [Theory]
    [InlineData(59_999, 0, false)]
    [InlineData(60_000, 0, true)]
    [InlineData(60_000, 90_000, false)]
    public void AServerThatSaysNothingIsLost(int millis, int waitAskedFor, bool isLost)
    {
        // The wait is counted from before the clock moves. Of 90,000 ms asked for, 30,000 are left
        // after a minute of silence, and the server is not yet taken for lost. Zero means that no
        // wait was asked for.
        GameCanvas.timenextLogin = waitAskedFor == 0 ? 0 : machine.clock.utcMillis + waitAskedFor;
        machine.clock.utcMillis += millis;
        step(3);
        Assert.Equal(isLost, GameCanvas.currentDialog is MsgDialog { isLoss: true });
    }

    private static void ready() => LoadMapScreen.isNextMap = MainRMS.isLoadBegin = waiting.isLoadSkill = true;

    private void pass(int millis)
    {
        // Moves only the time that the picture wait reads and runs update alone, without the rest
        // of a step.
        GameCanvas.timeNow += millis;
        waiting.update();
    }
}
