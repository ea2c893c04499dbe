namespace Vardeen.Ui;

/// <summary>The one popup menu of the game.</summary>
public sealed partial class Menu2 : AvMain
{
    public const sbyte NORMAL = 0, NPC_MENU = 1, QUICK_MENU = 2;

    public static sbyte isNPCMenu;
    public static bool isGiaotiep;
    public static MainObject? objSelect;
    public static bool isHelp;
    public static int IdNPCLast;

    public bool isShowMenu;
    public mVector<iCommand> menuItems = new();
    public int menuSelectedItem = -1;
    public int menuX, menuY, menuW, menuH, w;
    public RunWord? runText;

    public void startAt(mVector<iCommand>? menuItems, int pos, string name, bool isFocus, mVector<MainObject>? mfocus)
    {
    }

    public void setinfoDynamic(mVector<iCommand>? menulist, int pos, int idmenu, int idnpc, string name)
    {
    }

    public void updateMenu()
    {
    }

    public void updateMenuKey()
    {
    }

    public void paintMenu(mGraphics g)
    {
    }

    public void doCloseMenu()
    {
    }
}
