/*
 * Lets the automatic player hunt, pick up, drink, sell, die and return in whole scenes. The
 * constructor puts a player with stamina, two skills and hotkeys on an open map; a test adds
 * monsters, drops or other people and calls play, which moves the clock and the game step by step.
 * Blows that the client sends are answered by strike, so monsters lose health, fall and come back.
 * The tests then read fallen and the requests sent. Player.isAutoFire is 1 during a hunt, 0 while
 * it is paused and -1 when it is off.
 */
namespace Vardeen.Game.Tests.Actors.People;

public sealed class AutoPlayTests : HandlerTests
{
    private const int Wolf = 3, FirstWolf = 30, Boss = 40, Caged = 50, Rope = 100;
    private const int Donkey = 127;
    private const sbyte Peaceful = -1, Massacre = 0;
    /// <summary>
    /// Monsters made by the helper have 100 health, so the third blow of 40 kills. They are back
    /// after 90 steps of 33 ms, about three seconds.
    /// </summary>
    private const int Blow = 40, StepMillis = 33, StepsToReturn = 90;
    private const int HealthPotion = 11, OtherPotion = 12;

    private readonly Player player;

    /// <summary>Monsters that were brought down, in order.</summary>
    private readonly List<int> fallen = [];
    /// <summary>
    /// Where and at which step each fallen monster comes back. The entries stay in the list, but
    /// steps only grows, so each is used once.
    /// </summary>
    private readonly List<(int step, int id, int x, int y)> returns = [];
    /// <summary>
    /// How many requests have been looked at, and how many steps were run. Both go on from one call
    /// of play to the next, so no blow is answered twice and returns stay on time.
    /// </summary>
    private int heard, steps;

    public AutoPlayTests()
    {
        // A fixed seed makes the random choices, and with them a failure, repeatable.
        CRes.r.setSeed(7);
        player = GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 300, 300) { hp = 100, maxHp = 100, mp = 5000, maxMp = 5000, Lv = 20 };
        GameScreen.addPlayer(player);
        TestMap.setMap(30, 25);
        LoadMapScreen.isNextMap = true;
        GameScreen.gI().Show();
        // The kind must be in the catalogue before the helper makes monsters of it.
        MainMonster.VecCatalogyMonSter = new mVector<CatalogyMonster>([new CatalogyMonster(Wolf, 5, 100, 0, "Sói xám")]);
        // Without stamina a hunt pauses, so the tests start with some.
        Player.PointSucKhoe = 100;
        learn(0);
        learn(1);
        Player.mhotkey[0][2].setHotKey(0, HotKey.SKILL, 0);
        Player.mhotkey[0][5].setHotKey(1, HotKey.SKILL, 0);
    }

    /// <summary>Ten thousand steps among wolves, with a boss, one wolf behind walls, and a bag that is full.</summary>
    [Fact]
    public void ALongHuntNeverStraysSticksOrFails()
    {
        // Rows 9 to 11 hold a ring of wall around one free tile, at column 15 and row 10. The
        // caged wolf stands there, near enough to tempt the player but not to be walked to.
        TestMap.setMap([.. Enumerable.Range(0, 25).Select(static row => row is >= 9 and <= 11 ? ".............." + (row == 10 ? "#.#" : "###") + "............." : new string('.', 30))]);
        var boss = monster(Boss, 250, 300);
        boss.typeBoss = MainObject.MON_BOSS;
        monster(Caged, 15 * LoadMap.wTile + 12, 10 * LoadMap.wTile + 12);
        for (var i = 0; i < 4; i++)
        {
            monster(FirstWolf + i, 270 + 20 * i, 330);
        }

        // One place, and it is taken by the next line: the bag is full from the start.
        Player.maxInven = 1;
        Item.VecInvetoryPlayer.addElement(thing(9, MainObject.CAT_ITEM));
        Player.autoItem = new AutoGetItem(0, AutoGetItem.POI_NHAT_HET, 1);
        GameScreen.addPlayer(new Item_Drop(70, MainObject.CAT_ITEM, "Kiếm", 300, 290, 0, 3));
        GameScreen.addPlayer(new Item_Drop(71, MainObject.CAT_POTION, "Bình máu", 310, 290, 0, 0));
        player.dofire_();

        // This is 330 seconds of play, checked after each step: the player may go beyond the rope
        // for a fight, but not past twice its length.
        play(10_000, () => Assert.InRange(MainObject.getDistance(player.x, player.y, 300, 300), 0, 2 * Rope));
        // The boss comes first although wolves stand about him too.
        Assert.Equal(Boss, fallen[0]);
        Assert.True(fallen.Count > 60, $"{fallen.Count} monsters fell");
        // Each of the four free wolves fell at least once, so the hunt didn't stick to one. The
        // caged wolf's id lies outside this range.
        Assert.Equal(4, fallen.Distinct().Count(static id => id is >= FirstWolf and < Boss));
        Assert.Equal(1, Player.isAutoFire);
        var asked = sent(Cmd_Message.GET_ITEM_MAP).Select(static message => new myReader(message.getData()).readShort()).Distinct();
        // The full bag has no room for the sword, so only the potion is asked for, perhaps more
        // than once since nobody answers.
        Assert.Equal([71], asked.Select(static id => (int)id));
        Assert.DoesNotContain(machine.log.lines, static line => line.StartsWith("error"));

        // Without stamina it rests.
        Player.PointSucKhoe = 0;
        // A fight under way may still end in these steps, so the count is taken after them.
        play(200);
        var before = fallen.Count;
        play(1000);
        Assert.Equal((0, before), (Player.isAutoFire, fallen.Count));
    }

    [Fact]
    public void AnAttackByHandGoesOnUntilItsTargetIsDead()
    {
        monster(FirstWolf, 330, 300);
        monster(FirstWolf + 1, 340, 320);
        GameScreen.ObjFocus = MainObject.get_Object(FirstWolf, MainObject.CAT_MONSTER);
        player.dofire();
        // Both ways of attacking set isAutoFire to 1; isCurAutoFire tells that this one isn't a
        // lasting hunt.
        Assert.Equal((1, false), (Player.isAutoFire, Player.isCurAutoFire));
        play(600);
        // In 600 steps the wolf returns, and a second one stands close by, yet neither is attacked
        // after the first kill.
        Assert.Equal([FirstWolf], fallen);
        Assert.Equal(-1, Player.isAutoFire);
    }

    /// <summary>The player would be told for ever that it is too far away.</summary>
    [Fact]
    public void AnAttackByHandOnWhatCannotBeReachedIsGivenUp()
    {
        // Here the walls are three tiles thick, 72 pixels, which is more than the skills' range of
        // 60. The monster can therefore be neither reached nor struck from outside.
        TestMap.setMap([.. Enumerable.Range(0, 25).Select(static row => row is >= 7 and <= 13 ? ".............." + (row == 10 ? "###.###" : "#######") + "........." : new string('.', 30))]);
        monster(Caged, 17 * LoadMap.wTile + 12, 10 * LoadMap.wTile + 12);
        GameScreen.ObjFocus = MainObject.get_Object(Caged, MainObject.CAT_MONSTER);
        player.dofire();
        play(3);
        Assert.Equal(-1, Player.isAutoFire);
    }

    /// <summary>It can only be struck from outside the circle. Who was only sent to strike it stays there.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatStandsFartherThanTheRopeIsFoughtToTheEnd(bool isLasting)
    {
        // The boss stands 170 from the start. With a range of 60 the player has to go at least 110
        // out, past the rope of 100.
        monster(Boss, 300 + Rope + 70, 300);
        GameScreen.ObjFocus = MainObject.get_Object(Boss, MainObject.CAT_MONSTER);
        if (isLasting)
        {
            player.dofire_();
        }
        else
        {
            player.dofire();
        }

        play(150);
        Assert.Equal(Boss, Assert.Single(fallen));
        play(50);
        // The lasting hunt leads back into its circle after the kill; the single attack ends where
        // it was fought.
        Assert.Equal(isLasting, MainObject.getDistance(player.x, player.y, 300, 300) < Rope);
    }

    /// <summary>
    /// Both differ only in their names: a name of the form "aNPCa" marks a villager, who is spared
    /// even in this mode.
    /// </summary>
    [Theory]
    [InlineData("Lý Thông", true)]
    [InlineData("aNPCa", false)]
    public void InItsPlayersModeItStrikesOthersButNoVillager(string name, bool isStruck)
    {
        GameScreen.addPlayer(new Other_Players(8, MainObject.CAT_PLAYER, name, 340, 300) { hp = 100, maxHp = 100, typePk = 0, typefire = 1 });
        player.typePk = 0;
        Player.isAutoPK = true;
        player.dofire_();
        play(120);
        Assert.Equal(isStruck, sent(Cmd_Message.FIRE_PK).Any());
    }

    /// <summary>The nearest may be a keeper with a player's body, a stall, or somebody who doesn't fight: none is spoken to in place of a blow.</summary>
    [Fact]
    public void ItHuntsPastPlayersWhomItMayNotStrike()
    {
        const int keeper = -62, prey = 8;
        GameScreen.addPlayer(new Other_Players(6, MainObject.CAT_PLAYER, "võ sư", 310, 300) { hp = 100, maxHp = 100, typefire = 1, isBot = keeper });
        GameScreen.addPlayer(new Other_Players(7, MainObject.CAT_PLAYER, "tấm", 320, 300) { hp = 100, maxHp = 100, typePk = Peaceful });
        GameScreen.addPlayer(new Other_Players(prey, MainObject.CAT_PLAYER, "cám", 340, 300) { hp = 100, maxHp = 100, typePk = Massacre });
        Player.isAutoPK = true;
        player.dofire_();
        play(120);
        // The prey is the farthest of the three, 40 away against 10 and 20, so the two nearer ones
        // must have been passed over.
        Assert.Equal(prey, GameScreen.ObjFocus?.ID);
        Assert.NotEmpty(sent(Cmd_Message.FIRE_PK));
        // A menu would show that the keeper had been spoken to.
        Assert.False(GameCanvas.menu2.isShowMenu);
    }

    /// <summary>He has left the circle, but not gone far enough to be let go.</summary>
    [Fact]
    public void WhoGetsAwayDoesNotKeepItFromOthers()
    {
        const int runaway = 7, prey = 8;
        // At 200 he is twice the rope away, and the focus starts on him. The hunt has to turn to
        // the prey at 40 by itself.
        GameScreen.addPlayer(new Other_Players(runaway, MainObject.CAT_PLAYER, "tấm", 300 + 2 * Rope, 300) { hp = 100, maxHp = 100, typePk = Massacre });
        GameScreen.addPlayer(new Other_Players(prey, MainObject.CAT_PLAYER, "cám", 340, 300) { hp = 100, maxHp = 100, typePk = Massacre });
        GameScreen.ObjFocus = MainObject.get_Object(runaway, MainObject.CAT_PLAYER);
        Player.isAutoPK = true;
        player.dofire_();
        play(120);
        Assert.Equal(prey, GameScreen.ObjFocus?.ID);
        Assert.NotEmpty(sent(Cmd_Message.FIRE_PK));
    }

    [Fact]
    public void PotionsAreDrunkWhenNeededAndReplacedWhenUsedUp()
    {
        Player.isAutoHPMP = true;
        (MsgDialog.mHPMP[0], MsgDialog.mHPMP[1]) = (50, 50);
        Player.mhotkey[0][4].setHotKey(HealthPotion, HotKey.POTION, 0);
        Item.VecInvetoryPlayer.addElement(thing(HealthPotion, MainObject.CAT_POTION));
        Item.VecInvetoryPlayer.addElement(thing(OtherPotion, MainObject.CAT_POTION));
        player.health.tell(50);
        play(30);
        // Exactly 50 isn't below the limit, so nothing is drunk.
        Assert.Empty(drunk());
        player.health.tell(49);
        play(50);
        // Nobody answers the request, so health stays at 49 and the need goes on. There is a pause
        // between potions: one is drunk within 50 steps and the second within the next 30.
        Assert.Equal([HealthPotion], drunk());
        play(30);
        Assert.Equal([HealthPotion, HealthPotion], drunk());
        // The hotkey still names the potion that is used up; the other kind in the bag has to take
        // its place.
        Item.VecInvetoryPlayer.removeElementAt(0);
        play(70);
        Assert.Equal(OtherPotion, drunk()[^1]);

        int[] drunk() => [.. sent(Cmd_Message.USE_POTION).Select(static message => (int)new myReader(message.getData()).readShort())];
    }

    /// <summary>Whoever buys the potions counts on them.</summary>
    [Fact]
    public void PotionsOnOfferAreNotDrunk()
    {
        Player.isAutoHPMP = true;
        Player.mhotkey[0][4].setHotKey(HealthPotion, HotKey.POTION, 0);
        var potion = thing(HealthPotion, MainObject.CAT_POTION);
        Item.VecInvetoryPlayer.addElement(potion);
        Item.VecItemSell.addElement(potion);
        // The potion is on offer and the stall is open; removing the stall's name is enough to let
        // it be drunk again.
        player.setNameStore("Mua đi!");
        player.health.tell(10);
        play(30);
        Assert.Empty(sent(Cmd_Message.USE_POTION));
        player.removeNameStore();
        play(30);
        Assert.Single(sent(Cmd_Message.USE_POTION));
    }

    [Fact]
    public void ItSellsOneCheapThingAtATimeAndNothingThatIsLocked()
    {
        Player.autoItem = new AutoGetItem(0, 0, 1) { maxSellColor = 1 };
        Player.autoExpire = long.MaxValue;
        // The first is locked and the second is above the colour limit of 1. The third is the
        // first in the bag that may go, and the fourth has to wait.
        foreach (var (id, colour, isLocked) in new[] { (1, 0, true), (2, 2, false), (3, 1, false), (4, 0, false) })
        {
            var item = thing(id, MainObject.CAT_ITEM);
            (item.colorNameItem, item.isLock) = (colour, isLocked ? (sbyte)1 : (sbyte)0);
            Item.VecInvetoryPlayer.addElement(item);
        }

        play(200);
        // No answer comes, so the third stays in the bag, and the request isn't sent again or
        // followed by one for the fourth.
        var sold = new myReader(Assert.Single(sent(Cmd_Message.DEL_ITEM)).getData());
        Assert.Equal((MainObject.CAT_ITEM, 3, 1), (sold.readByte(), sold.readShort(), sold.readByte()));
    }

    /// <summary>What is cheap may have been bought a moment ago, or be on offer to somebody else. A notice may stand there all night.</summary>
    [Theory]
    [InlineData("a shop", false)]
    [InlineData("a notice over a shop", false)]
    [InlineData("a question", false)]
    [InlineData("a stall", false)]
    [InlineData("a stall that isn't open yet", false)]
    [InlineData("a trade", false)]
    [InlineData("a stall given up", true)]
    [InlineData("a notice", true)]
    [InlineData("the chat", true)]
    [InlineData("nothing", true)]
    public void NothingIsSoldWhileThePlayerDeals(string open, bool isSold)
    {
        Player.autoItem = new AutoGetItem(0, 0, 1) { maxSellColor = 1 };
        Player.autoExpire = long.MaxValue;
        // Its colour is below the limit, so nothing but the open window or stall can keep it from
        // being sold.
        var sword = thing(1, MainObject.CAT_ITEM);
        Item.VecInvetoryPlayer.addElement(sword);
        switch (open)
        {
            case "a shop" or "a notice over a shop":
                GoodsWindow.show(0, new TabShopNew(Item.VecInvetoryPlayer, MainTabNew.INVENTORY, "", -1, TabShopNew.NORMAL));
                break;
            case "a question":
                GameCanvas.start_Left_Dialog("Mua kiếm?", new iCommand("Mua", -1));
                break;
            case "the chat":
                GameCanvas.start_Chat_Dialog();
                break;
            case "a stall":
                player.setNameStore("Mua đi!");
                break;
            case "a stall that isn't open yet":
                GameScreen.gI().doSellItem();
                Item.VecItemSell.addElement(sword);
                break;
            case "a stall given up":
                GameScreen.gI().doSellItem();
                Item.VecItemSell.addElement(sword);
                // Going back before opening gives the stall up, and what was laid out for it may
                // be sold again.
                GameCanvas.currentScreen!.keyBack();
                break;
            case "a trade":
                GameCanvas.buy_sell = new Buy_Sell_Screen();
                break;
        }

        // This comes after the switch, so that the notice lies over the shop in that case. The
        // shop has to be noticed beneath it.
        if (open.StartsWith("a notice", StringComparison.Ordinal))
        {
            GameCanvas.start_Ok_Dialog("Đã dừng Auto Nhiệm Vụ");
        }

        play(200);
        Assert.Equal(isSold ? 1 : 0, sent(Cmd_Message.DEL_ITEM).Count());
    }

    /// <summary>The way from violet to off leads through orange, and a notice of the server's may end it there.</summary>
    [Fact]
    public void NothingIsSoldUntilThePlayerHasClosedTheSettings()
    {
        const int sell = 11, violet = 3, orange = 4;
        Player.autoExpire = long.MaxValue;
        // The sword is exactly at the limit and may be sold from the start; only the open settings
        // hold it back.
        Player.autoItem = new AutoGetItem(0, 0, 1) { maxSellColor = violet };
        var sword = thing(1, MainObject.CAT_ITEM);
        sword.colorNameItem = violet;
        Item.VecInvetoryPlayer.addElement(sword);
        GameCanvas.currentDialog = new AutoConfigDialog();
        play(200);
        // One press moves the limit from 3 to 4, a step on the way to off that the player doesn't
        // mean to keep.
        GameCanvas.currentDialog.commandPointer(sell, -1);
        play(200);
        // The notice takes the place of the settings and is then closed. The player hasn't closed
        // the settings himself, so selling must stay held back although no dialog is open.
        GameCanvas.start_Ok_Dialog("Loa làng");
        GameCanvas.end_Top_Dialog();
        play(200);
        Assert.Equal(orange, Player.autoItem.maxSellColor);
        Assert.Empty(sent(Cmd_Message.DEL_ITEM));

        GameCanvas.currentDialog = new AutoConfigDialog();
        // Leaving the settings by his own key confirms them, and the sword goes.
        GameCanvas.currentDialog.keypress(MyKeyMap.Back);
        play(200);
        Assert.Single(sent(Cmd_Message.DEL_ITEM));
    }

    /// <summary>The revival may be seen some steps before the village.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void WhoReturnsFromTheVillageGoesBackToWhereHeTrained(int stepsBefore)
    {
        Player.autoExpire = long.MaxValue;
        Player.isAutoReturn = true;
        player.dofire_();
        // The hunt needs some steps before the death, so that there is a place to go back to.
        play(3);
        player.health.tell(0);
        // The wait for the return begins only after he has lain dead for a while; 70 steps are
        // about 2.3 seconds.
        play(70);
        Assert.True(Player.isWaitingToReturn);
        player.health.tell(100);
        player.Action = MainObject.AC_STAND;
        play(stepsBefore);
        GameScreen.isMapLang = true;
        play(2);
        var back = new myReader(Assert.Single(sent(Cmd_Message.AUTO_RETURN)).getData());
        // The request names the map, the area and the point. There were no monsters to follow, so
        // the point is the one he started from.
        Assert.Equal((GameCanvas.loadmap.idMap, LoadMap.Area, 300, 300), (back.readShort(), back.readByte(), back.readShort(), back.readShort()));

        GameScreen.isMapLang = false;
        play(2);
        // Out of the village the hunt goes on without being started again.
        Assert.Equal(1, Player.isAutoFire);
    }

    /// <summary>Whom they escort is the player's own, a stranger's, or nobody's; the last one may be robbed.</summary>
    [Theory]
    [InlineData(MainMonster.MONSTER_VANTIEU, "Thạch Sanh", Massacre, false)]
    [InlineData(MainMonster.MONSTER_VANTIEU, "Lý Thông", Peaceful, false)]
    [InlineData(MainMonster.MONSTER_MI_NUONG, "Lý Thông", Massacre, false)]
    [InlineData(MainMonster.MONSTER_VANTIEU, "Lý Thông", Massacre, true)]
    public void WhoIsEscortedIsPassedOver(int move, string owner, sbyte side, bool isStruck)
    {
        MainMonster.VecCatalogyMonSter.addElement(new CatalogyMonster(Donkey, 5, 100, (sbyte)move, "Xe"));
        MainMonster.createMonster(Boss, 310, 300, Donkey);
        var escorted = (MainMonster)MainObject.get_Object(Boss, MainObject.CAT_MONSTER)!;
        (escorted.nameowner, escorted.isInfo, player.typePk) = (owner, true, side);
        monster(FirstWolf, 330, 300);
        player.dofire_();
        // The focus is put on the escort after the start, so the hunt must let go of it rather
        // than merely not choose it.
        GameScreen.ObjFocus = escorted;
        play(200);
        Assert.Equal(isStruck ? Boss : FirstWolf, fallen[0]);
        // This request would mean that the escort had been spoken to instead.
        Assert.Empty(sent(Cmd_Message.DYNAMIC_MENU));
    }

    [Fact]
    public void TheNextTargetIsEachBossInTurn()
    {
        // For each boss there is a wolf at the same distance on the other side, so nearness alone
        // can't explain the order.
        for (var i = 0; i < 3; i++)
        {
            monster(Boss + i, 310 + 10 * i, 300).typeBoss = MainObject.MON_BOSS;
            monster(FirstWolf + i, 290 - 10 * i, 300);
        }

        player.dofire_();
        // The fourth call begins again with the first boss; the wolves are left out while there
        // are bosses.
        Assert.Equal([40, 41, 42, 40], Enumerable.Range(0, 4).Select(_ =>
        {
            player.nextFocus();
            return GameScreen.ObjFocus!.ID;
        }));
    }

    /// <summary>What is left lying is there for the player's own hand.</summary>
    [Fact]
    public void OnlyWhatIsAskedForIsHeldBack()
    {
        Player.autoItem = new AutoGetItem(0, AutoGetItem.POI_KHONG_NHAT, 1);
        var sword = new Item_Drop(70, MainObject.CAT_ITEM, "Kiếm", 300, 290, 0, 3);
        var potion = new Item_Drop(71, MainObject.CAT_POTION, "Bình máu", 310, 290, 0, 0);
        GameScreen.addPlayer(sword);
        GameScreen.addPlayer(potion);
        player.autoGetItem();
        // isSend marks a drop that was already asked for. Set on the potion, which these settings
        // leave lying, it would get in the way of picking it up by hand.
        Assert.Equal((true, false), (sword.isSend, potion.isSend));
    }

    [Fact]
    public void AFullBagIsToldOnceEachTimeItGetsFull()
    {
        T.fullInven = new string('x', 200);
        Player.maxInven = 1;
        Player.autoItem = new AutoGetItem(0, 0, 1);
        // Each round empties the bag, which makes the next filling count as new, and then looks
        // twice while it is full. The two looks together give one notice, in the second round as
        // in the first.
        Assert.Equal([1, 1], new[] { 1, 2 }.Select(_ =>
        {
            Item.VecInvetoryPlayer.removeAllElements();
            check();
            Item.VecInvetoryPlayer.addElement(thing(9, MainObject.CAT_ITEM));
            return check() + check();
        }));

        int check()
        {
            GameScreen.VecInfoChar.removeAllElements();
            // The tick is put back so that each look happens at the same moment of the game's
            // count.
            GameCanvas.gameTick = 0;
            player.autoGetItem();
            return GameScreen.VecInfoChar.size();
        }
    }

    [Fact]
    public void ItRestsWhileThePlayerSleeps()
    {
        monster(FirstWolf, 330, 300);
        player.dofire_();
        (player.statuses.isSleep, player.statuses.timeSleep) = (true, mSystem.currentTimeMillis() + 100 * StepMillis);
        play(90);
        Assert.Empty(sent(Cmd_Message.FIRE_MONSTER));
        play(60);
        Assert.NotEmpty(sent(Cmd_Message.FIRE_MONSTER));
    }

    [Fact]
    public void APauseByHandIsNotEndedByAReturn()
    {
        Player.autoExpire = long.MaxValue;
        Player.isAutoReturn = true;
        player.dofire_();
        play(3);
        // This pauses the hunt as the player would. He is still taken back after his death, but
        // the hunt stays at 0 instead of going to 1.
        player.setCurAutoFire();
        player.health.tell(0);
        play(70);
        GameScreen.isMapLang = true;
        player.health.tell(100);
        player.Action = MainObject.AC_STAND;
        play(2);
        Assert.Single(sent(Cmd_Message.AUTO_RETURN));
        GameScreen.isMapLang = false;
        play(2);
        Assert.Equal(0, Player.isAutoFire);
    }

    /// <summary>The server may tell of the stamina after the settings, which may have been saved without any, or by somebody dead.</summary>
    [Theory]
    [InlineData(100, 100)]
    [InlineData(0, 100)]
    [InlineData(100, 0)]
    public void WhatWasSavedAsOnHunts(short stamina, int health)
    {
        // The hunt is on but pauses when stamina or health is 0. The record has to keep that it
        // was on, not that it was resting.
        player.dofire_();
        Player.PointSucKhoe = stamina;
        player.health.tell(health);
        play(3);
        var record = MainRMS.encodeAuto()!;
        player.health.tell(100);
        player.Action = MainObject.AC_STAND;
        Player.fight.turnOff();
        // The settings are loaded while no stamina is known yet. The hunt must wait for it and not
        // count as switched off.
        Player.PointSucKhoe = 0;
        MainRMS.setLoadAuto(record);
        monster(FirstWolf, 330, 300);
        play(3);
        Player.PointSucKhoe = 100;
        play(300);
        // The wolf comes back and falls again within 300 steps, so its repeats are dropped.
        Assert.Equal([FirstWolf], fallen.Distinct());
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(1)]
    public void AfterTheDailyQuestsItIsWhatItWas(sbyte before)
    {
        Player.fight.load(before);
        player.fightForQuest();
        // The quest hunts, while saved keeps what the player himself had chosen.
        Assert.Equal((1, before), (Player.isAutoFire, Player.fight.saved));
        player.health.tell(0);
        play(3);
        // Starting again after a death must not take the quest's own hunt for the player's choice,
        // or takeBack would leave it on.
        player.fightForQuest();
        Player.fight.takeBack();
        Assert.Equal(before, Player.isAutoFire);
    }

    /// <summary>
    /// Teaches an active skill that reaches 60 pixels, hits one target and may be used once a
    /// second. The column is both its id and its place among the levels.
    /// </summary>
    private static void learn(int column)
    {
        TabSkillsNew.vecPaintSkill.addElement(new Skill { Id = (sbyte)column, typeSkill = Skill.ACTIVE, range = 60, name = "Chém", mLvSkill = [new LvSkill { delay = 1000, nTarget = 1 }] });
        Player.mCurentLvSkill[column] = 1;
        MainListSkill.setKill(0);
    }

    private static Item thing(int id, int category) => new() { Id = (short)id, ItemCatagory = (sbyte)category, itemName = "Đồ " + id };

    /// <summary>
    /// Makes a wolf with full health of 100, whatever its id. The new monster is fetched from the
    /// world by that id, so ids must differ.
    /// </summary>
    private static MainMonster monster(int id, int x, int y)
    {
        MainMonster.createMonster(id, x, y, Wolf);
        var monster = (MainMonster)MainObject.get_Object(id, MainObject.CAT_MONSTER)!;
        monster.maxHp = 100;
        monster.health.tell(100);
        return monster;
    }

    /// <summary>Lets time pass, and answers the player's blows as a server would.</summary>
    private void play(int count, Action? check = null)
    {
        for (var i = 0; i < count; i++, steps++)
        {
            machine.clock.utcMillis += StepMillis;
            step();
            check?.Invoke();
            // Requests are answered after the step that sent them, so the client sees the result
            // of a blow on the next step at the earliest.
            for (; heard < requests.sent.Count; heard++)
            {
                if (requests.sent[heard].command == Cmd_Message.FIRE_MONSTER)
                {
                    strike(new myReader(requests.sent[heard].getData()));
                }
            }

            // Checked before steps is raised, so a monster that fell in this step returns exactly
            // 90 steps later.
            foreach (var (_, id, x, y) in returns.Where(one => one.step == steps).ToArray())
            {
                monster(id, x, y);
            }
        }
    }

    /// <summary>
    /// Reads a blow: one byte that is skipped, a count, and that many ids of targets.
    /// </summary>
    private void strike(myReader blow)
    {
        blow.readByte();
        foreach (var id in blow.readAll(blow.readByte(), static r => r.readShort()))
        {
            // A blow may still be on its way when its target is dead or gone; it must not make it
            // fall a second time.
            if (MainObject.get_Object(id, MainObject.CAT_MONSTER) is not MainMonster { isDie: false } target)
            {
                continue;
            }

            target.health.tell(target.hp - Blow);
            if (target.hp <= 0)
            {
                fallen.Add(id);
                // It returns to where it fell, not to where it was first placed, so a hunt that
                // pulls monsters along would shift them over time.
                returns.Add((steps + StepsToReturn, id, target.x, target.y));
                receive(Cmd_Message.DIE_MONSTER, (short)player.ID, id);
            }
        }
    }
}
