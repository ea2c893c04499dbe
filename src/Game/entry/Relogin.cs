namespace Vardeen.Entry;

/// <summary>The end of a visit to a server, and the way back into the game with the last login.</summary>
public static class Relogin
{
    /// <summary>
    /// Ends the visit, whoever wants it: nothing of it is waited for any more, and the player is at the login, where the
    /// reason stands if there is one.
    /// </summary>
    public static void leave(string? reason = null)
    {
        stop();
        GlobalLogicHandler.isDisconnect = false;
        Session_ME.gI().close();
        Lifetimes.endLogin();
        if (GameCanvas.currentScreen != GameCanvas.login)
        {
            GameCanvas.login.Show();
        }

        GameCanvas.end_Dialog();
        if (reason != null)
        {
            GameCanvas.start_Ok_Dialog(reason);
        }
    }

    /// <summary>Logs in again, and lets the last character go on by itself.</summary>
    public static void start()
    {
        if (!hasLogin())
        {
            // The notice of the loss stays.
            GlobalLogicHandler.disarm();
            return;
        }

        leave();
        if (sendLogin())
        {
            MsgDialog.isAutologin = true;
            GameCanvas.start_Wait_Dialog(T.dangdangnhap, new iCommand(T.close, MsgDialog.CmdLeave));
        }
    }

    /// <summary>The player asks for it, and chooses who goes on.</summary>
    public static void again()
    {
        leave();
        if (hasLogin())
        {
            sendLogin();
        }
    }

    /// <summary>The server wants to be asked again later. The map-loading screen counts down to that.</summary>
    public static void postpone(int seconds)
    {
        stop();
        Session_ME.gI().close();
        Lifetimes.endLogin();
        GameCanvas.timenextLogin = mSystem.currentTimeMillis() + seconds * 1000L;
        GameCanvas.load.Show();
    }

    /// <summary>Nothing goes on by itself any more, neither a countdown nor a choice.</summary>
    public static void stop()
    {
        GlobalLogicHandler.disarm();
        GameCanvas.timenextLogin = GameCanvas.countLogin = 0;
        GlobalLogicHandler.isMelogin = false;
        MsgDialog.isAutologin = SelectCharScreen.reSelect = SelectCharScreen.Canselect = false;
    }

    // Whoever only wanted to register has none.
    private static bool hasLogin() => LoginScreen.username != "" || LoginScreen.readSaved();

    private static bool sendLogin()
    {
        if (!GameCanvas.connect())
        {
            return false;
        }

        LoginScreen.request(SelectCharScreen.IDCHAR, LoadMap.Area);
        return true;
    }
}
