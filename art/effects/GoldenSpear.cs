/*
 * Paints one frame of one spear skill on the caller's canvas, where kind picks the weapon's form
 * and the trails, and frame sets the offset and power. The draw method lays down a glow and calls
 * behind, builds the weapon on a scratch canvas, copies it over pixel by pixel through a noise
 * test, then calls before and scatters sparks. Inside weapon, shapes use coordinates local to the
 * spear through the canvas view, which has to be back at (0, 0, 1) on every way out.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>
/// The spearman's golden spear, lying level with its point to the right. It appears, draws back, gathers speed, thrusts
/// home, slows and fades; what flies with it tells one skill from another.
/// </summary>
public static class GoldenSpear
{
    /// <summary>
    /// Kinds run from 0 to 11 and frames from 0 to 5. The reach and power tables need one entry per
    /// frame, and a frame outside them throws.
    /// </summary>
    public const int KINDS = 12, FRAMES = 6;

    /// <summary>
    /// Serves as both the x and the y of the centre, though several trails also hold fixed
    /// positions that would not follow a change here.
    /// </summary>
    private const double MIDDLE = 96;

    private static readonly Ramp gold = new(Palette.RIM_COPPER, Palette.brass[1], Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4], Palette.CREAM);
    private static readonly Ramp lacquer = new(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.red[3], Palette.BUBBLE);
    /// <summary>
    /// Sideways shift per frame: furthest back at frame 1, furthest forward at frame 3, where power
    /// also peaks at 1.
    /// </summary>
    private static readonly int[] reach = [-8, -18, -5, 5, 2, -1];

    public static void draw(Canvas canvas, int kind, int frame)
    {
        double x = reach[frame], power = new[] { 0.2, 0.35, 0.7, 1, 0.6, 0.25 }[frame];
        Shine.light(canvas, MIDDLE + x, MIDDLE, 92, 26 + 10 * power, Palette.fire[3], 0.3 + 0.3 * power);
        behind(canvas, kind, frame, x, power);
        // The weapon gets its own canvas so that the grain can eat into it alone, leaving the glow
        // and the trails behind it whole.
        var spear = new Canvas(canvas.width, canvas.height);
        if (kind == 1)
        {
            // The lead passes from spear to spear with the frame: at frame 3 the top one stands at
            // x and the other two 12 behind it.
            var lead = frame % 3;
            for (var i = 0; i < 3; i++)
            {
                weapon(spear, kind, x - 12 + (i == lead ? 12 : 0), MIDDLE - 26 + 26 * i, 0.8);
            }
        }
        else
        {
            weapon(spear, kind, x, MIDDLE, 1);
        }

        for (var py = 0; py < canvas.height; py++)
        {
            for (var px = 0; px < canvas.width; px++)
            {
                var pixel = spear.get(px, py);
                // At frame 0 the threshold climbs from 0.25 at the left to nearly 1 at the right,
                // so the point shows up more solid than the butt. Frame 5 uses 0.5 throughout, and
                // 1.1 passes any grain up to 1.
                double grain = Noise.soft(221, px / 4.0, py / 3.0, 64, 64), kept = frame switch { 0 => 0.25 + 0.75 * px / canvas.width, 5 => 0.5, _ => 1.1 };
                // A zero top byte marks a pixel the weapon did not touch. The mask below drops
                // that byte, so the strength comes from the frame and not from the pixel.
                if (pixel >> 24 != 0 && grain < kept)
                {
                    canvas.dot(px, py, pixel & 0xFFFFFF, frame is 0 or 5 ? 0.8 : 1);
                }
            }
        }

        before(canvas, kind, frame, x, power);
        for (var i = 0; i < 12; i++)
        {
            // Sparks drift right by 0.13 of the 168 span each frame and wrap round: a start of 0.9
            // gives 0.03 at frame 1, or x 19. Their height is drawn anew each frame.
            double at = (Noise.at(222, i) + frame * 0.13) % 1, size = (frame is 0 or 5 ? 5.5 : 4) * (0.5 + Noise.at(223, i));
            canvas.fill(Shape.star(14 + 168 * at, MIDDLE + (Noise.at(224, i, frame) - 0.5) * (30 + 34 * power), size, size * 0.28, 4), gold[i % 2 == 0 ? 4 : 5]);
        }
    }

    private static void part(Canvas canvas, Shape shape, Ramp ramp, double depth, double tone = 0.2) =>
        canvas.layer(front => front.body(shape, ramp, depth, tone), Palette.RIM_DEEP);

    private static void weapon(Canvas canvas, int kind, double x, double y, double size)
    {
        // Puts local (0, 0) at the given place, with the shaft along y 0 and the point towards
        // positive x. The two early returns below rely on broadBlade and dragonHead to reset the
        // view themselves.
        canvas.view(MIDDLE + x, y, size);
        if (kind == 8)
        {
            broadBlade(canvas);
            return;
        }

        part(canvas, Shape.stroke(6, 6, -78, 0, 34, 0), lacquer, 3);
        part(canvas, Shape.polygon(-84, 0, -76, -6, -68, 0, -76, 6), gold, 3, 0.4);
        foreach (var band in new[] { -52.0, -20, 12 })
        {
            part(canvas, Shape.box(band, -4.5, 7, 9, 2), gold, 2, 0.4);
        }

        // The dragon keeps the shaft, butt and bands drawn so far, and replaces the tassel, collar
        // and leaf blade.
        if (kind == 11)
        {
            dragonHead(canvas);
            return;
        }
        // Tassel, streaming back.
        for (var i = -1; i <= 1; i++)
        {
            part(canvas, Shape.curve(7, 1.4, 30, i * 2, 16, 7 + i * 6, 0, 8 + i * 9), lacquer, 3, 0.3);
        }

        if (kind is 2 or 4 or 5)
        {
            part(canvas, Shape.curve(3, 8, 32, 3, 40, 18, 56, 20).and(Shape.polygon(50, 14, 68, 22, 50, 26)), gold, 4, 0.2);
        }

        if (kind is 3 or 7 or 10)
        {
            foreach (var side in new[] { -1, 1 })
            {
                // Mirrored wings; the upper one, side -1, gets tone 0.6 and the lower one 0.
                part(canvas, Shape.blob(32, side * 3, 36, side * 14, 50, side * 20, 46, side * 9, 42, side * 4), gold, 4, 0.3 - 0.3 * side);
            }
        }

        canvas.layer(blade =>
        {
            var leaf = Shape.blob(34, -4, 46, -12, 62, -9, 88, 0, 62, 9, 46, 12, 34, 4);
            blade.body(leaf, gold, 7, 0.7);
            // Shades the half below the centre line; the white ridge must come after it to cover
            // the join.
            blade.glaze(Shape.polygon(38, 0, 86, 0, 60, 9, 46, 12, 36, 5).within(leaf), gold[2]);
            blade.glaze(Shape.stroke(2, 1, 40, 0, 82, 0), Palette.WHITE);
        }, Palette.RIM_DEEP);
        part(canvas, Shape.box(28, -6.5, 9, 13, 3), gold, 3, 0.5);
        part(canvas, Shape.circle(32.5, 0, 3.4), Palette.jade, 3, 0.8);
        canvas.view(0, 0, 1);
    }

    /// <summary>A short shaft behind a blade as broad as a spade.</summary>
    private static void broadBlade(Canvas canvas)
    {
        part(canvas, Shape.stroke(8, 8, -40, 0, 24, 0), lacquer, 3);
        part(canvas, Shape.circle(-44, 0, 7), gold, 5, 0.3);
        part(canvas, Shape.box(-24, -5.5, 8, 11, 2), gold, 2, 0.4);
        part(canvas, Shape.blob(14, 0, 20, -16, 24, -27, 31, -16, 34, 0, 31, 16, 24, 27, 20, 16), gold, 5, 0);
        canvas.layer(blade =>
        {
            var spade = Shape.polygon(30, -10, 36, -21, 46, -23, 66, -13, 89, 0, 66, 13, 46, 23, 36, 21, 30, 10);
            blade.body(spade, gold, 8, 0.7);
            blade.glaze(Shape.polygon(32, 0, 88, 0, 66, 13, 46, 23, 36, 21, 30, 10).within(spade), gold[2]);
            // The spade minus itself shrunk by 2.4 is an edge strip, and the box, which ends at y
            // 0, keeps only its upper half.
            blade.glaze(spade.minus(spade.grow(-2.4)).within(Shape.box(30, -30, 60, 30)), Palette.WHITE);
            blade.glaze(Shape.polygon(40, 0, 52, -8, 70, 0, 52, 8), lacquer[2]);
            blade.glaze(Shape.polygon(44, 0, 52, -5, 64, 0), lacquer[3]);
        }, Palette.RIM_DEEP);
        part(canvas, Shape.circle(29, 0, 6), Palette.jade, 4, 0.6);
        canvas.view(0, 0, 1);
    }

    /// <summary>A dragon that holds the blade in its jaws.</summary>
    private static void dragonHead(Canvas canvas)
    {
        for (var i = 0; i < 6; i++)
        {
            // Six locks fan out evenly about the shaft, ending from y -32.5 to 32.5; odd ones
            // reach 8 further back.
            part(canvas, Shape.curve(11, 1, 26, (i - 2.5) * 5, 8, (i - 2.5) * 10, -12 - i % 2 * 8, (i - 2.5) * 13), i % 2 == 0 ? lacquer : gold, 4, 0.2);
        }

        // The blade comes before both jaws so that they overlap its root; the teeth are filled
        // later, over the blade.
        part(canvas, Shape.polygon(42, -6, 66, -9, 92, 0, 66, 9, 42, 6), Palette.stone, 6, 1.3);
        part(canvas, Shape.blob(20, 6, 34, 9, 54, 9, 60, 15, 42, 20, 24, 15), gold, 5, -0.3);
        part(canvas, Shape.blob(14, 6, 14, -12, 28, -19, 44, -14, 60, -17, 66, -9, 56, -4, 40, -2, 26, 8), gold, 8, 0.2);
        part(canvas, Shape.curve(7, 1, 26, -15, 12, -26, -8, -26).and(Shape.curve(4, 1, 10, -26, 4, -35, -6, -38)), Palette.stone, 3, 1.2);
        canvas.fill(Shape.polygon(30, -12, 41, -9, 33, -5), Palette.red[2]);
        canvas.fill(Shape.circle(35, -8.6, 1.5), Palette.WHITE);
        canvas.fill(Shape.polygon(50, -5, 55, -5, 53, 3).and(Shape.polygon(50, 10, 55, 10, 53, 2)).and(Shape.polygon(42, -3, 46, -3, 44, 3)), Palette.WHITE);
        canvas.fill(Shape.curve(2.4, 1, 62, -13, 74, -22, 70, -32, 78, -36).and(Shape.curve(2.4, 1, 56, 15, 68, 22, 64, 32, 72, 36)), lacquer[3]);
        canvas.view(0, 0, 1);
    }

    private static void ribbon(Canvas canvas, Func<double, (double x, double y)> path, double thick, double strength = 1) =>
        Strokes.ribbon(canvas, path, thick, gold, strength);

    /// <summary>Part of an ellipse round the middle, from one angle to another in degrees.</summary>
    private static Func<double, (double, double)> arc(double x, double rx, double ry, double from, double to) => at =>
    {
        // As y grows downwards, 0 degrees points right and positive angles turn clockwise. A path
        // from -84 to 84 thus bulges to the right, furthest out at its halfway point.
        var angle = (from + (to - from) * at) * Math.PI / 180;
        return (MIDDLE + x + Math.Cos(angle) * rx, MIDDLE + Math.Sin(angle) * ry);
    };

    private static void behind(Canvas canvas, int kind, int frame, double x, double power)
    {
        if (frame is >= 2 and <= 4)
        {
            for (var i = 0; i < 5; i++)
            {
                double y = MIDDLE - 24 + i * 12, start = 10 + 30 * Noise.at(225, i, frame), length = 50 + 50 * power * Noise.at(226, i);
                // Start, length and y are declared inside the loop, so each path keeps its own
                // values.
                ribbon(canvas, at => (start + length * at, y), 5 * power, 0.7);
            }
        }

        switch (kind)
        {
            case 3:
                for (var i = -1; i <= 1; i += 2)
                {
                    // The path captures i itself, which a for loop shares between passes, so it
                    // has to be sampled before the loop moves on. The swing shrinks with 1 - at,
                    // bringing the pair to 4 either side of the shaft at the front.
                    ribbon(canvas, at => (8 + 150 * at + x, MIDDLE + i * (34 * (1 - at) * Math.Cos(at * 5 + frame) + 4)), 12 * power);
                }

                break;
            case 5:
                for (var i = 0; i < 3; i++)
                {
                    // Three arcs start 120 degrees apart and cover 105 each, leaving gaps of 15,
                    // and the whole wheel turns 60 degrees per frame.
                    ribbon(canvas, arc(0, 80 - i * 12, 66 - i * 10, frame * 60 + i * 120, frame * 60 + i * 120 + 105), 13 * power + 2);
                }

                break;
            case 6:
                for (var i = 0; i < 5; i++)
                {
                    var tall = 34 * power * (0.7 + 0.3 * Noise.at(227, i, frame));
                    canvas.fill(Shape.curve(17 * power, 1, 60 + i * 16 + x, MIDDLE, 44 + i * 12 + x, MIDDLE - tall * 0.6, 20 + i * 12 + x, MIDDLE - tall), Palette.fire[i % 2 + 2], 0.9);
                }

                break;
            case 9:
                for (var i = 0; i < 11; i++)
                {
                    // Even tongues get a negative height and rise, odd ones hang below. The three
                    // fills share a foot and shrink in turn, so the widest must go first.
                    double tall = (20 + 18 * Noise.at(228, i, frame)) * power * (i % 2 == 0 ? -1 : 1), foot = 84 + i * 8 + x;
                    canvas.fill(Shape.curve(17, 1, foot, MIDDLE, foot - 10, MIDDLE + tall * 0.6, foot - 26, MIDDLE + tall), Palette.fire[1]);
                    canvas.fill(Shape.curve(11, 1, foot, MIDDLE, foot - 8, MIDDLE + tall * 0.5, foot - 20, MIDDLE + tall * 0.8), Palette.fire[3]);
                    canvas.fill(Shape.curve(6, 1, foot, MIDDLE, foot - 7, MIDDLE + tall * 0.4, foot - 14, MIDDLE + tall * 0.5), Palette.fire[4]);
                }

                break;
            // Outside frames 2 to 4 this kind matches no case and gets no burst. At frame 3 the
            // size is 72, with 30.24 as the inner figure.
            case 10 when frame is >= 2 and <= 4:
                var size = 34 + 38 * power;
                var burst = Billows.jagged(128, MIDDLE, size, size * 0.42, 12, frame);
                canvas.fill(burst.grow(2), gold[2], 0.8);
                canvas.fill(burst, gold[4]);
                canvas.fill(burst.scale(0.66, 128, MIDDLE), gold[5]);
                break;
            case 11:
                for (var i = 0; i < 2; i++)
                {
                    // The factor 1.05 - at leaves a swing of at most 2 at the front, where the two
                    // ribbons close in on the shaft.
                    ribbon(canvas, at => (6 + 140 * at + x, MIDDLE + (i == 0 ? 1 : -1) * 40 * Math.Sin(at * 7 + frame * 0.8) * (1.05 - at)), 15 * power + 3);
                }

                break;
        }
    }

    private static void before(Canvas canvas, int kind, int frame, double x, double power)
    {
        var tip = MIDDLE + x + 84;
        if (frame == 3 && kind != 11)
        {
            // Only frame 3 comes here, with x at 5, so the tip of 185 is capped to 176.
            var flash = Billows.jagged(Math.Min(tip, 176), MIDDLE, 22, 6, 7, kind);
            canvas.fill(flash.grow(1.5), gold[3], 0.9);
            canvas.fill(flash, Palette.WHITE);
        }

        if (frame is < 2 or > 4)
        {
            return;
        }

        switch (kind)
        {
            case 8:
                foreach (var side in new[] { -1, 1 })
                {
                    // The two edges start 20 + 34 * power from the centre line, 54 at frame 3, and
                    // meet on it. The power of 0.6 holds them apart longer: halfway along, about
                    // 0.66 of the gap remains.
                    ribbon(canvas, at => (66 + 110 * at + x, MIDDLE + side * (20 + 34 * power) * Math.Pow(1 - at, 0.6)), 15 * power);
                }

                break;
            case 2:
                ribbon(canvas, arc(-14, 96, 84, -74 + frame * 10, 46 + frame * 10), 24 * power);
                break;
            case 4:
                // Climbs from y 176 to 26, slowly at first: halfway along it is only near 130. It
                // leaves out x, so the stroke stays in place while its thickness follows power.
                ribbon(canvas, at => (40 + 130 * at, 176 - 150 * Math.Pow(at, 1.7)), 24 * power);
                break;
            case 7:
                for (var i = 0; i < 3; i++)
                {
                    // Each crescent is larger, further right and 1 thinner than the last. Power is
                    // at least 0.6 in these frames, so the thinnest is still 3.4.
                    ribbon(canvas, arc(34 + i * 13, 12 + i * 7, (30 + i * 20) * (0.5 + 0.5 * power), -84, 84), 9 * power - i);
                }

                break;
        }
    }
}
