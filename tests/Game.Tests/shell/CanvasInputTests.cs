/*
 * Feeds pointer, key, text and wheel events to GameCanvas and checks what its views see when
 * canvas.update runs a step. Events may come between two steps, so much depends on the order of
 * events and updates. The constructor shows a WatchedScreen, which notes what it can read while it
 * has the input, and WatchedDialog counts its updates.
 */
namespace Vardeen.Game.Tests.Shell;

[Collection("game")]
public sealed class CanvasInputTests
{
    private readonly WatchedScreen screen = new();
    private readonly GameCanvas canvas;

    public CanvasInputTests()
    {
        var machine = TestMachine.install();
        AppCanvas.create();
        canvas = AppCanvas.gamecanvas;
        screen.Show();
        // What has just appeared doesn't take answers at once, so the clock moves past that time
        // before the first event.
        machine.clock.utcMillis += 300;
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(4, -4, true)]
    [InlineData(5, 0, false)]
    [InlineData(0, 14, false)]
    public void AReleaseNearThePressIsATap(int dx, int dy, bool isTap)
    {
        // The canvas works in half the units of the events: a release at 210 gives px 105. An
        // offset of 4 on both axes is still a tap, and 5 on one axis is not.
        GameCanvas.pointerPressed(200, 200);
        canvas.update();
        GameCanvas.pointerReleased(200 + 2 * dx, 200 + 2 * dy);
        Assert.Equal(isTap, GameCanvas.isPointerSelect);
        Assert.Equal((100 + dx, 100 + dy), (GameCanvas.px, GameCanvas.py));
    }

    [Fact]
    public void ADragThatReturnsIsNoTap()
    {
        GameCanvas.pointerPressed(200, 200);
        canvas.update();
        // The release falls exactly on the press, so only the way out to 230 can rule out the tap.
        GameCanvas.pointerDragged(230, 200);
        GameCanvas.pointerDragged(200, 200);
        GameCanvas.pointerReleased(200, 200);
        Assert.False(GameCanvas.isPointerSelect);
    }

    [Fact]
    public void AClickWithinOneStepIsSeenPressedThenTappedOnce()
    {
        // Both events arrive before a step has run. The first step must still see the pointer
        // down, the second the tap and the third nothing, or quick clicks would be lost or count
        // twice.
        GameCanvas.pointerPressed(200, 200);
        GameCanvas.pointerReleased(200, 200);
        canvas.update();
        canvas.update();
        canvas.update();
        Assert.Equal(["down", "tap", ""], screen.pointer);
    }

    [Fact]
    public void AKeyPressWithinOneStepIsSeenHeldOnce()
    {
        GameCanvas.keyPressed(MyKeyMap.Up);
        GameCanvas.keyReleased(MyKeyMap.Up);
        canvas.update();
        canvas.update();
        Assert.Equal([true, false], screen.isUpHeld);
    }

    [Fact]
    public void APointerReleaseLetsGoOfHeldKeys()
    {
        // No release of the key is sent, so it is the pointer's release that clears the slot.
        GameCanvas.keyPressed(MyKeyMap.Up);
        GameCanvas.pointerPressed(10, 10);
        canvas.update();
        GameCanvas.pointerReleased(10, 10);
        Assert.False(GameCanvas.keyMyHold[GameCanvas.KEY_UP]);
    }

    [Fact]
    public void ViewsGetTypedTextAndTheCodesOfOtherKeys()
    {
        GameCanvas.keyPressed('a');
        // The screen receives Ì and @ from the typed text but not the backspace between them. The
        // 'a' pressed as a key gives no code either, while Clear does.
        GameCanvas.textTyped("Ì\b@");
        GameCanvas.keyPressed(MyKeyMap.Clear);
        Assert.Equal(['Ì', '@', MyKeyMap.Clear], screen.codes);
    }

    [Fact]
    public void LettersTypedIntoADialogSetNoSlots()
    {
        // With a dialog open, the letter leaves slot 30 unset, yet an arrow key still sets its
        // own.
        GameCanvas.subDialog = new WatchedDialog();
        GameCanvas.keyPressed('w');
        GameCanvas.keyPressed(MyKeyMap.Down);
        Assert.False(GameCanvas.keyMyPressed[30]);
        Assert.True(GameCanvas.keyMyPressed[GameCanvas.KEY_DOWN]);
    }

    [Fact]
    public void DigitFiveActsOnlyInTheGame()
    {
        GameCanvas.keyPressed('5');
        Assert.False(GameCanvas.keyMyPressed[5]);
        // The field is set directly, so the same key meets a different screen without the effects
        // of Show.
        GameCanvas.currentScreen = GameCanvas.game;
        GameCanvas.keyPressed('5');
        Assert.True(GameCanvas.keyMyPressed[5]);
    }

    [Fact]
    public void InputGoesToExactlyOneView()
    {
        var top = new WatchedDialog();
        var sub = new WatchedDialog();
        // Layers are added from below, one before each further step. The input goes to the screen,
        // the second dialog, the menu and the top dialog in turn, while the screen itself is
        // updated in all four steps.
        canvas.update();
        GameCanvas.subDialog = sub;
        canvas.update();
        GameCanvas.menu2.isShowMenu = true;
        canvas.update();
        GameCanvas.currentDialog = top;
        canvas.update();
        Assert.Equal((1, 1, 1), (screen.isUpHeld.Count, sub.updates, top.updates));
        Assert.Equal(4, screen.updates);
    }

    [Fact]
    public void AnEmptyDialogDoesNotKeepTheInput()
    {
        // Three steps bring the input to the screen once: the two empty dialogs hold it for the
        // others and are then out of the way.
        GameCanvas.currentDialog = new MainDialog();
        GameCanvas.subDialog = new MainDialog();
        canvas.update();
        canvas.update();
        canvas.update();
        Assert.Single(screen.isUpHeld);
    }

    [Fact]
    public void TheWheelCountsForOneUpdate()
    {
        // Turns add up, 1 + 1 = 2, until an update takes them back to 0.
        GameCanvas.wheelTurned(1);
        GameCanvas.wheelTurned(1);
        Assert.Equal(2, GameCanvas.wheel);
        canvas.update();
        Assert.Equal(0, GameCanvas.wheel);
    }

    private sealed class WatchedScreen : MainScreen
    {
        public readonly List<string> pointer = [];
        public readonly List<bool> isUpHeld = [];
        public readonly List<int> codes = [];
        public int updates;

        public override bool hasText => true;

        public override void update() => updates++;

        /// <summary>
        /// The canvas calls this when the screen has the input, so the length of the list counts
        /// those steps.
        /// </summary>
        public override void updatekey() => isUpHeld.Add(GameCanvas.isKeyUp());

        public override void updatePointer() => pointer.Add(GameCanvas.isPointerDown ? "down" : GameCanvas.isPointerSelect ? "tap" : "");

        public override void keyPress(int keyCode) => codes.Add(keyCode);
    }

    private sealed class WatchedDialog : MainDialog
    {
        public int updates;

        public override void update() => updates++;
    }
}
