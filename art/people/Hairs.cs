/*
 * Draws hairstyles as outlined layers over a head. The table pairs a style with a dye, and draw
 * turns its entries into sheets. A style adds its own locks to the common cap through crown, which
 * cuts out the face and the strands and paints the shading, or it draws tails and knots as
 * separate pieces before or after that crown. The order of those layers decides what hides what,
 * so it differs between styles and sometimes between facings.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// Hair is laid over head and shoulders, so that seen from the front it leaves the face open and long hair falls
/// beside it. All of it but loose tips stays within the cap that hats cover.
/// </summary>
public static class Hairs
{
    /// <summary>
    /// The common signature lets the table hold any style; the dye is handed in, so one cut serves
    /// several entries.
    /// </summary>
    private delegate void Style(Canvas canvas, Facing facing, Ramp dye);

    /// <summary>
    /// Ids have gaps and are not positions in the table, which is why draw hands the id out with
    /// each sheet.
    /// </summary>
    private static readonly (int id, string name, Style style, Ramp dye)[] all =
    [
        (0, "straw", straw, Dyes.straw), (1, "chestnut-wild", wild, Dyes.chestnut), (2, "violet-long", longHair, Dyes.violet), (3, "copper-bob", bob, Dyes.copper),
        (4, "ink-topknot", topknot, Dyes.ink), (7, "ink-buns", buns, Dyes.ink), (8, "silver-spiky", straw, Dyes.silver), (10, "pink-twin-tails", twinTails, Dyes.pink),
        (12, "scarlet-wild", wild, Dyes.scarlet), (14, "chestnut-ponytail", ponytail, Dyes.chestnut), (16, "ink-ponytail", ponytail, Dyes.ink), (24, "copper-topknot", topknot, Dyes.copper),
        (26, "jade-bob", bob, Dyes.jade), (30, "straw-twin-tails", twinTails, Dyes.straw), (34, "ink-wild", wild, Dyes.ink), (36, "ink-long", longHair, Dyes.ink),
        (39, "azure-spiky", straw, Dyes.azure), (41, "copper-buns", buns, Dyes.copper),
    ];

    /// <summary>
    /// Styles run in parallel, so they must not write to shared state, but results keep the order
    /// of the table. The query is lazy: enumerating it a second time draws the sheets again.
    /// </summary>
    public static IEnumerable<(int id, string name, Sheet sheet)> draw() =>
        all.AsParallel().AsOrdered().Select(hair => (hair.id, hair.name, PartSheet.head((canvas, facing) => hair.style(canvas, facing, hair.dye))));

    /// <summary>Short hair of no special cut.</summary>
    public static void plain(Canvas canvas, Facing facing) => layer(canvas, front => crown(front, facing, Dyes.ink));

    /// <summary>
    /// Down and Up share one cap, and crown alone makes them differ.
    /// </summary>
    private static Shape cap(Facing facing) => facing == Facing.Left
        ? Shape.blob(-19, -61, -12, -73, 1, -77, 14, -73, 21, -61, 20, -48, 14, -41, 0, -40, -14, -44)
        : Shape.blob(-21, -58, -15, -71, 0, -77, 15, -71, 21, -58, 19, -45, 11, -40, -11, -40, -19, -45);

    /// <summary>The face that fringe and side locks leave open.</summary>
    private static Shape face(Facing facing) => facing == Facing.Left
        ? Shape.polygon(-30, -30, -30, -54, -20, -54, -17, -58, -13, -53, -8, -59, -4, -54, 0, -59, 3, -53, 4, -46, 7, -42, 7, -30)
        : Shape.polygon(-15, -30, -17, -44, -15.5, -53, -11, -59, -8, -54, -2, -60, 3, -54, 7, -59, 12, -54, 15.5, -54, 17, -44, 15, -30);

    /// <summary>Notches that part the lower edge into strands.</summary>
    private static Shape gaps(Facing facing, double hem)
    {
        // The hem is the lowest y of the hair, and lower hair gets deeper notches, from 3 to 8: a
        // hem at -40 gives 3, one at -34 gives 6, and from -30 downwards it stays at 8.
        double[] places = facing switch { Facing.Up => [-13, -5, 4, 12], Facing.Left => [12, 18], _ => [-18, 18] };
        var depth = Math.Clamp(3 + (hem + 40) * 0.5, 3, 8);
        // The wedge starts 2 below the hem, so that it cuts right through the edge instead of
        // leaving a hole above it.
        Shape gap(double x) => Shape.polygon(x - 2.2, hem + 2, x + 0.6, hem - depth, x + 2.2, hem + 2);
        // The first place seeds the union, so each facing needs at least one.
        return places.Skip(1).Aggregate(gap(places[0]), (sum, x) => sum.and(gap(x)));
    }

    /// <summary>
    /// Extra locks are joined to the cap before anything is cut or shaded, so they leave the face
    /// open too and show no seam. It adds no outline itself; callers run it inside a layer.
    /// </summary>
    public static void crown(Canvas canvas, Facing facing, Ramp dye, Shape? more = null)
    {
        var hair = more == null ? cap(facing) : cap(facing).and(more);
        // From behind the face is not cut out. The hem is taken from the whole hair, before the
        // face is removed.
        canvas.body((facing == Facing.Up ? hair : hair.minus(face(facing))).minus(gaps(facing, hair.bottom)), dye, 8, 0);
        // Moves the strokes on the crown forward in profile. Dye 1 draws the dark partings, dyes 3
        // and 4 the light.
        double x = facing == Facing.Left ? -4 : 0;
        canvas.glaze(Shape.curve(1.3, 1, x - 1, -76, x - 8, -69, x - 10, -59), dye[1], 0.8);
        canvas.glaze(Shape.curve(1.3, 1, x + 3, -76, x + 9, -69, x + 11, -60), dye[1], 0.8);
        canvas.glaze(Shape.curve(2.6, 1.4, x - 15, -65, x - 8, -69.5, x - 1, -70), dye[3]);
        canvas.glaze(Shape.curve(1.3, 0.8, x - 13, -66.5, x - 8, -70, x - 4, -70.5), dye[4]);
        canvas.glaze(Shape.curve(2, 1, x + 4, -69.5, x + 9, -67, x + 12, -63), dye[3]);
        if (facing == Facing.Left)
        {
            canvas.glaze(Shape.curve(1.3, 1, 9, -66, 13, -56, 11, -44), dye[1], 0.8);
            canvas.glaze(Shape.curve(1.3, 1, 14, -68, 18, -58, 17, -46), dye[1], 0.8);
            canvas.glaze(Shape.curve(1.6, 1, 6, -62, 8, -54, 8, -48), dye[3], 0.8);
        }

        if (facing == Facing.Up)
        {
            canvas.glaze(Shape.curve(1.3, 1, -8, -62, -10, -52, -8, -42), dye[1], 0.8);
            canvas.glaze(Shape.curve(1.3, 1, 7, -62, 10, -52, 8, -43), dye[1], 0.8);
            canvas.glaze(Shape.curve(1.3, 1, 0, -64, 1, -54, 0, -43), dye[1], 0.8);
        }
    }

    /// <summary>
    /// What is drawn in one call shares a layer; a piece that should stand apart, such as a ribbon,
    /// gets a call of its own.
    /// </summary>
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);

    public static void straw(Canvas canvas, Facing facing, Ramp dye) => layer(canvas, front =>
    {
        // The polygon closes through the inside of the cap, so just its outer points show as
        // spikes.
        var tips = facing == Facing.Left
            ? Shape.polygon(-14, -72, -10, -79, -2, -76, 6, -81, 9, -74, 20, -76, 18, -65, 26, -60, 19, -54, 23, -46, 14, -46, 0, -60)
            : Shape.polygon(-17, -68, -18, -77, -8, -75, -3, -81, 4, -76, 14, -79, 15, -70, 24, -67, 19, -56, 23, -47, 15, -48, 0, -58, -15, -48, -23, -47, -19, -56, -24, -65);
        crown(front, facing, dye, tips);
    });

    public static void wild(Canvas canvas, Facing facing, Ramp dye) => layer(canvas, front =>
    {
        // In profile the mane reaches down to -37, below the cap, so the notches become 3 + 3 *
        // 0.5 = 4.5 deep.
        var mane = facing == Facing.Left
            ? Shape.polygon(-17, -66, -20, -74, -10, -74, -5, -81, 3, -77, 14, -80, 16, -72, 27, -70, 22, -60, 29, -51, 21, -48, 23, -37, 12, -40, 0, -60)
            : Shape.polygon(-19, -63, -27, -71, -16, -73, -13, -80, -3, -77, 7, -81, 11, -75, 22, -77, 20, -66, 28, -60, 20, -53, 25, -41, 15, -42, 0, -60, -15, -42, -25, -41, -20, -53, -28, -57);
        crown(front, facing, dye, mane);
    });

    public static void longHair(Canvas canvas, Facing facing, Ramp dye)
    {
        layer(canvas, front =>
        {
            // From behind the hair is one curtain, in profile it falls behind the face, and from
            // the front it splits into two locks that leave the neck free.
            var fall = facing switch
            {
                Facing.Up => Shape.blob(-20, -60, 20, -60, 21, -36, 18, -18, 10, -15, 0, -18, -10, -15, -18, -18, -21, -36),
                Facing.Left => Shape.blob(6, -62, 21, -62, 22, -40, 22, -22, 14, -16, 8, -24, 7, -40),
                _ => Shape.blob(-21, -60, -15.5, -54, -15, -40, -14, -27, -17, -21, -21, -28, -22, -45)
                    .and(Shape.blob(21, -60, 15.5, -54, 15, -40, 14, -27, 17, -21, 21, -28, 22, -45)),
            };
            crown(front, facing, dye, fall);
            if (facing == Facing.Up)
            {
                front.glaze(Shape.curve(1.3, 1, -9, -44, -11, -30, -9, -18), dye[1], 0.8);
                front.glaze(Shape.curve(1.3, 1, 9, -44, 11, -30, 9, -18), dye[1], 0.8);
            }
        });
        // Laid on last, in its own layer, so that the hair does not cover it; flower itself skips
        // the view from behind.
        flower(canvas, facing, facing == Facing.Left ? 6 : 15, -66);
    }

    public static void bob(Canvas canvas, Facing facing, Ramp dye) => layer(canvas, front =>
    {
        var cut = facing switch
        {
            Facing.Up => Shape.blob(-21, -60, 21, -60, 24, -42, 18, -34, 0, -33, -18, -34, -24, -42),
            Facing.Left => Shape.blob(5, -62, 20, -62, 24, -46, 22, -36, 12, -33, 6, -39),
            _ => Shape.blob(-21, -60, -16, -54, -16, -42, -13, -36, -20, -34, -24, -42).and(Shape.blob(21, -60, 16, -54, 16, -42, 13, -36, 20, -34, 24, -42)),
        };
        crown(front, facing, dye, cut);
        double x = facing == Facing.Left ? 2 : 14;
        // The clip sits at the front, so it is left out from behind. It follows crown, which would
        // paint over it.
        if (facing != Facing.Up)
        {
            front.fill(Shape.stroke(2.6, 2.6, x, -64, x + 5, -60), Dyes.gold[4]);
        }
    });

    public static void topknot(Canvas canvas, Facing facing, Ramp dye)
    {
        double x = facing == Facing.Left ? 6 : 0;
        // The knot comes first, so that the crown hides its foot; the ribbon comes last and covers
        // the place where they meet.
        layer(canvas, front => front.body(Shape.blob(x - 7, -79, x, -84, x + 8, -80, x + 5, -74, x - 5, -74), dye, 5, 0.4));
        layer(canvas, front => crown(front, facing, dye));
        layer(canvas, front => front.body(Shape.box(x - 5, -77, 10, 4, 1.5), Dyes.scarlet, 2, 0.3));
    }

    public static void buns(Canvas canvas, Facing facing, Ramp dye)
    {
        // One bun stands for both in profile.
        double[] places = facing == Facing.Left ? [7] : [-15, 15];
        foreach (var x in places)
        {
            layer(canvas, front =>
            {
                front.body(Shape.circle(x, -74, 7.2), dye, 6, 0.2);
                front.glaze(Shape.ring(x, -74, 3.5, 1.2), dye[1], 0.8);
            });
        }

        layer(canvas, front => crown(front, facing, dye));
        // A second pass, because the ribbons must lie over the crown while the buns lie under it.
        // The factor draws them slightly inwards, from 15 to 14.1.
        foreach (var x in places)
        {
            layer(canvas, front => front.body(Shape.ellipse(x * 0.94, -69, 5, 2), Dyes.scarlet, 2, 0.4));
        }
    }

    public static void twinTails(Canvas canvas, Facing facing, Ramp dye)
    {
        // In profile the far tail is hidden, so there is one side, and its shape has fixed
        // coordinates instead of mirrored ones.
        double[] sides = facing == Facing.Left ? [1] : [-1, 1];
        foreach (var side in sides)
        {
            layer(canvas, front => front.body(facing == Facing.Left
                ? Shape.blob(14, -66, 23, -69, 30, -58, 29, -40, 23, -28, 19, -38, 19, -52)
                : Shape.blob(side * 18, -64, side * 25, -69, side * 31, -57, side * 30, -40, side * 25, -28, side * 21, -38, side * 22, -52), dye, 6, 0.2));
        }

        layer(canvas, front => crown(front, facing, dye));
        // The ties follow the crown, as they hold the hair on the outside of the head.
        foreach (var side in sides)
        {
            layer(canvas, front => front.body(Shape.circle(side * (facing == Facing.Left ? 16 : 20.5), -64, 3.6), Dyes.scarlet, 3, 0.5));
        }
    }

    public static void ponytail(Canvas canvas, Facing facing, Ramp dye)
    {
        var tail = facing switch
        {
            Facing.Up => Shape.blob(-5, -70, 5, -70, 9, -52, 7, -32, 0, -22, -6, -32, -8, -52),
            Facing.Left => Shape.blob(14, -74, 24, -75, 31, -64, 30, -46, 25, -32, 21, -44, 20, -58),
            _ => Shape.blob(12, -72, 21, -80, 29, -72, 28, -60, 23, -54, 20, -64),
        };
        // Seen from the front or side, the tail hangs behind the head and goes under the crown.
        if (facing != Facing.Up)
        {
            layer(canvas, front => front.body(tail, dye, 6, 0.1));
        }

        layer(canvas, front => crown(front, facing, dye));
        // Seen from behind, it hangs towards the viewer and goes over the crown.
        if (facing == Facing.Up)
        {
            layer(canvas, front => front.body(tail, dye, 6, 0.4));
        }

        (var x, var y) = facing switch { Facing.Up => (0.0, -70.0), Facing.Left => (16.0, -71.0), _ => (14.5, -71.0) };
        // The tie is painted after both orders, so it stays visible where tail and crown meet.
        layer(canvas, front => front.body(Shape.circle(x, y, 3.6), Dyes.gold, 3, 0.3));
    }

    private static void flower(Canvas canvas, Facing facing, double x, double y)
    {
        if (facing == Facing.Up)
        {
            return;
        }

        layer(canvas, front =>
        {
            front.body(Shape.star(x, y, 5.5, 3.2, 5), Dyes.pink, 3, 0.8);
            front.fill(Shape.circle(x, y, 1.5), Dyes.gold[4]);
        });
    }
}
