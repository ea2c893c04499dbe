namespace Vardeen.Game.Tests.Entry;

public sealed class TutorialTests : EntryTests
{
    private static MainHelp help => GameScreen.help;

    public TutorialTests()
    {
        GameCanvas.loadmap.idMap = 0;
        GameScreen.gI().Show();
    }

    // What the server has kept, and where the tutorial goes on.
    [Theory]
    [InlineData(new sbyte[0], 0, -5)]
    [InlineData(new sbyte[] { 2, 4 }, 2, 4)]
    [InlineData(new sbyte[] { -1, 0 }, -1, 0)]
    [InlineData(new sbyte[] { 3 }, -1, 0)]
    public void ItGoesOnWhereItWasSaved(sbyte[] saved, int step, int next)
    {
        help.LoadStep(saved);
        Assert.True(help.setStep_Next(step, next));
    }

    // A pair, the short tutorial or the whole one, the pair after it and what is saved on the way.
    [Theory]
    [InlineData(2, 4, false, 2, 4, "2,4")]
    [InlineData(2, 5, false, 2, 5, "")]
    [InlineData(1, 8, false, 1, 8, "")]
    [InlineData(1, 8, true, 1, 9, "1,9")]
    [InlineData(7, 1, true, 8, 0, "8,0")]
    public void LessonsAreSavedAndSkipped(int step, int next, bool isEnglish, int stepAfter, int nextAfter, string saved)
    {
        GameCanvas.isVN_Eng = !isEnglish;
        (help.Step, help.Next) = (step, next);
        help.setNext();
        Assert.True(help.setStep_Next(stepAfter, nextAfter));
        Assert.Equal(saved, string.Join(' ', sent(Cmd_Message.SAVE_RMS).Select(message => string.Join(',', message.getData()![4..]))));
    }

    [Fact]
    public void NothingMovesOnOtherMaps()
    {
        GameCanvas.loadmap.idMap = 3;
        (help.Step, help.Next) = (2, 4);
        help.setNext();
        Assert.Empty(sent(Cmd_Message.SAVE_RMS));
    }

    [Fact]
    public void AClosedLessonComesBackAfterNineteenStepsWithoutADialog()
    {
        (help.Step, help.Next) = (2, 4);
        GameCanvas.end_Dialog();
        for (var i = 0; i < 18; i++)
        {
            help.updateHelp();
        }

        Assert.Empty(sent(Cmd_Message.SAVE_RMS));
        help.updateHelp();
        Assert.Single(sent(Cmd_Message.SAVE_RMS));
    }

    [Fact]
    public void ItEndsWhenThePlayerSaysSo()
    {
        (help.Step, help.Next) = (0, -1);
        help.commandPointer(1, -1);
        Assert.True(help.setStep_Next(-1, 0));
        Assert.Equal(new sbyte[] { -1, 0 }, Assert.Single(sent(Cmd_Message.SAVE_RMS)).getData()![4..]);
    }
}
