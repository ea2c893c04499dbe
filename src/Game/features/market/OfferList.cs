/*
 * Shows one page of offers and asks the server for others. choose and turn only change the
 * category or page number and send a request; the old offers stay until show is called with a new
 * MarketPage. The selection is a row of the current page, so show clears it. The category caption
 * opens a list that lies over the offers, and while it is open tap deals with nothing else.
 */
namespace Vardeen.Features.Market;

/// <summary>The left half of the market: offers of one kind, a page at a time.</summary>
internal sealed class OfferList
{
    private const int AskForPage = 0, AskForOwn = 3;
    /// <summary>
    /// Own is the index of the last entry in categories. The other indexes go to the server as they
    /// are, so the order of that array is part of the protocol.
    /// </summary>
    private const int PageSize = 5, RowHeight = 35, CategoryHeight = 20, Own = 5;
    private const int Chosen = 0xF8B848, Plain = 0xA89982, Edge = 0x706354, Paper = 0xD8BA89, Cell = 0x6B5140;

    private static readonly string[] categories = ["Tất Cả", "Vũ Khí", "Trang Bị", "Trang Sức", "Khác", "Của Tôi"];
    /// <summary>
    /// Static fields are set in the order they are written, so this has to stay below categories.
    /// </summary>
    private static readonly string[] captions = Array.ConvertAll(categories, static name => "Loại: " + name);

    private readonly int x, y, w, h, yList, hList;
    private readonly PageBar bar;
    private (MainItem item, string price, string seller)[] offers = [];
    private int category, selected = -1;
    private bool isChoosing;

    public OfferList(int x, int y, int w, int h)
    {
        (this.x, this.y, this.w, this.h) = (x, y, w, h);
        yList = y + 28;
        // The 50 covers the 28 above the list, the gap of 3 and the page bar of 16. With h 200 the
        // list is 150 high and holds 4 whole rows; from h 225 on it has its full 175, which is 5.
        hList = Math.Min(h - 50, PageSize * RowHeight);
        bar = new PageBar(x + (w - PageBar.Width) / 2, yList + hList + 3);
    }

    /// <summary>
    /// As uint, -1 becomes a huge number, so one comparison turns down both no selection and a row
    /// past the end.
    /// </summary>
    public MainItem? selectedItem => (uint)selected < (uint)offers.Length ? offers[selected].item : null;

    /// <summary>What can be done here is to take back the player's own things.</summary>
    public bool isOwn => selectedItem is { } item ? OfferPanel.isOwn(item) : category == Own;

    private int rows => Math.Min(offers.Length, hList / RowHeight);

    private int xCategory => x + 5;

    private int yCategory => y + 5;

    private int wCategory => w - 10;

    public void unselect() => selected = -1;

    public void show(MarketPage page)
    {
        // The texts are made once for each page, not at each paint.
        offers = Array.ConvertAll(page.offers, static item => (item, $"Giá: {MainItem.getDotNumber(item.priceItem)} Coin", "Bán bởi: " + item.nameSeller));
        selected = -1;
        // The number counts from 0, as the bar shows it plus one.
        bar.set(page.number, page.count);
    }

    /// <summary>Takes a tap anywhere in this half; an open list of categories covers the rest.</summary>
    public bool tap(Action<MainItem> look)
    {
        // With the list open, a call closes it wherever the pointer is. No tap is tested for here,
        // so this should be called only when there is one.
        if (isChoosing)
        {
            isChoosing = false;
            var isInside = GameCanvas.isPoint(xCategory, yCategory, wCategory, categories.Length * CategoryHeight);
            GameCanvas.takeTap();
            if (isInside)
            {
                // A tap on the very bottom edge would give 120 / 20 = 6, one past the last
                // category.
                choose(Math.Min((GameCanvas.py - yCategory) / CategoryHeight, categories.Length - 1));
            }

            return true;
        }

        if (GameCanvas.takeTap(xCategory, yCategory, wCategory, CategoryHeight))
        {
            isChoosing = true;
            GameCanvas.dropInput();
            return true;
        }

        if (GameCanvas.takeTap(x, yList, w, hList))
        {
            var row = (GameCanvas.py - yList) / RowHeight;
            // A tap below the last offer is used up but leaves the selection alone.
            if (row < rows)
            {
                selected = row;
                look(offers[row].item);
            }

            return true;
        }

        turn(bar.takeTap());
        return GameCanvas.takeTap(x, y, w, h);
    }

    /// <summary>Selects the next or the last offer by keys; past the ends the page turns.</summary>
    public void move(int step)
    {
        // From no selection a step of 1 takes the first row and a step of -1 does nothing. From
        // row 0 a step of -1 asks for the page before, if there is one.
        if (selected + step >= 0 && selected + step < rows)
        {
            selected += step;
        }
        else if (selected >= 0)
        {
            turn(step);
        }
    }

    public void nextCategory() => choose((category + 1) % categories.Length);

    public void paint(mGraphics g, bool isFocused)
    {
        g.setColor(isFocused ? Chosen : Edge);
        g.drawRect(x, y, w, h, mGraphics.isFalse);
        g.setClip(x, yList, w, hList);
        for (var i = 0; i < rows; i++)
        {
            paintOffer(g, i, isFocused && i == selected);
        }

        // The bar and the category caption lie outside the clip set above, so they are painted
        // after this.
        GameCanvas.resetTrans(g);
        bar.paint(g);
        if (offers.Length == 0)
        {
            mFont.tahoma_7_black.drawString(g, T.listnull, x + w / 2, yList + 20, mFont.CENTER, mGraphics.isFalse);
        }

        // Comes last, because the open list covers the upper offers.
        paintCategories(g);
    }

    private void choose(int category)
    {
        this.category = category;
        GameCanvas.dropInput();
        // The last argument is the page, as in turn, so a newly chosen category begins at page 0.
        // The player's own offers have an action of their own and send 0 as the category.
        GlobalService.gI().Send_BlackMarket_Action(category == Own ? AskForOwn : AskForPage, category == Own ? 0 : category, 0);
    }

    private void turn(int step)
    {
        if (step != 0 && bar.has(step))
        {
            // Set before the request, which sends bar.page as the page wanted.
            bar.set(bar.page + step, bar.pages);
            GlobalService.gI().Send_BlackMarket_Action(AskForPage, category, bar.page);
        }
    }

    private void paintOffer(mGraphics g, int row, bool isSelected)
    {
        var (item, price, seller) = offers[row];
        var middle = yList + row * RowHeight + RowHeight / 2;
        if (isSelected)
        {
            g.setColor(Chosen);
            g.fillRect(x + 2, middle - 17, w - 4, RowHeight, mGraphics.isTrue);
        }

        // How many there are is written over the picture, in a light colour.
        g.setColor(Cell);
        g.fillRect(x + 5, middle - 15, 30, 30, mGraphics.isTrue);
        item.paintItem(g, x + 20, middle, 30, 0, 0);
        mFont.tahoma_7b_black.drawString(g, item.itemName, x + 40, middle - 17, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_red.drawString(g, price, x + 40, middle - 6, mFont.LEFT, mGraphics.isTrue);
        mFont.tahoma_7_black.drawString(g, seller, x + 40, middle + 4, mFont.LEFT, mGraphics.isTrue);
        g.setColor(Edge);
        g.fillRect(x + 5, middle + 17, w - 10, 1, mGraphics.isTrue);
    }

    private void paintCategories(mGraphics g)
    {
        if (!isChoosing)
        {
            paintCategory(g, yCategory, captions[category], Plain, CategoryHeight);
        }
        else
        {
            AvMain.fill(xCategory, yCategory, wCategory, categories.Length * CategoryHeight, Paper, g);
            for (var i = 0; i < categories.Length; i++)
            {
                paintCategory(g, yCategory + i * CategoryHeight, categories[i], i == category ? Chosen : Plain, CategoryHeight - 1);
            }
        }
    }

    private void paintCategory(mGraphics g, int top, string text, int color, int height)
    {
        AvMain.fill(xCategory, top, wCategory, height, color, g);
        g.setColor(Edge);
        g.drawRect(xCategory, top, wCategory, height, mGraphics.isFalse);
        mFont.tahoma_7b_black.drawString(g, text, xCategory + wCategory / 2, top + 4, mFont.CENTER, mGraphics.isFalse);
    }
}
