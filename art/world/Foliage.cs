/*
 * Builds plants out of noisy leaf balls, bent stems and long leaves, painted straight on the
 * caller's canvas. A crown is a pile of clumps, each first moved by inside so that it fits the
 * picture. Callers should paint back to front, with the shadow before the plant, because it would
 * darken what is already there.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Leaves, trunks and stems that plants are put together from.</summary>
public static class Foliage
{
    /// <summary>A ragged ball of leaves, lit from the top left.</summary>
    public static void clump(Canvas canvas, double x, double y, double radiusX, double radiusY, Ramp ramp, int seed, double tone = 0)
    {
        for (var row = (int)(y - radiusY * 1.2); row <= y + radiusY * 1.2; row++)
        {
            for (var column = (int)(x - radiusX * 1.2); column <= x + radiusX * 1.2; column++)
            {
                double dx = (column + 0.5 - x) / radiusX, dy = (row + 0.5 - y) / radiusY, reach = Math.Sqrt(dx * dx + dy * dy);
                var turn = (Math.Atan2(dy, dx) / Math.Tau + 0.5) * 12;
                // The rim lies between 0.88 and 1.12 radii for noise from 0 to 1, so the loops'
                // margin of 1.2 is enough. Let it grow and inside's ragged has to grow too.
                if (reach > 0.88 + 0.24 * Noise.soft(seed, turn, 0, 12, 1))
                {
                    continue;
                }

                var leaves = Noise.soft(seed + 1, (column - x) / 3.2 + 32, (row - y) / 2.6 + 32, 64, 64) - 0.5;
                var lit = -(dx * 0.5 + dy * 0.85);
                // With no tone and even leaves the middle gets 2.15, so shade 2; the top edge 2.15
                // + 0.85 * 1.5 = 3.4, so 3; the bottom edge 0.9, raised from 0 to 1. Ramp entry 0
                // stays free for outlines.
                var shade = (int)Math.Floor(2.15 + tone + lit * 1.5 + leaves * 2.1);
                canvas.dot(column, row, ramp[Math.Clamp(shade, 1, 4)]);
            }
        }
    }

    /// <summary>Clumps piled from the back of a crown to its front.</summary>
    public static void crown(Canvas canvas, double x, double y, double radiusX, double radiusY, Ramp ramp, int seed, double size = 0.46)
    {
        const int rows = 4;
        for (var row = 0; row < rows; row++)
        {
            // The levels are -0.46, -0.14, 0.18 and 0.5. A fifth row would stand at 0.82, where
            // the root is taken of a negative number and the places become NaN.
            double level = -0.46 + row * 0.32, half = Math.Sqrt(1 - level * level * 1.9) * 0.62;
            var count = row is 0 or rows - 1 ? 3 : 4;
            for (var i = 0; i < count; i++)
            {
                // From the sides inwards, so that the middle ones stand in front.
                var place = i % 2 == 0 ? i / 2 : count - 1 - i / 2;
                double across = place / (count - 1.0) * 2 - 1, arch = row == 0 ? 0.16 * (1 - across * across) : 0;
                // Scaled only now, because the arch above needs the range from -1 to 1 to lift the
                // middle of the back row most.
                across *= half;
                double jitterX = (Noise.at(seed, row, i) - 0.5) * 0.16, jitterY = (Noise.at(seed + 1, row, i) - 0.5) * 0.16;
                var grown = size * (0.88 + 0.24 * Noise.at(seed + 2, row, i));
                (var px, var py) = inside(canvas, x + (across + jitterX) * radiusX, y + (level - arch + jitterY) * radiusY, radiusX * grown, radiusY * grown);
                canvas.fill(Shape.ellipse(px + 1, py + 2.5, radiusX * grown, radiusY * grown), ramp[1]);
                clump(canvas, px, py, radiusX * grown, radiusY * grown, ramp, seed + row * 7 + i, 0.35 - row * 0.22);
            }
        }
    }

    /// <summary>The nearest place at which a clump isn't cut off at the top or at the sides.</summary>
    public static (double x, double y) inside(Canvas canvas, double x, double y, double radiusX, double radiusY)
    {
        const double ragged = 1.12, outline = 2;
        // Capped at half the width, because Math.Clamp throws when its lower bound is above its
        // upper one; a clump that is too wide lands in the middle.
        var half = Math.Min(radiusX * ragged + outline, canvas.width / 2.0);
        return (Math.Clamp(x, half, canvas.width - half), Math.Max(y, radiusY * ragged + outline));
    }

    public static void trunk(Canvas canvas, double x, double foot, double height, double width, double lean = 0)
    {
        var stem = Shape.curve(width * 1.15, width * 0.75, x, foot - 2, x - lean * 0.3, foot - height * 0.5, x + lean, foot - height);
        for (var i = -1; i <= 1; i++)
        {
            stem = stem.and(Shape.stroke(width * 0.6, width * 0.25, x, foot - 6, x + i * width * 0.9, foot - 1 + Math.Abs(i)));
        }

        canvas.fill(stem.grow(1), Palette.timber[0]);
        canvas.body(stem, Palette.timber, width * 0.45, 0.3);
        for (var i = 0; i < height / 7; i++)
        {
            int barkX = (int)(x + (Noise.at(7, i) - 0.5) * width * 0.6), barkY = (int)(foot - 6 - i * 7);
            canvas.glaze(Shape.box(barkX, barkY - 4, 1, 5), Palette.timber[1]);
        }
    }

    /// <summary>Where the plant keeps the light off the ground.</summary>
    public static void shadow(Canvas canvas, double x, double foot, double radius)
    {
        // Keeps the ellipse above the canvas's lower edge. With radius 40, foot 98 and height 100,
        // half is 8.8 and y is 90.7 instead of 94.
        double half = Math.Clamp(radius * 0.22, 3.5, 13), y = Math.Min(foot - 4, canvas.height - half - 0.5);
        canvas.fill(Shape.ellipse(x + radius * 0.1, y, radius, half), Palette.PLUM, 0.3);
    }

    /// <summary>A long leaf that bends over, with a light upper edge.</summary>
    public static void blade(Canvas canvas, Ramp ramp, int shade, double width, params double[] points)
    {
        var leaf = Shape.curve(width, 1, points);
        canvas.fill(leaf.grow(1), ramp[0]);
        canvas.fill(leaf, ramp[shade]);
        // The lighter copy is moved up and cut to the leaf, so that it can't spill over the
        // outline. At shade 4 it has the leaf's own colour.
        canvas.fill(leaf.move(-0.5, -width * 0.3).within(leaf), ramp[Math.Min(4, shade + 1)]);
    }
}
