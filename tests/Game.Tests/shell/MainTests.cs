/*
 * Checks how the program starts, what a restart does with stored records, and which addresses are
 * handed on for opening. Main is driven step by step on a TestMachine, and startGame imitates a
 * restart by carrying the records into a new machine. Since the game lives in statics, Dispose
 * resets them after each test.
 */
namespace Vardeen.Game.Tests.Shell;

[Collection("game")]
public sealed class MainTests : IDisposable
{
    private TestMachine machine = TestMachine.install();

    public void Dispose() => Statics.reset();

    [Fact]
    public void TheGameIsBuiltOnTheTenthStep()
    {
        Main.start();
        step(9);
        // Input and painting that arrive before the game exists must neither fail nor build it
        // early.
        Main.guiEvent(repaint: true);
        Main.keyDown(Key.A);
        Main.pointer(1, 1, true, true, false);
        Assert.Null(Main.tMidlet);

        step(1);
        Assert.NotNull(Main.tMidlet);
        Assert.Equal((2, 512, 300), (mGraphics.zoomLevel, AppCanvas.wMain, AppCanvas.hMain));
    }

    [Fact]
    public void ASmallWindowIsRememberedAndStoredPicturesOfAnotherZoomAreDropped()
    {
        startGame();
        Rms.saveRMS("image7", [1]);
        Rms.saveRMS("user_pass", [2]);
        startGame();
        // The zoom is the same after this restart, so the picture is still usable and stays.
        Assert.True(machine.files.records.ContainsKey("image7"));

        Rms.saveRMSInt("levelScreenVD", 1);
        startGame();
        Assert.Equal((480, 320, 1, 480), (machine.screen.width, machine.screen.height, mGraphics.zoomLevel, AppCanvas.wMain));
        Assert.False(machine.files.records.ContainsKey("image7"));
        Assert.True(machine.files.records.ContainsKey("user_pass"));
        startGame();
        Assert.Equal(480, machine.screen.width);
    }

    [Theory]
    [InlineData("https://example.com/a?b=c d", true)]
    [InlineData("http://example.com", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("--help", false)]
    [InlineData("", false)]
    public void OnlyWebAddressesAreOpened(string url, bool isOpened)
    {
        AppMidlet.openUrl(url);
        // Only the number of opened links is checked; an address containing a space still counts
        // as one.
        Assert.Equal(isOpened ? 1 : 0, machine.links.opened.Count);
    }

    private static void step(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Main.fixedStep();
        }
    }

    /// <summary>A new start of the program with the files of the one before.</summary>
    private void startGame()
    {
        var records = machine.files.records;
        machine = TestMachine.install();
        foreach (var (name, bytes) in records)
        {
            // The records must be in place before Main.start, or the new start would find none.
            machine.files.records[name] = bytes;
        }

        Main.start();
        step(10);
    }
}
