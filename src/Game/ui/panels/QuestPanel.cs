/*
 * Shows a quest's text in a scrolled frame, opened either by offer, to accept or hand it in, or by
 * read, for a quest the player already has. Both add their buttons and then call layOut, which
 * sizes the frame and sets the camera's range. After read, update looks the quest up by ID at each
 * step, to refresh the dialog when it has moved on and to close it when it is gone.
 */
namespace Vardeen.Ui.Panels;

/// <summary>A quest: offered, handed in, or read again.</summary>
public sealed class QuestPanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private const int HandIn = 1, SideQuest = 1;
    private const int Head = 43, RowOfButtons = iCommand.hButtonCmd + 5;

    private const int StepsBetweenLists = 15;

    private readonly Camera camera = new();
    /// <summary>
    /// layOut and paint both reserve this many rows, so read sets it before laying out.
    /// </summary>
    private int rowsOfButtons = 1;

    /// <summary>The quest that is read, and how much of it was done when it was written down.</summary>
    private MainQuest? told;
    private int got;

    /// <summary>For how long no list has had it. On its way from one to another it may be in none.</summary>
    private int stepsGone;

    public void offer(string info, string name, int id, int typeQuest, sbyte mainsub)
    {
        title = name;
        dialog.addButton(new iCommand(typeQuest == HandIn ? T.tra : T.nhan, () =>
        {
            // A lesson may follow at once.
            MainDialog.closeDialog();
            GlobalService.gI().quest(id, mainsub, typeQuest);
        }));
        // Just the offer of a side quest can be declined; in the other cases the command is the
        // only button.
        if (typeQuest != HandIn && mainsub == SideQuest)
        {
            dialog.addClose();
        }

        layOut(info, GameCanvas.h / 2 + 10, 0);
    }

    public void read(MainQuest quest)
    {
        (told, got) = (quest, quest.got);
        title = isFinished(quest) ? $"{quest.name} ({T.mQuest[1]})" : quest.name;
        rowsOfButtons = 2;
        dialog.addButton(new iCommand(T.viewMap, viewMap));
        // A finished quest can't be given up, and shows strDetailHelp instead of the description
        // written here.
        if (!isFinished(quest))
        {
            quest.strShowDialog = QuestRows.describe(quest);
            dialog.addButton(new iCommand(T.cancel, () => TabQuest.askToGiveUp(quest)));
        }

        dialog.addClose();
        layOut(isFinished(quest) ? quest.strDetailHelp : quest.strShowDialog, GameCanvas.h, 4);
    }

    /// <summary>The quest goes on while it is read: it is counted, done, or over.</summary>
    public override void update()
    {
        // told is null after offer, so an offered quest isn't followed. Nor is one while another
        // sub-dialog is in front.
        if (told == null || GameCanvas.subDialog != dialog)
        {
            return;
        }

        var now = MainQuest.findUnderway(told.ID) ?? MainQuest.find(MainQuest.vecQuestFinish, told.ID);
        // Counts absences in a row: a single sighting starts again from 0, and the sixteenth step
        // without one closes the dialog.
        stepsGone = now == null ? stepsGone + 1 : 0;
        if (stepsGone > StepsBetweenLists)
        {
            MainDialog.closeDialog();
        }
        else if (now != null && (now != told || now.got != got))
        {
            // Also reached when a list holds another object under the same ID, as when a quest
            // passes to the finished ones.
            dialog.setinfoQuestRead(now);
        }
    }

    public override void paint(mGraphics g)
    {
        AvMain.paintTabNew(g, x, y, w, h, true, 0);
        if (GameCanvas.lowGraphic)
        {
            MainTabNew.paintRectLowGraphic(g, GameCanvas.hw - 32, y + 11, 64, 14, 2);
        }
        else
        {
            g.drawRegion(MainTabNew.imgTab[2], 0, 0, 32, 14, mGraphics.TRANS_NONE, GameCanvas.hw - 32, y + 11, 0, mGraphics.isFalse);
            g.drawRegion(MainTabNew.imgTab[2], 0, 0, 32, 14, mGraphics.TRANS_NONE, GameCanvas.hw, y + 11, 0, mGraphics.isFalse);
        }

        mFont.tahoma_7b_white.drawString(g, T.quest, GameCanvas.hw, y + 12, mFont.CENTER, mGraphics.isFalse);
        mFont.tahoma_7b_black.drawString(g, title, x + 13, y + 27, mFont.LEFT, mGraphics.isFalse);

        // Keeps scrolled lines from running over the title above and the button rows below.
        g.setClip(x + 3, y + Head - 2, w - 6, h - Head - rowsOfButtons * RowOfButtons - 10);
        g.translate(0, -camera.yCam);
        for (var i = 0; i < lines.Length; i++)
        {
            mFont.tahoma_7_black.drawString(g, lines[i], x + 13, y + Head + GameCanvas.hText * i, mFont.LEFT, mGraphics.isTrue);
        }
    }

    public override void updateKeys()
    {
        camera.UpdateCamera();
        // The wheel counts only when neither key is pressed; its sign is turned, so a positive
        // wheel goes towards the top.
        var by = ListKeys.up() ? -GameCanvas.hText : ListKeys.down() ? GameCanvas.hText : -GameCanvas.wheel * GameCanvas.hText;
        // Steps on from yTo and not from the drawn yCam, so quick presses add up.
        camera.moveCamera(0, Math.Clamp(camera.yTo + by, 0, camera.yLimit));
    }

    private void layOut(string info, int highest, int yplus)
    {
        // Narrow screens give four fifths: 240 makes 192. At 254 that reaches 200, the width used
        // from 255 on.
        var width = GameCanvas.w < 255 ? GameCanvas.w / 5 * 4 : 200;
        wrap(info, width - 26);
        var full = GameCanvas.hText * lines.Length + Head + rowsOfButtons * RowOfButtons + 12;
        centre(width, Math.Min(full, highest));
        // h is already the limited height here: a full height of 300 in a frame of 220 leaves 80
        // to scroll.
        camera.setAll(0, full - h, 0, 0);
        dialog.setPosCmdNew(yplus - 6);
    }

    private static void viewMap()
    {
        MainDialog.closeDialog();
        GameCanvas.worldmap.Show(GameScreen.gI());
    }

    private static bool isFinished(MainQuest quest) => MainQuest.find(MainQuest.vecQuestFinish, quest.ID) != null;
}
