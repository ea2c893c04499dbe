/*
 * Orders five of the material in itemRe to be merged, and shows the product that its itemClone
 * names in the centre cell. The tab calls describe every few updates; that call also counts the
 * stack in the bag into owned, which isShort then reads to redden cells.
 */
namespace Vardeen.Tabs.Forge;

/// <summary>Makes a better material of five of one kind.</summary>
internal sealed class CombineMode : ForgeMode
{
    private const int Combine = 5;

    private int owned;

    public override string caption => T.hopThanh;

    public override string? invitation => TabRebuildItem.itemRe == null ? T.hopNguyenLieu : null;

    public override void confirm()
    {
        if (TabRebuildItem.itemRe is { } item)
        {
            TabRebuildItem.order(() => GlobalService.gI().Rebuild_Item(Combine, item.Id, item.ItemCatagory));
        }
    }

    public override void paintSlot(mGraphics g, int slot, int x, int y)
    {
        if (slot != centre)
        {
            TabRebuildItem.itemRe?.paintItem(g, x, y, Icon, 1, 0);
        }
        else if (TabRebuildItem.itemRe?.itemClone is { } product)
        {
            materialOf(product.Id)?.paintItem_notnum(g, x, y, Icon, 1, 0);
        }
    }

    /// <summary>
    /// With 3 owned, slots 3 and 4 are short; the centre is slot 5 and holds the product, so it is
    /// exempt.
    /// </summary>
    public override bool isShort(int slot) => TabRebuildItem.itemRe != null && slot != centre && slot >= owned;

    public override void describe(ForgePanel panel)
    {
        if (TabRebuildItem.itemRe is not { } item)
        {
            return;
        }

        // Counted before the return below, so the cells are right even without a product. No stack
        // counts as 0.
        owned = Item.getItemInventory(item.ItemCatagory, (short)item.Id)?.numPotion ?? 0;
        if (item.itemClone is not { } product)
        {
            return;
        }

        panel.head(materialOf(product.Id)?.itemName, product.colorNameItem);
        panel.wrap(item.infoHop[0], mFont.tahoma_7b_blue);
        panel.add(T.chiphi, mFont.tahoma_7b_white);
        panel.add(item.infoHop[1], mFont.tahoma_7_white, 4);
    }

    public override void finish() => TabRebuildItem.itemRe = null;
}
