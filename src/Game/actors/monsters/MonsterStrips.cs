namespace Vardeen.Actors.Monsters;

/// <summary>
/// Cells of a monster's picture, step by step: by action (stand, move, fire, hit, die), then by facing (down, up,
/// sideways). All monsters of a kind share them.
/// </summary>
public static class MonsterStrips
{
    private static readonly sbyte[] hurt6 = repeat(4, 6), hurt8 = repeat(4, 8), hurt12 = repeat(4, 12);
    private static readonly sbyte[] strike6 = [2, 2, 2, 3, 3, 3];
    private static readonly sbyte[][] walk012 = [[0, 0, 1, 1, 2, 2], [1, 1, 0, 0, 2, 2], [2, 2, 0, 0, 1, 1]];
    private static readonly sbyte[][] walk0102 = [[0, 0, 1, 1, 0, 0, 2, 2], [1, 1, 0, 0, 2, 2, 0, 0], [2, 2, 0, 0, 1, 1, 0, 0]];

    public static readonly sbyte[][][] mMon0102 = [all(repeat(0, 8)), walk0102, all(strike6), all(hurt8), all(hurt8)];

    public static readonly sbyte[][][] mMon012 = [all(repeat(0, 6)), walk012, all(strike6), all(hurt6), all(hurt6)];

    public static readonly sbyte[][][] mMon01 = [all(repeat(0, 6)), all([1, 1, 1, 0, 0, 0]), all(strike6), all(hurt6), all(hurt6)];

    /// <summary>Large beasts move at half the pace.</summary>
    public static readonly sbyte[][][] mMonBossMesdusa =
    [
        all(repeat(0, 12)),
        [[0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2], [1, 1, 1, 1, 0, 0, 0, 0, 2, 2, 2, 2], [2, 2, 2, 2, 0, 0, 0, 0, 1, 1, 1, 1]],
        all([2, 2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 3]),
        all(hurt12),
        all(hurt12),
    ];

    private static readonly sbyte[] engine = [4, 4, 4, 4, 5, 5, 5, 5, 4, 4, 4, 4];

    /// <summary>Engines of a siege.</summary>
    public static readonly sbyte[][][] mMonschiemthanh = [all(engine), all([0, 0, 0, 1, 1, 1, 2, 2, 2, 3, 3, 3]), all(hurt12), all(engine), all(hurt12)];

    public static readonly sbyte[][][] mMonFly_012 = [walk012, walk012, all(strike6), all(hurt6), all(hurt6)];

    public static readonly sbyte[][][] mMonFly_0102 = [walk0102, walk0102, all([2, 2, 2, 2, 3, 3, 3, 3]), all(hurt8), all(hurt8)];

    /// <summary>What has one picture only.</summary>
    public static readonly sbyte[][][] still = [.. Enumerable.Repeat(all([0]), 5)];

    private static sbyte[] repeat(sbyte cell, int steps) => [.. Enumerable.Repeat(cell, steps)];

    private static sbyte[][] all(sbyte[] strip) => [strip, strip, strip];
}
