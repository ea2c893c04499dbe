/*
 * Checks through the real client what the practice server does with goods and services: drops,
 * boxes, pets, shops, the clan's store and the inn. Every test starts with enter, which logs in
 * and sets visitor, and character reads through that. State is mostly prepared with server.inTurn,
 * requests go out through GlobalService or as chat commands through say, and play runs the game
 * until the outcome shows. A refusal is awaited by its dialog before the test checks that nothing
 * was taken.
 */
using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Goods;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Tables;
using Vardeen.PracticeServer.Talks;
using Vardeen.PracticeServer.World;
using static Vardeen.Net.Cmd_Message;
using Character = Vardeen.PracticeServer.World.Character;

namespace Vardeen.Game.Tests.Practice;

/// <summary>What lies on the ground, and what villagers offer, is what it says; and whoever refuses tells why, and takes nothing.</summary>
[Collection("game")]
public sealed class ServiceTests : PracticeTests
{
    private const string Account = "bahiepsi";
    private const int Innkeeper = -3;
    private const short HealthPotion = 11;

    /// <summary>
    /// Unset until enter has run, so neither this nor character can be read before it.
    /// </summary>
    private Visitor visitor = null!;

    private Character character => visitor.character;

    [Fact]
    public void AutoPlayTellsThingsOnTheGroundApart()
    {
        enter();
        say("/roi 4 14", "/roi 4 11", "/roi 4 68", "/roi 7 4", "/roi 3 8 0 3");
        play(() => shown().Length == 5);
        // The drops are sorted by ID, so each number belongs to the command in the same place: the
        // first, \"/roi 4 14\", gives 1 and the last, \"/roi 3 8 0 3\", gives 3.
        Assert.Equal([1, 0, 20, 2, 3], shown().Select(static drop => (int)drop.colorName));
    }

    [Fact]
    public void AWordWithANumberForNothingIsRefused()
    {
        enter();
        // Something is put on first, so that a refused \"/thoitrang 999\" would be seen if it
        // changed or cleared it.
        server.inTurn(() => character.fashion.put(206));
        var fashion = fashionOf();
        var told = visitor.zone.drops.Count;
        var gold = character.bag.gold;
        say("/roi 4 999", "/roi 7 -1", "/roi 5 20", "/roi 3 8 99", "/roi 3 8 0 99", "/roi 260 11", "/roi", "/roi 9 9", "/tien -30", "/tien viel", "/bienhinh 7", "/haoquang 3", "/phe 90", "/ketqua 9", "/thoitrang 999");
        // One good command follows the bad ones. Once its drop lies there the earlier ones have
        // had their turn, and the count may have grown by one only.
        say("/roi 4 11");
        play(() => visitor.zone.drops.Count > told);
        Assert.Equal((told + 1, gold, -1, 0, -1), (visitor.zone.drops.Count, character.bag.gold, character.form, character.aura, character.side));
        Assert.Null(visitor.anvil.fate);
        Assert.Equal(fashion, fashionOf());

        // Whoever arrives then finds the world as it is.
        foreach (short map in new[] { 0, 1 })
        {
            say($"/di {map}");
            // While the visitor changes maps there may be none on the server, hence
            // SingleOrDefault.
            play(() => server.visitors.SingleOrDefault()?.zone.map.id == map);
        }

        play(() => shown().Length == 1);

        // Compares the fashion by the bytes it writes, since the object itself stays the same when
        // its content changes.
        sbyte[]? fashionOf()
        {
            var w = new myWriter();
            character.fashion.write(w);
            return w.getData();
        }
    }

    /// <summary>Things that a box holds may come where it lay.</summary>
    [Fact]
    public void TheLastBoxOpensInAFullBag()
    {
        enter();
        var (bag, box) = (character.bag, Array.Find(server.world.items.potions, static potion => potion.type == PotionEntry.Box)!);
        // Pieces are left out here; they serve below to fill the places that remain.
        var loot = server.world.creatures.loot.Where(static thing => thing.category != MainObject.CAT_ITEM).ToList();
        for (var round = 0; round < 10; round++)
        {
            server.inTurn(() =>
            {
                loot.ForEach(thing => bag.put(visitor.player, thing));
                // A negative amount takes things away. The first kind of loot goes altogether, so
                // the box may hold something that has no stack in the bag to join.
                bag.put(visitor.player, loot[0], -bag.count(loot[0]));
                // Leaves exactly one box whatever was there: with three the amount is -2, with
                // none it is 1.
                bag.put(visitor.player, Thing.potion(box.id), 1 - bag.count(Thing.potion(box.id)));
                while (bag.things.Count < Bag.Places)
                {
                    // The same piece is put in again and again, and each copy must take a place of
                    // its own or the loop would not end. The bag needs at least one piece to begin
                    // with.
                    bag.put(visitor.player, bag.things.First(static thing => thing.category == MainObject.CAT_ITEM));
                }

                BagFeature.open(visitor, box);
            });
            // The last box is used up, and the place it frees is the only one for what comes out;
            // the bag may not grow beyond its places.
            Assert.Equal(0, bag.count(Thing.potion(box.id)));
            Assert.InRange(bag.things.Count, 0, Bag.Places);
        }
    }

    [Fact]
    public void APetThatIsSentAwayWaitsAtItsKeepers()
    {
        enter();
        say("/thucung 2");
        play(() => GameScreen.pet != null);
        var first = character.pet!;
        // Another pet, then none, then the first kind again: that must bring back the very same
        // object, and the pets stay at three instead of growing to four.
        say("/thucung 3", "/thucung", "/thucung 2");
        play(() => character.pet == first && character.pets.Count == 3);
        play(() => Item.VecPetContainer.size() == 3);
    }

    [Fact]
    public void NobodyPaysForTheHairThatTheyWear()
    {
        enter();
        // Offers the hair already worn and hair 1, so the test needs a character who wears
        // something other than 1.
        var shop = new BarberShop("", [character.hair, 1]);
        server.inTurn(() => shop.begin(visitor, 0));
        var gold = character.bag.gold;
        GlobalService.gI().buy_item(shop.sort, character.hair, 1);
        // The dialog is the answer to the request, so the gold is compared only after the server
        // has refused.
        play(() => GameCanvas.currentDialog != null);
        Assert.Equal(gold, character.bag.gold);
        GlobalService.gI().buy_item(shop.sort, 1, 1);
        play(() => character.hair == 1 && character.bag.gold < gold);
    }

    [Fact]
    public void LootIsForTheClassOfWhoWinsIt()
    {
        enter();
        var tables = server.world.items;
        var prey = server.world.zones.SelectMany(static zone => zone.monsters).First();
        for (sbyte clazz = 0; clazz < 6; clazz++)
        {
            character.clazz = clazz;
            // Loot falls by chance, so there are sixty rewards for each class to make a fitting
            // piece all but certain.
            for (var i = 0; i < 60; i++)
            {
                server.inTurn(() => FightFeature.reward(visitor, prey));
            }

            Assert.All(visitor.zone.drops.Where(static drop => drop.thing.category == MainObject.CAT_ITEM), drop => Assert.True(tables.fits(clazz, drop.thing)));
            // Assert.All passes on an empty list, so this makes sure that there were pieces to
            // judge.
            Assert.Contains(visitor.zone.drops, static drop => drop.thing.id >= 8 && drop.thing.category == MainObject.CAT_ITEM);
            // Drops of this class would fail the check for the next one.
            server.inTurn(visitor.zone.drops.Clear);
        }
    }

    [Fact]
    public void ARingIsComparedWithTheOneOnItsHand()
    {
        // The two places in the wardrobe where a ring can be worn.
        const int left = 3, right = 9;
        enter();
        var rings = server.world.items.pieces.offered(character.clazz, [4], 3).ToArray();
        Thing ring = null!;
        server.inTurn(() =>
        {
            character.wardrobe.wear(rings[0], left);
            character.wardrobe.wear(rings[1], right);
            // The ring as it lies in the bag is kept, because its serial is what the question
            // below names.
            ring = character.bag.put(rings[2]);
        });
        foreach (var (hand, stays) in new[] { (left, right), (right, left) })
        {
            MainInfoItem[]? preview = null;
            // The answer comes later through the callback, so preview stays null until then.
            ItemQuestions.ask(hand, new Item { Id = ring.serial }, info => preview = info);
            play(() => preview != null);
            // What would be worn after the change: everything but the ring on the asked hand, and
            // the new one. Asked for place 3, rings[1] on place 9 still counts and rings[0]
            // doesn't.
            var worn = character.wardrobe.worn.Where(piece => piece.Key != hand).Select(static piece => piece.Value).Append(ring);
            Assert.Contains(character.wardrobe.worn[stays], worn);
            Assert.Equal(Sheet.of(character, worn, isBuffed: false)[0], preview!.Single(static info => info.id == 0).value);
        }
    }

    [Theory]
    [InlineData(MsgDialog.INVEN)]
    [InlineData(MsgDialog.EQUIP)]
    public void APetEatsWhereverItIsUntilItIsFull(sbyte place)
    {
        const int most = 100;
        enter();
        var pet = character.pets[0];
        server.inTurn(() =>
        {
            // The pet is either out with the character or stays in its container, and feeding has
            // to work from both.
            character.pet = place == MsgDialog.EQUIP ? pet : null;
            character.bag.put(Thing.potion(HealthPotion), 50);
        });
        var (potions, growth) = (character.bag.count(Thing.potion(HealthPotion)), pet.growth);
        feed();
        // For a pet that is out, the client's own copy must show the new growth as well.
        play(() => pet.growth > growth && (place == MsgDialog.INVEN || (Item.VecEquipPlayer.get(MainTemplateItem.I_PET) as PetItem)?.growpoint == pet.growth));
        Assert.Equal(potions - 1, character.bag.count(Thing.potion(HealthPotion)));

        // Fills the pet on the server directly, so the next potion is refused and must not be used
        // up.
        pet.eat(most);
        feed();
        play(() => GameCanvas.currentDialog != null);
        Assert.Equal(potions - 1, character.bag.count(Thing.potion(HealthPotion)));

        // A pet that is out is named by its place among the equipment, one in the container by its
        // own id.
        void feed() => GlobalService.gI().Pet_Eat(place == MsgDialog.EQUIP ? MainTemplateItem.I_PET : pet.id, HealthPotion, MainObject.CAT_POTION, place);
    }

    [Fact]
    public void TheClansShopTellsWhyItSellsNothing()
    {
        enter();
        var clan = server.world.society.clanOf(character)!;
        var own = character.clan!;
        var shop = new PracticeServer.Clans.ClanPotionShop("", [HealthPotion]);
        var price = shop.priceOf(server.world.items, Thing.potion(HealthPotion));
        // Each row leaves one reason to refuse: the first two have funds enough, so membership or
        // rank decides, and the third has the rank but is short by one.
        foreach (var (membership, funds, reason) in new (Clan?, long, string)[]
        {
            (null, price, "không ở trong bang"), (own with { rank = Clan.Newcomer }, price, "Đại Hiệp Sĩ"), (own with { rank = Clan.Leader }, price - 1, "Quỹ bang"),
        })
        {
            server.inTurn(() =>
            {
                (character.clan, clan.gold) = (membership, funds);
                clan.store.Clear();
                shop.begin(visitor, 0);
            });
            buy();
            play(() => GameCanvas.currentDialog?.strinfo is { } text && string.Join(' ', text).Contains(reason, StringComparison.Ordinal));
            // Closed so that the next row waits for its own answer.
            GameCanvas.end_Dialog();
            Assert.Equal((funds, 0), (clan.gold, clan.store.Count));
        }

        // The leader's rank from the last row still holds. With exactly the price in the funds the
        // purchase succeeds and leaves zero.
        server.inTurn(() => clan.gold = price);
        buy();
        play(() => clan.store.GetValueOrDefault(HealthPotion) == 1);
        Assert.Equal(0, clan.gold);

        void buy() => GlobalService.gI().buy_item(shop.sort, HealthPotion, 1);
    }

    /// <summary>The client can't say whose potion is meant.</summary>
    [Fact]
    public void TheClansPotionsAreForWhoeverHasNone()
    {
        enter();
        var (clan, potion) = (server.world.society.clanOf(character)!, Thing.potion(HealthPotion));
        server.inTurn(() =>
        {
            clan.store.Clear();
            clan.store[HealthPotion] = 5;
            character.life.suffer(500);
        });
        Assert.True(clan.gold > 100_000);
        GlobalService.gI().InvenClan(MainClan.INVENTORY_CLAN);
        play(() => Item.VecClanInvetory.size() == 1);
        Assert.Single(GoodsKind.of(MainTabNew.CLAN_INVENTORY, TabShopNew.NORMAL).offersFor(Item.VecClanInvetory.elementAt(0)!));
        // With none of one's own left, using a potion has to draw on the clan's: its five become
        // four and the bag stays at zero.
        server.inTurn(() => character.bag.put(visitor.player, potion, -character.bag.count(potion)));
        GlobalService.gI().Use_Potion(HealthPotion);
        play(() => (clan.store[HealthPotion], character.bag.count(potion)) == (4, 0));
    }

    [Fact]
    public void ANightAtTheInnHeals()
    {
        enter();
        server.inTurn(() =>
        {
            character.life.suffer(character.life.most / 2);
            character.life.spend(character.life.mostMana / 2);
        });
        GlobalService.gI().getlist_from_npc(Innkeeper);
        // Each answer belongs to the talk that is open on the server, so the menu and then the
        // question are awaited before they are answered.
        play(() => visitor.talk is MenuTalk);
        GlobalService.gI().Dynamic_Menu(Innkeeper, 1, 0);
        play(() => visitor.talk is QuestionTalk);
        GlobalService.gI().dialog_Server(Innkeeper, 0, 1);
        play(() => character.life.health == character.life.most && character.life.mana == character.life.mostMana);
        // The server heals first; this waits until the client shows the same.
        play(() => GameScreen.player.hp == character.life.most && GameScreen.player.mp == character.life.mostMana);
    }

    private void enter()
    {
        enterWorld(Account);
        // Being in the world isn't enough: the tests also use the client's bag, which arrives on
        // its own.
        play(() => server.visitors.Any() && Item.VecInvetoryPlayer.size() > 0);
        visitor = server.visitors.Single();
    }

    private static void say(params string[] words) => Array.ForEach(words, GlobalService.gI().chatPopup);

    /// <summary>The things on the ground, as they fell.</summary>
    private static Item_Drop[] shown() => [.. Enumerable.Range(0, GameScreen.Vecplayers.size()).Select(GameScreen.Vecplayers.elementAt).OfType<Item_Drop>().OrderBy(static drop => drop.ID)];
}
