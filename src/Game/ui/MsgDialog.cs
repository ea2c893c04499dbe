namespace Vardeen.Ui;

/// <summary>
/// Every short message, question, waiting notice and small panel. Made anew for each use.
/// It has the buttons and what they do; what stands between them is a panel, a class for each kind.
/// </summary>
public sealed class MsgDialog : MainDialog
{
    private const int NORMAL = 0, QUEST = 1, PARTY = 2, AUTO_HP_MP = 4, HELP = 5, SHOW = 6, AUTO_GET_ITEM = 7, AUTO_BUFF = 8;
    private const int SHOW_OPEN_BOX = 11, UPDATE_DATA = 12, SET_VOLUME = 13;
    public const int PET_INFO = 14;

    public const sbyte OPEN_BOX = 0, BOX_QUEST = 1;
    public const sbyte INVEN = 0, EQUIP = 1;

    // Commands that come without a target: whoever opens a message may give it one of these.
    private const int CmdAgain = 0, CmdExit = 6, CmdArena = 15, CmdLogout = 16;
    internal const int CmdClose = -1, CmdLeave = 7;

    /// <summary>A new kind is a class in the panels' folder, a line here, and the operation that opens it.</summary>
    private static readonly Dictionary<int, Func<MsgDialog, DialogPanel>> panels = new()
    {
        [NORMAL] = static dialog => new MessagePanel(dialog),
        [QUEST] = static dialog => new QuestPanel(dialog),
        [PARTY] = static dialog => new PartyPanel(dialog),
        [AUTO_HP_MP] = static dialog => new PotionsPanel(dialog),
        [HELP] = static dialog => new HintPanel(dialog),
        [SHOW] = static dialog => new LongTextPanel(dialog),
        [AUTO_GET_ITEM] = static dialog => new LootPanel(dialog),
        [AUTO_BUFF] = static dialog => new BuffsPanel(dialog),
        [SHOW_OPEN_BOX] = static dialog => new BoxPanel(dialog),
        [UPDATE_DATA] = static dialog => new DataUpdatePanel(dialog),
        [SET_VOLUME] = static dialog => new VolumePanel(dialog),
        [PET_INFO] = static dialog => new PetPanel(dialog),
    };

    public static FrameImage? fraWaiting;

    /// <summary>A relogin has sent the login; character selection goes on by itself.</summary>
    public static bool isAutologin;

    /// <summary>Records of a data update asked for, and those that have come.</summary>
    public static int maxupdate, curupdate;

    /// <summary>Below these percents of health and mana a potion is drunk.</summary>
    public static readonly int[] mHPMP = [50, 50];

    /// <summary>Larger potions are drunk first when this is 1.</summary>
    internal static int isUutien;

    /// <summary>Music, then effects; 0 is on and 1 is off.</summary>
    internal static readonly sbyte[] mvalueVolume = new sbyte[2];

    /// <summary>Number of the character's buff skills.</summary>
    public static sbyte MaxSkillBuff;

    /// <summary>For each buff skill its id, 1 when it is cast automatically, and its place among the painted skills.</summary>
    public static int[][] Autobuff = [];

    /// <summary>Members that the party's panel was laid out for; -1 lays it out again.</summary>
    public static int maxSizeParty;

    /// <summary>The pet that is shown; its food tab reads it too.</summary>
    public static PetItem? pet;

    /// <summary>Whether the pet is in the bag or worn.</summary>
    public static sbyte isInven_Equip;

    /// <summary>Tells of a lost connection. Only the player ends it, or the way back to the login.</summary>
    public bool isLoss { get; private init; }

    /// <summary>The message whose arrival ends it; 0 for none.</summary>
    internal int awaited { get; set; }

    /// <summary>A message has opened it.</summary>
    internal bool isFromServer { get; set; }

    /// <summary>Belongs to the tutorial.</summary>
    internal bool isHint => panel is HintPanel;

    internal override bool isIdle => panel.isIdle;

    private readonly iCommand cmdClose;

    private DialogPanel panel;

    /// <summary>The dialog's buttons, in the order in which they stand.</summary>
    private ButtonGrid grid = new(new mVector<iCommand>());

    internal bool isChosenByKeys
    {
        get => grid.isChosenByKeys;
        set => grid.isChosenByKeys = value;
    }

    public static void initStatics()
    {
        isAutologin = false;
        maxupdate = curupdate = 0;
        mvalueVolume[0] = mvalueVolume[1] = 0;
        leaveBehind();
    }

    /// <summary>What belongs to the last character isn't the next one's.</summary>
    public static void leaveBehind()
    {
        mHPMP[0] = mHPMP[1] = 50;
        isUutien = 0;
        MaxSkillBuff = 0;
        Autobuff = [];
        maxSizeParty = 0;
        pet = null;
        isInven_Equip = INVEN;
    }

    public MsgDialog()
    {
        cmdClose = new iCommand(T.close, closeDialog);
        panel = panels[NORMAL](this);
    }

    /// <summary>A message with its command, and a close button unless it stands alone.</summary>
    public void setinfo(string info, iCommand cmd, bool isOnlyCenter) => begin<MessagePanel>(NORMAL).open(info, cmd, isOnlyCenter);

    /// <summary>A question with its answers.</summary>
    public void setinfo(string info, mVector<iCommand> cmd)
    {
        var message = begin<MessagePanel>(NORMAL);
        grid = new ButtonGrid(cmd);
        message.openQuestion(info, cmd.size());
    }

    public void setinfoDownload(string info, string link) => setinfo(info, new iCommand(T.yes, () => openLink(link)), false);

    public void setinfoWait(string info, iCommand? cmd, int stepsToCommand) => begin<MessagePanel>(NORMAL).openWaiting(info, cmd, stepsToCommand);

    public void setinfoSHOW(string info, iCommand cmd, bool isOnlyCenter, string nameShow) =>
        begin<LongTextPanel>(SHOW).open(info, cmd, isOnlyCenter, nameShow);

    public void setinfoQuest(string info, string status, int IDQuest, int typeQuest, sbyte mainsub) =>
        begin<QuestPanel>(QUEST).offer(info, status, IDQuest, typeQuest, mainsub);

    public void setinfoQuestRead(MainQuest quest) => begin<QuestPanel>(QUEST).read(quest);

    public void setinfoParty() => begin<PartyPanel>(PARTY).open();

    public void setinfoAutoHP_MP() => begin<PotionsPanel>(AUTO_HP_MP).open();

    public void setinfoAutoGetItem() => begin<LootPanel>(AUTO_GET_ITEM).open();

    public void setinfoVolume() => begin<VolumePanel>(SET_VOLUME).open();

    public void setInfoAutoBuff() => begin<BuffsPanel>(AUTO_BUFF).open();

    public void setPetInfo(PetItem? pet, sbyte typeInven_Equip) => begin<PetPanel>(PET_INFO).open(pet, typeInven_Equip);

    public void setShowOpenBox(string nameDia, MainItem[] items, string? info, sbyte isFullEff) =>
        begin<BoxPanel>(SHOW_OPEN_BOX).open(nameDia, items, info, isFullEff);

    public void setUpdateData() => begin<DataUpdatePanel>(UPDATE_DATA).open();

    public void setDiaHelp(string info, iCommand cmd, int x, int y, int archor, int w) => begin<HintPanel>(HELP).open(info, cmd, x, y, archor, w);

    /// <summary>Switches the automatic casting of a buff on or off. One that isn't learned stays off.</summary>
    public static void setAutoBuff(int index) => BuffsPanel.toggle(index);

    public static void loadMusic() => VolumePanel.load();

    /// <summary>Applies and saves the switches of the sound.</summary>
    public static void setMusic() => VolumePanel.apply();

    /// <summary>Logs in again with the saved login, and tries once more later when that can't be sent.</summary>
    public static void relogin() => Relogin.start();

    /// <summary>Tells that the server can't be played on any more, and offers to log in anew.</summary>
    public static void askToLoginAgain() =>
        askToLoginAgain(T.disconnect, SelectCharScreen.isSelectOk && GameCanvas.currentScreen != GameCanvas.login);

    public static void askToLoginAgain(string text, bool isPlaying)
    {
        var commands = new mVector<iCommand>();
        if (isPlaying)
        {
            commands.addElement(new iCommand(T.again, CmdAgain));
        }

        commands.addElement(new iCommand(T.exit, CmdExit));
        // What the server said last often explains why it hung up.
        if (GameCanvas.currentDialog is MsgDialog { isFromServer: true, panel: MessagePanel { isNotice: true, text: var words } })
        {
            text = words + "\n" + text;
        }

        // A server that only hangs would be asked through the dead connection at the next login.
        Session_ME.gI().close();
        var notice = new MsgDialog { isLoss = true };
        notice.setinfo(text, commands);
        GameCanvas.currentDialog = notice;
    }

    /// <summary>The answer that changes nothing, which Escape gives too.</summary>
    public static iCommand wayOut(string caption, Action? act = null) => new(caption, act ?? GameCanvas.end_Top_Dialog) { indexMenu = CmdClose };

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        panel.paint(g);
        GameCanvas.resetTrans(g);
        grid.paint(g);
    }

    public override void update()
    {
        if (GlobalLogicHandler.isDisConect && GlobalLogicHandler.timeReconnect <= mSystem.currentTimeMillis())
        {
            relogin();
            return;
        }

        updatekey();
        updatePointer();
        panel.update();
    }

    public override void keypress(int keyCode)
    {
        if (keyCode != MyKeyMap.Back)
        {
            return;
        }

        foreach (var button in grid.buttons)
        {
            if (button == cmdClose || button is { indexMenu: CmdClose or CmdLeave or CmdLogout, Pointer: null })
            {
                button.perform();
                return;
            }
        }
    }

    public override void updatekey()
    {
        panel.updateKeys();
        updateButtonKeys();
        base.updatekey();
    }

    public override void updatePointer()
    {
        panel.updatePointer();
        grid.updatePointer();
    }

    public override void commandTab(int index, int subIndex)
    {
        GameCanvas.clearKeyHold();
        GameCanvas.clearKeyPressed();
        switch (index)
        {
            case CmdAgain:
                Relogin.again();
                break;
            case CmdExit or CmdLeave or CmdLogout:
                Relogin.leave();
                break;
            case CmdClose:
                closeDialog();
                Relogin.stop();
                break;
            case CmdArena:
                closeDialog();
                GlobalService.gI().arena(CmdArena);
                break;
            default:
                closeDialog();
                break;
        }
    }

    internal int buttons => grid.buttons.size();

    internal void addButton(iCommand command) => grid.buttons.addElement(command);

    internal void addClose() => addButton(cmdClose);

    /// <summary>The cross in the upper right corner.</summary>
    internal void addCloseImage()
    {
        cmdClose.setPos(xDia + wDia - 12, yDia + 10, PaintInfoGameScreen.fraCloseMenu, "");
        addButton(cmdClose);
    }

    internal void removeButtons() => grid.buttons.removeAllElements();

    internal void setPosCmdNew(int yplus) => grid.place(xDia + wDia / 2, yDia + hDia - iCommand.hButtonCmd + yplus + 7, gap: 10);

    private TPanel begin<TPanel>(int kind) where TPanel : DialogPanel
    {
        GameScreen.player?.resetVx_vy();
        left = right = center = null;
        removeButtons();
        type = kind;
        panel = panels[kind](this);
        return (TPanel)panel;
    }

    private static void openLink(string link)
    {
        if (link.Length > 0)
        {
            AppMidlet.openUrl(link);
        }
    }

    private void updateButtonKeys()
    {
        if (grid.buttons.size() == 0)
        {
            return;
        }

        grid.choose(ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0);
        if (ListKeys.confirm())
        {
            grid.performChosen();
        }
    }
}
