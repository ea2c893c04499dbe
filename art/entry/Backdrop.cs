/*
 * Paints the scenery of the entry screens and registers it under /bg. add is the way in: it hands
 * the gallery a size and a drawing routine for each picture, and the routines work in coordinates
 * twice as large as that size. The sky, the sea tiles and the broad cloud bank wrap at their
 * edges. puffs builds the cloud shapes, which heap paints solid and veil paints thin. Depth comes
 * from the order of the calls alone, from far to near.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Entry;

/// <summary>Sea, limestone islands and clouds behind the entry screens.</summary>
public static class Backdrop
{
    /// <summary>
    /// Width and height must stay twice the 256 by 80 that add registers for the sky, since its
    /// loops and the island rows count in them.
    /// </summary>
    private const int SKY_WIDTH = 512;
    private const int SKY_HEIGHT = 160;

    public static void add(Gallery gallery)
    {
        gallery.add("/bg/sky", 256, 80, sky);
        gallery.add("/bg/sea", 128, 64, sea);
        gallery.add("/bg/seabg", 24, 24, 2, openSea);
        gallery.add("/bg/cloud0", 120, 36, canvas =>
        {
            // The outer heaps reach past the sides: the first starts near -15 and the last ends
            // beyond 250 on a width of 240, so without wrapping the bank would be cut there.
            canvas.wrapsX = true;
            canvas.rect(0, 56, 240, 16, Palette.air[5]);
            for (var i = 0; i < 3; i++)
            {
                heap(canvas, 40 + i * 80, 54, 1.05 + 0.18 * Noise.at(5, i), 71 + i);
            }
        });
        gallery.add("/bg/cloud1", 90, 32, canvas => veil(canvas, 90, 42, 1.4, 4));
        gallery.add("/bg/cloud2", 60, 22, canvas => veil(canvas, 60, 29, 0.92, 9));
        gallery.add("/bg/floating", 76, 40, island);
        gallery.add("/bg/boat", 64, 48, Boat.draw);
    }

    /// <summary>Dawn: the night's blue above, which the game continues upwards, and the first light on the horizon.</summary>
    private static void sky(Canvas canvas)
    {
        canvas.wrapsX = true;
        double[] ends = [8, 24, 40, 56, 72, 88, 106, 200];
        for (var y = 0; y < SKY_HEIGHT; y++)
        {
            for (var x = 0; x < SKY_WIDTH; x++)
            {
                var band = 0;
                // Each limit is a wave of 1, 2 or 3 whole periods over the width, so the bands
                // join at the sides. The last limit never falls below 196 while y ends at 159,
                // which stops the loop before it runs out of the array.
                while (y > ends[band] + 4 * Math.Sin((x * (1 + band % 3) / (double)SKY_WIDTH + band * 0.37) * 2 * Math.PI) * (band == 0 ? 0.6 : 1))
                {
                    band++;
                }

                canvas.dot(x, y, Palette.dawn[band]);
            }
        }

        for (var i = 0; i < 13; i++)
        {
            double x = Noise.at(31, i) * SKY_WIDTH, y = 20 + i * 6.5, length = 34 + 70 * Noise.at(32, i);
            // Looks up the band by its flat limit and paints the streak in the next two colours.
            // The lowest streak, at y = 98, lies in band 6 and uses dawn[8], so the palette needs
            // at least nine colours.
            var band = Array.FindIndex(ends, end => y < end);
            canvas.fill(Shape.stroke(5.5, 1.5, x, y, x + length, y + 1), Palette.dawn[band + 1]);
            canvas.fill(Shape.stroke(1.5, 4, x - 18, y + 4, x + length * 0.5, y + 4), Palette.dawn[band + 2]);
        }

        // The farthest row comes first. Each following row is lower, so the islands behind it
        // still show above it.
        karst(canvas, 11, 7, 40, 62, Palette.dawn[4], Palette.dawn[3]);
        karst(canvas, 23, 6, 34, 50, Palette.dawn[3], Palette.dawn[2]);
        karst(canvas, 37, 5, 22, 38, Palette.dawn[2], Palette.dawn[1]);
        canvas.rect(0, SKY_HEIGHT - 2, SKY_WIDTH, 2, Palette.dawn[6]);
    }

    /// <summary>A row of steep islands on the horizon, the farther the paler.</summary>
    private static void karst(Canvas canvas, int seed, int count, double lowest, double highest, uint lit, uint shaded)
    {
        for (var i = 0; i < count; i++)
        {
            double x = (i + 0.7 * Noise.at(seed, i)) * SKY_WIDTH / count, height = lowest + (highest - lowest) * Noise.at(seed + 1, i);
            double width = height * (0.42 + 0.25 * Noise.at(seed + 2, i)), foot = SKY_HEIGHT;
            var rock = Shape.blob(x - width, foot + 6, x - width * 0.86, foot - height * 0.45, x - width * 0.34, foot - height * 0.94,
                x + width * 0.1, foot - height, x + width * 0.52, foot - height * 0.7, x + width * 0.7, foot - height * 0.3, x + width, foot + 6);
            canvas.fill(rock, lit);
            var shade = Shape.blob(x + width * 0.05, foot - height * 1.02, x + width * 0.34, foot - height * 0.55, x + width * 0.12, foot - height * 0.3,
                x + width * 0.42, foot + 8, x + width * 1.3, foot + 8, x + width * 0.9, foot - height * 0.8);
            canvas.fill(shade.within(rock), shaded);
        }
    }

    private static void sea(Canvas canvas)
    {
        canvas.tiling().rect(0, 0, 256, 128, Palette.water[2]);
        for (var i = 0; i < 26; i++)
        {
            double x = Noise.at(41, i) * 256, y = (i + 0.5) * 128 / 26, length = 14 + 30 * Noise.at(42, i);
            var bright = i % 3 == 0;
            var wave = Shape.curve(1, bright ? 3.2 : 2.4, x, y, x + length / 2, y - 2.5, x + length, y);
            canvas.fill(wave, bright ? Palette.water[3] : Palette.water[1], bright ? 1 : 0.6);
            if (i % 6 == 0)
            {
                // Every second bright wave gets a glint. i % 4 / 2 is a whole division and gives
                // 0, 1, 0, 1, 0 for the five of them, which alternates the two colours.
                canvas.fill(Shape.stroke(1.6, 1, x + length * 0.3, y - 3, x + length * 0.7, y - 3), Palette.dawn[5 + i % 4 / 2]);
            }
        }
    }

    private static void openSea(Canvas canvas, int phase)
    {
        canvas.tiling().rect(0, 0, 48, 48, Palette.pond[2]);
        const int swells = 5;
        for (var i = 0; i < swells; i++)
        {
            // Spread by the golden section, so that they stand in no rows and the eye doesn't find the tile again.
            double x = i * 0.618 % 1 * 48 + phase * 3, y = (i + 0.5) * 48 / swells, length = 15 + 9 * Noise.at(961, i);
            canvas.fill(Shape.curve(1, 3.6, x, y + 1.4, x + length / 2, y - 0.8, x + length, y + 0.4), Palette.pond[1]);
        }
    }

    /// <summary>Heaped cloud: a shaded underside, a white crown, a few bright bellies in front.</summary>
    private static void heap(Canvas canvas, double x, double y, double size, int seed)
    {
        (var cloud, var belly, var crown) = puffs(x, y, size, seed);
        canvas.fill(cloud, Palette.air[4]);
        canvas.fill(belly, Palette.air[5]);
        canvas.fill(crown, Palette.WHITE);
    }

    /// <summary>A thin cloud that dissolves towards its rim. Some pass in front of the game's name, which shines through.</summary>
    private static void veil(Canvas canvas, double x, double y, double size, int seed)
    {
        (var cloud, var belly, var crown) = puffs(x, y, size, seed);
        canvas.fill(cloud, Palette.WHITE, 0.2);
        // The insets grow with the cloud's size, and the passes add up: the rim gets only the
        // first, the middle all four.
        canvas.fill(cloud.grow(-2.5 * size), Palette.WHITE, 0.16);
        canvas.fill(belly.grow(-1.5 * size), Palette.WHITE, 0.2);
        canvas.fill(crown.grow(-1.5 * size), Palette.WHITE, 0.26);
    }

    private static (Shape cloud, Shape belly, Shape crown) puffs(double x, double y, double size, int seed)
    {
        (double x, double y, double r)[] balls =
        [
            (-44, 2, 9), (-30, -5, 14), (-12, -13, 18), (9, -10, 17), (26, -4, 14), (41, 3, 9), (-4, 2, 14), (16, 4, 12), (-22, 4, 12),
        ];
        Shape? cloud = null, belly = null, crown = null;
        foreach ((var bx, var by, var r) in balls)
        {
            double radius = r * size * (0.9 + 0.2 * Noise.at(seed, (int)bx)), px = x + bx * size, py = y + by * size;
            var ball = Shape.circle(px, py, radius);
            // The same balls make all three shapes, belly raised by 0.3 of the radius and crown by
            // 0.55. The cut at the end takes off what sticks out above, so the underside stays
            // uncovered and the outline is the cloud's own.
            Shape middle = Shape.circle(px, py - radius * 0.3, radius), upper = Shape.circle(px - radius * 0.12, py - radius * 0.55, radius * 0.9);
            cloud = cloud == null ? ball : cloud.and(ball);
            belly = belly == null ? middle : belly.and(middle);
            crown = crown == null ? upper : crown.and(upper);
        }

        return (cloud!, belly!.within(cloud!), crown!.within(cloud!));
    }

    private static void island(Canvas canvas)
    {
        var rock = Shape.blob(6, 24, 26, 42, 40, 52, 58, 70, 76, 78, 88, 68, 108, 54, 124, 42, 146, 24, 76, 16);
        canvas.body(rock, Palette.stone, 14, -0.2);
        foreach ((var x, var y, var length) in new[] { (34.0, 34.0, 14.0), (56, 40, 24), (78, 42, 30), (100, 40, 18), (120, 34, 10) })
        {
            // The factor 0.16 tilts each crack towards the rock's lowest point at 76: the one at
            // 34 runs 6.7 to the right, the one at 120 runs 7 to the left.
            canvas.fill(Shape.stroke(2.4, 1, x, y, x + (76 - x) * 0.16, y + length), Palette.stone[0], 0.75);
            canvas.fill(Shape.stroke(1.6, 1, x + 3, y + 1, x + 3 + (76 - x) * 0.16, y + length * 0.7), Palette.stone[4], 0.8);
        }

        canvas.layer(top =>
        {
            var turf = Shape.ellipse(76, 21, 73, 14);
            for (var i = 0; i < 15; i++)
            {
                // The angles cover the half round where the sine is positive, so the tufts hang
                // from the front rim only. They join the turf before it is shaded, as one body.
                double angle = Math.PI * (i + 0.5) / 15, x = 76 + Math.Cos(angle) * 70, y = 21 + Math.Sin(angle) * 12;
                turf = turf.and(Shape.stroke(8, 2, x, y, x, y + 5 + 7 * Noise.at(7, i)));
            }

            top.body(turf, Palette.leaf, 5);
            top.fill(Shape.ellipse(76, 19, 64, 10), Palette.leaf[3]);
            top.fill(Shape.ellipse(70, 17.5, 46, 6.5), Palette.leaf[4], 0.45);
        }, Palette.leaf[0]);
        foreach ((var x, var y) in new[] { (20.0, 19.0), (30, 25), (122, 16), (131, 22) })
        {
            canvas.fill(Shape.circle(x, y, 2.3), Palette.lotus[3]);
            canvas.fill(Shape.circle(x + 0.3, y + 0.3, 0.9), Palette.fire[4]);
        }

        // Comes last, so that the outline takes in rock, turf and flowers together.
        canvas.outline(Palette.PLUM);
    }
}
