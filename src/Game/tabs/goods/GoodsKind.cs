/*
 * Decides which commands an item of a grid gets, which command Enter runs and which colour frames
 * the item. The tables are built once; of() picks a kind from them by tab and shop, and
 * offersFor() then keeps the commands of the rules that fit, in the order in which they are
 * written. Rules and frames hold functions, not results: they read the current screen, the forge's
 * chosen items and the player's stall whenever they are asked, so a kind needs no rebuilding when
 * those change. Several rules may fit one item, so alternatives have to exclude each other by
 * their conditions. The small tests at the end are shared by the tables and the frames.
 */
namespace Vardeen.Tabs.Goods;

/// <summary>
/// One use of the grid: what can be done there with which items, and which ones are framed. A new use is a line in the
/// tables here.
/// </summary>
internal sealed record GoodsKind(params GoodsKind.Rule[] rules)
{
    /// <summary>A command, and the items that it is for.</summary>
    public readonly record struct Rule(Func<Item, bool> fits, GoodsCommand command);

    /// <summary>
    /// Written as 0xRRGGBB. A frame of 0 means that none is drawn, so black can't serve as a frame
    /// colour.
    /// </summary>
    private const int Red = 0xD63C2D, Yellow = 0xF9F005;

    /// <summary>The lists that the player owns, by kind of tab, and how many places each has. Other tabs bring their own.</summary>
    private static readonly Dictionary<sbyte, (mVector<Item> list, Func<int>? places)> lists = new()
    {
        [MainTabNew.INVENTORY] = (Item.VecInvetoryPlayer, static () => Player.maxInven),
        [MainTabNew.INVEN_AND_STORE] = (Item.VecInvetoryPlayer, static () => Player.maxInven),
        [MainTabNew.CHEST] = (Item.VecChestPlayer, static () => Player.maxChest),
        [MainTabNew.PET_KEEPER] = (Item.VecPetContainer, static () => Player.maxPet),
        [MainTabNew.CLAN_INVENTORY] = (Item.VecClanInvetory, null),
        [MainTabNew.SELLITEM] = (Item.VecItemSell, null),
    };

    /// <summary>The bag, by what it stands beside.</summary>
    private static readonly Dictionary<sbyte, GoodsKind> bags = new()
    {
        [TabShopNew.NORMAL] = bag(
            new(static item => isInShop && item.canSell == 1, ShopCommands.sell),
            new(static item => isInShop && item.canSell == 1 && isEquipment(item), Clearance.sellMore),
            new(static _ => !isInShop, BagCommands.use),
            new(static item => !isInShop && item is { ItemCatagory: MainObject.CAT_POTION, typePotion: Item.HP or Item.MP }, BagCommands.setKey),
            new(static _ => GameCanvas.currentScreen == GameCanvas.AllInfo, BagCommands.discard)),
        [TabShopNew.INVEN_AND_CHEST] = bag(
            new(isStack, StoreCommands.putSome),
            new(static item => !isStack(item) && item.ItemCatagory != MainObject.CAT_QUEST_ITEM, StoreCommands.putIn)),
        [TabShopNew.INVEN_AND_PET_KEEPER] = bag(new Rule(
            static item => isEquipment(item) && item.type_Only_Item == MainTemplateItem.TYPE_PET, StoreCommands.leavePet)),
        [TabShopNew.INVEN_FOOD_PET] = bag(new Rule(static _ => true, BagCommands.feed)),
        [TabShopNew.INVEN_AND_REBUILD] = bag(
            new(static item => isLuckCharm(item) && !TabShopNew.isTabHopNL && !TabRebuildItem.isLucky, ForgeCommands.upgrade),
            new(static item => isLuckCharm(item) && !TabShopNew.isTabHopNL && TabRebuildItem.isLucky, ForgeCommands.takeBack),
            new(static item => isFusible(item) && !isCurrent(item), ForgeCommands.fuse),
            new(static item => isFusible(item) && isCurrent(item), ForgeCommands.takeBack),
            new(static item => isEquipment(item) && !TabShopNew.isTabHopNL && !isCurrent(item), ForgeCommands.upgrade),
            new(static item => isEquipment(item) && !TabShopNew.isTabHopNL && isCurrent(item), ForgeCommands.takeBack)).framed(frameOfUpgrade),
        [TabShopNew.INVEN_AND_REPLACE] = bag(new Rule(isEquipment, ForgeCommands.transfer)).framed(frameOfTransfer),
        [TabShopNew.INVEN_AND_WING] = bag(new Rule(isWing, ForgeCommands.wing)).framed(frameOfWing),
        [TabShopNew.SHOP_KHAM_NGOC] = bag(
            new(isGem, ForgeCommands.addGem),
            new(static item => isGem(item) && TabRebuildItem.isKham(item), ForgeCommands.takeGem),
            new(static item => isEquipment(item) && !isCurrent(item), ForgeCommands.inlay)).framed(frameOfGem),
        [TabShopNew.SHOP_GHEP_NGOC] = bag(
            new(static item => isGem(item) && !TabRebuildItem.isKham(item), ForgeCommands.addStack),
            new(static item => isGem(item) && TabRebuildItem.isKham(item), ForgeCommands.takeStack)).framed(frameOfGem),
        [TabShopNew.SHOP_DUC_LO] = bag(
            new(isDrillCharm, ForgeCommands.addGem),
            new(isEquipment, ForgeCommands.drill)).framed(frameOfGem),
        [TabShopNew.SHOP_ANY_NGUYEN_LIEU] = new GoodsKind(
            new(static item => isMaterial(item) && !isFirstPlaced(item), ForgeCommands.addMaterial),
            new(static item => isMaterial(item) && isFirstPlaced(item), ForgeCommands.takeMaterial),
            new(static item => !isMaterial(item) || !isFirstPlaced(item), BagCommands.more)).framed(frameOfMaterial),
        [TabShopNew.SHOP_HOP_AN] = new(),
        [TabShopNew.SHOP_NANG_CAP_MEDEL] = new GoodsKind(new Rule(static _ => true, ForgeCommands.addMedal)).framed(frameOfGem),
    };

    /// <summary>Shops, by what they sell.</summary>
    private static readonly Dictionary<sbyte, GoodsKind> shops = new()
    {
        [TabShopNew.NORMAL] = new GoodsKind(
            new(isStack, ShopCommands.buy1),
            new(isStack, ShopCommands.buy10),
            new(isStack, ShopCommands.buy30),
            new(isStack, ShopCommands.buySome),
            new(static item => !isStack(item), ShopCommands.buy)).choosing(ShopCommands.buy),
        [TabShopNew.TOC] = new GoodsKind(
            new(static item => item.priceItem > 0, ShopCommands.buy),
            new(static item => item.priceItem <= 0, ShopCommands.wearHair)).choosing(ShopCommands.buy),
        [TabShopNew.WING] = new GoodsKind(new Rule(static _ => true, ShopCommands.createWing)).choosing(ShopCommands.createWing),
        [TabShopNew.SHOP_BANG] = new(new(static _ => true, ShopCommands.buy), new(static _ => true, ShopCommands.nextIcons)),
        [TabShopNew.SHOP_VANTIEU] = new GoodsKind().choosing(ShopCommands.buy),
        [TabShopNew.SHOP_STORE_OTHER_PLAYER] = new GoodsKind(new Rule(static _ => true, StallCommands.buy)).choosing(StallCommands.buy),
        [TabShopNew.LOTTERY] = new GoodsKind(new Rule(static _ => true, TabLottery.choose)).choosing(TabLottery.choose),
    };

    /// <summary>The player's other lists, by kind of tab.</summary>
    private static readonly Dictionary<sbyte, GoodsKind> others = new()
    {
        [MainTabNew.CHEST] = new(new(isStack, StoreCommands.takeSome), new(static item => !isStack(item), StoreCommands.takeOut)),
        [MainTabNew.PET_KEEPER] = new(
            new(static item => item.ItemCatagory == MainObject.CAT_PET, StoreCommands.feedPet),
            new(static item => item.ItemCatagory == MainObject.CAT_PET, StoreCommands.fetchPet)),
        [MainTabNew.CLAN_INVENTORY] = new(new Rule(static _ => true, BagCommands.use)),
        [MainTabNew.SELLITEM] = new(new(static _ => true, StallCommands.open), new(static _ => true, StallCommands.clear)),
        [MainTabNew.INVEN_AND_STORE] = new GoodsKind(
            new(static item => isEquipment(item) && StallCommands.offerOf(item) == null, StallCommands.offerOne),
            new(static item => isStack(item) && StallCommands.offerOf(item) == null, StallCommands.offerSome)).framed(frameOfOffer),
    };

    /// <summary>The bag beside somebody's stall, which buys nothing.</summary>
    public static readonly GoodsKind visitorsBag = bag();

    /// <summary>
    /// Takes the place of the rules of whichever kind is asked while isSelling() is true, so every
    /// item then offers just these two commands. Only the rules are swapped: frame and main are
    /// still those of the kind that was asked.
    /// </summary>
    private static readonly GoodsKind ownStall = new(new(static _ => true, StallCommands.close), new(static _ => true, StallCommands.advertise));

    /// <summary>Colour of the frame around an item, 0 for none.</summary>
    public Func<Item, int> frame { get; private init; } = static _ => 0;

    /// <summary>What Enter does with the selected item; null opens the menu.</summary>
    public GoodsCommand? main { get; private init; }

    /// <summary>
    /// The null test matters, because two nulls would compare as equal. A shop window that exists
    /// while another screen is current doesn't count, so the bag then offers use instead of sale.
    /// </summary>
    private static bool isInShop => GameCanvas.shopNpc != null && GameCanvas.currentScreen == GameCanvas.shopNpc;

    /// <summary>
    /// For the inventory tab the shop number selects what the bag stands beside, and an unknown
    /// number gives a bag with nothing but "more". For other tabs the kind of tab goes first and
    /// the shop number counts only if the tab isn't in others: a CHEST tab gets the chest's rules
    /// whatever its shop number is. An unknown shop falls back to the NORMAL one, so the result is
    /// never null.
    /// </summary>
    public static GoodsKind of(sbyte tab, sbyte shop) =>
        tab == MainTabNew.INVENTORY ? bags.GetValueOrDefault(shop, visitorsBag)
            : others.GetValueOrDefault(tab) ?? shops.GetValueOrDefault(shop) ?? shops[TabShopNew.NORMAL];

    /// <summary>The list of a kind of tab, null when the tab brings its own, and its places, 0 when it has no pages.</summary>
    public static (mVector<Item>? list, int places) listOf(sbyte tab) =>
        lists.TryGetValue(tab, out var own) ? (own.list, own.places?.Invoke() ?? 0) : (null, 0);

    /// <summary>What can be done with an item now. Whoever keeps a stall can only look after that.</summary>
    public IEnumerable<GoodsCommand> offersFor(Item item) =>
        (GameScreen.player.isSelling() ? ownStall : this).rules.Where(rule => rule.fits(item)).Select(static rule => rule.command);

    /// <summary>
    /// Returns a copy that shares the rules, because a record's "with" leaves the original as it
    /// was. The result must be used, as calling this for its effect alone does nothing.
    /// </summary>
    private GoodsKind framed(Func<Item, int> frame) => this with { frame = frame };

    /// <summary>
    /// Sets what Enter does without adding it to the menu. The two are independent: SHOP_VANTIEU
    /// has no rule at all and yet buys on Enter, so a command wanted in both places must be named
    /// twice.
    /// </summary>
    private GoodsKind choosing(GoodsCommand main) => this with { main = main };

    /// <summary>
    /// Appends "more" as the last rule, fitting every item, so it stands below the other commands.
    /// Kinds made with new GoodsKind directly don't get it and must list it themselves, as
    /// SHOP_ANY_NGUYEN_LIEU does under a condition of its own.
    /// </summary>
    private static GoodsKind bag(params Rule[] rules) => new([.. rules, new(static _ => true, BagCommands.more)]);

    private static bool isEquipment(Item item) => item.ItemCatagory == MainObject.CAT_ITEM;

    /// <summary>
    /// The category is tested along with the type, so an item of another category never passes,
    /// whatever its type field holds.
    /// </summary>
    private static bool isWing(Item item) => isEquipment(item) && item.type_Only_Item == MainTemplateItem.TYPE_CANH;

    private static bool isMaterial(Item item) => item.ItemCatagory == MainObject.CAT_MATERIAL;

    /// <summary>
    /// Potions and materials are handled by number, everything else as single pieces. The shop,
    /// chest and stall tables pair this test with its opposite or with isEquipment, so that an item
    /// gets either the command that asks for a count or the one that doesn't.
    /// </summary>
    private static bool isStack(Item item) => item.ItemCatagory is MainObject.CAT_POTION or MainObject.CAT_MATERIAL;

    /// <summary>
    /// A kind of material, so a gem is also a stack and passes isMaterial; put the narrower test
    /// into a rule meant for gems alone.
    /// </summary>
    private static bool isGem(Item item) => isMaterial(item) && item.typeMaterial == Item.TYPE_NGOC_KHAM;

    private static bool isDrillCharm(Item item) => isMaterial(item) && item.typeMaterial == Item.TYPE_BUA_HUYEN_BI;

    private static bool isLuckCharm(Item item) => isMaterial(item) && item.typeMaterial == TabRebuildItem.TYPE_BUA_MAY_MAN;

    /// <summary>
    /// True only while isTabHopNL is set, whereas the upgrade rules demand that it is not. The two
    /// groups of rules in INVEN_AND_REBUILD therefore never offer fusing and upgrading for the same
    /// item at once.
    /// </summary>
    private static bool isFusible(Item item) => TabShopNew.isTabHopNL && !isLuckCharm(item) && item.isMaterialHopNguyenLieu();

    /// <summary>
    /// Follows the forge's chosen item; with none chosen, isSame gets null and the answer is false.
    /// </summary>
    private static bool isCurrent(Item item) => isSame(item, TabRebuildItem.itemRe);

    /// <summary>
    /// Searches all places of the forge. The first match ends the search, and an empty forge gives
    /// false.
    /// </summary>
    private static bool isPlaced(Item item)
    {
        foreach (var gem in TabRebuildItem.vecGem)
        {
            if (isSame(item, gem))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Looks at place 0 alone. A material at a later place still counts as not taken here, so it
    /// keeps the command to add it, although frameOfMaterial already frames it.
    /// </summary>
    private static bool isFirstPlaced(Item item) => isSame(item, TabRebuildItem.vecGem.elementAt(0));

    /// <summary>
    /// The charm has no place of its own to compare with: while isLucky is set and an item is
    /// chosen, each luck charm in the bag is framed, not one particular stack.
    /// </summary>
    private static int frameOfUpgrade(Item item) => isCurrent(item) || (TabRebuildItem.itemRe != null && TabRebuildItem.isLucky && isLuckCharm(item)) ? Yellow : 0;

    /// <summary>
    /// The item in itemFree is tested first, so it stays yellow even if the same item were in
    /// itemPlus too.
    /// </summary>
    private static int frameOfTransfer(Item item) => isSame(item, TabRebuildItem.itemFree) ? Yellow : isSame(item, TabRebuildItem.itemPlus) ? Red : 0;

    private static int frameOfWing(Item item) => isSame(item, TabRebuildItem.itemWing) ? Yellow : 0;

    private static int frameOfMaterial(Item item) => isCurrent(item) || isPlaced(item) ? Yellow : 0;

    /// <summary>
    /// Marks in red what is already offered while the stall is being prepared. Once the player is
    /// selling, no frame is drawn.
    /// </summary>
    private static int frameOfOffer(Item item) => !GameScreen.player.isSelling() && StallCommands.offerOf(item) != null ? Red : 0;

    /// <summary>
    /// Shared by the gem, drilling and medal grids. The places in the forge count for gems and
    /// drill charms only; any other item is framed only when it is the current one.
    /// </summary>
    private static int frameOfGem(Item item) => isCurrent(item) || ((isGem(item) || isDrillCharm(item)) && isPlaced(item)) ? Yellow : 0;

    /// <summary>
    /// Compares number and category, not the object, so an item still matches after its list has
    /// been filled with new objects. Both parts are needed: a potion 5 and a material 5 are
    /// different items.
    /// </summary>
    private static bool isSame(Item item, Item? other) => other != null && other.Id == item.Id && other.ItemCatagory == item.ItemCatagory;
}
