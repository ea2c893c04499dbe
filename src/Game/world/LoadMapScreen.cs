namespace Vardeen.World;

/// <summary>Stands between two maps until everything that the next one needs has come. It also counts down to a new login.</summary>
public class LoadMapScreen : MainScreen
{
    private const int StallMillis = 181_000, SavingMillis = 46_000, LoginMillis = 16_000;
    private const int MostUnsaved = 6;
    private const int LoginFailedCommand = 16;

    /// <summary>The music of each map; later maps have the first one.</summary>
    private static readonly byte[] mMusic =
    [
        2, 0, 3, 2, 3, 2, 6, 2, 2, 2,
        6, 5, 5, 5, 6, 4, 4, 3, 6, 8,
        8, 8, 8, 8, 8, 4, 4, 4, 6, 3,
        3, 3, 6, 1, 1, 1, 5, 5, 5, 5,
        5, 5, 8, 8, 8, 8, 5, 6, 5, 5,
        5, 2, 5,
    ];

    /// <summary>The new map's description has been applied.</summary>
    public static bool isNextMap;

    /// <summary>The skills of the character are known.</summary>
    public bool isLoadSkill;

    /// <summary>The character comes by teleport.</summary>
    public bool isTele;

    /// <summary>The tutorial has been read and waits to be set up.</summary>
    public bool isLoadHelp;

    /// <summary>When the screen was shown.</summary>
    public long time;

    /// <summary>Seconds to the next login, 0 for none.</summary>
    public long timeWait;

    private AmountText countdown;
    private long timeShown;

    public static void initStatics() => isNextMap = false;

    public override void Show()
    {
        base.Show();
        time = GameCanvas.timeNow;
        timeShown = mSystem.currentTimeMillis();
        timeWait = 0;
        // Only a wait that the server has asked for can be left: nothing is under way then.
        center = GameCanvas.timenextLogin > 0 ? new iCommand(T.close, static () => Relogin.leave()) : null;
        PaintInfoGameScreen.timeChange = 0;
    }

    public override void update()
    {
        if (GameCanvas.timeNow - time >= StallMillis && GameCanvas.currentDialog != null && !GameCanvas.isLost)
        {
            GlobalLogicHandler.isDisconnect = true;
        }

        if (isReady())
        {
            enter();
        }

        countDownToLogin();
        giveUpLogin();
        if (GameCanvas.currentScreen == this && GameCanvas.timenextLogin == 0)
        {
            GlobalLogicHandler.noticeSilence(timeShown);
        }
    }

    public override void keyBack() => center?.perform();

    public override void paint(mGraphics g)
    {
        paintWaiting(g);
        if (timeWait > 0)
        {
            var below = GameCanvas.hh + (LoginScreen.logo?.image?.getHeight() ?? 0) / 2;
            mFont.tahoma_7_white.drawString(g, countdown.of(timeWait), GameCanvas.hw, below - 15, mFont.CENTER, mGraphics.isFalse);
            mFont.tahoma_7_white.drawString(g, T.pleaseWait, GameCanvas.hw, below + 5, mFont.CENTER, mGraphics.isFalse);
        }

        base.paint(g);
    }

    /// <summary>The logo in the dark, over a turning wheel.</summary>
    internal static void paintWaiting(mGraphics g)
    {
        const int centred = mGraphics.HCENTER | mGraphics.VCENTER;
        GameCanvas.resetTrans(g);
        fill(0, 0, GameCanvas.w, GameCanvas.h, 0, g);
        var below = GameCanvas.hh + (LoginScreen.logo?.image?.getHeight() ?? 0) / 2;
        g.drawImage(LoginScreen.logo, GameCanvas.hw, GameCanvas.hh - 16, centred, mGraphics.isFalse);
        paintLoading(g, GameCanvas.hw, below - 9, centred, mGraphics.isFalse);
    }

    private bool isReady() => isNextMap && isLoadSkill && MainRMS.isLoadBegin
        && (SaveImageRMS.vecSaveImage.size() < MostUnsaved || GameCanvas.timeNow - time >= SavingMillis);

    private void enter()
    {
        var help = GameScreen.help;
        SkillSheets.load();

        // Only a new character's first map has a story before it.
        if (!SelectCharScreen.isSelectOk && help.waitsFor(Exercise.HearStory))
        {
            var story = new StoryScreen();
            GameCanvas.story = story;
            story.setContent();
            story.Show();
        }
        else
        {
            showWorld(help);
        }

        if (isLoadHelp)
        {
            help.setNext();
            isLoadHelp = false;
        }

        SelectCharScreen.isSelectOk = true;
        GlobalService.gI().Ok_Change_Map();
        GlobalService.gI().send_cmd_server(Cmd_Message.PLAYER_SUCKHOE);
        PlayMusicLang();
    }

    /// <summary>Starts the music of the current map.</summary>
    public static void PlayMusicLang()
    {
        var map = GameCanvas.loadmap.idMap;
        mSound.stopSoundAll();
        mSound.playMus((uint)map < (uint)mMusic.Length ? mMusic[map] : 0, mSound.volumeMusic, true);
    }

    private void showWorld(MainHelp help)
    {
        var player = GameScreen.player;
        player.resetMove();
        player.posTransRoad = null;
        player.resetAction();
        player.dropAnchor();
        GameScreen.gI().Show();
        GameScreen.gI().checkRemoveImage();
        MainRMS.tellAuto();
        GameCanvas.hLoad = GameCanvas.h / 4 * 3;
        PaintInfoGameScreen.setNameMap();
        if (isTele)
        {
            GameScreen.addEffectKill(EffectSkill.EFF_TELEPORT, player.ID, player.typeObject, player.ID, player.typeObject, 0, player.hp);
            player.statuses.isTanHinh = true;
        }

        // A level that was gained elsewhere is told of here.
        if (GameCanvas.loadmap.idMap == 0 && !MainHelp.isEnglish && player.Lv > 1)
        {
            help.follow(Exercise.GainLevel);
        }
    }

    private void countDownToLogin()
    {
        if (GameCanvas.timenextLogin < 1)
        {
            return;
        }

        var left = GameCanvas.timenextLogin - mSystem.currentTimeMillis();
        if (left > 0)
        {
            timeWait = left / 1000;
            return;
        }

        timeWait = GameCanvas.timenextLogin = 0;
        center = null;
        if (LoginScreen.username != "")
        {
            LoginScreen.login(LoginScreen.username, LoginScreen.password);
        }
        else
        {
            GameCanvas.login.checkLoginAgain(GameCanvas.IndexServer);
            if (LoginScreen.username == "")
            {
                // Who was only registering has nothing to log in with.
                Relogin.leave();
                return;
            }
        }

        SelectCharScreen.reSelect = SelectCharScreen.Canselect = true;
    }

    private static void giveUpLogin()
    {
        if (GameCanvas.countLogin >= 1 && mSystem.currentTimeMillis() - GameCanvas.countLogin >= LoginMillis)
        {
            GameCanvas.countLogin = 0;
            GameCanvas.start_Wait_Dialog(T.Logifail, new iCommand(T.close, LoginFailedCommand));
        }
    }
}
