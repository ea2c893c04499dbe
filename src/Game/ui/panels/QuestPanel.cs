namespace Vardeen.Ui.Panels;

/// <summary>A quest: offered, handed in, or read again.</summary>
public sealed class QuestPanel(MsgDialog dialog) : DialogPanel(dialog)
{
    private const int HandIn = 1, SideQuest = 1, GiveUp = 2;
    private const int Head = 43, RowOfButtons = iCommand.hButtonCmd + 5;

    private readonly Camera camera = new();
    private int rowsOfButtons = 1;

    public void offer(string info, string name, int id, int typeQuest, sbyte mainsub)
    {
        title = name;
        dialog.addButton(new iCommand(typeQuest == HandIn ? T.tra : T.nhan, () =>
        {
            // A lesson may follow at once.
            MainDialog.closeDialog();
            GlobalService.gI().quest(id, mainsub, typeQuest);
        }));
        if (typeQuest != HandIn && mainsub == SideQuest)
        {
            dialog.addClose();
        }

        layOut(info, GameCanvas.h / 2 + 10, 0);
    }

    public void read(MainQuest quest)
    {
        title = quest.name;
        rowsOfButtons = 2;
        dialog.addButton(new iCommand(T.viewMap, viewMap));
        dialog.addButton(new iCommand(T.cancel, () =>
            GameCanvas.start_Left_Dialog(T.ask(T.hoihuyQuest, quest.name), new iCommand(T.cancel, () => giveUp(quest)))));
        dialog.addClose();
        layOut(quest.strShowDialog, GameCanvas.h, 4);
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
        var by = ListKeys.up() ? -GameCanvas.hText : ListKeys.down() ? GameCanvas.hText : -GameCanvas.wheel * GameCanvas.hText;
        camera.moveCamera(0, Math.Clamp(camera.yTo + by, 0, camera.yLimit));
    }

    private void layOut(string info, int highest, int yplus)
    {
        var width = GameCanvas.w < 255 ? GameCanvas.w / 5 * 4 : 200;
        wrap(info, width - 26);
        var full = GameCanvas.hText * lines.Length + Head + rowsOfButtons * RowOfButtons + 12;
        centre(width, Math.Min(full, highest));
        camera.setAll(0, full - h, 0, 0);
        dialog.setPosCmdNew(yplus - 6);
    }

    private static void viewMap()
    {
        MainDialog.closeDialog();
        GameCanvas.worldmap.Show(GameScreen.gI());
    }

    // Closes the question, and the quest under it.
    private static void giveUp(MainQuest quest)
    {
        GlobalService.gI().quest(quest.ID, quest.isMain ? 0 : SideQuest, GiveUp);
        TabQuest.me?.resetTab(true);
        MainDialog.closeDialog();
        MainDialog.closeDialog();
    }
}
