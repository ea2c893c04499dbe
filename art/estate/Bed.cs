using Vardeen.Art.Core;

namespace Vardeen.Art.Estate;

/// <summary>The soil that crops grow in: ridges between furrows, dark where it has been watered.</summary>
public static class Bed
{
    public const int WIDTH = 100;

    /// <summary>Logical units from the front edge of the soil to its back edge.</summary>
    public const int DEPTH = 48;

    /// <summary>Pixels between the tops of two ridges.</summary>
    public const int RIDGE = 16;

    private static readonly uint[] dry = [0x683C30, 0x8F5A3A, Palette.loam[2], 0xAB865E, Palette.loam[3]];
    private static readonly uint[] moist = [0x3E2424, 0x47282A, 0x5E352D, 0x6C4033, 0x8F5A3A];

    /// <summary>Covers the area whose lower left corner is given, in pixels.</summary>
    public static void soil(Canvas canvas, int left, int foot, bool isMoist)
    {
        var shades = isMoist ? moist : dry;
        int width = WIDTH * Gallery.SCALE, height = DEPTH * Gallery.SCALE;
        var area = Shape.box(left, foot - height, width, height, 7);
        canvas.paint(area, (x, y) =>
        {
            int column = x - left, row = foot - y;
            double bend = 2.4 * Noise.soft(811, column / 14.0, row / RIDGE, 64, 64), crumb = Noise.soft(812, column / 2.5, row / 2.0, 128, 64);
            var at = (row + bend) % RIDGE / RIDGE;
            var shade = at < 0.16 ? 0 : at < 0.42 ? 1 : at < 0.8 ? 2 : 3;
            shade += crumb > 0.84 ? 1 : crumb < 0.13 ? -1 : 0;
            return shades[Math.Clamp(shade, 0, 4)];
        });
    }
}
