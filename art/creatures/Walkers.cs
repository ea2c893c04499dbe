/*
 * Draws four figures that walk upright, each from shapes laid over one another on the given
 * canvas. Each method makes an Upright from the canvas, the cell and a Physique, then has it draw
 * the shadow, far arm, legs, trunk, head and near arm in that order, so that nearer parts are
 * painted over those behind. The tree alone calls no head and wears its face on the trunk. The
 * shapes come in callbacks, with y growing downwards. Nothing is kept between calls; the frames
 * differ by the cell, by the mood of the Upright and by small offsets taken from them.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Everything that goes on two legs and carries something to hit with.</summary>
public static class Walkers
{
    /// <summary>
    /// This is the one walker here that calls trunk twice: before the far arm for the tail, and
    /// after the legs for the chest. Merging the two calls would put the tail in front of the far
    /// arm and the legs.
    /// </summary>
    public static void monkey(Canvas canvas, int cell)
    {
        Ramp fur = Coats.brown, face = Coats.cream;
        var body = new Upright(canvas, cell, new Physique(13, 17, 10, 8, 6.4, 19, fur, fur, face));
        // The wag is added to the y of the tail's last four points only, so its root at (6, -3)
        // and (18, 2) stays fixed to the body. In cell 3 the tip goes from y -14 to -23, which is
        // upwards; cells not listed leave it at rest.
        double wag = cell switch { 1 => -5, 2 => 5, 3 => -9, _ => 0 };
        body.shadow();
        body.trunk(() => body.layer(tail => tail.body(Shape.curve(5, 3.6, 6, -3, 18, 2, 27, -8 + wag, 24, -21 + wag, 17, -19 + wag, 19, -14 + wag), fur, 2.5, -0.2)));
        body.farArm(fur, face);
        body.legs();
        body.trunk(() => body.layer(chest =>
        {
            var trunk = Shape.blob(-8, -19, 8, -19, 11, -8, 9, 3, -9, 3, -11, -8);
            chest.body(trunk, fur, 9, 0);
            chest.fill(Shape.ellipse(-3, -6, 7, 8).within(trunk), face[1]);
        }));
        body.head(-2, 9, 1.05, () =>
        {
            foreach (var side in new[] { 1, -1 })
            {
                body.layer(ear =>
                {
                    ear.body(Shape.circle(side * 15, 0, 5.6), fur, 3, side > 0 ? -0.2 : 0.1);
                    ear.fill(Shape.circle(side * 15, 0.6, 3), Coats.pink[2]);
                });
            }

            body.layer(skull =>
            {
                var head = Shape.polygon(-14, -3, -11, -11, -4, -15, -2, -20, 2, -16, 6, -19, 6, -14, 12, -10, 15, -2, 13, 8, 6, 13, -6, 13, -13, 8);
                skull.body(head, fur, 12, 0.2);
                // Two eye patches and a muzzle are joined first and shaded as one face. The
                // patches have the same radius of 6.6 that is passed for the eyes below, so resize
                // them together.
                skull.body(Shape.circle(-6.5, -2, 6.6).and(Shape.circle(4.5, -2, 6.6)).and(Shape.ellipse(-1, 6, 11, 7)), face, 8, 0.2);
            });
            Face.eye(canvas, -6.5, -2, 6.6, 7.6, body.mood, Palette.fire[2], 1);
            Face.eye(canvas, 4, -2, 6.6, 7.6, body.mood, Palette.fire[2], -1);
            canvas.fill(Shape.circle(-3, 3.6, 0.9).and(Shape.circle(0.6, 3.6, 0.9)), Palette.PLUM);
            if (body.mood is Mood.Strike or Mood.Hurt)
            {
                canvas.fill(Shape.blob(-8, 6, -1, 6.5, 6, 6, 3, 11, -5, 11), Palette.red[1]);
                canvas.fill(Shape.box(-6, 6.3, 10, 1.8), Palette.CREAM);
            }
            else
            {
                canvas.fill(Shape.curve(1.6, 1.6, -7, 7.4, -1, 9.6, 5, 7.4), Palette.PLUM);
            }
        });
        body.nearArm(fur, face, () => body.layer(stick =>
        {
            stick.body(Shape.stroke(4.6, 4.6, 0, 12, 0, -26), Palette.bamboo, 2.4, 0);
            stick.fill(Shape.box(-3, -8, 6, 1.6).and(Shape.box(-3, -19, 6, 1.6)).and(Shape.box(-3, 4, 6, 1.6)), Palette.bamboo[1]);
        }));
    }

    public static void bandit(Canvas canvas, int cell)
    {
        Ramp skin = new(0x8E4F22, 0xB06A4A, 0xE09C6C, 0xFFCB9B, Palette.CREAM);
        var body = new Upright(canvas, cell, new Physique(13, 17, 12, 9, 7.4, 18, skin, Coats.black, Coats.brown));
        body.shadow();
        body.farArm(skin, skin);
        body.legs();
        body.trunk(() => body.layer(vest =>
        {
            var trunk = Shape.blob(-11, -18, 11, -18, 14, -8, 11, 4, -11, 4, -14, -8);
            vest.body(trunk, Coats.clay, 9, 0);
            vest.fill(Shape.polygon(-9, -20, 3, -20, 0, 0, -6, 0).within(trunk), skin[2]);
            // The belt spans x -15 to 15, wider than the trunk at its broadest, so the clipping
            // alone shapes its ends. The lighter strip after it covers the top 1.4 of its 5 units.
            vest.fill(Shape.box(-15, -3, 30, 5).within(trunk), Coats.gold[2]);
            vest.fill(Shape.box(-15, -3, 30, 1.4).within(trunk), Coats.gold[4]);
        }));
        body.head(-2, 11, 1.05, () =>
        {
            // The knot comes before the head, which covers its root at x 12 to 13, so the cloth
            // seems to start behind it.
            body.layer(knot => knot.body(Shape.polygon(12, -6, 23, -12, 21, -4, 25, 2, 13, -1), Coats.red, 3, -0.2));
            body.layer(head =>
            {
                var face = Shape.blob(-15, -2, -11, -13, 0, -16, 12, -12, 15, -1, 11, 10, 1, 14, -10, 11);
                head.body(face, skin, 12, 0.3);
                head.fill(Shape.blob(-17, 3, -8, 4, -2, 2, 5, 4, 17, 3, 12, 16, -12, 16).within(face), Coats.black[1]);
                // This lighter patch stops further left and higher up than the beard below it,
                // which leaves the darker shade as a shadow on the right and underneath.
                head.fill(Shape.blob(-16, 3, -8, 4, -2, 2, 4, 4, 9, 4, 2, 9, -12, 10).within(face), Coats.black[2]);
                head.fill(Shape.polygon(-18, -20, 18, -20, 18, -5, 0, -8, -18, -5).within(face), Coats.red[2]);
                head.fill(Shape.polygon(-18, -20, 4, -20, 2, -9, -18, -6).within(face), Coats.red[3]);
            });
            Face.eye(canvas, -8, -1, 7, 7, body.mood, Palette.wood[3], 1);
            Face.eye(canvas, 4, -1, 7.4, 7, body.mood, Palette.wood[3], -1);
            if (body.mood is Mood.Strike or Mood.Hurt)
            {
                canvas.fill(Shape.ellipse(-2, 8.4, 4.6, 2.8), Palette.red[1]);
                canvas.fill(Shape.box(-5, 6.6, 6, 1.4), Palette.CREAM);
            }

            canvas.fill(Shape.stroke(1.6, 1.6, 8.5, -3, 10.5, 5), Coats.clay[2]);
        });
        body.nearArm(skin, skin, () => body.layer(sword =>
        {
            sword.body(Shape.blob(-2.5, -4, -3, -20, -7, -33, 4, -30, 7, -18, 4, -4), Coats.grey, 4, 0.7);
            sword.body(Shape.box(-6, -6, 13, 4, 1.5), Coats.gold, 2, 0.2);
            sword.body(Shape.stroke(4, 4, 0.5, -2, 0.5, 6), Coats.brown, 2);
        }));
    }

    public static void skeleton(Canvas canvas, int cell)
    {
        var bone = Coats.bone;
        var body = new Upright(canvas, cell, new Physique(14, 16, 10, 7, 4.6, 18, bone, bone, bone));
        body.shadow();
        body.farArm(bone, bone, () => body.layer(shield =>
        {
            shield.body(Shape.circle(-2, 0, 11), Palette.timber, 8, 0.8);
            shield.body(Shape.ring(-2, 0, 10, 2.6), Coats.gold, 2, -0.2);
            shield.body(Shape.star(-2, 0, 6, 2.6, 8), Coats.gold, 2, 0.2);
        }));
        body.legs();
        body.trunk(() =>
        {
            body.layer(spine => spine.body(Shape.stroke(5, 5, 0, -14, 0, 2), bone, 2, -0.8));
            body.layer(ribs =>
            {
                foreach (var y in new[] { -14.0, -9.4, -4.8 })
                {
                    // Each rib bows upwards, with its ends 2.4 below its middle. The first runs
                    // from (-9, -11.6) over (-1, -14) to (9, -11.6).
                    ribs.body(Shape.curve(3.6, 3.6, -9, y + 2.4, -1, y, 9, y + 2.4), bone, 2, 0.3);
                }

                ribs.body(Shape.stroke(3.6, 3.6, -2, -15, -2, -4), bone, 2, 0.5);
            });
            body.layer(cloth => cloth.body(Shape.polygon(-9, -1, 9, -1, 10, 7, 6, 5, 3, 10, -1, 6, -5, 10, -7, 5, -10, 8), Coats.red, 4, -0.2));
        });
        body.head(-1, 11, 1.05, () =>
        {
            // When striking, the chin drops from y 13 to 17 while the upper edge stays at 6. The
            // skull is painted next and reaches down to 10, so no gap opens between the two.
            body.layer(jaw => jaw.body(Shape.blob(-8, 6, 6, 6, 5, 13 + (body.mood == Mood.Strike ? 4 : 0), -6, 13 + (body.mood == Mood.Strike ? 4 : 0)), bone, 3, -0.5));
            body.layer(skull =>
            {
                skull.body(Shape.blob(-14, -2, -11, -12, 0, -16, 11, -12, 14, -2, 11, 6, 7, 10, -8, 10, -12, 6), bone, 12, 0.2);
                for (var i = 0; i < 4; i++)
                {
                    skull.fill(Shape.box(-6.4 + i * 3.4, 6.5, 1.2, 4), Palette.PLUM);
                }

                skull.fill(Shape.stroke(1.3, 1.3, 5, -14, 8, -10, 6, -7), bone[0]);
            });
            // The skeleton does without Face.eye, so its moods are handled here: crosses when
            // hurt, otherwise a glowing spot of radius 2.6 when striking and 2 at other times.
            foreach ((var x, var width) in new[] { (-7.0, 4.2), (4, 4.8) })
            {
                canvas.fill(Shape.ellipse(x, -1, width, 4.8), Palette.PLUM);
                if (body.mood == Mood.Hurt)
                {
                    canvas.fill(Shape.stroke(1.6, 1.6, x - 2, -3, x + 2, 1).and(Shape.stroke(1.6, 1.6, x + 2, -3, x - 2, 1)), Palette.CREAM);
                }
                else
                {
                    canvas.fill(Shape.circle(x - 0.6, -0.6, body.mood == Mood.Strike ? 2.6 : 2), Palette.fire[2]);
                    canvas.fill(Shape.circle(x - 0.8, -0.8, 1), Palette.fire[4]);
                }
            }

            canvas.fill(Shape.polygon(-3.4, 5.6, 0.4, 5.6, -1.5, 2.4), Palette.PLUM);
            body.layer(helmet =>
            {
                helmet.body(Shape.blob(-15, -6, -12, -16, 0, -20, 12, -16, 15, -6, 0, -9), Coats.grey, 6, 0.2);
                helmet.body(Shape.stroke(4, 2, 0, -18, 0, -27), Coats.red, 2, 0.2);
                helmet.fill(Shape.circle(0, -13, 2.2), Coats.gold[3]);
            });
        });
        body.nearArm(bone, bone, () => body.layer(spear =>
        {
            spear.body(Shape.stroke(3.4, 3.4, 0, 13, 0, -28), Palette.timber, 2, 1);
            spear.body(Shape.polygon(0, -43, 5, -32, 2, -27, -2, -27, -5, -32), Coats.grey, 3, 0.6);
            spear.body(Shape.polygon(-2, -27, 2, -27, 6, -20, 1, -22, -1, -19, -5, -21), Coats.red, 2, 0.3);
        }));
    }

    /// <summary>An old tree that has learnt to walk and to eat.</summary>
    public static void treeDemon(Canvas canvas, int cell)
    {
        var bark = Coats.brown;
        var body = new Upright(canvas, cell, new Physique(13, 30, 15, 12, 8.4, 25, bark, bark, bark) { blow = (0.55, -0.8), balance = (-1.15, 0.05) });
        body.shadow();
        // Draws the claw for either arm. The outer twigs end at y -8.9 and the middle one at -11,
        // which rounds the fan; side is 1 or -1 and mirrors only the tuft of leaves.
        void twigs(double side) => body.layer(claw =>
        {
            foreach (var turn in new[] { -7.0, 0, 7 })
            {
                claw.body(Shape.stroke(4.4, 1.6, 0, 0, turn, -11 + Math.Abs(turn) * 0.3), bark, 2, 0);
            }

            claw.body(Shape.blob(side * 4, -2, side * 9, -6, side * 12, -1, side * 8, 3), Coats.green, 3, 0.4);
        });
        body.farArm(bark, bark, () => canvas.part(0, 0, body.mood == Mood.Strike ? -80 : 190, 1, () => twigs(1)));
        body.legs();
        body.trunk(() =>
        {
            // The crowns are listed from back to front: right, left, then the middle one over
            // both. They come before the trunk, so that the log hides their lower parts.
            foreach ((var x, var y, var rx, var ry, var tone) in new[] { (12.0, -43.0, 14.0, 11.0, -0.7), (-12, -45, 14, 11, -0.3), (0, -53, 16, 12, 0.1) })
            {
                body.layer(crown =>
                {
                    var leaves = Shape.ellipse(x, y, rx, ry);
                    for (var i = 0; i < 8; i++)
                    {
                        // Eight bumps sit 45 degrees apart near the rim. Adding x, taken as
                        // radians, turns each crown's bumps by a different angle. In the middle
                        // crown the first bump is centred at x 13.76 and reaches 18.36, some 2.4
                        // beyond the ellipse.
                        var angle = i * Math.PI / 4 + x;
                        leaves = leaves.and(Shape.circle(x + Math.Cos(angle) * rx * 0.86, y + Math.Sin(angle) * ry * 0.86, 4.6));
                    }

                    crown.body(leaves, Coats.green, 9, tone);
                    for (var i = 0; i < 7; i++)
                    {
                        // The keys 611 and 612 keep x and y from moving in step, and the crown's
                        // own x sets its spots apart from those of the others.
                        crown.fill(Shape.ellipse(x + (Noise.at(611, i, (int)x) - 0.6) * rx * 1.5, y + (Noise.at(612, i, (int)x) - 0.6) * ry * 1.4, 3, 1.5).within(leaves), Coats.green[i % 2 == 0 ? 4 : 3]);
                    }
                });
            }

            body.layer(trunk =>
            {
                var log = Shape.blob(-13, 5, -15, -12, -17, -32, -8, -39, -3, -35, 4, -40, 9, -36, 17, -33, 14, -12, 14, 5, 6, 8, 0, 4, -6, 8);
                trunk.body(log, bark, 14, 0.1);
                foreach (var x in new[] { -11.0, 8, 12 })
                {
                    trunk.fill(Shape.curve(1.5, 1.2, x, -31, x + 2, -20, x, -8, x + 1, 2).within(log), bark[1]);
                }
            });
            Face.eye(canvas, -9.5, -23, 9, 9, body.mood, Palette.fire[2], 1, white: Palette.fire[4]);
            Face.eye(canvas, 5, -23, 9.6, 9, body.mood, Palette.fire[2], -1, white: Palette.fire[4]);
            body.layer(nose => nose.body(Shape.curve(6, 3, -3, -20, -6, -15, -12, -14), bark, 3, 0.6));
            // Only the lower lip moves with gape. Its corners lie at y -4 in a calm mood and at 1
            // when striking.
            double gape = body.mood switch { Mood.Strike => 7, Mood.Hurt => 4, _ => 2 };
            var mouth = Shape.polygon(-13, -11, -8, -9, -3, -11, 3, -9, 10, -11, 6, -6 + gape, -1, -4 + gape, -9, -6 + gape);
            canvas.fill(mouth.grow(1), Palette.PLUM);
            canvas.fill(mouth, Palette.red[0]);
            foreach (var x in new[] { -9.0, -3, 3 })
            {
                Face.fang(canvas, x, -10, 4, 3.4);
            }

            // The negative height makes the lower fangs point up, and they ride on gape like the
            // lip. In a calm mood their tips at y -6.6 pass the upper ones at -6 and the teeth
            // interlock; when striking, a gap of 4.4 opens.
            Face.fang(canvas, -6, -5 + gape, -3.6, 3.4);
            Face.fang(canvas, 2, -5 + gape, -3.6, 3.4);
            body.layer(mushroom =>
            {
                mushroom.body(Shape.stroke(3.4, 3.4, 15, -7, 19, -9), Coats.cream, 2);
                mushroom.body(Shape.blob(14, -10, 18, -16, 25, -13, 24, -8), Coats.red, 3, 0.4);
            });
        });
        body.nearArm(bark, bark, () => twigs(-1));
    }
}
