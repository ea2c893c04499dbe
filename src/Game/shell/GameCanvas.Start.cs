namespace Vardeen.Shell;

public partial class GameCanvas
{

    /// <summary>Starts the game proper. Most steps need what the steps before them made.</summary>
    public GameCanvas()
    {
        instance = this;
        device = AppMidlet.DIVICE;
        stringPackageName = "";
        getSize();
        mFont.loadmFont();
        IndoServer.setLinkIp();
        Usa_Server.setLinkIp();
        layOutButtons();
        readRecords();
        CreateImageStatic.LoadImage();
        loadmap = new LoadMap();
        minimap = new MiniMap();
        createScreens();
        logo = new LogoScreen();
        logo.Show();
        mSound.volumeSound = mSound.volumeMusic = 1;
        mSound.init();
        MsgDialog.setMusic();
        StoryScreen.setTypeStory();
    }

    private static void createScreens()
    {
        login = new LoginScreen();
        game = new GameScreen();
        load = new LoadMapScreen();
        worldmap = new WorldMapScreen();
        readMessenge = new ReadMessenge();
        maintab = MainTabNew.gI();
        AllInfo = new TabScreenNew();
        msgchat = new MsgChat();
        selectChar = new SelectCharScreen();
        mevent = new EventScreen();
    }

    private static void layOutButtons()
    {
        isSmallScreen = w < 200 || h < 200;
        if (isSmallScreen && LoginScreen.indexInfoLogin == 1)
        {
            LoginScreen.indexInfoLogin = 2;
        }

        PaintInfoGameScreen.isLevelPoint = false;
        iCommand.wButtonCmd = 80;
        iCommand.hButtonCmd = 30;
        MsgDialog.hPlus = 58;
    }

    private static void readRecords()
    {
        lowGraphic = CRes.loadRMS("isLowDevice") is [1, ..];
        if (CRes.loadRMS("isIndexRes") is [var resources, ..])
        {
            IndexRes = resources;
        }

        if (CRes.loadRMS("isIndexPart") is [var high, var low, ..])
        {
            IndexCharPar = (short)(high << 8 | (byte)low);
        }

        IndexServer = 0;
        MsgDialog.mvalueVolume = CRes.loadRMS("isVolume") is [var music, var sound, ..] ? [music, sound] : [0, 0];
    }
}
