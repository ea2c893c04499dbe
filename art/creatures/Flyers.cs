/*
 * Draws the bee, the bat, the beetle queen and the hawk, one pose for each cell number. Each
 * public method first looks up the place, the tilt and the wing angle of the cell, then draws the
 * whole animal inside one `canvas.part`, so that all its parts move and tilt together. Within it
 * the order of the calls is the depth: what is drawn later covers what came before. The cell is
 * also cast to `Mood`, which changes eyes, mouths and claws, partly through `Face`. Nothing is
 * kept between calls.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Whatever stays in the air. The game draws the shadow on the ground.</summary>
public static class Flyers
{
    /// <summary>
    /// Drawn from back to front: far wing, sting, abdomen, legs, chest, head, near wing. The origin
    /// inside the part is the middle of the body, about 30 units above the foot line.
    /// </summary>
    public static void bee(Canvas canvas, int cell)
    {
        // The cast ties the order of the cells to the numbers of the `Mood` values, so neither can
        // be reordered alone.
        var mood = (Mood)cell;
        (var x, var y, var lean) = cell switch { 1 => (0.0, -34.0, 0.0), 2 => (2, -31, 6), 3 => (-7, -30, 34), 4 => (5, -30, -18), _ => (0, -32, 0) };
        // The angle of the near wing. Cells 1 and 2 are the two ends of the beat, and the body is
        // 3 units higher in cell 1 than in cell 2.
        double flap = cell switch { 0 => 0, 1 => -34, 2 => 26, 3 => 14, _ => 40 };
        canvas.part(x, y, lean, 1, () =>
        {
            // The far wing is smaller and swings less, so the two never quite coincide: in cell 1
            // it is turned by -34 * 0.8 + 12 = -15.2, the near one by -34.
            wing(canvas, 6, -10, flap * 0.8 + 12, 0.85);
            canvas.layer(sting => sting.fill(Shape.polygon(21, 2, 35, mood == Mood.Strike ? 10 : 8, 22, 10), Coats.black[2]), Palette.PLUM);
            canvas.layer(abdomen =>
            {
                var belly = Shape.blob(-2, -10, 10, -12, 22, -6, 27, 5, 20, 12, 8, 12, -2, 8);
                abdomen.body(belly, Coats.gold, 11, 0.4);
                // The stripes run from -14 to 14, beyond the belly's -12 to 12, and are clipped to
                // it so that they reach both edges.
                foreach (var stripe in new[] { 7.0, 17 })
                {
                    abdomen.paint(Shape.curve(5.5, 5.5, stripe + 1, -14, stripe + 3.5, 0, stripe - 1, 14).within(belly), (px, py) => Coats.black[belly.at(0, 0) > 0 ? 2 : 2]);
                    abdomen.fill(Shape.ellipse(stripe + 1, -7, 2, 2).within(belly), Coats.black[4]);
                }
            }, Palette.PLUM);
            foreach (var leg in new[] { -4.0, 2 })
            {
                canvas.fill(Shape.curve(2.4, 1.8, leg, 8, leg - 3, 13, leg + 1, 17), Palette.PLUM);
            }

            canvas.layer(chest => chest.body(Shape.polygon(-12, -6, -8, -11, -4, -11, 0, -14, 3, -10, 7, -9, 7, -3, 9, 1, 6, 5, 5, 9, 0, 9, -4, 12, -8, 8, -12, 6), Coats.cream, 7, -0.3), Palette.PLUM);
            canvas.layer(head => head.body(Shape.ellipse(-15, 0, 12, 11.5), Coats.gold, 10, 0.3), Palette.PLUM);
            foreach (var feeler in new[] { -20.0, -13 })
            {
                canvas.fill(Shape.curve(2, 2, feeler, -10, feeler - 2, -17, feeler - 7, -20), Palette.PLUM);
                canvas.fill(Shape.circle(feeler - 7.5, -20, 2.2), Palette.PLUM);
            }

            // When hurt, `Face.eye` draws a bent line and returns before it uses the iris, so 0
            // will do. The opposite `inner` values point the bends at each other, like > and <.
            if (mood == Mood.Hurt)
            {
                Face.eye(canvas, -20, 0, 7, 8, mood, 0, 1);
                Face.eye(canvas, -10, 0, 7, 8, mood, 0, -1);
            }
            else
            {
                // The left eye is narrower than the right, because the head is turned to the left.
                canvas.fill(Shape.ellipse(-21, 0, 3.6, 5.8), Palette.PLUM);
                canvas.fill(Shape.ellipse(-11, 0, 5, 6.6), Palette.PLUM);
                canvas.fill(Shape.ellipse(-21, 3, 2.2, 2.2), Palette.red[2]);
                canvas.fill(Shape.ellipse(-11, 3.2, 3.2, 2.4), Palette.red[2]);
                canvas.fill(Shape.circle(-22, -2.4, 1.4), Palette.WHITE);
                canvas.fill(Shape.circle(-12.6, -2.6, 1.9), Palette.WHITE);
                // Both brows are low at their inner ends and rise outwards, which makes the look
                // fierce.
                canvas.fill(Shape.stroke(2.4, 2.4, -17, -4.5, -5, -9), Palette.PLUM);
                canvas.fill(Shape.stroke(2.2, 2.2, -18.5, -4.5, -25, -8), Palette.PLUM);
            }

            canvas.fill(mood == Mood.Strike ? Shape.ellipse(-17, 8, 3, 2.4) : Shape.curve(1.5, 1.5, -20, 8, -17, 7, -14, 8), Palette.PLUM);
            // Comes last so that the near wing lies over chest and abdomen.
            wing(canvas, 0, -10, flap, 1.05);
        });
    }

    /// <summary>
    /// The wing of the bee and of the beetle queen. It turns about its root at the origin, so `x`
    /// and `y` say where it is fixed to the body.
    /// </summary>
    private static void wing(Canvas canvas, double x, double y, double turn, double size) => canvas.part(x, y, turn, size, () =>
    {
        var blade = Shape.blob(-3, 1, -5, -12, 2, -24, 12, -27, 17, -19, 12, -8, 4, 1);
        // A slightly larger blade underneath serves as the rim, in a softer blue than the plum
        // outline of the body.
        canvas.fill(blade.grow(1.2), Palette.water[1]);
        canvas.fill(blade, Palette.air[4]);
        // The white copy is shifted up and to the left and clipped to the blade, so the blue below
        // shows only along the right and lower edges.
        canvas.fill(blade.move(-2.5, -2).within(blade), Palette.WHITE);
        canvas.fill(Shape.curve(1.2, 1, 1, 0, 4, -12, 9, -22).and(Shape.curve(1.2, 1, 3, -8, 10, -13, 13, -18)), Palette.air[2]);
    });

    /// <summary>
    /// Both wings are spread, so they are mirrored, and both lie behind the head.
    /// </summary>
    public static void bat(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        var coat = Coats.violet;
        (var x, var y, var lift, var lean) = cell switch { 1 => (0.0, -26.0, 1.0, 0.0), 2 => (0, -34, -0.75, 0), 3 => (-6, -26, 0.75, -14), 4 => (4, -28, -0.5, 16), _ => (0, -30, 0.25, 0) };
        canvas.part(x, y, lean, 1, () =>
        {
            foreach (var side in new[] { 1, -1 })
            {
                // Turns `lift` into a height, where negative is up: a lift of 1 gives -20 and a
                // wing tip at -20 * 1.25 - 1 = -26, a lift of -0.75 gives 15 and a tip at 17.75.
                // The body is at its highest, -34, when the wings are down. Multiplying x by `s`
                // mirrors the wing.
                double s = side, up = -20 * lift;
                canvas.layer(wing =>
                {
                    var skin = Shape.polygon(s * 6, -7, s * 20, up - 9, s * 39, up * 1.25 - 1, s * 36, up * 0.7 + 8, s * 30, up * 0.45 + 4, s * 26, up * 0.3 + 13, s * 19, up * 0.15 + 7, s * 14, 14, s * 6, 8);
                    wing.body(skin, Coats.clay, 5, side > 0 ? -0.6 : -0.1);
                    // These are two corners of `skin`, repeated so that the finger bones end at
                    // the points of the membrane; if the corners move, these must follow.
                    foreach ((var tx, var ty) in new[] { (36.0, up * 0.7 + 8), (26, up * 0.3 + 13) })
                    {
                        wing.fill(Shape.stroke(2.2, 1.4, s * 20, up - 8, s * tx, ty).within(skin), coat[1]);
                    }

                    // The arm follows the shoulder, knuckle and tip of `skin` and is drawn over
                    // it, so it hides the upper ends of the bones.
                    wing.body(Shape.stroke(4.4, 3.4, s * 6, -5, s * 20, up - 9, s * 39, up * 1.25 - 1), coat, 2, 0);
                    wing.fill(Shape.polygon(s * 18, up - 9, s * 20, up - 16, s * 23, up - 9), Palette.CREAM);
                }, Palette.PLUM);
            }

            foreach (var side in new[] { 1, -1 })
            {
                canvas.layer(foot => foot.body(Shape.ellipse(side * 5, 15, 3, 4), coat, 2, -0.5), Palette.PLUM);
                // Ears and feet come before the head, which covers the ends where they join it.
                canvas.layer(ear =>
                {
                    ear.body(Shape.polygon(side * 4, -9, side * 14, -27, side * 15, -4), coat, 4, side < 0 ? 0.3 : -0.2);
                    ear.fill(Shape.polygon(side * 8, -9, side * 12.4, -20, side * 13, -6), Coats.pink[1]);
                }, Palette.PLUM);
            }

            canvas.layer(head =>
            {
                var ball = Shape.polygon(-15, -4, -10, -13, 0, -12, 10, -13, 15, -4, 15, 4, 18, 8, 12, 10, 9, 15, 0, 17, -9, 15, -12, 10, -18, 8, -15, 4);
                head.body(ball, coat, 12, -0.1);
                head.fill(Shape.blob(-9, 6, 0, 3, 9, 6, 8, 14, 0, 16, -8, 14).within(ball), coat[3]);
            }, Palette.PLUM);
            // Eyes, nose, mouth and fangs are all centred on x = -1, a little left of the middle
            // of the head. The eyes lie at -7.5 and 5.5, each with the other on its `inner` side.
            Face.eye(canvas, -7.5, -1, 8.5, 9, mood, Palette.red[2], 1, white: Palette.fire[4]);
            Face.eye(canvas, 5.5, -1, 8.5, 9, mood, Palette.red[2], -1, white: Palette.fire[4]);
            canvas.fill(Shape.polygon(-3.5, 3, 1.5, 3, -1, 6), Palette.PLUM);
            if (mood is Mood.Strike or Mood.Hurt)
            {
                canvas.fill(Shape.blob(-7, 8, -1, 7, 5, 8, 3, 14, -1, 15.5, -5, 14), Palette.PLUM);
                canvas.fill(Shape.ellipse(-1, 12.6, 3, 2), Palette.red[2]);
            }
            else
            {
                canvas.fill(Shape.curve(1.6, 1.6, -7, 8, -1, 10, 5, 8), Palette.PLUM);
            }

            // Drawn after either mouth, so the fangs show over the open one as well as the closed
            // line.
            Face.fang(canvas, -4.6, 8.6, 4.4, 2.8);
            Face.fang(canvas, 2.6, 8.6, 4.4, 2.8);
        });
    }

    /// <summary>A crowned ladybird under open wing-cases.</summary>
    public static void beetleQueen(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        (var x, var y, var lean) = cell switch { 1 => (0.0, -33.0, 0.0), 2 => (1, -30, 5), 3 => (-7, -28, -16), 4 => (6, -28, 16), _ => (0, -31, 0) };
        // Moves only the wings; the wing-cases keep their angles in all cells.
        double flap = cell switch { 1 => -16, 2 => 22, 3 => 6, 4 => 34, _ => 4 };
        canvas.part(x, y, lean, 1, () =>
        {
            // A wing-case with its spots, hinged at (2, -14). It is drawn twice, and the one
            // behind gets the lower tone so that the two stand apart.
            void shell(double turn, double tone) => canvas.part(2, -14, turn, 1, () => canvas.layer(part =>
            {
                var dome = Shape.blob(-4, 2, -2, -12, 9, -23, 24, -25, 36, -15, 34, -4, 20, 3);
                part.body(dome, Coats.red, 12, tone);
                foreach ((var sx, var sy, var size) in new[] { (7.0, -11.0, 4.2), (20, -17, 4.8), (19, -4, 3.6), (30, -10, 3.2) })
                {
                    part.fill(Shape.ellipse(sx, sy, size, size * 0.9).within(dome), Coats.black[1]);
                }
            }, Palette.PLUM));
            // The order interleaves the pairs: far case, far wing, legs and belly, then near wing
            // and near case. That way the belly hides the roots of the far pair and the near pair
            // covers its back.
            shell(-42, -0.6);
            wing(canvas, 10, -8, 48 + flap, 1.15);
            foreach (var leg in new[] { -6.0, 2, 10 })
            {
                canvas.layer(foot => foot.body(Shape.curve(4, 2.4, leg, 8, leg - 4, 15, leg - 1, 20), Coats.black, 2, 0), Palette.PLUM);
            }

            canvas.layer(belly =>
            {
                var sack = Shape.blob(-8, -10, 8, -14, 24, -8, 31, 2, 24, 11, 8, 13, -8, 9);
                belly.body(sack, Coats.orange, 12, 0);
                foreach (var ring in new[] { 8.0, 17, 25 })
                {
                    belly.fill(Shape.curve(1.8, 1.8, ring, -14, ring + 3, 0, ring, 14).within(sack), Coats.orange[1]);
                }
            }, Palette.PLUM);
            // Stays 10 degrees behind the far wing in all cells: 22 against 32 in cell 1, 72
            // against 82 in cell 4.
            wing(canvas, 4, -10, 38 + flap, 1.25);
            shell(-16, 0.1);
            canvas.layer(head =>
            {
                var skull = Shape.ellipse(-15, -2, 15, 14);
                head.body(skull, Coats.black, 12, 0.1);
                head.fill(Shape.blob(-28, 3, -16, -1, -3, 3, -6, 13, -24, 13).within(skull), Coats.cream[2]);
            }, Palette.PLUM);
            foreach (var feeler in new[] { -21.0, -10 })
            {
                canvas.fill(Shape.curve(2.2, 2.2, feeler, -12, feeler - 3, -20, feeler - 9, -22), Palette.PLUM);
                // The knob sits at the end point of the feeler's curve, so both must be changed
                // together.
                canvas.layer(ball => ball.body(Shape.circle(feeler - 9, -22, 2.4), Coats.gold, 2, 0.5), Palette.PLUM);
            }

            // Follows the head and feelers because it overlaps the top of the skull and covers the
            // roots of the feelers.
            canvas.layer(crown =>
            {
                crown.body(Shape.polygon(-24, -11, -25, -21, -19.5, -16, -15, -24, -10.5, -16, -5, -21, -6, -11), Coats.gold, 4, 0.5);
                crown.fill(Shape.circle(-15, -14, 2), Palette.red[2]);
            }, Palette.PLUM);
            Face.eye(canvas, -22, 0, 8.5, 10, mood, Palette.red[2], 1);
            Face.eye(canvas, -10, 0, 8.5, 10, mood, Palette.red[2], -1);
            canvas.fill(mood is Mood.Strike or Mood.Hurt ? Shape.ellipse(-16, 8.5, 3.4, 2.6) : Shape.curve(1.6, 1.6, -19, 8, -16, 9, -13, 8), Palette.PLUM);
        });
    }

    /// <summary>A bird of prey, seen from the side with both wings.</summary>
    public static void hawk(Canvas canvas, int cell)
    {
        var mood = (Mood)cell;
        (var x, var y, var lean) = cell switch { 1 => (0.0, -26.0, 0.0), 2 => (0, -30, -3), 3 => (-6, -26, -24), 4 => (5, -26, 16), _ => (0, -28, 0) };
        // The angle of the near wing, from 12 in cell 1, nearly upright, to 112 in cell 2, where
        // the body is also at its highest.
        double turn = cell switch { 0 => 52, 1 => 12, 2 => 112, 3 => 30, _ => 84 };
        canvas.part(x, y, lean, 1, () =>
        {
            // One wing, fixed at `rootX` on the body. Its parameter `turn` hides the variable of
            // the same name outside, so each call swings by the angle it is given. A tone below
            // zero also picks darker browns for the details, which sets the far wing back.
            void pinion(double rootX, double turn, double tone, double size) => canvas.part(rootX, -4, turn, size, () => canvas.layer(feathers =>
            {
                // Points up when it isn't turned; the long feathers trail behind.
                var sail = Shape.polygon(-6, 5, -8, -10, -5, -24, 1, -36, 7, -44, 10, -36, 15, -39, 16, -30, 21, -32, 20, -23, 25, -23, 21, -14, 24, -12, 17, -4, 10, 5);
                feathers.body(sail, Coats.brown, 6, tone);
                // The polygon reaches well beyond the wing and is clipped to it, so it darkens
                // just the long outer feathers.
                feathers.fill(Shape.polygon(4, -50, 30, -42, 34, 0, 16, 0, 12, -14, 6, -28).within(sail), Coats.brown[tone < 0 ? 0 : 1]);
                feathers.fill(Shape.stroke(1.5, 1.2, 6, -26, 9, -37).and(Shape.stroke(1.5, 1.2, 10, -20, 15, -32)).and(Shape.stroke(1.5, 1.2, 13, -13, 20, -25)), Coats.brown[tone < 0 ? 1 : 2]);
                feathers.fill(Shape.curve(2, 1.6, -4, 2, -5, -14, 2, -32).within(sail), Coats.brown[tone < 0 ? 2 : 4]);
            }, Palette.PLUM));
            // The far wing lags behind the near one: in cell 2 it is turned by 112 * 0.8 - 34 =
            // 55.6. It is drawn before the body, which hides its root.
            pinion(-9, turn * 0.8 - 34, -0.9, 0.85);
            canvas.layer(tail => tail.body(Shape.polygon(12, -4, 35, -3, 32, 2, 36, 6, 29, 8, 30, 12, 12, 6), Coats.brown, 5, -0.2), Palette.PLUM);
            foreach (var claw in new[] { 2.0, -5 })
            {
                canvas.layer(foot =>
                {
                    // A strike throws the lower leg 9 units forward while the thigh stays: the leg
                    // with `claw` 2 then runs from x = 4 to x = -7. The three toes start from that
                    // same moved point.
                    double reach = mood == Mood.Strike ? -9 : 0;
                    foot.body(Shape.stroke(5, 3.4, claw + 2, 6, claw + reach, 13), Coats.gold, 2, 0);
                    foot.body(Shape.stroke(2.8, 1.4, claw + reach, 13, claw + reach - 5, 17).and(Shape.stroke(2.8, 1.4, claw + reach, 13, claw + reach, 18)).and(Shape.stroke(2.8, 1.4, claw + reach, 13, claw + reach + 4, 16)), Coats.gold, 2, 0.3);
                }, Palette.PLUM);
            }

            canvas.layer(belly =>
            {
                var trunk = Shape.blob(-16, -6, -4, -11, 12, -8, 19, 0, 10, 8, -6, 10, -16, 4);
                belly.body(trunk, Coats.brown, 10, 0.2);
                // Clipped to the trunk, and the specks below are clipped to it in turn, so none
                // can fall on the brown back.
                var front = Shape.blob(-18, 0, -8, -1, 4, 3, 2, 12, -12, 12).within(trunk);
                belly.fill(front, Coats.cream[2]);
                foreach ((var fx, var fy) in new[] { (-11.0, 3.0), (-6, 6), (-3, 2), (-10, 8) })
                {
                    belly.fill(Shape.stroke(1.6, 1.6, fx - 1, fy, fx + 1, fy + 1.4).within(front), Coats.brown[2]);
                }
            }, Palette.PLUM);
            // The head turns back by 0.6 of the tilt and so stays more level than the body: in
            // cell 3 a tilt of -24 is answered by 14.4, which leaves -9.6.
            canvas.part(-17, -9, -lean * 0.6, 1.1, () =>
            {
                canvas.layer(head =>
                {
                    var skull = Shape.polygon(-10, -3, -6, -9, 1, -11, 8, -13, 6, -8, 13, -8, 9, -3, 13, 1, 8, 4, 4, 9, -4, 9, -9, 5);
                    head.body(skull, Coats.white, 9, 0.2);
                }, Palette.PLUM);
                canvas.layer(beak =>
                {
                    beak.body(Shape.blob(-8, -3, -15, -1, -18, 5, -15, 9, -13, 4, -8, 4), Coats.gold, 4, 0.3);
                    // The lower half of the beak is added only when the beak is open; being in the
                    // same layer, it shares one outline with the upper half.
                    if (mood is Mood.Strike or Mood.Hurt)
                    {
                        beak.body(Shape.polygon(-8, 5, -13, 9, -7, 9), Coats.gold, 2, -0.4);
                    }
                }, Palette.PLUM);
                // A single eye, as the head is seen from the side; `inner` is -1 because the beak
                // lies to its left.
                Face.eye(canvas, -4, -1.5, 7, 7, mood, Palette.fire[2], -1, white: Palette.fire[4]);
            });
            // Last of all, so the near wing passes over the body and, when it swings that far, the
            // head.
            pinion(2, turn, 0.1, 1);
        });
    }
}
