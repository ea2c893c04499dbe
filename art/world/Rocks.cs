/*
 * Draws boulders, limestone towers, crystals and stalagmites, and packs them as decorations. The
 * factories hand a name, a size and a drawing callback to Decoration; boulder, tower and cap are
 * the shared brushes those callbacks use. Drawing coordinates run to twice the given size, so x =
 * width is the middle and y = height * 2 the bottom. Later shapes cover earlier ones, so the order
 * of calls decides what stands in front. Light comes from the left throughout, and ramp[0] is kept
 * for outlines and the darkest parts.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Stones and limestone hills.</summary>
public static class Rocks
{
    /// <summary>A boulder of flat facets, each in the light that its side gets.</summary>
    public static void boulder(Canvas canvas, double x, double y, double radiusX, double radiusY, Ramp ramp, int seed)
    {
        const int facets = 9;
        var outline = new double[16];
        for (var i = 0; i < 8; i++)
        {
            // Eight corners, 45 degrees apart, each pushed in or out by its own noise so that the
            // outline is uneven but repeats for the same seed.
            double angle = i * Math.Tau / 8, reach = 0.86 + 0.2 * Noise.at(seed, i);
            outline[2 * i] = x + Math.Cos(angle) * radiusX * reach;
            // The cap at 0.8 touches only the lowest corner, where the sine is 1, and gives the
            // stone a flatter base.
            outline[2 * i + 1] = y + Math.Min(Math.Sin(angle), 0.8) * radiusY * reach;
        }

        var shape = Shape.polygon(outline);
        // The grown shape goes first; the facets then cover all but a thin dark rim.
        canvas.fill(shape.grow(1.2), ramp[0]);
        canvas.paint(shape, (column, row) =>
        {
            // Works in units of the radii. The two 9s are squared distances, three radii away, so
            // that real facet centres replace them.
            double px = (column - x) / radiusX, py = (row - y) / radiusY, first = 9, second = 9, lit = 0;
            for (var i = 0; i < facets; i++)
            {
                // Turning 2.4 radians per step winds the centres into a spiral, and the square
                // root spaces them evenly by area: the distance is 0.17 for the first and 0.91 for
                // the last.
                double turn = i * 2.4, far = Math.Sqrt((i + 0.3) / facets) * 0.95;
                double fx = Math.Cos(turn) * far + 0.2 * (Noise.at(seed + 1, i) - 0.5), fy = Math.Sin(turn) * far + 0.2 * (Noise.at(seed + 2, i) - 0.5);
                var gap = (px - fx) * (px - fx) + (py - fy) * (py - fy);
                if (gap < first)
                {
                    second = first;
                    first = gap;
                    // Facets up and to the left get light: a centre at (-0.5, -0.5) gives 0.7, one
                    // at (0.5, 0.5) gives -0.7.
                    lit = -(fx * 0.55 + fy * 0.85);
                }
                else if (gap < second)
                {
                    second = gap;
                }
            }

            // Nearly equal distances to the two nearest centres mean the pixel lies on an edge
            // between facets; lit edges go one shade up.
            var ridge = second - first < 0.05 && lit > 0;
            // With six colours and lit = 0.7 this is 5 * 0.814 = 4.07, so shade 4, or 5 on a
            // ridge.
            var shade = (int)Math.Floor((ramp.count - 1) * (0.52 + lit * 0.42) + (ridge ? 1 : 0));
            return ramp[Math.Clamp(shade, 1, ramp.count - 1)];
        });
    }

    /// <summary>
    /// Up to width 30 a single centred boulder is drawn. Wider rocks get a second one behind it and
    /// the main one moves left; above 44 a small stone is added in front.
    /// </summary>
    public static Decoration rocks(string name, int width, int height, Ramp ramp, int seed, Ramp? top = null) =>
        new(name, width, height, Math.Max(1, width / 24), 1, canvas =>
        {
            Foliage.shadow(canvas, width + 3, height * 2 - 1, width * 0.86);
            if (width > 30)
            {
                // A boulder uses its seed and the next two, so an offset of 3 gives this one its
                // own noise.
                boulder(canvas, width * 1.5, height * 1.35, width * 0.42, height * 0.55, ramp, seed + 3);
            }

            boulder(canvas, width * (width > 30 ? 0.78 : 1), height * 1.05, width * (width > 30 ? 0.66 : 0.84), height * 0.88, ramp, seed);
            if (top != null)
            {
                cap(canvas, width * (width > 30 ? 0.76 : 0.96), height * 0.42, width * 0.8, top, seed + 5);
            }

            if (width > 44)
            {
                boulder(canvas, width * 1.24, height * 1.68, width * 0.22, height * 0.24, ramp, seed + 7);
            }
        });

    /// <summary>A group of limestone towers, the tallest in the middle.</summary>
    public static Decoration karst(string name, int width, int height, int towers, int seed, Ramp plants) => new(name, width, height, width / 24, 1, canvas =>
    {
        double foot = height * 2 - 8;
        Foliage.shadow(canvas, width + 6, foot + 6, width * 0.9);
        for (var i = 0; i < towers; i++)
        {
            // Tower 0 is the tall one near the middle; odd towers go left and even ones right, so
            // a fourth would share the place of the second.
            double place = towers == 1 ? 0 : i == 0 ? -0.05 : i % 2 == 1 ? -0.62 : 0.62, tall = height * (i == 0 ? 1.78 : 1.05 + 0.25 * Noise.at(seed, i));
            // The value named half is passed to tower as the full width. With several towers the
            // first stands 6 higher, which sets it behind the others: for height 100, foot is 192,
            // down 186 and its top 186 - 178 = 8.
            double x = width + place * width * 0.8, half = width * (towers == 1 ? 1.5 : i == 0 ? 1.0 : 0.72), down = foot - (i == 0 && towers > 1 ? 6 : 0);
            tower(canvas, x, down, half, tall, Palette.limestone, seed + i * 5);
            cap(canvas, x + half * 0.02, down - tall + 5, half * 0.5, plants, seed + i);
            cap(canvas, x - half * 0.24, down - tall * 0.56, half * 0.26, plants, seed + i + 20);
            cap(canvas, x + half * 0.3, down - tall * 0.34, half * 0.22, plants, seed + i + 30);
        }

        // Drawn last, so that plants cover the feet of the towers.
        cap(canvas, width, foot - 4, width * 1.5, plants, seed + 40);
    });

    public static Decoration crystals(string name, Ramp ramp) => new(name, 44, 48, 1, 1, canvas =>
    {
        canvas.glow(44, 66, 42, 30, ramp[3], 0.3, 3);
        Foliage.shadow(canvas, 46, 94, 34);
        // Large crystals come first and the two small ones last, in front of them.
        foreach ((var x, var lean, var tall, var half) in new[] { (26, -12, 42, 9), (64, 14, 48, 9), (44, 2, 78, 13), (32, -6, 26, 7), (58, 8, 24, 7) })
        {
            // Whole-number division: the crystal at 44 has its foot at 90, the one at 64 at 90 -
            // 20 / 6 = 87, a little further back.
            int foot = 90 - Math.Abs(x - 44) / 6, top = foot - tall;
            // Both faces use the same edge from tip to foot, so no gap opens between them.
            var left = Shape.polygon(x - half, foot, x - half + lean, top + half * 1.4, x + lean, top, x - half * 0.2 + lean * 0.2, foot);
            var right = Shape.polygon(x - half * 0.2 + lean * 0.2, foot, x + lean, top, x + half + lean, top + half * 1.4, x + half, foot);
            canvas.fill(left.and(right).grow(1.2), ramp[0]);
            canvas.fill(left, ramp[3]);
            canvas.fill(right, ramp[1]);
            canvas.fill(right.move(-half * 0.5, 2).within(right), ramp[2]);
            canvas.fill(Shape.stroke(2, 1, x - half * 0.5 + lean * 0.7, top + half * 1.6, x - half * 0.55 + lean * 0.2, foot - tall * 0.3), ramp[4]);
        }
    });

    public static Decoration stalagmite() => new("stalagmites", 40, 52, 1, 1, canvas =>
    {
        Foliage.shadow(canvas, 42, 101, 34);
        Ramp ramp = new(Palette.stone[0], Palette.stone[0], Palette.stone[1], Palette.cave[3], Palette.stone[2], 0x9096A6);
        foreach ((var x, var tall, var half) in new[] { (22, 50, 13), (60, 40, 12), (42, 90, 17) })
        {
            var cone = Shape.blob(x - half, 98, x - half * 0.5, 98 - tall * 0.5, x - 2, 98 - tall, x + 2, 98 - tall, x + half * 0.5, 98 - tall * 0.5, x + half, 98);
            canvas.fill(cone.grow(1), ramp[0]);
            canvas.paint(cone, (px, py) =>
            {
                var ring = Noise.soft(461, px / 9.0, py / 4.0, 99, 99);
                // Before the noise, the shade runs from 4.8 at the left edge to 1.6 at the right.
                // The noise changes faster down than across, which makes rings.
                return ramp[Math.Clamp((int)(3.2 + (x - px) * 1.6 / half + (ring - 0.5) * 2), 1, 5)];
            });
        }
    });

    /// <summary>Leaves or snow that lie on top of a rock.</summary>
    public static void cap(Canvas canvas, double x, double y, double width, Ramp ramp, int seed)
    {
        var count = Math.Max(2, (int)(width / 7));
        for (var i = 0; i < count; i++)
        {
            // Runs symmetrically between -1 and 1. Width 35 gives 5 clumps at -0.8, -0.4, 0, 0.4
            // and 0.8; the outer ones hang 0.64 * 4.2 = 2.7 lower, so the cap bends over the rock.
            var across = (i + 0.5) / count * 2 - 1;
            Foliage.clump(canvas, x + across * width / 2, y + across * across * width * 0.12, 6.5, 4.5, ramp, seed + i, 0.3);
        }
    }

    /// <summary>A limestone tower: steep ribbed walls with bushes on its ledges and head.</summary>
    public static void tower(Canvas canvas, double x, double foot, double width, double height, Ramp ramp, int seed)
    {
        double half = width / 2, top = foot - height;
        var shape = Shape.blob(x - half, foot, x - half * 0.96, foot - height * 0.45, x - half * 0.72, top + height * 0.14, x - half * 0.2, top,
            x + half * 0.4, top + height * 0.05, x + half * 0.8, top + height * 0.25, x + half, foot - height * 0.35, x + half * 0.98, foot);
        canvas.fill(shape.grow(1.2), ramp[0]);
        canvas.paint(shape, (column, row) =>
        {
            var warp = column + 3 * Math.Sin(row / 13.0 + seed);
            // Noise stretched far more along rows than columns, so that it forms upright ribs; the
            // sine in warp makes them sway.
            double rib(double at) => Noise.soft(seed, at / 9, row / 44.0, 64, 64) * 0.85 + Noise.soft(seed + 1, at / 4.5, row / 22.0, 64, 64) * 0.15;
            // Where the rib value rises to the right, the wall faces left, towards the light, and
            // gains a shade below.
            double slope = rib(warp + 1) - rib(warp - 1), round = (x - column) / half;
            var shade = 2.7 + round * 1.1 + (slope > 0.05 ? 1 : slope < -0.05 ? -1 : 0) - (rib(warp) < 0.24 ? 1 : 0);
            // Darkens the last 14 rows, from nothing up to one full shade at the foot.
            shade -= Math.Max(0, (row - foot + 14) / 14.0);
            return ramp[Math.Clamp((int)Math.Floor(shade), 1, ramp.count - 1)];
        });
    }
}
