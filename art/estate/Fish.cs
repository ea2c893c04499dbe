/*
 * Draws ten fish out of shapes set down in code and registers them with a Gallery. Calling add
 * walks the table of names and drawers and hands the gallery one callback per fish; the shared
 * fields are read-only colours and that table, so no drawing depends on another. Drawers paint
 * from back to front: whatever needs its root hidden, such as a tail fin, comes before the body,
 * and marks, eye and mouth come after it. The helpers take positions in the drawer's own
 * coordinates, where x grows towards the tail and y grows downwards.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Estate;

/// <summary>What is pulled out of the pond, seen from the side and facing left.</summary>
public static class Fish
{
    /// <summary>
    /// The drawers don't read this size. They work around the origin set in add, so a new size also
    /// calls for a new origin there, and for another belly box in trunk, which spans x -36 to 36.
    /// </summary>
    public const int WIDTH = 36, HEIGHT = 24;

    /// <summary>
    /// A ramp runs from dark to light and is read by index: the helpers take 1 for lines and dark
    /// rays, 2 for the skin of a fin and 3 for its light rays. Out of order, the rays and scales
    /// would lose their contrast.
    /// </summary>
    private static readonly Ramp silver = new(0x2E2C44, 0x777D92, 0xA8AFBA, 0xDCE1E0, Palette.WHITE);
    private static readonly Ramp tilapia = new(0x1C3835, 0x468741, 0x7BB54A, 0xBFE070, Palette.CREAM);
    private static readonly Ramp mud = new(0x47282A, 0x683C30, 0x8F5A3A, 0xBA8350, 0xE6CD97);
    private static readonly Ramp snakehead = new(0x1C3835, 0x3D4A36, 0x5B6E41, 0x86975A, 0xF3E0B4);
    private static readonly Ramp koi = new(0x782A12, 0xCB3A35, 0xF2724A, 0xFFA63D, 0xFFE36B);
    private static readonly Ramp trout = new(0x1E2F5C, 0x2A5796, 0x3C86C8, 0x7ADBE5, 0xD3F7E6);
    private static readonly Ramp puffer = new(0x782A12, 0x8E4F22, 0xF8B848, 0xFFE36B, Palette.CREAM);
    private static readonly Ramp eel = new(Palette.PLUM, 0x5A3488, 0x965CC4, 0xD79FEC, Palette.WHITE);
    private static readonly Ramp gold = new(0x782A12, 0xCB8A31, 0xF8B848, 0xFFE36B, Palette.WHITE);
    private static readonly Ramp jade = new(0x1C3835, 0x1E6266, 0x34998A, 0x79D4AC, 0xD3F7E6);

    /// <summary>
    /// Pairs a name, which add puts into the picture's path, with its drawer. The number in front
    /// is plain text, so the order of the entries has no bearing on the paths.
    /// </summary>
    private static readonly (string name, Action<Canvas> draw)[] all =
    [
        ("00_silver_carp", carp), ("01_green_tilapia", greenTilapia), ("02_brown_catfish", catfish), ("03_snakehead", longSnakehead),
        ("04_orange_koi", orangeKoi), ("05_blue_trout", blueTrout), ("06_pufferfish", pufferfish), ("07_purple_eel", purpleEel),
        ("08_golden_spirit_carp", spiritCarp), ("09_ancient_dragon_fish", dragonFish),
    ];

    public static void add(Gallery gallery)
    {
        foreach ((var name, var draw) in all)
        {
            // The view moves 0,0 to the point 36,24, which lets a drawer use negative x for the
            // head and negative y for the back. The loop's draw is a new variable in each pass, so
            // a callback keeps its own drawer even when it runs after the loop.
            gallery.add($"estate/x2/fish/{name}__03_frame_3", WIDTH, HEIGHT, canvas => draw(canvas.view(36, 24, 1)));
        }
    }

    /// <summary>
    /// Gives fins, trunks and horns the same PLUM edge. Gills, eyes and lips go straight onto the
    /// canvas instead, as an edge would swallow such thin marks.
    /// </summary>
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>
    /// Four circles, each laid over the one before, so their order matters. At the default size the
    /// dark rim has radius 3.8 and the pupil 1.86, set half a unit to the left, the way the fish
    /// looks. The glint keeps its radius of 0.7 at any size.
    /// </summary>
    private static void eye(Canvas canvas, double x, double y, double size = 3)
    {
        canvas.fill(Shape.circle(x, y, size + 0.8), Palette.PLUM);
        canvas.fill(Shape.circle(x, y, size), Palette.WHITE);
        canvas.fill(Shape.circle(x - 0.5, y + 0.2, size * 0.62), Palette.PLUM);
        canvas.fill(Shape.circle(x - 1, y - 0.8, 0.7), Palette.WHITE);
    }

    /// <summary>A fin whose rays run from its root to its edge.</summary>
    private static void fin(Canvas canvas, Ramp ramp, double rootX, double rootY, params double[] outline) => layer(canvas, web =>
    {
        // The outline is read as x, y pairs, so it needs an even count of numbers.
        var skin = Shape.blob(outline);
        web.fill(skin, ramp[2]);
        // Steps from pair to pair. Five points give i = 0, 2, 4, 6, 8, and i % 4 then picks ramp
        // steps 1, 3, 1, 3, 1, so that dark and light rays alternate.
        for (var i = 0; i + 1 < outline.Length; i += 2)
        {
            web.fill(Shape.stroke(1.2, 1, rootX, rootY, outline[i], outline[i + 1]).within(skin), ramp[i % 4 == 0 ? 1 : 3]);
        }
    });

    /// <summary>
    /// Body, belly and scales share one layer and so one edge. The belly is cut to the skin shrunk
    /// by 1 and the scales to the skin shrunk by 2.5, which leaves a rim of the body's own shading
    /// around them.
    /// </summary>
    private static void trunk(Canvas canvas, Ramp ramp, Shape skin, uint belly, double bellyY, bool hasScales = true) => layer(canvas, body =>
    {
        body.body(skin, ramp, 8, 0.1);
        body.fill(Shape.box(-36, bellyY, 72, 30).within(skin.grow(-1)), belly);
        // With hasScales false the loop ends before its first pass.
        for (var i = 0; hasScales && i < 15; i++)
        {
            // Three rows of five, the middle row moved by half a step. For i = 7, which is column
            // 2 of row 1, x is -4 + 10 + 2.5 = 8.5 and y is -6 + 4.4 = -1.6.
            double x = -4 + i % 5 * 5 + i / 5 % 2 * 2.5, y = -6 + i / 5 * 4.4;
            // The box begins at the middle of the ring, so only the right half is left: an arc
            // that bulges towards the tail.
            body.fill(Shape.ring(x, y, 2.2, 1).within(Shape.box(x, y - 3, 4, 6)).within(skin.grow(-2.5)), ramp[1]);
        }
    });

    /// <summary>
    /// The middle point lies to the right of both ends, which bends the line towards the tail. It
    /// runs from y - tall to y + tall, so tall is half its height.
    /// </summary>
    private static void gill(Canvas canvas, Ramp ramp, double x, double y, double tall) =>
        canvas.fill(Shape.curve(1.4, 1.2, x - 1, y - tall, x + 2, y, x - 1.4, y + tall), ramp[1]);

    /// <summary>
    /// x, y is the front corner of the mouth. The middle point lies 1.4 lower, which makes a smile.
    /// </summary>
    private static void lips(Canvas canvas, double x, double y) => canvas.fill(Shape.curve(1.5, 1.3, x, y, x + 2.6, y + 1.4, x + 5, y + 0.4), Palette.PLUM);

    /// <summary>
    /// Tail and back fin go before the trunk, which covers their roots; the side fin goes after it,
    /// to lie on the flank. The other scaled fish keep this order.
    /// </summary>
    private static void carp(Canvas canvas)
    {
        fin(canvas, silver, 18, 0, 18, -2, 32, -12, 28, 0, 32, 11, 18, 3);
        fin(canvas, silver, 0, -7, -8, -9, -1, -18, 10, -15, 12, -7);
        trunk(canvas, silver, Shape.blob(-31, 1, -22, -8, -6, -12, 8, -9, 21, -2, 21, 3, 8, 9, -8, 11, -22, 8), Palette.WHITE, 5);
        fin(canvas, silver, -6, 6, -8, 5, 2, 7, 3, 14, -4, 12);
        gill(canvas, silver, -14, 0, 6.5);
        eye(canvas, -22, -2);
        lips(canvas, -31, 3);
    }

    private static void greenTilapia(Canvas canvas)
    {
        fin(canvas, tilapia, 18, 0, 16, -3, 29, -10, 27, 0, 29, 10, 16, 3);
        fin(canvas, tilapia, 0, -8, -15, -9, -12, -16, 2, -20, 16, -14, 13, -5);
        trunk(canvas, tilapia, Shape.blob(-28, 2, -20, -9, -5, -14, 8, -11, 19, -3, 19, 3, 8, 11, -6, 14, -19, 10), 0xF3E0B4, 8);
        foreach (var x in new[] { -6.0, 2, 10 })
        {
            // The top of a bar follows the back as it falls towards the tail: -11.2 at x = -6, but
            // -8 at x = 10. Nothing clips the bars, so these numbers alone hold them to the body.
            canvas.fill(Shape.curve(2.2, 1.6, x, -10 + x * 0.2, x + 1.6, -2, x, 5), 0x468741);
        }

        fin(canvas, tilapia, -7, 4, -9, 3, 1, 4, 3, 11, -5, 10);
        eye(canvas, -19, -2, 3.2);
        lips(canvas, -28, 4);
    }

    private static void catfish(Canvas canvas)
    {
        fin(canvas, mud, 20, 1, 18, -3, 32, -8, 33, 0, 31, 8, 18, 4);
        fin(canvas, mud, -4, -8, -7, -7, -3, -17, 5, -7);
        fin(canvas, mud, 8, 7, -2, 7, 6, 13, 20, 8, 20, 3);
        trunk(canvas, mud, Shape.blob(-31, 2, -26, -8, -12, -10, 4, -8, 22, -3, 22, 4, 4, 9, -14, 11, -28, 9), 0xE6CD97, 6, hasScales: false);
        foreach ((var x, var y) in new[] { (-4.0, -5.0), (4, -3), (11, -2), (0, 0) })
        {
            canvas.fill(Shape.ellipse(x, y, 2, 1.4), mud[1]);
        }

        eye(canvas, -21, -4, 2.6);
        canvas.fill(Shape.curve(1.6, 1.6, -31, 3, -25, 5, -18, 3), Palette.PLUM);
        foreach ((var x, var y) in new[] { (-33.0, -8.0), (-34, 10), (-22, 16) })
        {
            // A whisker bows, because its middle point lies 1 left of and 1.5 below the true
            // middle between root and tip. For the tip -33, -8 that is -31.5, -1. The decimals in
            // the first pair make x and y doubles; whole numbers would cut -31.5 to -31.
            canvas.fill(Shape.curve(2, 1.2, -28, 3, (x - 30) / 2, (y + 6) / 2, x, y), 0xBA8350);
        }
    }

    private static void longSnakehead(Canvas canvas)
    {
        fin(canvas, snakehead, 24, 0, 22, -2, 31, -8, 34, 0, 31, 8, 22, 3);
        fin(canvas, snakehead, 5, -5, -12, -6, -8, -13, 8, -13, 24, -9, 23, -3);
        fin(canvas, snakehead, 8, 6, -2, 6, 4, 12, 18, 11, 23, 3);
        trunk(canvas, snakehead, Shape.blob(-34, 1, -28, -6, -14, -9, 2, -7, 26, -3, 26, 3, 2, 8, -16, 8, -29, 6), 0xF3E0B4, 4, hasScales: false);
        for (var i = 0; i < 5; i++)
        {
            // Upper corners advance by 8 and lower ones by 7.6, so the bands lean more towards the
            // tail: at i = 4 the lower edge has fallen 1.6 behind.
            canvas.fill(Shape.blob(-10 + i * 8, -7, -5 + i * 8, -6, -5 + i * 7.6, 2, -9 + i * 7.6, 0), 0x3D4A36);
        }

        gill(canvas, snakehead, -16, 0, 5.5);
        eye(canvas, -25, -3, 2.6);
        canvas.fill(Shape.curve(1.5, 1.5, -34, 2, -27, 3, -21, 2), Palette.PLUM);
    }

    private static void orangeKoi(Canvas canvas)
    {
        fin(canvas, koi, 16, 0, 16, -2, 26, -15, 33, -11, 27, 0, 33, 10, 24, 14, 16, 3);
        fin(canvas, koi, 0, -7, -9, -9, -3, -19, 8, -15, 11, -7);
        var skin = Shape.blob(-30, 1, -21, -9, -6, -12, 8, -9, 20, -2, 20, 3, 8, 9, -8, 12, -21, 9);
        trunk(canvas, koi, skin, Palette.CREAM, 6);
        // Laid over the finished trunk, scales included, and cut one unit inside the same skin, so
        // that the patches leave the body's edge whole.
        canvas.fill(Shape.blob(-8, -9, 2, -12, 4, -2, -4, 1).and(Shape.ellipse(13, -1, 4.4, 4)).within(skin.grow(-1)), Palette.WHITE);
        fin(canvas, koi, -7, 5, -9, 4, 2, 6, 5, 16, -4, 13);
        gill(canvas, koi, -14, 0, 6.5);
        eye(canvas, -21, -2);
        lips(canvas, -30, 3);
        canvas.fill(Shape.curve(1.4, 1, -27, 5, -29, 9, -32, 10), koi[1]);
    }

    private static void blueTrout(Canvas canvas)
    {
        fin(canvas, trout, 20, 0, 18, -2, 32, -11, 28, 0, 32, 10, 18, 3);
        fin(canvas, trout, 0, -6, -6, -7, -3, -16, 7, -12, 9, -6);
        fin(canvas, trout, 14, -4, 13, -5, 18, -9, 19, -3);
        var skin = Shape.blob(-33, 2, -24, -6, -8, -9, 6, -7, 22, -2, 22, 3, 6, 8, -10, 9, -25, 7);
        trunk(canvas, trout, skin, Palette.WHITE, 5, hasScales: false);
        canvas.fill(Shape.curve(3.4, 2.4, -17, 1, 0, 2, 20, 1).within(skin), 0xEA809F);
        for (var i = 0; i < 8; i++)
        {
            // Odd spots sit 2.4 lower, which makes a zigzag, and the first four are raised by 1
            // where the back is higher. So i = 0 lands at -12, -5 and i = 4 at 4.4, -4.
            canvas.fill(Shape.circle(-12 + i * 4.1, -4 + i % 2 * 2.4 - (i < 4 ? 1 : 0), 1.1), 0x1E2F5C);
        }

        fin(canvas, trout, -8, 6, -9, 5, 0, 6, 1, 12, -5, 11);
        gill(canvas, trout, -17, 0, 5);
        eye(canvas, -24, -1.4, 2.8);
        lips(canvas, -33, 3.6);
    }

    private static void pufferfish(Canvas canvas)
    {
        for (var i = 0; i < 15; i++)
        {
            // Fifteen spines, 24 degrees apart, go once round the body. The angle is counted in
            // degrees and turned into radians for Cos and Sin.
            double turn = i * 24 + 6, x = Math.Cos(turn * Math.PI / 180), y = Math.Sin(turn * Math.PI / 180);
            // The base lies 17 from the middle and spreads 2.6 to either side. The ball, 19 by 18,
            // is drawn later and hides it. Tips reach 21.5 up and down, short of the 24 between
            // origin and edge.
            layer(canvas, spine => spine.fill(Shape.polygon(-3 + x * 17 - y * 2.6, y * 17 + x * 2.6, -3 + x * 22.5, y * 21.5, -3 + x * 17 + y * 2.6, y * 17 - x * 2.6), Palette.CREAM));
        }

        fin(canvas, puffer, 15, 0, 14, -3, 26, -9, 28, 0, 26, 8, 14, 3);
        var ball = Shape.ellipse(-3, 0, 19, 18);
        layer(canvas, body =>
        {
            body.body(ball, puffer, 9, 0.4);
            body.fill(Shape.ellipse(-5, 12, 19, 10).within(ball.grow(-1)), Palette.WHITE);
            foreach ((var x, var y, var size) in new[] { (2.0, -11.0, 3.0), (9, -5, 2.6), (-6, -13, 2), (10, 2, 1.8) })
            {
                body.fill(Shape.circle(x, y, size).within(ball), puffer[1]);
            }
        });
        fin(canvas, puffer, 4, 3, 3, 1, 12, -1, 13, 7, 5, 7);
        eye(canvas, -14, -4, 4);
        eye(canvas, -1, -4, 4);
        canvas.fill(Shape.ellipse(-9, 5, 3.4, 2.6), Palette.PLUM);
        canvas.fill(Shape.ellipse(-9, 4.8, 1.7, 1), 0xEA809F);
        canvas.fill(Shape.ellipse(-18, 2.4, 2, 1.2).and(Shape.ellipse(3, 2.4, 2, 1.2)), 0xF2724A);
    }

    private static void purpleEel(Canvas canvas)
    {
        // Frill and body both follow this line, so a change here bends them together.
        double[] spine = [-26, -7, -17, -1, -8, 8, 4, 6, 8, -5, 18, -9, 26, 1, 33, 4];
        // The circle takes the frill away around the head.
        layer(canvas, frill => frill.fill(Shape.curve(13, 5, spine).minus(Shape.circle(-27, -8, 9)), 0xD79FEC));
        layer(canvas, body =>
        {
            var skin = Shape.curve(10, 3, spine).melt(Shape.ellipse(-26, -7, 8, 7), 4);
            body.body(skin, eel, 4.5, 0.2);
            for (var i = 0; i < 7; i++)
            {
                double t = -15 + i * 7;
                // The sine roughly follows the bends of the spine: at i = 1 the spot is at -8,
                // 7.3, beside the spine's point -8, 8. Clipping trims a spot that strays off the
                // body.
                body.fill(Shape.circle(t, Math.Sin(i * 1.1) * 6 + 2, 1.4).within(skin), 0xFFE36B);
            }
        });
        eye(canvas, -26.5, -8.5, 2.8);
        canvas.fill(Shape.curve(1.4, 1.2, -33, -5, -28, -4, -23, -5), Palette.PLUM);
    }

    private static void spiritCarp(Canvas canvas)
    {
        fin(canvas, gold, 14, 0, 14, -2, 22, -17, 31, -18, 28, -6, 31, 2, 31, 14, 22, 17, 14, 3);
        fin(canvas, gold, -2, -8, -12, -9, -9, -18, 0, -21, 12, -15, 11, -6);
        trunk(canvas, gold, Shape.blob(-28, 1, -20, -9, -5, -12, 8, -9, 18, -2, 18, 3, 8, 9, -8, 12, -20, 9), Palette.CREAM, 6);
        fin(canvas, gold, -8, 5, -10, 4, 1, 6, 6, 17, -5, 14);
        gill(canvas, gold, -13, 0, 6.5);
        eye(canvas, -20, -2);
        lips(canvas, -28, 3);
        canvas.fill(Shape.curve(1.6, 1, -26, 5, -30, 9, -33, 8), gold[1]);
        // The sparkles come last and stand around the fish, partly on bare ground, so they are not
        // clipped.
        foreach ((var x, var y, var size) in new[] { (-28.0, -15.0, 5.0), (26, -1, 4), (-17, 18, 4) })
        {
            canvas.fill(Shape.star(x, y, size, size * 0.28, 4), Palette.WHITE);
        }
    }

    private static void dragonFish(Canvas canvas)
    {
        fin(canvas, koi, 20, 0, 18, -3, 27, -17, 34, -14, 29, -4, 35, 3, 29, 8, 31, 16, 20, 10, 16, 4);
        fin(canvas, koi, 0, -7, -12, -8, -9, -15, -4, -13, -1, -20, 5, -14, 11, -17, 13, -8);
        var skin = Shape.blob(-27, 4, -22, -7, -9, -11, 6, -9, 21, -3, 21, 4, 6, 10, -9, 12, -20, 11);
        trunk(canvas, jade, skin, 0xFFE36B, 7);
        fin(canvas, koi, -5, 5, -8, 4, 3, 5, 9, 13, 2, 17, -3, 12);
        // Horns, mane and head follow one another over the finished trunk, so that the mane covers
        // the join of neck and body and the skull covers the roots of both.
        layer(canvas, horn => horn.fill(Shape.curve(3.6, 1.4, -18, -8, -13, -15, -6, -17).and(Shape.curve(3, 1.2, -14, -13, -14, -18, -11, -21)), 0xF8B848));
        layer(canvas, mane => mane.body(Shape.polygon(-13, -12, -6, -9, -9, -4, -3, 0, -9, 3, -5, 9, -13, 9), koi, 4, 0.3));
        layer(canvas, head =>
        {
            var skull = Shape.blob(-34, 3, -32, -2, -25, -3, -21, -9, -12, -9, -9, 0, -13, 8, -24, 9, -33, 8);
            head.body(skull, jade, 7, 0.5);
            head.fill(Shape.curve(1.5, 1.5, -33, 5, -26, 6, -19, 3.4), Palette.PLUM);
        });
        eye(canvas, -17.5, -3.5, 3);
        canvas.fill(Shape.stroke(2.2, 1.6, -22, -5.4, -14, -8.4), Palette.PLUM);
        canvas.fill(Shape.circle(-31, 1, 1.1), Palette.PLUM);
        canvas.fill(Shape.curve(2, 1.4, -30, 8, -33, 13, -30, 18).and(Shape.curve(2, 1.4, -24, 9, -24, 15, -19, 18)), 0xF8B848);
    }
}
