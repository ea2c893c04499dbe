/*
 * Lays out buttons in columns inside a framed dialog and scrolls them, while further buttons stay
 * fixed outside the list. A subclass fills cells and then calls place, which must happen before
 * painting, because it sets the list's area and the scroll range. Buttons keep their unscrolled
 * positions; painting and pointer handling both take off scrollList.cmx, so the two must stay in
 * step. For the keys, cells and fixed buttons form one row of places, and choosing a cell scrolls
 * it into view.
 */
namespace Vardeen.Ui;

/// <summary>A framed dialog full of buttons in columns. It scrolls where the screen is too low for all of them.</summary>
public abstract class ButtonSheet : FeatureDialog
{
    private const int HalfButton = iCommand.hButtonCmd / 2, CaptionWidth = 64, LineHeight = 11;
    private const int BarColour = 0x5A5A5A, ThumbColour = 0xE19E42, SmallestList = 20;

    /// <summary>The buttons that scroll.</summary>
    protected readonly List<iCommand> cells = [];

    private readonly string title;
    private readonly int columns, rowHeight;
    /// <summary>
    /// Caption parts by caption, so that measuring and splitting happen once; an empty array means
    /// that the caption fits on one line.
    /// </summary>
    private readonly Dictionary<string, string[]> lines = [];
    private ListNew scrollList = new(0, 0, 0, 0, 0, 0, 0);
    private int firstRow, listTop, listHeight;

    protected ButtonSheet(string title, int width, int height, int columns, int rowHeight) : base(width, height)
    {
        this.title = title;
        this.columns = columns;
        this.rowHeight = rowHeight;
        if (Main.isPC)
        {
            (left, right) = (new iCommand(T.close, CmdClose, this), null);
        }
    }

    /// <summary>The buttons in columns come first, the one above them last.</summary>
    protected override IEnumerable<iCommand> reachable => cells.Concat(buttons);

    /// <summary>
    /// Counted in places, not rows: up and down skip a whole row by moving as many places as there
    /// are columns.
    /// </summary>
    protected override int keySteps() => ListKeys.left() ? -1 : ListKeys.right() ? 1 : ListKeys.up() ? -columns : ListKeys.down() ? columns : 0;

    protected override int placeAfter(int place, int by)
    {
        var isAbove = place >= cells.Count;
        if (isAbove || place + by < 0)
        {
            // From a fixed button a step forward leads to the first cell, and a step back to the
            // first fixed button. A step before the first cell goes to that button too: with 3
            // columns, up from place 1 gives -2. Without fixed buttons the choice stays.
            return isAbove && by > 0 ? 0 : buttons.Count > 0 ? cells.Count : place;
        }

        // Below a button there may be none, though the next row has some.
        return Math.Min(place + by, cells.Count - 1);
    }

    protected override void onChosen(iCommand button)
    {
        // A fixed button is not among the cells, gives -1 and scrolls nothing.
        if (cells.IndexOf(button) is >= 0 and var place)
        {
            // With 3 columns and rows of 30, place 7 is in row 2, which starts at 60.
            scrollList.reveal(place / columns * rowHeight, rowHeight + 5);
        }
    }

    /// <summary>Places the buttons, so far below the dialog's upper edge.</summary>
    protected void place(int fromTop)
    {
        listTop = yDia + fromTop;
        listHeight = Math.Max(1, hDia - fromTop - 5);
        firstRow = listTop + 20;
        // Rows are rounded up: 7 cells in 3 columns make (7 + 2) / 3 = 3.
        int room = wDia - 40, gap = columns == 2 ? 10 : 5, rows = (cells.Count + columns - 1) / columns;
        for (var i = 0; i < cells.Count; i++)
        {
            var button = cells[i];
            // For a dialog 200 wide with 2 columns, room is 160, the first column lies at 40 + 15
            // = 55 and the next 80 + 10 further, at 145.
            button.setPos(xDia + room / (2 * columns) + 15 + (room / columns + gap) * (i % columns), firstRow + rowHeight * (i / columns), null, button.caption);
        }

        // The last value is how far the rows reach past the visible part: 6 rows of 30 in a list
        // 150 high give 180 + 5 - 150 = 35.
        scrollList = new ListNew(xDia + 4, listTop, wDia - 8, listHeight, rowHeight, rows, rowHeight * rows + 5 - listHeight);
    }

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        paintFormList(g, xDia, yDia, wDia, hDia, title);
        paintHead(g);
        g.setClip(xDia + 4, listTop, wDia - 8, listHeight);
        g.translate(0, -scrollList.cmx);
        foreach (var button in cells)
        {
            paintButton(g, button);
            paintChoice(g, button);
        }

        // Ends the scroll shift, so that the fixed buttons stand still.
        GameCanvas.resetTrans(g);
        foreach (var button in buttons)
        {
            paintButton(g, button);
            paintChoice(g, button);
        }

        if (listHeight > SmallestList)
        {
            paintBar(g, scrollList, listTop, listHeight, BarColour, ThumbColour);
        }

        paintCmd(g);
    }

    public override void update()
    {
        scrollList.moveCamera();
        base.update();
    }

    public override void updatePointer()
    {
        scrollList.update_Pos_UP_DOWN();
        // Without this test a cell scrolled out of the list could still take a tap meant for the
        // title or a fixed button.
        var isInside = GameCanvas.isPoint(xDia + 4, listTop, wDia - 8, listHeight);
        foreach (var button in cells)
        {
            var y = button.yCmd - scrollList.cmx;
            // Half a button's height is allowed at both edges, so a cell that is only partly
            // visible can be used.
            if (isInside && y >= listTop - HalfButton && y <= listTop + listHeight + HalfButton)
            {
                button.updatePointer(0, scrollList.cmx);
            }
            else
            {
                // A cell out of reach is not updated, so its frame is put back here; otherwise it
                // would keep the last one.
                button.frameCmd = 0;
            }
        }

        base.updatePointer();
    }

    /// <summary>What stands between the title and the buttons.</summary>
    protected virtual void paintHead(mGraphics g)
    {
    }

    protected override void paintButton(mGraphics g, iCommand button)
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
            // A caption such as "Name: value" breaks after the colon; one with no such break, or
            // with several, is split by width.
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
}
