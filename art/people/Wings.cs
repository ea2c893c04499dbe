/*
 * Paints pairs of wings, with a tier number choosing the style. draw serves PartSheet.wings for a
 * facing and a drawing, show paints an unturned pair, and both go through wing, which opens one
 * layer and runs the painter the tier picks. A painter knows a single right-hand wing and sends
 * its shapes through place, so turning, mirroring and shifting stay with the caller. Y grows
 * downward, and later shapes cover earlier ones.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>Wings in four tiers: paper on bamboo, a crane's, a butterfly's, a phoenix's. They beat in two drawings, raised and spread.</summary>
public static class Wings
{
    private const double ROOT_X = 6, ROOT_Y = -33;

    // One wing, to the right of whoever wears it; `place` takes each shape to where it is seen.
    private delegate void Half(Canvas canvas, Func<Shape, Shape> place, double tone);

    /// <summary>
    /// The index is the tier and must match the order in the table of painters, so a new tier needs
    /// an entry in both.
    /// </summary>
    public static readonly string[] names = ["paper", "crane", "butterfly", "phoenix"];

    private static readonly Half[] all = [paper, crane, butterfly, phoenix];

    public static Sheet draw(int tier) => PartSheet.wings((canvas, facing, drawing) =>
    {
        // The spread drawing turns a wing by 13 about its root. Facing left, the far wing is set
        // back another 26, so the pair stands at -26 and 0 when raised, -13 and 13 when spread.
        double fold = drawing == 0 ? 0 : 13;
        if (facing == Facing.Left)
        {
            wing(canvas, tier, shape => shape.turn(fold - 26, ROOT_X, ROOT_Y).move(1, -1), -0.8);
            wing(canvas, tier, shape => shape.turn(fold, ROOT_X, ROOT_Y).move(-1, 1), 0);
            return;
        }

        // Turning has to come before mirroring: the pivot is the right-hand root at x = 6, and a
        // mirrored wing has its root at -6.
        wing(canvas, tier, shape => shape.turn(fold, ROOT_X, ROOT_Y).mirror(0), 0);
        wing(canvas, tier, shape => shape.turn(fold, ROOT_X, ROOT_Y), 0);
    });

    /// <summary>A pair of wings from the front, without anyone between them.</summary>
    public static void show(Canvas canvas, int tier)
    {
        wing(canvas, tier, shape => shape.move(-5, 0).mirror(0), 0);
        wing(canvas, tier, shape => shape.move(-5, 0), 0);
    }

    private static void wing(Canvas canvas, int tier, Func<Shape, Shape> place, double tone) =>
        canvas.layer(front => all[tier](front, place, tone), Dyes.OUTLINE);

    private static void paper(Canvas canvas, Func<Shape, Shape> place, double tone)
    {
        canvas.body(place(Shape.polygon(6, -35, 18, -60, 44, -60, 37, -47, 43, -36, 31, -31, 33, -18, 19, -21, 8, -27)), Dyes.cream, 5, tone);
        canvas.fill(place(Shape.circle(26, -45, 5.6)), Dyes.scarlet[2]);
        canvas.fill(place(Shape.circle(25, -46, 2.4)), Dyes.scarlet[3]);
        // Each rib is a wide stroke under a narrower one set 0.6 higher, so that both shades show.
        foreach ((var x, var y) in new[] { (18.0, -60.0), (43, -59), (42, -36), (32, -19), (19, -21) })
        {
            canvas.glaze(place(Shape.stroke(2.4, 1.6, ROOT_X, ROOT_Y, x, y)), Palette.bamboo[1]);
            canvas.glaze(place(Shape.stroke(1, 0.8, ROOT_X, ROOT_Y - 0.6, x, y - 0.6)), Palette.bamboo[3]);
        }
    }

    private static void crane(Canvas canvas, Func<Shape, Shape> place, double tone)
    {
        // Counting down paints the longest feather last, on top. Feather 7 is turned 43.5 and 22.2
        // long, feather 0 is turned -44 and 53 long; the five longest get tips.
        for (var i = 7; i >= 0; i--)
        {
            feather(canvas, place, i * 12.5 - 44, 53 - i * 4.4, 9, Dyes.snow, tone, i < 5 ? Dyes.night : null);
        }

        for (var i = 5; i >= 0; i--)
        {
            feather(canvas, place, i * 16 - 44, 28 - i * 1.8, 8.5, Dyes.snow, tone + 0.4, null);
        }

        canvas.body(place(Shape.curve(8, 5, ROOT_X, ROOT_Y, 14, -45, 24, -54)), Dyes.snow, 4, tone + 0.4);
    }

    private static void phoenix(Canvas canvas, Func<Shape, Shape> place, double tone)
    {
        for (var i = 7; i >= 0; i--)
        {
            double turn = i * 16 - 62, length = 49 - i * 2.8;
            feather(canvas, place, turn, length, 9.5, i % 2 == 0 ? Dyes.amber : Dyes.scarlet, tone, Dyes.gold);
            // The spot is set on the unturned feather, 6 short of its end, then turned by the same
            // angle about the same root, which keeps it on the feather.
            canvas.glaze(place(Shape.ellipse(ROOT_X + length - 6, ROOT_Y, 3.2, 2.2).turn(turn, ROOT_X, ROOT_Y)), Dyes.scarlet[1]);
            canvas.glaze(place(Shape.ellipse(ROOT_X + length - 5.6, ROOT_Y, 1.8, 1.2).turn(turn, ROOT_X, ROOT_Y)), Dyes.jade[3]);
        }

        for (var i = 5; i >= 0; i--)
        {
            feather(canvas, place, i * 19 - 56, 27 - i * 1.4, 9, Dyes.scarlet, tone + 0.2, Dyes.amber);
        }

        for (var i = 3; i >= 0; i--)
        {
            feather(canvas, place, i * 24 - 50, 16, 8, Dyes.gold, tone + 0.3, null);
        }

        canvas.body(place(Shape.curve(8, 4, ROOT_X, ROOT_Y, 14, -48, 26, -60)), Dyes.gold, 4, tone + 0.4);
    }

    private static void feather(Canvas canvas, Func<Shape, Shape> place, double turn, double length, double width, Ramp ramp, double tone, Ramp? tip)
    {
        // Lies along the x axis and is kept unturned, because the tip is cut from it with an
        // upright box.
        var whole = Shape.blob(ROOT_X, ROOT_Y - width * 0.2, ROOT_X + length * 0.55, ROOT_Y - width * 0.5, ROOT_X + length, ROOT_Y - width * 0.1,
            ROOT_X + length * 0.8, ROOT_Y + width * 0.45, ROOT_X + length * 0.4, ROOT_Y + width * 0.5);
        var aimed = place(whole.turn(turn, ROOT_X, ROOT_Y));
        // A rim in the ramp's first shade parts overlapping feathers of one colour.
        canvas.fill(aimed.grow(0.9), ramp[0]);
        canvas.body(aimed, ramp, 3, tone);
        if (tip != null)
        {
            // The box may overshoot, since within trims it: a feather 50 long is tipped from x =
            // 47 to its end at 56.
            canvas.fill(place(whole.within(Shape.box(ROOT_X + length * 0.82, ROOT_Y - 20, length, 40)).turn(turn, ROOT_X, ROOT_Y)), tip[3]);
        }
    }

    private static void butterfly(Canvas canvas, Func<Shape, Shape> place, double tone)
    {
        var low = Shape.blob(6, -31, 20, -34, 34, -28, 33, -16, 27, -12, 25, -4, 19, -8, 10, -18);
        var high = Shape.blob(6, -34, 14, -52, 28, -68, 44, -70, 48, -58, 42, -42, 28, -32, 12, -30);
        // The lower lobe goes first so that the upper overlaps it. Shrinking the coloured panel by
        // 3.4 leaves the night body showing as a border.
        foreach ((var lobe, var ramp, var x, var y) in new[] { (low, Dyes.violet, 23.0, -22.0), (high, Dyes.azure, 33.0, -54.0) })
        {
            canvas.fill(place(lobe.grow(0.6)), Dyes.night[0]);
            canvas.body(place(lobe), Dyes.night, 4, tone);
            canvas.body(place(lobe.grow(-3.4)), ramp, 6, tone + 0.2);
            canvas.fill(place(Shape.ellipse(x, y, 5.4, 4.6)), Dyes.night[1]);
            canvas.fill(place(Shape.ellipse(x, y, 3.8, 3.2)), Dyes.gold[4]);
            canvas.fill(place(Shape.ellipse(x - 0.6, y - 0.6, 1.6, 1.4)), Palette.WHITE);
        }

        foreach ((var x, var y) in new[] { (26.0, -64.0), (45.0, -62.0), (43.0, -49.0), (30, -18), (26, -11) })
        {
            canvas.fill(place(Shape.circle(x, y, 1.5)), Palette.WHITE);
        }

        foreach ((var x, var y) in new[] { (26.0, -60.0), (40, -46), (26, -36) })
        {
            canvas.glaze(place(Shape.stroke(1.3, 0.9, 9, -35, x, y)), Dyes.night[1]);
        }
    }
}
