/*
 * Shows two lists of quests, with a side panel for a quest under way where the screen has room.
 * QuestRows holds the layout, while one ListNew scrolls the rows and another the panel's text.
 * Keys and taps end in open or choose, and both go through resetTab, which limits the choice, lays
 * out the rows and has tell fill the panel, in that order. While painting, a change in the quest's
 * progress rewrites its text.
 */
namespace Vardeen.Tabs.Quests;

/// <summary>The player's quests: those under way, and those that can be handed in.</summary>
public class TabQuest : MainTabNew
{
    /// <summary>
    /// The first two are values of tabSelect and also places in T.mQuest; the third is a kind of
    /// request to the server.
    /// </summary>
    private const int Underway = 0, Finished = 1, GiveUp = 2;
    private const int wMap = 96, hMap = 16, TabPiece = 16;

    /// <summary>Names of quest items; null until the server has sent them.</summary>
    public static string[]? nameItemQuest;

    public static TabQuest? me;

    private readonly QuestRows rows;
    private readonly mVector<iCommand> vecListCmd = new("TabQuest buttons");
    private readonly ListNew list, text;
    private readonly int wMainTab;

    /// <summary>The chosen quest of the open list; the one after the last is the button to the map.</summary>
    public int idSelect;
    public int tabSelect;

    /// <summary>The quest that the side panel tells about.</summary>
    private MainQuest? questCurrent;
    /// <summary>
    /// The panel's text cut to its width; stays empty where there is no side panel.
    /// </summary>
    private string[] lines = [];

    /// <summary>How much of it was done when the panel was written.</summary>
    private int got;

    public TabQuest(string name)
    {
        typeTab = QUEST;
        me = this;
        wMainTab = 3 * wOneItem;
        rows = new QuestRows(wblack);
        list = new ListNew(xBegin, yBegin, wblack, hblack, QuestRows.Height, 0, 0);
        text = new ListNew(xlongwidth, ylongwidth + wOneItem + 3, longwidth, hSmall - wOneItem - iCommand.hButtonCmd - 8, GameCanvas.hText, 0, 0);
        // Has to come last, because it lays out the rows and sets both scrolling lists.
        init();
    }

    public static void initNames()
    {
        nameItemQuest = null;
        me = null;
    }

    private int yTabs => yBegin - wOneItem + wOne5;

    private int hTabs => wOneItem - wOne5 + 1;

    /// <summary>
    /// Where the map button is on the screen: its height in the content, moved by the scroll.
    /// Painting uses rows.yMap instead, as the canvas is already shifted there.
    /// </summary>
    private int yMap => yBegin + rows.yMap - list.cmx;

    /// <summary>
    /// With no quests, 0 is the button's number, so it is chosen from the start.
    /// </summary>
    private bool isMapChosen => idSelect == rows.quests.Count;

    public override void init() => resetTab(true);

    /// <summary>Takes the lists as they are now, and goes to their beginning when asked to.</summary>
    public void resetTab(bool isResetCmy)
    {
        // The upper limit is the count itself, not one less, to leave the map button within reach.
        // If a list shrinks from 5 quests to 2 while number 4 is chosen, the choice falls to 2,
        // the button.
        idSelect = Math.Clamp(idSelect, 0, countOf(tabSelect));
        rows.write(tabSelect == Finished, idSelect);
        // Needs the height that rows.write has just computed; content shorter than the view gives
        // 0 and does not scroll.
        list.cmxLim = Math.Max(0, rows.height - hblack);
        // Without a reset, only the target of the scroll is brought within the new limit, and the
        // present position is kept.
        list.cmtoX = isResetCmy ? 0 : Math.Min(list.cmtoX, list.cmxLim);
        list.cmx = isResetCmy ? 0 : list.cmx;
        // A finished quest has its help among the rows, so the panel gets none. For the map button
        // the lookup falls outside the list and yields a default pair, whose quest is null.
        tell(tabSelect == Underway ? rows.quests.ElementAtOrDefault(idSelect).quest : null);
    }

    public override void backTab()
    {
        Focus = TAB;
        idSelect = 0;
        base.backTab();
    }

    public override void update()
    {
        list.moveCamera();
        text.moveCamera();
        base.update();
    }

    public override void updatekey()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        if (by != 0)
        {
            choose(resetSelect(idSelect + by, rows.quests.Count, true));
            // The map button has no entry in rows.quests, so its height is read separately.
            var y = isMapChosen ? rows.yMap : rows.quests[idSelect].y;
            // Aims to bring the chosen row to the middle of the view.
            list.scrollTo(y - hblack / 2);
        }

        if (ListKeys.left())
        {
            if (tabSelect == Finished)
            {
                open(Underway);
            }
            else
            {
                Focus = TAB;
                idSelect = 0;
            }
        }
        else if (ListKeys.right())
        {
            // Swaps the two lists: 1 - 0 = 1 and 1 - 1 = 0.
            open(Finished - tabSelect);
        }
        else if (ListKeys.confirm())
        {
            confirm();
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        for (var i = 0; i < vecListCmd.size(); i++)
        {
            vecListCmd.elementAt(i)!.updatePointer();
        }

        text.update_Pos_UP_DOWN();
        list.update_Pos_UP_DOWN();
        for (var i = Underway; i <= Finished; i++)
        {
            // The tap is taken before the tabs are compared, so a tap on the open one is used up
            // and changes nothing.
            if (GameCanvas.takeTap(xBegin + i * wMainTab, yTabs, wMainTab, hTabs) && i != tabSelect)
            {
                open(i);
            }
        }

        if (!GameCanvas.takeTap(xBegin, yBegin, wblack, hblack))
        {
            return;
        }

        Focus = INFO;
        // The button answers to 4 pixels more above and below than it is painted. It is tested
        // first; questAt gives -1 from its height on.
        if (GameCanvas.isPoint(xBegin + (wblack - wMap) / 2, yMap - 4, wMap, hMap + 8))
        {
            MapScr.gI().Show();
        }
        else if (rows.questAt(GameCanvas.py - yBegin + list.cmx) is >= 0 and var tapped)
        {
            // Without a side panel, the first tap chooses a quest and a second one on it opens the
            // dialog. The call to choose that follows then does nothing, as the row is the same.
            if (tapped == idSelect && longwidth == 0)
            {
                confirm();
            }

            choose(tapped);
        }
    }

    public override void paint(mGraphics g)
    {
        // Compares the progress with that of the last writing, so the text is cut into lines again
        // only when the number changes. Scroll position and buttons stay.
        if (questCurrent is { } told && told.got != got)
        {
            write(told);
        }

        for (var i = Underway; i <= Finished; i++)
        {
            paintSubTab(g, i, xBegin + i * wMainTab);
        }

        g.setClip(xBegin, yBegin, wblack, hblack);
        g.translate(xBegin, yBegin - list.cmx);
        // Passing -1 hides the mark and the help while the focus is on the tabs.
        rows.paint(g, Focus == INFO ? idSelect : -1);
        paintMapButton(g);
        // The rows were painted in their own coordinates; the panel below uses those of the
        // screen.
        GameCanvas.resetTrans(g);
        if (longwidth > 0 && questCurrent is { } quest)
        {
            paintText(g, quest);
        }
    }

    /// <summary>
    /// Has to agree with the number of rows that QuestRows.write makes, since the choice is limited
    /// by it before the rows are written.
    /// </summary>
    private static int countOf(int tab) => tab == Finished
        ? MainQuest.vecQuestFinish.size()
        : MainQuest.vecQuestDoing_Main.size() + MainQuest.vecQuestDoing_Sub.size();

    private void open(int tab)
    {
        tabSelect = tab;
        idSelect = 0;
        Focus = INFO;
        resetTab(true);
    }

    private void choose(int row)
    {
        // Choosing the same row again keeps the panel's text where it was scrolled to.
        if (row != idSelect)
        {
            idSelect = row;
            resetTab(false);
        }
    }

    /// <summary>
    /// Does nothing for a finished quest, because questCurrent is null in that list.
    /// </summary>
    private void confirm()
    {
        if (isMapChosen)
        {
            MapScr.gI().Show();
        }
        else if (questCurrent is { } quest)
        {
            GameCanvas.start_Quest_DialogRead(quest);
        }
    }

    private void tell(MainQuest? quest)
    {
        questCurrent = quest;
        // Buttons and lines of the last quest go first, so that a null quest leaves the panel
        // empty.
        vecListCmd.removeAllElements();
        lines = [];
        if (quest == null)
        {
            return;
        }

        // Comes before the test of the width, so strShowDialog is set on narrow screens too.
        write(quest);
        if (longwidth == 0)
        {
            return;
        }

        text.cmx = text.cmtoX = 0;
        // The button keeps this quest, whatever questCurrent becomes later.
        vecListCmd.addElement(new iCommand(T.cancel, () => askToGiveUp(quest)));
        setPosCmd(vecListCmd);
    }

    private void write(MainQuest quest)
    {
        got = quest.got;
        quest.strShowDialog = QuestRows.describe(quest);
        if (longwidth > 0)
        {
            lines = mFont.tahoma_7_white.splitFontArray(quest.strShowDialog, longwidth - 8);
            // How far the text can scroll: 10 lines of 12 in a box of 90 leave 30, and text that
            // fits leaves 0.
            text.cmxLim = Math.Max(0, lines.Length * GameCanvas.hText - text.maxH);
        }
    }

    /// <summary>Asks whether to give up a quest, which may be done until the answer comes.</summary>
    internal static void askToGiveUp(MainQuest quest) => GameCanvas.start_Left_Dialog(T.ask(T.hoihuyQuest, quest.name), new iCommand(T.cancel, () =>
    {
        // Looked up again by number when the player agrees. If it is no longer under way nothing
        // is sent, but the dialog still closes.
        if (MainQuest.findUnderway(quest.ID) != null)
        {
            GlobalService.gI().quest(quest.ID, quest.isMain ? 0 : 1, GiveUp);
        }

        GameCanvas.end_Dialog();
    }));

    private void paintSubTab(mGraphics g, int tab, int x)
    {
        var isOpen = tab == tabSelect;
        if (GameCanvas.lowGraphic)
        {
            paintRectLowGraphic(g, x, yTabs, wMainTab, hTabs, isOpen ? 2 : 3);
        }
        else
        {
            var end = imgTab[isOpen ? 9 : 11];
            // The middle is laid in steps of 16 and may run under the right end, which is painted
            // afterwards and covers it. With a width of 72, pieces stand at 16, 32 and 48, and the
            // end begins at 56.
            for (var piece = TabPiece; piece < wMainTab - TabPiece; piece += TabPiece)
            {
                g.drawRegion(end, TabPiece, 0, TabPiece, hTabs, 0, x + piece, yTabs, 0, mGraphics.isFalse);
            }

            g.drawRegion(end, 0, 0, TabPiece, hTabs, 0, x, yTabs, 0, mGraphics.isFalse);
            g.drawRegion(end, 0, 0, TabPiece, hTabs, mGraphics.TRANS_MIRROR, x + wMainTab - TabPiece, yTabs, 0, mGraphics.isFalse);
        }

        var font = isOpen && Focus == INFO ? mFont.tahoma_7b_white : mFont.tahoma_7_white;
        font.drawString(g, T.mQuest[tab], x + wMainTab / 2, yTabs + 5, mFont.CENTER, mGraphics.isFalse);
    }

    private void paintMapButton(mGraphics g)
    {
        int x = (wblack - wMap) / 2, y = rows.yMap;
        if (isMapChosen && Focus == INFO)
        {
            fill(x - 1, y - 1, wMap + 2, hMap + 2, color[3], g);
        }

        if (GameCanvas.lowGraphic)
        {
            paintRectLowGraphic(g, x, y, wMap, hMap, 4);
        }
        else
        {
            // Four pieces of 24 fill the width of 96 exactly.
            for (var piece = 0; piece < wMap; piece += 24)
            {
                g.drawRegion(imgTab[8], 0, 0, 24, hMap, 0, x + piece, y, 0, mGraphics.isTrue);
            }
        }

        mFont.tahoma_7_white.drawString(g, T.viewMap, wblack / 2, y + 2, mFont.CENTER, mGraphics.isTrue);
    }

    private void paintText(mGraphics g, MainQuest quest)
    {
        paintNameItem(g, xlongwidth + longwidth / 2, ylongwidth + wOneItem / 2 - 5, longwidth, quest.name, COLOR_WHITE);
        // Keeps scrolled lines inside the text box, clear of the name above and the buttons below.
        g.setClip(text.x, text.y, text.maxW, text.maxH);
        for (var i = 0; i < lines.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, lines[i], text.x + 4, text.y + i * GameCanvas.hText - text.cmx, mFont.LEFT, mGraphics.isTrue);
        }

        GameCanvas.resetTrans(g);
        for (var i = 0; i < vecListCmd.size(); i++)
        {
            var command = vecListCmd.elementAt(i)!;
            command.paint(g, command.xCmd, command.yCmd);
        }
    }
}
