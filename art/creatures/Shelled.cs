/*
 * Draws a crab, a snail, a turtle and a spider, all looking left, in the pose that the cell picks.
 * Cells 1 and 2 are the two halves of a step, 3 reaches forward, 4 recoils, and other numbers
 * stand at rest; the same cell is cast to a Mood for the face, so the two numberings have to
 * agree. Each method works out its offsets first and then paints from far to near, since overlap
 * alone hides joints and roots. The crab's two arms share one claw method.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Animals that carry their house or armour with them.</summary>
public static class Shelled
{
    public static void crab(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var shell = Coats.red;
        (double x, var y, var lean) = cell switch { 1 => (-1, -21.0, -3.0), 2 => (1, -21, 3), 3 => (-5, -22, -8), 4 => (4, -17, 10), _ => (0, -20, 0) };
        canvas.fill(Shape.ellipse(0, -1, 33, 5), Palette.PLUM, 0.3);
        foreach (var side in new[] { 1, -1 })
        {
            for (var i = 0; i < 3; i++)
            {
                // Three legs lift at a time: in cell 1 the first and third on the right with the
                // second on the left, in cell 2 the other three. Outside the step no leg lifts.
                double step = cell is 1 or 2 && (i + cell + (side > 0 ? 1 : 0)) % 2 == 0 ? 4 : 0;
                double hip = side * (9 + i * 5), foot = side * (16 + i * 9) - (step > 0 ? 2 : 0);
                // The hip follows the body fully but the foot only by 0.3, so the legs lean when
                // the crab lunges or shrinks back.
                canvas.layer(leg => leg.body(Shape.stroke(5.5, 2.5, x + hip, y + 5, x + side * (17 + i * 8), y - 1 + i * 2 - step, foot + x * 0.3, -2.5 - step), shell, 3, i == 0 ? -0.9 : -0.4), Palette.PLUM);
            }
        }

        // The far claw is drawn before the shell and the near one at the very end, so that the
        // body stands between them. Both are placed on the canvas itself: they follow x and y but
        // do not turn with the body's lean.
        claw(canvas, x + 20, y - 4, x + 33, y - 15 + (cell == 1 ? 3 : cell == 2 ? -2 : cell == 4 ? 9 : 0), 12, -62, cell is 2 or 3 ? 10 : 5, shell, 0.9, -0.3);
        canvas.part(x, y, lean, 1, () =>
        {
            // The stalks come before the shell, which covers their roots; the eyeballs wait for a
            // second loop over the same two places after it.
            foreach (var stalk in new[] { -9.0, 7 })
            {
                canvas.layer(eye => eye.body(Shape.stroke(5, 4, stalk * 0.8, -8, stalk, -19), shell, 2, -0.3), Palette.PLUM);
            }

            canvas.layer(back =>
            {
                var carapace = Shape.blob(-27, -4, -20, -12, -8, -15, 8, -15, 20, -12, 27, -4, 20, 7, 9, 12, -9, 12, -20, 7);
                back.body(carapace, shell, 13, 0.1);
                back.fill(Shape.blob(-25, 3, -10, 7, 10, 7, 25, 3, 14, 14, -14, 14).within(carapace), Coats.cream[1]);
                back.fill(Shape.blob(-24, 2, -10, 6, 6, 6, 16, 5, 8, 10, -14, 10).within(carapace), Coats.cream[2]);
                foreach ((var sx, var sy, var size) in new[] { (-12.0, -9.0, 2.6), (-2, -11, 1.8), (13, -8, 2.4), (18, -4, 1.5) })
                {
                    back.fill(Shape.ellipse(sx, sy, size * 1.3, size), shell[4]);
                }
            }, Palette.PLUM);
            foreach (var stalk in new[] { -9.0, 7 })
            {
                canvas.layer(eye => eye.fill(Shape.circle(stalk, -21, 6), mood == Mood.Hurt ? shell[3] : Palette.WHITE), Palette.PLUM);
                // A hurt crab gets a drawn-up eye from Face and skips the pupil and the lid below.
                if (mood == Mood.Hurt)
                {
                    Face.eye(canvas, stalk, -21, 7, 8, mood, 0, stalk < 0 ? 1 : -1);
                    continue;
                }

                canvas.fill(Shape.ellipse(stalk - 2, -20.5, 2.6, 3.4), Palette.PLUM);
                canvas.fill(Shape.circle(stalk - 3, -22, 1.2), Palette.WHITE);
                double inner = stalk < 0 ? 1 : -1;
                // The lid is cut to the eyeball and hangs lower on the side towards the other eye,
                // which makes the scowl. For the left eye its edge runs from -25.5 outside to
                // -22.5 inside; the right eye mirrors that.
                canvas.fill(Shape.polygon(stalk - 7, -28, stalk + 7, -28, stalk + (inner > 0 ? 6.5 : 6), -22 - (inner > 0 ? 0.5 : 3.5), stalk - (inner > 0 ? 6 : 6.5), -22 - (inner > 0 ? 3.5 : 0.5)).within(Shape.circle(stalk, -21, 6)), shell[2]);
            }

            if (mood is Mood.Strike or Mood.Hurt)
            {
                canvas.fill(Shape.ellipse(-3, 3, 5, mood == Mood.Strike ? 4.5 : 2.6), Palette.PLUM);
                canvas.fill(Shape.ellipse(-3, 4.5, 3, 2), Palette.red[2]);
            }
            else
            {
                canvas.fill(Shape.curve(1.8, 1.8, -8, 1.5, -3, 4.2, 2, 1.5), Palette.PLUM);
            }
        });
        (var cx, var cy, var turn, var open) = cell switch
        {
            1 => (x - 32, y - 9.0, -30.0, 6.0),
            2 => (x - 27, y - 22, -8, 13),
            3 => (x - 35, y - 1, -60, 13),
            4 => (x - 29, y + 5, -100, 3),
            _ => (x - 31, y - 11, -26, 6),
        };
        claw(canvas, x - 20, y, cx, cy, 15, turn, open, shell, 1.15, 0.2);
    }

    /// <summary>An arm and its pincers, which open upwards before they are turned.</summary>
    public static void claw(Canvas canvas, double shoulderX, double shoulderY, double x, double y, double size, double turn, double open, Ramp shell, double thick, double tone)
    {
        // The middle of the arm is set 2 below the lower of its two ends, as y grows downwards, so
        // the elbow always hangs. From a shoulder at -20 to a claw at -31 it lies at -18.
        canvas.layer(arm => arm.body(Shape.curve(7 * thick, 6 * thick, shoulderX, shoulderY, (shoulderX + x) / 2, Math.Max(shoulderY, y) + 2, x, y), shell, 3, tone - 0.4), Palette.PLUM);
        // The pincer is drawn for a size of 14 and scaled from there: 15 gives about 1.07 and 12
        // about 0.86. The opening is scaled along with it.
        canvas.part(x, y, turn, size / 14, () => canvas.layer(pincer =>
        {
            // The opening pushes the two tips apart, by 0.5 of it to the left and 0.6 to the
            // right. At 3 they stand 11.3 apart, at 13 they stand 22.3.
            pincer.body(Shape.blob(-2, 5, -11, -1, -11 - open * 0.3, -12, -4 - open * 0.5, -21, -4.5 - open * 0.1, -12, 0, -6, 4, 2), shell, 6, tone + 0.2);
            pincer.body(Shape.blob(-3, 4, 0, -6, 5 + open * 0.2, -11, 4 + open * 0.6, -18, 11 + open * 0.4, -9, 9, 1, 3, 6), shell, 5, tone);
        }, Palette.PLUM));
    }

    public static void snail(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        Ramp skin = Coats.cream, shell = Coats.clay;
        // A positive stretch sends the head forward and a negative one draws it in. The neck is a
        // height, so -25 in cell 2 holds the head highest and -9 in cell 4 lowest.
        double stretch = cell switch { 1 => 5, 2 => -3, 3 => 9, 4 => -8, _ => 0 }, neck = cell switch { 3 => -14, 4 => -9, 2 => -25, _ => -21 };
        canvas.fill(Shape.ellipse(0, -1, 31, 5), Palette.PLUM, 0.3);
        void stalk(double x, double y, double tone) => canvas.layer(eye =>
        {
            eye.body(Shape.stroke(4, 3.6, x + 5, y + 12, x, y), skin, 2, tone);
            eye.fill(Shape.circle(x, y - 2, 5), mood == Mood.Hurt ? skin[2] : Palette.WHITE);
        }, Palette.PLUM);
        var headX = -24 - stretch;
        // The far stalk is drawn before the body and the near one after it, so only the near one
        // shows its root.
        stalk(headX + 5, neck - 16, -0.6);
        canvas.layer(foot =>
        {
            var body = Shape.blob(headX - 7, neck + 2, headX, neck - 7, headX + 10, neck - 3, -10, -12, 14, -9, 34 - stretch * 0.4, -1, 10, 0, -12, 0, -22 - stretch, -1, headX - 6, neck + 11);
            foot.body(body, skin, 8, 0);
            foot.fill(Shape.box(-40 - stretch, -3.4, 90, 2).within(body), skin[1]);
        }, Palette.PLUM);
        stalk(headX - 3, neck - 15, 0.2);
        foreach ((var x, var inner) in new[] { (headX + 5, -1), (headX - 3, 1) })
        {
            // This must match the stalks above, which put each eyeball 2 above the height they are
            // given: -15 becomes -17 for the near eye and -16 becomes -18 for the far one.
            var y = neck - (inner > 0 ? 17 : 18);
            if (mood == Mood.Hurt)
            {
                Face.eye(canvas, x, y, 7, 7, mood, 0, inner);
                continue;
            }

            canvas.fill(Shape.ellipse(x - 1.4, y + 0.4, 2.4, 3), Palette.PLUM);
            canvas.fill(Shape.circle(x - 2.2, y - 0.8, 1), Palette.WHITE);
            // The brow falls 3 towards the other eye, so its slope flips with the side.
            canvas.fill(Shape.stroke(2, 2, x - 5, y - 4 + (inner < 0 ? 2 : -1), x + 5, y - 4 + (inner < 0 ? -1 : 2)), Palette.PLUM);
        }

        canvas.fill(mood is Mood.Strike or Mood.Hurt ? Shape.ellipse(headX - 3, neck + 4, 3.4, 3) : Shape.curve(1.6, 1.6, headX - 6, neck + 3, headX - 2, neck + 5, headX + 2, neck + 3), Palette.PLUM);
        // The house comes last, over the back, and tilts with the stretch: 9 turns it by 6.3, -8
        // by -5.6 the other way.
        canvas.part(5, cell == 4 ? -21 : -23, stretch * 0.7, 1, () => canvas.layer(house =>
        {
            var ball = Shape.circle(0, 0, 21);
            house.body(ball, shell, 17, 0.1);
            var spiral = new List<double>();
            for (var i = 0; i < 26; i++)
            {
                // The line winds inwards for nearly two turns, from 17.5 to 1 at the last of the
                // 26 points. Two more points would make the reach negative and throw the line
                // across the middle, so a longer spiral needs a smaller decrease.
                double angle = i * 0.46, reach = 17.5 - i * 0.66;
                spiral.AddRange([Math.Cos(angle + 0.8) * reach, Math.Sin(angle + 0.8) * reach]);
            }

            house.fill(Shape.stroke(3.4, 2, [.. spiral]), shell[0]);
            // The light line is the same spiral moved up and to the left of the dark one, which
            // makes the groove look carved.
            house.fill(Shape.stroke(1.6, 1, [.. spiral]).move(-1.6, -1.6).within(ball), shell[4]);
            house.fill(Shape.ellipse(-8, -13, 4, 2.2), Palette.CREAM);
        }, Palette.PLUM));
    }

    public static void turtle(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        Ramp skin = Coats.jade, shell = Coats.gold;
        double hop = cell is 1 or 2 ? 1 : 0, x = cell switch { 3 => -3, 4 => 3, _ => 0 };
        canvas.fill(Shape.ellipse(0, -1, 34, 5), Palette.PLUM, 0.3);
        void leg(double at, double step, double tone) => canvas.layer(foot =>
        {
            foot.body(Shape.curve(12, 9, x + at, -15, x + at + step * 0.5, -9, x + at + step, -5), skin, 5, tone);
            foot.fill(Shape.circle(x + at + step - 4, -1.6, 1.4).and(Shape.circle(x + at + step, -1, 1.4)), Palette.CREAM);
        }, Palette.PLUM);
        double stride = cell switch { 1 => 6, 2 => -6, _ => 0 };
        canvas.layer(tail => tail.body(Shape.polygon(x + 22, -13, x + 36, -5, x + 22, -5), skin, 3, -0.3), Palette.PLUM);
        // Legs swing in diagonal pairs: near front with far hind, far front with near hind. The
        // far two come first and darker, and all four before the shell, which covers where they
        // join.
        leg(-13, -stride, -0.9);
        leg(18, stride, -0.9);
        leg(-17, stride - 2, 0.1);
        leg(14, -stride, 0.1);
        (var hx, var hy) = cell switch { 2 => (-31.0, -34.0), 3 => (-45, -25), 4 => (-24, -17), 1 => (-32, -30), _ => (-31, -31) };
        canvas.layer(neck => neck.body(Shape.curve(13, 11, x - 15, -16, (hx - 15) / 2 + x, -18, hx + 6, hy + 5), skin, 5, -0.2), Palette.PLUM);
        // The shell alone is lifted by 1 during a step, while the feet stay on the ground.
        canvas.part(x, -hop, cell == 4 ? 6 : 0, 1, () =>
        {
            canvas.layer(back =>
            {
                var dome = Shape.blob(-28, -12, -24, -27, -10, -38, 8, -39, 23, -29, 30, -12, 14, -8, -14, -8);
                back.body(dome, shell, 17, -0.2);
                foreach ((var px, var py, var size) in new[] { (-1.0, -28.0, 8.5), (-15, -21, 6), (14, -21, 6.5) })
                {
                    var plate = Shape.polygon(px - size, py, px - size * 0.5, py - size * 0.9, px + size * 0.5, py - size * 0.9, px + size, py, px + size * 0.5, py + size * 0.8, px - size * 0.5, py + size * 0.8).within(dome);
                    // A wider plate in the darkest use of the shell's ramp goes under each jade
                    // one and shows about it as a seam. Both are clipped to the dome, so plates
                    // near its edge cannot stick out.
                    back.fill(plate.grow(1.2).within(dome), shell[0]);
                    back.body(plate, Coats.jade, 4, 0.1);
                }
            }, Palette.PLUM);
            // The rim follows the dome because it has to cover its lower edge and the tops of the
            // legs.
            canvas.layer(rim => rim.body(Shape.curve(7, 7, -29, -13, -14, -9, 14, -9, 31, -13), shell, 3, 0.2), Palette.PLUM);
        });
        canvas.part(hx + x, hy, cell == 4 ? 12 : 0, 1, () =>
        {
            canvas.layer(head =>
            {
                var skull = Shape.circle(0, 0, 10.5).melt(Shape.stroke(11, 8, -4, 3, -10, 4), 4);
                head.body(skull, skin, 9, 0.3);
                head.fill(Shape.ellipse(-5, 9, 11, 4).within(skull), skin[4]);
            }, Palette.PLUM);
            canvas.layer(beard => beard.body(Shape.polygon(-10, 8, -3, 9, -5, 14, -8, 18, -9, 13), Coats.white, 3, 0), Palette.PLUM);
            Face.eye(canvas, -4, -2, 7.6, 8, mood, Palette.fire[2], -1);
            canvas.fill(Shape.curve(2.8, 2, -9, -8, -4, -9.5, 3, -7), Palette.WHITE);
            canvas.fill(mood == Mood.Strike ? Shape.polygon(-15, 4.5, -5, 3.5, -7, 8, -13, 8.5) : Shape.curve(1.6, 1.6, -14, 5, -9, 6.4, -4, 4), mood == Mood.Strike ? Palette.red[1] : Palette.PLUM);
        });
    }

    public static void spider(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var fur = Coats.black;
        double x = cell switch { 3 => -5, 4 => 4, _ => 0 }, y = cell switch { 1 => -19, 2 => -23, 3 => -21, 4 => -17, _ => -20 };
        canvas.fill(Shape.ellipse(0, -1, 36, 6), Palette.PLUM, 0.3);
        // Called twice with the belly between: the first call draws the legs with index 0 and 1 on
        // both sides, the second those with 2 and 3.
        void legs(bool isFar)
        {
            for (var i = 0; i < 4; i++)
            {
                foreach (var side in new[] { 1, -1 })
                {
                    var isBack = i < 2;
                    if (isBack != isFar)
                    {
                        continue;
                    }

                    // Neighbouring legs take turns: in cell 1 indexes 0 and 2 lift on the right
                    // and 1 and 3 on the left, in cell 2 the reverse. The reach leaves out x, so
                    // the feet stay planted when the body shifts; rear legs get 14 more to show
                    // from behind the belly.
                    double step = cell is 1 or 2 && (i + cell + (side > 0 ? 1 : 0)) % 2 == 0 ? 5 : 0, reach = side * (20 + i * 5 + (isBack ? 14 : 0));
                    double footY = isBack ? -8 - i * 2 : -3;
                    (var kneeY, var footX, var down) = cell == 3 && side < 0 && i >= 2 ? (y - 24, x - 38 + i * 3, y - 10 + i * 3) : (y - 16 + i * 2, reach, footY - step);
                    // In cell 3 the two front legs on the left take another path, with a higher
                    // knee and feet off the ground: index 2 ends at (-37, -25) instead of (-30,
                    // -3).
                    canvas.layer(leg =>
                    {
                        leg.body(Shape.stroke(5.5, 2.6, x + side * 8, y, x + side * (17 + i * 3), kneeY, footX, down), fur, 3, isFar ? -0.5 : 0.3);
                        leg.fill(Shape.circle(x + side * (17 + i * 3), kneeY, 2.2), Palette.red[2]);
                    }, Palette.PLUM);
                }
            }
        }

        legs(isFar: true);
        canvas.layer(belly =>
        {
            var ball = Shape.ellipse(x + 9, y - 9, 19, 17);
            belly.body(ball, fur, 15, 0.1);
            belly.fill(Shape.polygon(x + 5, y - 21, x + 15, y - 21, x + 11, y - 13, x + 16, y - 5, x + 5, y - 5, x + 9, y - 13).within(ball), Palette.red[2]);
            belly.fill(Shape.polygon(x + 6, y - 20, x + 11, y - 20, x + 10, y - 15).within(ball), Palette.red[3]);
        }, Palette.PLUM);
        legs(isFar: false);
        canvas.layer(head => head.body(Shape.ellipse(x - 8, y + 2, 13.5, 11.5), fur, 11, 0.3), Palette.PLUM);
        if (mood == Mood.Hurt)
        {
            Face.eye(canvas, x - 13, y, 8, 8, mood, 0, 1);
            Face.eye(canvas, x - 2, y, 8, 8, mood, 0, -1);
        }
        else
        {
            // Each eye is three discs, dark edge, red and glint, and their order matters. The
            // glint is set by the eye's own size, up and to the left, so small eyes keep it
            // inside.
            foreach ((var ex, var ey, var size) in new[] { (-13.0, 1.0, 4.0), (-3, 1, 4.4), (-17, -5, 2), (-9, -6, 2.3), (-1, -6, 2), (4, -3, 1.8) })
            {
                canvas.fill(Shape.circle(x + ex, y + ey, size + 1), Palette.PLUM);
                canvas.fill(Shape.circle(x + ex, y + ey, size), Palette.red[2]);
                canvas.fill(Shape.circle(x + ex - size * 0.3, y + ey - size * 0.3, size * 0.4), Palette.CREAM);
            }
        }

        foreach (var fang in new[] { -12.0, -5 })
        {
            // The tips bend towards each other, from roots 7 apart to 3 apart, and reach 4 lower
            // in a strike.
            canvas.layer(tooth => tooth.body(Shape.curve(4.4, 1.6, x + fang, y + 9, x + fang - 1, y + 14, x + fang + (fang < -8 ? 2 : -2), y + (mood == Mood.Strike ? 21 : 17)), Coats.bone, 2, 0.3), Palette.PLUM);
        }
    }
}
