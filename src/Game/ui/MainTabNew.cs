/*
 * Holds the constants, sizes, images and colours that the tabs share through static fields, and a
 * base tab whose virtual hooks do nothing until a derived tab overrides them. Code outside the
 * tabs uses it too: Menu2 draws its actor band with imgTab and paintRectLowGraphic. The static
 * fields are one set for all tabs, so a change made for one tab is seen by the others.
 */
namespace Vardeen.Ui;

/// <summary>A tab of the character window, and the layout that all of its tabs share.</summary>
public partial class MainTabNew : AvMain
{
    public const sbyte INVENTORY = 0, EQUIP = 1, MY_INFO = 2, SKILLS = 3, QUEST = 4, CHAT = 5, GOLD = 6, CONFIG = 7, SHOP = 8;
    public const sbyte CHEST = 9, REBUILD = 10, FUNCTION = 11, CLAN_INVENTORY = 12, PET_KEEPER = 13, IMFO_VANTIEU = 14;
    public const sbyte SELLITEM = 15, INVEN_AND_STORE = 16, OTHER_PLAYER_STORE = 17;
    public const sbyte maxTypeTab = 13;

    public const int TAB = 0, INFO = 1;

    public const int COLOR_WHITE = 0, COLOR_BLUE = 1, COLOR_YELLOW = 2, COLOR_VIOLET = 3, COLOR_ORANGE = 4;
    public const int COLOR_GREEN = 5, COLOR_RED = 6, COLOR_BLACK = 7, COLOR_GREY = 8;

    /// <summary>
    /// The slots are empty until an image is put in them. Menu2 reads slot 1 for the background of
    /// its actor band and slot 7 for the arrows.
    /// </summary>
    public static readonly mImage?[] imgTab = new mImage?[15];
    public static mImage? img_skIcn, img_pkIcn, img_arenaIcn, imgStarRebuild;
    public static readonly int[] colorLow = [0xD6C7AE, 0x9C8C77, 0x706354, 0x887A67, 0x4B4339];
    /// <summary>
    /// Hides the inherited color, so tabs read these eleven entries by that name, while a class
    /// such as Menu2, which derives from AvMain directly, still reads the inherited one.
    /// </summary>
    public static new readonly int[] color =
    [
        0xA89982, 0xBAAA92, 0xF8B848, 0xEBEBEB, 0xA69780, 0xC7B59C, 0xB6A58E, 0x706354, 0xE3D5BE, 0xAF9F89, 0xF8F8A8,
    ];

    public static int Focus = TAB;
    public static int wOneItem = 20, wOne5 = 4;
    public static int hMaxContent, wbackground, hbackground, wblack, hblack;
    public static int longwidth, xlongwidth, ylongwidth;
    public static int timeRequest = 15, timePaintInfo;
    public static bool is320;
    public static MainTabNew? instance;
    public static bool isTabHopNguyenLieu, isCreate_medal, isUPgradeMedal;

    public sbyte typeTab;
    public string nameTab = "";
    public bool isClan, isPet;
    public int xTab, yTab, wSmall, hSmall, numWSmall, numHSmall, numWBlack, numHBlack;
    public int xBegin, yBegin;
    public int xMoney, yMoney, xChar, yChar, sizeFocus;
    public iCommand? cmd, cmdBack;
    public int xpos_cmd, ypos_cmd;
    public ListNew? listContent;

    /// <summary>
    /// Creates the shared tab on the first call only. Since instance can be assigned from
    /// elsewhere, later calls return whatever it holds then.
    /// </summary>
    public static MainTabNew gI() => instance ??= new MainTabNew();

    public virtual void init()
    {
    }

    public virtual void setNameCmd(string name)
    {
    }

    public virtual void backTab()
    {
    }

    public virtual void setPaintInfo()
    {
    }

    public virtual void setYCon(Item item)
    {
    }

    public void paintTab(mGraphics g, string nameTab, int idSelect, mVector<MainTabNew> vec, bool isClan)
    {
    }

    /// <summary>
    /// indexColor is a place in colorLow, not a colour value, and must be 0 to 4: Menu2 passes 1
    /// and gets 0x9C8C77.
    /// </summary>
    public static void paintRectLowGraphic(mGraphics g, int x, int y, int w, int h, int indexColor) => fill(x, y, w, h, colorLow[indexColor], g);

    public static void paintNameItem(mGraphics g, int x, int y, int w, string name, int colorName)
    {
    }

    public static mFont setTextColor(int id) => mFont.tahoma_7b_white;

    public static mFont setTextColorName(int id) => mFont.tahoma_7b_white;

    public void setPosCmd(mVector<iCommand>? vecListCmd)
    {
    }
}
