namespace Vardeen.Ui;

// What the buttons of every message do, and the way back after a lost connection.
public sealed partial class MsgDialog
{
    private const int CmdClose = -1, CmdAgain = 0, CmdExit = 6, CmdStopRelogin = 7, CmdVolume = 11, CmdOpenLink = 12, CmdLogout = 16;
    private const int WaitingSteps = 1200;
    private const int ReloginMillis = 30000;
    private const string SavedLogin = "user_pass";
    private const int WorldTexts = 61;

    /// <summary>A relogin has sent the login; character selection goes on by itself.</summary>
    public static bool isAutologin;

    public override void commandTab(int index, int subIndex)
    {
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
        switch (index)
        {
            case CmdAgain:
                loginAgain();
                stopRelogin();
                break;
            case CmdExit:
                GameScreen.player?.resetPlayer();
                GameCanvas.login.Show();
                stopRelogin();
                break;
            case CmdClose or CmdStopRelogin:
                closeDialog();
                stopRelogin();
                break;
            case CmdVolume:
                setMusic();
                closeDialog();
                break;
            case CmdLogout:
                logout();
                break;
            default:
                closeDialog();
                break;
        }
    }

    public override void commandPointer(int index, int subIndex)
    {
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
        switch (index)
        {
            case CmdClose:
                closeDialog();
                break;
            case CmdOpenLink when link.Length > 0:
                AppMidlet.openUrl(link);
                break;
        }
    }

    /// <summary>Logs in again with the saved login, and tries once more later when that can't be sent.</summary>
    public static void relogin()
    {
        GlobalLogicHandler.isDisConect = true;
        GlobalLogicHandler.timeReconnect = mSystem.currentTimeMillis() + ReloginMillis;
        var isInGame = GameCanvas.currentScreen?.isGameScr() == true;
        if (!isInGame || SelectCharScreen.isSelectOk)
        {
            if (isInGame)
            {
                GameCanvas.login.Show();
            }
            isAutologin = sendSavedLogin();
        }
        GameCanvas.start_Wait_Dialog(T.dangdangnhap, new iCommand(T.close, CmdStopRelogin));
        GameCanvas.countLogin = mSystem.currentTimeMillis();
    }

    private static void loginAgain()
    {
        var screen = GameCanvas.currentScreen;
        if (screen == GameCanvas.login)
        {
            closeDialog();
        }
        else if (screen == GameCanvas.load)
        {
            GameCanvas.login.Show();
        }
        else if (SelectCharScreen.isSelectOk)
        {
            GameCanvas.login.Show();
            sendSavedLogin();
        }
    }

    // Without a saved login the player is left at the login screen.
    private static bool sendSavedLogin()
    {
        if (CRes.loadRMS(SavedLogin) == null)
        {
            GameCanvas.login.Show();
            return false;
        }
        LoginScreen.loadUser_Pass();
        GameCanvas.connect();
        GlobalService.gI().login(LoginScreen.username, LoginScreen.password, GameMidlet.version, "0", "0", "0", SelectCharScreen.IDCHAR, LoadMap.Area);
        GameScreen.player?.resetPlayer();
        if (WorldMapScreen.namePos == null || TabQuest.nameItemQuest == null)
        {
            GlobalService.gI().send_cmd_server(WorldTexts);
        }
        return true;
    }

    private static void stopRelogin()
    {
        GlobalLogicHandler.disarm();
        GlobalLogicHandler.isMelogin = false;
        isAutologin = false;
    }

    private static void logout()
    {
        closeDialog();
        GameScreen.player?.resetAction();
        Session_ME.gI().close();
        GameCanvas.login.Show();
        GameScreen.player = new Player(0, 0, "unname", 0, 0);
        SelectCharScreen.reSelect = SelectCharScreen.Canselect = false;
    }

    // The server hasn't answered for too long.
    private static void endWaiting()
    {
        var screen = GameCanvas.currentScreen;
        if (Session_ME.gI().isConnected() && screen != GameCanvas.login && screen != GameCanvas.load)
        {
            GameCanvas.start_Ok_Dialog(T.thulai);
            return;
        }
        var commands = new mVector<iCommand>("MsgDialog time-out");
        if (SelectCharScreen.isSelectOk && screen != GameCanvas.login)
        {
            commands.addElement(new iCommand(T.again, CmdAgain));
        }
        commands.addElement(new iCommand(T.exit, CmdExit));
        GameCanvas.start_Select_Dialog(T.disconnect, commands);
        GlobalLogicHandler.isDisConect = true;
        GlobalLogicHandler.timeReconnect = mSystem.currentTimeMillis() + ReloginMillis;
    }
}
