using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// Where one terrain covers a tile, told by the tile's four corners: a sum of 1 (top left), 2 (top right),
/// 4 (bottom left) and 8 (bottom right). Neighbours share corners, so their borders meet.
/// </summary>
public readonly record struct Corners(int sum)
{
    public const int ALL = 15;
    private const int SIZE = Grounds.SIZE;

    /// <summary>Pixels inside the covered area (negative: outside) along the way to the nearest border.</summary>
    public double depth(int x, int y, int seed, double wobble)
    {
        // Eased, so that borders cross the tile's edge almost at a right angle, and go on straight beyond it.
        double u = ease((x + 0.5) / SIZE), v = ease((Math.Max(y, 0) + 0.5) / SIZE);
        double upper = bit(1) + (bit(2) - bit(1)) * u, lower = bit(4) + (bit(8) - bit(4)) * u;
        var level = upper + (lower - upper) * v;
        var waves = Noise.soft(seed, x / 8.0, y / 8.0, 6, 6) * 0.7 + Noise.soft(seed + 1, x / 4.0, y / 4.0, 12, 12) * 0.3;
        return (level - 0.5) * SIZE / 1.5 + (waves - 0.5) * 2 * wobble;
    }

    private static double ease(double t) => t - 0.5 * Math.Sin(Math.Tau * t) / Math.Tau;

    private int bit(int value) => (sum & value) != 0 ? 1 : 0;
}
