using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>Light without an outline, that fades into the air instead of ending at an edge.</summary>
public static class Shine
{
    /// <summary>A soft spot. Its outermost step is as faint as a picture can hold.</summary>
    public static void light(Canvas canvas, double x, double y, double radiusX, double radiusY, uint colour, double strength)
    {
        for (var row = (int)(y - radiusY); row <= y + radiusY; row++)
        {
            for (var column = (int)(x - radiusX); column <= x + radiusX; column++)
            {
                double dx = (column + 0.5 - x) / radiusX, dy = (row + 0.5 - y) / radiusY, near = 1 - dx * dx - dy * dy;
                if (near > 0)
                {
                    canvas.dot(column, row, colour, strength * near * near);
                }
            }
        }
    }

    /// <summary>Shafts of light that stand on the ground and fade upwards; `time` lets them rise and thin.</summary>
    public static void shafts(Canvas canvas, double time, Ramp ramp, int seed)
    {
        double w = canvas.width, h = canvas.height, foot = h - 5, fade = 1 - 0.7 * time * time;
        for (var y = 0; y < h; y++)
        {
            for (var x = 0; x < w; x++)
            {
                double across = (x + 0.5 - w / 2) / (w * 0.46), up = (foot - y) / foot;
                var streak = 0.5 * Noise.soft(seed, x * 0.34 + time * 1.7, 0.5, 64, 1) + 0.5 * Noise.soft(seed + 1, x * 0.75 - time, 0.5, 64, 1);
                double tip = 0.5 + 0.55 * streak + 0.18 * time, low = up - time * 0.34;
                var glow = Math.Max(0, 1 - across * across) * Math.Clamp((tip - up) * 2.2, 0, 1) * Math.Clamp(low * 5 + 1, 0, 1) * (0.35 + 1.05 * streak);
                // The foot is an ellipse on the ground, not a straight edge.
                var ground = foot + 4 * Math.Sqrt(Math.Max(0, 1 - across * across));
                if (glow > 0.1 && y < ground)
                {
                    var steps = Math.Floor(glow * fade * 7) / 7;
                    canvas.dot(x, y, ramp[glow > 0.62 ? 5 : glow > 0.36 ? 4 : 3], Math.Min(1, steps * 1.35));
                }
            }
        }

        for (var i = 0; i < 5; i++)
        {
            double rise = (0.15 + 0.5 * time + 0.6 * Noise.at(seed + 2, i)) % 1, x = w * (0.16 + 0.68 * Noise.at(seed + 3, i)), size = (h > 60 ? 4.2 : 3.4) * (1 - 0.5 * time);
            canvas.fill(Shape.star(x, h * (0.92 - 0.8 * rise), size, size * 0.32, 4), ramp[5]);
        }
    }

    /// <summary>A ball of raw force: white at heart, with a ragged skin that turns.</summary>
    public static void orb(Canvas canvas, double time, Ramp ramp, int seed)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, room = Math.Min(x, y), size = room * (0.6 + 0.08 * Math.Sin(time * 2 * Math.PI));
        light(canvas, x, y, room, room, ramp[2], 0.55);
        for (var i = 0; i < 3; i++)
        {
            var turn = i * 120 + time * 120;
            var tongue = Shape.curve(size * 0.5, 1, x + size * 0.55, y, x + size * 0.62, y + size * 0.62, x - size * 0.05, y + size * 1.28).turn(turn, x, y);
            canvas.fill(tongue, ramp[2]);
        }

        canvas.fill(Shape.circle(x, y, size), ramp[2]);
        canvas.fill(Shape.circle(x, y, size * 0.8), ramp[3]);
        for (var i = 0; i < 3; i++)
        {
            canvas.fill(Shape.curve(1.6, 1, x + size * 0.5, y, x + size * 0.42, y + size * 0.48, x - size * 0.1, y + size * 0.72).turn(i * 120 + 50 + time * 120, x, y), ramp[4]);
        }

        canvas.fill(Shape.circle(x, y, size * 0.48), ramp[4]);
        canvas.fill(Shape.circle(x, y, size * 0.32), Palette.WHITE);
    }
}
