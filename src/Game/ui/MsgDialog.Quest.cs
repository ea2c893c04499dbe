/*
 * Shows a quest's text in a box with a fixed head and buttons and a scrolled middle. setinfoQuest
 * offers a quest or takes it back when done, and setinfoQuestRead shows a known one with commands
 * to view the map or give it up. Both fill the commands and then call layOutQuest, which sizes the
 * box and sets how far cameraDia may scroll. Giving up goes through askToGiveUp, and giveUpQuest
 * tells the server only after the player confirms.
 */
namespace Vardeen.Ui;

// A quest: offered, handed in, or read again.
public sealed partial class MsgDialog
{
    private const int HandIn = 1, SideQuest = 1, GiveUp = 2;
    private const int QuestHead = 43;

    private readonly Camera cameraDia = new();
    private string status = "";
    private int IdQuest, typeQuest;
    private sbyte main_sub_quest;
    private MainQuest? quest;
    private int sizeButtonQuest = 1;

    public void setinfoQuest(string info, string status, int IDQuest, int typeQuest, sbyte mainsub)
    {
        beginDia(QUEST);
        this.status = status;
        IdQuest = IDQuest;
        this.typeQuest = typeQuest;
        main_sub_quest = mainsub;
        cmdList.addElement(new iCommand(typeQuest == HandIn ? T.tra : T.nhan, CmdAcceptQuest));
        // Only a side quest that is being offered can be refused; a main quest and a handing in
        // have the single button.
        if (typeQuest != HandIn && mainsub == SideQuest)
        {
            cmdList.addElement(new iCommand(T.close, CmdRefuseQuest));
        }

        layOutQuest(info, GameCanvas.h / 2 + 10, 0);
    }

    public void setinfoQuestRead(MainQuest quest)
    {
        beginDia(QUEST);
        status = quest.name;
        this.quest = quest;
        // Set before layOutQuest, which reserves height for this many rows of buttons, as does the
        // clip in paintQuest.
        sizeButtonQuest = 2;
        cmdList.addElement(new iCommand(T.viewMap, CmdViewMap));
        cmdList.addElement(new iCommand(T.cancel, CmdGiveUpQuest, this));
        cmdList.addElement(cmdClose);
        layOutQuest(quest.strShowDialog, GameCanvas.h, 4);
    }

    private void layOutQuest(string info, int highest, int yplus)
    {
        wDia = GameCanvas.w < 255 ? GameCanvas.w / 5 * 4 : 200;
        strinfo = mFont.tahoma_7_white.splitFontArray(info, wDia - 26);
        var textHeight = GameCanvas.hText * strinfo.Length;
        var room = QuestHead + sizeButtonQuest * (iCommand.hButtonCmd + 5) + 12;
        hDia = Math.Min(textHeight + room, highest);
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        // The camera may scroll by what doesn't fit. With 200 pixels of text, 90 of room and a
        // highest of 250, the limit is 40; when all fits it is 0.
        cameraDia.setAll(0, textHeight + room - hDia, 0, 0);
        setPosCmdNew(yplus - 6);
    }

    private void paintQuest(mGraphics g)
    {
        paintTabNew(g, xDia, yDia, wDia, hDia, true, 0);
        if (GameCanvas.lowGraphic)
        {
            MainTabNew.paintRectLowGraphic(g, GameCanvas.hw - 32, yDia + 11, 64, 14, 2);
        }
        else
        {
            // The title's plate is two copies of a 32 pixel image that meet at the middle of the
            // screen, as wide as the plain plate above.
            g.drawRegion(MainTabNew.imgTab[2], 0, 0, 32, 14, mGraphics.TRANS_NONE, GameCanvas.hw - 32, yDia + 11, 0, mGraphics.isFalse);
            g.drawRegion(MainTabNew.imgTab[2], 0, 0, 32, 14, mGraphics.TRANS_NONE, GameCanvas.hw, yDia + 11, 0, mGraphics.isFalse);
        }

        mFont.tahoma_7b_white.drawString(g, T.quest, GameCanvas.hw, yDia + 12, mFont.CENTER, mGraphics.isFalse);
        mFont.tahoma_7b_black.drawString(g, status, xDia + 13, yDia + 27, mFont.LEFT, mGraphics.isFalse);

        g.setClip(xDia + 3, yDia + QuestHead - 2, wDia - 6, hDia - QuestHead - sizeButtonQuest * (iCommand.hButtonCmd + 5) - 10);
        // Only the text should move, so the head is drawn before this shift.
        g.translate(0, -cameraDia.yCam);
        for (var i = 0; i < strinfo!.Length; i++)
        {
            mFont.tahoma_7_black.drawString(g, strinfo[i], xDia + 13, yDia + QuestHead + GameCanvas.hText * i, mFont.LEFT, mGraphics.isTrue);
        }
    }

    private void updateQuestKeys()
    {
        cameraDia.UpdateCamera();
        // The wheel counts only when neither key is pressed. The step is added to the camera's
        // target and not to its present position, so quick presses add up.
        var by = ListKeys.up() ? -GameCanvas.hText : ListKeys.down() ? GameCanvas.hText : -GameCanvas.wheel * GameCanvas.hText;
        cameraDia.moveCamera(0, Math.Clamp(cameraDia.yTo + by, 0, cameraDia.yLimit));
    }

    private void askToGiveUp()
    {
        if (quest != null)
        {
            GameCanvas.start_Left_Dialog(T.hoihuyQuest + quest.name, new iCommand(T.cancel, CmdGiveUpNow, this));
        }
    }

    private void giveUpQuest()
    {
        if (quest == null)
        {
            return;
        }

        GlobalService.gI().quest(quest.ID, quest.isMain ? 0 : SideQuest, GiveUp);
        TabQuest.me?.resetTab(true);
        // Unless the tutorial takes its next step, two dialogs are closed: the question from
        // askToGiveUp and the quest panel.
        if (!GameScreen.help.setStep_Next(9, 0))
        {
            closeDialog();
            closeDialog();
        }
    }
}
