namespace Vardeen.Hud;

// The touch controls, and who gets a tap.
public partial class PaintInfoGameScreen
{
    private const int MessageIcon = -1, PointsIcon = -3, SmallMap = -4;
    private const int AttributesTab = 2, SkillsTab = 3;
    private const int StepsPressed = 3, AlwaysServed = 2;

    /// <summary>The code that lights each quick slot but the attack slot.</summary>
    public static readonly int[] mKeySkill = [11, 12, 13, 14, 15, 16, 17, 18, 19];

    /// <summary>The control pressed last, and for how many steps it still looks so.</summary>
    public static int keyPoint, timePointer;

    private readonly SideButtons sideButtons;
    private readonly QuickSlots quickSlots = new();
    private readonly SkillRing ring = new();
    private readonly WorldTaps world = new();
    private readonly ViewDrag drag = new();

    /// <summary>
    /// Who may take a tap, the first one first. Before them come the invitation banner, the contact button and the soft keys.
    /// </summary>
    private readonly Func<bool>[] receivers;

    public PaintInfoGameScreen()
    {
        sideButtons = new SideButtons(this);
        receivers =
        [
            AdminShortcut.tap,
            TitleBoxes.tap,
            quickSlots.tap,
            ring.tap,
            sideButtons.tap,
            () => choose(MainTabNew.gI().xChar, MainTabNew.gI().yChar, 90, 35, 0),
            () => choose(xMess - 4, yMess - 4, 24, 20, MessageIcon),
            tapSmallMap,
            () => choose(95, 0, 24, 40, PointsIcon),
            EstateView.UpdatePointer,
            // Whom the server or a lesson walks can't be led away.
            static () => Player.isLockKey && GameCanvas.takeTap(),
            world.tapExit,
            world.tap,
        ];
    }

    public static void press(int code) => (keyPoint, timePointer) = (code, StepsPressed);

    public static bool isPressed(int code) => timePointer >= 1 && keyPoint == code;

    /// <summary>What was tapped lies on a map that the player has left.</summary>
    public void forgetTaps() => world.forget();

    public void updatePoiterAll()
    {
        timePointer = Math.Max(0, timePointer - 1);
        QuickSlots.update();
        // While a finished dungeon celebrates, only the boxes at the top work.
        var isOver = LoadMap.isShowEffAuto == LoadMap.EFF_PHOBANG_END;
        if (!isOver)
        {
            sideButtons.update();
            SkillRing.update();
        }

        for (var i = 0; i < (isOver ? AlwaysServed : receivers.Length) && GameCanvas.isPointerSelect; i++)
        {
            if (receivers[i]())
            {
                break;
            }
        }

        if (isOver)
        {
            return;
        }

        world.update();
        drag.update();
    }

    /// <summary>Performs a button or a part of the display that works like one.</summary>
    public void selectPointer(int select)
    {
        switch (select)
        {
            case 0 when GameScreen.isMoveCamera:
                GameScreen.isMoveCamera = false;
                break;
            case 0:
                GameScreen.gI().cmdMenu.perform();
                break;
            case 1 when sideButtons.isLongPress:
                GameScreen.gI().cmdQuickChat.perform();
                break;
            case 1:
                click();
                ChatTextField.gI().setChat();
                break;
            case 2 when QuickSlots.turnPage():
                click();
                break;
            case 3 when GameScreen.ObjFocus != null:
                GameScreen.player.cmdNextFocus.perform();
                break;
            case 4:
                GameCanvas.menu2.setAt_Quick();
                break;
            case MessageIcon when numMess > 0:
                click();
                GameCanvas.mevent.open(null);
                break;
            case SmallMap when !isMapchienthanh():
                click();
                MiniMapFull_Screen.gI().Show();
                break;
            case PointsIcon when Player.diemTiemNang > 0 || Player.diemKyNang > 0:
                click();
                GameCanvas.AllInfo.selectTab = Player.diemTiemNang > 0 ? AttributesTab : SkillsTab;
                GameCanvas.AllInfo.Show(GameCanvas.currentScreen);
                break;
        }
    }

    public void paintPoiterAll(mGraphics g)
    {
        if (GameScreen.player.Action != MainObject.AC_DIE)
        {
            sideButtons.paint(g);
            if (isLevelPoint)
            {
                quickSlots.paint(g);
            }
            else
            {
                ring.paint(g);
            }
        }
    }

    /// <summary>The areas of a duel's and a siege's map can't be changed.</summary>
    internal bool hasAreaSign => !GameScreen.isShowHoiSinh && !isMapchienthanh();

    public void paintAdminShortcut(mGraphics g) => AdminShortcut.paint(g);

    private static void click() => mSound.playSound(mSound.SOUND_EFF_CLICK, mSound.volumeSound);

    private bool choose(int x, int y, int w, int h, int select)
    {
        if (!GameCanvas.takeTap(x, y, w, h))
        {
            return false;
        }

        selectPointer(select);
        return true;
    }

    /// <summary>The sign under the map lists the areas to change to. The band about it takes taps that missed it, so that nobody walks off by mistake.</summary>
    private bool tapSmallMap()
    {
        var map = GameCanvas.minimap;
        int width = map.maxX * MiniMap.wMini, bottom = map.maxY * MiniMap.wMini;
        if (hasAreaSign && GameCanvas.takeTap(GameCanvas.w - 42, bottom + 1, 42, 15))
        {
            GameScreen.gI().doArea();
            return true;
        }

        return GameCanvas.takeTap(GameCanvas.w - 50, bottom - 8, 50, 30)
            || (!GameScreen.isShowHoiSinh && choose(GameCanvas.w - width, 0, width, bottom, SmallMap));
    }
}
