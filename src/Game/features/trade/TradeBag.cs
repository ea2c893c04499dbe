/*
 * Keeps a page and a selected item over the player's item vector, and draws both as a grid of 3 by
 * 5 cells with page buttons in the row beneath. Taps come in through takeTap and steps through
 * moveBy, which goes on to select. The selection is held as an item and its index is looked up at
 * each use, so a changed vector can't leave it pointing at a wrong cell. The vector can be
 * replaced at any time, so update has to run to find the item again and bring the page back into
 * range before the page is used for drawing or moving.
 */
namespace Vardeen.Features.Trade;

/// <summary>The player's bag beside the offers, a page at a time.</summary>
internal sealed class TradeBag(int x, int y)
{
    public const int Columns = 3, Rows = 5, PageSize = Columns * Rows;

    private const int ButtonWidth = 24, ButtonHeight = 14;
    private const int Line = 0xBBAA99, Dim = 0x706354, Offered = 0xD63C2D, Selected = 0xFFFFFF;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    private int page;
    /// <summary>
    /// The text is built only when page or page count differ from those stored here; -1 matches no
    /// real page, so the first paint builds it.
    /// </summary>
    private (int page, int pages, string text) count = (-1, -1, "");

    /// <summary>The selected item, which the selection follows when the bag is sent anew.</summary>
    public Item? selected { get; private set; } = things.elementAt(0);

    /// <summary>
    /// Rounds up, so 16 items give (16 + 14) / 15 = 2 pages, and an empty bag still has one page.
    /// </summary>
    public int pages => Math.Max(1, (things.size() + PageSize - 1) / PageSize);

    /// <summary>
    /// A full page gives 15, and the second page of 16 items gives 1. The lower bound covers a page
    /// that lies past the end after the bag has shrunk.
    /// </summary>
    public int itemsOnPage => Math.Clamp(things.size() - page * PageSize, 0, PageSize);

    /// <summary>Top of the cell in which the selected item lies.</summary>
    public int ySelected => y + Math.Max(0, index - page * PageSize) / Columns * cell;

    public bool isFirstColumn => Math.Max(0, index) % Columns == 0;

    private static mVector<Item> things => Item.VecInvetoryPlayer;

    private static int cell => MainTabNew.wOneItem;

    /// <summary>
    /// Searched anew at each read: -1 when nothing is selected or the item isn't in the vector.
    /// </summary>
    private int index => selected == null ? -1 : things.indexOf(selected);

    private int yButtons => y + Rows * cell + (cell - ButtonHeight) / 2;

    private int xNext => x + Columns * cell - ButtonWidth - 4;

    public void update()
    {
        // An item that is selected but not in the vector means that the vector was filled anew, so
        // its counterpart there is sought.
        if (selected != null && index < 0)
        {
            selected = Item.findAgain(selected, things);
        }

        // Fewer items can mean fewer pages, so this follows whatever the vector holds now.
        page = Math.Clamp(page, 0, pages - 1);
    }

    public void select(int index)
    {
        selected = things.elementAt(index);
        // A negative index leaves the page where it is.
        page = index >= 0 ? index / PageSize : page;
    }

    public void moveBy(int by)
    {
        if (things.size() > 0)
        {
            // Without a selection the first step lands on the first cell of the page. Otherwise it
            // stops at the ends: with 20 items, 18 + 3 gives 19, which turns to page 1.
            select(index < 0 ? page * PageSize : Math.Clamp(index + by, 0, things.size() - 1));
        }
    }

    /// <summary>Takes a tap on the cells or the buttons under them, and gives the item that was tapped when it was selected already.</summary>
    public bool takeTap(out Item? again)
    {
        again = null;
        // The buttons go first because they lie in the extra row of the area tested next, which
        // would take their taps.
        if (pages > 1 && (takeTurn(x + 4, -1) || takeTurn(xNext, 1)))
        {
            return true;
        }

        if (!GameCanvas.takeTap(x, y, Columns * cell - 1, (Rows + 1) * cell - 1))
        {
            return false;
        }

        // On page 1, a tap in column 2 of row 1 gives place 5 and so index 20.
        int column = (GameCanvas.px - x) / cell, row = (GameCanvas.py - y) / cell, place = row * Columns + column;
        var tapped = row < Rows && place < itemsOnPage ? things.elementAt(page * PageSize + place) : null;
        // A tap on an empty cell or on the row below gives null here and clears the selection, yet
        // still counts as taken.
        again = tapped == selected ? tapped : null;
        selected = tapped;
        return true;
    }

    public void paint(mGraphics g, TradeTable table)
    {
        for (var i = 0; i < itemsOnPage; i++)
        {
            var item = things.elementAt(page * PageSize + i)!;
            int left = x + i % Columns * cell, top = y + i / Columns * cell;
            item.paintItem(g, left + cell / 2, top + cell / 2, cell, 0, 2);
            if (!Buy_Sell_Screen.isTradeable(item))
            {
                g.drawRegion(AvMain.imgDelaySkill, 0, 0, cell - 1, cell - 1, 0, left + cell / 2, top + cell / 2, Centred, mGraphics.isTrue);
            }

            if (table.find(Buy_Sell_Screen.Own, item) >= 0)
            {
                // The inset of 3 keeps this frame inside that of the selection, which has 1, so
                // both show on one cell.
                frame(g, Offered, left, top, 3);
            }
        }
    }

    public void paintSelection(mGraphics g)
    {
        var place = index - page * PageSize;
        if (index >= 0 && place >= 0 && place < itemsOnPage)
        {
            frame(g, Selected, x + place % Columns * cell, y + place / Columns * cell, 1);
        }
    }

    public void paintPages(mGraphics g)
    {
        if (pages < 2)
        {
            return;
        }

        if (count.page != page || count.pages != pages)
        {
            count = (page, pages, $"{page + 1}/{pages}");
        }

        paintButton(g, x + 4, "<", page > 0);
        paintButton(g, xNext, ">", page < pages - 1);
        mFont.tahoma_7b_black.drawString(g, count.text, x + Columns * cell / 2, yButtons + 1, mFont.CENTER, mGraphics.isTrue);
    }

    public static void frame(mGraphics g, int color, int x, int y, int inset)
    {
        g.setColor(color);
        g.drawRect(x + inset, y + inset, cell - 2 * inset, cell - 2 * inset, mGraphics.isTrue);
    }

    private bool takeTurn(int left, int by)
    {
        // The range is tested before the tap is taken, so a button that can't turn the page leaves
        // its tap to the caller's wider area.
        if (page + by < 0 || page + by >= pages || !GameCanvas.takeTap(left, yButtons, ButtonWidth, ButtonHeight))
        {
            return false;
        }

        page += by;
        // The old item lies on another page; with none selected, moveBy starts at the first cell
        // of the new one.
        selected = null;
        return true;
    }

    private void paintButton(mGraphics g, int left, string sign, bool isOn)
    {
        AvMain.fill(left, yButtons, ButtonWidth, ButtonHeight, isOn ? Line : Dim, g);
        g.setColor(Dim);
        g.drawRect(left, yButtons, ButtonWidth, ButtonHeight, mGraphics.isTrue);
        mFont.tahoma_7b_black.drawString(g, sign, left + ButtonWidth / 2, yButtons + 1, mFont.CENTER, mGraphics.isTrue);
    }
}
