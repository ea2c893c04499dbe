/*
 * Tells the game of blows, deaths and potions and checks health, actions and the numbers that
 * float up. The own hits take effect within the message, while those of other players and pets
 * wait for a swing or a walk, so tests of them run the game with live. Since blows can land in a
 * different order from that in which they were told, health has to end at the newest word from the
 * server. The constructor sets up player, map and monster, and the helpers strike, attack and
 * attackAs build the messages.
 */
namespace Vardeen.Game.Tests.Handlers;

/// <summary>What the server says of fights.</summary>
public sealed class FightMessageTests : HandlerTests
{
    private const short Own = 1, Other = 2, Near = 3, Far = 4, Owner = 5;
    private const sbyte Person = MainObject.CAT_PLAYER, Beast = MainObject.CAT_MONSTER;

    private readonly MainMonster monster;

    public FightMessageTests()
    {
        GameScreen.player = new Player(Own, Person, "Thạch Sanh", 100, 100) { hp = 100, maxHp = 100 };
        GameScreen.addPlayer(GameScreen.player);
        TestMap.setMap(20, 12);
        LoadMapScreen.isNextMap = true;
        monster = TestMonsters.create(MainMonster.MONSTER_MOVE_012, x: 130, y: 100);
        SentRequests.watch();
    }

    private static Player player => GameScreen.player;

    private static int numbers => GameScreen.VecNum.size();

    /// <summary>
    /// The value left is the target's health after the blow. The 90 and 7 behind it become the
    /// attacker's own hp and mp.
    /// </summary>
    private static void strike(int attacker, long left) => receive(
        Cmd_Message.FIRE_MONSTER, (short)attacker, (sbyte)0, (sbyte)1, (short)TestMonsters.Id, 40L, left, (sbyte)0, 90L, 7L, (sbyte)0, 0L);

    [Fact]
    public void TheOwnHitShowsItsNumberAtOnce()
    {
        // No step of the game runs here, so health, number and death must all come from handling
        // the message itself.
        strike(Own, 60);
        Assert.Equal((60, 1, 90, 7), (monster.hp, numbers, player.hp, player.mp));
        Assert.NotEqual(MainObject.AC_FIRE, player.Action);
        strike(Own, 0);
        Assert.Equal(MainObject.AC_DIE, monster.Action);
    }

    [Fact]
    public void AnothersHitBeginsWithItsSwing()
    {
        GameScreen.addPlayer(new Other_Players(Other, Person, "tấm", 110, 100) { hp = 100 });
        // Health stays at 100 and no number shows until the swing lands; the message only starts
        // the swing.
        strike(Other, 60);
        Assert.Equal((100, 0, MainObject.AC_FIRE), (monster.hp, numbers, MainObject.get_Object(Other, Person)!.Action));
    }

    /// <summary>The blows land at times of their own: of one who stands there, of one who has to walk up, and of a pet.</summary>
    [Theory]
    [InlineData("near", "far", "pet")]
    [InlineData("near", "pet", "far")]
    [InlineData("far", "near", "pet")]
    [InlineData("far", "pet", "near")]
    [InlineData("pet", "near", "far")]
    [InlineData("pet", "far", "near")]
    public void HealthEndsAtTheNewestWordInWhateverOrderBlowsLand(params string[] attackers)
    {
        foreach (var target in (MainObject[])[monster, player])
        {
            // A number disappears after a while, so they are gathered at every step. Three
            // different ones must have been seen, one for each blow.
            var shown = new HashSet<MainEffect>();
            GameScreen.VecNum.removeAllElements();
            // The player stands at 100 and the monster at 130, so the fighter at 110 can strike at
            // once while the one at 300 has to walk up first.
            addFighter(Near, 110);
            addFighter(Far, 300);
            GameScreen.addPlayer(Pet.createPet(addFighter(Owner, 200), 0, 6, 0));
            // In the order in which they are told, health falls to 80, then 20, then rises to 50.
            // Whichever blow lands last, 50 must remain, as it was told last.
            long[] told = [80, 20, 50];
            for (var i = 0; i < told.Length; i++)
            {
                attackAs(attackers[i], target, told[i]);
            }

            // 200 steps are 6.6 seconds, time for all three blows to land.
            for (var i = 0; i < 200; i++)
            {
                live(1);
                shown.UnionWith(Enumerable.Range(0, numbers).Select(static i => GameScreen.VecNum.elementAt(i)!));
            }

            Assert.Equal((50, told.Length), (target.hp, shown.Count));
        }
    }

    [Theory]
    [InlineData("near")]
    [InlineData("pet")]
    public void AnOldBlowNeitherUndoesAPotionNorKillsWhoHasBeenRevived(string attacker)
    {
        addFighter(Near, 110);
        GameScreen.addPlayer(Pet.createPet(addFighter(Owner, 200), 0, 6, 0));
        // The blow says 0 health, but the death and the potion that brings 90 are told before it
        // lands. When it does, its old 0 must neither lower the health nor kill again.
        attackAs(attacker, player, 0);
        receive(Cmd_Message.DIE_PLAYER, Own, Near, (short)0, Person);
        receive(Cmd_Message.USE_POTION, Person, Own, (short)-1, (sbyte)0, 100L, 90L, 90L);
        live(200);
        Assert.Equal((90, MainObject.AC_STAND), (player.hp, player.Action));
    }

    [Theory]
    [InlineData(Cmd_Message.REMOVE_ACTOR)]
    [InlineData(Cmd_Message.PLAYER_EXIT)]
    public void WhoeverLeavesInTheMiddleOfABlowHasStruck(sbyte command)
    {
        addFighter(Near, 110);
        attackAs("near", monster, 60);
        // One step starts the swing without landing it. The removal then has to settle the blow at
        // once, since nobody is left to finish it.
        live(1);
        receive(command, command == Cmd_Message.REMOVE_ACTOR ? [Person, Near] : [Near]);
        Assert.Equal((60, 1), (monster.hp, numbers));
    }

    [Fact]
    public void WhatNobodyHasDescribedYetShowsItsBlowToo()
    {
        // With 24 pixels to a tile, the # column covers x 192 to 215, between the monster at 130
        // and the player at 400. The blow must still show exactly one number.
        player.x = player.toX = 400;
        TestMap.setMap([.. Enumerable.Repeat("........#...........", 12)]);
        attack(left: 70);
        live(200);
        Assert.Equal(1, numbers);
    }

    private static Other_Players addFighter(short id, int x)
    {
        var fighter = new Other_Players(id, Person, "tấm", x, 100) { hp = 100, maxHp = 100 };
        GameScreen.addPlayer(fighter);
        return fighter;
    }

    private static void attackAs(string attacker, MainObject target, long left)
    {
        if (attacker == "pet")
        {
            // A pet's blow is told under its owner's number, not one of its own.
            receive(Cmd_Message.PET_ATTACK, (sbyte)0, Owner, target.typeObject, (sbyte)1, (short)target.ID, 10L, left, 100L, 7L);
            return;
        }

        // A blow against the player and one against a monster are different commands with the same
        // layout.
        receive(target == player ? Cmd_Message.FIRE_PK : Cmd_Message.FIRE_MONSTER,
            attacker == "near" ? Near : Far, (sbyte)0, (sbyte)1, (short)target.ID, 10L, left, (sbyte)0, 100L, 7L, (sbyte)0, 0L);
    }

    /// <summary>
    /// Moves the machine's clock and the game's time together, then updates. Blows depend on time,
    /// so neither may lag behind.
    /// </summary>
    private void live(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            machine.clock.utcMillis += 33;
            GameCanvas.timeNow = machine.clock.utcMillis;
            GameScreen.gI().update();
        }
    }

    [Fact]
    public void AMonstersBlowCanKill()
    {
        attack(left: 70);
        // Health falls with the message itself, while the monster's attack is still to be played.
        Assert.Equal((70, true), (player.hp, monster.isRunAttack));
        attack(left: 0);
        Assert.Equal((0, MainObject.AC_DIE, MainObject.AC_FIRE), (player.hp, player.Action, monster.Action));

    }

    [Fact]
    public void WhatCantWalkUpStrikesFromWhereItStands()
    {
        TestMonsters.create(MainMonster.MONSTER_WALK_CAN_NOT_MOVE, x: 300, y: 100);
        attack(left: 70);
        // The monster is 200 pixels away and can't come closer, so the blow shows as a single
        // effect. It may be in either list, hence the sum.
        Assert.Equal((70, 1), (player.hp, EffectManager.hiEffects.size() + EffectManager.lowEffects.size()));
    }

    private static void attack(long left) => receive(
        Cmd_Message.MONSTER_FIRE, (sbyte)1, (short)TestMonsters.Id, 80L, Person, (sbyte)1, Own, 30L, left, (sbyte)0, (sbyte)0);

    [Fact]
    public void ABossIsGoneWithItsDeathAndOthersFly()
    {
        receive(Cmd_Message.DIE_MONSTER, Own, (short)TestMonsters.Id);
        // An ordinary monster is dying but not yet removed, so that its death can be shown. A boss
        // is marked for removal at once.
        Assert.Equal((MainObject.AC_DIE, false), (monster.Action, monster.isRemove));
        var boss = TestMonsters.create(MainMonster.MONSTER_MOVE_012, id: 32);
        boss.typeBoss = MainObject.MON_BOSS;
        receive(Cmd_Message.DIE_MONSTER, Own, (short)32);
        Assert.True(boss.isRemove);
    }

    /// <summary>
    /// Each pair tells of the same death twice, in either order or by different means. The quest
    /// must count it once.
    /// </summary>
    [Theory]
    [InlineData("hit", "death")]
    [InlineData("death", "hit")]
    [InlineData("pet", "death")]
    [InlineData("poison", "death")]
    public void EachDeathCountsOnceForAQuest(params string[] told)
    {
        var quest = new MainQuest(1, true, "", 0)
        {
            typeQuest = MainQuest.Q_KILL_MONSTER,
            mIdQuest = [(short)monster.catalogyMonster],
            mtotalQuest = [9],
            mQuestGot = [0],
        };
        MainQuest.vecQuestDoing_Main.addElement(quest);
        for (var kills = 1; kills <= 2; kills++)
        {
            foreach (var what in told)
            {
                tell(what);
            }

            // After the first round the count is 1, after the second 2; counting each message
            // would give 2 and 4.
            Assert.Equal(kills, quest.mQuestGot[0]);
            // Only a monster that lives again can die again, so without this the second round
            // would add nothing.
            monster.Reveive();
        }

        static void tell(string what)
        {
            const short beast = TestMonsters.Id;
            switch (what)
            {
                case "hit":
                    strike(Own, 0);
                    break;
                case "death":
                    receive(Cmd_Message.DIE_MONSTER, Own, beast);
                    break;
                case "pet":
                    receive(Cmd_Message.PET_ATTACK, (sbyte)0, Own, Beast, (sbyte)1, beast, 40L, 0L, 90L, 7L);
                    break;
                case "poison":
                    // Poison comes as a potion with a change of -40 that leaves 0 health.
                    receive(Cmd_Message.USE_POTION, Beast, beast, (short)-1, (sbyte)0, 100L, 0L, -40L);
                    break;
            }
        }
    }

    [Fact]
    public void WhoeverIsWantedMayBeHunted()
    {
        var other = new Other_Players(Other, Person, "tấm", 110, 100) { hp = 100 };
        GameScreen.addPlayer(other);
        receive(Cmd_Message.PK, Own, FightRules.Outlawed, (short)3);
        // The own outlawed state isn't enough to attack the other player. Only the list of wanted
        // players, which names number 2, allows it.
        Assert.False(player.setFirePlayer(other));
        receive(Cmd_Message.LIST_PLAYER_PK, (sbyte)1, Other);
        Assert.Equal((true, 3), (player.setFirePlayer(other), player.pointPk));
    }

    [Theory]
    [InlineData(Cmd_Message.FIRE_MONSTER)]
    [InlineData(Cmd_Message.MONSTER_FIRE)]
    [InlineData(Cmd_Message.DIE_PLAYER)]
    public void WhatWasCutShortChangesNothing(sbyte command)
    {
        // These six bytes are too few for any of the three commands; a player's death, the
        // shortest, takes seven. The handler must therefore change nothing, even though the first
        // fields can be read.
        receive(command, (sbyte)1, (short)TestMonsters.Id, (sbyte)0, Own);
        Assert.Equal((100, 100, MainObject.AC_STAND), (player.hp, monster.hp, player.Action));
    }
}
