namespace Vardeen.World;

/// <summary>
/// Which tiles of a set stop whoever walks, and which are water: those from `stand` on, and those from `water` on. Newer sets
/// tell by a range which water moves, and nobody is slowed by it. The practice server's monsters walk by it too.
/// </summary>
public readonly record struct TileKinds(int stand, int water, int startWater = 0, int endWater = 0, bool isNewer = false)
{
    public const int Nowhere = -1, Open = 0, Blocked = 1, Wet = 2;

    private const int FirstNewerSet = 9;

    /// <summary>From set 9 on.</summary>
    private static readonly TileKinds[] newerSets =
    [
        new(19, 127, 19, 26), new(5, 127, 4, 25), new(21, 127, 20, 37), new(34, 127, 35, 44), new(47, 0),
        new(26, 0), new(9, 0), new(42, 0), new(41, 127), new(41, 127),
    ];

    /// <summary>Those of a set, whose file tells of the older ones.</summary>
    public static TileKinds of(int set, myReader? info)
    {
        var newer = set - FirstNewerSet;
        if ((uint)newer < (uint)newerSets.Length)
        {
            return newerSets[newer] with { isNewer = true };
        }

        int water = info?.readUnsignedByte() ?? 0, stand = info?.readUnsignedByte() ?? 0;
        return new(stand, water, isNewer: newer >= 0);
    }

    public int typeOf(int tile) => tile == 0 || tile >= stand ? Blocked : isNewer || tile < water ? Open : Wet;
}
