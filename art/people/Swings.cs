/*
 * Draws the four steps of a blow for each facing and packs them into one sheet. The public `draw`
 * methods differ only in the painter they pass to the private one, which calls it with a blank
 * canvas, a facing from 0 to 2 and a step from 0 to 3. Step 0 shows the weapon in the hand that
 * `Pose` gives, and steps 1 to 3 show the streak, cut or shot. Tables indexed by facing have three
 * entries, as the fourth facing is a mirror image.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>
/// What is seen of a weapon while it strikes: held ready, then a streak in three steps. Two classes may share a
/// picture, so the weapon itself is light in the shape of one.
/// </summary>
public static class Swings
{
    /// <summary>
    /// Frames before the fifth keep empty pieces; steps 0 to 3 go to frames 4 to 7.
    /// </summary>
    private const int FIRST_SEEN = 4, FRAMES = 8;

    /// <summary>Names of the folders, in the order of the first four classes.</summary>
    public static readonly string[] names = ["kiem", "songkiem", "phapsu", "sung"];

    // An arc: middle, radius across and upwards, and the degrees from which and to which the blade runs.
    private static readonly (double x, double y, double rx, double ry, double from, double to)[] arcs =
        [(-2, -28, 36, 27, 215, 40), (2, -36, 36, 26, -35, -190), (-2, -28, 38, 36, 300, 130)];

    // Lean of a blade that is drawn back for a blow, and after it.
    private static readonly int[] raised = [-28, 28, 38], lowered = [-122, 50, -105];

    /// <summary>
    /// The kind is the position in `names`.
    /// </summary>
    public static Sheet draw(int kind) => draw((canvas, facing, step) => paint(canvas, kind, facing, step));

    /// <summary>A weapon that only one hero has is itself seen, with a streak in the colour of its light.</summary>
    public static Sheet draw(Tool tool, Ramp light) => draw((canvas, facing, step) =>
    {
        // The streak comes before the weapon, so the weapon lies on top of it.
        if (step > 0)
        {
            streak(canvas, facing, step, light);
        }

        (var x, var y, _, _) = Pose.hands(Grip.Blade, (Facing)facing, step == 0 ? 3 : 4);
        // The hand has only two places here: drawn back in step 0, then the end of the blow in the
        // other three steps, while the streak alone moves on.
        Weapons.stamp(canvas, tool, 0, x, y, (step == 0 ? raised : lowered)[facing]);
    });

    private static Sheet draw(Action<Canvas, int, int> paint)
    {
        var canvases = new Canvas[16];
        var boxes = new Box[16];
        for (var i = 0; i < 16; i++)
        {
            var facing = i / 4;
            var drawn = PartSheet.blank();
            paint(drawn, Math.Min(facing, 2), i % 4);
            // The fourth facing is painted as the third and then turned over. The feet stand at 96
            // on a canvas 192 wide, so mirroring leaves them in place.
            canvases[i] = facing == 3 ? drawn.mirrored() : drawn;
            boxes[i] = Box.around(canvases[i]);
        }

        (var atlas, var places) = Box.pack(canvases, boxes, 4);
        var pieces = new (int, int, int, int, int, int)[4, FRAMES];
        for (var i = 0; i < 16; i++)
        {
            var box = boxes[i];
            // Feet are given in pixels and boxes in logical units, hence the halves: they stand at
            // 48, 72, and a box that begins at x 40 gets the offset -8.
            pieces[i / 4, FIRST_SEEN + i % 4] = (places[i].x, places[i].y, box.x - PartSheet.FEET_X / 2, box.y - PartSheet.FEET_Y / 2, box.width, box.height);
        }

        return new Sheet(atlas, FrameData.swing(pieces));
    }

    private static void paint(Canvas canvas, int kind, int facing, int step)
    {
        // Cases follow the order of `names`; any number above 2 is drawn as a shot.
        switch (kind)
        {
            case 0:
                slash(canvas, facing, step, Dyes.amber);
                break;
            case 1:
                twinSlash(canvas, facing, step);
                break;
            case 2:
                sweep(canvas, facing, step);
                break;
            default:
                shot(canvas, facing, step);
                break;
        }
    }

    private static void slash(Canvas canvas, int facing, int step, Ramp ramp)
    {
        if (step == 0)
        {
            ready(canvas, Grip.Blade, facing, lightBlade, raised[facing]);
            return;
        }

        streak(canvas, facing, step, ramp);
    }

    private static void streak(Canvas canvas, int facing, int step, Ramp ramp)
    {
        // Angles grow clockwise, as y points down. For facing 0 the blade runs from 215 degrees,
        // upper left, down past the feet to 40, lower right.
        var (x, y, rx, ry, from, to) = arcs[facing];
        arc(canvas, x, y, rx, ry, from, to, step, 20, ramp);
    }

    private static void twinSlash(Canvas canvas, int facing, int step)
    {
        if (step == 0)
        {
            (var x, var y, var freeX, var freeY) = Pose.hands(Grip.Twin, (Facing)facing, 3);
            var lean = new[] { -35, 35, -35 }[facing];
            // Both blades are stamped at the hands' places for the drawn-back pose, with opposite
            // leans so that they mirror each other.
            Weapons.stamp(canvas, shortBlade, 0, x, y, lean, Dyes.violet[2]);
            Weapons.stamp(canvas, shortBlade, 0, freeX, freeY, -lean, Dyes.violet[2]);
            return;
        }

        (double midX, double midY) = facing switch { 0 => (0, -18), 1 => (0, -44), _ => (-20, -26) };
        // The first cut falls from upper right to lower left. The second crosses it from step 2
        // on, so the blows seem to follow one another.
        cut(canvas, midX + 26, midY - 24, midX - 24, midY + 20, step);
        if (step > 1)
        {
            cut(canvas, midX - 26, midY - 24, midX + 24, midY + 20, step);
        }
    }

    /// <summary>One straight cut, pointed at both ends, that thins out in the last step.</summary>
    private static void cut(Canvas canvas, double x0, double y0, double x1, double y1, int step)
    {
        double half = step == 3 ? 4 : 9, length = Math.Sqrt((x1 - x0) * (x1 - x0) + (y1 - y0) * (y1 - y0));
        // A unit vector at right angles to the cut, and the widest point at 60% of its length. The
        // ends must differ, or the length would be zero; both callers give 50 by 44, about 66.6.
        double acrossX = (y1 - y0) / length, acrossY = -(x1 - x0) / length, midX = x0 * 0.4 + x1 * 0.6, midY = y0 * 0.4 + y1 * 0.6;
        // The far side bulges only 0.4 as much, so a half width of 9 gives 12.6 in all. Narrower
        // blades keep the same tips, which lets a white core shine inside coloured edges.
        Shape blade(double wide) => Shape.polygon(x0, y0, midX + acrossX * wide, midY + acrossY * wide, x1, y1, midX - acrossX * wide * 0.4, midY - acrossY * wide * 0.4);
        canvas.fill(blade(half), Dyes.violet[2], 0.9);
        canvas.fill(blade(half * 0.65), Dyes.violet[3]);
        canvas.fill(blade(half * 0.35), Palette.WHITE);
    }

    private static void sweep(Canvas canvas, int facing, int step)
    {
        if (step == 0)
        {
            ready(canvas, Grip.Staff, facing, lightStaff, new[] { -14, 14, -10 }[facing]);
            return;
        }

        var (x, y, rx, ry, from, to) = arcs[facing];
        arc(canvas, x, y, rx, ry, from, to, step, 14, Dyes.azure);
        for (var i = 0; i < 6; i++)
        {
            // Stars spread over the first step / 3 of the arc: for facing 0 the last one is at
            // 156.7 degrees in step 1 and at 40 in step 3. Their reach cycles through 1.02, 0.84
            // and 0.66 of the radius so that they don't form a line.
            double angle = (from + (to - from) * (step / 3.0) * (i + 1) / 6) * Math.PI / 180, reach = 1.02 - i % 3 * 0.18;
            var star = Shape.star(x + Math.Cos(angle) * rx * reach, y + Math.Sin(angle) * ry * reach, 5.5 - step * 0.8, 1.6, 4);
            canvas.fill(star.grow(0.8), Dyes.azure[2]);
            canvas.fill(star, i % 2 == 0 ? Dyes.gold[4] : Palette.WHITE);
        }
    }

    private static void shot(Canvas canvas, int facing, int step)
    {
        int[] lean = [-168, 8, -88];
        (var x, var y, _, _) = Pose.hands(Grip.Gun, (Facing)facing, step == 0 ? 4 : 3);
        Weapons.stamp(canvas, Weapons.toolOf(3), 0, x, y, lean[facing]);
        // A lean of 0 points up, which is -90 degrees on the canvas. For facing 1 a lean of 8
        // gives -82, and the muzzle lies about 5 right of the hand and 38 above it.
        double angle = (lean[facing] - 90) * Math.PI / 180, muzzleX = x + Math.Cos(angle) * 38, muzzleY = y + Math.Sin(angle) * 38;
        // The flash shrinks from 13 to 10 over two steps and step 3 leaves smoke; in step 0 the
        // gun is only aimed.
        if (step is 1 or 2)
        {
            double size = step == 1 ? 13 : 10;
            canvas.fill(Shape.star(muzzleX, muzzleY, size, size * 0.45, 7), Palette.fire[2]);
            canvas.fill(Shape.star(muzzleX, muzzleY, size * 0.78, size * 0.38, 7), Palette.fire[4]);
            canvas.fill(Shape.circle(muzzleX, muzzleY, size * 0.34), Palette.WHITE);
        }
        else if (step == 3)
        {
            canvas.fill(Shape.circle(muzzleX, muzzleY, 5), Dyes.steel[3], 0.6);
            canvas.fill(Shape.circle(muzzleX + 4, muzzleY - 5, 4), Dyes.steel[4], 0.6);
            canvas.fill(Shape.circle(muzzleX - 3, muzzleY - 6, 3), Dyes.steel[4], 0.5);
        }
    }

    private static void ready(Canvas canvas, Grip grip, int facing, Tool tool, int lean)
    {
        (var x, var y, _, _) = Pose.hands(grip, (Facing)facing, 3);
        // The glow matches the streak that follows: amber for the blade, azure for the staff.
        Weapons.stamp(canvas, tool, 0, x, y, lean, (grip == Grip.Blade ? Dyes.amber : Dyes.azure)[2]);
    }

    /// <summary>A crescent that runs along an ellipse, widest near its head, and thins out in the last step.</summary>
    private static void arc(Canvas canvas, double x, double y, double rx, double ry, double from, double to, int step, double width, Ramp ramp)
    {
        // Head and tail are shares of the whole arc. Step 1 covers 0 to 0.6, step 2 0.12 to 1, and
        // step 3 0.45 to 1 at about half the width, so the streak runs on and then fades from
        // behind.
        double head = step == 1 ? 0.6 : 1, tail = step switch { 1 => 0, 2 => 0.12, _ => 0.45 }, widest = step == 3 ? width * 0.55 : width;
        Shape crescent(double share)
        {
            const int pieces = 14;
            // Holds 15 points of the outer edge and 15 of the inner, two numbers each. The inner
            // ones are filled in from the end of the array, so that the outline goes out along one
            // edge and back along the other without crossing itself.
            var points = new double[pieces * 4 + 4];
            for (var i = 0; i <= pieces; i++)
            {
                double along = (double)i / pieces, angle = (from + (to - from) * (tail + (head - tail) * along)) * Math.PI / 180;
                // Zero at both ends. The power of 1.8 moves the widest place from the middle to
                // about 0.68 of the way, nearer the head.
                var thick = widest * share * Math.Sin(Math.PI * Math.Pow(along, 1.8));
                // Narrower crescents start a little further in, so the bright core doesn't touch
                // the outer edge: share 0.4 of width 20 moves in by 1.92.
                double cos = Math.Cos(angle), sin = Math.Sin(angle), inset = widest * (1 - share) * 0.16;
                (points[2 * i], points[2 * i + 1]) = (x + cos * (rx - inset), y + sin * (ry - inset));
                (points[^(2 * i + 2)], points[^(2 * i + 1)]) = (x + cos * (rx - inset - thick - 0.6), y + sin * (ry - inset - thick - 0.6));
            }

            return Shape.polygon(points);
        }

        var strength = step == 3 ? 0.7 : 0.95;
        // From wide and dark to narrow and white, each painted over the last; the widest is
        // fainter to give a soft rim.
        canvas.fill(crescent(1), ramp[2], strength * 0.8);
        canvas.fill(crescent(0.66), ramp[3], strength);
        canvas.fill(crescent(0.4), ramp[4], strength);
        canvas.fill(crescent(0.2), Palette.WHITE, strength);
    }

    private static void lightBlade(Canvas canvas, int rank)
    {
        // Drawn upright with the hand at 0, 0 and the tip at y -45, the position from which
        // `stamp` places and leans it. The other light weapons keep to the same rule.
        canvas.fill(Shape.polygon(-4, -5, -4.5, -36, 0, -45, 4.5, -36, 4, -5), Dyes.gold[4]);
        canvas.fill(Shape.polygon(-2, -5, -2.5, -36, 0, -42, 2.5, -36, 2, -5), Palette.WHITE);
        canvas.fill(Shape.stroke(4, 4, -7, -5, 7, -5), Dyes.gold[3]);
        canvas.fill(Shape.stroke(4, 4, 0, -4, 0, 6), Dyes.gold[2]);
    }

    private static void shortBlade(Canvas canvas, int rank)
    {
        canvas.fill(Shape.blob(-2.8, -4, -3.6, -14, -1, -24, 5, -28, 3.6, -18, 2.8, -4), Dyes.violet[3]);
        canvas.fill(Shape.blob(-1, -4, -1.6, -14, 1, -22, 3.4, -25, 2, -16, 1, -4), Palette.WHITE);
        canvas.fill(Shape.stroke(3.6, 3.6, 0, -4, 0, 4), Dyes.violet[1]);
    }

    private static void lightStaff(Canvas canvas, int rank)
    {
        // The shaft reaches 20 below the hand, since a staff is held partway up, not at its end.
        canvas.fill(Shape.stroke(4, 4, 0, 20, 0, -32), Dyes.azure[3]);
        canvas.fill(Shape.stroke(1.6, 1.6, 0, 20, 0, -32), Palette.WHITE);
        canvas.fill(Shape.circle(0, -38, 8), Palette.SKY_MORNING);
        canvas.fill(Shape.circle(0, -38, 5), Palette.WHITE);
        canvas.fill(Shape.star(0, -38, 13, 2, 4), Palette.WHITE);
    }
}
