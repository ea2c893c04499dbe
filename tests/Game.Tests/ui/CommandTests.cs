/*
 * Checks where an iCommand goes when it is performed, and that a button fires once for a tap. The
 * constructor installs a machine, creates the canvas and shows a recording screen; the nested
 * View, Dialog and Screen write each call into one shared list, so a test sees who was called,
 * through which method and with which numbers.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class CommandTests
{
    /// <summary>
    /// Too large for a byte. It arrives as 256, which shows that the sub-index is passed on whole,
    /// while the index 200 arrives as a signed byte: 200 - 256 = -56.
    /// </summary>
    private const int Row = 256;

    private readonly List<string> calls = [];

    public CommandTests()
    {
        TestMachine.install();
        AppCanvas.create();
        new Screen(calls).Show();
    }

    /// <summary>
    /// The cases run from the strongest target to the weakest: the command's own Pointer, the
    /// current dialog, the sub-dialog, then the screen, which gets commandMenu instead of
    /// commandTab while a menu is open. The first three also use up the pending tap.
    /// </summary>
    [Theory]
    [InlineData("view", "view pointer -56 256", true)]
    [InlineData("payload", "view object -56", true)]
    [InlineData("top dialog", "top tab -56 256", true)]
    [InlineData("sub-dialog", "sub tab -56 256", false)]
    [InlineData("screen", "screen tab -56 256", false)]
    [InlineData("menu", "screen menu -56 256", false)]
    public void ACommandReachesItsTarget(string target, string call, bool isInputCleared)
    {
        var command = new iCommand("OK", 200, Row, null);
        switch (target)
        {
            case "view":
                command.Pointer = new View("view", calls);
                break;
            case "payload":
                command.Pointer = new View("view", calls);
                // With an object attached, the overload that takes an object is called and the
                // sub-index is not passed.
                command.obj = new object();
                break;
            case "top dialog":
                GameCanvas.currentDialog = new Dialog("top", calls);
                // Both dialogs are open here, so the expected "top" proves that the current dialog
                // goes first.
                GameCanvas.subDialog = new Dialog("sub", calls);
                break;
            case "sub-dialog":
                GameCanvas.subDialog = new Dialog("sub", calls);
                break;
            case "menu":
                // A menu stays open while its text is still being revealed.
                GameCanvas.menu2.isShowMenu = true;
                GameCanvas.menu2.runText = new RunWord();
                GameCanvas.menu2.runText.startDialogChain("Xin chào", 0, 0, 0, 200, mFont.tahoma_7_white);
                break;
        }

        GameCanvas.isPointerSelect = true;
        command.perform();
        Assert.Equal([call], calls);
        Assert.Equal(isInputCleared, !GameCanvas.isPointerSelect);
    }

    [Fact]
    public void AButtonPerformsOncePerTap()
    {
        var button = new iCommand("OK", 1, new View("view", calls));
        button.setPos(100, 100, null, "OK");
        ((TestClock)Machine.clock).utcMillis += 300;
        // Pointer input is in real pixels, two per game unit, so this presses at (140, 120),
        // inside the button placed at (100, 100).
        GameCanvas.pointerPressed(2 * 140, 2 * 120);
        button.updatePointer();
        // Pressing merely shows the button as held; the command waits for the release.
        Assert.Equal(1, button.frameCmd);
        AppCanvas.gamecanvas.update();
        GameCanvas.pointerReleased(2 * 140, 2 * 120);
        button.updatePointer();
        // The second update finds the same release already used up, so the command must not run
        // again.
        button.updatePointer();
        Assert.Single(calls);
        Assert.Equal(0, button.frameCmd);
    }

    private sealed class View(string name, List<string> calls) : AvMain
    {
        public override void commandPointer(int index, int subIndex) => calls.Add($"{name} pointer {index} {subIndex}");

        public override void commandPointer(int index, object obj) => calls.Add($"{name} object {index}");
    }

    private sealed class Dialog(string name, List<string> calls) : MainDialog
    {
        public override void commandTab(int index, int subIndex) => calls.Add($"{name} tab {index} {subIndex}");
    }

    private sealed class Screen(List<string> calls) : MainScreen
    {
        public override void commandTab(int index, int subIndex) => calls.Add($"screen tab {index} {subIndex}");

        public override void commandMenu(int index, int subIndex) => calls.Add($"screen menu {index} {subIndex}");
    }
}
