namespace Vardeen.Ui;

/// <summary>The one popup menu of the game: a titled list of commands, or one of the boxes in the menus' folder.</summary>
public sealed partial class Menu2 : AvMain
{
    public const sbyte NORMAL = 0, NPC_MENU = 1, QUICK_MENU = 2;

    private const int CmdClose = 1, CmdServerRow = 2;
    private const int RowHeight = 32, BossRowHeight = 50, BossWidth = 330;
    private const int BossMenu = 113, BossNpc = -130;
    private const string BossTitle = "SĂN BOSS";
    private const int MinWidth = 120, AroundTitle = 2 * CrossRoom;

    public static sbyte isNPCMenu;

    /// <summary>The rows act on one of several actors, chosen in a band above them.</summary>
    private static bool isGiaotiep;
    public static MainObject? objSelect;

    /// <summary>The tutorial points at a row.</summary>
    public static bool isHelp;
    public static int IdNPCLast;

    public bool isShowMenu
    {
        get;
        set
        {
            if (field || value)
            {
                field = value;
                GameCanvas.dropInput();
            }
        }
    }

    public mVector<iCommand> menuItems = new();
    public int menuX, menuY, menuW, menuH, w;
    public RunWord? runText;

    /// <summary>What is shown in place of a list; null for a list.</summary>
    private MenuBox? box;
    private bool isBossList;
    private ListNew rows = new(0, 0, 0, 0, 0, 0, 0);
    private mVector<MainObject>? vecFocus;
    private int SelectFocus;
    private string nameMenu = "";
    private int pos, sizeMenu;

    // Height of the title, and of the actor band under it.
    private int hPlus;
    private int IdMenu, IdNpc;
    private int waitToPerform;

    public static void initStatics()
    {
        isNPCMenu = NORMAL;
        isGiaotiep = isHelp = false;
        objSelect = null;
        IdNPCLast = 0;
    }

    /// <summary>The selected row, -1 for none.</summary>
    public int menuSelectedItem => rows.value;

    /// <summary>Opens a list of commands. Without commands, or without actors where they are asked for, nothing opens.</summary>
    public void startAt(mVector<iCommand>? menuItems, int pos, string name, bool isFocus, mVector<MainObject>? mfocus)
    {
        if (menuItems == null || menuItems.size() == 0 || (isFocus && (mfocus == null || mfocus.size() == 0)))
        {
            return;
        }

        isGiaotiep = isFocus;
        vecFocus = mfocus;
        SelectFocus = 0;
        if (isFocus)
        {
            objSelect = mfocus!.elementAt(0);
        }

        IdMenu = IdNpc = -1;
        open(menuItems, pos, name, RowHeight, Math.Max(GameCanvas.w / 3, widestCaption(menuItems) + (isFocus ? 80 : 30)));
    }

    /// <summary>Opens a menu that the server sent; the chosen row is its answer.</summary>
    public void setinfoDynamic(mVector<iCommand>? menulist, int pos, int idmenu, int idnpc, string name)
    {
        if (menulist == null)
        {
            return;
        }

        isGiaotiep = false;
        vecFocus = null;
        IdMenu = idmenu;
        IdNpc = idnpc;
        var items = new mVector<iCommand>("Menu2 server menu");
        foreach (var row in menulist)
        {
            items.addElement(new iCommand(row.caption, CmdServerRow, row.subIndex, this));
        }

        var isBoss = idmenu == BossMenu && idnpc == BossNpc;
        name = isBoss ? BossTitle : name;
        open(items, pos, name, isBoss ? BossRowHeight : RowHeight, Math.Max(isBoss ? BossWidth : 0, widestCaption(items) + 20));
        isBossList = isBoss;
    }

    /// <summary>Lets somebody speak. The words of a quest have buttons of their own; others can be closed.</summary>
    public void startAt_NPC(mVector<iCommand>? menuItems, string name, int idNPC, sbyte typeO, bool isQuest, int archor)
    {
        menuItems ??= new mVector<iCommand>("Menu2 talk");
        var close = isQuest ? null : new iCommand(T.close, CmdClose, this);
        if (close != null)
        {
            menuItems.addElement(close);
        }

        IdNPCLast = idNPC;
        var talk = new TalkBox(menuItems, name, idNPC, typeO, isQuest, archor);
        show(talk, NPC_MENU);
        runText = talk.words;
        right = close;
    }

    /// <summary>The bar of shortcuts along the bottom.</summary>
    public void setAt_Quick()
    {
        show(new QuickBar(Shortcuts.offered()), QUICK_MENU);
        // Only for the back key: the bar has no button to close it.
        right = new iCommand(null, CmdClose, this);
    }

    public void doCloseMenu() => isShowMenu = false;

    public override void keypress(int keyCode)
    {
        if (keyCode == MyKeyMap.Back)
        {
            right?.perform();
        }
    }

    /// <summary>A command without a target is the screen's.</summary>
    public override void commandTab(int index, int subIndex) => GameCanvas.currentScreen?.commandMenu(index, subIndex);

    public override void commandPointer(int index, int subIndex)
    {
        switch (index)
        {
            case CmdClose:
                doCloseMenu();
                break;
            case CmdServerRow:
                GlobalService.gI().Dynamic_Menu((short)IdNpc, (sbyte)IdMenu, (sbyte)(subIndex == -1 ? menuSelectedItem : subIndex));
                isShowMenu = false;
                break;
        }
    }

    private void show(MenuBox box, sbyte kind)
    {
        this.box = box;
        isNPCMenu = kind;
        isHelp = isGiaotiep = false;
        runText = null;
        waitToPerform = 0;
        right = null;
        menuItems = box.items;
        IdMenu = IdNpc = -1;
        isShowMenu = true;
    }

    private static int widestCaption(mVector<iCommand> items)
    {
        var widest = 0;
        for (var i = 0; i < items.size(); i++)
        {
            widest = Math.Max(widest, mFont.tahoma_7b_white.getWidth(items.elementAt(i)?.caption));
        }

        return widest;
    }

    /// <summary>Shows the rows in a menu that is as wide as they ask, and at least as wide as its title.</summary>
    private void open(mVector<iCommand> items, int pos, string name, int rowHeight, int width)
    {
        box = null;
        isNPCMenu = NORMAL;
        isHelp = isBossList = false;
        runText = null;
        waitToPerform = 0;
        menuItems = items;
        nameMenu = name;
        this.pos = pos;
        menuW = rowHeight;
        w = Math.Min(Math.Max(Math.Max(MinWidth, width), mFont.tahoma_7b_black.getWidth(name) + AroundTitle), GameCanvas.w);
        hPlus = GameCanvas.hCommand + (isGiaotiep ? menuW : 0);
        sizeMenu = GameCanvas.h / 4 * 3 / menuW - (isGiaotiep ? 1 : 0);
        menuH = Math.Min(items.size(), sizeMenu) * menuW + 8;
        setPos();
        rows = new ListNew(menuX, menuY, w, menuH, menuW, items.size(), menuW * (items.size() - sizeMenu))
        {
            selectsByPointer = true,
            needsExactTap = true,
            value = -1,
        };
        right = new iCommand(T.close, CmdClose, this);
        right.setPos(menuX + w - 11, menuY + GameCanvas.hCommand / 2 - hPlus - 2, PaintInfoGameScreen.fraCloseMenu, "");
        isShowMenu = true;
    }

    private void setPos()
    {
        switch (pos)
        {
            case 0:
                menuX = 2;
                menuY = GameCanvas.h - menuH - 2;
                break;
            case 1:
                menuX = GameCanvas.w - w - 2;
                menuY = GameCanvas.h - menuH - 2;
                break;
            case 3:
                menuX = menuY = 2;
                break;
            case 2 or 4:
                menuX = GameCanvas.hw - w / 2;
                menuY = GameCanvas.h / 2 + menuW / 2 - menuH / 2 + 4;
                break;
        }
    }
}
