/*
 * Paints 48-pixel ground tiles, one public method for each material, straight onto the canvas it
 * is given. Most materials keep one order: mottle sets every pixel, scatter lays small marks over
 * it, and a test on the variant may add a larger motif, often through scatterInside. Slabs, bricks
 * and water set their pixels themselves. Tiles join because the noise near the rim is drawn from
 * seeds that leave the variant out; the variant enters only further in, by blending with inwards
 * or by cell. A change that lets the variant reach the rim shows as seams on the map.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>
/// Materials that cover a ground tile. Every variant of a material has the same pixels along its edges,
/// so that they join in any order; what differs lies inside.
/// </summary>
public static class Grounds
{
    /// <summary>
    /// The noise scales and repeat counts below are fitted to this size: 48 / 8 = 6 and 48 / 6 = 8
    /// in mottle, 48 / 12 = 4 and 48 / 4 = 12 in water, four blocks of 12 in bricks. Another size
    /// needs those numbers changed with it.
    /// </summary>
    public const int SIZE = 48;
    /// <summary>
    /// Width in pixels of the rim over which inwards climbs from 0 to 1, and so of the band where
    /// variants fade into their common edge.
    /// </summary>
    private const int EDGE = 7;

    public static void grass(Canvas canvas, int variant)
    {
        // This has to come first, since it overwrites every pixel of the tile.
        mottle(canvas, Palette.meadow, 2, 11, variant);
        string[][] tufts = [["..a..", "a.a.b", "ab.bb", ".abb."], ["a...", ".a.b", ".ab."], ["..b.", "b.a.", "bba."]];
        // The pick runs from 0 to 29. Its remainder by 3 chooses the tuft, and one pick in five
        // takes the darkest shade: pick 10 gives the second tuft in shade 0, pick 11 the third in
        // shade 1.
        scatter(canvas, 21, variant, 5, (x, y, pick) =>
            canvas.pattern(x, y, tufts[pick % 3], ('a', Palette.meadow[4]), ('b', Palette.meadow[pick % 5 == 0 ? 0 : 1])));
        // Remainders 0 to 2 have no case and stay plain grass. MapSketch.ground favours the three
        // lowest tile values in the same way, so motifs remain rare if values follow the variants.
        switch (variant % 8)
        {
            case 3:
                flowers(canvas, 31, 4, Palette.CREAM, Palette.bamboo[3]);
                break;
            case 4:
                tallGrass(canvas, Palette.meadow[4], Palette.meadow[1], Palette.leaf[2]);
                break;
            case 5:
                flowers(canvas, 37, 3, Palette.lotus[3], Palette.lotus[1]);
                flowers(canvas, 38, 2, Palette.WHITE, Palette.bamboo[3]);
                break;
            case 6:
                clover(canvas);
                break;
            case 7:
                stones(canvas, 43, 3, Palette.stone);
                break;
        }
    }

    public static void forestFloor(Canvas canvas, int variant)
    {
        mottle(canvas, Palette.thicket, 2, 12, variant);
        scatter(canvas, 22, variant, 5, (x, y, pick) =>
        {
            // A third of the marks are litter in brown, the rest tufts. Among the litter, even
            // picks take loam 2 and odd ones loam 3: pick 6 gives 2, pick 9 gives 3.
            if (pick % 3 == 0)
            {
                canvas.pattern(x, y, ["ab.", ".ba"], ('a', Palette.loam[pick % 2 + 2]), ('b', Palette.loam[1]));
            }
            else
            {
                canvas.pattern(x, y, ["..a..", "a.a.b", "ab.bb", ".bbb."], ('a', Palette.meadow[3]), ('b', Palette.leaf[1]));
            }
        });
        switch (variant % 8)
        {
            case 3:
                mushrooms(canvas);
                break;
            case 4:
                tallGrass(canvas, Palette.meadow[3], Palette.leaf[2], Palette.leaf[1]);
                break;
            case 5:
                flowers(canvas, 39, 4, Palette.purple[3], Palette.purple[1]);
                break;
            case 6:
                clover(canvas);
                break;
            case 7:
                stones(canvas, 44, 3, Palette.stone);
                break;
        }
    }

    public static void earth(Canvas canvas, int variant)
    {
        mottle(canvas, Palette.trail, 2, 13, variant);
        scatter(canvas, 23, variant, 4, (x, y, pick) =>
            canvas.pattern(x, y, pick % 3 == 0 ? [".aa.", "aabb", ".bb."] : ["ab", "bb"], ('a', Palette.sand[3]), ('b', Palette.loam[2])));
    }

    public static void sand(Canvas canvas, int variant)
    {
        // Starting at shade 3 mottles sand with its shades 3 and 4, which leaves shade 1 free to
        // stand out in the ripples that follow.
        mottle(canvas, Palette.sand, 3, 14, variant);
        scatter(canvas, 24, variant, 3, (x, y, pick) =>
            canvas.pattern(x, y, ["..aaaa...", "aa....aaa", "bb....bb."], ('a', Palette.sand[1]), ('b', Palette.sand[4])));
        switch (variant % 8)
        {
            case 3:
                // The starfish and the shell below have fixed places well within the tile, so they
                // need no noise and do not touch the common edge.
                canvas.pattern(18, 20, ["...a...", "..aba..", "aabbbaa", ".abbba.", "..bcb..", ".ab.ba.", ".a...a."],
                    ('a', Palette.red[4]), ('b', Palette.red[3]), ('c', Palette.red[2]));
                break;
            case 2:
                canvas.pattern(24, 16, [".aaa.", "abaca", "abaca", ".aca.", "..c.."], ('a', Palette.WHITE), ('b', Palette.lotus[3]), ('c', Palette.lotus[2]));
                break;
            case 5:
                stones(canvas, 45, 3, Palette.loam);
                break;
        }
    }

    public static void snow(Canvas canvas, int variant)
    {
        mottle(canvas, Palette.snow, 2, 15, variant);
        scatter(canvas, 25, variant, 3, (x, y, pick) =>
            canvas.pattern(x, y, ["..aaaa..", "aa....a."], ('a', pick % 2 == 0 ? Palette.snow[1] : Palette.WHITE)));
        switch (variant % 8)
        {
            case 3:
                scatterInside(33, 4, (x, y, _) =>
                    canvas.pattern(x, y, ["..a..", "a.a.a", ".aba.", "..b.."], ('a', Palette.loam[2]), ('b', Palette.loam[1])));
                break;
            case 5:
                stones(canvas, 46, 3, Palette.stone);
                break;
        }
    }

    public static void caveFloor(Canvas canvas, int variant)
    {
        mottle(canvas, Palette.cave, 2, 16, variant);
        // Even picks are lumps lit from above in shades 4, 3 and 0. Odd ones are thin cracks,
        // where a turns to the darkest shade and c does not occur in the pattern.
        scatter(canvas, 26, variant, 3, (x, y, pick) =>
            canvas.pattern(x, y, pick % 2 == 0 ? [".aab.", "aabbc", ".bcc."] : ["a....", ".aa..", "...ab"],
                ('a', Palette.cave[pick % 2 == 0 ? 4 : 0]), ('b', Palette.cave[3]), ('c', Palette.cave[0])));
        if (variant % 4 == 3)
        {
            scatterInside(34, 3, (x, y, _) => canvas.pattern(x, y, ["..a...", ".aab..", ".abb.a", "aabcab", ".bccb."],
                ('a', Palette.jade[4]), ('b', Palette.jade[3]), ('c', Palette.jade[1])));
        }
    }

    public static void marsh(Canvas canvas, int variant)
    {
        mottle(canvas, Palette.marsh, 1, 19, variant);
        scatter(canvas, 28, variant, 4, (x, y, pick) =>
        {
            // Picks 0, 4, 8 and so on to 28 become small pools, 8 of the 30 values; the others
            // become reeds.
            if (pick % 4 == 0)
            {
                canvas.pattern(x, y, [".aaaa.", "abbbba", ".aaaa."], ('a', Palette.marsh[0]), ('b', Palette.murk[3]));
            }
            else
            {
                canvas.pattern(x, y, ["..a..", "a.a.b", "ab.bb", ".bbb."], ('a', Palette.marsh[4]), ('b', Palette.marsh[0]));
            }
        });
        if (variant % 4 == 3)
        {
            tallGrass(canvas, Palette.leaf[4], Palette.marsh[3], Palette.marsh[0]);
        }
    }

    /// <summary>Cooled crust with embers in its cracks.</summary>
    public static void ash(Canvas canvas, int variant)
    {
        mottle(canvas, Palette.ash, 1, 20, variant);
        // The letter b sits at the bends and the end of the crack. It glows on picks divisible by
        // 4 and otherwise takes the same colour as a, which leaves a plain dark crack.
        scatter(canvas, 29, variant, 3, (x, y, pick) => canvas.pattern(x, y, [".aa....", "..aab..", "....baa", "......b"],
            ('a', Palette.ash[0]), ('b', pick % 4 == 0 ? Palette.fire[2] : Palette.ash[0])));
        if (variant % 4 == 3)
        {
            stones(canvas, 47, 4, Palette.ash);
        }
    }

    /// <summary>Trodden lighter rock, the way through caves.</summary>
    public static void gravel(Canvas canvas, int variant)
    {
        mottle(canvas, Palette.limestone, 2, 17, variant);
        scatter(canvas, 27, variant, 6, (x, y, pick) =>
            canvas.pattern(x, y, pick % 2 == 0 ? [".aa", "abb", ".bb"] : ["ab", "bb"], ('a', Palette.stone[3]), ('b', Palette.stone[1])));
    }

    /// <summary>Stone slabs of different sizes, set close.</summary>
    public static void slabs(Canvas canvas, int variant) =>
        paving(canvas, variant, Palette.slab, 18);

    /// <summary>Red fired bricks in a herringbone of pairs.</summary>
    public static void bricks(Canvas canvas, int variant)
    {
        // The first tone is listed twice, so about half the bricks get it and the other two tones
        // share the rest.
        uint[] tones = [0xB06A4A, 0xA45F45, 0xBE7750, 0xB06A4A];
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                // The tile is a board of 4 by 4 blocks, each holding two bricks of 6 by 12 pixels.
                // Blocks with an even sum stand their bricks upright, the others lay them flat. As
                // 4 is even, the alternation carries on into the next tile.
                int block = x / 12 + y / 12, inX = x % 12, inY = y % 12;
                var upright = block % 2 == 0;
                // Swapping the two axes lets one set of rules below serve both directions: across
                // runs over the pair of bricks, along runs down their length.
                int across = upright ? inX : inY, along = upright ? inY : inX;
                int brick = across / 6, at = across % 6;
                // Only the four middle blocks, pixels 12 to 35 each way, take the variant into
                // their seed. The twelve blocks round them keep their tones in every variant.
                var inside = x / 12 is 1 or 2 && y / 12 is 1 or 2;
                var tone = tones[(int)(Noise.at(inside ? 50 + variant : 50, x / 12 * 2 + brick, y / 12) * 4)];
                // The last pixel of a brick on either axis is the joint and the first is its lit
                // edge. The joint is tested first, so it wins where both meet, as at across 0 and
                // along 11.
                var colour = at == 5 || along == 11 ? Palette.timber[2] : at == 0 || along == 0 ? 0xC8694A : tone;
                canvas.put(x, y, 0xFF000000 | colour);
            }
        }
    }

    /// <summary>Clear water with slow swells; the second frame has them half a step on.</summary>
    public static void water(Canvas canvas, int frame, Ramp ramp)
    {
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                var swell = Noise.soft(61, x / 12.0, y / 4.0, 4, 12);
                // The seed changes with the frame but counts for nothing where inwards is 0, so
                // the rim stands still and any frame can lie beside any other.
                double moved = Noise.soft(62 + frame, x / 12.0, y / 4.0, 4, 12), inner = inwards(x, y);
                var value = swell + (moved - swell) * inner;
                canvas.put(x, y, 0xFF000000 | ramp[value < 0.3 ? 1 : 2]);
            }
        }

        (int x, int y)[] places = frame == 0 ? [(9, 12), (27, 21), (14, 34)] : [(12, 15), (24, 24), (17, 31)];
        for (var i = 0; i < places.Length; i++)
        {
            // The middle ripple is the wide one. Between the two frames the outer ripples shift by
            // 3 pixels right and down or up, and the middle one goes the other way.
            canvas.pattern(places[i].x, places[i].y, i == 1 ? ["..aaaaaa..", "aa......aa"] : [".aaaa.", "a....a"], ('a', ramp[3]));
        }
    }

    /// <summary>Two close shades mottled finely, so that no eye finds the tile's grid.</summary>
    private static void mottle(Canvas canvas, Ramp ramp, int shade, int seed, int variant)
    {
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                // Each column starts at its own height, which ends the fields in upright blades.
                var lift = y + 3 * Noise.at(seed, x, 9);
                // The last two arguments are the noise cells in one tile, 48 / 8 and 48 / 6, so
                // that the field closes on itself at the opposite edge. The lift depends on the
                // column alone, not on the variant, and so leaves the edges common.
                var common = Noise.soft(seed, x / 8.0, lift / 6.0, 6, 8);
                var own = Noise.soft(seed + 100 * (variant + 1), x / 8.0, lift / 6.0, 6, 8);
                // At the edge inwards is 0 and only the common field counts; from 7 pixels in only
                // the variant's own field does. With common 0.2, own 0.6 and inwards 0.5 the value
                // is 0.4, which is over 0.36 and takes the lighter shade.
                var value = common + (own - common) * inwards(x, y);
                canvas.put(x, y, 0xFF000000 | ramp[value < 0.36 ? shade : shade + 1]);
            }
        }
    }

    /// <summary>
    /// Sets nine stones, one in each 16-pixel cell, and gives each pixel to its nearest stone. The
    /// difference between the nearest and second nearest distance tells how close the pixel is to a
    /// joint.
    /// </summary>
    private static void paving(Canvas canvas, int variant, Ramp ramp, int seed)
    {
        const int cells = 3;
        const double size = SIZE / (double)cells;
        (double x, double y, int id) seat(int column, int row)
        {
            // Adding cells before the second remainder brings negative columns into range: -1
            // becomes 2. Seats beyond the tile thus repeat those of the opposite side, and the
            // slabs run on across the seam.
            int wrapX = (column % cells + cells) % cells, wrapY = (row % cells + cells) % cells;
            // The seat stays between a quarter and three quarters of its cell, so that no two
            // stones come close enough to leave a sliver.
            return ((column + 0.25 + 0.5 * Noise.at(seed, wrapX, wrapY)) * size, (row + 0.25 + 0.5 * Noise.at(seed + 1, wrapX, wrapY)) * size,
                wrapX + wrapY * cells);
        }

        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                double first = double.MaxValue, second = double.MaxValue;
                (double x, double y, int id) near = default, next = default;
                for (var row = (int)(y / size) - 2; row <= (int)(y / size) + 2; row++)
                {
                    for (var column = (int)(x / size) - 2; column <= (int)(x / size) + 2; column++)
                    {
                        var stone = seat(column, row);
                        // Mixing the longer axis distance with the straight one gives slabs that
                        // are nearly square with softened corners; the straight distance alone
                        // would make them irregular polygons. The 0.5 measures from the pixel's
                        // centre.
                        var gap = Math.Max(Math.Abs(stone.x - x - 0.5), Math.Abs(stone.y - y - 0.5)) * 0.6
                            + 0.4 * Math.Sqrt((stone.x - x - 0.5) * (stone.x - x - 0.5) + (stone.y - y - 0.5) * (stone.y - y - 0.5));
                        // The old nearest stone must move to second place before it is
                        // overwritten. With gaps 9, 5 and 7 in turn, first ends at 5 and second at
                        // 7.
                        if (gap < first)
                        {
                            (second, next) = (first, near);
                            (first, near) = (gap, stone);
                        }
                        else if (gap < second)
                        {
                            (second, next) = (gap, stone);
                        }
                    }
                }

                var joint = second - first;
                // A pixel whose neighbouring stone lies up or to the left is on the slab's upper
                // left rim, which catches the light.
                var lit = next.x - near.x + next.y - near.y < 0;
                // Number 4 is the middle cell, 1 + 1 * 3. Its tone alone follows the variant; the
                // outlines of all slabs stay the same.
                var inner = near.id == 4;
                var tone = Noise.at(seed + (inner ? variant * 13 : 0), near.id) < 0.45 ? 2 : 3;
                // From the joint inwards: under 1.2 the dark gap, under 2.6 the bevel, lit or
                // shaded, and beyond that the slab's own tone.
                var shade = joint < 1.2 ? 0 : joint < 2.6 ? lit ? 4 : 2 : tone;
                canvas.put(x, y, 0xFF000000 | ramp[shade]);
            }
        }
    }

    private static void flowers(Canvas canvas, int seed, int count, uint petal, uint heart) =>
        scatterInside(seed, count, (x, y, _) => canvas.pattern(x, y, [".pp.pp.", "ppphppp", ".phhhp.", "ppphppp", ".pp.pp.", "...s...", "..ss..."],
            ('p', petal), ('h', heart), ('s', Palette.leaf[2])));

    private static void tallGrass(Canvas canvas, uint light, uint middle, uint dark) =>
        scatterInside(40, 4, (x, y, _) => canvas.pattern(x, y,
            ["...a...a..", ".a.a..a...", ".a.ab.a..a", "a.aab.ab.a", "ab.ab.ab.a", "abbabbabba", ".abbabbabb", ".cbbcbbcbc", "..cccccccc"],
            ('a', light), ('b', middle), ('c', dark)));

    private static void clover(Canvas canvas) =>
        scatterInside(41, 7, (x, y, _) => canvas.pattern(x, y, [".aa.aa", "aabbab", ".bcbb.", ".aabb.", "..bb.."],
            ('a', Palette.meadow[3]), ('b', Palette.leaf[2]), ('c', Palette.leaf[1])));

    private static void mushrooms(Canvas canvas) =>
        scatterInside(42, 3, (x, y, _) => canvas.pattern(x, y, [".abb.", "abbcb", "bbbbb", "..w..", "..w.."],
            ('a', Palette.red[4]), ('b', Palette.red[2]), ('c', Palette.CREAM), ('w', Palette.CREAM)));

    private static void stones(Canvas canvas, int seed, int count, Ramp ramp) =>
        scatterInside(seed, count, (x, y, _) => canvas.pattern(x, y, ["..aaa..", ".aabbb.", "aabbbbc", "bbbbbcc", ".ccccd."],
            ('a', ramp[4]), ('b', ramp[3]), ('c', ramp[2]), ('d', ramp[1])));

    /// <summary>Small marks, evenly spread. Those at the edges are common to every variant and wrap round.</summary>
    private static void scatter(Canvas canvas, int seed, int variant, int across, Action<int, int, int> mark)
    {
        canvas.tiling();
        var cell = SIZE / (double)across;
        for (var i = 0; i < across * across; i++)
        {
            int column = i % across, row = i / across;
            // Cells along the border use the shared seed and the others one of the variant's own.
            // With 5 across that frees 9 of 25 cells, with 3 across just the middle one.
            var inside = column > 0 && row > 0 && column < across - 1 && row < across - 1;
            var use = inside ? seed + 100 * (variant + 1) : seed;
            // A quarter of the cells stay empty, which hides the regular grid.
            if (Noise.at(use, i, 4) < 0.75)
            {
                // The last argument of Noise.at keeps the draws apart: 4 decides on the mark, 1
                // and 2 place it, 3 picks its look. Thirty picks divide evenly by 2, 3 and 5, the
                // remainders that callers use most.
                mark((int)((column + 0.8 * Noise.at(use, i, 1)) * cell), (int)((row + 0.8 * Noise.at(use, i, 2)) * cell),
                    (int)(Noise.at(use, i, 3) * 30));
            }
        }
    }

    /// <summary>
    /// Places marks in a ring round (21, 21), each in its own sector of the circle. No variant
    /// enters, so one seed and count give the same places every time.
    /// </summary>
    private static void scatterInside(int seed, int count, Action<int, int, int> mark)
    {
        for (var i = 0; i < count; i++)
        {
            // The jitter uses up to 0.6 of a sector and leaves the rest as a gap to the next mark.
            // With a reach of 7 to 16, positions fall between 5 and 37 on both axes.
            double turn = (i + Noise.at(seed, i, 1) * 0.6) / count * Math.Tau, reach = 7 + 9 * Noise.at(seed, i, 2);
            mark((int)(21 + Math.Cos(turn) * reach), (int)(21 + Math.Sin(turn) * reach), i);
        }
    }

    /// <summary>0 along the tile's edges, 1 well inside.</summary>
    public static double inwards(int x, int y)
    {
        double near = Math.Min(Math.Min(x, SIZE - 1 - x), Math.Min(y, SIZE - 1 - y));
        // At x = 3 with y in the middle the result is 3 / 7, about 0.43; from pixel 7 to pixel 40
        // on both axes it is 1.
        return Math.Clamp(near / EDGE, 0, 1);
    }
}
