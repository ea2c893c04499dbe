/*
 * Draws a dragon mount from the side, the front or behind, with a roll that shifts coils, feet and
 * head from step to step. draw turns the step into a roll and hands it to one of the three views,
 * which build the beast from far to near, since later shapes cover earlier ones. Body parts go
 * through layer, which outlines a group as one piece; eyes and whiskers go straight on to the
 * canvas. The ground is y = 0 and heights are negative; in the side view the head points towards
 * negative x.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.People;

/// <summary>A river dragon to ride on: its coils roll from step to step, and its feet hardly touch the ground.</summary>
public static class Dragon
{
    private static readonly Ramp belly = Dyes.gold, mane = Dyes.amber;

    /// <summary>
    /// Steps 2 and 4 are the ends of the swing, 3 and -3; step 3 and unlisted steps, 0 among them,
    /// give the pose at rest. A facing other than Left or Down gets the back view.
    /// </summary>
    public static void draw(Canvas canvas, Facing facing, int step)
    {
        double roll = step switch { 1 => 1, 2 => 3, 3 => 0, 4 => -3, _ => 0 };
        (facing switch { Facing.Left => side, Facing.Down => front, _ => (Action<Canvas, double>)back })(canvas, roll);
    }

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Dyes.OUTLINE);

    /// <summary>
    /// The leg hangs from x, top and ends at x + reach, with the toes going down to the ground
    /// line. Callers put the roll into reach, so the foot swings while the hip stays.
    /// </summary>
    private static void claw(Canvas canvas, double x, double top, double reach, double tone) => layer(canvas, front =>
    {
        front.body(Shape.curve(11, 7, x, top, x + 3, top + 10, x + reach, -6), Dyes.jade, 4, tone);
        foreach (var toe in new[] { -4.0, 0, 4 })
        {
            front.fill(Shape.stroke(3.4, 1.4, x + reach + toe * 0.6, -5, x + reach + toe - 2, 0), belly[3]);
        }
    });

    /// <summary>
    /// outline holds x, y pairs round the edge, so its count must be even. The copy shrunk by 3
    /// makes a gold core with an amber rim left all round.
    /// </summary>
    private static void tuft(Canvas canvas, params double[] outline) => layer(canvas, front =>
    {
        var flame = Shape.blob(outline);
        front.body(flame, mane, 5, 0);
        front.body(flame.grow(-3), Dyes.gold, 4, 0.6);
    });

    private static void side(Canvas canvas, double roll)
    {
        // The tail tuft moves by the same - roll as the last point of the spine below; change one
        // alone and the tuft comes loose.
        tuft(canvas, 46, -50 - roll, 56, -56 - roll, 62, -70 - roll, 52, -66 - roll, 48, -76 - roll, 42, -64 - roll, 34, -66 - roll, 38, -54 - roll);
        // The far legs swing against the near ones drawn later. At roll 3 the far front foot is at
        // -9 - 5 = -14 and the near one at -14 - 1 = -15; at roll -3 they part to -8 and -21.
        claw(canvas, -9, -24, -2 - roll, -0.9);
        claw(canvas, 27, -24, 4 + roll, -0.9);
        // x, y pairs from neck to tail. The points at -12, 4 and 20 take the roll with alternating
        // signs, so one coil sinks as the next rises: at roll 3 the first goes from -30 to -28.8
        // and the second from -26 to -27.5.
        double[] spine = [-27, -58, -22, -42, -12, -30 + roll * 0.4, 4, -26 - roll * 0.5, 20, -27 + roll * 0.4, 34, -30, 43, -40 - roll * 0.6, 43, -54 - roll];
        layer(canvas, front =>
        {
            // Starting at the second point leaves the neck free, and stopping before the last
            // keeps i + 3 inside the array. Six stretches with two spikes each give 12, and the
            // trunk painted next covers their roots.
            for (var i = 2; i < spine.Length - 2; i += 2)
            {
                foreach (var share in new[] { 0.1, 0.6 })
                {
                    double x = spine[i] + (spine[i + 2] - spine[i]) * share, y = spine[i + 1] + (spine[i + 3] - spine[i + 1]) * share;
                    front.body(Shape.polygon(x - 1, y - 8, x + 8, y - 8, x + 7, y - 17), mane, 3, 0.2);
                }
            }
        });
        layer(canvas, front =>
        {
            var trunk = Shape.curve(23, 9, spine);
            front.body(trunk, Dyes.jade, 9, 0.1);
            // Taking away a copy moved up by 6.5 leaves a strip along the lower edge, so the belly
            // follows the coils at any roll.
            var under = trunk.minus(trunk.move(-1.5, -6.5));
            front.glaze(under, belly[3]);
            for (var i = -5; i < 12; i++)
            {
                // The ribs are plain slanted lines, longer than needed; within cuts them to the
                // belly strip.
                front.glaze(Shape.stroke(1.1, 1.1, i * 4.4, -24, i * 4.4 + 2, -10).within(under), belly[1]);
            }

            for (var i = 0; i < 13; i++)
            {
                // Scales alternate between two rows 5 apart, and the first two sit 9 higher to
                // follow the neck: (-22, -42), (-17, -37), then (-12, -33).
                double x = -22 + i * 5, y = -33 + i % 2 * 5 + (i < 2 ? -9 : 0);
                front.glaze(Shape.curve(1.2, 1.2, x - 2.4, y, x, y + 2.4, x + 2.4, y), Dyes.jade[1]);
            }
        });
        claw(canvas, -14, -22, -4 + roll, 0.2);
        claw(canvas, 22, -22, 3 - roll, 0.2);
        // The saddle takes no roll, so the seat keeps its place while the coils move.
        saddle(canvas, 2, -36);
        head(canvas, roll * 0.5);
    }

    private static void head(Canvas canvas, double nod)
    {
        // Heights in the head count from y, so a roll of 3, halved to a nod of 1.5, lifts all of
        // it by 1.5. A new part must use y as well.
        var y = -nod;
        tuft(canvas, -24, y - 74, -14, y - 78, -6, y - 70, -12, y - 66, -4, y - 58, -13, y - 56, -8, y - 46, -20, y - 50, -28, y - 58);
        foreach (var back in new[] { 4.0, 0.0 })
        {
            layer(canvas, front =>
            {
                front.body(Shape.curve(5, 1.6, -27 + back, y - 73, -20 + back, y - 82, -11 + back, y - 86), belly, 2.5, back > 0 ? -0.6 : 0.3);
                front.body(Shape.stroke(3, 1.4, -20 + back, y - 81, -21 + back, y - 88), belly, 2, 0.2);
            });
        }

        // The lower jaw comes before the skull, which then overlaps its upper edge.
        layer(canvas, front => front.body(Shape.blob(-30, y - 59, -40, y - 55, -50, y - 52, -49, y - 47, -38, y - 47, -27, y - 50), Dyes.jade, 4, -0.5));
        layer(canvas, front =>
        {
            front.body(Shape.blob(-22, y - 74, -32, y - 76, -39, y - 70, -50, y - 68, -57, y - 64, -56, y - 57, -46, y - 56, -34, y - 56, -22, y - 54, -18, y - 63), Dyes.jade, 6, 0.4);
            front.body(Shape.circle(-53, y - 65, 4), Dyes.jade, 3, 0.9);
            front.fill(Shape.circle(-54, y - 65.5, 1.1), Dyes.OUTLINE);
            foreach (var x in new[] { -52.0, -46, -40 })
            {
                front.fill(Shape.polygon(x - 1.6, y - 57, x + 1.6, y - 57, x, y - 52.5), Palette.WHITE);
            }
        });
        canvas.fill(Shape.ellipse(-35, y - 66, 3.4, 3), Palette.WHITE);
        canvas.fill(Shape.ellipse(-35.8, y - 66, 1.8, 2.6), Dyes.scarlet[1]);
        canvas.fill(Shape.curve(2.4, 1.6, -40, y - 69, -35, y - 71, -30, y - 68), mane[3]);
        canvas.fill(Shape.curve(1.8, 1, -54, y - 60, -62, y - 56, -61, y - 48, -66, y - 43), belly[4]);
    }

    private static void saddle(Canvas canvas, double x, double y)
    {
        layer(canvas, front =>
        {
            front.body(Shape.blob(x - 12, y - 2, x + 12, y - 2, x + 14, y + 15, x, y + 18, x - 14, y + 15), Dyes.scarlet, 4, 0);
            front.glaze(Shape.curve(1.8, 1.8, x - 14, y + 13, x, y + 15.5, x + 14, y + 13), Dyes.gold[4]);
        });
        layer(canvas, front => front.body(Shape.blob(x - 12, y - 8, x - 7, y - 3, x + 6, y - 2, x + 12, y - 9, x + 13, y, x + 8, y + 4, x - 7, y + 4, x - 13, y), Dyes.leather, 3, 0.5));
    }

    private static void front(Canvas canvas, double roll)
    {
        // Math.Abs lifts the head alike at both ends of the swing: y is 9 at rest and 7.5 at roll
        // 3 or -3.
        var y = 9 - Math.Abs(roll) * 0.5;
        foreach (var side in new[] { -1, 1 })
        {
            // side mirrors the roll too, so both feet go outward or inward together: -20 and 20 at
            // roll 3, -14 and 14 at roll -3.
            claw(canvas, side * 15, -24, side * 2 + roll * side, 0);
        }

        layer(canvas, trunk =>
        {
            trunk.body(Shape.blob(-15, -44, 15, -44, 20, -30, 15, -12, 0, -8, -15, -12, -20, -30), Dyes.jade, 8, 0);
            trunk.body(Shape.blob(-8, -34, 8, -34, 10, -22, 6, -10, -6, -10, -10, -22), belly, 4, 0);
            for (var i = 0; i < 5; i++)
            {
                trunk.glaze(Shape.stroke(1.1, 1.1, -10, -28 + i * 4, 10, -28 + i * 4), belly[1]);
            }
        });
        tuft(canvas, -10, y - 60, -26, y - 62, -20, y - 52, -29, y - 46, -19, y - 41, -22, y - 32, 0, y - 32, 22, y - 32, 19, y - 41, 29, y - 46, 20, y - 52, 26, y - 62, 10, y - 60);
        foreach (var side in new[] { -1, 1 })
        {
            layer(canvas, horn =>
            {
                horn.body(Shape.curve(5, 1.6, side * 8, y - 54, side * 13, y - 64, side * 21, y - 70), belly, 2.5, 0.3);
                horn.body(Shape.stroke(3, 1.4, side * 14, y - 64, side * 12, y - 71), belly, 2, 0.2);
            });
        }

        layer(canvas, face =>
        {
            face.body(Shape.blob(-12, y - 54, 0, y - 59, 12, y - 54, 14, y - 44, 9, y - 36, 10, y - 26, 0, y - 22, -10, y - 26, -9, y - 36, -14, y - 44), Dyes.jade, 6, 0.3);
            face.body(Shape.ellipse(0, y - 30, 9.5, 6), Dyes.jade, 4, 0.9);
        });
        foreach (var side in new[] { -1, 1 })
        {
            canvas.fill(Shape.ellipse(side * 7.6, y - 45, 3.2, 3.2), Palette.WHITE);
            canvas.fill(Shape.ellipse(side * 7, y - 44.6, 1.7, 2.6), Dyes.scarlet[1]);
            canvas.fill(Shape.curve(2.4, 1.6, side * 3.4, y - 47, side * 8, y - 50, side * 12.5, y - 49), mane[3]);
            canvas.fill(Shape.circle(side * 3.6, y - 32, 1.3), Dyes.OUTLINE);
            canvas.fill(Shape.polygon(side * 4, y - 26, side * 7, y - 26.5, side * 5.6, y - 21.5), Palette.WHITE);
            canvas.fill(Shape.curve(1.8, 1, side * 9, y - 29, side * 18, y - 27, side * 19, y - 19, side * 25, y - 15), belly[4]);
        }
    }

    private static void back(Canvas canvas, double roll)
    {
        // Seen from behind the horns are farthest away, so they come first and the mane covers
        // their roots.
        foreach (var side in new[] { -1, 1 })
        {
            layer(canvas, horn => horn.body(Shape.curve(5, 1.6, side * 7, -66, side * 13, -76, side * 21, -82), belly, 2.5, 0.2));
        }

        tuft(canvas, -8, -76, 0, -82, 8, -76, 20, -70, 14, -60, 20, -52, 10, -46, -10, -46, -20, -52, -14, -60, -20, -70);
        foreach (var side in new[] { -1, 1 })
        {
            claw(canvas, side * 15, -24, side * 3 + roll * side, 0);
        }

        layer(canvas, trunk =>
        {
            trunk.body(Shape.blob(-13, -46, 13, -46, 20, -32, 17, -14, 0, -9, -17, -14, -20, -32), Dyes.jade, 9, 0.2);
            for (var i = 0; i < 9; i++)
            {
                // Three rows of three, the middle row shifted by 5: i = 4 gives x = 11 - 11 + 5 =
                // 5 and y = -30 + 6 = -24.
                double x = i % 3 * 11 - 11 + i / 3 % 2 * 5, y = -30 + i / 3 * 6;
                trunk.glaze(Shape.curve(1.2, 1.2, x - 2.6, y, x, y + 2.6, x + 2.6, y), Dyes.jade[1]);
            }
        });
        layer(canvas, cloth =>
        {
            cloth.body(Shape.blob(-14, -47, 14, -47, 19, -37, 0, -35, -19, -37), Dyes.scarlet, 4, 0.2);
            cloth.glaze(Shape.curve(1.8, 1.8, -19, -38, 0, -36, 19, -38), Dyes.gold[4]);
        });
        // The root is fixed and the next two points swing opposite ways, which bends the tail. Its
        // tip and the tuft both move by + roll, so they stay joined.
        layer(canvas, tail => tail.body(Shape.curve(12, 5, 0, -28, roll * 1.4, -18, -roll, -10, 6 + roll, -5, 17 + roll, -8), Dyes.jade, 4, 0.4));
        tuft(canvas, 15 + roll, -6, 22 + roll, -2, 32 + roll, -6, 27 + roll, -11, 30 + roll, -19, 21 + roll, -16, 15 + roll, -12);
    }
}
