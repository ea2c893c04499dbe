/*
 * Builds the numbered tile sets by chains of calls in which each step appends tiles to one TileSet
 * and hands the same set on. A tile's value is its place in the chain, so adding, moving or
 * dropping a step renumbers the tiles after it. The marks waterFrom, waterTo and blockedFrom note
 * the count reached at that moment, so their places in the chain matter too. Nothing is painted
 * while the sets are built: the steps store drawing actions, which TileSet.tile runs on demand.
 * After a change, enumerate faults to compare the sets with the numbers the game expects.
 */
namespace Vardeen.Art.World;

/// <summary>The tile sets that maps are made of. How many tiles each has, and where blocking begins, is fixed by the game.</summary>
public static class TileSets
{
    /// <summary>
    /// The sets stand in the order of their ids, 0 to 18. Static fields are filled from top to
    /// bottom, so dryFloors is still null while these builders run and none of them may read it.
    /// </summary>
    public static readonly TileSet[] all =
    [
        village(), town(), mine(), snow(), lava(), swamp(), forest(), desert(), beach(), coast(), gorge(), riverland(), lakeland(),
        dungeon(), palace(), city(), vault(), arena(17, Theme.palace), arena(18, Theme.arena),
    ];

    /// <summary>First blocked tile of the sets without water, from 13 on.</summary>
    private static readonly int[] dryFloors = [47, 26, 9, 42, 41, 41];

    /// <summary>
    /// Searches by the id stored in the set, not by place in the array, and throws
    /// InvalidOperationException when no set has that id.
    /// </summary>
    public static TileSet of(int id) => all.First(set => set.id == id);

    /// <summary>Names every set whose numbers aren't those that the game knows.</summary>
    public static IEnumerable<string> faults()
    {
        // Indexed by set id, so a new set needs its total here as well. For set 1 the sum is 4
        // grounds, 15 paths, 2 steps, 4 bridges, 15 waters, 19 cliffs and feet and 1 wall, which
        // makes 60.
        int[] counts = [72, 60, 57, 64, 47, 43, 66, 61, 52, 51, 61, 80, 80, 80, 80, 100, 100, 48, 48];
        foreach (var set in all)
        {
            // Ids 0 to 8 are checked by their total alone. Sets 9 to 11 must also have their first
            // fall at a fixed value: in set 9, grounds and paths fill 1 to 18, eight waters 19 to
            // 26, and the falls follow at 27. For the dry sets the id less 13 picks the entry of
            // dryFloors, so set 15 must block from 9.
            var bounds = set.id switch
            {
                9 => (set.firstBlocked, set.firstWater, set.lastWater) == (19, 19, 26) && set.value("fall") == 27,
                10 => (set.firstBlocked, set.firstWater, set.lastWater) == (5, 4, 25) && set.value("fall") == 18,
                11 => (set.firstBlocked, set.firstWater, set.lastWater) == (21, 20, 37) && set.value("fall") == 38,
                12 => (set.firstBlocked, set.firstWater, set.lastWater) == (34, 35, 44),
                > 12 => set.firstBlocked == dryFloors[set.id - 13],
                _ => true,
            };
            if (set.count != counts[set.id] || !bounds)
            {
                yield return $"tile set {set.id} has {set.count} tiles, water {set.firstWater} to {set.lastWater}, "
                    + $"blocked from {set.firstBlocked}; the game expects other numbers";
            }
        }
    }

    /// <summary>
    /// Water, lotus and rice take the values 31 to 48, and the cliffs start at 49. blockedFrom also
    /// closes the water range, so no waterTo is needed here; lotus and rice must stay between the
    /// two marks to belong to that range.
    /// </summary>
    private static TileSet village() => start(0, Theme.village, 8).path(Theme.village).steps(Theme.village).bridge()
        .one("furrows", Fixtures.furrows)
        .waterFrom().water(Theme.village).lotus(Theme.village)
        .many("rice", [0], (canvas, _, frame) => Fixtures.rice(canvas, frame, Theme.village))
        .blockedFrom().cliff(Theme.village).fences(Theme.village).hedge(Theme.village).wall(Theme.village).boulder(Theme.village);

    private static TileSet town() => start(1, Theme.town, 4).path(Theme.town).steps(Theme.town).bridge()
        .waterFrom().water(Theme.town)
        .blockedFrom().cliff(Theme.town).wall(Theme.town);

    /// <summary>
    /// Takes two of the four bridge parts, which puts the water at 24 to 38 and the first cliff at
    /// 39.
    /// </summary>
    private static TileSet mine() => start(2, Theme.mine, 4).path(Theme.mine).steps(Theme.mine).bridge(2)
        .waterFrom().water(Theme.mine)
        .blockedFrom().cliff(Theme.mine);

    private static TileSet snow() => start(3, Theme.snow, 6).path(Theme.snow).steps(Theme.snow).bridge()
        .waterFrom().water(Theme.snow)
        .blockedFrom().cliff(Theme.snow).fences(Theme.snow).boulder(Theme.snow);

    private static TileSet lava() => start(4, Theme.lava, 5).steps(Theme.lava).bridge()
        .waterFrom().water(Theme.lava)
        .blockedFrom().cliff(Theme.lava).fence(Theme.lava).boulder(Theme.lava);

    private static TileSet swamp() => start(5, Theme.swamp, 7).steps(Theme.swamp)
        .waterFrom().water(Theme.swamp)
        .blockedFrom().cliff(Theme.swamp);

    private static TileSet forest() => start(6, Theme.forest, 8).path(Theme.forest).steps(Theme.forest).bridge()
        .waterFrom().water(Theme.forest).lotus(Theme.forest, 1)
        .blockedFrom().cliff(Theme.forest).fence(Theme.forest).boulder(Theme.forest);

    private static TileSet desert() => start(7, Theme.desert, 6).path(Theme.desert).steps(Theme.desert).bridge()
        .waterFrom().water(Theme.desert)
        .blockedFrom().cliff(Theme.desert);

    /// <summary>
    /// Two hedge tiles with parts 0 and 1 but the same drawing close the set; the second holds
    /// value 52, which the expected total needs.
    /// </summary>
    private static TileSet beach() => start(8, Theme.beach, 6).steps(Theme.beach).bridge()
        .waterFrom().water(Theme.beach)
        .blockedFrom().cliff(Theme.beach).fences(Theme.beach).wall(Theme.beach).boulder(Theme.beach)
        .many("hedge", [0, 1], (canvas, _, _) => Fixtures.hedge(canvas, Theme.beach));

    /// <summary>Islands: the sea can't be entered, and only cliffs of a plain oblong fit into the set.</summary>
    private static TileSet coast() => start(9, Theme.beach, 3).path(Theme.beach)
        .blockedFrom().waterFrom().water(Theme.beach, Enumerable.Range(8, 8)).waterTo()
        .falls(Theme.beach, [0, 1, 2, 3, 4])
        .water(Theme.beach, Enumerable.Range(1, 7))
        .cliff(Theme.beach, [1, 2, 3, 4, 5, 8, 10, 12], [0, 1, 2]).boulder(Theme.beach)
        .reef(Theme.beach);

    /// <summary>Narrow banks between cliffs and water.</summary>
    private static TileSet gorge() => start(10, Theme.forest, 3)
        .waterFrom().many("bridge", [4], (canvas, part, _) => Fixtures.bridge(canvas, part))
        .blockedFrom().water(Theme.forest, Enumerable.Range(1, 13)).falls(Theme.forest, [0, 1]).water(Theme.forest, [14, 15]).lotus(Theme.forest)
        .reef(Theme.forest).many("rice", [0], (canvas, _, frame) => Fixtures.rice(canvas, frame, Theme.forest)).waterTo()
        .cliff(Theme.forest).thicket(Theme.forest).hedge(Theme.forest).boulder(Theme.forest);

    /// <summary>
    /// blockedFrom comes before waterFrom, so blocking begins with the boulder at 34 and lastWater
    /// is first set to 0; waterTo then has to set the true end. Shore parts 6 to 15 fill the water
    /// range, 35 to 44, while parts 1 to 5, the lotus and the falls get later values outside it.
    /// </summary>
    private static TileSet lakeland() => start(12, Theme.village, 8).path(Theme.village).steps(Theme.village).bridge()
        .one("furrows", Fixtures.furrows).slabs(3)
        .blockedFrom().boulder(Theme.village)
        .waterFrom().water(Theme.village, Enumerable.Range(6, 10)).waterTo()
        .water(Theme.village, Enumerable.Range(1, 5)).cliff(Theme.village).fences(Theme.village).hedge(Theme.village).wall(Theme.village)
        .lotus(Theme.village).reef(Theme.village).falls(Theme.village, [0, 1, 2]).flowerbeds(2);

    /// <summary>
    /// No water mark is set, so firstWater and lastWater stay 0. The steps before the mark add 8 +
    /// 15 + 15 + 2 + 4 + 2 = 46 tiles, which puts the first blocked one at 47.
    /// </summary>
    private static TileSet dungeon() => start(13, Theme.dungeon, 8).path(Theme.dungeon).carpet(Theme.dungeon).steps(Theme.dungeon).slabs(4).bricks(2)
        .blockedFrom().cliff(Theme.dungeon).pit(Theme.dungeon);

    private static TileSet palace() => start(14, Theme.palace, 4).carpet(Theme.palace).steps(Theme.palace).bricks(4)
        .blockedFrom().cliff(Theme.palace).pool(Theme.palace).thicket(Theme.palace)
        .fences(Theme.palace).hedge(Theme.palace).wall(Theme.palace).boulder(Theme.palace).flowerbeds(1);

    /// <summary>
    /// Only grounds and bricks come before the mark. Paths and carpets get values above the first
    /// blocked one here, unlike in the other sets that have them.
    /// </summary>
    private static TileSet city() => start(15, Theme.palace, 4).bricks(4)
        .blockedFrom().cliff(Theme.palace).pool(Theme.palace).thicket(Theme.palace).path(Theme.town).carpet(Theme.palace)
        .fences(Theme.palace).hedge(Theme.palace).wall(Theme.palace).boulder(Theme.palace).flowerbeds(4).lotus(Theme.palace).falls(Theme.palace, [0, 1]);

    private static TileSet vault() => start(16, Theme.dungeon, 6).path(Theme.dungeon).carpet(Theme.dungeon).steps(Theme.dungeon).slabs(3)
        .blockedFrom().cliff(Theme.dungeon).pit(Theme.dungeon).pool(Theme.mine)
        .fences(Theme.dungeon).wall(Theme.dungeon).boulder(Theme.dungeon).falls(Theme.mine, [0, 1, 2]).reef(Theme.mine).bridge(2);

    /// <summary>
    /// Serves both id 17 and id 18, so a change here alters two sets, and both must still come to
    /// 48 tiles with blocking from 41.
    /// </summary>
    private static TileSet arena(int id, Theme theme) => start(id, theme, 4).path(theme).carpet(theme).steps(theme).slabs(4)
        .blockedFrom().fences(theme).wall(theme).hedge(theme).boulder(theme).flowerbeds(3);

    /// <summary>
    /// The bridge's value 20 lies in the water range yet below the first blocked value 21.
    /// blockedFrom sets lastWater to 20 for the moment, and waterTo moves it to 37, past the lotus.
    /// The bridge has part 4, so value("bridge") without a part gives 0 here.
    /// </summary>
    private static TileSet riverland() => start(11, Theme.village, 4).path(Theme.village)
        .waterFrom().many("bridge", [4], (canvas, part, _) => Fixtures.bridge(canvas, part))
        .blockedFrom().water(Theme.village).lotus(Theme.village).waterTo()
        .falls(Theme.village, [0, 1])
        .cliff(Theme.village).fences(Theme.village).hedge(Theme.village).wall(Theme.village).boulder(Theme.village)
        .thicket(Theme.village).flowerbeds(2);

    private static TileSet start(int id, Theme theme, int grounds) => new TileSet(id).ground(theme, grounds);

    private static TileSet bridge(this TileSet set, int parts = 4) =>
        set.many("bridge", Enumerable.Range(0, parts), (canvas, part, _) => Fixtures.bridge(canvas, part));

    /// <summary>
    /// Passes the frame on, so the pads can change with the steps of the water; TileSet caches one
    /// canvas for each value and frame.
    /// </summary>
    private static TileSet lotus(this TileSet set, Theme theme, int parts = 2) =>
        set.many("lotus", Enumerable.Range(0, parts), (canvas, part, frame) => Fixtures.lotusPads(canvas, part, frame, theme));

    private static TileSet fence(this TileSet set, Theme theme) => set.one("fence", canvas => Fixtures.fence(canvas, upright: false, theme));

    /// <summary>
    /// Shares its kind with the single fence, and part 0 is the lying one in both, so
    /// value("fence") finds the same drawing either way.
    /// </summary>
    private static TileSet fences(this TileSet set, Theme theme) =>
        set.many("fence", [0, 1], (canvas, part, _) => Fixtures.fence(canvas, upright: part == 1, theme));

    private static TileSet hedge(this TileSet set, Theme theme) => set.one("hedge", canvas => Fixtures.hedge(canvas, theme));

    private static TileSet wall(this TileSet set, Theme theme) => set.one("wall", canvas => Fixtures.wall(canvas, theme));

    private static TileSet boulder(this TileSet set, Theme theme) => set.one("boulder", canvas => Fixtures.boulder(canvas, theme));

    private static TileSet falls(this TileSet set, Theme theme, int[] parts) =>
        set.many("fall", parts, (canvas, part, frame) => Fixtures.fall(canvas, part, frame, theme));

    private static TileSet reef(this TileSet set, Theme theme) => set.one("reef", canvas => Fixtures.reef(canvas, theme));

    /// <summary>
    /// Parts are sums of covered corners. The sum 0 would be a tile with no thicket on it, so the
    /// range starts at 1.
    /// </summary>
    private static TileSet thicket(this TileSet set, Theme theme) =>
        set.many("thicket", Enumerable.Range(1, Corners.ALL), (canvas, part, _) => Borders.thicket(canvas, new Corners(part), theme));

    private static TileSet carpet(this TileSet set, Theme theme) =>
        set.many("carpet", Enumerable.Range(1, Corners.ALL), (canvas, part, _) => Borders.carpet(canvas, new Corners(part), theme));

    /// <summary>Still water in a set whose water doesn't move.</summary>
    private static TileSet pool(this TileSet set, Theme theme) => set.water(theme);

    /// <summary>
    /// Uses the shore drawing of water with the frame held at 0, so a pit looks the same at each
    /// step. Its own kind keeps value("water") from finding it.
    /// </summary>
    private static TileSet pit(this TileSet set, Theme theme) =>
        set.many("pit", Enumerable.Range(1, Corners.ALL), (canvas, part, _) => Borders.shore(canvas, new Corners(part), theme, 0));

    private static TileSet slabs(this TileSet set, int variants) =>
        set.many("slabs", Enumerable.Range(0, variants), (canvas, part, _) => Grounds.slabs(canvas, part));

    private static TileSet bricks(this TileSet set, int variants) =>
        set.many("bricks", Enumerable.Range(0, variants), (canvas, part, _) => Grounds.bricks(canvas, part));

    private static TileSet flowerbeds(this TileSet set, int variants) =>
        set.many("flowerbed", Enumerable.Range(0, variants), (canvas, part, _) => Fixtures.flowerbed(canvas, part));
}
