/*
 * Holds the state of the login screen and decides which commands it offers. Whoever changes
 * section must call setScreen afterwards, which sets the soft keys, the focus and, for LOGIN, the
 * captions. Which centre command LOGIN gets depends on the name in the field and on whether the
 * server made the current account. The text fields are static and initStatics has to create them
 * before the constructor runs, since its layOut writes to them.
 */
namespace Vardeen.Entry;

/// <summary>The way in: play on with the known account, log in with another, register, or choose a server.</summary>
public partial class LoginScreen : MainScreen
{
    private const int LOGIN = 0, USER_INFO = 1;
    /// <summary>
    /// The first four ids are answered in commandTab, the last three in commandPointer; those three
    /// belong to the commands built with this screen as their target.
    /// </summary>
    private const int CmdLogin = 0, CmdRegister = 1, CmdOk = 2, CmdPlay = 4, CmdAccount = 5, CmdServer = 6, CmdForgotten = 7;
    private const int NameField = 0, PasswordField = 1, OkButton = 2, RegisterButton = 3, FormPlaces = 4;
    private const int ShortestName = 6;
    private const int LongestShownName = 13, ShownPart = 12;
    private const int hitem = 10, Buttons = 3, wBoxText = 160, hBoxText = 25, HelpWidth = 30;

    /// <summary>Layout that the server is told: 1 normal, 2 small, 0 once the item templates have come.</summary>
    public static sbyte indexInfoLogin;
    public static mImage? logo;

    /// <summary>Music of the entry screens, 0 or 1.</summary>
    public static int MusicRandom;
    public static bool isPaintHotLine;

    /// <summary>0 shows the large buttons, 1 the account form; <see cref="setScreen"/> applies it.</summary>
    public int section;

    private readonly iCommand cmdLogin, cmdPlay, cmdQuickPlay, cmdNewPlay, cmdOK, cmdUserAccount, cmdChooseServer, cmdChangePassword;

    // The name that the captions tell.
    private string? shownName;
    private bool isFormShown;

    /// <summary>Opened by somebody without an account: the confirm key registers one.</summary>
    private bool isForNewcomer;

    // Where the keys are in the form: at one of its fields or buttons.
    private int place;

    // The large button that the keys have marked, -1 before they are used.
    private int byKeys = -1;
    private int yLoginBox, wBorder, hBorder;

    /// <summary>
    /// Widths from 316 to 379 count as small too: 320 gives 2, while 380 gives 1 unless
    /// isSmallScreen is set.
    /// </summary>
    public static void setInfoLogin() => indexInfoLogin = (sbyte)(GameCanvas.isSmallScreen || GameCanvas.w is >= 316 and < 380 ? 2 : 1);

    public static void initStatics()
    {
        tfusername = new TField();
        tfpassword = new TField { inputType = TField.INPUT_TYPE_PASSWORD, widthTouch = HelpWidth };
        username = password = "";
        userSv = null;
        isAutoLogin = isPaintHotLine = true;
        indexInfoLogin = 1;
        logo = null;
        MusicRandom = 0;
    }

    public LoginScreen()
    {
        cmdLogin = new iCommand("", CmdLogin);
        cmdPlay = new iCommand("", CmdPlay);
        cmdQuickPlay = new iCommand("", CmdRegister);
        cmdNewPlay = new iCommand("", CmdRegister);
        cmdOK = new iCommand("OK", CmdOk);
        cmdUserAccount = new iCommand("", CmdAccount, this);
        cmdChooseServer = new iCommand("", CmdServer, this);
        cmdChangePassword = new iCommand("", CmdForgotten, this);
        // layOut passes empty captions for the commands other than OK, so the texts are set after
        // it.
        layOut();
        setCaptionCmd();
        isPaintHotLine = !Usa_Server.isUsa_server && !IndoServer.isIndoSv && GameCanvas.langServer[GameCanvas.IndexServer] == 0;
    }

    public override void Show()
    {
        BackGround.init();
        mSound.stopSoundAll();
        MusicRandom = CRes.random(2);
        mSound.playMus(MusicRandom, mSound.volumeMusic, true);
        base.Show();
        section = LOGIN;
        byKeys = -1;
        // A name that the player typed stays; an empty field, or one that holds the server-made
        // name, is filled from the saved account.
        if (tfusername.text == "" || tfusername.text == userSv)
        {
            loadUser_Pass();
        }

        if (isAutoLogin)
        {
            // Cleared first, so that a later Show does not log in by itself again.
            isAutoLogin = false;
            checkLoginAgain(GameCanvas.IndexServer);
        }

        setScreen();
    }

    /// <summary>Gives the soft keys to the section.</summary>
    public void setScreen()
    {
        var isForm = section == USER_INFO;
        // update calls setScreen again when the name changes, so input and mark are dropped only
        // if the section has really changed.
        if (isForm != isFormShown)
        {
            isFormShown = isForm;
            byKeys = -1;
            GameCanvas.dropInput();
        }

        goTo(NameField);
        if (isForm)
        {
            left = cmdNewPlay;
            center = cmdOK;
            return;
        }

        // Comes before the choice of the centre command: the saved account may be server-made, and
        // then cmdPlay is offered instead of cmdQuickPlay.
        if (tfusername.text == "" && !isServerMade)
        {
            readSaved();
        }

        // goTo has just focused the name field, which LOGIN does not show.
        tfusername.setFocus(false);
        isForNewcomer = false;
        left = null;
        // With a name in the field, the login uses the fields; a server-made account plays on with
        // username and password; with neither, the button leads through register to the form.
        center = tfusername.text != "" ? cmdLogin : isServerMade ? cmdPlay : cmdQuickPlay;
        setCmdCap();
    }

    /// <summary>Takes the captions of the language now installed.</summary>
    public void setCaptionCmd()
    {
        tfusername.strnull = T.username;
        tfpassword.strnull = T.password;
        cmdQuickPlay.caption = T.choimoi;
        cmdNewPlay.caption = T.register;
        setCmdCap();
    }

    public override void commandTab(int index, int subIndex)
    {
        switch (index)
        {
            case CmdLogin:
                Relogin.stop();
                login(tfusername.text, tfpassword.text);
                break;
            case CmdRegister:
                register();
                break;
            case CmdOk:
                section = LOGIN;
                setScreen();
                break;
            case CmdPlay:
                Relogin.stop();
                login(username, password);
                break;
        }
    }

    public override void commandPointer(int index, int subIndex)
    {
        switch (index)
        {
            case CmdAccount:
                section = USER_INFO;
                setScreen();
                Relogin.stop();
                break;
            case CmdServer:
                // Built anew each time, as its constructor reads the server list and lays out the
                // rows just once.
                GameCanvas.listIp = new List_Ip_Server_Screen();
                GameCanvas.listIp.Show();
                Relogin.stop();
                break;
            case CmdForgotten:
                GameCanvas.start_Download_Dialog(T.lienhe, EntrySettings.WebSite);
                break;
        }
    }

    private void setCmdCap()
    {
        var name = shownName = tfusername.text;
        cmdChooseServer.caption = T.maychu + ": " + GameCanvas.listServer[GameCanvas.IndexServer][0];
        cmdUserAccount.caption = name != "" || isServerMade ? T.doi_TK_khac : T.daco_TK;
        // The order matters: a long name equal to userSv is not shown at all. Other names of 13
        // letters appear whole, and one of 15 as its first 12 and dots.
        cmdLogin.caption = cmdPlay.caption = name switch
        {
            "" => T.choi_daco_TK,
            { Length: > LongestShownName } when name == userSv => T.choimoi,
            { Length: > LongestShownName } => T.choi_daco_TK + ": " + name[..ShownPart] + "...",
            _ => T.choi_daco_TK + ": " + name,
        };
    }
}
