namespace Vardeen.World;

/// <summary>The world while it is played: it holds everything on the current map, steps it and paints it.</summary>
public partial class GameScreen : MainScreen
{
    private readonly SleepPainter sleep = new();
    private readonly WorldHud hud;
    private readonly RoadSearch roads = new();

    public static GameScreen gI() => GameCanvas.game ??= new GameScreen();

    public override bool isGameScr() => true;

    internal override bool isIdle => true;

    public override void Show()
    {
        left = right = center = null;
        if (Main.isPC)
        {
            cmdMenu.isNotShowTab = true;
            left = cmdMenu;
        }

        base.Show();
        isMoveCamera = false;
        GameCanvas.clearAll();
        TabRebuildItem.settle();
    }

    public override void update() => WorldSteps.update(this);

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        if (isSleepMode)
        {
            sleep.paint(g);
            return;
        }

        WorldPainter.paint(g, this);
        GameCanvas.resetTrans(g);
        hud.paint(g);
    }

    /// <summary>Lets go of the pictures of effects, for a new map.</summary>
    public void checkRemoveImage()
    {
        ImageEffectAuto.SetRemoveAll();
        ImageEffect.SetRemoveAll();
        BackGround.mImgSky = BackGround.mImgSea = BackGround.mImgFloating = BackGround.mImgBoat = null;
        PaintInfoGameScreen.timeDoNotClick = GameCanvas.timeNow;
    }

    public bool canpaint18plus() => idmap18 == null || Array.IndexOf(idmap18, (short)GameCanvas.loadmap.idMap) < 0;

    /// <summary>
    /// Looks for a way between two tiles and returns it from its second tile to its first, each packed as column × 256 + row:
    /// walkers pass their destination first. Null when there is no way to go, more than <paramref name="maxSize"/> entries when none was found.
    /// </summary>
    public short[]? updateFindRoad(int xF, int yF, int xTo, int yTo, int maxSize) => roads.find(GameCanvas.loadmap, xF, yF, xTo, yTo, maxSize);

    public static void AddEffWeather(sbyte type, bool isSt, int num, int time) =>
        vecWeather.addElement(new AnimateEffect(type, isSt, num, time));

    /// <summary>Nothing lies over the world.</summary>
    internal bool isOpen() => Layers.top == this && GameCanvas.game == this;

    internal bool isCurrent() => GameCanvas.currentScreen == this && GameCanvas.game == this && !ChatTextField.isShow && GameCanvas.subDialog == null;
}
