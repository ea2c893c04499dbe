namespace Vardeen.Actors.Pets;

/// <summary>
/// Cells of a pet's picture, step by step: by action (stand, move, two attacks, die), then by facing (down, up, sideways).
/// The picture has two columns of three cells.
/// </summary>
internal static class PetStrips
{
    private static readonly sbyte[] flap = [2, 2, 2, 3, 3, 3, 4, 4, 3, 3], shortFlap = [2, 2, 2, 3, 3, 3, 4, 4, 3];
    private static readonly sbyte[] pounce = [5, 5, 5, 5, 5, 5], pounceAndLand = [5, 5, 5, 5, 5, 5, 1, 1], fallen = [6, 6, 6, 6, 6, 6, 6, 6];

    public static readonly sbyte[][][] mWoftAnimFrame =
        [all([0, 0, 0, 0, 1, 1, 1, 1]), all([2, 2, 2, 3, 3, 3, 4, 4]), all(pounceAndLand), all(pounceAndLand), all(fallen)];

    public static readonly sbyte[][][] mBat =
        [[shortFlap, shortFlap, flap], all(flap), [pounceAndLand, pounce, pounce], [pounce, pounceAndLand, pounceAndLand], all(fallen)];

    /// <summary>Who flies and also lands.</summary>
    public static readonly sbyte[][][] mOwl =
        [all([1, 1, 1, 1, 1]), all(flap), all(flap), [[5, .. flap], [5, .. pounce], [5, .. pounce]], all(fallen)];

    private static sbyte[][] all(sbyte[] strip) => [strip, strip, strip];
}
