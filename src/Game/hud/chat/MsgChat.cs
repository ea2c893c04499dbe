/*
 * Holds the tabs and shows the focused one. addNewChat finds or creates a tab by name and adds the
 * text, whether or not the window is open. The focus is kept twice, as idSelect and curentfocus:
 * several methods change only idSelect, and updateSelect brings curentfocus, the buttons, the
 * scroll position and the tab row into line. init must therefore run before the window is shown.
 * While it is open, update moves the list and then handles keys and taps.
 */
namespace Vardeen.Hud.Chat;

/// <summary>The chat window. Its tabs keep every talk since the character entered the world, also while it is closed.</summary>
public sealed class MsgChat : MainDialog
{
    private const int KeyReach = 3;

    public static readonly mVector<ChatDetail> vecChatTab = new("MsgChat vecChatTab");

    /// <summary>The focused tab: its place, and itself. None until the window has been opened.</summary>
    public static int idSelect;
    public static ChatDetail? curentfocus;

    internal readonly iCommand cmdChat, cmdOkAdd, cmdCancelAdd;
    private readonly iCommand cmdDelete, cmdClose, cmdMenu;
    private readonly ChatTabRow tabs;
    /// <summary>
    /// Its cmx, cmtoX and cmxLim hold the vertical offset of the lines in pixels, its target and
    /// its limit, in spite of the x in their names.
    /// </summary>
    private readonly ListNew list;
    private readonly Scroll bar = new();

    public MsgChat()
    {
        // Three quarters of the screen, within 160 to 240: a screen 200 wide gives 150, which is
        // raised to 160.
        wDia = Math.Clamp(3 * (GameCanvas.w / 4), 160, 240);
        hDia = Math.Min(GameCanvas.h - 2 * iCommand.hButtonCmd - 16, 240);
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        var cell = MainTabNew.wOneItem;
        tabs = new ChatTabRow(this);
        list = new ListNew(xDia, yDia + cell, wDia, hDia - 3 * cell, GameCanvas.hText, 0, 0);

        // The commands look up curentfocus when they are pressed, so one set serves all tabs.
        cmdChat = new iCommand(T.chat, () => curentfocus?.addStartChat(GameScreen.player?.name ?? ""));
        cmdDelete = new iCommand(T.delTabChat, removeTab);
        cmdMenu = new iCommand("", openMenu);
        cmdClose = new iCommand(T.trora, close);
        cmdOkAdd = new iCommand(T.chapnhan, () => answerFriend(1));
        cmdCancelAdd = new iCommand(T.tuchoi, () => answerFriend(2));
    }

    /// <summary>Width that a line of text may take.</summary>
    internal int wLine => wDia - 2 * MainTabNew.wOne5 - 8;

    /// <summary>How far the lines are scrolled.</summary>
    internal int yScrolled => list.cmx;

    private int yLines => yDia + MainTabNew.wOne5 + MainTabNew.wOneItem;

    public static void initStatics() => closeAll();

    /// <summary>Forgets every talk, for a character that enters the world.</summary>
    public static void closeAll()
    {
        // The three are reset together, or curentfocus would go on pointing at a tab that is no
        // longer in the list.
        vecChatTab.removeAllElements();
        idSelect = 0;
        curentfocus = null;
    }

    /// <summary>
    /// Moves only idSelect, and an unknown name leaves it as it was. The tab comes to the front at
    /// the next updateSelect.
    /// </summary>
    public static void setIndexFocus(string name)
    {
        var index = indexOf(name);
        if (index >= 0)
        {
            idSelect = index;
        }
    }

    public void addNewChat(string name, string FristContent, string content, sbyte type, bool isFocus)
    {
        var index = indexOf(name);
        if (index < 0)
        {
            // The size before adding is the new tab's place. Searching by name afterwards would
            // not do: a friend request renames its tab to T.addFriend while it is being built.
            index = vecChatTab.size();
            vecChatTab.addElement(new ChatDetail(name, type));
            // The row stores which tabs are visible, so it has to be laid out again when their
            // number changes.
            tabs.layOut();
        }

        if (isFocus)
        {
            idSelect = index;
        }

        // Empty content only makes sure that the tab exists, for instance to open a talk.
        if (content != "")
        {
            var tab = vecChatTab.elementAt(index)!;
            tab.addString(FristContent + content, name);
            if (!tab.isOnShow)
            {
                EventScreen.addEvent(name, MainEvent.CHAT, EventScreen.beginning(content), 0);
            }
        }
    }

    /// <summary>Prepares the window for being shown.</summary>
    public void init()
    {
        cmdMenu.setPos(xDia + wDia - 12, yDia - 14, PaintInfoGameScreen.fraCloseMenu, "");
        left = cmdMenu;
        updateSelect();
    }

    /// <summary>
    /// The tab on show may grow past ChatDetail.LinesKept, since addString trims only the others.
    /// This cuts that one as well: of 95 lines the oldest 15 go.
    /// </summary>
    public void checkRemoveText()
    {
        foreach (var tab in vecChatTab)
        {
            tab.trim();
        }
    }

    /// <summary>
    /// Commands copy their caption when they are built, so this has to run after the texts in T
    /// change.
    /// </summary>
    public void setCaptionCmd()
    {
        cmdChat.caption = T.chat;
        cmdDelete.caption = T.delTabChat;
        cmdClose.caption = T.trora;
        cmdOkAdd.caption = T.chapnhan;
        cmdCancelAdd.caption = T.tuchoi;
    }

    /// <summary>Brings the selected tab to the front, at its newest lines.</summary>
    public void updateSelect()
    {
        // With three tabs an index of 5 becomes 2. Without tabs it becomes 0, and the code counts
        // on elementAt giving null there.
        idSelect = Math.Clamp(idSelect, 0, Math.Max(0, vecChatTab.size() - 1));
        curentfocus = vecChatTab.elementAt(idSelect);
        // Cleared first, because without a tab nothing else would replace the buttons of the one
        // before.
        center = right = null;
        if (curentfocus is { } tab)
        {
            tab.kind.focus(tab, this);
            tab.timeNew = -1;
            // Setting offset and target alike makes the lines jump to the end instead of gliding
            // there. limY is up to date, as addString and trim both recompute it.
            list.cmxLim = list.cmtoX = list.cmx = tab.limY;
        }

        tabs.layOut();
    }

    /// <summary>Follows new lines, unless the player has scrolled up from where they ended before.</summary>
    public void updateCameraNew(int end)
    {
        list.cmxLim = curentfocus?.limY ?? 0;
        // A quarter of the window's height still counts as being at the end. With hDia 240 and an
        // old end of 300, a target of 250 follows the new lines, while 230 stays where it is.
        if (end < list.cmtoX + hDia / 4)
        {
            list.cmtoX = list.cmxLim;
        }
    }

    internal override bool isIdle => true;

    public override bool hasText => curentfocus?.tfchat != null;

    public override void keypress(int keyCode)
    {
        if (keyCode == MyKeyMap.Back)
        {
            close();
        }
        else if (curentfocus?.tfchat is { } field)
        {
            // A tap on the lines has taken the focus, but typing can mean nothing else.
            field.setFocus(true);
            field.keyPressed(keyCode);
        }
    }

    public override void update()
    {
        list.update_Pos_UP_DOWN();
        list.moveCamera();
        updatekey();
        updatePointer();
    }

    public override void updatekey()
    {
        if (ListKeys.up())
        {
            scroll(-KeyReach);
        }
        else if (ListKeys.down())
        {
            scroll(KeyReach);
        }

        var by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : 0;
        // With a text in the field they move its caret.
        if (by != 0 && vecChatTab.size() > 0 && curentfocus?.tfchat is null or { text: "" })
        {
            // Left stops at the first tab, but right wraps round: of three tabs, the one after
            // index 2 is 0.
            select(by < 0 ? Math.Max(0, idSelect - 1) : (idSelect + 1) % vecChatTab.size());
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        if (vecChatTab.size() > 0 && GameCanvas.isPointSelect(xDia, yDia, wDia, MainTabNew.wOneItem))
        {
            var target = tabs.tabAt(GameCanvas.px);
            if (target != idSelect)
            {
                // Taken before the switch, because base.updatePointer and the field of the tab now
                // in front run next and would see the same tap.
                GameCanvas.takeTap();
                select(target);
            }
        }

        base.updatePointer();
        curentfocus?.tfchat?.update();
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        var title = GameCanvas.hCommand;
        // The frame reaches 10 pixels past the window on both sides, 6 below it, and the title's
        // height plus 6 above it.
        paintDialogNew(g, xDia - 10, yDia - title - 6, wDia + 20, hDia + title + 12, 0);
        paintRectNice(g, xDia, yLines, wDia, yDia + hDia - yLines, 2);
        FontBorderColor(g, T.trochuyen, GameCanvas.hw, yDia - title + title / 4, mFont.CENTER, MainTabNew.COLOR_WHITE);
        if (curentfocus is { } tab)
        {
            tabs.paint(g);
            paintLines(g, tab);
            tab.tfchat?.paint(g);
        }
        else
        {
            mFont.tahoma_7_white.drawString(g, T.noMessage, GameCanvas.hw, yLines + 2, mFont.CENTER, mGraphics.isFalse);
        }

        base.paint(g);
    }

    /// <summary>
    /// Conversation.begin calls this through GameCanvas.msgchat, so the window must exist before
    /// the first talk is added.
    /// </summary>
    internal TField newField()
    {
        const int margin = 5;
        return new TField(xDia + margin, yDia + hDia - TField.getHeight() - margin, wDia - 2 * margin) { maxTextLenght = ChatTextField.LongestText };
    }

    private static int indexOf(string name)
    {
        for (var i = 0; i < vecChatTab.size(); i++)
        {
            if (vecChatTab.elementAt(i)!.name == name)
            {
                return i;
            }
        }

        return -1;
    }

    private void paintLines(mGraphics g, ChatDetail tab)
    {
        var bottom = tab.tfchat is { } field ? field.y - 1 : yDia + hDia - 2;
        g.setClip(xDia, yLines, wDia, bottom - yLines);
        const int height = GameCanvas.hText;
        var top = yLines + 2 - list.cmx;
        for (var i = Math.Max(0, list.cmx / height - 1); i < tab.vecDetail.size() && top + i * height < bottom; i++)
        {
            var line = tab.vecDetail.elementAt(i)!;
            MainTabNew.setTextColor(line.color).drawString(g, line.text, xDia + MainTabNew.wOne5, top + i * height, mFont.LEFT, mGraphics.isTrue);
        }

        GameCanvas.resetTrans(g);
        if (list.cmxLim > 0)
        {
            bar.setInfo(xDia + wDia - 5, yLines + 4, bottom - yLines - 7, MainTabNew.color[2]);
            // The clamp keeps the bar in its track while the offset is out of range: -8 counts as
            // 0.
            bar.setYScrool(Math.Clamp(list.cmx, 0, list.cmxLim), list.cmxLim);
            bar.paint(g);
        }
    }

    private void select(int tab)
    {
        // Selecting the focused tab again must do nothing, since updateSelect empties the field of
        // a talk and would lose what is typed.
        if (tab != idSelect)
        {
            idSelect = tab;
            updateSelect();
        }
    }

    private void scroll(int lines) => list.scrollBy(lines * GameCanvas.hText);

    private void openMenu()
    {
        // A single tab would leave closing as the only row, so the menu is skipped.
        if (vecChatTab.size() <= 1)
        {
            close();
            return;
        }

        var rows = new mVector<iCommand>("MsgChat menu");
        // The first tab is the world's, which stays.
        if (idSelect > 0)
        {
            rows.addElement(cmdDelete);
        }

        rows.addElement(cmdClose);
        GameCanvas.menu2.startAt(rows, 2, T.trochuyen, false, null);
    }

    private void close()
    {
        curentfocus?.tfchat?.setFocus(false);
        GameCanvas.end_Dialog();
    }

    private void removeTab()
    {
        if (curentfocus is not { } tab)
        {
            return;
        }

        // Does nothing when the talk has no event waiting.
        EventScreen.setEvent(tab.name, MainEvent.CHAT)?.isRemove = true;
        vecChatTab.removeElement(tab);
        // The tab before the removed one takes the focus: removing index 3 selects 2, and removing
        // 0 stays at 0. updateSelect then replaces curentfocus, which still holds the removed tab.
        idSelect = Math.Max(0, idSelect - 1);
        updateSelect();
    }

    private void answerFriend(sbyte answer)
    {
        // Sent before the tab is removed, because removeTab changes curentfocus and with it the
        // name of who asked.
        GlobalService.gI().Friend(answer, curentfocus?.friend ?? "");
        removeTab();
    }
}
