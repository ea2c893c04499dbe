namespace Vardeen.Shell;

public partial class GameCanvas
{
    /// <summary>Starts the game proper. Most steps need what the steps before them made.</summary>
    public GameCanvas()
    {
        getSize();
        mFont.loadmFont();
        chooseServer();
        readRecords();
        CreateImageStatic.LoadImage();
        loadmap = new LoadMap();
        minimap = new MiniMap();
        GameScreen.player = Player.nobody();
        createScreens();
        logo = new LogoScreen();
        logo.Show();
        mSound.init();
        StoryScreen.setTypeStory();
    }

    /// <summary>Begins with the server of last time, in its language, unless another edition has been played since.</summary>
    private static void chooseServer()
    {
        IndexServer = CRes.loadRMS(RecordNames.Server) is [var row, ..] ? row : (sbyte)0;
        IndoServer.setLinkIp();
        Usa_Server.setLinkIp();
        if (IndexServer < 0 || IndexServer >= listServer.Length)
        {
            IndexServer = 0;
        }
    }

    private static void createScreens()
    {
        login = new LoginScreen();
        load = new LoadMapScreen();
        worldmap = new WorldMapScreen();
        readMessenge = new ReadMessenge();
        maintab = MainTabNew.gI();
        selectChar = new SelectCharScreen();
        remakeScreens();
    }

    /// <summary>The screens and windows of the world begin anew with each login, in the language of its server.</summary>
    internal static void remakeScreens()
    {
        menu2 = new Menu2();
        game = new GameScreen();
        AllInfo = new TabScreenNew();
        msgchat = new MsgChat();
        mevent = new EventScreen();
        fullMiniMap = null;
        info_other_player = null;
        clan = null;
        buy_sell = null;
        shopNpc = foodPet = null;
    }

    private static void readRecords()
    {
        lowGraphic = CRes.loadRMS(RecordNames.LowGraphic) is [1, ..];
        if (CRes.loadRMS(RecordNames.PictureVersion) is [var resources, ..])
        {
            IndexRes = resources;
        }

        if (CRes.loadRMS(RecordNames.PartVersion) is [var high, var low, ..])
        {
            IndexCharPar = (short)(high << 8 | (byte)low);
        }

        MsgDialog.loadMusic();
        // Before there is sound, so that no tune begins over the logo.
        MsgDialog.setMusic();
    }
}
