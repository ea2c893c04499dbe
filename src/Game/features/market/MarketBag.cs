/*
 * Lists the player's bag for one category at a time, in pages of a grid, with three balances
 * below. update rebuilds the list from Item.VecInvetoryPlayer, finds the selection again and
 * corrects the page; tap, move and paint then work on that list, so update has to run after the
 * bag changes. A change of tab goes through turnTo, which runs update itself. The page number
 * lives in the PageBar, and a thing's index in the list is page times page size plus its place on
 * the page. The tabs stand above y, outside the given height.
 */
using System.Globalization;

namespace Vardeen.Features.Market;

/// <summary>The right half of the market: what the player has to sell, and the purse. It follows the bag.</summary>
internal sealed class MarketBag
{
    private const int TabHeight = 16, TabStrip = 20, PurseHeight = 40;
    private const int Chosen = 0xF8B848, Plain = 0xA89982, Edge = 0x706354;

    private static readonly (string name, int category)[] tabs =
        [("Trang Bị", MainObject.CAT_ITEM), ("Thuốc", MainObject.CAT_POTION), ("Nguyên liệu", MainObject.CAT_MATERIAL)];

    private readonly int x, y, w, h, yGrid, columns, rows;
    private readonly PageBar bar;
    private readonly List<Item> items = [];
    private int tab;
    /// <summary>
    /// Starts at -1 so that the first update finds a difference from an ordinary balance, 0
    /// included, and writes the three texts.
    /// </summary>
    private (long coins, long gems, long account) purse = (-1, -1, -1);
    private string coins = "", gems = "", account = "";

    public MarketBag(int x, int y, int w, int h)
    {
        (this.x, this.y, this.w, this.h) = (x, y, w, h);
        yGrid = y + 5;
        columns = Math.Max(1, (w - 6) / cell);
        // At least one row and one column, since update and move divide by pageSize. With h 200
        // and cells of 24 this is (200 - 40 - 16 - 18) / 24 = 5 rows.
        rows = Math.Max(1, (h - PurseHeight - PageBar.Height - 18) / cell);
        bar = new PageBar(x + (w - PageBar.Width) / 2, yPurse - PageBar.Height - 5);
    }

    public int category => tabs[tab].category;

    /// <summary>What is selected, as long as the bag has it.</summary>
    public Item? selectedItem { get; private set; }

    private static int cell => MainTabNew.wOneItem;

    private int pageSize => columns * rows;

    private int xGrid => x + (w - columns * cell) / 2;

    private int yPurse => y + h - PurseHeight - 5;

    public void update()
    {
        items.Clear();
        for (var i = 0; i < Item.VecInvetoryPlayer.size(); i++)
        {
            if (Item.VecInvetoryPlayer.elementAt(i) is { } item && item.ItemCatagory == category)
            {
                items.Add(item);
            }
        }

        // Searched in the whole bag, not in items. paint and move compare the selection with the
        // entries of items, so it has to be renewed along with them.
        selectedItem = selectedItem == null ? null : Item.findAgain(selectedItem, Item.VecInvetoryPlayer);
        // Rounds up: 31 things at 30 to a page give (31 + 29) / 30 = 2 pages. An empty list gives
        // 0, which the bar raises to 1, and a page that is gone becomes the last one left.
        bar.set(bar.page, (items.Count + pageSize - 1) / pageSize);
        // The fields and the captions differ in name: coin is shown as Vàng, gold as Ngọc.
        var now = (GameScreen.player.coin, GameScreen.player.gold, Player.accountCoin);
        if (purse != now)
        {
            purse = now;
            coins = "Vàng: " + MainItem.getDotNumber(purse.coins);
            gems = "Ngọc: " + MainItem.getDotNumber(purse.gems);
            account = "Coin: " + purse.account.ToString("N0", CultureInfo.InvariantCulture);
        }
    }

    /// <summary>Takes a tap anywhere in this half, tabs included.</summary>
    public bool tap()
    {
        for (var i = 0; i < tabs.Length; i++)
        {
            var (left, width) = placeOfTab(i);
            if (GameCanvas.takeTap(left, y - TabStrip, width, TabHeight))
            {
                turnTo(i);
                return true;
            }
        }

        // One short of the grid on both sides, so that a tap on the far edge can't give a column
        // or row past the last.
        if (GameCanvas.takeTap(xGrid, yGrid, columns * cell - 1, rows * cell - 1))
        {
            // Division comes before multiplication here. On page 1 with 30 to a page, 6 columns
            // and cells of 24, a tap 30 right and 50 down gives 30 + 2 * 6 + 1 = 43.
            var index = bar.page * pageSize + (GameCanvas.py - yGrid) / cell * columns + (GameCanvas.px - xGrid) / cell;
            if (index < items.Count)
            {
                selectedItem = items[index];
            }

            return true;
        }

        var step = bar.takeTap();
        if (step != 0)
        {
            bar.set(bar.page + step, bar.pages);
            // Otherwise the selection would stay on a page that is out of sight.
            selectedItem = null;
        }

        return GameCanvas.takeTap(x, y, w, h);
    }

    /// <summary>Selects the next or the last thing by keys; past the last one the next tab opens.</summary>
    public void move(int step)
    {
        // Without a selection the count starts at -1, so a step of 1 reaches the first thing and a
        // step of -1 does nothing. In an empty tab a step of 1 gives 0, which is past the end, and
        // the next tab opens.
        var index = (selectedItem == null ? -1 : items.IndexOf(selectedItem)) + step;
        if (index >= items.Count)
        {
            turnTo((tab + 1) % tabs.Length);
        }
        else if (index >= 0)
        {
            selectedItem = items[index];
            bar.set(index / pageSize, bar.pages);
        }
    }

    public void paint(mGraphics g, bool isFocused)
    {
        for (var i = 0; i < tabs.Length; i++)
        {
            var (left, width) = placeOfTab(i);
            paintBox(g, left, y - TabStrip, width, TabHeight, i == tab ? Chosen : Plain);
            mFont.tahoma_7b_black.drawString(g, tabs[i].name, left + width / 2, y - TabStrip + 2, mFont.CENTER, mGraphics.isFalse);
        }

        g.setColor(isFocused ? Chosen : Edge);
        g.drawRect(x, y, w, h, mGraphics.isFalse);
        var first = bar.page * pageSize;
        for (var i = first; i < Math.Min(items.Count, first + pageSize); i++)
        {
            paintCell(g, items[i], xGrid + (i - first) % columns * cell, yGrid + (i - first) / columns * cell, isFocused && items[i] == selectedItem);
        }

        bar.paint(g);
        paintBox(g, x + 5, yPurse, w - 10, PurseHeight, Plain);
        mFont.tahoma_7b_black.drawString(g, coins, x + 10, yPurse + 3, mFont.LEFT, mGraphics.isFalse);
        mFont.tahoma_7b_black.drawString(g, gems, x + 10, yPurse + 14, mFont.LEFT, mGraphics.isFalse);
        mFont.tahoma_7b_black.drawString(g, account, x + 10, yPurse + 25, mFont.LEFT, mGraphics.isFalse);
    }

    private static void paintCell(mGraphics g, Item item, int left, int top, bool isSelected)
    {
        paintBox(g, left, top, cell, cell, isSelected ? Chosen : Plain);
        item.paintItem(g, left + cell / 2, top + cell / 2, cell, 0, 0);
        if (isSelected)
        {
            // The colour of a piece may fill its whole cell.
            g.setColor(Chosen);
            g.drawRect(left, top, cell, cell, mGraphics.isFalse);
            g.drawRect(left + 1, top + 1, cell - 2, cell - 2, mGraphics.isFalse);
        }
    }

    private static void paintBox(mGraphics g, int x, int y, int w, int h, int color)
    {
        AvMain.fill(x, y, w, h, color, g);
        g.setColor(Edge);
        g.drawRect(x, y, w, h, mGraphics.isFalse);
    }

    private void turnTo(int tab)
    {
        this.tab = tab;
        selectedItem = null;
        // Page 0 has to be set before update, which keeps the bar's page and would carry the old
        // tab's page over. update then puts in the true count.
        bar.set(0, 1);
        update();
    }

    /// <summary>
    /// Adds up the widths of the tabs before this one, with gaps of 5. tap and paint both ask here,
    /// so what is drawn and what can be hit stay together.
    /// </summary>
    private (int left, int width) placeOfTab(int index)
    {
        var left = x + 5;
        for (var i = 0; i < index; i++)
        {
            left += widthOf(i) + 5;
        }

        return (left, widthOf(index));
    }

    private static int widthOf(int tab) => mFont.tahoma_7b_black.getWidth(tabs[tab].name) + 10;
}
