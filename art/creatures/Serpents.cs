/*
 * Draws a cobra and a river dragon in the pose that the cell picks, with the ground near y 0 and
 * negative y going up. Each method casts the cell to a Mood for the face and switches on it for
 * offsets, so the cell numbers have to agree with the values of Mood. Pieces are laid from back to
 * front through one layer helper, and later pieces hide the ends of earlier ones. The dragon's
 * head is a method of its own, drawn about the origin and looking left, which the caller moves
 * into place with canvas.part.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Long bodies that crawl or coil.</summary>
public static class Serpents
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    public static void cobra(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var skin = Coats.jade;
        double slide = cell switch { 1 => 4, 2 => -4, _ => 0 };
        (var x, var y, var lean) = cell switch { 1 => (-8.0, -41.0, -3.0), 2 => (-2, -47, 6), 3 => (-25, -29, -24), 4 => (7, -35, 20), _ => (-6, -43, 0) };
        canvas.fill(Shape.ellipse(2, -1, 32, 6), Palette.PLUM, 0.3);
        layer(canvas, tail => tail.body(Shape.curve(9, 2, 10, -7, 24 + slide, -4, 33 + slide, -9, 36 + slide, -18 - slide), skin, 4, -0.2));
        layer(canvas, coil =>
        {
            // The two coils slide against each other: a slide of 4 moves this one 1.6 to the right
            // and the one below 1.6 to the left, which reads as creeping.
            var ring = Shape.ellipse(3 + slide * 0.4, -14, 20, 8);
            coil.body(ring, skin, 7, -0.4);
        });
        layer(canvas, coil =>
        {
            var ring = Shape.ellipse(2 - slide * 0.4, -7, 25, 7.5);
            coil.body(ring, skin, 7, 0.2);
            for (var i = 0; i < 5; i++)
            {
                // The diamonds carry the same shift as their coil, so they stay on the skin, and
                // are clipped to it at both ends.
                coil.fill(Shape.polygon(-18 + i * 10 - slide * 0.4, -8, -14 + i * 10 - slide * 0.4, -12, -10 + i * 10 - slide * 0.4, -8, -14 + i * 10 - slide * 0.4, -5).within(ring), Palette.fire[3]);
            }
        });
        layer(canvas, neck =>
        {
            // The neck bends through a point 3 to the right of halfway between (8, -22) and the
            // head, and ends 6 below the head's origin, where the hood covers it. At rest, with
            // the head at (-6, -43), that point is (4, -32.5).
            var rising = Shape.curve(13, 11, 8, -13, 9, -24, (x + 8) / 2 + 3, (y - 22) / 2, x + 2, y + 6);
            neck.body(rising, skin, 6, 0);
            // Taking away the same shape moved 4 to the right leaves a strip along the left edge,
            // the throat. Shrinking it keeps it off the outline.
            neck.fill(rising.minus(rising.move(4, 0)).grow(-0.3), Coats.cream[2]);
        });
        canvas.part(x, y, lean, 1, () =>
        {
            layer(canvas, hood =>
            {
                var fan = Shape.blob(0, -12, -14, -12, -24, -2, -21, 9, -11, 20, -6, 29, 6, 29, 11, 20, 21, 9, 24, -2, 14, -12);
                hood.body(fan, skin, 8, -0.1);
                var lining = Shape.blob(0, -6, -11, -5, -17, 1, -14, 9, -7, 18, -3, 29, 3, 29, 7, 18, 14, 9, 17, 1, 11, -5).within(fan);
                hood.fill(lining, Coats.cream[2]);
                for (var i = 0; i < 5; i++)
                {
                    hood.fill(Shape.curve(1.6, 1.6, -18, 5 + i * 4.6, 0, 8 + i * 4.6, 18, 5 + i * 4.6).within(lining), Coats.cream[1]);
                }

                foreach (var side in new[] { -1, 1 })
                {
                    hood.body(Shape.ellipse(side * 18.5, -1, 3, 4).within(fan), Coats.gold, 2, 0.4);
                }
            });
            if (mood is Mood.Strike or Mood.Hurt)
            {
                layer(canvas, jaw =>
                {
                    jaw.body(Shape.blob(-9, 1, 7, 1, 5, 13, -2, 16, -8, 13), skin, 4, -0.3);
                    jaw.fill(Shape.blob(-7, 2, 5, 2, 3, 11, -2, 13, -6, 11), Palette.red[1]);
                });
                // The fangs go in before the head, whose lower edge then covers their roots.
                Face.fang(canvas, -5.4, 3, 6, 3);
                Face.fang(canvas, 3.4, 3, 6, 3);
            }
            else
            {
                canvas.fill(Shape.stroke(1.8, 1.8, -2, 5, -3, 11).and(Shape.stroke(1.4, 1.4, -3, 11, -6, 14)).and(Shape.stroke(1.4, 1.4, -3, 11, 0, 14)), Palette.red[2]);
            }

            layer(canvas, head => head.body(Shape.blob(-14, -3, -12, -13, -1, -18, 11, -13, 13, -3, 7, 5, -1, 7, -9, 5), skin, 10, 0.3));
            Face.eye(canvas, -6.5, -4, 7, 7.6, mood, Palette.red[2], 1, white: Palette.fire[4]);
            Face.eye(canvas, 5, -4, 7, 7.6, mood, Palette.red[2], -1, white: Palette.fire[4]);
            canvas.fill(Shape.circle(-2.4, 2, 0.8).and(Shape.circle(0.8, 2, 0.8)), Palette.PLUM);
        });
    }

    /// <summary>A young dragon of the river, that crawls in waves.</summary>
    public static void riverDragon(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var scales = Coats.blue;
        var phase = cell switch { 1 => 1.7, 2 => -1.7, 3 => 0.8, 4 => 2.4, _ => 0 };
        (var hx, var hy) = cell switch { 1 => (-30.0, -41.0), 2 => (-25, -46), 3 => (-42, -36), 4 => (-19, -38), _ => (-28, -43) };
        canvas.fill(Shape.ellipse(6, -1, 46, 6), Palette.PLUM, 0.3);
        // This one line carries the whole beast: trunk, fins, legs, tail and belly marks all ask
        // it for their height, so they ride the same wave when the phase changes. It swings
        // between -23.5 and -6.5 and repeats about every 57 units.
        double wave(double x) => -15 + 8.5 * Math.Sin(x * 0.11 + phase);
        // Pairs of x and y from the head to the tail. The first pair follows the head and the next
        // two are fixed to form the neck; from x 2 on the wave takes over, with the last two
        // points lifted by 4 and 9 to raise the tail.
        double[] spine = [hx + 5, hy + 6, -17, -31, -12, -17, 2, wave(2), 17, wave(17), 32, wave(32), 45, wave(45) - 4, 54, wave(54) - 9];
        layer(canvas, tail => tail.body(Shape.blob(50, wave(52) - 5, 58, wave(54) - 19, 63, wave(54) - 12, 70, wave(54) - 13, 64, wave(54) - 4, 67, wave(54) + 3, 56, wave(54)), Coats.orange, 4, 0.2));
        foreach (var x in new[] { -8.0, 28 })
        {
            // These are the far legs: drawn before the trunk, darker in tone, and stepping against
            // the near pair that follows it.
            claw(canvas, x + 7, wave(x) - 2, cell == 1 ? -4 : cell == 2 ? 4 : 0, -0.9);
        }

        layer(canvas, fin =>
        {
            for (var i = 0; i < 6; i++)
            {
                double x = -9 + i * 10;
                // The fins get lower towards the tail, from 19 above the wave to 14, and are drawn
                // before the trunk so that it hides their feet.
                fin.body(Shape.polygon(x - 5, wave(x) - 4, x + 5, wave(x) - 19 + i, x + 8, wave(x + 6) - 4), Coats.orange, 3, 0.2);
            }

            fin.body(Shape.polygon(-14, -19, 0, -31, -7, -33, 0, -42, -14, -38, -20, -30), Coats.orange, 4, 0.2);
        });
        layer(canvas, trunk =>
        {
            var body = Shape.curve(17, 5, spine);
            trunk.body(body, scales, 8, 0.1);
            // What is left after taking away the body moved up by 5.5 is a band along its
            // underside, whichever way it bends.
            var under = body.minus(body.move(0, -5.5));
            trunk.fill(under.grow(-0.4), Coats.cream[2]);
            for (var i = 0; i < 13; i++)
            {
                var x = -6 + i * 4.6;
                trunk.fill(Shape.curve(1.4, 1.4, x, wave(x) - 4, x + 2.4, wave(x) - 1.4, x, wave(x) + 1.4).within(body), scales[1]);
            }
        });
        foreach (var x in new[] { -12.0, 24 })
        {
            claw(canvas, x + 2, wave(x) + 2, cell == 1 ? 5 : cell == 2 ? -5 : 0, 0.2);
        }

        canvas.part(hx, hy, cell switch { 3 => 6, 4 => 20, _ => 0 }, 1, () => dragonHead(canvas, mood, scales, Coats.orange));
    }

    private static void claw(Canvas canvas, double x, double y, double step, double tone) => layer(canvas, leg =>
    {
        // The foot is held at y -4 however high the hip rides, so the legs stretch with the wave
        // while the claws stay on the ground. The knee takes only 0.4 of the step.
        leg.body(Shape.curve(8, 5, x, y, x + 5 + step * 0.4, (y - 4) / 2, x + step, -4), Coats.blue, 3, tone);
        leg.body(Shape.stroke(3.4, 1.6, x + step, -4, x + step - 6, -1.4).and(Shape.stroke(3.4, 1.6, x + step, -4, x + step - 1, -0.6)).and(Shape.stroke(3.4, 1.6, x + step, -4, x + step + 5, -1.4)), Coats.gold, 2, tone + 0.4);
    });

    /// <summary>Long muzzle, antlers, whiskers and a mane: the head of every dragon of the land.</summary>
    public static void dragonHead(Canvas canvas, Mood mood, Ramp scales, Ramp mane)
    {
        // One number opens the mouth, and its thresholds work together: over 0 draws the lower
        // jaw, under 4 the line of the lips, over 4 the longer fangs. Ready, at 3, therefore shows
        // both a jaw and a lip line.
        double gape = mood switch { Mood.Strike => 11, Mood.Hurt => 6, Mood.Ready => 3, _ => 0 };
        layer(canvas, antler => antler.body(Shape.curve(4.4, 2, 2, -10, 8, -20, 6, -28).and(Shape.stroke(3, 1.6, 7, -18, 13, -23)), Coats.bone, 2, -0.6));
        layer(canvas, ruff => ruff.body(Shape.polygon(4, -12, 16, -17, 13, -9, 24, -8, 16, -1, 25, 5, 15, 7, 19, 16, 9, 12, 7, 20, 0, 11), mane, 7, 0.1));
        if (gape > 0)
        {
            layer(canvas, jaw =>
            {
                jaw.body(Shape.stroke(10, 6, 0, 6, -19, 7 + gape), scales, 4, -0.5);
                jaw.fill(Shape.polygon(-1, 3, -24, 3, -21, 5 + gape, -3, 6 + gape * 0.4), Palette.red[1]);
                jaw.fill(Shape.stroke(3.4, 2, -5, 6 + gape * 0.3, -18, 5 + gape * 0.8), Palette.red[3]);
                Face.fang(jaw, -18, 5 + gape, -4, 3);
                Face.fang(jaw, -11, 5 + gape * 0.7, -3.4, 3);
            });
        }

        layer(canvas, head =>
        {
            var skull = Shape.circle(1, -2, 12).melt(Shape.stroke(14, 11, -6, 1, -20, 2), 6).melt(Shape.circle(-23, -1, 6), 4);
            head.body(skull, scales, 9, 0.2);
            head.fill(Shape.box(-30, 5, 34, 6).within(skull), Coats.cream[2]);
        });
        layer(canvas, antler => antler.body(Shape.curve(5.4, 2.2, 6, -11, 15, -21, 14, -31).and(Shape.stroke(3.4, 1.8, 14, -20, 21, -24)), Coats.bone, 3, 0.2));
        layer(canvas, brow => brow.body(Shape.curve(6, 3, -12, -6, -5, -10, 4, -12, 9, -15), mane, 3, 0.4));
        Face.eye(canvas, -5, -4, 8, 7.6, mood, Palette.red[2], -1, white: Palette.fire[4]);
        canvas.fill(Shape.ellipse(-25, -2, 1.6, 1.3), Palette.PLUM);
        // The same whisker is filled twice, first 0.8 fatter in the dark colour, which leaves an
        // edge about the second.
        canvas.fill(Shape.curve(2.4, 1.2, -24, 3, -34, 5, -37, 13, -42, 11).grow(0.8), Palette.PLUM);
        canvas.fill(Shape.curve(2.4, 1.2, -24, 3, -34, 5, -37, 13, -42, 11), mane[3]);
        if (gape < 4)
        {
            canvas.fill(Shape.curve(1.6, 1.6, -27, 5, -14, 6.5, -4, 4), Palette.PLUM);
        }

        Face.fang(canvas, -21, 6, gape > 4 ? 5 : 3.6, 3);
        Face.fang(canvas, -13, 6.4, gape > 4 ? 4.4 : 3, 3);
    }
}
