namespace Vardeen.Ui;

/// <summary>A framed dialog full of buttons in columns. It scrolls where the screen is too low for all of them.</summary>
public abstract class ButtonSheet : MainDialog
{
    protected const int CmdClose = 0;

    private const int Margin = 10, HalfButton = iCommand.hButtonCmd / 2, CaptionWidth = 64, LineHeight = 11;
    private const int None = -1, Head = -2;
    private const int BarColour = 0x5A5A5A, ThumbColour = 0xE19E42, BarWidth = 3, SmallestThumb = 18, SmallestList = 20;

    protected readonly mVector<iCommand> vecCmd = new("ButtonSheet buttons");

    private readonly string title;
    private readonly int columns, rowHeight;
    private readonly Dictionary<string, string[]> lines = [];
    private ListNew scrollList = new(0, 0, 0, 0, 0, 0, 0);
    private int firstRow, listTop, listHeight;

    /// <summary>A button above the others.</summary>
    protected iCommand? headButton;

    /// <summary>The button that the keys have chosen.</summary>
    private int chosen = None;

    protected ButtonSheet(string title, int width, int height, int columns, int rowHeight)
    {
        this.title = title;
        this.columns = columns;
        this.rowHeight = rowHeight;
        wDia = Math.Min(width, GameCanvas.w - Margin);
        hDia = Math.Min(height, GameCanvas.h - Margin);
        xDia = GameCanvas.hw - wDia / 2;
        yDia = GameCanvas.hh - hDia / 2;
        GameCanvas.dropInput();
        var cmdClose = new iCommand(T.close, CmdClose, this);
        if (Main.isPC)
        {
            left = cmdClose;
        }
        else
        {
            cmdClose.setPos(xDia + wDia - 13, yDia + 10, PaintInfoGameScreen.fraCloseMenu, "");
            right = cmdClose;
        }
    }

    /// <summary>Places the buttons, so far below the dialog's upper edge.</summary>
    protected void place(int fromTop)
    {
        listTop = yDia + fromTop;
        listHeight = Math.Max(1, hDia - fromTop - 5);
        firstRow = listTop + 20;
        int room = wDia - 40, gap = columns == 2 ? 10 : 5, rows = (vecCmd.size() + columns - 1) / columns;
        for (var i = 0; i < vecCmd.size(); i++)
        {
            var button = vecCmd.elementAt(i)!;
            button.setPos(xDia + room / (2 * columns) + 15 + (room / columns + gap) * (i % columns), firstRow + rowHeight * (i / columns), null, button.caption);
        }

        scrollList = new ListNew(xDia + 4, listTop, wDia - 8, listHeight, rowHeight, rows, rowHeight * rows + 5 - listHeight);
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, title);
        paintHead(g);
        g.setClip(xDia + 4, listTop, wDia - 8, listHeight);
        g.translate(0, -scrollList.cmx);
        for (var i = 0; i < vecCmd.size(); i++)
        {
            var button = vecCmd.elementAt(i)!;
            paintButton(g, button);
            if (i == chosen)
            {
                paintPointer(g, button);
            }
        }

        GameCanvas.resetTrans(g);
        if (headButton != null)
        {
            paintButton(g, headButton);
            if (chosen == Head)
            {
                paintPointer(g, headButton);
            }
        }

        paintBar(g);
        paintCmd(g);
    }

    public override void update()
    {
        scrollList.moveCamera();
        updatekey();
        if (GameCanvas.currentDialog == this)
        {
            updatePointer();
        }
    }

    public override void updatekey()
    {
        var by = ListKeys.left() ? -1 : ListKeys.right() ? 1 : ListKeys.up() ? -columns : ListKeys.down() ? columns : 0;
        if (by != 0)
        {
            choose(chosen == None || (chosen == Head && by > 0) ? 0 : chosen + by);
        }
        else if (chosen != None && ListKeys.confirm())
        {
            (chosen == Head ? headButton : vecCmd.elementAt(chosen))?.perform();
            return;
        }

        base.updatekey();
    }

    public override void updatePointer()
    {
        scrollList.update_Pos_UP_DOWN();
        var isInside = GameCanvas.isPoint(xDia + 4, listTop, wDia - 8, listHeight);
        foreach (var button in vecCmd)
        {
            var y = button.yCmd - scrollList.cmx;
            if (isInside && y >= listTop - HalfButton && y <= listTop + listHeight + HalfButton)
            {
                button.updatePointer(0, scrollList.cmx);
            }
            else
            {
                button.frameCmd = 0;
            }
        }

        headButton?.updatePointer();
        base.updatePointer();
    }

    public override void keypress(int keyCode)
    {
        if (keyCode == MyKeyMap.Back)
        {
            commandPointer(CmdClose, -1);
        }
    }

    /// <summary>What stands between the title and the buttons.</summary>
    protected virtual void paintHead(mGraphics g)
    {
    }

    protected virtual void paintButton(mGraphics g, iCommand button)
    {
        button.paintbutton(g, button.xCmd, button.yCmd);
        paintCaption(g, button);
    }

    /// <summary>A caption that is too long for one line takes two smaller ones.</summary>
    protected void paintCaption(mGraphics g, iCommand button, int shift = 0)
    {
        var caption = button.caption ?? "";
        if (!lines.TryGetValue(caption, out var parts))
        {
            parts = mFont.tahoma_7b_white.getWidth(caption) <= CaptionWidth ? []
                : caption.Split(": ") is [var what, var value] ? [what, value]
                : mFont.tahoma_7_white.splitFontArray(caption, CaptionWidth);
            lines[caption] = parts;
        }

        if (parts.Length == 0)
        {
            button.paintCaptionImage(g, button.xCmd + shift, button.yCmd - 6, mFont.CENTER);
            return;
        }

        for (var i = 0; i < parts.Length; i++)
        {
            mFont.tahoma_7_white.drawString(g, parts[i], button.xCmd, button.yCmd - 7 + LineHeight * i - (parts.Length - 1) * LineHeight / 2, mFont.CENTER, mGraphics.isTrue);
        }
    }

    private static void paintPointer(mGraphics g, iCommand button) =>
        DialogPanel.paintPointer(g, button.xCmd - button.wimgCmd / 2 + 4, button.yCmd);

    private void choose(int button)
    {
        if (button < 0 && headButton != null)
        {
            chosen = Head;
            return;
        }

        if (button >= 0)
        {
            // Below a button there may be none, though the next row has some.
            chosen = Math.Min(button, vecCmd.size() - 1);
        }

        var row = chosen / columns * rowHeight;
        scrollList.reveal(row, rowHeight + 5);
    }

    private void paintBar(mGraphics g)
    {
        if (scrollList.cmxLim == 0 || listHeight <= SmallestList)
        {
            return;
        }

        int x = xDia + wDia - 7, length = listHeight - 6;
        var thumb = Math.Max(SmallestThumb, listHeight * length / (scrollList.cmxLim + listHeight));
        var offset = Math.Clamp(scrollList.cmx, 0, scrollList.cmxLim);
        fill(x, listTop + 3, BarWidth, length, BarColour, g);
        fill(x, listTop + 3 + offset * (length - thumb) / scrollList.cmxLim, BarWidth, thumb, ThumbColour, g);
    }
}
