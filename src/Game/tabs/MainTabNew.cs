namespace Vardeen.Tabs;

/// <summary>A tab of the character window, and the layout that all of its tabs share.</summary>
public partial class MainTabNew : AvMain
{
    public const sbyte INVENTORY = 0, EQUIP = 1, MY_INFO = 2, SKILLS = 3, QUEST = 4, CHAT = 5, GOLD = 6, CONFIG = 7, SHOP = 8;
    public const sbyte CHEST = 9, REBUILD = 10, FUNCTION = 11, CLAN_INVENTORY = 12, PET_KEEPER = 13, IMFO_VANTIEU = 14;
    public const sbyte SELLITEM = 15, INVEN_AND_STORE = 16, OTHER_PLAYER_STORE = 17;
    /// <summary>The last kind with an icon of its own.</summary>
    private const sbyte maxTypeTab = 13;

    public const int TAB = 0, INFO = 1;

    /// <summary>Who has the keys: the column of tabs or the tab's content.</summary>
    public static int Focus = TAB;
    public static MainTabNew? instance;

    public sbyte typeTab;
    public string nameTab = "";
    /// <summary>The money plate shows the clan's funds.</summary>
    public bool isClan;
    public int xBegin, yBegin;
    public iCommand? cmd, cmdBack;
    public int xpos_cmd, ypos_cmd;
    public readonly ItemPopup popup = new();

    public MainTabNew() => layOut();

    public static MainTabNew gI() => instance ??= new MainTabNew();

    public static void initStatics()
    {
        Focus = TAB;
        instance = null;
        nameCur = null;
        timePaintInfo = 0;
    }

    /// <summary>Has what is told of the selected item written again, without hiding it first.</summary>
    public static void renewInfo() => timePaintInfo = Math.Min(timePaintInfo, timeRequest - 1);

    /// <summary>The tab's content gets the focus.</summary>
    public virtual void init()
    {
    }

    /// <summary>Closes what the tab has opened over itself; false when there is nothing.</summary>
    public virtual bool closeTop() => false;

    public virtual void setNameCmd(string name)
    {
    }

    public virtual void setPaintInfo()
    {
    }

    public virtual void setYCon(Item item)
    {
    }

    public override void update()
    {
        if (cmd == null)
        {
            return;
        }

        if (xpos_cmd != 0 && ypos_cmd != 0)
        {
            cmd.setPos(xpos_cmd, ypos_cmd, PaintInfoGameScreen.fraButton, cmd.caption);
        }

        cmd.updatePointer();
    }

    /// <summary>Leaves the window that shows this tab.</summary>
    public virtual void backTab()
    {
        MainScreen.cameraSub.setAll(0, 0, 0, 0);
        var window = GameCanvas.currentScreen;
        var back = window?.lastScreen;
        if (window == null || (window != GameCanvas.AllInfo && window != GameCanvas.shopNpc && window != GameCanvas.foodPet))
        {
            return;
        }

        // The window and the shop may have opened each other; going back between them would never end.
        var isLoop = window != GameCanvas.foodPet && (back == GameCanvas.AllInfo || back == GameCanvas.shopNpc);
        TabScreenNew.showAgain(isLoop ? null : back);
    }

    /// <summary>Places a tab's buttons at the foot of the side panel, two to a row; an odd last one stands in the middle.</summary>
    public void setPosCmd(mVector<iCommand>? vecListCmd)
    {
        var count = vecListCmd?.size() ?? 0;
        var face = is320 ? PaintInfoGameScreen.fraButton2 : PaintInfoGameScreen.fraButton;
        var bottom = hSmall + ylongwidth - (is320 ? 10 : 15);
        var rowHeight = is320 ? 22 : 30;
        for (var i = 0; i < count; i++)
        {
            var isAlone = i == count - 1 && i % 2 == 0;
            var x = isAlone ? longwidth / 2 : i % 2 == 0 ? longwidth / 4 : longwidth / 4 + longwidth / 2 + 2;
            var row = i / 2 - (count - 1) / 2;
            var command = vecListCmd!.elementAt(i)!;
            command.setPos(xlongwidth + x, bottom + rowHeight * row, face, command.caption);
        }
    }

    /// <summary>The player with another hair: in the side panel, or above the window where there is none.</summary>
    public static void paintHairShop(mGraphics g, int hair)
    {
        GameCanvas.resetTrans(g);
        var (x, y) = longwidth > 0 ? (xlongwidth + longwidth / 2, ylongwidth + hMaxContent / 3 * 2) : (GameCanvas.hw, GameCanvas.h / 10 + 15);
        GameScreen.player?.figure.paintShowHairPlayer(g, x, y, hair);
    }
}
