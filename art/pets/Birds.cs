/*
 * Paints an owl and an eagle in the pose a Moment asks for. At Rest a bird stands with its feet
 * just above y = 0 and the method returns early; otherwise it is built around its own body inside
 * canvas.part, which shifts and tilts it as a whole. The order of calls is the depth: far wing,
 * tail, feet, trunk, collar, near wing, head. Heads are drawn about their own origin, so both
 * poses can place the same one.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Creatures;

namespace Vardeen.Art.Pets;

/// <summary>Pets with feathers. The first cell is the bird at rest on the ground, the second the last moment before it lands.</summary>
public static class Birds
{
    private static readonly Ramp beak = new(0x782A12, 0x8E4F22, 0xF8B848, 0xFFE36B, Palette.CREAM);

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>A wing about its shoulder: raised, level or beaten down.</summary>
    private static void wing(Canvas canvas, double x, double y, Moment moment, Ramp ramp, uint tip, double size, bool isFar)
    {
        // Pairs of x and y measured from the shoulder. Breath borrows the raised outline, and a
        // moment not named here falls through to the beaten-down one, which is why the callers
        // turn Strike into Up first.
        double[] outline = moment switch
        {
            Moment.Up or Moment.Breath => [-8, 3, -7, -13, 1, -26, 12, -32, 13, -25, 19, -24, 17, -17, 22, -14, 17, -9, 18, -3, 8, 4],
            Moment.Level => [-9, -2, 2, -8, 17, -10, 31, -6, 26, -1, 29, 3, 21, 4, 21, 9, 11, 7, 0, 6],
            _ => [-8, -3, 8, -3, 17, 4, 13, 8, 16, 14, 9, 15, 10, 22, 2, 20, -1, 27, -6, 18, -9, 8],
        };
        canvas.part(x, y, 0, size, () => layer(canvas, blade =>
        {
            var feathers = Shape.polygon(outline);
            blade.body(feathers, ramp, 5, isFar ? -0.9 : 0.1);
            if (!isFar)
            {
                // Colours the part of the wing that lies beyond a circle near the shoulder: a huge
                // disc less a small one, clipped to the feathers. In the raised wing the point
                // (12, -32) is about 35 away and takes the tip colour, while (8, 4) is about 11
                // away and keeps the coat. The level wing reaches further out, so its circle is
                // larger.
                blade.fill(Shape.circle(0, 0, 60).minus(Shape.circle(-2, 0, moment == Moment.Level ? 20 : 17)).within(feathers), tip);
            }

            // Draws the lines between feathers, each from 40% of the way out to an outline point.
            // The start must be even, so that i lands on an x. With 22 numbers it is 22 / 4 * 2 -
            // 2 = 8, giving i = 8, 12 and 16: the notches of the raised wing, but the feather ends
            // of the lowered one. Changing the number of points moves the lines.
            for (var i = outline.Length / 4 * 2 - 2; i < outline.Length - 3; i += 4)
            {
                blade.fill(Shape.stroke(1.3, 1.2, outline[i] * 0.4, outline[i + 1] * 0.4, outline[i], outline[i + 1]).within(feathers), ramp[1]);
            }
        }));
    }

    /// <summary>
    /// The toes reach y + 6 in both cases, so a standing foot placed at -7 ends at -1. Hanging
    /// changes only the leg, which then slants back.
    /// </summary>
    private static void foot(Canvas canvas, double x, double y, bool isHanging) => layer(canvas, claw =>
    {
        claw.fill(isHanging ? Shape.stroke(2.4, 2, x, y, x + 3, y + 5) : Shape.stroke(2.6, 2.4, x, y, x, y + 4), beak[2]);
        claw.fill(Shape.stroke(2, 1.6, x, y + 4, x - 4, y + 6).and(Shape.stroke(2, 1.6, x, y + 4, x + 3, y + 6)), beak[2]);
    });

    public static void owl(Canvas canvas, Moment moment)
    {
        var coat = Coats.brown;
        if (moment == Moment.Rest)
        {
            foot(canvas, -4, -7, isHanging: false);
            foot(canvas, 5, -7, isHanging: false);
            layer(canvas, tail => tail.body(Shape.blob(6, -14, 16, -6, 18, 0, 8, -3), coat, 4, -0.6));
            layer(canvas, trunk =>
            {
                var belly = Shape.blob(-13, -22, 0, -32, 13, -22, 13, -10, 0, -4, -13, -10);
                trunk.body(belly, coat, 9, 0.2);
                breast(trunk, belly, -3, -15);
            });
            layer(canvas, folded =>
            {
                var side = Shape.blob(5, -25, 14, -22, 16, -10, 11, -3, 5, -12);
                folded.body(side, coat, 4, -0.4);
                folded.fill(Shape.curve(1.2, 1.2, 8, -14, 11, -12, 15, -13).and(Shape.curve(1.2, 1.2, 8, -9, 11, -7, 15, -9)), coat[1]);
            });
            // Goes on before the head, which covers its upper edge.
            Pet.collar(canvas, -10, -21, 10, -21, 2);
            owlHead(canvas, -1, -32, 1, moment);
            return;
        }

        double tilt = moment switch { Moment.Strike => -16, Moment.Breath => 14, _ => 0 };
        // The body moves against the wings. Y grows downward, so raised wings lower it to -23 and
        // lowered wings lift it to -29.
        canvas.part(0, -26 + (moment == Moment.Up ? 3 : moment == Moment.Down ? -3 : 0), tilt, 1, () =>
        {
            // The strike is made with raised wings. Only the wings get this substitute; the feet
            // and the head still need the real moment, for the stretched legs and the brows.
            var beat = moment == Moment.Strike ? Moment.Up : moment;
            wing(canvas, -4, -3, beat, coat, coat[3], 0.84, isFar: true);
            layer(canvas, tail =>
            {
                var fan = Shape.polygon(10, -3, 24, -4, 23, 0, 26, 3, 22, 5, 22, 9, 9, 6);
                tail.body(fan, coat, 4, -0.2);
                tail.fill(Shape.stroke(2, 2, 19, -4, 17, 9).within(fan), coat[4]);
            });
            foot(canvas, 3, 7, isHanging: moment != Moment.Strike);
            foot(canvas, -3, 8, isHanging: moment != Moment.Strike);
            layer(canvas, trunk =>
            {
                var belly = Shape.blob(-13, -5, 0, -10, 13, -5, 14, 3, 3, 11, -10, 8);
                trunk.body(belly, coat, 8, 0.1);
                breast(trunk, belly, -5, 5);
            });
            Pet.collar(canvas, -13, 2, -2, 4, 1.6);
            wing(canvas, 6, -3, beat, coat, coat[4], 0.9, isFar: false);
            owlHead(canvas, -12, -8, 0.92, moment);
        });
    }

    private static void breast(Canvas canvas, Shape belly, double x, double y)
    {
        // Shrinking the belly by 1.5 leaves a rim of coat around the pale patch.
        canvas.fill(Shape.ellipse(x, y, 8.5, 9).within(belly.grow(-1.5)), Coats.cream[2]);
        foreach ((var dx, var dy) in new[] { (-3.0, -1.0), (2.6, -1), (0, 3), (-4, 6), (4, 6) })
        {
            canvas.fill(Shape.polygon(x + dx - 1.8, y + dy - 1, x + dx + 1.8, y + dy - 1, x + dx, y + dy + 1.6).within(belly), Coats.brown[3]);
        }
    }

    private static void owlHead(Canvas canvas, double x, double y, double size, Moment moment) => canvas.part(x, y, 0, size, () =>
    {
        layer(canvas, head =>
        {
            var skull = Shape.blob(-14, 1, -12, -8, 0, -10, 12, -8, 14, 1, 9, 10, -9, 10).and(Shape.polygon(-13, -4, -14, -17, -3, -9)).and(Shape.polygon(13, -4, 14, -17, 3, -9));
            head.body(skull, Coats.brown, 8, 0.3);
            head.fill(Shape.circle(-6, 1, 7.4).and(Shape.circle(6, 1, 7.4)).within(skull.grow(-1)), Coats.cream[2]);
            head.fill(Shape.stroke(2, 1.4, 0, -3, -9, -10).and(Shape.stroke(2, 1.4, 0, -3, 9, -10)).within(skull), Coats.brown[0]);
        });
        foreach (var side in new[] { -6.0, 6 })
        {
            canvas.fill(Shape.circle(side, 0.5, 5), Palette.PLUM);
            canvas.fill(Shape.circle(side, 0.5, 4), 0xF8B848);
            // Shifted left in both eyes, not mirrored, so that they look the same way.
            canvas.fill(Shape.circle(side - 0.5, 0.5, 2.5), Palette.PLUM);
            canvas.fill(Shape.circle(side - 1.6, -1.2, 1.3), Palette.WHITE);
            if (moment == Moment.Strike)
            {
                // The sign mirrors the brow: for the eye at 6 it runs from (1.4, -1.4) to (10,
                // -5.4), for the one at -6 from (-1.4, -1.4) to (-10, -5.4), so both slope down
                // toward the bill.
                canvas.fill(Shape.stroke(3, 2.4, side - Math.Sign(side) * 4.6, -1.4, side + Math.Sign(side) * 4, -5.4), Coats.brown[0]);
            }
        }

        layer(canvas, bill => bill.body(Shape.polygon(-2.6, 3, 2.6, 3, 0, 9), beak, 2, 0.4));
    });

    public static void eagle(Canvas canvas, Moment moment)
    {
        var coat = Coats.brown;
        if (moment == Moment.Rest)
        {
            foot(canvas, -4, -7, isHanging: false);
            foot(canvas, 4, -7, isHanging: false);
            layer(canvas, tail => tail.body(Shape.polygon(7, -14, 19, -2, 15, 0, 12, 2, 3, -6), Coats.white, 4, 0));
            layer(canvas, trunk => trunk.body(Shape.blob(-11, -28, -1, -34, 10, -27, 14, -13, 7, -5, -6, -4, -13, -14), coat, 9, 0.1));
            layer(canvas, folded =>
            {
                var side = Shape.blob(1, -28, 10, -26, 16, -12, 15, 1, 6, -8, 0, -16);
                folded.body(side, coat, 4, -0.5);
                // The lines start and end near the wing's edges, so they are clipped to it.
                foreach (var y in new[] { -19.0, -14, -9 })
                {
                    folded.fill(Shape.curve(1.3, 1.2, 4, y, 8, y + 3, 14, y + 1).within(side), coat[0]);
                }
            });
            Pet.collar(canvas, -12, -27, 6, -28, 3);
            eagleHead(canvas, -4, -36, 1, moment);
            return;
        }

        double tilt = moment switch { Moment.Strike => -22, Moment.Breath => 16, _ => 0 };
        canvas.part(1, -26 + (moment == Moment.Up ? 3 : moment == Moment.Down ? -3 : 0), tilt, 1, () =>
        {
            // As with the owl, the wings strike from the raised outline while feet and head keep
            // the real moment.
            var beat = moment == Moment.Strike ? Moment.Up : moment;
            wing(canvas, -5, -3, beat, coat, coat[2], 0.98, isFar: true);
            layer(canvas, tail =>
            {
                var fan = Shape.polygon(11, -3, 27, -6, 26, -1, 29, 2, 25, 4, 25, 9, 10, 5);
                tail.body(fan, Coats.white, 4, 0.2);
                tail.fill(Shape.stroke(1.3, 1.2, 13, 0, 26, -1).and(Shape.stroke(1.3, 1.2, 13, 2, 25, 4)).within(fan), Coats.white[1]);
            });
            foot(canvas, 4, 5, isHanging: moment != Moment.Strike);
            foot(canvas, -2, 6, isHanging: moment != Moment.Strike);
            layer(canvas, trunk => trunk.body(Shape.blob(-14, -6, 0, -9, 14, -4, 14, 3, 2, 9, -11, 6), coat, 8, 0.1));
            Pet.collar(canvas, -15, 2, -5, 5, 1);
            wing(canvas, 4, -3, beat, coat, coat[3], 1.02, isFar: false);
            eagleHead(canvas, -14, -6, 0.94, moment);
        });
    }

    private static void eagleHead(Canvas canvas, double x, double y, double size, Moment moment) => canvas.part(x, y, 0, size, () =>
    {
        layer(canvas, head =>
        {
            var crown = Shape.polygon(-9, -3, -6, -9, 1, -11, 8, -8, 12, -3, 10, 1, 13, 5, 8, 6, 8, 11, 2, 8, -1, 12, -5, 7, -8, 4);
            head.body(crown, Coats.white, 7, 0.3);
        });
        layer(canvas, bill =>
        {
            // In a strike the hook's lower edge is higher, which makes room for the lower half of
            // the bill below it. Both outlines start at (-6, -4), so the bill stays joined to the
            // crown.
            var hook = moment == Moment.Strike ? Shape.blob(-6, -4, -13, -5, -18, 0, -17, 6, -13, 1, -6, 1) : Shape.blob(-6, -4, -13, -4, -18, 1, -17, 7, -13, 3, -6, 3);
            bill.body(hook, beak, 3, 0.3);
            if (moment == Moment.Strike)
            {
                bill.body(Shape.polygon(-5, 1, -12, 5, -5, 6), beak, 2, -0.4);
            }
        });
        canvas.fill(Shape.circle(-2, -2, 3), Palette.PLUM);
        canvas.fill(Shape.circle(-2.4, -1.8, 1.9), 0xFFA63D);
        canvas.fill(Shape.circle(-2.8, -1.8, 1), Palette.PLUM);
        // Painted last, because the brow has to cut across the top of the eye.
        canvas.fill(Shape.stroke(2.6, 2, -6, -3, 4, -6.4), Palette.PLUM);
    });
}
