/*
 * Buys, stores, wears, sells and trades through the client's GlobalService and checks that client
 * and server still agree. Most steps go through playUntil, which looks at the server only between
 * two of its steps, and end with addsUp, which compares both purses, the bag and the chest. visit
 * opens a shop by starting the villager's talk on the server directly. The stall test adds a
 * WirePlayer as customer, so there the game's own player has to be found by character and not by
 * place in the list.
 */
using Vardeen.PracticeServer.Goods;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Game.Tests.Practice;

/// <summary>What a player owns is the same in the game and on the server, whatever they do with it.</summary>
[Collection("game")]
public sealed class TradeTests : PracticeTests
{
    private const int Potions = 0, Swords = 1, ChestOut = 0, ChestIn = 1;
    private const int Equipment = MainObject.CAT_ITEM, Potion = MainObject.CAT_POTION;
    private const short SmallPotion = 11;
    private const string Account = "bahiepsi";

    private Character character => server.world.accounts[Account].characters[0];

    [Fact]
    public void ThePurseAndTheBagAddUp()
    {
        enterWorld(Account);
        // The amounts below are compared with what is read here, so both sides must agree before
        // the first purchase.
        playUntil(() => server.online[0].isOnMap && addsUp());
        var (coins, gems) = (character.bag.gold, character.bag.gems);
        var potions = character.bag.count(Thing.potion(SmallPotion));

        visit(-8, 0);
        GlobalService.gI().buy_item(Potions, SmallPotion, 7);
        // Seven potions at 20 each: the purse goes down by 140.
        playUntil(() => character.bag.gold == coins - 7 * 20);
        Assert.Equal(potions + 7, character.bag.count(Thing.potion(SmallPotion)));
        // The purse above is the server's; the client hears of the change later and needs a wait
        // of its own.
        playUntil(addsUp);

        // More than the purse holds.
        GlobalService.gI().buy_item(Potions, SmallPotion, 32000);
        playUntil(() => GameCanvas.currentDialog != null);
        Assert.Equal(coins - 7 * 20, character.bag.gold);

        GlobalService.gI().Update_Char_Chest(ChestIn, SmallPotion, Potion, 5);
        playUntil(() => character.chest.count(Thing.potion(SmallPotion)) == 5 && addsUp());
        // Asks for 99 where only 5 lie in the chest: all 5 come back and no more, so the bag is
        // again at potions + 7.
        GlobalService.gI().Update_Char_Chest(ChestOut, SmallPotion, Potion, 99);
        playUntil(() => character.chest.things.Count == 0 && addsUp());
        Assert.Equal(potions + 7, character.bag.count(Thing.potion(SmallPotion)));

        visit(-5, 0);
        var weapon = (TabShopNew)GameCanvas.shopNpc!.VecTabScreen.elementAt(1)!;
        var things = character.bag.things.Count;
        GlobalService.gI().buy_item(Swords, weapon.items.elementAt(0)!.Id, 1);
        playUntil(() => character.bag.things.Count == things + 1 && addsUp());
        // A new thing goes to the end of the bag, so the last one is the sword just bought. The
        // same holds below for the weapon taken off.
        var bought = character.bag.things[^1];
        var old = character.wardrobe.worn[0];
        GlobalService.gI().Use_Item(bought.serial, 0);
        // Wearing it swaps the two weapons: one leaves the bag and one comes back, so the bag
        // stays at things + 1.
        playUntil(() => character.wardrobe.worn.GetValueOrDefault(0) == bought && addsUp());
        Assert.Equal(old.look, character.bag.things[^1].look);
        playUntil(() => Item.VecEquipPlayer.get(0)?.itemName == server.world.items.nameOf(bought));

        // Worth and purse are read before the sale, while the old weapon is still there to be
        // valued.
        var (rest, worth) = (character.bag.gold, server.world.items.worthOf(old, 1));
        GlobalService.gI().delete_Item(Equipment, character.bag.things[^1].serial, 1);
        playUntil(() => character.bag.things.Count == things && addsUp());
        Assert.Equal((rest + worth, gems), (character.bag.gold, character.bag.gems));

        visit(-52, 0);
        playUntil(() => Item.VecPetContainer.size() == 2);
        // ChestOut, 0, takes out of the pet container as it does out of the chest; the pet then
        // has to show up as worn.
        GlobalService.gI().Update_Pet_Container(ChestOut, Item.VecPetContainer.elementAt(0)!.Id, MainObject.CAT_PET, 1);
        playUntil(() => Item.VecPetContainer.size() == 1 && Item.VecEquipPlayer.get(MainTemplateItem.I_PET) is PetItem);
    }

    [Theory]
    [InlineData(Potion, 1)]
    [InlineData(MainObject.CAT_MATERIAL, 1)]
    [InlineData(MainObject.CAT_QUEST_ITEM, 3)]
    public void AShopTakesAsManyAsItPaysFor(sbyte category, int sold)
    {
        enterWorld(Account);
        playUntil(() => server.online[0].isOnMap);
        var thing = new Thing(category, category == Potion ? SmallPotion : (short)1);
        // Brings the count to exactly 3, adding or removing as needed.
        server.inTurn(() => character.bag.put(server.online[0], thing, 3 - character.bag.count(thing)));
        playUntil(() => Item.getItemInventory(category, thing.id)?.numPotion == 3 && addsUp());
        var purse = character.bag.gold;
        // The price comes from the client while it still holds all three, so the check below
        // compares what the game shows with what the server pays.
        var price = SalePrice.of(Item.getItemInventory(category, thing.id)!);
        GlobalService.gI().delete_Item(category, thing.id, 1);
        playUntil(() => character.bag.count(thing) == 3 - sold && addsUp());
        Assert.Equal(purse + price, character.bag.gold);
    }

    [Fact]
    public void SixQuickPressesOfEnterBuyOneSword()
    {
        enterWorld(Account);
        playUntil(() => server.online[0].isOnMap && addsUp());
        visit(-5, 0);
        var (things, steps) = (character.bag.things.Count, 0);
        GameCanvas.shopNpc!.turnTo(1);
        // The counter lets ten checks of the condition go by, which gives the shop time to take
        // the new tab.
        play(() => ++steps == 10);
        press(Key.Right);
        for (var i = 0; i < 6; i++)
        {
            GameCanvas.keyPressed(MyKeyMap.Fire);
            GameCanvas.keyReleased(MyKeyMap.Fire);
            steps = 0;
            // Three checks between presses: time for the game to notice each, but quick in a row.
            play(() => ++steps == 3);
        }

        // Waits for more than before, not for exactly one more, so that a second sword fails the
        // last check instead of hanging here.
        playUntil(() => character.bag.things.Count > things && addsUp());
        steps = 0;
        // Thirty more checks give late purchases the time to arrive before the swords are counted.
        playUntil(() => ++steps == 30);
        Assert.Equal(things + 1, character.bag.things.Count);
    }

    [Fact]
    public async Task AStallMovesGoodsOneWayAndGemsTheOther()
    {
        // Entered before the game's own player, so the order in server.online says nothing about
        // who is who.
        using var buyer = await WirePlayer.enter(server, "luyentap");
        enterWorld(Account);
        playUntil(() => server.online.All(player => player.isOnMap) && addsUp());
        var seller = character;
        var customer = server.online.First(player => player.character != seller).character!;
        var offers = new mVector<item_sell>();
        offers.addElement(new item_sell { id = SmallPotion, price = 30, soluuong = 4, cat = Potion });
        GlobalService.gI().do_Buy_Sell_Item(0, offers, "Thuốc đây!", 0, 0, 0);
        playUntil(GameScreen.player.isSelling);
        // Gems are added up over both bags: a sale moves them but must leave the sum as it is.
        var (owned, gems) = (seller.bag.count(Thing.potion(SmallPotion)), seller.bag.gems + customer.bag.gems);
        var had = customer.bag.count(Thing.potion(SmallPotion));

        // Nobody buys before they have seen the price, nor after it has closed.
        buy();
        // The same request is sent three times and its answer depends on what went before. The
        // first only shows the price and asks to look again, the second takes the goods and
        // empties the stall, the third finds it closed.
        await buyer.answer(Cmd_Message.NPC_INFO);
        Assert.Contains("xem lại giá", (await buyer.answer(Cmd_Message.INFO_FROM_SERVER)).readUTF(), StringComparison.Ordinal);
        buy();
        Assert.Contains("hết", (await buyer.answer(Cmd_Message.INFO_FROM_SERVER)).readUTF(), StringComparison.Ordinal);
        buy();
        Assert.Contains("đóng", (await buyer.answer(Cmd_Message.INFO_FROM_SERVER)).readUTF(), StringComparison.Ordinal);

        playUntil(() => !GameScreen.player.isSelling() && addsUp());
        Assert.Equal((owned - 4, had + 4), (seller.bag.count(Thing.potion(SmallPotion)), customer.bag.count(Thing.potion(SmallPotion))));
        // The 110 is absolute and depends on the gems that the seller's account begins with.
        Assert.Equal((gems, 110), (seller.bag.gems + customer.bag.gems, seller.bag.gems));

        // The message names no quantity: one purchase takes all 4 potions on offer.
        void buy() => buyer.send(Cmd_Message.MUA_BAN, w =>
        {
            w.writeByte(2);
            w.writeShort(SmallPotion);
            w.writeShort(seller.id);
            w.writeByte(Potion);
        });
    }

    /// <summary>Lets the game run until something is so between two steps of the server.</summary>
    private void playUntil(Func<bool> hasHappened) => play(() =>
    {
        // inTurn must have run the action by the time it returns, since the result is read right
        // after it.
        var isDone = false;
        server.inTurn(() => isDone = hasHappened());
        return isDone;
    });

    private void visit(sbyte villager, int choice)
    {
        GameCanvas.end_Dialog();
        // Cleared first, so that the wait at the end can only be met by the shop opened here.
        GameCanvas.shopNpc = null;
        server.inTurn(() =>
        {
            // Found by character, as other players may be online. The villager must exist and its
            // talk must be a MenuTalk, or this throws.
            var visitor = server.online.First(player => player.character == character).visitor!;
            var found = server.world.maps.Values.SelectMany(map => map.villagers).First(other => other.id == villager);
            ((PracticeServer.Talks.MenuTalk)found.talk!).choices[choice].then.begin(visitor, villager);
        });
        playUntil(() => GameCanvas.shopNpc != null);
    }

    /// <summary>Whether both sides know of the same things and the same money.</summary>
    private bool addsUp() => GameScreen.player.coin == character.bag.gold && GameScreen.player.gold == character.bag.gems
        && isSame(character.bag, Item.VecInvetoryPlayer) && isSame(character.chest, Item.VecChestPlayer);

    /// <summary>
    /// Turns each side into lines of name and count and sorts them: the order of things doesn't
    /// matter, but a missing or doubled one does.
    /// </summary>
    private bool isSame(Store store, mVector<Item> list)
    {
        var tables = server.world.items;
        var known = new List<string>();
        foreach (var item in list)
        {
            // A numPotion of 0 is taken as 1, so that a single thing matches the server's count of
            // 1.
            known.Add($"{item.itemName} {Math.Max(1, item.numPotion)}");
        }

        return known.Order().SequenceEqual(store.things.Select(thing => $"{tables.nameOf(thing)} {store.count(thing)}").Order());
    }
}
