/*
 * Moves things between the bag and the forge window through the static state of TabRebuildItem and
 * requests to GlobalService. Upgrading, fusing and taking back share rebuild, which notes what was
 * given and then sends the request. Gems, and pieces for inlay or drilling, are only placed
 * locally here, while transfer, wings, materials and medals send a request at once. Commands that
 * call leave drop the selection in the bag, so that the side panel is free for the forge.
 */
namespace Vardeen.Tabs.Goods;

/// <summary>Putting things from the bag into the window of an upgrade beside it, and taking them out again.</summary>
internal static class ForgeCommands
{
    private const int PutIn = 0, TakeOut = 1, PutMaterial = 4, TakeMaterial = 6, WingIn = 2;

    public static readonly GoodsCommand upgrade = new(static () => T.dapdo, (tab, item) => rebuild(tab, item, PutIn));
    public static readonly GoodsCommand fuse = new(static () => T.hopThanh, (tab, item) => rebuild(tab, item, PutMaterial));
    /// <summary>
    /// Fusing materials go back by another request kind than pieces and charms, so the item itself
    /// decides which is sent.
    /// </summary>
    public static readonly GoodsCommand takeBack = new(static () => T.layra, (tab, item) =>
        rebuild(tab, item, item.isMaterialHopNguyenLieu() ? TakeMaterial : TakeOut));

    public static readonly GoodsCommand transfer = new(static () => T.replace, static (_, item) => GlobalService.gI().Replace_Item(PutIn, item.Id));
    public static readonly GoodsCommand wing = new(static () => T.nangcap, static (_, item) => GlobalService.gI().Rebuild_Wing(WingIn, 0, item.Id));
    public static readonly GoodsCommand inlay = new(static () => T.khamNgoc, place), drill = new(static () => T.DucLo, place);

    public static readonly GoodsCommand addGem = new(static () => T.bovao, static (tab, item) =>
    {
        // Tested before adding, so a refused gem changes neither the list nor the selection.
        if (TabRebuildItem.vecGem.size() > tab.numofGem)
        {
            GameCanvas.start_Ok_Dialog(T.khongbothem);
            return;
        }

        TabRebuildItem.addGem(item);
        leave(tab);
    });

    public static readonly GoodsCommand addStack = new(static () => T.bovao, static (tab, item) =>
    {
        // The list and the piece are cleared before the count is tested, so a stack that is too
        // small leaves the window empty.
        TabRebuildItem.vecGem.removeAllElements();
        TabRebuildItem.itemRe = null;
        if (item.numPotion < tab.numofGem)
        {
            GameCanvas.start_Ok_Dialog(T.hetNgoc);
            return;
        }

        // The same item is added once for each gem needed: with numofGem at 3 the list holds it
        // three times. takeStack therefore empties the whole list instead of removing one entry.
        for (var i = 0; i < tab.numofGem; i++)
        {
            TabRebuildItem.addGem(item);
        }

        leave(tab);
    });

    public static readonly GoodsCommand takeGem = new(static () => T.layra, static (_, item) => TabRebuildItem.removeKhamNgoc(item));
    public static readonly GoodsCommand takeStack = new(static () => T.layra, static (_, _) => TabRebuildItem.vecGem.removeAllElements());

    public static readonly GoodsCommand addMaterial = new(static () => T.hoprac, static (_, item) =>
    {
        // No piece is shown as the result while materials are being put in; addMedal differs and
        // shows the medal itself.
        TabRebuildItem.itemRe = null;
        GlobalService.gI().Hop_rac(PutIn, item.Id, item.ItemCatagory);
    });

    public static readonly GoodsCommand takeMaterial = new(static () => T.layra, static (_, item) =>
        GlobalService.gI().Hop_rac(TakeOut, item.Id, item.ItemCatagory));

    public static readonly GoodsCommand addMedal = new(static () => T.bovao, static (_, item) =>
    {
        // The recipe of what lay there before is not its own.
        TabRebuildItem.vecGem.removeAllElements();
        TabRebuildItem.itemRe = item;
        GlobalService.gI().Hop_rac(PutIn, item.Id, item.ItemCatagory);
    });

    private static void rebuild(TabShopNew tab, Item item, int kind)
    {
        // A charm is remembered apart from the piece, so putting one in does not replace
        // itemGiven. UpgradeMode.pay compares itemGiven with the piece shown, and UpgradeMode
        // looks for the next charm by the Id of itemDaMayMan.
        if (item is { ItemCatagory: MainObject.CAT_MATERIAL, typeMaterial: TabRebuildItem.TYPE_BUA_MAY_MAN } && kind == PutIn)
        {
            TabRebuildItem.itemDaMayMan = item;
        }
        else if (kind == PutIn)
        {
            TabRebuildItem.itemGiven = item;
        }

        GlobalService.gI().Rebuild_Item(kind, item.Id, item.ItemCatagory);
        leave(tab);
    }

    /// <summary>
    /// Serves both inlay and drill: the piece is only laid in the window, and no request is sent
    /// from here.
    /// </summary>
    private static void place(TabShopNew tab, Item item)
    {
        TabRebuildItem.itemRe = item;
        TabRebuildItem.countSetpaintinfo = 1;
        leave(tab);
    }

    /// <summary>The side panel is for what the upgrade's own window tells now.</summary>
    private static void leave(TabShopNew tab)
    {
        // Without a side panel, when longwidth is zero, the selection in the bag is kept.
        if (MainTabNew.longwidth > 0)
        {
            tab.select(-1);
        }
    }
}
