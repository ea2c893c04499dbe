/*
 * Plays the game against the practice server and compares where each has a monster, its drops and
 * its death. A test gets its monster from meet, or from meetOnRoad, which puts a boar of its own
 * into the meadow and then calls meet. Both place the character before entering the world, because
 * it has to arrive beside the monster. After that strike, lead and kill act through the game, live
 * lets seconds pass, and the assertions hold the game's objects against the server's monster and
 * zone.
 */
using Vardeen.PracticeServer.Fights;
using Vardeen.PracticeServer.Monsters;
using Vardeen.PracticeServer.People;
using Vardeen.PracticeServer.World;

namespace Vardeen.Game.Tests.Practice;

/// <summary>Where monsters are, what they leave and when they get up: the game shows what the server counts.</summary>
[Collection("game")]
public sealed class BeastTests : LivedTests
{
    /// <summary>
    /// Maps by the number that the server's zones, the character and the game's loadmap share.
    /// </summary>
    private const short Meadow = 0, Fields = 8, Forest = 7, Mine = 2;
    private const short Rat = 5, Boar = 8;

    /// <summary>How far a game may show a monster from where the server has it: each strikes, strolls and rests a little.</summary>
    private const int Apart = 150;

    /// <summary>
    /// One column and row in tiles, used both as the boar's spawn and as its whole walk, so that
    /// any distance from it comes from a chase.
    /// </summary>
    private static readonly int[] road = [42, 18];

    /// <summary>
    /// The one the game shows; character is the same person as the server keeps him.
    /// </summary>
    private static Player player => GameScreen.player;

    [Fact]
    public void AMonsterFollowsWhoHitItAndGoesHomeOnceLetGo()
    {
        var boar = meetOnRoad();
        // Thirty steps of 20 lead 600 to the west. The boar may trail a little behind, so more
        // than 450 from its walk is enough to show that it followed.
        lead(boar, 30);
        Assert.True(distance(boar.walk.x, boar.walk.y, boar.x, boar.y) > 450);
        Assert.InRange(distance(seen(boar)!, boar), 0, Apart);
        Assert.InRange(distance(seen(boar)!, player), 0, Apart);
        var before = boar.health;
        strike(boar);
        Assert.True(boar.health < before);

        // Whoever comes back finds it where the server has it, and it is hit there.
        var (x, y) = (player.x, player.y);
        // Going 400 away at once, instead of 20 a second, is what makes the boar give up its
        // enemy.
        walk(-400, 0);
        live(3);
        Assert.Null(boar.enemy);
        walk(x - player.x, y - player.y);
        // The way home takes the boar a while, so the server's place is compared only after twenty
        // seconds.
        live(20);
        Assert.InRange(distance(boar.walk.x, boar.walk.y, boar.x, boar.y), 0, 1);
        Assert.InRange(distance(seen(boar)!, boar), 0, 100);
    }

    /// <summary>A chest stays where it is, and a boar comes running, whoever else hunts it.</summary>
    [Theory]
    [InlineData(Fields, 87, false)]
    [InlineData(Meadow, Boar, true)]
    public void OnlyWhoIsInReachIsWounded(short map, short kind, bool comes)
    {
        const int reach = 60, seconds = 8;
        var monster = kind == Boar ? meetOnRoad() : meet(map, kind);
        // Suffering a negative amount adds health, so the monster outlives the blows of the test.
        monster.suffer(-100_000);
        strike(monster);
        live(2);
        Assert.True(monster.isChasing);
        walk(-200, 0);
        // Starts the count from full health, so that a wound found at the end was made during the
        // loop.
        server.inTurn(character.life.revive);
        for (var second = 0; second < seconds; second++)
        {
            // A bot on the same spot draws the monster just before the character does, so a second
            // hunter takes part in every round.
            server.inTurn(() =>
            {
                var mate = zone.bots[0];
                (mate.x, mate.y) = (character.x, character.y);
                monster.turnOn(mate);
                monster.turnOn(character);
            });
            // The monster may move within the second, so the nearer of its two distances counts. A
            // chest is about 152 away before and after (2 tiles of 24 east, then 200 west), which
            // is over 60, so the health mustn't change. A boar that ends the second beside the
            // character may wound.
            var (before, distance) = (character.life.health, monster.distanceTo(character));
            live(1);
            Assert.True(character.life.health == before || Math.Min(distance, monster.distanceTo(character)) <= reach, $"Wounded from {distance}");
        }

        // The loop doesn't revive, so one wound in eight seconds is enough to show that the
        // monster came.
        Assert.Equal(comes, character.life.health < character.life.most);
    }

    /// <summary>From where mages and gunners hunt by themselves.</summary>
    [Theory]
    [InlineData(Mine, 21)]
    [InlineData(Mine, 86)]
    [InlineData(Forest, 88)]
    [InlineData(Forest, 95)]
    [InlineData(Fields, 17)]
    [InlineData(Fields, 92)]
    public void WhoeverCantComeShoots(short map, short kind)
    {
        const int usualReach = 90;
        var monster = meet(map, kind);
        monster.suffer(-100_000);
        // Meeting leaves the character 2 tiles east of the monster, so this step makes the
        // distance exactly 90: with tiles of 24 it is 48 + 42.
        walk(usualReach - 2 * LoadMap.wTile, 0);
        strike(monster);
        live(6);
        // The upper bound asks for at least one wound, the lower one that the character still
        // lives.
        Assert.InRange(GameScreen.player.hp, 1, character.life.most - 1);
    }

    /// <summary>Monsters are held up here by what holds them up there.</summary>
    [Theory]
    [InlineData(Meadow)]
    [InlineData(Mine)]
    [InlineData(Forest)]
    [InlineData(Fields)]
    public void TheServerKnowsTheGround(short map)
    {
        // Map and place have to be set before the world is entered, since the character arrives
        // there.
        character.map = map;
        (character.x, character.y) = ((short)(20 * LoadMap.wTile), (short)(20 * LoadMap.wTile));
        enterWorld(Account, 1);
        live(2);
        var loadmap = GameCanvas.loadmap;
        Assert.Equal((map, zone.map.width, zone.map.height), (loadmap.idMap, loadmap.mapW, loadmap.mapH));
        // Steps by whole tiles, so each tile is compared once. The coordinates stand on both sides
        // of the comparison only to name the tile when it fails.
        for (var y = 0; y < loadmap.maxHMap; y += LoadMap.wTile)
        {
            for (var x = 0; x < loadmap.maxWMap; x += LoadMap.wTile)
            {
                Assert.Equal((x, y, loadmap.getTile(x, y)), (x, y, zone.terrain.typeAt(x, y)));
            }
        }
    }

    [Fact]
    public void WhoeverComesSeesAMonsterWhereItFights()
    {
        var boar = meetOnRoad();
        server.inTurn(() =>
        {
            // Copies the zone's first bot but lets it stand 12 tiles west of the road's point, 288
            // units with tiles of 24. The boar is moved to it in the same turn, and so is in a
            // fight far from home before the game returns.
            var other = BotFeature.make(server.world, zone, zone.map.bots[0] with { walk = [[road[0] - 12, road[1]]] });
            zone.bots.Add(other);
            (boar.x, boar.enemy) = (other.x, other);
        });
        comeBack();
        live(3);
        // Without this, a boar that had already gone home would pass the next check too.
        Assert.True(distance(boar.walk.x, boar.walk.y, boar.x, boar.y) > 200);
        Assert.InRange(distance(seen(boar)!, boar), 0, Apart);
    }

    [Fact]
    public void WhatFallsLiesAMinuteForEveryoneAndIsPickedUpFarFromHome()
    {
        var boar = meetOnRoad();
        lead(boar, 20);
        kill(boar);
        var drop = Assert.Single(zone.drops);
        live(1);
        Assert.InRange(distance(thing()!.x, thing()!.y, drop.x, drop.y), 0, 120);

        // From the fall to the last sight of the drop 1 + 10 + 1 + 1 + 45 = 58 seconds are lived,
        // besides the travelling; 6 more go past the minute.
        live(10);
        comeBack();
        live(1);
        var shown = thing()!;
        Assert.InRange(distance(shown.x, shown.y, drop.x, drop.y), 0, 60);
        live(45);
        Assert.NotNull(thing());
        live(6);
        Assert.Null(thing());
        Assert.Empty(zone.drops);

        // Rewards the same fallen boar again, which gives a new drop without a second fight. The
        // zone was empty just before, so thing can find no other.
        server.inTurn(() => FightFeature.reward(server.visitors.Single(), boar));
        live(1);
        GlobalService.gI().Get_Item_Map(thing()!.ID, thing()!.typeObject);
        live(3);
        Assert.Null(thing());
    }

    /// <summary>One of each way to fall: roaming, flying on the spot, led along a road, collapsing, a quest's, and a boss.</summary>
    [Theory]
    [InlineData(Meadow, Rat)]
    [InlineData(Mine, 21)]
    [InlineData(Fields, 131)]
    [InlineData(Fields, 87)]
    [InlineData(Fields, 17)]
    [InlineData(Forest, 88)]
    [InlineData(Forest, 104)]
    public void TheFallenGetUpForEveryoneAtOnceEachTime(short map, short kind)
    {
        var monster = meet(map, kind);
        // The first time the game leaves and returns while the monster is down, the second time it
        // stays and watches. Both have to end alike.
        for (var death = 0; death < 2; death++)
        {
            strike(monster);
            kill(monster);
            live(5);
            if (death == 0)
            {
                comeBack();
            }

            // The limit of 70 seconds ends the wait for a monster that never gets up, and the
            // check of isDown after the loop then fails.
            for (var second = 0; second < 70 && monster.isDown; second++)
            {
                Assert.False(isUp(monster), $"It got up {second} seconds after");
                live(1);
                server.inTurn(character.life.revive);
            }

            // The server's monster is up first; the game gets a second to show it.
            live(1);
            Assert.False(monster.isDown);
            Assert.True(isUp(monster));
            strike(monster);
            Assert.True(monster.health < monster.kind.health);
        }
    }

    /// <summary>
    /// All signs of death have to be gone together: a monster with health that still plays its
    /// dying counts as down.
    /// </summary>
    private static bool isUp(Monster monster) => seen(monster) is { isDie: false, hp: > 0 } shown && shown.Action != MainObject.AC_DIE;

    /// <summary>
    /// Null if the game has no such monster, or has one that is removed or stopped and only waits
    /// to be cleared.
    /// </summary>
    private static MainMonster? seen(Monster monster) =>
        MainObject.get_Object(monster.id, MainObject.CAT_MONSTER) is MainMonster { isRemove: false, isStop: false } shown ? shown : null;

    /// <summary>
    /// Drops share a list with the other objects on the map, so they are picked out by type. Null
    /// when none is left.
    /// </summary>
    private static Item_Drop? thing() => Enumerable.Range(0, GameScreen.Vecplayers.size()).Select(static i => GameScreen.Vecplayers.elementAt(i))
        .OfType<Item_Drop>().FirstOrDefault(static drop => drop is { isRemove: false, isStop: false });

    private static int distance(MainObject one, MainObject other) => distance(one.x, one.y, other.x, other.y);

    private static int distance(MainObject shown, Monster monster) => distance(shown.x, shown.y, monster.x, monster.y);

    private static int distance(int x, int y, int toX, int toY) => MainObject.getDistance(x, y, toX, toY);

    /// <summary>Enters the world beside a boar on a long road to the west. It can take a lot.</summary>
    private Monster meetOnRoad()
    {
        var kind = server.world.creatures.monsters.Single(static kind => kind.id == Boar);
        var boar = new Monster(server.world.newId(), kind, new Spawn(Boar, [road]), new Walk([road], pace: 1));
        boar.suffer(-100_000);
        // It goes in front because meet keeps the first boar it finds and removes the others.
        server.world.zones.First(static zone => zone.map.id == Meadow).monsters.Insert(0, boar);
        return meet(Meadow, Boar);
    }

    /// <summary>Enters the world beside the first monster of a kind, where nobody else hunts.</summary>
    private Monster meet(short map, short kind)
    {
        character.map = map;
        var monster = zone.monsters.First(monster => monster.kind.id == kind);
        // With the other monsters gone and the bots dead, what happens to the monster or the
        // character comes from the two of them.
        zone.monsters.RemoveAll(other => other != monster);
        foreach (var bot in zone.bots)
        {
            bot.life.die();
        }

        (character.x, character.y) = ((short)(monster.x + 2 * LoadMap.wTile), monster.y);
        character.luck = Blow.Critical;
        enterWorld(Account, 1);
        live(2);
        return monster;
    }

    /// <summary>Hits a monster, and walks away from it slowly.</summary>
    private void lead(Monster monster, int seconds)
    {
        strike(monster);
        // Twenty units a second are slow enough to be followed, and reviving each second keeps the
        // character alive under the blows.
        for (; seconds > 0; seconds--)
        {
            walk(-20, 0);
            live(1);
            server.inTurn(character.life.revive);
        }
    }

    /// <summary>The last blow falls while the monster aims, right after it has been roused.</summary>
    private void kill(Monster monster)
    {
        // Leaves the monster a single point of health, 300 becoming 1 by suffering 299, and rouses
        // it in the same turn, so the next strike finds it aiming and fells it.
        server.inTurn(() =>
        {
            monster.suffer(monster.health - 1);
            server.words["quai"](server.visitors.Single(), [monster.kind.skill]);
        });
        strike(monster);
        Assert.True(monster.isDown);
    }

    /// <summary>
    /// Sends one blow at one target by the game's own service, then hears the server out, so
    /// callers can read the monster's health right after it.
    /// </summary>
    private void strike(Monster monster)
    {
        var targets = new mVector<Object_Effect_Skill>("Targets");
        targets.addElement(new Object_Effect_Skill((short)monster.id, MainObject.CAT_MONSTER));
        GlobalService.gI().fire_monster(targets, 0);
        hearOut();
    }

    /// <summary>Goes to the village for a moment.</summary>
    private void comeBack()
    {
        // The division drops what is left within a tile, so the character returns to the same tile
        // but not to the exact spot.
        var (map, column, row) = (character.map, character.x / LoadMap.wTile, character.y / LoadMap.wTile);
        foreach (var (to, x, y) in new[] { ((short)1, 25, 20), (map, column, row) })
        {
            server.inTurn(() => TravelFeature.go(server.online.Single(), character, server.world.maps[to], x, y));
            // The next journey and the callers need a visitor on the server and the map on the
            // screen, so both are awaited.
            play(() => GameCanvas.loadmap.idMap == to && GameCanvas.currentScreen == GameCanvas.game && server.visitors.Any());
        }

        live(1);
    }
}
