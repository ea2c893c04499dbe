namespace Vardeen.Art.People;

/// <summary>How a character carries its weapon, which decides the poses of its arms.</summary>
public enum Grip
{
    Blade,
    Twin,
    Staff,
    Gun,
}

/// <summary>
/// The skeleton. Points are pixels from the spot where the character stands. Drawings of a facing: standing, two
/// strides, drawing back for a blow, and the blow; a gun is fired in the first of those two and aimed in the second.
/// The hand that holds the weapon keeps still in all of the first three, since the weapon is one picture.
/// </summary>
public static class Pose
{
    private static readonly (int x, int y)[][] sways =
    [
        [(0, 0), (0, 1), (0, 1), (0, 1), (0, 0), (0, 2)],
        [(0, 0), (0, 1), (0, 1), (0, 1), (0, 1), (0, 0)],
        [(0, 0), (0, 1), (0, 1), (0, 1), (1, 0), (-2, 1)],
    ];

    // Weapon hand and free hand while standing and in the two strides.
    private static readonly (int, int, int, int)[][] walking =
    [
        [(-17, -21, 16, -20), (-17, -21, 14, -23), (-17, -21, 17, -19)],
        [(17, -21, -16, -20), (17, -21, -14, -23), (17, -21, -17, -19)],
        [(-14, -22, 5, -18), (-14, -22, 14, -21), (-14, -22, -6, -20)],
    ];

    private static readonly Dictionary<Grip, (int, int, int, int)[][]> blows = new()
    {
        [Grip.Blade] = [[(-25, -41, 16, -23), (-9, -15, 18, -26)], [(25, -41, -16, -23), (15, -37, -18, -24)], [(21, -40, -8, -23), (-22, -24, 14, -25)]],
        [Grip.Twin] = [[(-25, -36, 25, -36), (-11, -15, 11, -15)], [(25, -36, -25, -36), (18, -35, -18, -35)], [(-16, -36, 22, -34), (-23, -28, -17, -17)]],
        [Grip.Staff] = [[(-22, -38, 14, -27), (-14, -19, 5, -21)], [(22, -38, -14, -27), (17, -34, -16, -24)], [(-17, -36, 9, -24), (-23, -27, -13, -23)]],
        [Grip.Gun] = [[(-15, -26, -3, -23), (-15, -22, -4, -20)], [(16, -32, -14, -26), (16, -35, -14, -28)], [(-20, -30, -10, -27), (-24, -28, -13, -25)]],
    };

    private static readonly (int, int, int, int)[][] feet =
    [
        [(-6, 1, 6, 1), (-6, 3, 6, -3), (-6, -3, 6, 3), (-9, 1, 9, 1), (-10, 1, 9, 2)],
        [(-6, 1, 6, 1), (-6, 3, 6, -3), (-6, -3, 6, 3), (-9, 1, 9, 1), (-9, 2, 10, 0)],
        [(-2, 0, 3, 1), (10, -2, -9, 2), (-10, 1, 11, -1), (-9, 0, 10, 1), (-14, 0, 12, 1)],
    ];

    /// <summary>How far head and body move in an animation frame, in logical units: breath, stride, lunge.</summary>
    public static (int x, int y) sway(Facing facing, int frame) => sways[(int)facing][frame];

    /// <summary>The hand with the weapon and the free one. Facing left, the weapon is on the far side.</summary>
    public static (int weaponX, int weaponY, int freeX, int freeY) hands(Grip grip, Facing facing, int drawing) =>
        drawing < 3 ? walking[(int)facing][drawing] : blows[grip][(int)facing][drawing - 3];

    /// <summary>The feet, left one of the picture first; facing left, the far one first.</summary>
    public static (int farX, int farY, int nearX, int nearY) soles(Facing facing, int drawing) => feet[(int)facing][drawing];
}
