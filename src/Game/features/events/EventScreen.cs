/*
 * Keeps the events that wait for the player and shows them as a scrolling list over the previous
 * screen. addEvent files what comes in, raises the unread number and queues a separate entry for
 * the banner. doEvent either marks an event as removed or hands it to EventKind, which opens a
 * chat or a question. Removal has two stages: isRemove is set first, and dropAnswered takes the
 * entry out later, so code that walks the list must pass over marked entries.
 */
namespace Vardeen.Features.Events;

/// <summary>The list of what waits for the player's answer: invitations and messages.</summary>
public sealed class EventScreen : MainScreen
{
    /// <summary>
    /// The height of a row ties drawing, scrolling and tapping together; all three turn pixels into
    /// rows with it.
    /// </summary>
    private const int rowHeight = GameCanvas.hCommand + 5;
    private const int DeleteWidth = 30, BlinkSteps = 10;
    private const int BannerRoom = 76, ClosingMillis = 600;
    private const int SelectionColor = 0xB5A48D;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    /// <summary>Everything that waits, the oldest first, and what the banner has still to show.</summary>
    public static readonly mVector<MainEvent> vecListEvent = new("EventScreen vecListEvent"), vecEventShow = new("EventScreen vecEventShow");

    private readonly iCommand cmdClose;
    private int wDia, hDia, xDia, yDia;

    /// <summary>When an event was deleted last. Its place stays empty for a while, so that an impatient second click doesn't delete the next one.</summary>
    private long deletedAt;

    /// <summary>
    /// Compared by reference, and null until a row is chosen.
    /// </summary>
    private MainEvent? selected;
    private ListNew list = new(0, 0, 0, 0, 0, 0, 0);

    public EventScreen() => cmdClose = new iCommand("", close);

    /// <summary>The beginning of a message, short enough for the banner.</summary>
    internal static string beginning(string message)
    {
        var lines = mFont.tahoma_7_white.splitFontArray(message, BannerRoom);
        // A message that needs more than one line of 76 pixels is cut to its first line with two
        // dots; an empty one gives an empty text.
        return lines.Length == 0 ? "" : lines.Length == 1 ? lines[0] : lines[0] + "..";
    }

    /// <summary>
    /// Three quarters of a canvas narrower than 240, else 180: a width of 176 gives 132. Both rules
    /// meet at 240, so the width doesn't jump.
    /// </summary>
    private static int width => GameCanvas.w / 4 < 60 ? GameCanvas.w / 4 * 3 : 180;

    private int yRows => yDia + GameCanvas.hCommand;

    public static void initStatics()
    {
        vecListEvent.removeAllElements();
        vecEventShow.removeAllElements();
    }

    /// <summary>Notes that somebody wants something. Who asks twice is renewed.</summary>
    public static void addEvent(string name, int kind, string text, int stake)
    {
        // An event already marked as removed isn't found, so asking again after an answer makes a
        // new entry.
        var pending = setEvent(name, kind);
        if (pending == null)
        {
            pending = new MainEvent(kind, name, text);
            vecListEvent.addElement(pending);
        }

        var isMessage = kind == MainEvent.CHAT;
        // Stays null for invitations. Comparing null with false fails, so they pass both channel
        // tests below and are counted and announced.
        var channel = isMessage ? ChatChannel.of(name) : null;
        pending.contentEvent = isMessage ? text : pending.contentEvent;
        // Such a channel's message is listed with its newest text, but is neither counted nor
        // marked as new.
        if (channel?.isCounted == false)
        {
            return;
        }

        PaintInfoGameScreen.numMess++;
        pending.isNew = true;
        pending.numThachDau = stake;
        if (channel?.isAnnounced == false)
        {
            return;
        }

        // The banner holds its own MainEvent objects, so the text must be renewed here as well.
        // One entry per name and kind keeps a busy sender from filling the queue.
        if (find(vecEventShow, name, kind) is { } waiting)
        {
            waiting.contentEvent = isMessage ? text : waiting.contentEvent;
        }
        else
        {
            vecEventShow.addElement(new MainEvent(kind, name, text));
        }
    }

    /// <summary>What still waits under this name, if anything does.</summary>
    public static MainEvent? setEvent(string name, int kind) => find(vecListEvent, name, kind);

    /// <summary>Opens the list over the current screen, with an event selected.</summary>
    public void open(MainEvent? announced)
    {
        init();
        // Must follow init, which clears the selection. The banner's entry is a different object,
        // so the listed one is looked up by name and kind; it may be gone, and then nothing is
        // selected.
        selected = announced == null ? null : setEvent(announced.nameEvent, announced.IDCmd);
        Show(GameCanvas.currentScreen);
    }

    public void init()
    {
        deletedAt = 0;
        dropAnswered();
        var rows = (GameCanvas.h / 4 * 3 - GameCanvas.hCommand - 10) / rowHeight;
        wDia = width;
        hDia = GameCanvas.hCommand + rowHeight * (rows + 1) + 10;
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2 - GameCanvas.hCommand / 2;
        cmdClose.setPos(xDia + wDia - 12, yDia + 10, PaintInfoGameScreen.fraCloseMenu, "");
        // The scroll limit is left at 0 here, and updateList below works it out from the number of
        // events.
        list = new ListNew(xDia, yRows, wDia, hDia - GameCanvas.hCommand, rowHeight, 0, 0);
        selected = null;
        updateList();
    }

    public override void Show(MainScreen? screen)
    {
        // The player sees it all now.
        PaintInfoGameScreen.numMess = 0;
        // What the list shows needn't be announced any more.
        vecEventShow.removeAllElements();
        base.Show(screen);
    }

    /// <summary>Deletes an event, or lets the player answer it.</summary>
    public void doEvent(bool isRemove, MainEvent pending)
    {
        if (isRemove)
        {
            pending.isRemove = true;
            // The entry is marked but stays in the list, so the rows below don't move up yet.
            // update takes it out when ClosingMillis have passed.
            deletedAt = mSystem.currentTimeMillis();
            return;
        }

        // Show has already set the number to 0, so counting down must stop there.
        PaintInfoGameScreen.numMess = Math.Max(0, PaintInfoGameScreen.numMess - 1);
        pending.isNew = false;
        EventKind.of(pending).open(pending);
    }

    public override void keyBack() => close();

    public override void update()
    {
        lastScreen?.update();
        // After 600 ms the gap may close. Input gathered until then was aimed at the old rows, so
        // it is dropped before they move.
        if (deletedAt != 0 && mSystem.currentTimeMillis() - deletedAt >= ClosingMillis)
        {
            deletedAt = 0;
            GameCanvas.dropInput();
        }

        // Answered invitations go at once, unless a deleted row is still holding its place.
        if (deletedAt == 0)
        {
            dropAnswered();
        }

        updateList();
        list.moveCamera();
    }

    public override void updatekey()
    {
        var by = ListKeys.up() ? -1 : ListKeys.down() ? 1 : 0;
        if (by != 0)
        {
            // A key press ends the wait early. Marked entries must go before the row is worked
            // out, or the selection could land on an invisible one.
            deletedAt = 0;
            dropAnswered();
        }

        if (by != 0 && vecListEvent.size() > 0)
        {
            // With nothing selected, up starts from -1 and not from a step before the result of
            // indexOf. resetSelect then gets the last index as its bound.
            var row = selected == null && by < 0 ? -1 : vecListEvent.indexOf(selected) + by;
            row = resetSelect(row, vecListEvent.size() - 1, true);
            selected = vecListEvent.elementAt(row);
            // Brings the lower edge of the chosen row to the middle of the list.
            list.scrollTo(rowHeight * (row + 1) - list.maxH / 2);
        }

        // An event deleted a moment ago still holds its row but can't be opened.
        if (ListKeys.confirm() && selected is { isRemove: false } pending)
        {
            confirm(pending);
        }
    }

    public override void updatePointer()
    {
        list.update_Pos_UP_DOWN();
        cmdClose.updatePointer();
        if (!GameCanvas.takeTap(xDia, yRows, wDia, list.maxH))
        {
            return;
        }

        // The scroll distance is added, because rows are counted from the list's top and not from
        // the visible edge.
        var row = (GameCanvas.py + list.cmx - yRows) / rowHeight;
        // A tap on the gap of a deleted event finds a marked entry and does nothing.
        if (vecListEvent.elementAt(row) is { isRemove: false } pending)
        {
            selected = pending;
            // The last 30 pixels of a row delete it. Row 0 is excepted, and a tap there opens it;
            // paintRow draws no cross on that row, and confirm offers no deletion.
            doEvent(row > 0 && GameCanvas.px >= xDia + wDia - DeleteWidth, pending);
        }
    }

    public override void paint(mGraphics g)
    {
        lastScreen?.paint(g);
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, T.mevent);
        if (vecListEvent.size() == 0)
        {
            mFont.tahoma_7_white.drawString(g, T.noEvent, GameCanvas.hw, yRows + 6, mFont.CENTER, mGraphics.isFalse);
        }

        g.setClip(xDia + 4, yRows + 3, wDia - 8, list.maxH - 6);
        g.translate(0, -list.cmx);
        // Limits the loop to rows in view. Were rowHeight 30, a scroll of 65 and a list height of
        // 150 would give rows 2 to 7.
        var last = Math.Min(vecListEvent.size(), (list.cmx + list.maxH) / rowHeight + 1);
        for (var i = Math.Max(0, list.cmx / rowHeight); i < last; i++)
        {
            if (vecListEvent.elementAt(i) is { isRemove: false } pending)
            {
                paintRow(g, i, pending);
            }
        }

        GameCanvas.resetTrans(g);
        cmdClose.paint(g, cmdClose.xCmd, cmdClose.yCmd);
    }

    private static MainEvent? find(mVector<MainEvent> events, string name, int kind)
    {
        foreach (var pending in events)
        {
            if (!pending.isRemove && pending.isOf(name, kind))
            {
                return pending;
            }
        }

        return null;
    }

    private static void dropAnswered() => vecListEvent.removeWhere(static pending => pending.isRemove);

    private void updateList()
    {
        // Content height less the room for it, plus 10 pixels. It is 0 when all rows fit.
        list.cmxLim = Math.Max(0, rowHeight * vecListEvent.size() + GameCanvas.hCommand - hDia + 10);
        // When the list has become shorter, the scroll target is drawn back to the new end.
        list.cmtoX = Math.Min(list.cmtoX, list.cmxLim);
    }

    private void paintRow(mGraphics g, int index, MainEvent pending)
    {
        var y = yRows + index * rowHeight + 3;
        if (pending == selected)
        {
            fill(xDia + 4, y - 2, wDia - 8, rowHeight - 1, SelectionColor, g);
        }

        // A new event changes its icon every 10 ticks: bright for ticks 0 to 9, dark for 10 to 19.
        var isDark = pending.isNew && GameCanvas.gameTick % (2 * BlinkSteps) >= BlinkSteps;
        // Two frames per kind, the dark one first: kind 3 uses frames 6 and 7.
        PaintInfoGameScreen.fraEvent?.drawFrame(2 * pending.IDCmd + (isDark ? 0 : 1), xDia + 20, y + rowHeight / 2 - 2, 0, Centred, g);
        if (index > 0)
        {
            PaintInfoGameScreen.fraClose?.drawFrame(0, xDia + wDia - 20, y + rowHeight / 2 - 2, 0, Centred, g);
        }

        mFont.tahoma_7b_white.drawString(g, mFont.tahoma_7b_white.fit(pending.nameEvent, wDia - 35 - DeleteWidth), xDia + 35, y + 1, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_white.drawString(g, pending.contentEvent, xDia + 42, y + 13, mFont.LEFT, mGraphics.isTrue);
        fill(xDia + 6, y + rowHeight - 3, wDia - 12, 1, color[4], g);
    }

    // Enter opens the selected event; one that can be deleted too offers both.
    private void confirm(MainEvent pending)
    {
        if (pending == vecListEvent.elementAt(0))
        {
            doEvent(false, pending);
            return;
        }

        var rows = new mVector<iCommand>("EventScreen menu");
        rows.addElement(new iCommand(T.view, () => doEvent(false, pending)));
        rows.addElement(new iCommand(T.delMess, () => doEvent(true, pending)));
        GameCanvas.menu2.startAt(rows, 2, T.mevent, false, null);
    }

    private void close() => TabScreenNew.showAgain(lastScreen);
}
