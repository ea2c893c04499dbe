/*
 * Plays through what can be done with goods in the bag, chest, shops and stalls, in a trade and at
 * the pet keeper's. Items enter the static lists of Item by hand, built by make, or through
 * messages given to receive; a command is then run directly or reached by key and click, and
 * dialogs, lists and sent requests are checked. Several tests change the bag between a question
 * and its answer, because a confirmation may apply only to what was asked about. In windows opened
 * by NPC_INFO the goods are tab 1.
 */
namespace Vardeen.Game.Tests.Tabs;

public sealed class GoodsTests : HandlerTests
{
    private const sbyte Equipment = MainObject.CAT_ITEM, Potion = MainObject.CAT_POTION, Material = MainObject.CAT_MATERIAL;
    private const string More = "Khác";

    public GoodsTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100) { hp = 50, maxHp = 100 };
        GameScreen.addPlayer(GameScreen.player);
        // Only potions 11 and 13 get a template; tests use 99 as a number that has none.
        foreach (var id in new short[] { 11, 13 })
        {
            MainTemplateItem.hashPotionTem.put(id, new MainTemplateItem(id, 0, 20, "Bình " + id, "", 0, 0, 0, 100, true));
        }
    }

    /// <summary>A sword, potion, letter, gem, luck charm, ring and wing, in each window where they may lie.</summary>
    [Theory]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.NORMAL, "sword", "Sử dụng Vứt bỏ Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.NORMAL, "potion", "Sử dụng Gán phím tắt Vứt bỏ Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_CHEST, "sword", "Cất vào Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_CHEST, "potion", "Cất vào Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_CHEST, "letter", "Khác")]
    [InlineData(MainTabNew.CHEST, TabShopNew.NORMAL, "sword", "Lấy ra")]
    [InlineData(MainTabNew.SHOP, TabShopNew.NORMAL, "sword", "Mua")]
    [InlineData(MainTabNew.SHOP, TabShopNew.NORMAL, "potion", "Mua 1 Mua 10 Mua 30 Mua nhiều")]
    [InlineData(MainTabNew.SHOP, TabShopNew.WING, "wing", "Tạo cánh")]
    [InlineData(MainTabNew.SHOP, TabShopNew.SHOP_VANTIEU, "sword", "")]
    [InlineData(MainTabNew.SHOP, TabShopNew.SHOP_STORE_OTHER_PLAYER, "potion", "Mua")]
    [InlineData(MainTabNew.INVEN_AND_STORE, TabShopNew.NORMAL, "potion", "Bày bán")]
    [InlineData(MainTabNew.INVEN_AND_STORE, TabShopNew.NORMAL, "letter", "")]
    [InlineData(MainTabNew.SELLITEM, TabShopNew.NORMAL, "potion", "Hoàn thành Hủy")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_REBUILD, "sword", "Cường hóa Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_REBUILD, "charm", "Cường hóa Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_REBUILD, "potion", "Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_WING, "sword", "Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.INVEN_AND_WING, "wing", "Nâng cấp Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.SHOP_KHAM_NGOC, "gem", "Bỏ vào Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.SHOP_KHAM_NGOC, "sword", "Khảm Ngọc Khác")]
    [InlineData(MainTabNew.INVENTORY, TabShopNew.SHOP_HOP_AN, "gem", "")]
    public void AMenuOffersWhatCanBeDone(sbyte kind, sbyte shop, string item, string expected)
    {
        // The current screen has a say in the menu: on AllInfo the bag offers use and discard,
        // while a bag shown by GoodsWindow offers to sell instead.
        GameCanvas.currentScreen = GameCanvas.AllInfo;
        var tab = new TabShopNew(new mVector<Item>(), kind, "", 0, shop);
        Assert.Equal(expected, captions(tab, make(item)), ignoreCase: true);
    }

    [Fact]
    public void AStackIsThrownAwayOnlyAsFarAsTheQuestionNamesIt()
    {
        GameCanvas.currentScreen = GameCanvas.AllInfo;
        var potion = make("potion");
        potion.numPotion = 20;
        Item.VecInvetoryPlayer.addElement(potion);
        var tab = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", 0, TabShopNew.NORMAL);
        // The question remembers the count it named. Once the stack has grown from 20 to 21,
        // Return sends nothing and asks again; the second Return, given to the right number, sends
        // the request.
        BagCommands.discard.perform(tab, potion);
        Assert.Contains("20 " + potion.itemName, dialogText, StringComparison.Ordinal);

        // Auto-play picks up another one meanwhile.
        potion.numPotion = 21;
        key(Key.Return);
        Assert.Empty(sent(Cmd_Message.DEL_ITEM));
        Assert.Contains("21 " + potion.itemName, dialogText, StringComparison.Ordinal);
        key(Key.Return);
        Assert.Single(sent(Cmd_Message.DEL_ITEM));
    }

    [Fact]
    public void AShopBuysWhatItMayAndAStallKeeperOnlyKeepsTheStall()
    {
        GoodsWindow.show(0, new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", -1, TabShopNew.NORMAL));
        var bag = (TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(0)!;
        var sword = make("sword");
        // Until canSell is 1 no sale is offered. Once the player's stall has a name, the selling
        // commands give way to the two that belong to the stall.
        Assert.Equal(More, captions(bag, sword));
        sword.canSell = 1;
        Assert.Equal($"{T.sell} {T.sellmore} {More}", captions(bag, sword));
        GameScreen.player.setNameStore("Mua đi!");
        Assert.Equal($"{T.NghiBan} Kênh TG", captions(bag, sword));
    }

    [Fact]
    public void AnUnknownPotionLeavesTheRestOfTheList()
    {
        // Stack 99 has no template, but its bytes must still be read, or the stack of 13 after it
        // would be read from the wrong position.
        receive(Cmd_Message.CHAR_INVENTORY, (sbyte)0, Potion, 500L, 7, Potion, (sbyte)3, stack(11, 4), stack(99, 1), stack(13, 2));
        Assert.Equal([(11, 4), (13, 2)], counts());
        Assert.Equal((500, 7), (GameScreen.player.coin, GameScreen.player.gold));

        // Cut short: nothing changes.
        receive(Cmd_Message.CHAR_INVENTORY, (sbyte)0, Potion, 500L, 7, Potion, (sbyte)3, stack(11, 9));
        Assert.Equal([(11, 4), (13, 2)], counts());
        // A first byte of 2 removes one entry by its number, where 0 brings a whole list.
        receive(Cmd_Message.CHAR_INVENTORY, (sbyte)2, Potion, 500L, 7, Potion, (short)11);
        Assert.Equal([(13, 2)], counts());
    }

    /// <summary>The sword that the question named has gone, and a ring has come to its place and number.</summary>
    [Fact]
    public void ASaleIsForTheItemThatTheQuestionNamed()
    {
        var sword = make("sword");
        Item.VecInvetoryPlayer.addElement(make("letter"));
        Item.VecInvetoryPlayer.addElement(sword);
        var bag = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", -1, TabShopNew.NORMAL);
        ask();
        // With the letter gone the sword moves from place 1 to 0. The sale must still go through,
        // so it cannot rely on the place where the sword was.
        Item.VecInvetoryPlayer.removeElementAt(0);
        key(Key.Return);
        var request = new myReader(Assert.Single(sent(Cmd_Message.DEL_ITEM)).getData());
        Assert.Equal((Equipment, sword.Id, 1), (request.readByte(), request.readShort(), request.readByte()));

        ask();
        // make gives ring and sword the same number and category, so a request by number would
        // sell the ring. sent keeps earlier requests; one in all means that none was added.
        Item.VecInvetoryPlayer.setElementAt(make("ring"), 0);
        key(Key.Return);
        Assert.Single(sent(Cmd_Message.DEL_ITEM));

        void ask() => ShopCommands.sell.perform(bag, sword);
    }

    /// <summary>What is thrown away is gone for good.</summary>
    [Theory]
    [InlineData("trắng", MainTabNew.COLOR_WHITE)]
    [InlineData("xanh dương", MainTabNew.COLOR_BLUE)]
    [InlineData("vàng", MainTabNew.COLOR_YELLOW)]
    [InlineData("tím", MainTabNew.COLOR_VIOLET)]
    [InlineData("cam", MainTabNew.COLOR_ORANGE)]
    [InlineData("xanh lá", MainTabNew.COLOR_GREEN)]
    public void OnlyTheColourThatIsNamedGoes(string name, int named)
    {
        for (var colour = 0; colour <= MainTabNew.COLOR_RED; colour++)
        {
            Item.VecInvetoryPlayer.addElement(new MainItem { Id = (short)colour, ItemCatagory = Equipment, itemName = "Kiếm", colorNameItem = colour });
        }

        Clearance.showMenu(new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", -1, TabShopNew.NORMAL));
        foreach (var row in GameCanvas.menu2.menuItems)
        {
            if (row.caption == "Xóa đồ " + name)
            {
                row.perform();
            }
        }

        // The dialog holds its text as separate lines, joined here so that a line break inside the
        // phrase does not matter.
        Assert.Contains($"1 món đồ {name}?", string.Join(' ', ((MsgDialog)GameCanvas.currentDialog!).strinfo!));
        key(Key.Return);
        var request = new myReader(Assert.Single(sent(Cmd_Message.DEL_ITEM)).getData());
        // The short carries the colour here and the last byte is 0; the sale of a single item has
        // the item's number there and ends with 1.
        Assert.Equal((Equipment, named, 0), (request.readByte(), request.readShort(), request.readByte()));
    }

    /// <summary>While the player thinks about the hand, the ring goes and another piece gets its number.</summary>
    [Fact]
    public void OnlyTheChosenRingIsPutOn()
    {
        Item.VecInvetoryPlayer.addElement(make("ring"));
        var bag = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", -1, TabShopNew.NORMAL);
        BagCommands.use.perform(bag, Item.VecInvetoryPlayer.elementAt(0)!);
        // The sword has the ring's number and category, so comparing those two would not show that
        // the chosen piece is gone.
        Item.VecInvetoryPlayer.setElementAt(make("sword"), 0);
        key(Key.Down);
        key(Key.Return);
        Assert.Empty(sent(Cmd_Message.USE_ITEM));

        // The same keys with the ring still in place do send a request, so the silence above comes
        // from the exchange and not from a wrong key.
        Item.VecInvetoryPlayer.setElementAt(make("ring"), 0);
        BagCommands.use.perform(bag, Item.VecInvetoryPlayer.elementAt(0)!);
        key(Key.Down);
        key(Key.Return);
        Assert.Single(sent(Cmd_Message.USE_ITEM));
    }

    [Fact]
    public void WhatHasLeftTheBagIsNotOffered()
    {
        var sword = make("sword");
        Item.VecInvetoryPlayer.addElement(sword);
        Item.VecInvetoryPlayer.addElement(make("potion"));
        Item.VecItemSell.addElement(sword);
        Item.VecItem_Sell_in_store.addElement(new item_sell { id = (short)sword.Id, cat = Equipment, price = 5, soluuong = 1 });
        // Potion 11 goes first, because the loss of another item must leave the offer alone. When
        // the sword goes, it has to vanish from both lists, or the stall would still offer it.
        receive(Cmd_Message.CHAR_INVENTORY, (sbyte)2, Potion, 500L, 7, Potion, (short)11);
        Assert.Equal(1, Item.VecItemSell.size());
        receive(Cmd_Message.CHAR_INVENTORY, (sbyte)2, Equipment, 500L, 7, Equipment, (short)sword.Id);
        Assert.Equal((0, 0), (Item.VecItemSell.size(), Item.VecItem_Sell_in_store.size()));
    }

    /// <summary>
    /// Text that is no number counts as 1, and a number too large is cut to 32767, the most a short
    /// can hold, even with more digits than a long has. Zero and negative numbers come back
    /// unchanged, so a caller cannot take the result for a usable count.
    /// </summary>
    [Theory]
    [InlineData("12", 12)]
    [InlineData("", 1)]
    [InlineData("ba", 1)]
    [InlineData("0", 0)]
    [InlineData("-4", -4)]
    [InlineData("40000", 32767)]
    [InlineData("99999999999999999999999999", 32767)]
    public void ATypedCountIsTakenAsFarAsItGoes(string typed, int count) => Assert.Equal(count, GoodsQuestions.countIn(typed));

    /// <summary>
    /// The prices hold only for level 12 and the static factors set in the test. Colour 5 comes to
    /// exactly 220, the limit in maxPriceItem.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 3)]
    [InlineData(2, 208)]
    [InlineData(5, 220)]
    public void AShopPaysByColourAndLevel(sbyte colour, long price)
    {
        (TabShopNew.priceSellItem, TabShopNew.hesoLv, TabShopNew.hesoColor, TabShopNew.maxPriceItem) = (100, 10, 2, 220);
        var sword = make("sword");
        (sword.colorNameItem, sword.LvItem) = (colour, 12);
        Assert.Equal(price, SalePrice.of(sword));
    }

    [Fact]
    public void EveryPlaceOfTheBagIsReachedByKeys()
    {
        // A page has 42 places in rows of seven, so 63 places need two pages, and the 50 letters
        // reach into the second.
        Player.maxInven = 63;
        for (var i = 0; i < 50; i++)
        {
            Item.VecInvetoryPlayer.addElement(new MainItem(i, "Thư", 1, null, 0, 0));
        }

        var bag = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", -1, TabShopNew.NORMAL);
        GoodsWindow.show(0, bag);
        Assert.Equal(2, bag.maxTab);
        // Place 41 is the last of page 0. Right goes on to 42 on page 1 and Left comes back; Down
        // keeps the column and lands one row further, at 41 + 7 = 48.
        bag.select(41);
        key(Key.Right);
        Assert.Equal((42, 1), (bag.idSelect, bag.currentTab));
        key(Key.Left);
        Assert.Equal((41, 0), (bag.idSelect, bag.currentTab));
        key(Key.Down);
        Assert.Equal((48, 1), (bag.idSelect, bag.currentTab));

        // The second page empties while it is looked at, and has no button to leave it by.
        while (Item.VecInvetoryPlayer.size() > 42)
        {
            Item.VecInvetoryPlayer.removeElementAt(42);
        }

        // One frame has to drop the selection to -1, as place 48 holds nothing any more, and
        // return to page 0. With 42 items left, no page button is offered.
        step(1);
        Assert.Equal((-1, 0), (bag.idSelect, bag.currentTab));
        Assert.DoesNotContain("Trang", captions(bag, bag.items.elementAt(0)!));
    }

    [Fact]
    public void ARingIsComparedWithTheWeakerOfTwo()
    {
        Item.nameInfoItem = ["Sát thương", "Né đòn"];
        Item.colorInfoItem = new sbyte[2];
        Item.isPercentInfoItem = new sbyte[2];
        // Ring one has 30 and 5, ring two only 9 of the second attribute, and the new ring 12 and
        // 7. Against ring two the first text is empty and the second is 7 - 9 = -2. With ring two
        // removed, ring one is left: 12 - 30 = -18 and 7 - 5 = +2.
        Item.VecEquipPlayer.put(MainTemplateItem.I_NHAN1, equipment("Nhẫn", MainTemplateItem.TYPE_NHAN, new(0, 30), new(1, 5)));
        Item.VecEquipPlayer.put(MainTemplateItem.I_NHAN2, equipment("Nhẫn", MainTemplateItem.TYPE_NHAN, new MainInfoItem(1, 9)));
        Assert.Equal(["", "-2"], Comparison.of(equipment("Nhẫn", MainTemplateItem.TYPE_NHAN, new(0, 12), new(1, 7))).texts);
        Item.VecEquipPlayer.remove(MainTemplateItem.I_NHAN2);
        Assert.Equal(["-18", "+2"], Comparison.of(equipment("Nhẫn", MainTemplateItem.TYPE_NHAN, new(0, 12), new(1, 7))).texts);
    }

    [Theory]
    [InlineData("10000", "2", 1)]
    [InlineData("10001", "2", 0)]
    [InlineData("0", "2", 0)]
    [InlineData("5", "0", 0)]
    [InlineData("5", "hai", 0)]
    public void AStallTakesFairPricesOnly(string price, string count, int offers)
    {
        var potion = make("potion");
        potion.numPotion = 20;
        Item.VecInvetoryPlayer.addElement(potion);
        var bag = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVEN_AND_STORE, "", -1, TabShopNew.NORMAL);
        // A price of 10000 is still accepted, while 10001 and 0 are refused, and so is a count of
        // 0. A word as count refuses the offer too, where GoodsQuestions.countIn would have made
        // it 1.
        StallCommands.offerSome.perform(bag, potion);
        type(price);
        key(Key.Tab);
        type(count);
        key(Key.Return);
        key(Key.Return);
        // Both lists must grow together or not at all, since each holds its own record of the same
        // offer.
        Assert.Equal((offers, offers), (Item.VecItemSell.size(), Item.VecItem_Sell_in_store.size()));
        if (offers > 0)
        {
            // The offer is an object of its own with 2 pieces, and the bag's stack keeps its 20.
            // The menu is empty afterwards, so the same potion cannot be offered again from it.
            Assert.Equal((2, 20), (Item.VecItemSell.elementAt(0)!.numPotion, potion.numPotion));
            Assert.Equal("", captions(bag, potion));
        }
    }

    /// <summary>Somebody else has bought the first of two potions; what was chosen is still what is asked about.</summary>
    [Fact]
    public void AVisitedStallTellsItsPriceAndIsRenewed()
    {
        receive(Cmd_Message.NPC_INFO, "Lý Thông", ReadMessenge.SHOP_OTHER_PLAYER, (short)2, offer(11), offer(13), (short)40);
        var stall = (TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!;
        stall.select(1);
        // Only potion 13 is left in the new list. The selection follows it from place 1 to 0, and
        // VecItemSell, the player's own offers, is not touched by the visit.
        receive(Cmd_Message.MUA_BAN, (sbyte)3, (sbyte)1, offer(13));
        step(1);
        Assert.Equal((1, 0, 0), (stall.items.size(), stall.idSelect, Item.VecItemSell.size()));
        StallCommands.buy.perform(stall, stall.items.elementAt(0)!);
        Assert.Contains("Bình 13. Giá 300 ngọc", dialogText);

        // Category, then number and count as shorts, then the price in four bytes with the highest
        // first: 1 * 256 + 44 = 300, as the question says.
        static sbyte[] offer(sbyte id) => [Potion, 0, id, 0, 1, 0, 0, 1, 44];
    }

    [Fact]
    public void WhatHasNoButtonsIsBoughtByASecondClick()
    {
        // Goods of this shop have no commands, as the empty captions in the menu test show, so the
        // first click only selects and the second on the same place asks.
        var shop = new TabShopNew(new mVector<Item>([make("sword")]), MainTabNew.SHOP, "", 13, TabShopNew.SHOP_VANTIEU);
        GoodsWindow.show(0, shop);
        machine.clock.utcMillis += 400;
        click(shop.xBegin + 5, shop.yBegin + 5);
        Assert.Null(GameCanvas.currentDialog);
        click(shop.xBegin + 5, shop.yBegin + 5);
        Assert.Contains("Kiếm", dialogText);
    }

    /// <summary>They were asked for before the trade began, which can only be left from its own window.</summary>
    [Fact]
    public void NoLateWindowCoversATrade()
    {
        receive(Cmd_Message.BUY_SELL, (sbyte)1, "Lý Thông");
        var trade = GameCanvas.currentScreen;
        Assert.IsType<Buy_Sell_Screen>(trade);
        // Shown at another time, either message could bring up its window. Here the very same
        // screen object must remain, not merely one of the same type.
        receive(Cmd_Message.NPC_INFO, "Thuốc", (sbyte)0, (short)1, (short)11);
        receive(Cmd_Message.BLACK_MARKET, (sbyte)0, "", (sbyte)5, (short)0, (short)0, (short)1);
        Assert.Same(trade, GameCanvas.currentScreen);
    }

    [Fact]
    public void ALongNameStaysWithinTheTrade()
    {
        Assert.Equal(rightEdge("Lý"), rightEdge(new string('m', 48)));

        float rightEdge(string partner)
        {
            var (trade, g) = (new Buy_Sell_Screen(), new mGraphics());
            GameCanvas.buy_sell = trade;
            trade.setinfoBuySell(partner);
            trade.Show(null);
            // Only what this paint draws is to be measured, so quads left from showing the trade
            // or from the earlier call are thrown away.
            machine.screen.quads.Clear();
            trade.paint(g);
            g.reset();
            return machine.screen.quads.Max(static quad => quad.c.x);
        }
    }

    [Fact]
    public void AVillagerOpensAShopOrOnlySpeaks()
    {
        var villager = new MainObject(-5, MainObject.CAT_NPC, "", 0, 0);
        GameScreen.addPlayer(villager);
        // A negative number is looked up as a villager on the map, whose popup gets the text. From
        // 0 up, as below, the number chooses a window.
        receive(Cmd_Message.NPC_INFO, "Chào!", (sbyte)-5);
        Assert.Equal(("Chào!", null), (villager.strChatPopup, GameCanvas.shopNpc));

        receive(Cmd_Message.NPC_INFO, "Thuốc", (sbyte)0, (short)3, (short)11, (short)99, (short)13);
        var shop = (TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!;
        Assert.Equal([11, 13], new[] { shop.items.elementAt(0)!.Id, shop.items.elementAt(1)!.Id });
        Assert.Equal((1, 2), (GameCanvas.shopNpc.selectTab, shop.items.size()));

        // Checked beforehand, so that the single request afterwards must come from opening window
        // 3, whose contents the client asks for separately.
        Assert.Empty(sent(Cmd_Message.UPDATE_CHAR_CHEST));
        receive(Cmd_Message.NPC_INFO, "Rương", (sbyte)3, (short)0);
        Assert.Single(sent(Cmd_Message.UPDATE_CHAR_CHEST));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(6)]
    [InlineData(38)]
    public void WithoutASidePanelTheDescriptionFloatsInsideTheScreen(int place)
    {
        (GameCanvas.w, GameCanvas.h, GameCanvas.hw) = (300, 240, 150);
        // Twenty attributes make the description longer than its popup, which the scroll limit
        // above 0 confirms. With rows of seven, places 0 and 6 are the ends of the first row and
        // 38 lies in the sixth and last, so the popup is tried near several edges.
        Item.nameInfoItem = [.. Enumerable.Range(0, 20).Select(static i => "Thuộc tính " + i)];
        Item.colorInfoItem = Item.isPercentInfoItem = new sbyte[20];
        for (var i = 0; i < 40; i++)
        {
            Item.VecInvetoryPlayer.addElement(equipment("Kiếm", MainTemplateItem.TYPE_VUKHI1, [.. Enumerable.Range(0, 20).Select(static i => new MainInfoItem(i, 1))]));
        }

        var bag = new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", -1, TabShopNew.NORMAL);
        GoodsWindow.show(0, bag);
        bag.select(place);
        step(20);
        var popup = bag.popup;
        Assert.InRange(popup.xCon, 0, 300 - popup.wContent);
        Assert.InRange(popup.yCon, 0, 240 - MainTabNew.hMaxContent);
        Assert.True(popup.listContent!.cmxLim > 0);
        GameCanvas.currentScreen!.paint(new mGraphics());
    }

    [Fact]
    public void APetIsLeftAtItsKeepersAndTakenBack()
    {
        Item.nameInfoItem = ["Cắn"];
        Item.colorInfoItem = Item.isPercentInfoItem = new sbyte[1];
        // The pet has number 3, which the request and the removal name again. Its attribute is
        // number 0 with 10 and 14, and nameInfoItem[0] turns that into "Cắn: 10-14".
        receive(Cmd_Message.UPDATE_PET_CONTAINER, (sbyte)0, (sbyte)0, (sbyte)9, (sbyte)9, (sbyte)1, "Cáo con", (sbyte)4, (short)3, (short)7, (short)125,
            new sbyte[] { 7, 7, 3, 1 }, 30, new sbyte[14], (sbyte)1, (sbyte)0, 10L, 14L);
        receive(Cmd_Message.NPC_INFO, "Thú", (sbyte)11, (short)0);
        var keeper = (TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!;
        keeper.select(0);
        step(10);
        Assert.Equal(("Cáo con", "Cắn: 10-14"), (keeper.popup.name, keeper.popup.mContent[2]));
        Assert.Equal($"{T.choan} {T.use}", captions(keeper, keeper.items.elementAt(0)!));
        StoreCommands.fetchPet.perform(keeper, keeper.items.elementAt(0)!);
        var request = new myReader(Assert.Single(sent(Cmd_Message.UPDATE_PET_CONTAINER)).getData());
        Assert.Equal((0, 3, 9), (request.readByte(), request.readShort(), request.readByte()));
        // With 2 as second byte the server takes pet 3 out of the container; with 0 there, the
        // earlier message put it in.
        receive(Cmd_Message.UPDATE_PET_CONTAINER, (sbyte)0, (sbyte)2, (sbyte)9, (sbyte)9, (short)3);
        Assert.Equal(0, Item.VecPetContainer.size());
    }

    /// <summary>The bag changes at every purchase, and the next one may follow at once.</summary>
    [Fact]
    public void ButtonsStayWhereTheyAreWhileTheBagChanges()
    {
        receive(Cmd_Message.NPC_INFO, "Thuốc", (sbyte)0, (short)1, (short)11);
        var shop = (TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!;
        click(shop.xBegin + 5, shop.yBegin + 5);
        step(10);
        for (var count = 1; count <= 3; count++)
        {
            // The same point is clicked three times without selecting the potion again, though
            // each answer alters the bag. Buttons that moved or vanished at such a change would
            // leave the number of requests behind count.
            click(MainTabNew.xlongwidth + MainTabNew.longwidth / 4, shop.hSmall + MainTabNew.ylongwidth - 45);
            Assert.Equal(count, sent(Cmd_Message.BUY_ITEM).Count());
            receive(Cmd_Message.CHAR_INVENTORY, (sbyte)1, Potion, 500L, 7, Potion, stack(11, (short)count));
        }
    }

    /// <summary>The stall's own buttons come as soon as it is open; the old ones would open it again.</summary>
    [Fact]
    public void ButtonsChangeWithWhatCanBeDone()
    {
        var potion = make("potion");
        Item.VecInvetoryPlayer.addElement(potion);
        GameScreen.gI().doSellItem();
        var bag = (TabShopNew)((TabScreenNew)GameCanvas.currentScreen!).VecTabScreen.elementAt(0)!;
        click(bag.xBegin + 5, bag.yBegin + 5);
        step(10);
        click(MainTabNew.xlongwidth + MainTabNew.longwidth / 2, bag.hSmall + MainTabNew.ylongwidth - 15);
        Assert.IsType<InputDialog>(GameCanvas.currentDialog);
        GameCanvas.end_Dialog();
        receive(Cmd_Message.MUA_BAN, (sbyte)1, (short)1, "Mua đi!");
        // The item is not selected again, so opening the stall must renew the buttons by itself. A
        // first byte of 4 shows that the click reached a new command instead of the input dialog.
        step(3);
        click(MainTabNew.xlongwidth + MainTabNew.longwidth / 4, bag.hSmall + MainTabNew.ylongwidth - 15);
        Assert.Equal(4, Assert.Single(sent(Cmd_Message.MUA_BAN)).getData()![0]);
    }

    /// <summary>Templates of equipment and materials have the same numbers.</summary>
    [Fact]
    public void AMaterialWaitsForANameOfItsOwn()
    {
        // At first only this equipment template is put in. Its name must not be lent to the
        // material, which stays nameless even after being painted.
        MainTemplateItem.hashItemTem.put(0, new MainTemplateItem(0, "Giáp", 0, 0, 0, 33, [], []));
        receive(Cmd_Message.NPC_INFO, "Vật liệu", (sbyte)4, (short)1, (short)3);
        var shop = (TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!;
        shop.select(0);
        step(10);
        shop.paint(new mGraphics());
        Assert.Null(shop.items.elementAt(0)!.itemName);
        // The template comes later than the item, and the next paint takes name and price from it.
        // The count is 1 all the same, although the template is built with 0.
        MainTemplateItem.hashMaterialTem.put(3, MainItem.MainItem_Material(3, "Ngọc", 0, Material, 70, 1, "", 0, 0, 0, 0, 0));
        shop.paint(new mGraphics());
        var gem = shop.items.elementAt(0)!;
        Assert.Equal(("Ngọc", 70L, 1), (gem.itemName, gem.priceItem, gem.numPotion));
    }

    /// <summary>
    /// doMenu judges by the state at the moment of the call, so a test can change the item or the
    /// player and ask the same tab again. No command gives an empty string.
    /// </summary>
    private static string captions(TabShopNew tab, Item item)
    {
        var words = new List<string>();
        foreach (var command in tab.doMenu(item))
        {
            words.Add(command.caption!);
        }

        return string.Join(' ', words);
    }

    private static (int, int)[] counts()
    {
        var found = new List<(int, int)>();
        foreach (var item in Item.VecInvetoryPlayer)
        {
            found.Add((item.Id, item.numPotion));
        }

        return [.. found];
    }

    /// <summary>
    /// One potion of a CHAR_INVENTORY message, with number and count as shorts, high byte first:
    /// stack(11, 4) gives 0, 11, 0, 4, 1, 1. The high bytes are fixed at 0, so both values must
    /// stay below 256.
    /// </summary>
    private static sbyte[] stack(short id, short count) => [0, (sbyte)id, 0, (sbyte)count, 1, 1];

    /// <summary>
    /// Sword, ring and wing share number 5 and their category, and the tests that swap one for
    /// another depend on it. Any word not listed, "charm" among them, gives a luck charm, which
    /// differs from the gem only in its kind.
    /// </summary>
    private static MainItem make(string item) => item switch
    {
        "sword" => equipment("Kiếm", MainTemplateItem.TYPE_VUKHI1),
        "ring" => equipment("Nhẫn", MainTemplateItem.TYPE_NHAN),
        "wing" => equipment("Cánh", MainTemplateItem.TYPE_CANH),
        "potion" => new MainItem(11, 0, "Bình", "", 5, Potion, 20, Item.HP, 0, 0, 0),
        "letter" => new MainItem(2, "Thư", 1, "", 0, 0),
        "gem" => material(Item.TYPE_NGOC_KHAM),
        _ => material(TabRebuildItem.TYPE_BUA_MAY_MAN),
    };

    private static MainItem material(sbyte kind) => MainItem.MainItem_Material(3, "Ngọc", 0, Material, 0, 0, "", 0, kind, 5, 0, 0);

    private static MainItem equipment(string name, int kind, params MainInfoItem[] attributes) =>
        MainItem.MainItem_Item(5, name, 0, 0, 0, 4, Equipment, attributes, kind, false, -1, 0, 1, 0, 0, 0, 0, 0);
}
