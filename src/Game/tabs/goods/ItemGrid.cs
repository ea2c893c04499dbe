/*
 * Lays out, scrolls and draws the items of one tab as a grid, and turns a tap into an index of the
 * item list. layOut() has to run before the grid is scrolled, and again whenever the number of
 * items, the page or the tab's position changes, because it fixes the scroll range from them.
 * Indexes given and returned count through the whole list, while cells count from the start of the
 * page, so first is subtracted or added at each crossing. Drawing, taps and placeOf() share the
 * offset scroll.cmx and must treat it alike.
 */
namespace Vardeen.Tabs.Goods;

/// <summary>The cells of a tab of items: where each lies, and how it looks.</summary>
internal sealed class ItemGrid(TabShopNew tab)
{
    /// <summary>
    /// Also the least number of cells that is drawn, so a nearly empty page still shows a full
    /// grid.
    /// </summary>
    public const int PageSize = 42;

    private const int FrameInset = 4;
    private const int Centred = mGraphics.HCENTER | mGraphics.VCENTER;

    public readonly int columns = Math.Max(1, MainTabNew.wblack / MainTabNew.wOneItem);

    private ListNew scroll = new(0, 0, 0, 0, 0, 0, 0);

    private static int cell => MainTabNew.wOneItem;

    private static int height => MainTabNew.hblack - MainTabNew.wOne5 / 2;

    /// <summary>The first item that is shown, and how many are.</summary>
    private int first => tab.currentTab * PageSize;

    /// <summary>
    /// Without pages (maxTab 0) everything from first on is shown. With them, 100 items on page 2
    /// give first 84 and count 16. On a page past the end this is negative, and the loops and tests
    /// below then find no item.
    /// </summary>
    private int count => Math.Min(tab.items.size() - first, tab.maxTab > 0 ? PageSize : int.MaxValue);

    /// <summary>
    /// Rounds up: 50 items without pages in 7 columns make (50 - 1) / 7 + 1 = 8 rows, and 5 items
    /// still make 6, for the 42 cells.
    /// </summary>
    private int rows => (Math.Max(count, PageSize) - 1) / columns + 1;

    public void layOut() => scroll = new ListNew(tab.xBegin, tab.yBegin, MainTabNew.wblack, height, cell, rows, rows * cell - height);

    /// <summary>Brings a cell into view.</summary>
    public void reveal(int index) => scroll.reveal((index - first) / columns * cell, cell);

    /// <summary>Where a cell lies on the screen, and whether in the upper half of the grid.</summary>
    public (int x, int y, bool isUpper) placeOf(int index)
    {
        // Relative to the top of the grid and after scrolling, so a cell scrolled out above gets a
        // negative y and counts as upper half.
        var y = (index - first) / columns * cell - scroll.cmx;
        return (tab.xBegin + (index - first) % columns * cell, tab.yBegin + y, y < height / 2);
    }

    public void update() => scroll.moveCamera();

    public void updatePointer() => scroll.update_Pos_UP_DOWN();

    /// <summary>The item under a tap, which is taken then: -1 beside all items, null without a tap.</summary>
    public int? takeTap()
    {
        // The width stops one short of the right edge, where the division below would give a
        // column too many, which is the first cell of the next row.
        if (!GameCanvas.takeTap(tab.xBegin, tab.yBegin, columns * cell - 1, height))
        {
            return null;
        }

        // With cells of 20, 7 columns and a scroll of 15, a tap 45 right and 30 down is column 2,
        // row 45 / 20 = 2, so place 16.
        var place = (GameCanvas.px - tab.xBegin) / cell + (GameCanvas.py + scroll.cmx - tab.yBegin) / cell * columns;
        return place < count ? first + place : -1;
    }

    public void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        g.setClip(tab.xBegin, tab.yBegin, columns * cell + 1, height + 1);
        g.translate(tab.xBegin, tab.yBegin - scroll.cmx);
        for (var i = 0; i < count; i++)
        {
            if (tab.items.elementAt(first + i) is { } item)
            {
                paintItem(g, item, i % columns * cell, i / columns * cell);
            }
        }

        // Drawn after the items, so the lines lie over them. The loops include the last edge,
        // which is why the clip is one pixel larger than the cells.
        g.setColor(MainTabNew.color[1]);
        for (var column = 0; column <= columns; column++)
        {
            g.fillRect(column * cell, 0, 1, rows * cell, mGraphics.isTrue);
        }

        for (var row = 0; row <= rows; row++)
        {
            g.fillRect(0, row * cell, columns * cell, 1, mGraphics.isTrue);
        }

        var selected = tab.idSelect - first;
        if (tab.idSelect >= 0 && selected >= 0 && selected < count && MainTabNew.Focus == MainTabNew.INFO)
        {
            int x = selected % columns * cell, y = selected / columns * cell;
            frame(g, MainTabNew.color[2], x + 1, y + 1, cell - 2);
            frame(g, MainTabNew.color[3], x, y, cell);
        }

        GameCanvas.resetTrans(g);
    }

    private void paintItem(mGraphics g, Item item, int x, int y)
    {
        int middleX = x + cell / 2, middleY = y + cell / 2;
        // A material may come with its number only. The rest is copied from the template of that
        // number; until that has a name, nothing is drawn and the next paint tries again.
        if (item is { ItemCatagory: MainObject.CAT_MATERIAL, itemName: null })
        {
            if (Item.getMaterial(item.Id) is not { } template)
            {
                Item.put_Material(item.Id);
                return;
            }

            if (template.itemName is not { } name)
            {
                return;
            }

            // Price and currency are taken as a pair, from the item if it has a price, otherwise
            // from the template, so that an amount never gets the other's currency.
            var (price, currency) = item.priceItem > 0 ? (item.priceItem, item.priceType) : (template.priceItem, template.priceType);
            item.setinfo(item.Id, name, template.imageId, item.ItemCatagory, price, currency, template.content, template.value, template.typeMaterial,
                template.canSell, template.canTrade);
            item.colorNameItem = template.colorNameItem;
        }

        item.paintItem(g, middleX, middleY, cell, 0, 2);
        if (item.timeUse > 0 || isResting(item))
        {
            g.drawRegion(AvMain.imgDelaySkill, 0, 0, cell - 1, cell - 1, 0, middleX, middleY, Centred, mGraphics.isTrue);
        }

        if (tab.kind.frame(item) is not 0 and var colour)
        {
            frame(g, colour, x + FrameInset, y + FrameInset, cell - 2 * FrameInset);
        }
    }

    /// <summary>
    /// The pattern comes before the lookup, because typePotion is an index into timeDelayPotion
    /// only for these two potions.
    /// </summary>
    private bool isResting(Item item) => tab.typeTab == MainTabNew.INVENTORY
        && item is { ItemCatagory: MainObject.CAT_POTION, typePotion: Item.HP or Item.MP } && Player.timeDelayPotion[item.typePotion].value > 0;

    private static void frame(mGraphics g, int colour, int x, int y, int size)
    {
        g.setColor(colour);
        g.drawRect(x, y, size, size, mGraphics.isTrue);
    }
}
