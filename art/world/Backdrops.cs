/*
 * Registers twelve background pictures with the gallery, each as a name, a size and a painter. The
 * painters work from far to near, so whatever is drawn later covers what stands behind it, and
 * they share `ridge`, `mist` and `sea`. Coordinates run to twice the registered size: hills are 92
 * high and end at y = 184. Randomness comes from numbered noise seeds, so changing a seed or a
 * loop's order changes the picture. Painters that run off the sides set `wrapsX` before drawing.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// Landscapes behind maps that have open edges: rows of pictures that stand on one another and repeat sideways.
/// Sky is left clear, since the game fills it.
/// </summary>
public static class Backdrops
{
    public static void add(Gallery gallery)
    {
        gallery.add("/bg/bg1_0", 256, 92, hills);
        gallery.add("/bg/bg1_1", 256, 85, woods);
        gallery.add("/bg/bg1_2", 256, 110, meadow);
        gallery.add("/bg/bg2_0", 120, 72, horizon);
        gallery.add("/bg/bg2_1", 120, 28, canvas => sea(canvas, 72, 1.6));
        // The three shores differ in `extra` alone. Their waterline is the same, so any of them
        // can stand beside another.
        gallery.add("/bg/bg2_20", 120, 77, canvas => shore(canvas, 0));
        gallery.add("/bg/bg2_21", 120, 77, canvas => shore(canvas, 1));
        gallery.add("/bg/bg2_22", 120, 77, canvas => shore(canvas, 2));
        gallery.add("/bg/bg3_0", 253, 108, peaks);
        gallery.add("/bg/bg3_1", 96, 72, wall);
        gallery.add("/bg/may0", 80, 32, canvas => cloud(canvas, [(24, 44, 15), (46, 34, 19), (74, 26, 22), (102, 33, 20), (126, 42, 15), (140, 47, 10)]));
        gallery.add("/bg/may1", 80, 32, canvas => cloud(canvas, [(40, 42, 16), (58, 28, 20), (84, 22, 21), (106, 34, 18), (120, 44, 12)]));
    }

    private static void hills(Canvas canvas)
    {
        canvas.wrapsX = true;
        ridge(canvas, 801, 184, 7, 70, 150, 30, new Ramp(Palette.SKY_HILLS, 0x9CCFE2, 0xB9DCE6));
        ridge(canvas, 811, 184, 6, 48, 104, 36, new Ramp(0x3C86C8, Palette.SKY_HILLS, 0x9CCFE2));
        // Mist goes between two ranges: it veils the feet of those already drawn and is itself
        // covered by the next one.
        mist(canvas, 132, 26);
        ridge(canvas, 821, 184, 7, 24, 62, 44, new Ramp(0x2A7D7A, 0x34998A, 0x79D4AC));
        mist(canvas, 164, 12);
        // This closes the picture with an even strip over the uneven feet. `woods` starts from the
        // same colour, which hides the seam when it stands below.
        canvas.rect(0, 174, canvas.width, 10, 0x34998A);
    }

    /// <summary>Steep rounded hills, lit on their left; `ramp` holds the dark, the middle and the light side.</summary>
    private static void ridge(Canvas canvas, int seed, int foot, int count, int low, int high, double width, Ramp ramp)
    {
        for (var i = 0; i < count; i++)
        {
            // Each hill gets a slot of equal width and a random place within it. Stepping by three
            // mixes the drawing order: seven hills take the slots 0, 3, 6, 2, 5, 1, 4, so they
            // don't overlap steadily from one side.
            var place = (i * 3 % count + 0.3 + 0.5 * Noise.at(seed, i)) * canvas.width / count;
            double tall = low + (high - low) * Noise.at(seed + 1, i), half = width * (0.7 + 0.6 * Noise.at(seed + 2, i));
            for (var dx = (int)-half; dx <= half; dx++)
            {
                // The casts in the loop head round towards zero, so `across` stays within -1 and
                // 1. Beyond that the power below would get a negative base and return NaN. Adding
                // 200 keeps the noise position positive for the widths used here.
                double across = dx / half, rough = 4 * Noise.soft(seed + 3 + i, (dx + 200) / 5.0, 0, 99, 1);
                var top = (int)(foot - tall * Math.Pow(1 - Math.Pow(Math.Abs(across), 3.2), 0.7) - rough + 4);
                for (var y = top; y < foot; y++)
                {
                    var ribs = Noise.soft(seed + 4, (dx + 200) / 6.0, y / 18.0, 99, 99) - 0.5;
                    // Light falls from the left and fades downwards. In the middle of a hill with
                    // neutral ribs, the value is 0 near the top, which gives the middle tone, and
                    // -0.5 at 130 pixels down, which gives the dark one.
                    var lit = -across + ribs * 0.9 - (y - top) / 260.0;
                    canvas.dot((int)place + dx, y, y - top < 2 ? ramp[2] : lit > 0.35 ? ramp[2] : lit > -0.25 ? ramp[1] : ramp[0]);
                }
            }
        }
    }

    private static void mist(Canvas canvas, int y, int height)
    {
        for (var row = 0; row < height; row += 2)
        {
            // Half a sine wave: nothing at the first row, 0.55 halfway down, and almost nothing
            // again at the end, so the band has no hard edge.
            var strength = 0.55 * Math.Sin(Math.PI * row / height);
            for (var x = 0; x < canvas.width; x++)
            {
                // The cell count passed here, canvas.width / 32, is the number of cells that fit
                // across, so the pattern meets itself at the sides. Values up to 0.32 leave holes
                // in the mist.
                if (Noise.soft(831, x / 32.0, row / 8.0, canvas.width / 32, 99) > 0.32)
                {
                    canvas.glaze(Shape.box(x, y + row, 1, 2), 0xCFE6EC, strength);
                }
            }
        }
    }

    private static void woods(Canvas canvas)
    {
        canvas.wrapsX = true;
        canvas.rect(0, 0, canvas.width, canvas.height, 0x34998A);
        canvas.rect(0, 60, canvas.width, canvas.height - 60, Palette.leaf[0]);
        (int y, int size, Ramp ramp, double tone)[] rows =
            [(14, 19, Trees.needle, 0.4), (36, 21, Trees.needle, 0), (60, 23, Palette.leaf, -0.2), (86, 26, Palette.leaf, 0.1), (116, 28, Trees.fresh, -0.3), (146, 30, Palette.leaf, 0.2)];
        for (var row = 0; row < rows.Length; row++)
        {
            const int count = 14;
            for (var i = 0; i < count; i++)
            {
                // Odd rows shift by half a step, so crowns stand before the gaps of the row
                // behind.
                double x = (i + row % 2 * 0.5 + 0.3 * Noise.at(841 + row, i)) * canvas.width / count, y = rows[row].y + 9 * Noise.at(851 + row, i);
                var size = rows[row].size * (0.85 + 0.3 * Noise.at(861 + row, i));
                canvas.fill(Shape.ellipse(x + 1, y + 3, size + 1.5, size), Palette.leaf[0]);
                // Twenty seeds are set aside per row and fourteen are used, so no two crowns share
                // one.
                Foliage.clump(canvas, x, y, size, size * 0.92, rows[row].ramp, 871 + row * 20 + i, rows[row].tone);
            }
        }

        canvas.rect(0, 166, canvas.width, 4, Palette.leaf[0]);
    }

    private static void meadow(Canvas canvas)
    {
        canvas.wrapsX = true;
        for (var y = 0; y < canvas.height; y++)
        {
            // Patches grow towards the viewer: one noise cell is 5 pixels high at the top and 20
            // at y = 210.
            var stretch = 5 + y / 14.0;
            for (var x = 0; x < canvas.width; x++)
            {
                double rise = 3 * Noise.at(881, x), patch = Noise.soft(882, x / 32.0, (y + rise) / stretch, canvas.width / 32, 99);
                // `rise` differs from column to column, which frays the two dark bands at the top
                // into blades of grass.
                var shade = y < 6 + rise * 2 ? 0 : y < 16 + rise * 3 ? 1 : patch < 0.36 ? 2 : 3;
                canvas.dot(x, y, Palette.meadow[shade]);
            }
        }

        for (var i = 0; i < 170; i++)
        {
            // 117 and 196 share no divisor, so the 170 tufts fall on different rows: 18, 135, 56
            // and so on, down to 213 at most. Above row 90 the smaller tuft is used.
            int y = 18 + i * 117 % 196, x = (int)(Noise.at(884, i) * canvas.width);
            canvas.pattern(x, y, y < 90 ? ["a.a", "bab"] : ["..a..a", "a.ab.a", "abab.b", ".bbbb."], ('a', Palette.meadow[4]), ('b', Palette.meadow[1]));
        }

        for (var i = 0; i < 90; i++)
        {
            // Flowers go strictly from top to bottom, so nearer ones cover further ones. The first
            // forty, down to y = 102, take the small shape.
            int y = 24 + i * 2, x = (int)(Noise.at(883, i) * canvas.width);
            var petal = (i % 4) switch { 0 => Palette.CREAM, 1 => Palette.lotus[3], 2 => Palette.fire[4], _ => Palette.meadow[4] };
            canvas.pattern(x, y, i < 40 ? [".a.", "aba", ".c."] : [".aa.", "abba", ".aa.", "..c.", ".cc."], ('a', petal), ('b', Palette.bamboo[2]), ('c', Palette.leaf[2]));
        }
    }

    private static void horizon(Canvas canvas)
    {
        canvas.wrapsX = true;
        ridge(canvas, 901, 88, 3, 26, 58, 15, new Ramp(0x3C86C8, Palette.SKY_HILLS, 0xB9DCE6));
        ridge(canvas, 911, 92, 2, 14, 34, 19, new Ramp(0x2A5796, 0x3C86C8, Palette.SKY_HILLS));
        canvas.rect(0, 86, canvas.width, 2, 0xD3F7E6);
        // `sea` fills its whole canvas and sizes waves by their distance from the top, so it needs
        // a canvas of its own that begins at the horizon. Pasting it at 88 also covers the feet of
        // the nearer range, which reach to 92.
        Canvas below = new(canvas.width, canvas.height - 88);
        sea(below, 0, 0.8);
        canvas.draw(below, 0, 88);
    }

    /// <summary>Open water whose waves grow towards the viewer.</summary>
    private static void sea(Canvas canvas, int from, double size)
    {
        canvas.wrapsX = true;
        canvas.rect(0, 0, canvas.width, canvas.height, Palette.pond[2]);
        // One wave for each 420 pixels: a sheet of 240 by 56 gets 32. `from` only moves the seeds,
        // which gives each sheet its own scatter.
        for (var i = 0; i < canvas.width * canvas.height / 420; i++)
        {
            int y = (int)(Noise.at(921 + from, i) * (canvas.height - 5)) + 1, x = (int)(Noise.at(931 + from, i) * canvas.width);
            var length = (int)((8 + y / 8.0 + 8 * Noise.at(941 + from, i)) * size);
            canvas.rect(x, y, length, 1, i % 3 == 0 ? Palette.pond[4] : i % 3 == 1 ? Palette.pond[3] : Palette.pond[1]);
            canvas.rect(x + 3, y + 1, length - 2, 1, i % 3 == 2 ? Palette.pond[1] : Palette.pond[3]);
        }
    }

    private static void shore(Canvas canvas, int extra)
    {
        sea(canvas, 144, 2);
        for (var x = 0; x < canvas.width; x++)
        {
            // One full turn spans the width, and both sines complete whole waves in it, so the
            // waterline ends at the height where it began.
            var angle = x * Math.Tau / canvas.width;
            var edge = (int)(62 + 7 * Math.Sin(angle + 0.6) + 3 * Math.Sin(angle * 3));
            for (var y = edge - 12; y < canvas.height; y++)
            {
                var patch = Noise.soft(951, x / 16.0, y / 7.0, canvas.width / 16, 99);
                var away = y - edge;
                // Bands follow the distance from the waterline. At x = 0 the edge is 65: foam
                // covers 65 to 68, wet sand 69 to 77, and dry sand starts at 78. The noise only
                // matters there.
                var colour = away < -7 ? Palette.pond[3] : away < 0 ? Palette.SKY_MORNING : away < 4 ? Palette.WHITE : away < 13 ? Palette.sand[1]
                    : Palette.sand[patch < 0.36 ? 2 : patch < 0.8 ? 3 : 4];
                canvas.dot(x, y, colour);
            }
        }

        if (extra == 1)
        {
            canvas.fill(Shape.ellipse(134, 108, 58, 9), Palette.sand[1]);
            Rocks.boulder(canvas, 156, 84, 30, 26, Palette.limestone, 961);
            Rocks.boulder(canvas, 112, 92, 24, 17, Palette.limestone, 963);
        }

        if (extra == 2)
        {
            // The palm is made for 56 by 76, so its canvas must be twice that.
            var palm = new Canvas(112, 152);
            Trees.palm("palm", 56, 76, 18, nuts: true).draw(palm);
            canvas.draw(palm, 64, -6);
            Foliage.clump(canvas, 100, 142, 15, 9, Palette.leaf, 971);
            Foliage.clump(canvas, 126, 144, 12, 7, Trees.fresh, 973);
        }
    }

    private static void peaks(Canvas canvas)
    {
        canvas.wrapsX = true;
        ridge(canvas, 981, 216, 6, 120, 200, 40, new Ramp(0x4B6694, 0x7FA3BF, 0xB9DCE6));
        ridge(canvas, 991, 216, 7, 70, 150, 44, new Ramp(Palette.limestone[1], Palette.limestone[2], Palette.limestone[4]));
        ridge(canvas, 1001, 216, 8, 34, 84, 42, new Ramp(Palette.stone[0], Palette.limestone[1], Palette.limestone[3]));
        for (var row = 0; row < 2; row++)
        {
            for (var i = 0; i < 22; i++)
            {
                // The second row sits 11 lower and half a bush aside, and is lighter, so it stands
                // out in front of the first.
                double x = (i + row * 0.5) * canvas.width / 22, y = 192 + row * 11 + 6 * Noise.at(1011 + row, i);
                canvas.fill(Shape.ellipse(x, y + 2, 16, 13), Palette.leaf[0]);
                Foliage.clump(canvas, x, y, 15, 12, Palette.leaf, 1021 + i, row * 0.2 - 0.2);
            }
        }

        canvas.rect(0, 212, canvas.width, 4, Palette.leaf[0]);
    }

    /// <summary>A cliff that joins itself on all sides: rough courses of stone with plants in the gaps.</summary>
    private static void wall(Canvas canvas)
    {
        canvas.tiling();
        canvas.rect(0, 0, canvas.width, canvas.height, Palette.limestone[0]);
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i < 5; i++)
            {
                double x = (i + row % 2 * 0.5 + 0.2 * Noise.at(1031 + row, i)) * canvas.width / 5, y = (row + 0.5) * canvas.height / 5;
                // Seven seeds per row for five stones keep the stones different from one another.
                Rocks.boulder(canvas, x, y, 25, 21, Palette.limestone, 1041 + row * 7 + i);
            }
        }

        foreach ((var x, var y, var size) in new[] { (30.0, 34.0, 10.0), (46.0, 38.0, 8.0), (128.0, 92.0, 11.0), (146.0, 97.0, 8.0), (80.0, 128.0, 8.0) })
        {
            Foliage.clump(canvas, x, y, size, size * 0.6, Palette.leaf, 1051 + (int)x);
        }
    }

    private static void cloud(Canvas canvas, (int x, int y, int size)[] puffs)
    {
        foreach ((var x, var y, var size) in puffs)
        {
            // Each shade is finished for all puffs before the next begins. In a single loop, the
            // dark disc of one puff would cover the white of its neighbour.
            canvas.fill(Shape.circle(x, y, size).minus(Shape.box(0, 55, canvas.width, 40)), 0xB9DCE6);
        }

        foreach ((var x, var y, var size) in puffs)
        {
            canvas.fill(Shape.circle(x - 1, y - 2, size - 1.5).minus(Shape.box(0, 51, canvas.width, 40)), 0xE6F3F4);
        }

        foreach ((var x, var y, var size) in puffs)
        {
            // The shades are cut flat at 55, 51 and 46, which leaves a shaded band under the
            // white. The puff (24, 44, 15) would reach down to 59 and loses its last 4 rows.
            canvas.fill(Shape.circle(x - 2, y - 4, size - 4).minus(Shape.box(0, 46, canvas.width, 40)), Palette.WHITE);
        }
    }
}
