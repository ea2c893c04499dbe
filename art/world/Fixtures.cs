/*
 * Paints bridges, fields, fences, walls, waterfalls and other tiles on a canvas that the caller
 * hands in. A tile is built from back to front: ground, water or cliff first, then shadows, then
 * the thing itself, because later calls cover earlier ones. Where a method takes a part, it picks
 * one piece or variant, and a frame moves the water. Colours come from the theme where a tile has
 * to match its surroundings, and from Palette elsewhere. The class keeps no state between calls.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Single tiles of things that people or nature put on the ground.</summary>
public static class Fixtures
{
    private const int SIZE = Grounds.SIZE;

    /// <summary>
    /// Red-railed bridge, two tiles wide: 0 upper and 1 lower half of one that runs left to right,
    /// 2 left and 3 right half of one that runs up and down. 4 runs left to right in a single tile.
    /// </summary>
    public static void bridge(Canvas canvas, int part)
    {
        var across = part is 0 or 1 or 4;
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                int along = across ? x : y, board = along / 8, at = along % 8;
                double tone = Noise.at(101, board, part % 2), grain = Noise.soft(102 + board, (across ? y : x) / 6.0, at / 2.0, 8, 4);
                // Boards are 8 pixels wide: the last pixel is the dark seam, the first the lit
                // edge, and these two win over the noise. At x = 23 in part 0, board is 2 and at
                // is 7, so the shade is 1. Tone is taken once per board, so that a darker board is
                // dark along its whole length.
                var shade = at == 7 ? 1 : at == 0 ? 4 : tone < 0.4 || grain < 0.25 ? 2 : 3;
                canvas.put(x, y, 0xFF000000 | Palette.deck[shade]);
            }
        }

        // Part 4 enters this branch and the next, and so gets both rails. The dark strip goes
        // first, because the rail's posts hang down over it.
        if (part is 0 or 4)
        {
            canvas.rect(0, 6, SIZE, 5, Palette.timber[2]);
            rail(canvas, 1);
        }

        if (part is 1 or 4)
        {
            canvas.rect(0, 36, SIZE, 12, Palette.timber[0]);
            rail(canvas, 38);
        }

        if (!across)
        {
            // The two halves mirror each other: the rail covers columns 1 to 5 or 42 to 46, and
            // the dark strip lies on its inner side, at 6 to 9 or 40 to 41.
            var left = part == 2 ? 1 : 42;
            canvas.rect(part == 2 ? 6 : 40, 0, part == 2 ? 4 : 2, SIZE, Palette.timber[2]);
            canvas.rect(part == 2 ? 0 : SIZE - 1, 0, 1, SIZE, Palette.timber[0]);
            canvas.rect(left, 0, 5, SIZE, Palette.red[0]);
            canvas.rect(left + 1, 0, 1, SIZE, Palette.red[3]);
            canvas.rect(left + 2, 0, 2, SIZE, Palette.red[2]);
            for (var y = 4; y < SIZE; y += 24)
            {
                post(canvas, left - 1, y);
            }
        }
    }

    private static void rail(Canvas canvas, int y)
    {
        // The dark band is five pixels high and the lighter lines cover only its second to fourth
        // rows, which leaves a dark outline above and below.
        canvas.rect(0, y, SIZE, 5, Palette.red[0]);
        canvas.rect(0, y + 1, SIZE, 1, Palette.red[3]);
        canvas.rect(0, y + 2, SIZE, 2, Palette.red[2]);
        for (var x = 8; x < SIZE; x += 24)
        {
            post(canvas, x, y - 1);
        }
    }

    private static void post(Canvas canvas, int x, int y) => canvas.pattern(x, y,
        [".ooooo.", "obbbbbo", "obcbbdo", ".ooooo.", ".oabco.", ".oabco.", ".oabco.", ".oabco.", ".oabco.", ".oabco.", ".oabco.", "..ooo.."],
        ('o', Palette.red[0]), ('a', Palette.red[3]), ('b', Palette.red[2]), ('c', Palette.red[1]), ('d', Palette.bamboo[3]));

    public static void lotusPads(Canvas canvas, int part, int frame, Theme theme)
    {
        Grounds.water(canvas, frame, theme.water);
        (int x, int y, int size)[] pads = part == 0 ? [(13, 15, 9), (32, 12, 7), (29, 33, 10), (11, 35, 6)] : [(16, 30, 10), (34, 18, 8), (15, 11, 6)];
        foreach ((var x, var y, var size) in pads)
        {
            canvas.fill(Shape.ellipse(x + 1, y + 2, size, size * 0.7), theme.water[0]);
            // The wedge runs from the pad's middle to 1.2 times its size, past the rim, so that
            // the notch is open on the right. For size 10 it ends 12 pixels out, while the pad
            // ends at 10.
            var pad = Shape.ellipse(x, y, size, size * 0.7).minus(Shape.polygon(x, y, x + size * 1.2, y - 3, x + size * 1.2, y + 2));
            canvas.fill(pad.grow(1), Palette.leaf[1]);
            canvas.body(pad, Palette.leaf, 3, 0);
            canvas.line(x, y, x - size + 3, y - 1, Palette.leaf[2]);
            canvas.line(x, y, x - 1, y + (int)(size * 0.5), Palette.leaf[2]);
        }

        if (part == 0)
        {
            lotus(canvas, 29, 28);
        }
    }

    /// <summary>An open lotus whose petals stand round its heart.</summary>
    public static void lotus(Canvas canvas, int x, int y)
    {
        (double turn, double length, int shade)[] petals = [(-70, 9, 1), (70, 9, 1), (-40, 10, 2), (40, 10, 2), (-18, 10, 3), (18, 10, 2), (0, 9, 3)];
        // The order matters: the petals that lean furthest come first and the upright one last, so
        // that it stands in front. Each brings its own outline, which parts it from those behind.
        foreach ((var turn, var length, var shade) in petals)
        {
            var petal = Shape.blob(x, y + 1, x - 3, y - length * 0.55, x, y - length, x + 3, y - length * 0.55).turn(turn, x, y);
            canvas.fill(petal.grow(1), Palette.lotus[1]);
            canvas.fill(petal, Palette.lotus[shade]);
        }

        canvas.rect(x - 1, y - 4, 3, 2, Palette.bamboo[3]);
    }

    public static void rice(Canvas canvas, int frame, Theme theme)
    {
        Grounds.water(canvas, frame, theme.water);
        for (var i = 0; i < 16; i++)
        {
            // Four rows of four, with every second row set 6 pixels to the right. For i = 5 the
            // place before the noise is x = 12 + 6 - 3 = 15, y = 12 - 2 = 10. The noise depends on
            // i and not on the frame, so the plants keep still while the water moves.
            int x = (int)(i % 4 * 12 + i / 4 % 2 * 6 + 4 * Noise.at(103, i) - 3), y = (int)(i / 4 * 12 + 5 * Noise.at(103, i, 1) - 2);
            canvas.pattern(x, y,
                ["....a....a.", ".a..a.a.a..", "..a.ab.ab..", "a.ab.abab.a", ".aab.abb.ab", "..abbabbab.", ".a.abbabb..", "..aabbbbb..", "...cbbbc...", "...ccccc...", "....ddd...."],
                ('a', Palette.leaf[4]), ('b', Palette.leaf[3]), ('c', Palette.leaf[2]), ('d', theme.water[0]));
        }
    }

    public static void furrows(Canvas canvas)
    {
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                // A furrow repeats every 12 rows: 2 light, 5 middle and 5 dark ones, bent by the
                // noise. At y = 13 with noise 0.5 the shift is 1, at is 14 % 12 = 2, and the soil
                // gets shade 2.
                var at = (y + (int)(Noise.soft(104, x / 6.0, 0, 8, 1) * 3)) % 12;
                canvas.put(x, y, 0xFF000000 | Palette.loam[at < 2 ? 3 : at < 7 ? 2 : 1]);
            }
        }

        for (var i = 0; i < 12; i++)
        {
            // Plants stand 12 rows apart, the same step as the furrows. Change one and the other
            // has to follow, or the plants drift off their ridges.
            canvas.pattern(4 + i % 3 * 16, i / 3 * 12, ["a..a.", ".aba.", "abbba", "..b.."], ('a', Palette.leaf[4]), ('b', Palette.leaf[2]));
        }
    }

    /// <summary>A bamboo fence that runs left to right, or up and down.</summary>
    public static void fence(Canvas canvas, bool upright, Theme theme)
    {
        theme.ground(canvas, 0);
        if (upright)
        {
            canvas.rect(27, 0, 5, SIZE, theme.groundShade);
            // Canes are 18 high but only 12 apart, so each covers the lowest 6 rows of the one
            // behind it. The first starts at -8, above the tile, so that the fence comes in from
            // the upper edge without a gap.
            for (var y = -8; y < SIZE; y += 12)
            {
                cane(canvas, 21, y, 18);
            }

            return;
        }

        canvas.rect(0, 33, SIZE, 4, theme.groundShade);
        for (var x = 1; x < SIZE; x += 8)
        {
            cane(canvas, x, 8 + (int)(Noise.at(105, x) * 4), 26);
        }

        foreach (var y in new[] { 17, 27 })
        {
            canvas.rect(0, y, SIZE, 4, Palette.timber[1]);
            canvas.rect(0, y, SIZE, 1, Palette.bamboo[3]);
            canvas.rect(0, y + 1, SIZE, 2, Palette.bamboo[2]);
        }
    }

    private static void cane(Canvas canvas, int x, int y, int height)
    {
        canvas.rect(x, y, 6, height, Palette.timber[1]);
        canvas.rect(x + 1, y + 1, 1, height - 2, Palette.bamboo[3]);
        canvas.rect(x + 2, y + 1, 3, height - 2, Palette.bamboo[2]);
        canvas.rect(x + 1, y, 4, 2, Palette.sand[3]);
        canvas.rect(x + 1, y + height / 2, 4, 1, Palette.bamboo[1]);
    }

    public static void hedge(Canvas canvas, Theme theme)
    {
        theme.ground(canvas, 0);
        // The first clump of a row is centred at x = 4 or 10 and its dark rim reaches 10.5 pixels,
        // past the left edge; wrapping brings that piece in on the right, so that hedges join. The
        // setting is still on when the method returns.
        canvas.wrapsX = true;
        canvas.rect(0, 40, SIZE, 5, theme.groundShade);
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 4; i++)
            {
                double x = i * 12 + row % 2 * 6 + 4, y = 14 + row * 10;
                canvas.fill(Shape.circle(x, y, 10.5), Palette.leaf[0]);
                Foliage.clump(canvas, x, y, 9.5, 9, Palette.leaf, 106 + row * 4 + i);
            }
        }
    }

    /// <summary>A whitewashed wall with a coping of tiles, running left to right.</summary>
    public static void wall(Canvas canvas, Theme theme)
    {
        theme.ground(canvas, 0);
        canvas.rect(0, 14, SIZE, 30, Palette.sand[3]);
        canvas.rect(0, 14, SIZE, 4, Palette.sand[1]);
        canvas.rect(0, 36, SIZE, 8, Palette.limestone[3]);
        canvas.rect(0, 36, SIZE, 1, Palette.limestone[5]);
        canvas.rect(0, 43, SIZE, 1, Palette.stone[1]);
        canvas.rect(0, 44, SIZE, 3, theme.groundShade);
        canvas.fill(Shape.ring(24, 27, 5, 2), Palette.sand[1]);
        canvas.rect(23, 22, 2, 11, Palette.sand[1]);
        // The coping goes on after the wall, since it covers the top row of the shadow at y = 14.
        Roofs.tiles(canvas, Shape.box(0, 2, SIZE, 13), Palette.roof, 2);
        canvas.rect(0, 1, SIZE, 3, Palette.roof[1]);
        canvas.rect(0, 1, SIZE, 1, Palette.roof[4]);
    }

    public static void boulder(Canvas canvas, Theme theme)
    {
        theme.ground(canvas, 0);
        canvas.fill(Shape.ellipse(26, 36, 20, 8), theme.groundShade);
        Rocks.boulder(canvas, 24, 26, 18, 15, theme.rock, 107);
    }

    /// <summary>
    /// Parts of a waterfall down a cliff: 0 its spring and lip, 1 its end in a pool, 2 a stretch between them.
    /// 3 is running water and 4 foaming water, each filling a whole tile.
    /// </summary>
    public static void fall(Canvas canvas, int part, int frame, Theme theme)
    {
        // Shapes are joined here with and, so part 0 is a round spring plus the stream below it.
        // The boxes that start at -10 reach beyond the tile, so that no outline is drawn across
        // the edge where two parts meet.
        var stream = part switch
        {
            0 => Shape.ellipse(24, 17, 17, 11).and(Shape.box(8, 18, 32, 40)),
            1 => Shape.box(8, -10, 32, 42).and(Shape.ellipse(24, 31, 23, 13)),
            2 => Shape.box(8, -10, 32, 70),
            _ => Shape.box(-10, -10, 70, 70),
        };
        // Tells where the water drops instead of lying flat. Parts 3 and 4 have no such place:
        // their box lies wholly above the tile, so the test below fails for all their pixels.
        var falling = part switch { 0 => Shape.box(8, 22, 32, 40), 1 => Shape.box(8, -10, 32, 38), 2 => stream, _ => Shape.box(0, -20, 1, 1) };
        switch (part)
        {
            case 0:
                Borders.cliff(canvas, new Corners(3), new Corners(Corners.ALL), theme);
                break;
            case 1:
                Borders.cliff(canvas, new Corners(0), new Corners(3), theme);
                break;
            case 2:
                Borders.face(canvas, theme);
                break;
        }

        canvas.fill(stream.grow(1.2), theme.groundDark);
        canvas.paint(stream, (x, y) =>
        {
            // Taking 12 rows off per frame moves the pattern down: what is at y = 5 in frame 0 is
            // at y = 17 in frame 1.
            var run = y - frame * 12;
            double strand = Noise.soft(111, x / 3.0, run / 12.0, 16, 4), broad = Noise.soft(112, x / 8.0, run / 24.0, 6, 2);
            var shade = strand > 0.86 ? 4 : strand > 0.72 ? 3 : 2;
            if (falling.at(x + 0.5, y + 0.5) < 0)
            {
                // The first test that holds decides. Strand 0.5 and broad 0.7 give 0.92 and then
                // 1.2, hence shade 4; in flat water the same strand gives only 2.
                shade = strand + broad * 0.6 > 0.98 ? 5 : strand + broad > 0.9 ? 4 : strand > 0.36 ? 3 : 2;
            }
            else if (part < 2 && stream.at(x, y) > -2.4)
            {
                // Inside a shape the distance is negative, so this is a rim of 2.4 pixels round
                // the spring or the pool.
                shade = 5;
            }

            return theme.water[shade];
        });
        if (part == 0)
        {
            canvas.rect(9, 21, 30, 2, theme.water[5]);
        }

        if (part is 1 or 4)
        {
            foam(canvas, part == 1 ? 27 : 14, part == 1 ? 6 : 3, frame, theme);
        }
    }

    private static void foam(Canvas canvas, int top, int count, int frame, Theme theme)
    {
        for (var i = 0; i < count; i++)
        {
            // Spreads the puffs from 10 to 38, for three of them 10, 24 and 38, before they sway.
            // The count must be at least 2, as one puff would divide zero by zero. The sway
            // repeats after four frames, and i shifts it, so that neighbours don't move together.
            double x = 10 + 28.0 * i / (count - 1) + Math.Sin(frame * Math.PI / 2 + i), y = top + 2.5 * Math.Sin(i * 2.1 + frame * Math.PI / 2);
            canvas.fill(Shape.ellipse(x, y + 2, 6, 4), theme.water[4]);
            canvas.fill(Shape.ellipse(x, y, 5, 3.5), Palette.WHITE);
        }
    }

    /// <summary>Rocks that break the open sea.</summary>
    public static void reef(Canvas canvas, Theme theme)
    {
        Grounds.water(canvas, 0, theme.water);
        canvas.fill(Shape.ellipse(24, 32, 21, 9), theme.water[5]);
        canvas.fill(Shape.ellipse(24, 31, 18, 6), theme.water[3]);
        Rocks.boulder(canvas, 32, 27, 10, 9, Palette.limestone, 108);
        Rocks.boulder(canvas, 17, 22, 12, 14, Palette.limestone, 109);
    }

    /// <summary>Flowers of one colour in a stone kerb.</summary>
    public static void flowerbed(Canvas canvas, int part)
    {
        // The part has to be 0 to 3; any other throws an IndexOutOfRangeException before anything
        // is painted.
        var bloom = new[] { Palette.lotus, Palette.fire, Palette.purple, Palette.bamboo }[part];
        canvas.rect(0, 0, SIZE, SIZE, Palette.limestone[0]);
        canvas.rect(1, 1, SIZE - 2, SIZE - 2, Palette.limestone[4]);
        canvas.bevel(1, 1, SIZE - 2, SIZE - 2, Palette.limestone[5], Palette.limestone[2], 2);
        canvas.rect(6, 6, SIZE - 12, SIZE - 12, Palette.loam[0]);
        for (var i = 0; i < 16; i++)
        {
            Foliage.clump(canvas, 10 + i % 4 * 9.3, 12 + i / 4 * 8.5, 5.5, 5, Palette.leaf, 113 + i);
        }

        // Flowers have a loop of their own, after all the leaves, so that no later clump covers a
        // flower.
        for (var i = 0; i < 16; i++)
        {
            canvas.pattern(7 + i % 4 * 9 + i / 4 % 2 * 3, 7 + i / 4 * 9, [".aa.aa.", "aaabaaa", ".abcba.", "aaabaaa", ".aa.aa."],
                ('a', bloom[3]), ('b', bloom[2]), ('c', Palette.CREAM));
        }
    }
}
