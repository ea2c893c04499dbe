namespace Vardeen.Art.Core;

public sealed partial class Canvas
{
    /// <summary>
    /// Covers the canvas with soft patches of neighbouring shades, which join at the edges.
    /// `cell` is the size of a patch; shades run from `low` to `high` in the ramp.
    /// </summary>
    public void patches(Ramp ramp, int low, int high, int seed, double cellX, double cellY)
    {
        int acrossX = Math.Max(1, (int)Math.Round(width / cellX)), acrossY = Math.Max(1, (int)Math.Round(height / cellY));
        double value(int x, int y)
        {
            double u = (x + 0.5) / width, v = (y + 0.5) / height;
            return 0.7 * Noise.soft(seed, u * acrossX, v * acrossY, acrossX, acrossY)
                + 0.3 * Noise.soft(seed + 1, u * acrossX * 2, v * acrossY * 2, acrossX * 2, acrossY * 2);
        }

        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var spread = Math.Clamp((value(x, y) - 0.25) * 2, 0, 0.999);
                put(x, y, 0xFF000000 | ramp[low + (int)(spread * (high - low + 1))]);
            }
        }
    }

    /// <summary>
    /// Covers the canvas with wood of one shade and fine, slightly bent grain lines of another, which join at the
    /// edges. `spacing` is the usual gap between lines.
    /// </summary>
    public void grain(uint wood, uint line, int seed, int spacing)
    {
        var lines = Math.Max(1, height / spacing);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                put(x, y, 0xFF000000 | wood);
            }
        }

        for (var i = 0; i < lines; i++)
        {
            var start = (i + 0.8 * Noise.at(seed, i)) * height / lines;
            for (var x = 0; x < width; x++)
            {
                var u = (double)x / width;
                var bend = 5 * Noise.soft(seed + 1, u * 2, start / height * 3, 2, 3);
                var y = ((int)(start + bend) % height + height) % height;
                if (Noise.soft(seed + 2, u * 3, i, 3, lines) > 0.42)
                {
                    put(x, y, 0xFF000000 | line);
                }
            }
        }
    }

    /// <summary>A raised or sunken edge inside a rectangle: light above and left, dark below and right.</summary>
    public void bevel(int x, int y, int w, int h, uint light, uint dark, int thickness = 1, double strength = 1)
    {
        for (var i = 0; i < thickness; i++)
        {
            rect(x + i, y + i, w - 2 * i, 1, light, strength);
            rect(x + i, y + i + 1, 1, h - 2 * i - 1, light, strength);
            rect(x + i + 1, y + h - 1 - i, w - 2 * i - 1, 1, dark, strength);
            rect(x + w - 1 - i, y + i + 1, 1, h - 2 * i - 2, dark, strength);
        }
    }

    /// <summary>Frames stacked from top to bottom, as the game cuts them.</summary>
    public static Canvas strip(IReadOnlyList<Canvas> frames)
    {
        var sheet = new Canvas(frames[0].width, frames.Sum(frame => frame.height));
        var y = 0;
        foreach (var frame in frames)
        {
            sheet.draw(frame, 0, y);
            y += frame.height;
        }

        return sheet;
    }
}
