/*
 * Checks how RunWord reveals a text bit by bit: updateDlg shows more of it, checkDlgStep tells
 * whether it is complete, and nextDlgStep either completes it or moves on.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class RunWordTests : Hands
{
    [Fact]
    public void TwoCharactersAppearAtEachStep()
    {
        var word = new RunWord();
        word.startDialogChain("abcde\nf", 0, 0, 0, 200, mFont.tahoma_7_white);

        // The text has seven characters with its line break. Three updates at two each are too
        // few, and the fourth completes it.
        for (var i = 0; i < 3; i++)
        {
            word.updateDlg();
            Assert.False(word.checkDlgStep());
        }

        word.updateDlg();
        Assert.True(word.checkDlgStep());
    }

    [Fact]
    public void AnImpatientReaderGetsAllOfItAndThenTheNext()
    {
        var word = new RunWord();
        word.startDialogChain("Chào bạn", 0, 0, 0, 200, mFont.tahoma_7_white);

        // No update has run, so this first call only completes the text and returns false. The
        // second finds it complete, returns true and starts afresh.
        Assert.False(word.nextDlgStep());
        Assert.True(word.checkDlgStep());
        Assert.True(word.nextDlgStep());
        Assert.False(word.checkDlgStep());
    }
}
