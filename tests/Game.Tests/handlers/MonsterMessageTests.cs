/*
 * Takes one monster through its life by messages: OBJECT_MOVE brings or moves it, MONSTER_INFO
 * describes it, REMOVE_ACTOR or PLAYER_EXIT ends it. The constructor lays out a map with the own
 * player on it; place, describe and catalogue send the messages, live lets time pass, and monster
 * looks up what has become of number 31. Two things must be there before a monster can appear:
 * isNextMap, without which a spawn is dropped, and the catalogue, without which it waits in
 * MainMonster.pendingSpawns.
 */
namespace Vardeen.Game.Tests.Handlers;

public class MonsterMessageTests : HandlerTests
{
    private const short Wolf = 7, Id = 31;
    /// <summary>
    /// Sent as the state of a described monster: seconds until it rises again after death. The
    /// challenge test sends -3 in the same place.
    /// </summary>
    private const int FiveSeconds = 5;

    /// <summary>
    /// Kind number and way of moving, as the catalogue lists them. The numbers have gaps, and 99 is
    /// not among them, so a spawn of that kind goes on waiting. Kind 17 is the quest monster.
    /// </summary>
    private static readonly (int id, sbyte move)[] everyWorldHas = [(3, 0), (5, 0), (6, 3), (Wolf, 2), (9, 5), (130, 14), (17, MainMonster.MONSTER_QUEST)];

    public MonsterMessageTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100);
        GameScreen.addPlayer(GameScreen.player);
        TestMap.setMap(20, 12);
        LoadMapScreen.isNextMap = true;
    }

    /// <summary>
    /// Looked up anew at each use, so it turns null once the monster has been removed.
    /// </summary>
    private static MainMonster? monster => (MainMonster?)MainObject.get_Object(Id, MainObject.CAT_MONSTER);

    [Fact]
    public void ASpawnWaitsForTheCatalogueLivesDiesAndIsLeftBehind()
    {
        // Both spawns carry the same number and wait for the catalogue. The later one replaces the
        // earlier, so a single monster appears at 70, 90, and the actors are two: it and the
        // player.
        place(60, 80);
        place(70, 90);
        Assert.Null(monster);

        catalogue();
        Assert.Equal((70, 90, "Thú 7"), (monster!.x, monster.y, monster.name));
        Assert.Equal(2, GameScreen.Vecplayers.size());
        Assert.Equal(0, MainMonster.pendingSpawns.size());

        live(1);
        // Zero health with five seconds to wait. After 30 steps, about 1 s, it lies dead; 200
        // steps more make about 7.6 s in all, and it is back with its full 10.
        describe(hp: 0, FiveSeconds);
        live(30);
        Assert.Equal((0, true), (monster.hp, monster.isDie));
        live(200);
        Assert.Equal((10, false), (monster.hp, monster.isDie));

        // Kind 99 is in no catalogue, so only leaving the map can clear this spawn. Afterwards the
        // same number comes back as another kind, and must not be taken for the old wolf.
        MainMonster.await(new MainMonster.PendingSpawn(32, 5, 5, 99));
        GameScreen.RemoveLoadMap();
        Assert.Equal(0, MainMonster.pendingSpawns.size());
        place(90, 60, kind: 3);
        live(1);
        Assert.Equal("Thú 3", monster!.name);
    }

    [Fact]
    public void NobodyComesBeforeTheMapIsThere()
    {
        catalogue();
        LoadMapScreen.isNextMap = false;
        place(60, 80);
        Assert.Null(monster);
    }

    /// <summary>
    /// Directions run from 0 to 3. Anything outside becomes 0, while the rest of the description,
    /// such as the speed 5, is still taken over.
    /// </summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(4, 0)]
    [InlineData(-1, 0)]
    public void AFacingThatThereIsNotLooksDown(sbyte sent, int direction)
    {
        catalogue();
        place(60, 80);
        describe(hp: 10, FiveSeconds, sent);
        Assert.Equal((direction, 5, true), (monster!.Direction, monster.vMax, monster.isInfo));
    }

    [Fact]
    public void AMonsterThatWasLeavingStaysWhenItIsMoved()
    {
        catalogue();
        place(60, 80);
        receive(Cmd_Message.REMOVE_ACTOR, MainObject.CAT_MONSTER, Id);
        // Two steps are too few for the monster to be gone, so the move that follows can still
        // call it back. The second removal has no move after it and is complete within ten steps.
        live(2);
        place(90, 80);
        live(10);
        Assert.NotNull(monster);

        receive(Cmd_Message.REMOVE_ACTOR, MainObject.CAT_MONSTER, Id);
        live(10);
        Assert.Null(monster);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AChallengeTakesItsPictureAlong(sbyte isSolved)
    {
        catalogue();
        place(60, 80);
        // One that was left open must not lend it its digits.
        MainObject.imgCapchar = new mImage();
        // The state -3 makes this a challenge and puts a text before the short -1. The monster
        // takes the focus at once, and the old picture is dropped although no new one has come
        // yet.
        receive(Cmd_Message.MONSTER_INFO, Id, (sbyte)3, (short)60, (short)80, 10L, 10L, (sbyte)0, -3, "", (short)-1, (sbyte)0, (sbyte)3, (sbyte)0, "", 0L, (sbyte)0);
        Assert.Equal(monster, GameScreen.ObjFocus);
        Assert.Null(MainObject.imgCapchar);
        MainObject.imgCapchar = new mImage();
        // The extra byte tells whether the challenge was solved. Either way picture and focus go
        // at once. Unsolved, the monster is gone within ten steps; solved, it remains a while
        // longer but can no longer be chosen.
        receive(Cmd_Message.REMOVE_ACTOR, MainObject.CAT_MONSTER, Id, isSolved);
        Assert.Equal((null, null), (MainObject.imgCapchar, GameScreen.ObjFocus));
        live(10);
        if (isSolved == 1)
        {
            // A ghost comes for it, and nobody else.
            GameScreen.player.nextFocus();
            Assert.Equal((false, null), (monster!.isStop, GameScreen.ObjFocus));
            live(15);
        }

        Assert.Null(monster);
    }

    /// <summary>Who leaves may be a player with the same number.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatHasLeftBeforeItsCatalogueNeverComes(bool isPlayerThere)
    {
        place(60, 80);
        if (isPlayerThere)
        {
            GameScreen.addPlayer(new Other_Players(Id, MainObject.CAT_PLAYER, "tấm", 90, 80));
        }

        // The message has only a number. If a player bears it, the player leaves and the waiting
        // monster still comes with the catalogue; if not, the waiting spawn is cancelled.
        receive(Cmd_Message.PLAYER_EXIT, Id);
        catalogue();
        Assert.Equal(isPlayerThere, monster != null);
    }

    [Fact]
    public void AQuestMonsterHasItsNameAndAMark()
    {
        catalogue();
        place(60, 80, 17);
        // Described twice, because a second description must not put a second mark on the small
        // map.
        for (var i = 0; i < 2; i++)
        {
            // A quest monster has its name after the short -1; for other kinds that field is
            // missing altogether.
            receive(Cmd_Message.MONSTER_INFO, Id, (sbyte)3, (short)60, (short)80, 10L, 10L, (sbyte)0, FiveSeconds, (short)-1, "Hũ yêu", (sbyte)0, (sbyte)3, (sbyte)0, "", 0L, (sbyte)0);
        }

        Assert.Equal("Hũ yêu", monster!.name);
        Assert.Equal(1, MiniMap.vecNPC_Map.size());
    }

    /// <summary>Until it is described it strolls like any other.</summary>
    [Fact]
    public void WhomTheServerLeadsStopsStrolling()
    {
        catalogue();
        place(60, 80);
        // Starts a stroll of its own, which the description must break off. The byte 1 after the
        // short -1 marks it as led by the server; describe sends 0 there.
        monster!.stepX(3);
        receive(Cmd_Message.MONSTER_INFO, Id, (sbyte)3, (short)60, (short)80, 10L, 10L, (sbyte)0, FiveSeconds, (short)-1, (sbyte)1, (sbyte)3, (sbyte)0, "", 0L, (sbyte)0);
        live(20);
        Assert.Equal((60, 80), (monster.x, monster.y));
    }

    private static void place(short x, short y, short kind = Wolf) => receive(Cmd_Message.OBJECT_MOVE, MainObject.CAT_MONSTER, kind, Id, x, y, (sbyte)0);

    /// <summary>
    /// The place is fixed at 60, 80 and the full health at 10, whatever place said before. The 5
    /// before the direction is the speed.
    /// </summary>
    private static void describe(long hp, int state, sbyte direction = 0) =>
        receive(Cmd_Message.MONSTER_INFO, Id, (sbyte)3, (short)60, (short)80, hp, 10L, (sbyte)0, state, (short)-1, (sbyte)0, (sbyte)5, direction, "", 0L, (sbyte)0);

    /// <summary>A catalogue without any of the tables that come along.</summary>
    private static void catalogue()
    {
        // Zeros for the tables behind the list, so each of them reads as empty.
        var rest = new sbyte[22];
        receive(Cmd_Message.CATALORY_MONSTER,
            [(short)everyWorldHas.Length, .. everyWorldHas.SelectMany(static kind => new object[] { (short)kind.id, "Thú " + kind.id, (sbyte)3, 10, kind.move }), rest]);
    }

    /// <summary>
    /// One step is 33 ms, so 30 steps are about a second. The tick, the clock and timeNow move
    /// together before update, as waits are measured by time and not by the number of updates.
    /// </summary>
    private void live(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            GameCanvas.gameTick++;
            machine.clock.utcMillis += 33;
            GameCanvas.timeNow = machine.clock.utcMillis;
            GameScreen.gI().update();
        }
    }
}
