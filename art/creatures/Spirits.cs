/*
 * Paints animation cells of living plants, flames and objects onto a canvas, one cell per call. A
 * public method turns the cell number into offsets through switch expressions, then draws from
 * back to front, so a later call covers an earlier one. Coordinates start at the creature's foot
 * with y running down, which makes heights negative. Canvas.part opens a moved, turned and scaled
 * frame for the body, while shapes drawn outside it stay put when the body leans. Four of the
 * creatures cast the cell to Mood for eyes and mouth, so that enum's order must agree with the
 * poses; the jar counts its own cells from 0 to 5.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Plants, flames and things that have come to life.</summary>
public static class Spirits
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>
    /// The blade grows from the origin up to -length, so x and y fix its root and turn swings the
    /// tip about that point: 0 points up, 180 down. It reaches its full width 40 percent of the way
    /// along. Callers lower the tone for petals further back.
    /// </summary>
    private static void petal(Canvas canvas, double x, double y, double turn, double length, double width, Ramp ramp, double tone) => canvas.part(x, y, turn, 1, () => layer(canvas, leaf =>
    {
        var blade = Shape.blob(0, 2, -width * 0.5, -length * 0.4, -width * 0.32, -length * 0.75, 0, -length, width * 0.32, -length * 0.75, width * 0.5, -length * 0.4);
        leaf.body(blade, ramp, width * 0.45, tone);
        leaf.fill(Shape.stroke(1.2, 1, 0, -length * 0.15, 0, -length * 0.7), ramp[2]);
    }));

    /// <summary>The queen of the lotus pond, who walks on her roots.</summary>
    public static void lotusQueen(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        canvas.fill(Shape.ellipse(0, -1, 28, 5), Palette.PLUM, 0.3);
        double x = cell switch { 3 => -5, 4 => 4, _ => 0 }, rise = cell switch { 1 => 1.5, 2 => 1.5, 3 => 2, 4 => -3, _ => 0 }, lean = cell switch { 1 => -2, 2 => 3, 3 => -9, 4 => 10, _ => 0 };
        // Spreads or closes both rings of petals. In the back ring the outermost petal, i = 3,
        // turns 3 * (21 + 5) = 78 degrees in cell 3 but 3 * (21 - 3) = 54 in cell 4.
        double open = cell switch { 2 => 4, 3 => 10, 4 => -6, _ => 0 };
        for (var i = 0; i < 5; i++)
        {
            // The walk lifts alternate roots by 3: i = 1 and 3 in cell 1, then i = 0, 2 and 4 in
            // cell 2.
            double step = cell is 1 or 2 && (i + cell) % 2 == 0 ? 3 : 0, foot = (i - 2) * 9;
            // Roots are drawn before the body's frame opens. Their upper ends take x and rise to
            // stay joined to the body, while the feet keep their places from -18 to 18 as it
            // sways.
            layer(canvas, root => root.body(Shape.curve(6, 2.6, x + (i - 2) * 4, -17 - rise, foot * 0.8, -8 - step, foot, -2 - step), Coats.jade, 3, i % 2 == 0 ? -0.6 : 0));
        }

        canvas.part(x, -rise, lean, 1, () =>
        {
            void vine(double side, double reachX, double reachY, double tone)
            {
                layer(canvas, arm => arm.body(Shape.curve(5.5, 4, side * 9, -24, side * 18, -20, reachX, reachY), Coats.green, 3, tone));
                petal(canvas, reachX, reachY, side > 0 ? 70 : cell == 3 ? -80 : -60, 15, 11, Coats.green, tone + 0.2);
            }

            // This arm comes first, so that the flower covers its root. The other is drawn last
            // and passes in front.
            vine(1, 25, cell == 2 ? -32 : -22, -0.5);
            for (var i = 0; i < 5; i++)
            {
                // Turns run from 234 down to 126 around 180, so these leaves fan out downward with
                // the outer ones pointing away from the middle.
                petal(canvas, (i - 2) * 5, -20, 180 + (2 - i) * 27, 15, 13, Coats.green, i % 2 == 0 ? -0.4 : 0.1);
            }

            // Outer petals come first and the upright one last, which overlaps them evenly on both
            // sides. Counting from -3 to 3 would make them all lap one way.
            foreach (var i in new[] { -3, 3, -2, 2, -1, 1, 0 })
            {
                petal(canvas, i * 3, -35, i * (21 + open * 0.5), 33 - Math.Abs(i) * 1.5, 19, Coats.pink, -0.2 - Math.Abs(i) * 0.12);
            }

            layer(canvas, head => head.body(Shape.ellipse(0, -36, 15, 13.5), new Ramp(0x468741, 0x7BB54A, 0xBFE070, Palette.CREAM, Palette.WHITE), 10, 0));
            for (var i = 0; i < 5; i++)
            {
                layer(canvas, seed => seed.body(Shape.ellipse((i - 2) * 5.6, -47 + Math.Abs(i - 2) * 1.6, 2.6, 3.2), Coats.gold, 2, 0.4));
            }

            Face.eye(canvas, -7.5, -35, 8, 9.5, mood, Palette.purple[2], 1);
            Face.eye(canvas, 4.5, -35, 8, 9.5, mood, Palette.purple[2], -1);
            canvas.fill(Shape.ellipse(-12, -30, 2.6, 1.6).and(Shape.ellipse(9, -30, 2.6, 1.6)), Coats.pink[2]);
            canvas.fill(mood is Mood.Strike or Mood.Hurt ? Shape.ellipse(-1.5, -27.5, 3.2, 2.8) : Shape.curve(1.6, 1.6, -4, -28, -1.5, -27, 1, -28), Palette.red[1]);
            // Again from the outside in, and after the face, because this collar has to lie over
            // the lower edge of the head.
            foreach (var i in new[] { -2, 2, -1, 1, 0 })
            {
                petal(canvas, i * 7, -13, i * (24 + open * 0.4), 15 - Math.Abs(i), 15, Coats.pink, 0.5 - Math.Abs(i) * 0.15);
            }

            if (cell == 3)
            {
                vine(-1, -38, -30, 0.2);
            }
            else
            {
                vine(-1, -25, cell == 1 ? -18 : cell == 2 ? -36 : -22, 0.1);
            }
        });
    }

    /// <summary>A jar whose seal comes off as something looks out of it.</summary>
    public static void jar(Canvas canvas, int cell)
    {
        // Goes from 0 for the shut jar to 1 in cell 5 and drives glow, ghost, paper and lid
        // together. The divisor has to be a double, or integer division would give 0 up to cell 4.
        var open = cell / 5.0;
        canvas.fill(Shape.ellipse(0, -2, 25, 6), Palette.PLUM, 0.3);
        double shake = cell is 1 or 3 ? -1 : cell is 2 ? 1 : 0;
        canvas.part(shake, 0, shake * 2, 0.9, () =>
        {
            if (cell > 0)
            {
                // The mist's top climbs from -45 in cell 1 to -65 in cell 5, and the face is
                // placed from it, so eyes and mouth rise along.
                var top = -40 - open * 25;
                Face.halo(canvas, 0, -44, 22, 16 + open * 14, Palette.jade[3], 0.5);
                layer(canvas, ghost =>
                {
                    // The lower corners stay at -36, just under the pot's upper edge at -38. The
                    // pot is painted afterwards and hides them, so the mist seems to come from
                    // inside.
                    var mist = Shape.blob(-10, -36, -12 - open * 4, top + 14, -8, top + 2, 1, top - 2, 10, top + 3, 13 + open * 3, top + 14, 10, -36);
                    ghost.body(mist, new Ramp(0x1E6266, 0x34998A, 0x79D4AC, 0xD3F7E6, Palette.WHITE), 11, 0.2);
                });
                if (cell > 1)
                {
                    Face.eye(canvas, -6, top + 12, 7.5, 9, Mood.Calm, Palette.fire[2], 1);
                    Face.eye(canvas, 4, top + 12, 7.5, 9, Mood.Calm, Palette.fire[2], -1);
                }

                if (cell > 3)
                {
                    canvas.fill(Shape.blob(-7, top + 20, -1, top + 19, 5, top + 20, 3, top + 25 + (cell - 4) * 2, -5, top + 25 + (cell - 4) * 2), Palette.PLUM);
                    Face.fang(canvas, -4, top + 20, 3, 2.4);
                    Face.fang(canvas, 2, top + 20, 3, 2.4);
                    foreach (var side in new[] { -1, 1 })
                    {
                        // The inner ends at 11 vanish under the lip, which reaches out to 14, so
                        // the hands seem to grip it. From cell 4 to 5 the knuckles go up from -45
                        // to -49.
                        layer(canvas, hand => hand.body(Shape.blob(side * 11, -42, side * 18, -45 - (cell - 4) * 4, side * 22, -41 - (cell - 4) * 3, side * 18, -36, side * 12, -36), Coats.jade, 4, 0.8));
                    }
                }
            }

            layer(canvas, pot =>
            {
                var belly = Shape.blob(-12, -38, 12, -38, 23, -27, 23, -13, 13, -1, -13, -1, -23, -13, -23, -27);
                pot.body(belly, Coats.clay, 15, 0);
                pot.fill(Shape.curve(2.4, 2.4, -24, -27, 0, -24, 24, -27).and(Shape.curve(2.4, 2.4, -23, -9, 0, -6, 23, -9)).within(belly), Coats.gold[2]);
                for (var i = -2; i <= 2; i++)
                {
                    pot.fill(Shape.ring(i * 9 + 0.5, -16.5 + Math.Abs(i) * -0.6, 3.2, 1.6).within(belly), Coats.gold[3]);
                }
            });
            layer(canvas, lip => lip.body(Shape.box(-14, -41, 28, 5.5, 2.5), Coats.clay, 3, 0.4));
            layer(canvas, charm =>
            {
                // Stays 0 while open is at most 0.3, so the paper holds through cell 1; it is 1.4
                // in cell 2 and 9.8 in cell 5. The upper left corner takes no share, and the strip
                // peels away from there.
                var loose = Math.Max(0, open - 0.3) * 14;
                var paper = Shape.polygon(-6, -35, 5, -35 + loose * 0.3, 6 + loose * 0.4, -15, -5 + loose * 0.5, -14);
                charm.fill(paper, Palette.fire[4]);
                charm.fill(Shape.stroke(1.6, 1.6, -2, -32, 2, -32).and(Shape.stroke(1.6, 1.6, 0, -32, 0.6, -18)).and(Shape.stroke(1.6, 1.6, -3, -27, 3.4, -26)).and(Shape.stroke(1.6, 1.6, -2, -21, 4, -20)).within(paper), Palette.red[2]);
            });
            // The lid hops up 3 without tilting in cell 1, then rises by 13.8 at 15.6 degrees in
            // cell 2 and ends 27 up at 24 degrees.
            double lift = cell switch { 0 => 0, 1 => 3, _ => 5 + open * 22 }, tilt = cell > 1 ? 10 + open * 14 : 0;
            canvas.part(open * 7, -42 - lift, tilt, 1, () => layer(canvas, lid =>
            {
                lid.body(Shape.blob(-13, 1, -10, -5, 0, -8, 10, -5, 13, 1, 0, 3), Palette.red, 6, 0.1);
                lid.body(Shape.circle(0, -8, 3.4), Coats.gold, 2, 0.4);
            }));
        });
    }

    /// <summary>A cold flame over old graves.</summary>
    public static void wisp(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        Ramp fire = new(0x1E2F5C, 0x2A5796, 0x3C86C8, 0x7ADBE5, 0xD3F7E6, Palette.WHITE);
        double sway = cell switch { 1 => 5, 2 => -5, 3 => 13, 4 => -10, _ => 0 }, x = cell switch { 3 => -6, 4 => 4, _ => 0 }, y = cell switch { 1 => -23, 2 => -25, _ => -24 };
        Face.halo(canvas, x, y, 30, 28, fire[3], 0.3);
        canvas.part(x, y, 0, 1, () =>
        {
            canvas.layer(flame =>
            {
                // Sway enters the upper points in different shares and leaves the foot alone, so
                // the flame bends instead of sliding. In cell 3 the tip moves by the full 13, from
                // 2 to 15.
                var tongue = Shape.blob(-17, 4, -17, -9, -11, -17, -9 + sway, -28, -3 + sway * 0.5, -22, 2 + sway, -38, 9 + sway * 0.4, -23, 14 + sway * 0.6, -27, 17, -10, 17, 5, 9, 15, -9, 15);
                flame.body(tongue, fire, 9, -0.5);
                flame.body(Shape.blob(-12, 4, -11, -8, -4, -15, 2 + sway * 0.6, -26, 8, -13, 12, -5, 12, 5, 6, 11, -6, 11), fire, 6, 0.9);
            }, fire[0]);
            Face.eye(canvas, -7, -1, 8, 11, mood, Palette.purple[1], 1);
            Face.eye(canvas, 5, -1, 8, 11, mood, Palette.purple[1], -1);
            canvas.fill(mood is Mood.Strike or Mood.Hurt ? Shape.ellipse(-1, 9, 4.5, 4) : Shape.curve(1.8, 1.8, -5, 8, -2, 9.6, 0, 8, 3, 9.6), fire[0]);
            foreach (var side in new[] { -1, 1 })
            {
                // In cell 3 the left hand shoots out to -29 while the right stays at 21; in cell 2
                // both go out to 23.
                double reach = side < 0 && cell == 3 ? -29 : side * (21 + (cell == 2 ? 2 : 0)), height = cell switch { 1 => 4, 2 => -2, 3 => -4, 4 => 9, _ => 1 };
                canvas.layer(hand => hand.body(Shape.circle(reach, height, 5).and(Shape.polygon(reach - 3, height + 2, reach + 4, height + 3, reach + 3, height + 11)), fire, 4, 0.3), fire[0]);
            }
        });
        foreach ((var sx, var sy, var size) in new[] { (-22.0, -34.0, 2.4), (19, -38, 2), (24, -18, 1.6) })
        {
            // Adding 24 cancels the body's resting height, so sy counts from the ground and keeps
            // just the small bob. The climb goes 0, 3, 6 and starts again at cell 3: in cell 2 the
            // first spark lies at (-23.5, -41).
            canvas.fill(Shape.circle(x + sx + sway * 0.3, y + 24 + sy - (cell % 3) * 3, size), fire[4]);
        }
    }

    /// <summary>A paper lantern that sticks out its tongue.</summary>
    public static void lantern(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        double lean = cell switch { 1 => -7, 2 => 7, 3 => -16, 4 => 18, _ => 0 }, x = cell switch { 3 => -5, 4 => 3, _ => 0 };
        Face.halo(canvas, x, -26, 30, 26, Palette.fire[3], 0.35);
        // The frame's origin is the hook, 48 above the ground, so the lantern swings from its top
        // and y counts downward inside.
        canvas.part(x, -48, lean, 1, () =>
        {
            layer(canvas, tassel =>
            {
                // Moves the hem of the tassel but not its top: a lean of -16 gives 8, which puts
                // the hem between 3 and 13.
                var swing = -lean * 0.5;
                tassel.body(Shape.polygon(-3, 38, 3, 38, 5 + swing, 50, -5 + swing, 50), Coats.gold, 3, 0.2);
                tassel.body(Shape.circle(0, 37, 3), Palette.red, 2);
            });
            layer(canvas, hook => hook.body(Shape.ring(0, -3, 4, 2.4), Coats.gold, 2));
            layer(canvas, paper =>
            {
                var ball = Shape.blob(-10, 3, 10, 3, 21, 11, 22, 21, 18, 30, 9, 34, -9, 34, -18, 30, -22, 21, -21, 11);
                paper.body(ball, Palette.fire, 15, -0.8);
                foreach (var rib in new[] { -13.0, 0, 13 })
                {
                    paper.fill(Shape.curve(1.3, 1.3, rib * 0.5, 3, rib * 1.15, 18, rib * 0.5, 34).within(ball), Palette.red[1]);
                }

                // A strike drops the lower lip by 3. The upper lip stays, so the fangs set along
                // it need no change.
                paper.fill(Shape.blob(-18, 25, -8, 21, 6, 21, 18, 25, 10, 30 + (mood == Mood.Strike ? 3 : 0), -10, 30 + (mood == Mood.Strike ? 3 : 0)), Palette.PLUM);
                for (var i = 0; i < 5; i++)
                {
                    Face.fang(paper, -12 + i * 6, 22.5 + Math.Abs(i - 2) * 0.8, 3.4, 4);
                }
            });
            // Painted after the paper, so that the two caps cover the rib ends at 3 and 34.
            layer(canvas, cap =>
            {
                cap.body(Shape.box(-11, 0, 22, 5, 1.5), Coats.gold, 3, 0.2);
                cap.body(Shape.box(-10, 32, 20, 5, 1.5), Coats.gold, 3, 0);
            });
            Face.eye(canvas, -1, 14, 15, 13, mood, Palette.jade[2], -1, isFierce: mood == Mood.Strike);
            layer(canvas, tongue => tongue.body(cell == 3 ? Shape.curve(9, 6, -2, 28, -14, 36, -28, 30) : Shape.curve(9, 6, -2, 28, -4, 34, -3 - lean * 0.4, 42), Coats.pink, 4, 0.1));
        });
    }

    /// <summary>A toadstool that hops and breathes out spores.</summary>
    public static void toadstool(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        // Positive squash presses the toadstool down and out, negative stretches it. The hop in
        // cell 1 pairs a rise of 9 with a stretch of 3.
        double rise = cell == 1 ? 9 : 0, squash = cell switch { 1 => -3, 2 => 4, 3 => -2, 4 => 5, _ => 0 }, lean = cell switch { 3 => -6, 4 => 5, _ => 0 };
        // Lies outside the moving frame, so it stays on the ground and shrinks from 21 to 15
        // during the hop.
        canvas.fill(Shape.ellipse(0, -1, cell == 1 ? 15 : 21, 5), Palette.PLUM, 0.3);
        canvas.part(0, -rise, lean, 1, () =>
        {
            foreach (var side in new[] { 1, -1 })
            {
                layer(canvas, foot => foot.body(Shape.ellipse(side * 8 - 1, -2 + (cell == 1 ? 1 : 0), 6.5, 4.2), Coats.cream, 3, side > 0 ? -0.8 : -0.3));
            }

            layer(canvas, stem => stem.body(Shape.blob(-11 - squash * 0.4, -25 + squash, 11 + squash * 0.4, -25 + squash, 15 + squash * 0.4, -9, 10, -2, -10, -2, -15 - squash * 0.4, -9), Coats.cream, 10, -0.1));
            layer(canvas, cap =>
            {
                // The crown sinks 1.6 times as far as the rim, which flattens the cap. With squash
                // 5 the rim goes from -23 to -18 and the top from -50 to -42, so 27 of height
                // become 24.
                var dome = Shape.blob(-27 - squash, -23 + squash, -24, -36 + squash, -10, -49 + squash * 1.6, 8, -50 + squash * 1.6, 24, -37 + squash, 27 + squash, -23 + squash, 12, -19 + squash, -12, -19 + squash);
                cap.body(dome, Coats.violet, 17, -0.2);
                foreach ((var x, var y, var size) in new[] { (-12.0, -38.0, 5.5), (5, -43, 4.2), (17, -31, 4.6), (-1, -29, 3.2), (-21, -27, 2.8) })
                {
                    // Spots sink with the rim's share of the squash, and clipping to the dome
                    // keeps those near the edge from spilling over.
                    cap.fill(Shape.ellipse(x, y + squash, size * 1.15, size).within(dome), Palette.fire[4]);
                    cap.fill(Shape.ellipse(x - 1, y - 1 + squash, size * 0.7, size * 0.55).within(dome), Palette.CREAM);
                }
            });
            Face.eye(canvas, -7.5, -13 + squash * 0.4, 7.5, 9, mood, Palette.purple[2], 1);
            Face.eye(canvas, 4, -13 + squash * 0.4, 7.5, 9, mood, Palette.purple[2], -1);
            canvas.fill(mood is Mood.Strike ? Shape.ellipse(-2, -5.4, 4, 3) : Shape.curve(1.6, 1.6, -5, -6, -2, -5, 1, -6), Palette.PLUM);
        });
        if (mood == Mood.Strike)
        {
            // The spores are placed from the ground outside the leaning frame, so the body's tilt
            // does not carry them along.
            foreach ((var x, var y, var size) in new[] { (-26.0, -12.0, 5.0), (-35, -18, 7), (-37, -7, 4.5), (-46, -13, 4) })
            {
                canvas.fill(Shape.circle(x, y, size), Palette.purple[3], 0.75);
                canvas.fill(Shape.circle(x - size * 0.3, y - size * 0.3, size * 0.5), Palette.WHITE, 0.7);
            }
        }
    }
}
