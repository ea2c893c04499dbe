using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>The tile sets that maps are made of. How many tiles each has, and where blocking begins, is fixed by the game.</summary>
public static class TileSets
{
    public static readonly TileSet[] all =
    [
        village(), town(), mine(), snow(), lava(), swamp(), forest(), desert(), beach(), coast(), riverland(),
    ];

    /// <summary>Names every set whose numbers aren't those that the game knows.</summary>
    public static IEnumerable<string> faults()
    {
        int[] counts = [72, 60, 57, 64, 47, 43, 66, 61, 52, 51, 61, 80];
        foreach (TileSet set in all)
        {
            bool bounds = set.id switch
            {
                9 => (set.firstBlocked, set.firstWater, set.lastWater) == (19, 19, 26) && set.value("fall") == 27,
                11 => (set.firstBlocked, set.firstWater, set.lastWater) == (21, 20, 37) && set.value("fall") == 38,
                _ => true,
            };
            if (set.count != counts[set.id] || !bounds)
            {
                yield return $"tile set {set.id} has {set.count} tiles, water {set.firstWater} to {set.lastWater}, "
                    + $"blocked from {set.firstBlocked}; the game expects other numbers";
            }
        }
    }

    private static TileSet village() => start(0, Theme.village, 8).path(Theme.village).steps(Theme.village).bridge(Theme.village)
        .one("furrows", Fixtures.furrows)
        .waterFrom().water(Theme.village).lotus(Theme.village)
        .many("rice", [0], (canvas, _, frame) => Fixtures.rice(canvas, frame, Theme.village))
        .blockedFrom().cliff(Theme.village).fences(Theme.village).hedge(Theme.village).wall(Theme.village).boulder(Theme.village);

    private static TileSet town() => start(1, Theme.town, 4).path(Theme.town).steps(Theme.town).bridge(Theme.town)
        .waterFrom().water(Theme.town)
        .blockedFrom().cliff(Theme.town).wall(Theme.town);

    private static TileSet mine() => start(2, Theme.mine, 4).path(Theme.mine).steps(Theme.mine).bridge(Theme.mine, 2)
        .waterFrom().water(Theme.mine)
        .blockedFrom().cliff(Theme.mine);

    private static TileSet snow() => start(3, Theme.snow, 6).path(Theme.snow).steps(Theme.snow).bridge(Theme.snow)
        .waterFrom().water(Theme.snow)
        .blockedFrom().cliff(Theme.snow).fences(Theme.snow).boulder(Theme.snow);

    private static TileSet lava() => start(4, Theme.lava, 5).steps(Theme.lava).bridge(Theme.lava)
        .waterFrom().water(Theme.lava)
        .blockedFrom().cliff(Theme.lava).fence(Theme.lava).boulder(Theme.lava);

    private static TileSet swamp() => start(5, Theme.swamp, 7).steps(Theme.swamp)
        .waterFrom().water(Theme.swamp)
        .blockedFrom().cliff(Theme.swamp);

    private static TileSet forest() => start(6, Theme.forest, 8).path(Theme.forest).steps(Theme.forest).bridge(Theme.forest)
        .waterFrom().water(Theme.forest).lotus(Theme.forest, 1)
        .blockedFrom().cliff(Theme.forest).fence(Theme.forest).boulder(Theme.forest);

    private static TileSet desert() => start(7, Theme.desert, 6).path(Theme.desert).steps(Theme.desert).bridge(Theme.desert)
        .waterFrom().water(Theme.desert)
        .blockedFrom().cliff(Theme.desert);

    private static TileSet beach() => start(8, Theme.beach, 6).steps(Theme.beach).bridge(Theme.beach)
        .waterFrom().water(Theme.beach)
        .blockedFrom().cliff(Theme.beach).fences(Theme.beach).wall(Theme.beach).boulder(Theme.beach)
        .many("hedge", [0, 1], (canvas, _, _) => Fixtures.hedge(canvas, Theme.beach));

    /// <summary>Islands: the sea can't be entered, and only cliffs of a plain oblong fit into the set.</summary>
    private static TileSet coast() => start(9, Theme.beach, 3).path(Theme.beach)
        .blockedFrom().waterFrom().water(Theme.beach, Enumerable.Range(8, 8)).waterTo()
        .falls(Theme.beach, [0, 1, 2, 3, 4])
        .water(Theme.beach, Enumerable.Range(1, 7))
        .cliff(Theme.beach, [1, 2, 3, 4, 5, 8, 10, 12], [0, 1, 2]).boulder(Theme.beach)
        .many("reef", [0], (canvas, _, _) => Fixtures.reef(canvas, Theme.beach));

    private static TileSet riverland() => start(11, Theme.village, 4).path(Theme.village)
        .waterFrom().many("ford", [0], (canvas, _, frame) => Fixtures.ford(canvas, frame, Theme.village))
        .blockedFrom().water(Theme.village).lotus(Theme.village).waterTo()
        .falls(Theme.village, [0, 1])
        .cliff(Theme.village).fences(Theme.village).hedge(Theme.village).wall(Theme.village).boulder(Theme.village)
        .many("thicket", Enumerable.Range(1, Corners.ALL), (canvas, part, _) => Borders.thicket(canvas, new Corners(part), Theme.village))
        .one("flowerbed", canvas => Grounds.grass(canvas, 5)).one("furrows", Fixtures.furrows);

    private static TileSet start(int id, Theme theme, int grounds) => new TileSet(id).ground(theme, grounds);

    private static TileSet bridge(this TileSet set, Theme theme, int parts = 4) =>
        set.many("bridge", Enumerable.Range(0, parts), (canvas, part, _) => Fixtures.bridge(canvas, part, theme));

    private static TileSet lotus(this TileSet set, Theme theme, int parts = 2) =>
        set.many("lotus", Enumerable.Range(0, parts), (canvas, part, frame) => Fixtures.lotusPads(canvas, part, frame, theme));

    private static TileSet fence(this TileSet set, Theme theme) => set.one("fence", canvas => Fixtures.fence(canvas, upright: false, theme));

    private static TileSet fences(this TileSet set, Theme theme) =>
        set.many("fence", [0, 1], (canvas, part, _) => Fixtures.fence(canvas, upright: part == 1, theme));

    private static TileSet hedge(this TileSet set, Theme theme) => set.one("hedge", canvas => Fixtures.hedge(canvas, theme));

    private static TileSet wall(this TileSet set, Theme theme) => set.one("wall", canvas => Fixtures.wall(canvas, theme));

    private static TileSet boulder(this TileSet set, Theme theme) => set.one("boulder", canvas => Fixtures.boulder(canvas, theme));

    private static TileSet falls(this TileSet set, Theme theme, int[] parts) =>
        set.many("fall", parts, (canvas, part, frame) => Fixtures.fall(canvas, part, frame, theme));
}
