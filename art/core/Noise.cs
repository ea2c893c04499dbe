namespace Vardeen.Art.Core;

/// <summary>Repeatable chance: the same seed and place always give the same number from 0 to 1.</summary>
public static class Noise
{
    public static double at(int seed, int x, int y = 0)
    {
        var mix = (uint)seed * 0x9E3779B1 ^ (uint)x * 0x85EBCA77 ^ (uint)y * 0xC2B2AE3D;
        mix = (mix ^ mix >> 15) * 0x2C1B3C6D;
        mix = (mix ^ mix >> 12) * 0x297A2D39;
        return (mix ^ mix >> 15) / 4294967296.0;
    }

    /// <summary>Soft noise with one bump in each cell, repeating after the given number of cells.</summary>
    public static double soft(int seed, double x, double y, int repeatX, int repeatY)
    {
        int cellX = (int)Math.Floor(x), cellY = (int)Math.Floor(y);
        double fx = ease(x - cellX), fy = ease(y - cellY);
        double corner(int dx, int dy) => at(seed, wrap(cellX + dx, repeatX), wrap(cellY + dy, repeatY));
        var upper = corner(0, 0) + (corner(1, 0) - corner(0, 0)) * fx;
        var lower = corner(0, 1) + (corner(1, 1) - corner(0, 1)) * fx;
        return upper + (lower - upper) * fy;
    }

    private static double ease(double t) => t * t * (3 - 2 * t);

    private static int wrap(int value, int size) => (value % size + size) % size;
}
