namespace Vardeen.Shell;

/// <summary>Hub of the game: screen, dialogs, menu, clock and input, reachable from everywhere.</summary>
public partial class GameCanvas
{
    public static GameCanvas? instance;

    public static MainScreen? currentScreen;
    public static MainDialog? currentDialog;
    public static MainDialog? subDialog;
    public static Menu2 menu2 = new();
    public static T t = new();

    public static LogoScreen logo = null!;
    public static LoginScreen login = null!;
    public static GameScreen? game;
    public static LoadMapScreen load = null!;
    public static WorldMapScreen worldmap = null!;
    public static ReadMessenge readMessenge = null!;
    public static MainTabNew maintab = null!;
    public static TabScreenNew AllInfo = null!;
    public static MsgChat msgchat = null!;
    public static SelectCharScreen selectChar = null!;
    public static EventScreen mevent = null!;

    // Screens made on first use.
    public static MainScreen? story, createChar, listIp, info_other_player, clan, fullMiniMap, buy_sell, mapBack;
    public static TabScreenNew? shopNpc, foodPet;

    public static LoadMap? loadmap;
    public static MiniMap minimap = null!;

    public static int w, h, hw, hh;
    public static int hCommand = 25;
    public static int hText = 14;
    public static int wCommand = 40;
    public static bool isSmallScreen;
    public static bool isTouch = true;
    public static bool isBB;

    public static bool lowGraphic;
    public static sbyte device;
    public static string stringPackageName = "";
    public static sbyte IndexRes = -1;
    public static short IndexCharPar = -1;
    public static bool isPlaySound = true;

    public static sbyte IndexServer;
    /// <summary>Rows of label and host. An empty host is the default game server.</summary>
    public static string[][] listServer = [["Vardeen", ""]];
    public static int[] portServer = [19129];
    public static sbyte[] langServer = [0];
    public static bool isVN_Eng = true;
    public static string linkIP = "";
    public static int naptien;
    public static long timenextLogin, countLogin;

    public static int gameTick;
    public static long timeNow;
    public static int hLoad;
    public static long countTips;
    public static int iTips;

    public mGraphics g = new();

    public static void resetTrans(mGraphics g)
    {
    }

    public static bool setShowEvent() => false;

    public static void connect()
    {
    }

    public static void loadCaptionCmd()
    {
    }

    public static void getSize()
    {
    }

    public void update()
    {
    }

    public void paint(mGraphics g)
    {
    }
}
