/*
 * Tours a table of monsters and photographs each, then watches one rat die and return. visit does
 * the searching for both parts: it finds the monster in the server's world, waits until it lives
 * and places the player beside it. The rat is visited a second time because the fall needs the
 * monster itself, which the loop does not keep.
 */
using Vardeen.PracticeServer.Monsters;
using Vardeen.Tour.Screens;
using GameMap = Vardeen.PracticeServer.World.GameMap;

namespace Vardeen.Tour.Stages;

/// <summary>Monsters of every sort at home, and one that falls and comes back.</summary>
internal static class MonstersStage
{
    private const string Account = "bahiepsi";
    /// <summary>
    /// Rider is the index of the character, and Distance the number of tiles that the player stands
    /// to the right of a monster.
    /// </summary>
    private const int Rider = 2, Distance = 3;
    private const short Meadow = 0, Mine = 2, Forest = 7, Fields = 8;

    /// <summary>
    /// Name of the picture, id of the map and id of the monster's kind. A new row needs a monster
    /// of that kind on that map, or the search in visit throws.
    /// </summary>
    private static readonly (string what, short map, short kind)[] sights =
    [
        ("donkey-cart", Meadow, 127),
        ("lotus-boss", Meadow, 16),
        ("princess", Fields, 133),
        ("box", Fields, 87),
        ("wasp", Fields, 6),
        ("quest-monster", Fields, 17),
        ("water-dragon", Fields, 106),
        ("smithy", Fields, 92),
        ("wolf", Forest, 7),
        ("siege-tower", Forest, 95),
        ("gate", Mine, 86),
        ("sacred-fire", Mine, 110),
        ("unicorn", Mine, 135),
        ("rat", Meadow, 5),
    ];

    public static void play(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter(Account, Rider, Place.Square);
        foreach (var (what, map, kind) in sights)
        {
            visit(tourist, ground, map, kind);
            ground.photograph(what);
        }

        var rat = visit(tourist, ground, Meadow, kind: 5);
        // Fells the rat in the server's turn, in the zone of the first player found on a map,
        // which has to be the zone of the rat.
        tourist.server.inTurn(() => MonsterFeature.fall(tourist.server.online.First(player => player.isOnMap).visitor!.zone, rat));
        tourist.pass(4);
        tourist.capture("it-falls");
        // The rat is the server's own object, so isDown turns false again when it comes back.
        Display.waitFor("its return", () => !rat.isDown, seconds: 60);
        tourist.photograph("it-is-back");
    }

    /// <summary>Goes to where the first of a kind is, once it lives.</summary>
    private static Monster visit(Tourist tourist, Ground ground, short map, short kind)
    {
        // Takes the first zone of the map and the first monster of the kind there. First throws if
        // either is missing.
        var monster = tourist.server.world.zones.First(zone => zone.map.id == map).monsters.First(monster => monster.kind.id == kind);
        Display.waitFor("a living monster", () => !monster.isDown, seconds: 60);
        // Turns the monster's position into tiles and steps aside: one in column 10, row 8 puts
        // the player at 13, 9.
        ground.appear(new Place(map, monster.walk.x / GameMap.TileSize + Distance, monster.walk.y / GameMap.TileSize + 1));
        return monster;
    }
}
