namespace Vardeen.Entry;

/// <summary>The way back into the game after a lost connection, with the saved login.</summary>
public static class Relogin
{
    private const int WorldTexts = 61;

    /// <summary>Logs in again, and tries once more later when that can't be sent.</summary>
    public static void start()
    {
        GlobalLogicHandler.arm();
        var isInGame = GameCanvas.currentScreen?.isGameScr() == true;
        if (!isInGame || SelectCharScreen.isSelectOk)
        {
            if (isInGame)
            {
                GameCanvas.login.Show();
            }

            MsgDialog.isAutologin = sendSavedLogin();
        }

        GameCanvas.start_Wait_Dialog(T.dangdangnhap, new iCommand(T.close, MsgDialog.CmdStopRelogin));
        GameCanvas.countLogin = mSystem.currentTimeMillis();
    }

    /// <summary>The player asks for it.</summary>
    public static void again()
    {
        var screen = GameCanvas.currentScreen;
        if (screen == GameCanvas.login)
        {
            MainDialog.closeDialog();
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

        stop();
    }

    public static void exit()
    {
        GameScreen.player?.resetPlayer();
        GameCanvas.login.Show();
        stop();
    }

    public static void stop()
    {
        GlobalLogicHandler.disarm();
        GlobalLogicHandler.isMelogin = false;
        MsgDialog.isAutologin = false;
    }

    // Without a saved login the player is left at the login screen.
    private static bool sendSavedLogin()
    {
        if (CRes.loadRMS(RecordNames.SavedLogin) == null)
        {
            GameCanvas.login.Show();
            return false;
        }

        LoginScreen.loadUser_Pass();
        if (!GameCanvas.connect())
        {
            return false;
        }

        GlobalService.gI().login(LoginScreen.username, LoginScreen.password, GameMidlet.version, "0", "0", "0", SelectCharScreen.IDCHAR, LoadMap.Area);
        GameScreen.player?.resetPlayer();
        if (WorldMapScreen.namePos == null || TabQuest.nameItemQuest == null)
        {
            GlobalService.gI().send_cmd_server(WorldTexts);
        }

        return true;
    }
}
