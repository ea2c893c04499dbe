namespace Vardeen.Shell;

/// <summary>Hub of the game: screen, dialogs, menu, clock and input, reachable from everywhere.</summary>
public partial class GameCanvas
{
    public static MainScreen? currentScreen;

    /// <summary>
    /// The dialog on top. The game goes on by itself after a loss, so the notice of it stays until the player has answered it:
    /// every answer leads to the login.
    /// </summary>
    public static MainDialog? currentDialog
    {
        get;
        set
        {
            var isUnanswered = field is MsgDialog { isLoss: true } && currentScreen != null && currentScreen != login;
            if (!isUnanswered || value is MsgDialog { isLoss: true })
            {
                show(ref field, value ?? takeBack());
            }
        }
    }

    /// <summary>The connection is lost, and the player hasn't answered the notice of it yet.</summary>
    public static bool isLost => currentDialog is MsgDialog { isLoss: true };

    public static MainDialog? subDialog
    {
        get;
        set => show(ref field, value);
    }

    public static Menu2 menu2 = null!;
    public static T t = null!;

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
    public static MainScreen? story, createChar, listIp, fullMiniMap;
    public static Info_Other_Player? info_other_player;
    public static Clan_Screen? clan;
    public static Buy_Sell_Screen? buy_sell;
    public static MapBackGround? mapBack;
    public static TabScreenNew? shopNpc, foodPet;

    public static LoadMap loadmap = null!;
    public static MiniMap minimap = null!;

    public static int w, h, hw, hh;
    public const int hCommand = 25, hText = 14, wCommand = 40;
    public static bool isSmallScreen;
    public static bool lowGraphic;

    /// <summary>The app store package that the server is told; a desktop has none.</summary>
    public const string stringPackageName = "";
    /// <summary>Versions of the downloaded data, -1 when there is none.</summary>
    public static sbyte IndexRes;
    public static short IndexCharPar;

    public static sbyte IndexServer;
    /// <summary>Rows of label and host. An empty host is the default game server.</summary>
    public static string[][] listServer = [];
    public static int[] portServer = [];
    public static sbyte[] langServer = [];
    public static bool isVN_Eng;
    public static string linkIP = "";
    public static int naptien;
    public static long timenextLogin, countLogin;

    public static int gameTick;
    public static long timeNow;
    /// <summary>While above 0 the whole screen is black.</summary>
    public static int hLoad;
    public static long countTips;

    public static void initStatics()
    {
        currentScreen = null;
        currentDialog = subDialog = null;
        menu2 = new Menu2();
        t = new T();
        MainScreen.cameraMain = new Camera();
        MainScreen.cameraSub = new Camera();
        game = null;
        story = createChar = listIp = fullMiniMap = null;
        info_other_player = null;
        clan = null;
        buy_sell = null;
        mapBack = null;
        shopNpc = foodPet = null;
        loadmap = null!;

        isSmallScreen = lowGraphic = false;
        isVN_Eng = true;
        linkIP = "";
        IndexRes = -1;
        IndexCharPar = -1;
        IndexServer = 0;
        listServer = [["Vardeen", ""]];
        portServer = [19129];
        langServer = [0];
        naptien = 0;
        timenextLogin = countLogin = 0;

        gameTick = hLoad = 0;
        timeNow = countTips = 0;
        resetInput();
    }

    private static void getSize()
    {
        w = AppCanvas.wMain;
        h = AppCanvas.hMain;
        hw = w / 2;
        hh = h / 2;
        isSmallScreen = w < 200 || h < 200;
        LoginScreen.setInfoLogin();
    }

    /// <summary>Gives a painter back its clean state.</summary>
    public static void resetTrans(mGraphics g)
    {
        g.translate(-g.getTranslateX(), -g.getTranslateY());
        g.setClip(-200, -200, w + 400, h + 400);
    }

    /// <summary>Screens over which notices are shown.</summary>
    public static bool setShowEvent() => currentScreen is { } screen
        && (screen == game || screen == AllInfo || screen == shopNpc || screen == foodPet || screen == worldmap || screen == buy_sell
            || screen == info_other_player || screen == mevent || screen == clan || screen == fullMiniMap
            || screen is List_Server or BlackMarketScreen);

    /// <summary>Opens a connection unless there is one. False when the server's address is none, which the player is told.</summary>
    public static bool connect()
    {
        if (Session_ME.gI().isConnected())
        {
            return true;
        }

        var host = listServer[IndexServer][1];
        if (ServerAddress.parse(host) == null)
        {
            start_Ok_Dialog(T.wrongServer + ServerAddress.of(host));
            return false;
        }

        var port = IndexServer == 1 && IndoServer.isIndoSv ? 19130 : portServer[IndexServer];
        Session_ME.gI().connect(host, port);
        return true;
    }

    /// <summary>Has every screen take its captions from the language now installed.</summary>
    public static void loadCaptionCmd()
    {
        login.setCaptionCmd();
        GameScreen.gI().setCaptionCmd();
        msgchat.setCaptionCmd();
    }
}
