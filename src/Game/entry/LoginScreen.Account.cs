namespace Vardeen.Entry;

// The account that the player logs in with, and what is kept of it on this machine.
public partial class LoginScreen
{
    private const string ServerMadeName = "vardenauto";
    private const int NewLogin = -1, AnyArea = 255;

    public static TField tfusername = null!, tfpassword = null!;

    /// <summary>The account of the last login, or the one that the server has handed over since. Every new login sends it.</summary>
    public static string username = "", password = "";

    /// <summary>Name of the last account that the server has made by itself.</summary>
    public static string? userSv;

    /// <summary>The saved account is still to be used by itself, once a run.</summary>
    public static bool isAutoLogin;

    /// <summary>The account was made by the server; its name means nothing to the player.</summary>
    private static bool isServerMade => username.StartsWith(ServerMadeName, StringComparison.Ordinal);

    /// <summary>Reads the saved account. The fields show it, unless the server has made it.</summary>
    public static void loadUser_Pass()
    {
        if (readSaved())
        {
            tfusername.setText(isServerMade ? "" : username);
            tfpassword.setText(isServerMade ? "" : password);
        }
    }

    /// <summary>Goes back from an account that was only tried to the saved one. What is typed stays.</summary>
    public static bool readSaved()
    {
        if (CRes.loadRMS(RecordNames.SavedLogin) is not { } saved)
        {
            return false;
        }

        var r = new DataInputStream(saved);
        var (name, pass) = (r.readUTF(), r.readUTF());
        if (r.hasError)
        {
            return false;
        }

        (username, password) = (name, pass);
        return true;
    }

    /// <summary>Keeps the account of the last login on this machine.</summary>
    public static void saveUser_Pass()
    {
        if (username == "")
        {
            return;
        }

        var w = new DataOutputStream();
        w.writeUTF(username);
        w.writeUTF(password);
        CRes.saveRMS(RecordNames.SavedLogin, w.toByteArray() ?? []);
    }

    /// <summary>Remembers the server that the saved account belongs to.</summary>
    public static void saveIndexServer()
    {
        var w = new DataOutputStream();
        w.writeByte(GameCanvas.IndexServer);
        CRes.saveRMS(RecordNames.Server, w.toByteArray() ?? []);
    }

    public static void saveversionGame()
    {
        var w = new DataOutputStream();
        w.writeUTF(GameMidlet.version);
        CRes.saveRMS(RecordNames.Version, w.toByteArray() ?? []);
    }

    /// <summary>Deletes the records that another client version has left.</summary>
    public static void loadVersionGame()
    {
        if (CRes.loadRMS(RecordNames.Version) is { } saved && new DataInputStream(saved).readUTF() != GameMidlet.version)
        {
            Rms.deleteAllRecord();
        }
    }

    /// <summary>Logs in again with the saved account, if it belongs to that server.</summary>
    public void checkLoginAgain(int indexSv)
    {
        if (CRes.loadRMS(RecordNames.Server) is [var server, ..] && server != indexSv)
        {
            return;
        }

        loginSaved();
    }

    public static void login(string name, string pass)
    {
        if (EntrySettings.switchUser != "" && EntrySettings.switchPassword != ""
            && tfusername.text == EntrySettings.switchUser && tfpassword.text == EntrySettings.switchPassword)
        {
            GameCanvas.linkIP = EntrySettings.WebSite;
            GameCanvas.start_Ok_Dialog("Da doi ip thanh cong");
            return;
        }

        (username, password) = (name, pass);
        if (!GameCanvas.connect())
        {
            return;
        }

        request(NewLogin, AnyArea);
    }

    /// <summary>Sends the login; a way back names the character and the area that the player comes from.</summary>
    internal static void request(int character, int area)
    {
        Lifetimes.endLogin();
        GlobalService.gI().login(username, password, GameMidlet.version, "0", "0", "0", character, area);
        if (WorldMapScreen.namePos == null || TabQuest.nameItemQuest == null)
        {
            GlobalService.gI().send_cmd_server(Cmd_Message.NAME_SERVER);
        }
    }

    private void loginSaved()
    {
        if (CRes.loadRMS(RecordNames.SavedLogin) == null)
        {
            return;
        }

        loadUser_Pass();
        setScreen();
        if (username != "")
        {
            login(username, password);
        }
    }

    private void register()
    {
        string name = tfusername.text, pass = tfpassword.text;
        if (section == LOGIN)
        {
            // The large button of a new player comes here too: the form is where to type.
            section = USER_INFO;
            isForNewcomer = true;
            setScreen();
        }
        else if (name == "" || pass == "")
        {
            GameCanvas.start_Ok_Dialog("Vui lòng nhập tài khoản và mật khẩu!");
        }
        else if (name.Length < ShortestName)
        {
            GameCanvas.start_Ok_Dialog("Tài khoản phải dài hơn 5 ký tự!");
        }
        else if (GameCanvas.connect())
        {
            // Whoever waits for an answer is told of a lost connection again.
            Main.isExit = false;
            GameCanvas.start_Wait_Dialog("Đang gửi yêu cầu đăng ký lên máy chủ...", new iCommand(T.close, MsgDialog.CmdLeave));
            GlobalService.gI().Register(name, pass);
        }
    }
}
