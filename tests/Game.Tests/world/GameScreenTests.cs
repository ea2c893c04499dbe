/*
 * Checks the running world as a whole: updating, painting, the camera, dialogs, keys and leaving a
 * map. The constructor shows the world on a map of 60 by 60 tiles, after which step updates it and
 * paint draws it on demand. Small classes at the end either throw on purpose or note in a shared
 * list when they are painted, which makes failures and painting order visible. The world, its
 * lists and many flags are static, so a test sets the flags it needs itself.
 */
namespace Vardeen.Game.Tests.World;

public sealed class GameScreenTests : WorldTests
{
    private readonly GameScreen world;

    public GameScreenTests()
    {
        world = GameScreen.gI();
        // The map has to be in place before the world is shown on it.
        setMap(60, 60);
        LoadMapScreen.isNextMap = true;
        world.Show();
    }

    [Fact]
    public void WhoLeavesStaysForAFewSteps()
    {
        var leaver = add(2, 200, 200);
        leaver.isStop = true;
        // Five steps keep the leaver in the list, and the sixth removes it.
        step(5);
        Assert.Same(leaver, GameScreen.findChar(2));
        step();
        Assert.Null(GameScreen.findChar(2));
    }

    [Fact]
    public void OneFailureStopsNeitherTheOthersNorTheStep()
    {
        GameScreen.addPlayer(new Broken(2, MainObject.CAT_MONSTER));
        GameScreen.addPlayer(new Broken(3, MainObject.CAT_PLAYER));
        EffectManager.addHiEffect(new BrokenEffect());
        var arrow = new IArrow();
        GameScreen.arrowsUp.addElement(arrow);
        GameScreen.arrowsUp.addElement(new BrokenArrow());
        var other = add(4, 200, 300);
        // Moved after it was added, so ySort can only become 310 if this actor is still updated
        // after the two broken ones.
        other.y = 310;
        var beyond = new MainEffect { vx = 3 };
        // Added behind the broken effect: 3 units a step for 3 steps make 9 only if no step was
        // cut short.
        EffectManager.addHiEffect(beyond);
        step(3);
        Assert.Equal(310, other.ySort);
        Assert.Equal(9, beyond.x);
        Assert.Same(arrow, GameScreen.arrowsUp.elementAt(0));
        Assert.Equal(1, GameScreen.arrowsUp.size());
        // A broken monster is removed while a broken player stays, and the broken arrow is gone
        // from the list too.
        Assert.Null(GameScreen.findMonster(2));
        Assert.NotNull(GameScreen.findChar(3));
        // Four broken objects give four lines in three steps, so one that stays and keeps failing
        // is reported just once.
        Assert.Equal(4, machine.log.lines.Count(line => line.Contains("broken")));
    }

    /// <summary>A lesson closes its dialogs by itself, and a player would go on alone.</summary>
    [Fact]
    public void TheNoticeOfALossStaysUntilItIsAnswered()
    {
        GlobalLogicHandler.isDisconnect = true;
        step();
        // Four things that would close or cover an ordinary dialog are tried in turn: ending a
        // lesson, another notice, a change of screen and the back key. Only Return may close this
        // one, and it leads to the login screen.
        GameCanvas.end_Dialog_Help();
        GameCanvas.start_Ok_Dialog("Xin chào");
        GameCanvas.load.Show();
        key(Key.Escape);
        Assert.True(GameCanvas.currentDialog is MsgDialog { isLoss: true });
        key(Key.Return);
        Assert.Equal((GameCanvas.login, null), (GameCanvas.currentScreen, GameCanvas.currentDialog));
    }

    /// <summary>Logging out is among the shortcuts, so a player without a mouse has to find them.</summary>
    [Fact]
    public void TheBackKeyOpensTheShortcutsAndClosesThem()
    {
        key(Key.Escape);
        Assert.Equal((true, Menu2.QUICK_MENU), (GameCanvas.menu2.isShowMenu, Menu2.isNPCMenu));
        key(Key.Escape);
        Assert.False(GameCanvas.menu2.isShowMenu);

        // While the world sleeps the back key only wakes it, and while keys are locked it does
        // nothing, so the menu stays closed both times.
        GameScreen.isSleepMode = true;
        key(Key.Escape);
        Assert.False(GameScreen.isSleepMode || GameCanvas.menu2.isShowMenu);

        Player.isLockKey = true;
        key(Key.Escape);
        Assert.False(GameCanvas.menu2.isShowMenu);
    }

    [Fact]
    public void OneFailureLeavesTheRestOfThePicture()
    {
        var order = new List<string>();
        EffectManager.addLowEffect(new BrokenEffect());
        GameScreen.addPlayer(new Walker("walker", 2, 200, order));
        GameScreen.arrowsUp.addElement(new BrokenArrow());
        EffectManager.addHiEffect(new PaintedEffect(order));
        world.paint(new mGraphics());
        // One broken object is painted before the walker and another before the last effect, so
        // both names appear only if each failure is caught by itself.
        Assert.Equal(["walker", "effect"], order);
    }

    [Fact]
    public void WhoStandsLowerIsPaintedLater()
    {
        var order = new List<string>();
        LoadMap.mItemMap.addElement(new Thing("tree", 200, order));
        // The tree at 200 is ordered as if it stood at 224: a walker at 223 is painted before it
        // and one at 224 after it. The house at 300 comes last.
        LoadMap.mItemMap.addElement(new Thing("house", 300, order));
        GameScreen.addPlayer(new Walker("in front", 2, 224, order));
        GameScreen.addPlayer(new Walker("behind", 3, 223, order));
        // An actor that is leaving must not be painted, so its name is missing from the expected
        // list.
        GameScreen.addPlayer(new Walker("gone", 4, 223, order) { isStop = true });
        step();
        world.paint(new mGraphics());
        Assert.Equal(["behind", "tree", "in front", "house"], order);
    }

    [Fact]
    public void TheViewFollowsThePlayerToTheEdgeOfTheMap()
    {
        (player.x, player.y) = (700, 10);
        step(200);
        // The player is centred in x. In y, 10 minus half a screen would be negative, so the view
        // stops at the edge, 0.
        Assert.Equal((700 - GameCanvas.hw, 0), (MainScreen.cameraMain.xCam, MainScreen.cameraMain.yCam));
    }

    [Fact]
    public void AStrongHitShakesTheView()
    {
        // The shaking is counted down by painting, not by updating: from 103, three paints bring
        // it to -1, which means no shaking.
        LoadMap.timeVibrateScreen = 103;
        for (var i = 0; i < 3; i++)
        {
            world.paint(new mGraphics());
        }

        Assert.Equal(-1, LoadMap.timeVibrateScreen);
    }

    [Fact]
    public void AStepAndARepaintAllocateNothing()
    {
        // Made outside the measured part, since creating it would itself take memory.
        var g = new mGraphics();
        player.maxHp = 100;
        player.health.tell(100);
        Memory.assertNoneTaken(() =>
        {
            world.update();
            world.paint(g);
            g.reset();
            // Without this the list of quads would grow from round to round, and its growth would
            // count as an allocation.
            machine.screen.quads.Clear();
        });
    }

    [Fact]
    public void ATouchWakesTheWorldAndDoesNothingElse()
    {
        GameScreen.isSleepMode = true;
        press(100, 100);
        step();
        Assert.False(GameScreen.isSleepMode);
        // The touch is used up by waking, so nothing below the finger reacts to it as a press.
        Assert.False(GameCanvas.isPointerDown);
        GameScreen.isSleepMode = true;
        key(Key.Up);
        Assert.False(GameScreen.isSleepMode);
    }

    [Fact]
    public void LeavingAMapEmptiesItOfEveryoneElse()
    {
        add(2, 200, 200);
        player.statuses.isStun = true;
        // A blow that isn't seen any more.
        player.health.hear(30);
        EffectManager.addLowEffect(new MainEffect());
        // Both calls are made before the step. Afterwards only the player is left, without the
        // stun, and the blow of which only the health had heard is in hp.
        GameScreen.Remove_ChangeMap();
        GameScreen.RemoveLoadMap();
        step();
        Assert.Equal((1, 0, false, 30), (GameScreen.Vecplayers.size(), EffectManager.lowEffects.size(), player.statuses.isStun, player.hp));
    }

    [Fact]
    public void TheMenuOfWhoKeepsAStallIsTheStall()
    {
        world.cmdMenu.perform();
        Assert.Same(GameCanvas.AllInfo, GameCanvas.currentScreen);
        // The first command has changed the screen, so the world is shown again before the second.
        // A stall name is all that leads to the other screen.
        world.Show();
        player.setNameStore("Thuốc đây!");
        world.cmdMenu.perform();
        Assert.Same(GameCanvas.shopNpc, GameCanvas.currentScreen);
    }

    private sealed class Broken(int id, sbyte kind) : MainObject(id, kind, "", 0, 0)
    {
        public override void update() => throw new InvalidOperationException("broken");
    }

    /// <summary>
    /// Fails in update and in paint, so it serves the tests of both.
    /// </summary>
    private sealed class BrokenEffect : MainEffect
    {
        public override void update() => throw new InvalidOperationException("broken");

        public override void paint(mGraphics g) => throw new InvalidOperationException("broken");
    }

    private sealed class BrokenArrow : IArrow
    {
        public override void update() => throw new InvalidOperationException("broken");

        public override void paint(mGraphics g) => throw new InvalidOperationException("broken");
    }

    private sealed class PaintedEffect(List<string> order) : MainEffect
    {
        public override void paint(mGraphics g) => order.Add("effect");
    }

    private sealed class Walker(string name, int id, int y, List<string> order) : MainObject(id, CAT_PLAYER, name, 100, y)
    {
        /// <summary>
        /// Left empty so that the walker stays where the test put it.
        /// </summary>
        public override void update()
        {
        }

        public override void paint(mGraphics g) => order.Add(name);
    }

    /// <summary>
    /// A piece of scenery that notes its name when painted, so its place among the actors can be
    /// compared.
    /// </summary>
    private sealed class Thing : MainItemMap
    {
        private readonly string name;
        private readonly List<string> order;

        public Thing(string name, int y, List<string> order)
        {
            this.name = name;
            this.order = order;
            (x, this.y, wOne, hOne) = (100, y, 10, 10);
        }

        public override void paint(mGraphics g) => order.Add(name);
    }
}
