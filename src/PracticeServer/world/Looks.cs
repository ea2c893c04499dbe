using Vardeen.PracticeServer.Pictures;
using Vardeen.PracticeServer.Villagers;

namespace Vardeen.PracticeServer.World;

/// <summary>Refuses data that names a look without a picture: players would see a name and a shadow, or nothing.</summary>
internal static class Looks
{
    private const int Zoom = 2, Head = 12, Eyes = 13, Hair = 14;

    /// <summary>Kinds of parts by the place where they are worn. The weapons of all classes have the same looks.</summary>
    private static readonly Dictionary<int, sbyte> parts = new() { [0] = 50, [1] = 1, [6] = 3, [7] = 0, [10] = 6, [Head] = 2, [Eyes] = 4, [Hair] = 5 };

    public static void check(GameWorld world)
    {
        var maps = world.maps.Values;
        var villagers = maps.SelectMany(static map => map.villagers).ToList();
        (string name, bool isDrawn)[] looks =
        [
            .. world.accounts.Values.SelectMany(static account => account.characters).Select(one => (one.name, isWhole(one.head, one.eye, one.hair, one.worn))),
            .. maps.SelectMany(static map => map.bots).Select(one => (one.name, isWhole(one.head, one.eye, one.hair, one.worn)
                && one.pet < world.pets.Length && one.mount < world.creatures.mounts.speeds.Length)),
            .. villagers.OfType<Companion>().Select(one => (one.name, isWhole(one.head, one.eye, one.hair, one.worn))),
            .. villagers.OfType<DressedVillager>().Select(static one => (one.name, isServed("stalls", one.stall) && one.worn.All(static part => isPart(part.Key, part.Value)))),
            .. villagers.OfType<DrawnVillager>().Select(static one => ($"villager {one.id}", isServed("villagers", one.picture))),
            .. maps.SelectMany(static map => map.monsters).Select(static spawn => ($"monster {spawn.kind}", isServed("monsters", spawn.kind))),
        ];
        if (Array.Find(looks, static look => !look.isDrawn) is { name: { } name })
        {
            throw new InvalidDataException($"There is no picture of how {name} looks");
        }

        bool isWhole(sbyte head, sbyte eyes, sbyte hair, Dictionary<sbyte, sbyte> worn) =>
            isPart(Head, head) && isPart(Eyes, eyes) && isPart(Hair, hair) && worn.All(piece => isPart(world.items.equipmentOf(piece.Key).slot, piece.Value));
    }

    private static bool isServed(string folder, int picture) => ServedPictures.find(folder, picture, Zoom) != null;

    /// <summary>Clients take eyes below 8, which are moods, for 8 more, and know the hair of the last classes by numbers from 56 to 71.</summary>
    private static bool isPart(int place, short look) => !parts.TryGetValue(place, out var kind)
        || (place == Hair && look is >= 56 and <= 71)
        || PartLibrary.of(Zoom).find(kind, place == Eyes && look < 8 ? (short)(look + 8) : look) != null;
}
