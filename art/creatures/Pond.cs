/*
 * Paints a frog and an octopus, each in the pose that `cell` picks, with the same number cast to
 * `Mood` for the face. Shapes are laid from back to front, so limbs drawn before the trunk or dome
 * have their upper ends hidden by it, and limbs drawn after lie over it. The frog moves as one
 * canvas part, while the octopus adds its offsets to single points so that its feet can stay
 * behind. No state outlives a call.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>What lives in ponds and rice fields, soft and without fur.</summary>
public static class Pond
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>Sitting, leaping, swelling, shooting its tongue, struck.</summary>
    public static void frog(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var skin = Coats.green;
        double x = cell switch { 3 => -2, 4 => 4, _ => 0 }, y = cell switch { 1 => -17, 2 => 0, _ => 0 }, lean = cell switch { 1 => 4, _ => 0 };
        // Drawn outside the moving part, so the shadow stays on the ground while the frog rises by
        // 17; it narrows from 27 to 18 to show the height.
        canvas.fill(Shape.ellipse(0, -1, cell == 1 ? 18 : 27, 5), Palette.PLUM, 0.3);
        canvas.part(x, y, lean, 1, () =>
        {
            // The leap has its own stretched limbs, all behind the trunk. In the other cells only
            // the far foot is drawn here, and the folded thigh and arm follow after the trunk.
            if (cell == 1)
            {
                layer(canvas, leg => leg.body(Shape.curve(10, 5, 12, -10, 24, -4, 17, 3, 31, 7), skin, 4, -0.3));
                layer(canvas, foot => foot.body(Shape.blob(27, 4, 37, 3, 40, 9, 30, 11), Coats.orange, 3, 0));
                layer(canvas, arm => arm.body(Shape.curve(7, 4, -12, -8, -21, -4, -27, -7), skin, 3, 0));
            }
            else
            {
                layer(canvas, foot => foot.body(Shape.blob(10, -4, 26, -5, 31, 0, 11, 0), Coats.orange, 3, 0));
            }

            layer(canvas, trunk =>
            {
                var back = Shape.blob(-16, -12, -10, -30, 8, -31, 22, -20, 24, -6, 12, -1, -10, -1);
                trunk.body(back, skin, 13, 0);
                trunk.fill(Shape.blob(-16, -16, 2, -12, 4, 0, -14, 0).within(back), Coats.cream[2]);
                foreach ((var sx, var sy, var size) in new[] { (10.0, -25.0, 3.2), (17, -18, 2.4), (4, -28, 2) })
                {
                    trunk.fill(Shape.ellipse(sx, sy, size * 1.2, size).within(back), skin[1]);
                }
            });
            if (cell != 1)
            {
                layer(canvas, thigh => thigh.body(Shape.blob(4, -3, 6, -14, 16, -18, 25, -12, 24, -2, 14, 0), skin, 8, 0.2));
                layer(canvas, arm =>
                {
                    arm.body(Shape.curve(7, 5.5, -9, -13, -12, -7, -10, -3), skin, 3, 0.1);
                    arm.body(Shape.blob(-18, 0, -16, -4, -8, -5, -5, 0), Coats.orange, 3, 0.2);
                });
            }

            // Only the swelling cell puffs: the throat drops by 4 and the sides spread by 2 to 4,
            // and the pale patch moves with the face that clips it.
            double puff = cell == 2 ? 4 : 0;
            layer(canvas, head =>
            {
                // These centres return in the loop that draws the eyes; move both lists together,
                // or the eyes will leave their bulges. The face comes after the bulges and covers
                // their lower part.
                foreach (var bulge in new[] { -17.0, 5 })
                {
                    head.body(Shape.circle(bulge, -38, 8.4), skin, 6, 0.2);
                }

                var face = Shape.blob(-29 - puff * 0.5, -25, -20, -35, -6, -37, 10, -35, 18 + puff * 0.5, -25, 11 + puff, -15 + puff, -6, -12 + puff, -22 - puff, -15 + puff);
                head.body(face, skin, 11, 0.2);
                head.fill(Shape.blob(-30 - puff, -22, -6, -19, 19 + puff, -22, 12 + puff, -10 + puff, -22 - puff, -10 + puff).within(face), Coats.cream[cell == 2 ? 3 : 2]);
            });
            foreach (var eye in new[] { -17.0, 5 })
            {
                // Points from each eye towards the middle of the face: 1 for the left, -1 for the
                // right.
                var inner = eye < 0 ? 1 : -1;
                Face.eye(canvas, eye - 0.5, mood == Mood.Hurt ? -40 : -38.5, 10, 10.5, mood, Palette.fire[2], inner, isFierce: false, white: Palette.fire[4]);
                if (mood != Mood.Hurt)
                {
                    // The lid's lower edge slopes by `inner`: it ends at -39.2 on the inner side
                    // and at -42.8 on the outer. The circle trims its corners to the eye, and in
                    // pain the lid is left out.
                    canvas.fill(Shape.polygon(eye - 7, -46, eye + 7, -46, eye + 7, -41 + inner * 1.8, eye - 7, -41 - inner * 1.8).within(Shape.circle(eye, -38, 7.2)), skin[2]);
                }
            }

            if (mood == Mood.Strike)
            {
                canvas.fill(Shape.blob(-24, -24, -6, -25, 10, -24, 4, -15, -16, -15), Palette.PLUM);
                canvas.fill(Shape.blob(-20, -20, -6, -22, 6, -20, 2, -16, -16, -16), Palette.red[1]);
                layer(canvas, tongue =>
                {
                    // Starts inside the open mouth, which must be painted first, and runs past the
                    // face, whose edge is at -29, to a pad at -36.
                    tongue.body(Shape.curve(6, 4, -4, -18, -18, -20, -34, -17), Coats.pink, 3, 0);
                    tongue.body(Shape.circle(-36, -17, 5), Coats.pink, 3, 0.3);
                });
            }
            else
            {
                canvas.fill(Shape.curve(1.8, 1.8, -25, -23, -16, -20, -6, -19.4, 5, -20, 13, -23), Palette.PLUM);
                canvas.fill(Shape.circle(-9, -28, 0.9).and(Shape.circle(-4, -28, 0.9)), skin[0]);
            }
        });
    }

    /// <summary>A white octopus that walks on its arms.</summary>
    public static void octopus(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var skin = Coats.white;
        canvas.fill(Shape.ellipse(0, -1, 38, 6), Palette.PLUM, 0.3);
        double x = cell switch { 3 => -6, 4 => 5, _ => 0 }, rise = cell switch { 1 => 2, 2 => -1, 3 => 4, 4 => -4, _ => 0 };
        // The root carries `x` and `rise` but the tip does not, so the body shifts over planted
        // feet. In pain `x` is 5: the root of the first arm moves from 12 to 17 while its tip
        // stays at 36. The sign of `tip` sets the side, so it must not be 0.
        void arm(double root, double tip, double lift, double tone, double curl) => layer(canvas, front =>
        {
            double side = Math.Sign(tip);
            var limb = Shape.curve(12, 4.5, x + root, -20 - rise, x + root + side * 7, -10, tip * 0.8, -5 - lift, tip, -4 - lift, tip + side * 4, -9 - lift - curl);
            front.body(limb, skin, 5, tone);
            for (var i = 0; i < 4; i++)
            {
                // Suckers sit at 0.62, 0.75, 0.88 and 1.01 of the tip's distance; the last lies
                // just past the tip point, and clipping keeps it on the arm.
                front.fill(Shape.circle(tip * (0.62 + i * 0.13), -2.8 - lift, 1.7).within(limb), Coats.pink[2]);
            }
        });
        // Lifts one group of arms by 4 in each walking cell: group 1 in cell 1, group 0 in cell 2.
        // Each group has three arms spread over both sides, so three stay down. Other cells give
        // 0.
        double wave(int i) => cell is 1 or 2 && (i + cell) % 2 == 0 ? 4 : 0;
        arm(12, 36, wave(0), -0.8, 3);
        arm(-12, -36, wave(1), -0.8, 3);
        arm(8, 27, wave(1), -0.2, 1);
        arm(3, 13, wave(0), 0.1, 0);
        // The strike leaves out these two arms, since the lashing pair at the end takes their
        // place.
        if (cell != 3)
        {
            arm(-8, -26, wave(0), -0.1, 1);
            arm(-3, -12, wave(1), 0.2, 0);
        }

        layer(canvas, head =>
        {
            var dome = Shape.blob(x - 22, -28 - rise, x - 24, -46 - rise, x - 12, -62 - rise, x + 6, -64 - rise, x + 23, -52 - rise, x + 23, -32 - rise, x + 14, -18 - rise, x - 14, -18 - rise);
            head.body(dome, skin, 18, 0.1);
            foreach ((var sx, var sy, var size) in new[] { (8.0, -55.0, 4.0), (15, -46, 2.8), (0, -60, 2.2) })
            {
                head.fill(Shape.ellipse(x + sx, sy - rise, size * 1.2, size).within(dome), Coats.pink[3]);
            }
        });
        // Moves the face by the same `x` and `rise` that the dome has in its points; the two must
        // agree, or the eyes would slide over the head.
        canvas.part(x, -rise, 0, 1, () =>
        {
            Face.eye(canvas, -13, -33, 12, 13, mood, Palette.purple[1], 1);
            Face.eye(canvas, 7, -33, 12, 13, mood, Palette.purple[1], -1);
            canvas.fill(Shape.ellipse(-20, -25, 3, 2).and(Shape.ellipse(15, -25, 3, 2)), Coats.pink[2]);
            layer(canvas, mouth =>
            {
                mouth.body(Shape.ellipse(-3, -22, mood == Mood.Strike ? 6.5 : 5, mood == Mood.Strike ? 6 : 4), skin, 3, 0);
                mouth.fill(Shape.ellipse(-3, -22, mood == Mood.Strike ? 4 : 2.4, mood == Mood.Strike ? 3.6 : 1.8), Palette.PLUM);
            });
        });
        if (cell == 3)
        {
            // Painted last so that the blow passes in front of the face. Each array holds four x,
            // y pairs, and only the first x follows the body.
            foreach ((var bend, var tone) in new[]
            {
                (new[] { x - 15, -18, -32.0, -33, -44, -36, -51, -22 }, -0.2),
                (new[] { x - 9, -14, -24.0, -20, -36, -16, -43, -4 }, 0.2),
            })
            {
                layer(canvas, front =>
                {
                    var limb = Shape.curve(14, 6, bend);
                    front.body(limb, skin, 5, tone);
                    // What a copy moved up and to the left does not cover is a strip along the
                    // lower right edge, coloured as the underside.
                    var inside = limb.minus(limb.move(-2.6, -3));
                    front.fill(inside, Coats.pink[2]);
                });
            }
        }
    }
}
