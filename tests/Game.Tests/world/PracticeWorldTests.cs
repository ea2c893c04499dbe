/*
 * Plays the real client against the practice server and checks that both agree on maps, exits,
 * pets, effects, death and reconnecting. A test enters the world, sends something through
 * GlobalService or runs it on the server with inTurn, and lets play run until the client shows the
 * result. Since answers arrive some steps later, each action has to be followed by such a wait
 * before the next one builds on it. The helpers at the end compare the server's places with the
 * client's tiles.
 */
namespace Vardeen.Game.Tests.World;

/// <summary>The game itself on the practice server: what one writes, the other has to read.</summary>
[Collection("game")]
public sealed class PracticeWorldTests : PracticeTests
{
    /// <summary>
    /// A search that finds nothing returns one tile more than its limit, so a length of 101 means
    /// no road.
    /// </summary>
    private const int LongestRoad = 100;

    private static Player player => GameScreen.player;

    private static LoadMap map => GameCanvas.loadmap;

    [Fact]
    public void EveryExitIsInReachAndTheOnlyWayOutAbove()
    {
        enterWorld("bahiepsi");
        // Map and exit together, since exit numbers begin again at 0 on each map.
        var taken = new HashSet<(int map, int exit)>();
        takeExits();
        // Following exits may end on a map whose exits are all taken while others are still open.
        // The server's own command then brings the player to each map in turn.
        foreach (var far in server.world.maps.Values.Where(static map => map.villagers.Length > 0 || map.exits.Length > 0))
        {
            // Between two maps the server may have no visitor for a moment, and First would fail.
            play(() => server.visitors.Any());
            server.inTurn(() => server.words["di"](server.visitors.First(), [far.id]));
            play(() => map.idMap == far.id && GameCanvas.currentScreen == GameCanvas.game);
            takeExits();
        }

        // Equal counts mean that each exit the server knows was walked through once.
        Assert.Equal(server.world.maps.Values.Sum(static map => map.exits.Length), taken.Count);
        Assert.DoesNotContain(machine.log.lines, static line => line.StartsWith("error", StringComparison.Ordinal));

        void takeExits()
        {
            Assert.Empty(openPlacesAbove());
            Assert.Empty(blockedPlaces());
            // Add marks an exit as taken while it is being looked for. Take(1) stops after the
            // first new one, so exactly one is marked for each turn, and the loop ends when the
            // current map has none left.
            while (Enumerable.Range(0, LoadMap.vecPointChange.size()).Where(exit => taken.Add((map.idMap, exit))).Take(1).ToArray() is [var next])
            {
                var exit = LoadMap.vecPointChange.elementAt(next)!;
                var (column, row) = (exit.x / LoadMap.wTile, exit.y / LoadMap.wTile);
                // Searched from the exit to the player. Null would mean that they are neighbours,
                // so this also asks that the player does not start right beside an exit.
                var road = GameScreen.gI().updateFindRoad(column, row, player.x / LoadMap.wTile, player.y / LoadMap.wTile, LongestRoad);
                Assert.InRange(road!.Length, 2, LongestRoad);

                // The client's list and the server's array have to hold the exits in the same
                // order, as one index serves both.
                var to = server.world.maps[(short)map.idMap].exits[next].to;
                GlobalService.gI().player_move(exit.x, exit.y);
                play(() => map.idMap == to && GameCanvas.currentScreen == GameCanvas.game);
                Assert.Contains(map.getTile(player.x, player.y), new[] { LoadMap.T_MAP_NORMAL, LoadMap.T_MAP_SLOW });
                // Arriving next to an exit could send the player straight on to another map.
                Assert.Null(server.world.maps[to].exitNear(player.x, player.y));
                Assert.Empty(openPlacesAbove());
                Assert.Empty(blockedPlaces());
            }
        }
    }

    /// <summary>
    /// Maps with numbers beyond the client's list of names are left out.
    /// </summary>
    [Fact]
    public void AMapHasTheSameNameOnTheWayThereAndOnThePictureOfTheWorld() =>
        Assert.All(server.world.maps.Values.Where(static map => map.id < T.mapName.Length), static map => Assert.Equal(T.mapName[map.id], map.name));

    [Fact]
    public void PetsStrollAboutWhereTheirKeeperHasThem()
    {
        enterWorld("bahiepsi");
        play(() => server.visitors.Any());
        GlobalService.gI().chatPopup("/di 48");
        play(() => strollers().Length == 2);
        GlobalService.gI().Update_Pet_Container(0, Item.VecPetContainer.elementAt(0)!.Id, MainObject.CAT_PET, 1);
        // The pet that was taken along has an owner now, so just one of the two still strolls.
        play(() => GameScreen.pet != null && strollers().Length == 1);

        GlobalService.gI().chatPopup("/di 8");
        play(() => map.idMap == 8 && strollers().Length == 0);

        // Pets without owner that are not about to be removed. The player's own pet is in the same
        // list and must not be counted.
        static Pet[] strollers() => [.. Enumerable.Range(0, GameScreen.Vecplayers.size()).Select(static i => GameScreen.Vecplayers.elementAt(i))
            .OfType<Pet>().Where(static pet => pet is { owner: null, isRemove: false })];
    }

    [Fact]
    public void PetsFormsAurasAndWeatherComeAndGo()
    {
        enterWorld("bahiepsi");
        // A bot has to bring its walking pet along. findOwner takes the owner and gives the pet.
        play(() => GameScreen.findChar((short)server.world.botNamed("lanhuong")!.id) is { } other && GameScreen.findOwner(other) is PetWalk);
        say("/thucung 0", () => GameScreen.pet is PetFly);
        // The pet may be there before its data, so the wait asks for both.
        say("/thucung 6", () => GameScreen.pet is PetTool && Pet.PET_DATA.get(6) != null);
        say("/anhsao", () => player.effects.vecEffectCharWearing.size() > 0);
        say("/haoquang 164", () => player.effects.premiumAuraEffect?.effectId == PremiumAuraEffect.ALTERNATE_EFFECT_ID);
        say("/bienhinh 220", () => player.figure.isPremiumHenshin());
        say("/troi 0 -4", () => GameScreen.vecWeather.size() == 1);

        say("/di 8", () => map.idMap == 8 && GameCanvas.currentScreen == GameCanvas.game);
        // Pet and owner must still belong together after the change of map, while the weather
        // stays behind.
        Assert.Same(GameScreen.pet, GameScreen.findOwner(player));
        Assert.Equal(0, GameScreen.vecWeather.size());
        play(() => server.visitors.Any());
        // Taken from the server's zone before the blow, so that the wait can see health drop below
        // what the kind starts with.
        var prey = server.world.zoneOf(server.visitors.First().character).monsters.Where(monster => monster.kind.isPrey).ToArray();
        server.visitors.First().character.luck = 4;
        say("/thudanh 11", () => prey.Any(monster => monster.health < monster.kind.health));

        // The same words without a number take pet, aura and form away again.
        say("/thucung", () => GameScreen.pet == null && GameScreen.findOwner(player) == null);
        say("/haoquang", () => player.effects.premiumAuraEffect == null);
        say("/bienhinh", () => !player.figure.isPremiumHenshin());
        Assert.DoesNotContain(machine.log.lines, static line => line.StartsWith("error", StringComparison.Ordinal));

        void say(string word, Func<bool> hasHappened)
        {
            GlobalService.gI().chatPopup(word);
            play(hasHappened);
        }
    }

    [Fact]
    public void TheDeadReviveWhereTheyFellOrInTheVillage()
    {
        enterWorld("bahiepsi");
        var village = map.idMap;
        // Leaves the village first, or reviving on the spot could not be told from reviving in the
        // village.
        GlobalService.gI().player_move(LoadMap.vecPointChange.elementAt(0)!.x, LoadMap.vecPointChange.elementAt(0)!.y);
        play(() => map.idMap != village && GameCanvas.currentScreen == GameCanvas.game);
        // The order matters: after the return to the village, reviving where one fell would be in
        // the village too.
        foreach (var (command, isInVillage) in new[] { (player.cmdRevice, false), (player.cmdVeLang, true) })
        {
            player.health.tell(0);
            play(() => player.Action == MainObject.AC_DIE);
            command.perform();
            // Confirms the command, which is not carried out before that.
            press(Key.Return);

            // Health comes first, and the village with a later message.
            play(() => player.Action != MainObject.AC_DIE && GameCanvas.currentScreen == GameCanvas.game && map.idMap == village == isInVillage);
        }
    }

    [Fact]
    public void ALostPlayerComesBackToWhereHeWas()
    {
        enterWorld("bahiepsi");
        var (lost, place) = (player, (player.ID, map.idMap, player.x, player.y));
        server.inTurn(() => server.online[0].leave());
        // Coming back makes a new Player object, and comparing references tells it from the lost
        // one.
        play(() => GameCanvas.currentScreen == GameCanvas.game && player != lost);
        Assert.Equal(place, (player.ID, map.idMap, player.x, player.y));
        // The lost player may not stay in the list beside the new one.
        Assert.Equal(1, Enumerable.Range(0, GameScreen.Vecplayers.size()).Count(static i => GameScreen.Vecplayers.elementAt(i) is Player));
    }

    /// <summary>Columns where the player could walk up out of the picture, other than through an exit.</summary>
    private static int[] openPlacesAbove()
    {
        const int tile = LoadMap.wTile;
        // Counts a column only if its top tile is open, no exit lies within 3 columns and a road
        // leads there. Null for a neighbour and 101 tiles for no road both fail the last pattern.
        return [.. Enumerable.Range(0, map.mapW).Where(column => map.getTile(column * tile, 0) != LoadMap.T_MAP_STAND
            && !Enumerable.Range(0, LoadMap.vecPointChange.size()).Any(exit => Math.Abs(LoadMap.vecPointChange.elementAt(exit)!.x / tile - column) < 4)
            && GameScreen.gI().updateFindRoad(column, 0, player.x / tile, player.y / tile, LongestRoad) is { Length: <= LongestRoad })];
    }

    /// <summary>Tiles on which the server puts someone, though nobody can stand there.</summary>
    private int[][] blockedPlaces()
    {
        // Takes the places where bots walk, monsters appear or patrol, and villagers stand. Places
        // are column and row, while getTile wants pixels. A monster without a route adds only its
        // own places.
        var there = server.world.maps[(short)map.idMap];
        return [.. there.bots.SelectMany(static bot => bot.walk)
            .Concat(there.monsters.SelectMany(static spawn => spawn.at.Concat(spawn.route ?? [])))
            .Concat(there.villagers.Select(static villager => villager.at))
            .Where(static tile => map.getTile(tile[0] * LoadMap.wTile, tile[1] * LoadMap.wTile) is not (LoadMap.T_MAP_NORMAL or LoadMap.T_MAP_SLOW))];
    }
}
