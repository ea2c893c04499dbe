namespace Vardeen.Entry;

/// <summary>The way back into the game after a lost connection, with the saved login.</summary>
public static class Relogin
{
    /// <summary>Logs in again, and tries once more later when that can't be sent.</summary>
    public static void start()
    {
        GlobalLogicHandler.arm();
        if (GameCanvas.currentScreen?.isGameScr() != true || SelectCharScreen.isSelectOk)
        {
            // The world and its windows end with the login that they belonged to.
            if (GameCanvas.currentScreen != GameCanvas.login && GameCanvas.currentScreen != GameCanvas.load)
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

        LoginScreen.request(SelectCharScreen.IDCHAR, LoadMap.Area);
        return true;
    }
}
