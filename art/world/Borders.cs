/*
 * Paints square border tiles pixel by pixel. `Corners.depth` tells how far a point lies inside the
 * marked terrain, with values above zero inside, and most methods compare a pixel with its
 * neighbours to find rims, shadows and faces. Neighbours may lie outside the tile, so `depth` is
 * also asked for such points. Plain ground is first painted on canvases of its own through
 * `ground` and then copied pixel by pixel. Rock faces share `rock`, while `steps` cuts its treads
 * over plain ground.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.World;

/// <summary>Tiles where two terrains meet: worn paths, shores and cliffs.</summary>
public static class Borders
{
    private const int SIZE = Grounds.SIZE;
    /// <summary>
    /// The height of the rock face in pixels. `cliff` looks just one tile up for the ground it
    /// hangs from, so a higher face would need to know about more tiles.
    /// </summary>
    private const int CLIFF = 48;

    /// <summary>A lower, trodden ground inside a higher one, whose edge throws a short shadow.</summary>
    public static void path(Canvas canvas, Corners corners, Theme theme)
    {
        Canvas around = ground(theme.ground, 0), inside = ground(theme.path, corners.sum % 3);
        bool covered(int x, int y) => corners.depth(x, y, 71, theme.wobble) > 0;
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                uint pixel;
                if (covered(x, y))
                {
                    // Shade falls where the higher ground lies two pixels above or one pixel up
                    // and to the left, so it shows along the northern and western edges of the
                    // path.
                    var shaded = !covered(x, y - 2) || !covered(x - 1, y - 1);
                    pixel = shaded ? 0xFF000000 | theme.pathShade : inside.get(x, y);
                }
                else
                {
                    // Where a pixel touches the path on both sides, the dark rim wins over the
                    // light one. Theme colours have no alpha, so the top byte is filled in before
                    // `put`.
                    var rim = covered(x, y + 1) || covered(x + 1, y);
                    var light = covered(x, y - 1) || covered(x - 1, y);
                    pixel = rim ? 0xFF000000 | theme.groundDark : light ? 0xFF000000 | theme.groundLight : around.get(x, y);
                }

                canvas.put(x, y, pixel);
            }
        }
    }

    /// <summary>A red carpet with a golden hem.</summary>
    public static void carpet(Canvas canvas, Corners corners, Theme theme)
    {
        theme.ground(canvas, 0);
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                // A wobble of 0 keeps the hem straight, unlike the worn edges elsewhere.
                var depth = corners.depth(x, y, 71, 0);
                // Two sets of slanting lines in blocks of two pixels, repeating every 12 pixels.
                // Adding 48, a multiple of six, keeps the difference positive without moving the
                // lines.
                var weave = (x / 2 + y / 2) % 6 == 0 || (x / 2 - y / 2 + 48) % 6 == 0;
                var colour = depth < 1.5 ? Palette.red[0] : depth < 5 ? Palette.bamboo[3] : depth < 6.5 ? Palette.bamboo[1] : weave ? Palette.red[1] : 0xA82B35;
                if (depth > 0)
                {
                    canvas.put(x, y, 0xFF000000 | colour);
                }
                else if (depth > -3)
                {
                    canvas.put(x, y, 0xFF000000 | theme.groundShade);
                }
            }
        }
    }

    /// <summary>Water under a low bank. Whatever moves between the frames keeps still along the tile's edges.</summary>
    public static void shore(Canvas canvas, Corners corners, Theme theme, int frame)
    {
        var around = ground(theme.ground, 0);
        var inside = new Canvas(SIZE, SIZE);
        Grounds.water(inside, frame, theme.water);
        double depth(int x, int y) => corners.depth(x, y, 81, theme.wobble);
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                canvas.put(x, y, shorePixel(x, y));
            }
        }

        uint shorePixel(int x, int y)
        {
            if (depth(x, y) <= 0)
            {
                var rim = depth(x, y + 1) > 0 || depth(x + 1, y) > 0 || depth(x - 1, y) > 0 || depth(x, y - 1) > 0;
                var lip = depth(x, y + 3) > 0 || depth(x + 2, y) > 0;
                return rim ? 0xFF000000 | theme.groundDark : lip ? 0xFF000000 | theme.groundLight : around.get(x, y);
            }

            // Counts how far up the nearest land is, stopping one past the bank. With a bank of 6
            // and the last land row at y = 10, row 12 gives 2 and is bank, row 16 gives 6 and is
            // its foot, and row 17 gives 7 and is open water.
            var drop = 1;
            while (drop <= theme.bank && depth(x, y - drop) > 0)
            {
                drop++;
            }

            if (drop <= theme.bank)
            {
                var grain = Noise.soft(83, x / 4.0, y / 8.0, 12, 6);
                var shade = drop <= 2 ? 0 : drop == theme.bank ? 1 : grain > 0.55 ? 3 : 2;
                return 0xFF000000 | theme.bankRamp[shade];
            }

            // The second depth is measured one bank higher, so the foam follows the foot of the
            // bank as well as the sides of the water.
            var away = Math.Min(depth(x, y), depth(x, y - theme.bank));
            // Frame 0 stays unmoved; the others push the foam outwards by 1.6 times `inwards`.
            var breath = Grounds.inwards(x, y) * (frame == 0 ? 0 : 1.6);
            var ripple = Noise.soft(84, x / 6.0, y / 6.0, 8, 8) * 2;
            if (away < 1.6 + breath)
            {
                return 0xFF000000 | theme.water[5];
            }

            if (away < 4.5 + ripple + breath)
            {
                return 0xFF000000 | theme.water[3];
            }

            // A second, broken line of foam appears only where the ripple is strong, that is where
            // its noise is above 0.55.
            return away > 8 + breath && away < 9.2 + breath && ripple > 1.1 ? 0xFF000000 | theme.water[3] : inside.get(x, y);
        }
    }

    /// <summary>
    /// High ground with a rock face of one tile's height hanging below its southern border.
    /// The face reaches into the tile underneath, which `above` tells about.
    /// </summary>
    public static void cliff(Canvas canvas, Corners own, Corners above, Theme theme)
    {
        Canvas top = ground(theme.ground, 0), bottom = ground(theme.ground, own.sum % 3);
        // Rows above the tile are read from the tile overhead, so y = -1 becomes its last row.
        // Seed and wobble must be equal in both calls, or the contour would jump at the seam.
        bool high(int x, int y) => (y < 0 ? above.depth(x, y + SIZE, 91, 3) : own.depth(x, y, 91, 3)) > 0;
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                canvas.put(x, y, cliffPixel(x, y));
            }
        }

        uint cliffPixel(int x, int y)
        {
            if (high(x, y))
            {
                var edge = !high(x, y - 1) || !high(x - 1, y) || !high(x + 1, y);
                var lip = !high(x, y + 2) || !high(x, y - 3) || !high(x - 3, y);
                return edge ? 0xFF000000 | theme.groundDark : lip ? 0xFF000000 | theme.groundLight : top.get(x, y);
            }

            // Pixels beside high ground count as its side before the search upwards begins;
            // otherwise they would be taken for a front face.
            if (high(x + 5, y) || high(x - 4, y))
            {
                // Say high ground starts at x = 20: column 19 gets shade 5, columns 16 to 18 get 4
                // and column 15 gets 1. If it ends at 20, columns 21 to 23 get 2 and column 24
                // gets 0.
                return 0xFF000000 | flank(x, y, high(x + 5, y) ? high(x + 1, y) ? 5 : high(x + 4, y) ? 4 : 1 : high(x - 3, y) ? 2 : 0, theme);
            }

            var drop = 1;
            while (drop <= CLIFF + 5 && !high(x, y - drop))
            {
                drop++;
            }

            if (drop <= CLIFF)
            {
                return 0xFF000000 | rock(x, y, drop, theme);
            }

            // Drops of 49 to 52 lie in the shadow at the foot. The other two tests throw a shadow
            // to the right of the high ground.
            var shadow = drop <= CLIFF + 4 || high(x - 7, y) || high(x - 9, y - 2);
            return shadow ? 0xFF000000 | theme.groundShade : bottom.get(x, y);
        }
    }

    /// <summary>Upright ribs of rock: light on their left, dark in the cracks, mossy under the lip.</summary>
    private static uint rock(int x, int y, int drop, Theme theme)
    {
        // The two weights add up to 1, so the mix stays in the range of the noise and the limit of
        // 0.3 below keeps its meaning.
        double rib(int at) => Noise.soft(93, at / 6.0, y / 24.0, 8, 2) * 0.65 + Noise.soft(94, at / 3.0, y / 12.0, 16, 4) * 0.35;
        double slope = rib(x + 1) - rib(x - 1), height = rib(x);
        // A surface that rises to the right faces left, towards the light.
        var shade = slope > 0.07 ? 4 : slope < -0.08 ? 2 : 3;
        if (height < 0.3)
        {
            shade = 1;
        }

        // The first four rows darken by two and the last twelve by one. A crack just under the lip
        // comes to 1 - 2 = -1, which is why the index is clamped at the end.
        shade -= drop <= 4 ? 2 : drop > CLIFF - 12 ? 1 : 0;
        if (drop > CLIFF - 2)
        {
            shade = 0;
        }

        var hang = 2 + 6 * Noise.soft(96, x / 4.0, 0, 12, 1);
        return drop < hang ? theme.groundDark : theme.rock[Math.Clamp(shade, 0, 5)];
    }

    /// <summary>Nothing but rock, for faces higher than one tile.</summary>
    public static void face(Canvas canvas, Theme theme)
    {
        for (var i = 0; i < SIZE * SIZE; i++)
        {
            // A fixed drop of half a tile is past the lip and its moss and above the dark foot, so
            // the tiles can be stacked without a visible joint.
            canvas.put(i % SIZE, i / SIZE, 0xFF000000 | rock(i % SIZE, i / SIZE, SIZE / 2, theme));
        }
    }

    /// <summary>The narrow sight of a rock face from its side.</summary>
    private static uint flank(int x, int y, int shade, Theme theme) =>
        theme.rock[Math.Max(0, Noise.soft(98, x / 4.0, y / 6.0, 12, 8) < 0.35 ? shade - 1 : shade)];

    /// <summary>Steps cut into a cliff, in two tiles: the upper starts under the lip, the lower ends at the foot.</summary>
    public static void steps(Canvas canvas, bool lower, Theme theme)
    {
        // The local variable hides the method of the same name, hence the class name in front.
        var ground = Borders.ground(theme.ground, 0);
        canvas.draw(ground, 0, 0);
        int first = lower ? 0 : 20, last = lower ? 26 : SIZE;
        for (var y = first; y < last; y++)
        {
            // The lower tile counts on from the upper, so a step may cross the seam. Of nine rows,
            // row 0 is the bright edge, 1 to 5 the tread, 6 and 7 the riser and 8 the crack.
            var at = (y + (lower ? SIZE : 0) - 20) % 9;
            for (var x = 0; x < SIZE; x++)
            {
                // `y - at` is the same throughout a step, so wear varies along a tread but not
                // down it.
                var wear = Noise.soft(97, x / 6.0, (y - at) / 9.0, 8, 99);
                var shade = at < 1 ? 5 : at < 6 ? wear > 0.6 ? 4 : 3 : at == 8 ? 0 : 1;
                canvas.put(x, y, 0xFF000000 | (theme.stairs ?? theme.rock)[shade]);
            }
        }

        if (lower)
        {
            canvas.rect(0, last, SIZE, 3, theme.groundShade);
        }
    }

    /// <summary>A wood too dense to enter, seen as one mass of tree tops.</summary>
    public static void thicket(Canvas canvas, Corners corners, Theme theme)
    {
        theme.ground(canvas, 0);
        var leaves = new Canvas(SIZE, SIZE) { wrapsX = true };
        leaves.rect(0, 0, SIZE, SIZE, Palette.leaf[0]);
        (int x, int y, int size)[] tops = [(32, 2, 12), (8, 8, 14), (45, 15, 11), (23, 20, 15), (3, 30, 11), (40, 33, 13), (18, 41, 12)];
        // Those of the tiles above and below reach in, each in front of what stands further up.
        foreach ((var x, var y, var size) in new[] { -SIZE, 0, SIZE }.SelectMany(down => tops.Select(top => (top.x, top.y + down, top.size))))
        {
            leaves.fill(Shape.ellipse(x + 1, y + 3, size + 1.5, size), Palette.leaf[0]);
            // The seed leaves out the vertical shift, so a crown cut by the tile's edge goes on as
            // the same crown in the next tile. `tops` must stay sorted by y for the overlap to
            // hold.
            Foliage.clump(leaves, x, y, size, size * 0.94, Palette.leaf, 133 + x, size > 12 ? 0 : -0.3);
        }

        bool covered(int x, int y) => corners.depth(x, y, 99, 9) > 0;
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                if (covered(x, y))
                {
                    var rim = !covered(x - 1, y) || !covered(x + 1, y) || !covered(x, y - 1) || !covered(x, y + 1);
                    // Five dark rows above the lower border give the mass some thickness.
                    canvas.put(x, y, rim || !covered(x, y + 5) ? 0xFF000000 | Palette.leaf[0] : leaves.get(x, y));
                }
                else if (covered(x, y - 6) || covered(x - 4, y - 3))
                {
                    canvas.put(x, y, 0xFF000000 | theme.groundShade);
                }
            }
        }
    }

    /// <summary>
    /// Returns a new canvas on every call, so callers can read its pixels while they write to their
    /// own.
    /// </summary>
    public static Canvas ground(Action<Canvas, int> material, int variant)
    {
        var canvas = new Canvas(SIZE, SIZE);
        material(canvas, variant);
        return canvas;
    }
}
