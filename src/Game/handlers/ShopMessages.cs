/*
 * Turns the server's messages about shops, forge services, player stalls and the open market into
 * lists and windows on the client. npcInfo takes a kind from the message and lets three tables
 * choose how the goods are read, how the shop looks and which forge mode runs; makeShop or
 * makeUpgrade then builds the tab. StoreInfo and BlackMarket begin with a type byte of their own,
 * and stall goods end in fillStall. Results land in static state of TabShopNew, Item and
 * TabRebuildItem, and the reads must keep their order because a read takes up where the last one
 * stopped.
 */
using static Vardeen.Handlers.ReadMessenge;

namespace Vardeen.Handlers;

/// <summary>Shops, stalls, and the windows of the villagers' services.</summary>
internal static class ShopMessages
{
    private const int StallOpens = 1, StallCloses = 2, StallGoods = 3;

    /// <summary>How each kind of shop describes what it sells.</summary>
    private static readonly Dictionary<sbyte, Func<myReader, Item?>> goodsOf = new()
    {
        [SHOP_POTION] = GoodsRecord.readPotion,
        [SHOP_POTION_CLAN] = GoodsRecord.readPotion,
        [SHOP_MATERIAL] = GoodsRecord.readMaterial,
        [SHOP_ITEM] = GoodsRecord.readEquipment,
        [WING] = GoodsRecord.readEquipment,
        [SHOP_VANTIEU] = GoodsRecord.readEquipment,
        [SHOP_ITEM_EVENT] = GoodsRecord.readExchange,
        [SHOP_HAIR] = GoodsRecord.readHair,
        [SHOP_ICONCLAN_FREE] = static r => new MainItem(r.readShort(), 0),
        [SHOP_ICONCLAN_VIP] = static r => new MainItem(r.readShort(), TabShopNew.PriceIconClan),
        [SHOP_OTHER_PLAYER] = GoodsRecord.readOffer,
    };

    /// <summary>The look of a shop, where it has one of its own.</summary>
    private static readonly Dictionary<sbyte, sbyte> shopTabs = new()
    {
        [SHOP_HAIR] = TabShopNew.TOC,
        [SHOP_ICONCLAN_FREE] = TabShopNew.SHOP_BANG,
        [SHOP_ICONCLAN_VIP] = TabShopNew.SHOP_BANG,
        [WING] = TabShopNew.WING,
        [SHOP_VANTIEU] = TabShopNew.SHOP_VANTIEU,
        [SHOP_OTHER_PLAYER] = TabShopNew.SHOP_STORE_OTHER_PLAYER,
    };

    /// <summary>The works of smiths, and the bag beside each.</summary>
    private static readonly Dictionary<sbyte, (Func<ForgeMode> mode, sbyte bag)> upgrades = new()
    {
        [REBUILD] = (static () => new UpgradeMode(), TabShopNew.INVEN_AND_REBUILD),
        [TAB_HOP_NGUYEN_LIEU] = (static () => new CombineMode(), TabShopNew.INVEN_AND_REBUILD),
        [REPLACE] = (static () => new TransferMode(), TabShopNew.INVEN_AND_REPLACE),
        [SHOP_KHAM_NGOC] = (static () => new InlayMode(), TabShopNew.SHOP_KHAM_NGOC),
        [SHOP_GHEP_NGOC] = (static () => new FuseMode(), TabShopNew.SHOP_GHEP_NGOC),
        [SHOP_DUC_LO] = (static () => new DrillMode(), TabShopNew.SHOP_DUC_LO),
        [SHOP_ANY_NGUYEN_LIEU] = (static () => new CraftMode(), TabShopNew.SHOP_ANY_NGUYEN_LIEU),
        [SHOP_HOP_AN] = (static () => new MedalMode(), TabShopNew.SHOP_HOP_AN),
        [SHOP_NANG_CAP_MEDAL] = (static () => new MedalUpgradeMode(), TabShopNew.SHOP_NANG_CAP_MEDEL),
    };

    /// <summary>A villager opens a shop or offers a service, or only says something.</summary>
    public static void npcInfo(Message message)
    {
        var r = message.reader();
        var title = r.readSpeech();
        var kind = r.readByte();
        // A negative kind is no shop but the id of the villager who speaks: with -5, the object -5
        // of CAT_NPC gets the title as its popup and no window opens.
        if (kind < 0)
        {
            if (!r.hasError && MainObject.get_Object(kind, MainObject.CAT_NPC) is { isRemove: false } villager)
            {
                villager.strChatPopup = title;
            }

            return;
        }

        int count = r.readShort();
        var goods = new mVector<Item>("ReadMessenge goods");
        // Kinds without a reader here, such as CHEST or REBUILD, carry a count too, but it goes
        // unused and the goods stay empty.
        if (goodsOf.TryGetValue(kind, out var read))
        {
            // A reader may return null for a record, and OfType drops those, so the list can be
            // shorter than the count.
            foreach (var item in r.readAll(count, read).OfType<Item>())
            {
                goods.addElement(item);
            }
        }

        // These three fields are in the message only for their own kind. Reading one for another
        // kind would take bytes that are not there.
        var caption = kind == SHOP_ITEM_EVENT ? r.readUTF() : "";
        var seller = kind == SHOP_OTHER_PLAYER ? r.readShort() : TabShopNew.idSeller;
        var needs = kind == SHOP_HOP_AN ? ForgeMessages.readNeeds(r) : [];
        // Nothing outside this method has changed up to here, so a message that was cut short
        // leaves the seller and the open window as they were.
        if (r.hasError)
        {
            return;
        }

        TabShopNew.idSeller = seller;
        TabShopNew.isTabHopNL = kind == TAB_HOP_NGUYEN_LIEU;
        // The clan's shops are shown alone, without the player's bag beside them.
        if (kind is SHOP_ICONCLAN_FREE or SHOP_ICONCLAN_VIP or SHOP_POTION_CLAN)
        {
            GoodsWindow.show(0, makeShop(kind, title, goods, caption));
            return;
        }

        // The table holds a factory rather than a mode, so a service gets a new mode at each
        // opening and no state from the one before.
        MainTabNew service = upgrades.TryGetValue(kind, out var upgrade) ? makeUpgrade(title, upgrade.mode(), needs) : makeShop(kind, title, goods, caption);
        // For a kind that is missing from upgrades, TryGetValue has left the tuple at its default,
        // so a plain shop such as SHOP_POTION puts 0 here.
        var beside = kind switch
        {
            CHEST => TabShopNew.INVEN_AND_CHEST,
            PET_KEEPER => TabShopNew.INVEN_AND_PET_KEEPER,
            _ => upgrade.bag,
        };
        // The mark of another player's shop goes on the bag, not on the shop tab.
        var bag = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, T.tabhanhtrang, -1, beside) { isShop_Other_Player = kind == SHOP_OTHER_PLAYER };
        GoodsWindow.show(1, bag, service);
    }

    /// <summary>A stall opens or closes, or is told what it has left.</summary>
    public static void StoreInfo(Message message)
    {
        var r = message.reader();
        switch (r.readByte())
        {
            case StallOpens:
                // The keeper may be out of sight and so null; the sign is read all the same and
                // then has nobody to go to.
                var keeper = MainObject.get_Object(r.readShort(), MainObject.CAT_PLAYER);
                var sign = r.readChat();
                if (!r.hasError)
                {
                    keeper?.setNameStore(sign);
                }

                break;
            case StallCloses:
                var id = r.readShort();
                if (r.hasError)
                {
                    return;
                }

                // When the player's own stall is the one that closes, its goods are cleared as
                // well as the sign over the head.
                if (id == GameScreen.player.ID)
                {
                    StallCommands.emptyStall();
                }

                MainObject.get_Object(id, MainObject.CAT_PLAYER)?.removeNameStore();
                break;
            case StallGoods:
                var goods = r.readAll(r.readByte(), GoodsRecord.readOffer);
                if (!r.hasError)
                {
                    fillStall(goods.OfType<Item>());
                }

                break;
        }

        // Reached for unknown types too, and after an opening or a goods list that failed to read;
        // only a failed closing returns before it.
        MainTabNew.renewInfo();
    }

    /// <summary>A page of the open market.</summary>
    public static void BlackMarket(Message message)
    {
        var r = message.reader();
        // Types other than 0 and 2 are dropped before anything more is read.
        if (r.readByte() is not (0 or 2))
        {
            return;
        }

        var (clanOwner, tax) = (r.readName(), r.readByte());
        var offers = r.readAll(r.readShort(), GoodsRecord.readMarketOffer);
        // Arguments are evaluated from left to right, so the two shorts are read in this order,
        // after the offers. The error check has to follow this line to cover them.
        var page = new MarketPage(clanOwner, tax, [.. offers.OfType<MainItem>()], r.readShort(), r.readShort());
        if (!r.hasError)
        {
            BlackMarketScreen.show(page);
        }
    }

    /// <summary>Nobody says whose goods they are: a keeper's own, or those of the stall that a customer looks at.</summary>
    private static void fillStall(IEnumerable<Item> goods)
    {
        // A player who is selling gets the goods in the own stall. Otherwise they go to the
        // visited stall, or to the own one if none is being visited.
        var visited = GameScreen.player.isSelling() ? null : TabShopNew.visitedStall;
        var stall = visited?.items ?? Item.VecItemSell;
        // The message holds the whole stock, so the list is emptied and refilled. It stays the
        // same object, and a tab built over it needs no new reference.
        stall.removeAllElements();
        foreach (var item in goods)
        {
            item.isSell = visited == null;
            stall.addElement(item);
        }
    }

    private static TabShopNew makeShop(sbyte kind, string title, mVector<Item> goods, string caption)
    {
        // Size 0 means not loaded yet or really empty; both ask the server for the contents, while
        // the tab below is built at once over the same list.
        if (kind == CHEST && Item.VecChestPlayer.size() == 0)
        {
            GlobalService.gI().Update_Char_Chest(TabShopNew.UPDATE, 0, 0, 0);
        }

        // The chest and the pet keeper show the player's own lists and ignore goods. A kind
        // without an entry in shopTabs, such as SHOP_POTION, looks NORMAL.
        var shop = kind switch
        {
            CHEST => new TabShopNew(Item.VecChestPlayer, MainTabNew.CHEST, title, kind, TabShopNew.NORMAL),
            PET_KEEPER => new TabShopNew(Item.VecPetContainer, MainTabNew.PET_KEEPER, title, kind, TabShopNew.INVEN_AND_PET_KEEPER),
            _ => new TabShopNew(goods, MainTabNew.SHOP, title, kind, shopTabs.GetValueOrDefault(kind, TabShopNew.NORMAL)),
        };
        shop.isClan = kind == SHOP_POTION_CLAN;
        shop.setNameCmd(caption);
        return shop;
    }

    private static TabRebuildItem makeUpgrade(string title, ForgeMode mode, (short id, short count)[] needs)
    {
        // What an earlier service left placed is cleared before the new needs go in. Only
        // SHOP_HOP_AN brings needs; other kinds pass an empty array.
        TabRebuildItem.clearPlaced();
        TabRebuildItem.countMaterials();
        ForgeMessages.placeNeeds(needs);
        return new TabRebuildItem(title, mode);
    }
}
