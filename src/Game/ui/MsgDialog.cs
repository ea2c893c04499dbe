namespace Vardeen.Ui;

/// <summary>
/// Every short message, question, waiting notice and small panel. Made anew for each use.
/// This file holds what all kinds share and the plain message; the other kinds have files of their own.
/// </summary>
public sealed partial class MsgDialog : MainDialog
{
    private const int NORMAL = 0, QUEST = 1, PARTY = 2, AUTO_HP_MP = 4, HELP = 5, SHOW = 6, AUTO_GET_ITEM = 7, AUTO_BUFF = 8;
    private const int SHOW_OPEN_BOX = 11, UPDATE_DATA = 12, SET_VOLUME = 13;
    public const int PET_INFO = 14;

    private const int LineHeight = 15;

    /// <summary>Height that margins and buttons add to the text.</summary>
    private const int hPlus = 58;
    public static FrameImage? fraWaiting;

    private readonly iCommand cmdClose;

    /// <summary>The dialog's buttons, in the order in which they stand.</summary>
    private mVector<iCommand> cmdList = new();

    // The button that the keys have chosen; marked once the player has used them.
    private int idCommand;
    private bool isChosenByKeys;

    private bool isWaiting;
    private int fWait;
    private string link = "";
    private string nameShow = "";

    public static void initStatics()
    {
        isAutologin = false;
        maxupdate = curupdate = 0;
        mvalueVolume[0] = mvalueVolume[1] = 0;
        mHPMP[0] = mHPMP[1] = 50;
        isUutien = 0;
        MaxSkillBuff = 0;
        Autobuff = [];
        maxSizeParty = timePaintParty = 0;
        pet = null;
        isInven_Equip = INVEN;
    }

    public MsgDialog() => cmdClose = new iCommand(T.close, CmdClose, this);

    /// <summary>A message with its command, and a close button unless it stands alone.</summary>
    public void setinfo(string info, iCommand cmd, bool isOnlyCenter)
    {
        beginDia(NORMAL);
        addCommands(cmd, isOnlyCenter);
        setWidth(cmdList.size() * (iCommand.wButtonCmd + 10));
        layOutText(info, 0);
    }

    /// <summary>A question with its answers.</summary>
    public void setinfo(string info, mVector<iCommand> cmd)
    {
        beginDia(NORMAL);
        cmdList = cmd;
        setWidth(2 * iCommand.wButtonCmd + 10);
        layOutText(info, cmd.size() > 2 ? iCommand.hButtonCmd : 0);
        if (cmd.size() > 2)
        {
            yDia += iCommand.hButtonCmd + 5;
            setPosCmdNew(0);
        }
    }

    public void setinfoDownload(string info, string link)
    {
        this.link = link;
        setinfo(info, new iCommand(T.yes, CmdOpenLink, this), false);
    }

    public void setinfoWait(string info, iCommand? cmd)
    {
        beginDia(NORMAL);
        isWaiting = true;
        if (cmd != null)
        {
            cmdList.addElement(cmd);
        }

        setWidth(0);
        layOutText(info, cmd == null ? 0 : iCommand.hButtonCmd);
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        switch (type)
        {
            case SHOW:
                paintShow(g);
                break;
            case UPDATE_DATA:
                paintUpdateData(g);
                break;
            case AUTO_HP_MP or AUTO_GET_ITEM or SET_VOLUME:
                paintSettings(g);
                break;
            case AUTO_BUFF:
                paintAutoBuff(g);
                break;
            case PARTY:
                paintParty(g);
                break;
            case QUEST:
                paintQuest(g);
                break;
            case HELP:
                paintHint(g);
                break;
            case SHOW_OPEN_BOX:
                paintBox(g);
                break;
            case PET_INFO:
                paintPet(g);
                break;
            default:
                paintMessage(g);
                break;
        }

        GameCanvas.resetTrans(g);
        foreach (var command in cmdList)
        {
            command.paint(g, 0, 0);
        }

        if (isChosenByKeys && cmdList.elementAt(idCommand) is { } chosen)
        {
            paintPointer(g, chosen.xCmd - chosen.wimgCmd / 2 + 10, chosen.yCmd);
        }
    }

    public override void update()
    {
        if (isWaiting && ++fWait > WaitingSteps)
        {
            endWaiting();
            return;
        }

        if (GlobalLogicHandler.isDisConect && GlobalLogicHandler.timeReconnect <= mSystem.currentTimeMillis())
        {
            relogin();
            return;
        }

        updatekey();
        updatePointer();
        switch (type)
        {
            case UPDATE_DATA:
                updateProgress();
                break;
            case PARTY:
                updateParty();
                break;
            case SHOW_OPEN_BOX:
                updateBox();
                break;
        }
    }

    public override void updatekey()
    {
        switch (type)
        {
            case SHOW or PET_INFO:
                updateShowKeys();
                break;
            case AUTO_HP_MP or AUTO_GET_ITEM or SET_VOLUME:
                updateSettingsKeys();
                break;
            case AUTO_BUFF:
                updateBuffKeys();
                break;
            case PARTY:
                updatePartyKeys();
                break;
            case QUEST:
                updateQuestKeys();
                break;
        }

        updateButtonKeys();
        base.updatekey();
    }

    public override void updatePointer()
    {
        switch (type)
        {
            case SHOW or PET_INFO:
                list.moveCamera();
                list.update_Pos_UP_DOWN();
                break;
            case AUTO_HP_MP or AUTO_GET_ITEM or SET_VOLUME:
                updateSettingsPointer();
                break;
            case AUTO_BUFF:
                updateBuffPointer();
                break;
            case PARTY:
                updatePartyPointer();
                break;
            case HELP:
                updateHintPointer();
                break;
        }

        // A performed button may have changed the list.
        var buttons = cmdList;
        for (var i = 0; i < buttons.size(); i++)
        {
            buttons.elementAt(i)!.updatePointer();
        }
    }

    private void beginDia(int kind)
    {
        type = kind;
        GameScreen.player?.resetVx_vy();
        left = right = center = null;
        cmdList.removeAllElements();
        isWaiting = false;
    }

    private void addCommands(iCommand cmd, bool isOnlyCenter)
    {
        cmdList.addElement(cmd);
        if (!isOnlyCenter)
        {
            cmdList.addElement(cmdClose);
        }
    }

    private void setWidth(int widthOfButtons) =>
        wDia = Math.Min(Math.Max(Math.Min(GameCanvas.w - 30, 200), widthOfButtons), GameCanvas.w);

    // A message stands above the row of soft keys.
    private void layOutText(string info, int hMore)
    {
        strinfo = mFont.tahoma_7_white.splitFontArray(info, wDia - 20);
        hDia = hPlus + hMore + LineHeight * strinfo.Length;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.h - 2 * GameCanvas.hCommand - hDia - 5;
        setPosCmdNew(0);
    }

    // Two columns that grow upwards; the last of three stands alone in the middle.
    private void setPosCmdNew(int yplus)
    {
        idCommand = 0;
        var count = cmdList.size();
        var middle = xDia + wDia / 2;
        var yLast = yDia + hDia - iCommand.hButtonCmd + yplus + 7;
        for (var i = 0; i < count; i++)
        {
            var isAlone = count == 1 || (count == 3 && i == 2);
            var side = (iCommand.wButtonCmd + 10) / 2;
            var x = isAlone ? middle : i % 2 == 0 ? middle - side : middle + side;
            var y = yLast + (iCommand.hButtonCmd + 5) * (i / 2 - (count - 1) / 2);
            var cmd = cmdList.elementAt(i)!;
            cmd.setPos(x, y, null, cmd.caption);
            cmd.isSelect = i == 0;
        }
    }

    private void paintMessage(mGraphics g)
    {
        paintDialog(g, xDia, yDia, wDia, hDia, 12);
        for (var i = 0; i < strinfo!.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, strinfo[i], GameCanvas.hw, yDia + 12 + LineHeight * i, mFont.CENTER, mGraphics.isFalse);
        }

        if (isWaiting && fraWaiting is { nFrame: > 0 } wheel)
        {
            wheel.drawFrame(fWait % wheel.nFrame, GameCanvas.hw, yDia + LineHeight * strinfo.Length + 25, mGraphics.TRANS_NONE, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }
    }

    private static void paintPointer(mGraphics g, int x, int y) =>
        g.drawRegion(imgSelect, 0, 0, 12, 16, mGraphics.TRANS_MIRROR_ROT270, x + GameCanvas.gameTick % 3 - 4, y, mGraphics.RIGHT | mGraphics.VCENTER, mGraphics.isFalse);

    private void updateButtonKeys()
    {
        var count = cmdList.size();
        if (count == 0)
        {
            return;
        }

        var by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        if (by != 0)
        {
            isChosenByKeys = count > 1;
            idCommand = resetSelect(idCommand + by, count - 1, false);
            for (var i = 0; i < count; i++)
            {
                cmdList.elementAt(i)!.isSelect = i == idCommand;
            }
        }

        if (ListKeys.confirm())
        {
            cmdList.elementAt(idCommand)!.perform();
        }
    }
}
