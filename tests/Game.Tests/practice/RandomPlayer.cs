/*
 * Plays the game at random from a seed, for tests that want many mixed actions and a readable
 * trace of them. Each call of act draws one entry from a weighted table, runs it and returns a
 * line with its name and the choices it made. The entries draw their arguments through some and
 * with, which use the one random source and note each draw in choices. Most send requests through
 * GlobalService, others press keys or act on the client's player, and a few make the guest, a
 * second connection, do something nearby. Requests are not checked for sense beforehand, so the
 * server also gets some that it has to refuse.
 */
using Vardeen.PracticeServer;
using Vardeen.PracticeServer.Shops;
using Vardeen.PracticeServer.Talks;
using Vardeen.PracticeServer.World;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Does whatever a player can, as a seed has it. Somebody else does something now and then, too.</summary>
internal sealed class RandomPlayer
{
    private const int Equipment = MainObject.CAT_ITEM, Potion = MainObject.CAT_POTION, Material = MainObject.CAT_MATERIAL, Pet = MainObject.CAT_PET;
    /// <summary>
    /// Steps of the workshop requests. PutIn and Work are shared by upgrading and transferring, and
    /// Work also by crafting.
    /// </summary>
    private const int PutIn = 0, Work = 2, Combine = 5;
    private const short OwnMenu = -127, ClassMenu = -9997;

    /// <summary>What the practice server grants by a word, so that there is something to play with.</summary>
    private static readonly string[] wishes =
    [
        "/lencap", "/ngua 1", "/tien 30", "/ren", "/nap 400", "/diet 20", "/manh 60", "/coin 500", "/nga", "/bua 0", "/bua 1", "/ao 3", "/anhsao", "/thoitrang 206", "/x2", "/quai 5", "/haoquang 163",
        "/thuong 100", "/thuong 30000", "/thucung 1", "/thucung", "/roi 3 0 2 1", "/roi 3 9 1 0", "/roi 3 1 3", "/roi 4 12", "/roi 5 1", "/roi 7 3", "/roi 7 14", "/roi 4 14", "/roi 7 99",
    ];

    private readonly GameServer server;
    private readonly WirePlayer guest;
    /// <summary>
    /// The single source of chance. A seed repeats a run only as long as the draws come in the same
    /// order and from the same options, so a new entry or an extra draw changes everything after
    /// it.
    /// </summary>
    private readonly Random luck;
    /// <summary>
    /// Weights are relative to their sum: an entry of weight 14 comes up fourteen times as often as
    /// one of weight 1.
    /// </summary>
    private readonly (int weight, string name, Action act)[] actions;

    /// <summary>What the present action is about.</summary>
    private readonly List<object?> choices = [];

    public RandomPlayer(GameServer server, WirePlayer guest, int seed)
    {
        (this.server, this.guest, luck) = (server, guest, new Random(seed));
        // The lambdas look at bags, talks and neighbours when they run, not now. The auto-play
        // entry is different: it binds to the command that GameScreen has at this moment, so the
        // screen must exist before this constructor is called.
        actions =
        [
            (14, "walks", () => GameCanvas.keyPressed(MyKeyMap.map(some(Key.Left, Key.Right, Key.Up, Key.Down)))),
            (10, "fights", fight),
            (8, "uses a slot", () => GameScreen.player.setActionHotKey(some(numbers(10)), true)),
            (1, "turns the slots", () => Player.levelTab = some(0, 1, 2)),
            (2, "switches auto-play", GameScreen.gI().cmdAutoFire.perform),
            (12, "says", () => ask.chatPopup(some(wishes))),
            (6, "travels to", () => ask.chatPopup($"/di {some(0, 1, 2, 7, 8, 19, 67, 48, 99)}")),
            (2, "changes the zone to", () => ask.Change_Area(some(0, 1, 2))),
            (4, "revives, or goes home", () => ask.gohome(GameScreen.player.Action == MainObject.AC_DIE ? some(0, 1) : 0)),

            (5, "uses", () => with(Item.VecInvetoryPlayer, potion => ask.Use_Potion(potion.Id), Potion)),
            (6, "wears", () => with(Item.VecInvetoryPlayer, piece => ask.Use_Item(piece.Id, some(3, 9)), Equipment)),
            (2, "throws away or sells", () => with(Item.VecInvetoryPlayer, thing => ask.delete_Item(thing.ItemCatagory, thing.Id, some(0, 1)))),
            (5, "uses the chest", useChest),
            (5, "picks up", pickUp),
            (8, "talks to", () => with(visitor?.zone.map.villagers, villager => ask.getlist_from_npc(villager.id))),
            (8, "answers", answer),
            (8, "buys", () => with((visitor?.talk as ShopTalk)?.goodsFor(server.world.items, visitor!.character), buy)),
            (3, "trades", trade),
            (3, "offers on the market", () => with(Item.VecInvetoryPlayer, thing => ask.Send_BlackMarket_Sell(thing.ItemCatagory, thing.Id, 1))),
            (2, "buys on the market", () => ask.Send_BlackMarket_Action(2, some(numbers(80)), 0)),
            (2, "opens a stall with", () => with(Item.VecInvetoryPlayer, openStall)),
            (2, "closes the stall", () => ask.do_Buy_Sell_Item(4, null, null, 0, 0, 0)),

            (5, "upgrades with", () => with(Item.VecInvetoryPlayer, upgrade, Equipment, Material)),
            (3, "combines", () => with(Item.VecInvetoryPlayer, material => ask.Rebuild_Item(Combine, material.Id, Material), Material)),
            (3, "transfers", () => with(Item.VecInvetoryPlayer, from => with(Item.VecInvetoryPlayer, to => transfer(from, to), Equipment), Equipment)),
            (4, "drills or inlays", () => with(Item.VecInvetoryPlayer, piece => with(Item.VecInvetoryPlayer, gem => ask.KhamNgoc(some(0, 2), piece.Id, gem.Id, -1, -1), Material), Equipment)),
            (2, "crafts of", () => with(Item.VecInvetoryPlayer, material => ask.Hop_rac(Work, material.Id, Material), Material)),

            (3, "spends points on ability", () => ask.Add_Base_Skill_Point(0, some(0, 1, 2, 3), some(1, 2))),
            (3, "spends points on skill", () => ask.Add_Base_Skill_Point(1, some(numbers(8)), some(1, 2))),
            (3, "raises", () => ask.send_cmd_server(some(RAISE_SOUL_RING, RAISE_TITLE, RAISE_TREASURE))),
            (1, "becomes of class", () => ask.Dynamic_Menu(ClassMenu, 0, some(numbers(6)))),
            (3, "gets off", () => ask.useMount(-1)),
            (3, "takes form", () => ask.Dynamic_Menu(OwnMenu, 27, some(0, 1, 2, 3))),
            (3, "feeds", () => with(Item.VecPetContainer, pet => with(Item.VecInvetoryPlayer, food => ask.Pet_Eat(pet.Id, food.Id, Potion, MsgDialog.INVEN), Potion))),
            (2, "feeds on the way", () => with(Item.VecInvetoryPlayer, food => ask.Pet_Eat(MainTemplateItem.I_PET, food.Id, Potion, MsgDialog.EQUIP), Potion)),
            (3, "fetches", () => with(Item.VecPetContainer, pet => ask.Update_Pet_Container(0, pet.Id, Pet, 1))),

            (1, "challenges", () => with(visitor?.zone.bots, rival =>
            {
                // The challenge is followed at once by an answer to the dialog it should bring. As
                // 1 is listed twice, it is sent in two cases of three.
                ask.Thach_Dau(0, rival.name);
                ask.dialog_Server(0, 0, some(0, 1, 1));
            })),
            (2, "asks for friendship, or all friends", () => with(visitor?.zone.bots, friend => ask.Friend(some(0, 4), friend.name))),
            (3, "minds the party", () => with(visitor?.zone.bots, mate => ask.Party(some(0, 1, 1, 2, 3, 4, 5), mate.name))),
            (1, "joins a clan", () => ask.Add_And_AnS_MemClan(MainClan.OK_INVITE_CLAN, "ngocdiep")),
            (1, "leaves the clan", () => ask.Delete_Mem_Clan(MainClan.REMOVE_MEM, GameScreen.player.name)),
            (2, "gives to the clan", () => ask.gop_Xu_Luong_Clan(some(MainClan.GOP_XU, MainClan.GOP_NGOC), some(numbers(50)))),
            (1, "looks at the clan", () => ask.ChucNang_Clan(MainClan.CLAN_DETAIL, GameScreen.player.myClan?.IdClan ?? 1)),
            (2, "takes the side", () => ask.set_Pk(some(-1, 0, 1))),

            (4, "takes, hands in or gives up quest", () => with(server.world.quests, quest => ask.quest(quest.id, 0, some(0, 1, 2)))),
            (2, "minds the daily quest", () => ask.Dynamic_Menu(OwnMenu, 1, some(1, 3, 5))),
            (3, "tends the manor", () => ask.estateAction(some(0, 0, 1, 2, 3), some(numbers(12)))),
            (1, "opens mail", () => ask.mailbox(1, some(numbers(4)))),
            (1, "uses a code", () => with(server.world.rewards.codes, code => ask.giftcodeCatalog(1, code.code))),
            (1, "takes milestone", () => ask.topupMilestone(1, some(numbers(6)))),

            (4, "is followed", () => bringGuest(visitor)),
            (2, "sees the guest revive", () => guest.send(GO_HOME, static w => w.writeByte(1))),
            (10, "hears the guest say", () => guest.say(some([.. wishes, "/ngua 2", "/ngua", "/bienhinh 219", "/bienhinh", "/phe 1", "/phe -1"]))),
        ];
    }

    private static GlobalService ask => GlobalService.gI();

    /// <summary>
    /// The player as the server sees it, looked up by name at each use. It is null while the player
    /// is not in the world, and the entries then find no list to draw from and do nothing.
    /// </summary>
    private Visitor? visitor => server.visitorNamed(GameScreen.player.name);

    /// <summary>Does something, and tells in a line what it was.</summary>
    public string act()
    {
        // The list is shared by all draws, so what the last action chose has to go first.
        choices.Clear();
        // The upper bound of Next is excluded, so chance lies between 0 and the sum less 1, and
        // some entry below is sure to match.
        var chance = luck.Next(actions.Sum(static action => action.weight));
        // Walks down the table and takes off weights until chance drops below zero. With 20, the
        // 14 of "walks" leaves 6 and the 10 of "fights" gives -4, so it fights. With 13, walking
        // already gives -1. The lambda changes chance, so the entries must be visited once and in
        // order.
        var (_, name, act) = actions.First(action => (chance -= action.weight) < 0);
        // Has to run before the line is put together, because running it is what fills choices.
        act();
        return $"{name} {string.Join(", ", choices)}";
    }

    /// <summary>
    /// Draws one value, all equally likely, and notes it for the trace. Listing a value twice
    /// doubles its chance. There must be at least one value, as an empty array has no element to
    /// return.
    /// </summary>
    public T some<T>(params T[] all)
    {
        var choice = all[luck.Next(all.Length)];
        choices.Add(nameOf(choice));
        return choice;
    }

    /// <summary>
    /// Turns a choice into something short for the trace. Numbers, texts and other kinds not listed
    /// are noted as they are.
    /// </summary>
    private static object? nameOf(object? choice) => choice switch
    {
        PracticeServer.World.Character person => person.name,
        PracticeServer.Villagers.Villager villager => villager.id,
        PracticeServer.Quests.Quest quest => quest.name,
        PracticeServer.Rewards.GiftCode gift => gift.code,
        MainObject actor => actor.name,
        Item item => $"{item.itemName} ({item.Id})",
        _ => choice,
    };

    /// <summary>
    /// The numbers from 0 to count - 1, so numbers(10) gives 0 to 9.
    /// </summary>
    private static int[] numbers(int count) => [.. Enumerable.Range(0, count)];

    /// <summary>
    /// Runs act on one random element. A null or empty list leaves the action without effect, and
    /// this is what lets entries pass on visitor?.… without a check of their own.
    /// </summary>
    private void with<T>(IReadOnlyList<T>? list, Action<T> act)
    {
        if (list?.Count > 0)
        {
            act(some([.. list]));
        }
    }

    /// <summary>
    /// Filters before it draws, so that an unfitting item never uses up the turn. Without
    /// categories every item fits, and if none fits nothing happens.
    /// </summary>
    private void with(mVector<Item> list, Action<Item> act, params int[] categories)
    {
        var fitting = new List<Item>();
        foreach (var item in list)
        {
            if (categories.Length == 0 || categories.Contains(item.ItemCatagory))
            {
                fitting.Add(item);
            }
        }

        with(fitting, act);
    }

    private static void fight()
    {
        // The focus is moved first, so that the attack goes to whatever comes next and not again
        // and again to the same target.
        GameScreen.player.nextFocus();
        GameScreen.player.dofire_();
    }

    private void useChest()
    {
        const int look = -1, take = 0, leave = 1;
        // Asks for the chest, but does not wait for it. The draw below goes by what the client
        // knows of the chest at this moment.
        ask.Update_Char_Chest(look, 0, 0, 0);
        var way = some(take, leave);
        // What is put in comes from the bag, what is taken out from the chest. The amount may be
        // more than there is, and the server has to deal with that.
        with(way == leave ? Item.VecInvetoryPlayer : Item.VecChestPlayer, thing => ask.Update_Char_Chest(way, thing.Id, thing.ItemCatagory, some(1, 2, 5)));
    }

    private void pickUp()
    {
        // Drops lie in the same list as players and monsters, so they are sorted out before one is
        // drawn.
        var drops = new List<Item_Drop>();
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor is Item_Drop drop)
            {
                drops.Add(drop);
            }
        }

        with(drops, static drop => ask.Get_Item_Map(drop.ID, drop.typeObject));
    }

    /// <summary>Goes on with a talk.</summary>
    private void answer()
    {
        // Replies in the form that the present talk expects. Without a talk, or with one of
        // another kind such as a shop, nothing is sent.
        switch (visitor?.talk)
        {
            case MenuTalk menu:
                // The choice is an index, so a menu of three gets 0, 1 or 2.
                ask.Dynamic_Menu(visitor.talksTo, 1, some(numbers(menu.choices.Length)));
                break;
            case QuestionTalk:
                ask.dialog_Server(visitor.talksTo, 0, some(0, 1));
                break;
            case FormTalk form:
                // Fields that already have a text are sent back unchanged, and empty ones get
                // "hoi" with a number from 0 to 89. The range is small, so names may meet again in
                // a long run.
                ask.sendMoreServerInfo(visitor.talksTo, 0, [.. form.fields.Values.Select(text => text == "" ? $"hoi{some(numbers(90))}" : text)]);
                break;
        }
    }

    private void buy(PracticeServer.Goods.Thing thing)
    {
        if (visitor?.talk is ShopTalk shop)
        {
            // The client buys by sort and id, so the shop translates the server's thing into the
            // id under which it is offered.
            ask.buy_item(shop.sort, shop.idOf(server.world.items, thing), some(1, 2, 3));
        }
    }

    private void trade()
    {
        const int begin = 0, put = 2, take = 3, lockOffer = 4, agree = 5, callOff = 6, money = 7;
        if (GameCanvas.buy_sell == null)
        {
            // No trade is open on the client yet, so one of the bots nearby is invited.
            with(visitor?.zone.bots, static partner => ask.Buy_Sell(begin, partner.name, 0, 0, 0));
        }
        else
        {
            // One of eight steps is drawn, and putting in and agreeing come up twice as often as
            // the rest. Item and amount are sent with every step, whether it needs them or not.
            // With an empty bag no step is taken at all.
            with(Item.VecInvetoryPlayer, thing => ask.Buy_Sell(some(put, put, take, lockOffer, agree, agree, callOff, money), "", thing.ItemCatagory, thing.Id, some(0, 20)));
        }
    }

    private static void openStall(Item thing)
    {
        var offers = new mVector<item_sell>();
        // One piece at a fixed price. The casts narrow the id and category to the field types of
        // the offer.
        offers.addElement(new item_sell { id = (short)thing.Id, price = 30, soluuong = 1, cat = (sbyte)thing.ItemCatagory });
        ask.do_Buy_Sell_Item(0, offers, "Mời vào!", 0, 0, 0);
    }

    private void upgrade(Item thing)
    {
        // The item has to lie in the workshop before the work is asked for, so the order of the
        // two requests matters.
        ask.Rebuild_Item(PutIn, thing.Id, thing.ItemCatagory);
        ask.Rebuild_Item(Work, 0, some(0, 1));
    }

    private static void transfer(Item from, Item to)
    {
        // The source goes in before the target. Both are drawn independently from the equipment,
        // so they can be the same piece.
        ask.Replace_Item(PutIn, from.Id);
        ask.Replace_Item(PutIn, to.Id);
        ask.Replace_Item(Work, 0);
    }

    /// <summary>Somebody else comes to where the player is.</summary>
    private void bringGuest(Visitor? host)
    {
        // The host is null when the player is not in the world, and the guest then stays where it
        // is.
        if (host != null)
        {
            // The map comes first, because the zone number sent next is one of that map's zones.
            guest.say($"/di {host.zone.map.id}");
            guest.send(CHANGE_AREA, w => w.writeByte(host.zone.number));
            guest.send(CHANGE_MAP);
        }
    }
}
