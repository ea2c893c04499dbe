namespace Vardeen.Tabs.Forge;

/// <summary>A work with what lies in the outer cells.</summary>
internal abstract class PlacingMode : ForgeMode
{
    public override bool isReady => true;

    public override void paintSlot(mGraphics g, int slot, int x, int y)
    {
        if (slot == centre)
        {
            shown(TabRebuildItem.itemRe)?.paintItem_notnum(g, x, y, Icon, 1, 0);
        }
        else
        {
            shown(TabRebuildItem.vecGem.elementAt(slot))?.paintItemNew(g, x, y, Icon, 0, 0);
        }
    }

    public override void describe(ForgePanel panel)
    {
        if (shown(TabRebuildItem.itemRe) is { } product)
        {
            panel.head(product.itemName, product.colorNameItem);
        }
    }

    /// <summary>Materials may have been named before anything was known of them.</summary>
    protected static Item? shown(Item? item) => item is { ItemCatagory: MainObject.CAT_MATERIAL, itemName: null } ? materialOf(item.Id) : item;

    protected static int gemAt(int place) => TabRebuildItem.vecGem.elementAt(place)?.Id ?? -1;
}

/// <summary>A work on a piece of equipment, which tells of itself in the side panel.</summary>
internal abstract class SocketMode : PlacingMode
{
    protected abstract string lacking { get; }

    protected abstract sbyte request { get; }

    public override bool isReady => TabRebuildItem.itemRe != null;

    public override string? invitation => TabRebuildItem.itemRe == null ? T.bovatphamvao : null;

    public override void confirm()
    {
        if (TabRebuildItem.itemRe is not { } item || TabRebuildItem.vecGem.size() == 0)
        {
            GameCanvas.start_Ok_Dialog(lacking);
            return;
        }

        order(item, () => GlobalService.gI().KhamNgoc(request, item.Id, gemAt(0), gemAt(1), gemAt(2)));
    }

    public override void describe(ForgePanel panel) => panel.item = TabRebuildItem.itemRe;

    public override void refresh() => TabRebuildItem.itemRe = renewed(TabRebuildItem.itemRe);
}

/// <summary>Sets up to three gems into the sockets of a piece.</summary>
internal sealed class InlayMode : SocketMode
{
    public override string caption => T.khamNgoc;

    protected override string lacking => T.chuaboitem;

    protected override sbyte request => TabRebuildItem.KHAM_NGOC;
}

/// <summary>Drills another socket with a charm.</summary>
internal sealed class DrillMode : SocketMode
{
    public override string caption => T.DucLo;

    protected override string lacking => T.chuaboduclo;

    protected override sbyte request => TabRebuildItem.DUC_LO;
}

/// <summary>Melts five gems of a kind into one.</summary>
internal sealed class FuseMode : PlacingMode
{
    public override string caption => T.hopngoc;

    public override void confirm()
    {
        if (TabRebuildItem.vecGem.size() == 0)
        {
            GameCanvas.start_Ok_Dialog(T.bongoc);
            return;
        }

        TabRebuildItem.order(static () => GlobalService.gI().KhamNgoc(TabRebuildItem.GHEP_NGOC, gemAt(0), -1, -1, -1));
    }
}
