namespace Vardeen.Entry;

/// <summary>The account's characters on their floating islands; the chosen one strikes, runs and enters the world.</summary>
public class SelectCharScreen : MainScreen
{
    public const int Places = 3;

    private const int StepsToRun = 18;
    private const int CmdExit = 1;
    private const int TapAbove = 65, TapWidth = 50, TapHeight = 90;
    private const int HairAbove = 5;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    public static readonly mVector<Other_Players> VecSelectChar = new("SelectCharScreen VecSelectChar");

    /// <summary>The chosen character, -1 before the first choice.</summary>
    public static int IDCHAR = -1;

    /// <summary>Whose character that is: another account or server may have one with the same number.</summary>
    private static (sbyte server, string name) owner;

    /// <summary>The chosen character has entered the world.</summary>
    public static bool isSelectOk;

    /// <summary>The server lets the character in after a wait: choose it again, which hasn't begun while Canselect is set.</summary>
    public static bool reSelect, Canselect;

    private readonly Point[] mShadow = [new(), new(), new()];
    private readonly iCommand cmdExit;
    private readonly string[] levels = new string[Places];

    private int selectChar;
    private bool isSelect, isSend;

    // The choice is marked once the keys have moved it.
    private bool isChosenByKeys;

    // Steps since the choice, 0 for none.
    private int timeSelect;
    private Other_Players? objSelect;

    public static void initStatics()
    {
        VecSelectChar.removeAllElements();
        IDCHAR = -1;
        owner = default;
        isSelectOk = reSelect = Canselect = false;
    }

    private static (sbyte server, string name) account => (GameCanvas.IndexServer, LoginScreen.username);

    /// <summary>The login that is about to be sent is that of the last character's account.</summary>
    internal static bool isSameAccount => owner == account;

    public SelectCharScreen()
    {
        cmdExit = left = new iCommand("", CmdExit);
        refreshLayout();
    }

    public override void Show()
    {
        mSound.stopSoundAll();
        mSound.playMus(LoginScreen.MusicRandom, mSound.volumeMusic, true);
        objSelect = null;
        timeSelect = 0;
        isSelect = isSend = isChosenByKeys = false;
        Player.isNewPlayer = false;
        GameScreen.Vecplayers.removeAllElements();
        base.Show();
        isSelectOk = false;
        GameScreen.infoGame.setNameServer(serverName());
        GameCanvas.countLogin = 0;
    }

    /// <summary>Takes the characters that the server has listed.</summary>
    public void setPosPaint(mVector<Other_Players>? vList)
    {
        VecSelectChar.removeAllElements();
        // The keys begin at the character of last time, or at the first: this may be another account.
        selectChar = 0;
        for (var i = 0; i < Math.Min(vList?.size() ?? 0, Places); i++)
        {
            var character = vList!.elementAt(i)!;
            VecSelectChar.addElement(character);
            levels[i] = T.level + character.Lv;
            selectChar = character.ID == IDCHAR ? i : selectChar;
        }

        refreshLayout();
    }

    public override void update()
    {
        GameScreen.infoGame.updateInfoChar();
        if (GameCanvas.isLost)
        {
            // Nobody would hear of the choice, and the loading screen would wait for ever.
            return;
        }

        if (timeSelect > 0 && ++timeSelect == StepsToRun && objSelect != null)
        {
            objSelect.Action = MainObject.AC_MOVE;
            objSelect.f = 0;
        }

        if (MsgDialog.isAutologin && chooseAgain())
        {
            send();
            return;
        }

        foreach (var character in VecSelectChar)
        {
            animate(character);
            if (isSelect && !isSend && character.Action == MainObject.AC_MOVE)
            {
                send();
                Relogin.stop();
            }
        }

        BackGround.updateSky();
        if (reSelect && Canselect && chooseAgain())
        {
            doSelect();
            Canselect = false;
        }
    }

    public override void updatePointer()
    {
        if (reSelect)
        {
            return;
        }

        for (var i = 0; i < Places && !isSelect; i++)
        {
            if (GameCanvas.takeTap(mShadow[i].x - TapWidth / 2, mShadow[i].y - TapAbove, TapWidth, TapHeight))
            {
                selectChar = i;
                doSelect();
            }
        }

        base.updatePointer();
    }

    public override void updatekey()
    {
        if (reSelect || isSelect)
        {
            return;
        }

        var by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        if (by != 0)
        {
            isChosenByKeys = true;
            selectChar = resetSelect(selectChar + by, Places - 1, true);
        }
        else if (ListKeys.confirm())
        {
            doSelect();
            return;
        }

        base.updatekey();
    }

    public override void commandTab(int index, int subIndex)
    {
        if (index == CmdExit)
        {
            leave();
        }
    }

    public override void keyBack() => cmdExit.perform();

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        if (reSelect)
        {
            LoadMapScreen.paintWaiting(g);
            return;
        }

        BackGround.paint(g);
        g.drawImage(LoginScreen.logo, GameCanvas.hw, GameCanvas.hh - 70, Centred, mGraphics.isFalse);
        BackGround.paint_CloudOnLogo(g);
        GameScreen.infoGame.paintNameServer(g, serverName());
        BackGround.paint_FloatingPlatform(g);
        BackGround.paint_StaticCloud(g);
        for (var i = 0; i < Places; i++)
        {
            paintPlace(g, i);
        }

        LoginScreen.paintAgeNotice(g);
        LoginScreen.paintHotLine(g, 0);
        base.paint(g);
    }

    /// <summary>One step of a character that is only shown: it stands, runs on the spot or strikes, and blinks.</summary>
    internal static void animate(Character character)
    {
        if (character.Action == MainObject.AC_MOVE)
        {
            character.f = (character.f + 1) % character.A_Move.Length;
            character.frame = character.A_Move[character.f];
        }
        else
        {
            character.updateActionPerson();
        }

        character.figure.updateEye();
    }

    internal static void strike(Other_Players character, int pattern)
    {
        character.beginFire();
        character.casting.PlashNow.setPlash(pattern);
    }

    /// <summary>Back to the login screen, without a connection.</summary>
    internal static void leave()
    {
        Main.isExit = true;
        Main.exit2();
    }

    private static string serverName() => GameCanvas.listServer[GameCanvas.IndexServer][0];

    private void refreshLayout()
    {
        for (var i = 0; i < Places; i++)
        {
            mShadow[i].x = GameCanvas.hw - 80 + 80 * i;
            mShadow[i].y = GameCanvas.h - 60 - 25 * (i % 2);
            if (VecSelectChar.elementAt(i) is { } character)
            {
                (character.x, character.y) = (mShadow[i].x, mShadow[i].y);
            }
        }

        var back = PaintInfoGameScreen.fraBack;
        cmdExit.setPos((back?.frameWidth ?? 0) / 2, GameCanvas.h - (back?.frameHeight ?? 0) / 2, back, cmdExit.caption);
    }

    private void doSelect()
    {
        objSelect = VecSelectChar.elementAt(selectChar);
        if (objSelect == null)
        {
            mSound.playSound(mSound.SOUND_EFF_CLICK, mSound.volumeSound);
            var creation = new CreateChar();
            GameCanvas.createChar = creation;
            creation.Show();
            return;
        }

        isSelect = true;
        timeSelect = 1;
        strike(objSelect, objSelect.clazz == MainObject.XATHU ? SplashSkill.PLASH_SUNG_MIN_6 : SplashSkill.PLASH_MIN_6);
        objSelect.Direction = MainObject.DIR_DOWN;
        var isShot = objSelect.clazz is MainObject.PHAPSU or MainObject.XATHU;
        mSound.playSound(isShot ? mSound.SOUND_PS_LV5 : mSound.SOUND_KIEM_LV4, mSound.volumeSound);
    }

    /// <summary>Finds the character that was in the world before. Without it the player chooses by hand.</summary>
    private bool chooseAgain()
    {
        for (var i = 0; i < VecSelectChar.size(); i++)
        {
            if (VecSelectChar.elementAt(i)!.ID == IDCHAR)
            {
                selectChar = i;
                return true;
            }
        }

        reSelect = Canselect = MsgDialog.isAutologin = false;
        return false;
    }

    private void send()
    {
        isSend = true;
        MainRMS.isLoadShowAuto = true;
        MainRMS.showAuto = null;
        var chosen = VecSelectChar.elementAt(selectChar)!.ID;
        if (chosen != IDCHAR)
        {
            Lifetimes.endCharacter();
        }

        Player.takeUpAuto(isByItself: reSelect || MsgDialog.isAutologin);
        IDCHAR = chosen;
        owner = account;
        // It is asked for below; the answer for the last character says nothing about this one.
        MainRMS.isLoadBegin = false;
        GlobalService.gI().select_char(0, IDCHAR);
        LoadMapScreen.isNextMap = false;
        GameCanvas.load.Show();
        GameScreen.help.Step = -1;
        // Only this character's own record tells whether it has still to hear the story.
        MainRMS.isLoadBegin = false;
        MainRMS.request(KeptRecords.BEGIN_GAME);
        MainRMS.request(KeptRecords.HELP);
        reSelect = MsgDialog.isAutologin = false;
    }

    private void paintPlace(mGraphics g, int place)
    {
        if (VecSelectChar.elementAt(place) is not { } character)
        {
            paintName(g, T.createChar, mShadow[place].x, mShadow[place].y);
            paintChoice(g, place, mShadow[place].y);
            return;
        }

        character.paintPlayer(g, -1);
        var head = character.y - character.hOne - HairAbove;
        FontBorderColor(g, levels[place], character.x, head - 10, mFont.CENTER, MainTabNew.COLOR_YELLOW);
        paintName(g, character.name, character.x, head);
        var hasClan = character.myClan is { } clan && ObjectData.getImageIconClan(clan.IdIcon).img != null;
        paintChoice(g, place, hasClan ? head - 18 : head - 10);
        if (hasClan)
        {
            character.label.clan.paintIconClan(g, character.x, head - 32, 2);
        }
    }

    private void paintChoice(mGraphics g, int place, int y)
    {
        if (isChosenByKeys && !isSelect && place == selectChar)
        {
            g.drawRegion(imgSelect, 0, 0, 12, 16, mGraphics.TRANS_NONE, mShadow[place].x, y - 35 + GameCanvas.gameTick % 5, Centred, mGraphics.isFalse);
        }
    }

    private static void paintName(mGraphics g, string name, int x, int y) =>
        FontBorderColor(g, name, x, y - 24, mFont.CENTER, MainTabNew.COLOR_WHITE);
}
