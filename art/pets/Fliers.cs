/*
 * Paints a bat and a dragon in the air, with one drawing routine for all moments. lift turns the
 * Moment into a wing height, and the wing points are computed from it, so there is one outline to
 * maintain and not one for each beat. The figure is drawn around its body inside canvas.part,
 * which adds the bob and the lunge of a strike. Pieces are layered from back to front, so the
 * order of calls matters.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Creatures;

namespace Vardeen.Art.Pets;

/// <summary>Pets on wings of skin, which never land.</summary>
public static class Fliers
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>
    /// The height of the wingtips: 1 is fully raised, and below zero they hang under the shoulder.
    /// Any moment not listed, Breath among them, gets 0.5.
    /// </summary>
    private static double lift(Moment moment) => moment switch { Moment.Up => 1, Moment.Level => 0.2, Moment.Down => -0.8, Moment.Strike => 0.85, Moment.Rest => -0.4, _ => 0.5 };

    public static void bat(Canvas canvas, Moment moment)
    {
        var coat = Coats.violet;
        // The body moves against the beat: y grows downward, so it rises by 4 when the wings go
        // down and sinks by 2 when they go up.
        double up = lift(moment), bob = moment == Moment.Down ? -4 : moment == Moment.Up ? 2 : 0;
        canvas.part(moment == Moment.Strike ? -3 : 0, -25 + bob, moment == Moment.Strike ? -14 : 0, 1, () =>
        {
            // Multiplying each x by s mirrors the wing, so one set of numbers serves both sides.
            foreach (var s in new[] { 1.0, -1 })
            {
                layer(canvas, wing =>
                {
                    // Up gives y = -17, with the wing's bend at -23 and its tip at -21.25; Down
                    // gives y = 13.6, with the bend at 7.6 and the tip at 17.
                    var y = -17 * up;
                    // The first point and the last two leave y out, which keeps the wing fixed to
                    // the body while the rest beats.
                    var skin = Shape.polygon(s * 7, -5, s * 17, y - 6, s * 31, y * 1.25, s * 29, y * 0.7 + 8, s * 24, y * 0.5 + 4, s * 20, y * 0.3 + 11, s * 15, y * 0.2 + 6, s * 11, 11, s * 7, 7);
                    wing.body(skin, Coats.pink, 5, s > 0 ? -0.6 : -0.1);
                    wing.fill(Shape.stroke(1.8, 1.2, s * 17, y - 5, s * 29, y * 0.7 + 8).and(Shape.stroke(1.8, 1.2, s * 17, y - 5, s * 20, y * 0.3 + 11)).within(skin), coat[1]);
                    // Follows the same bend and tip as the skin, so a change to those points has
                    // to be made in both.
                    wing.body(Shape.stroke(3.6, 2.8, s * 7, -4, s * 17, y - 6, s * 31, y * 1.25), coat, 2, 0.2);
                });
            }

            // A loop of its own, so that both wings are down before any ear or toe. The fur comes
            // later and covers where these are joined on.
            foreach (var s in new[] { 1.0, -1 })
            {
                layer(canvas, toe => toe.body(Shape.ellipse(s * 4, 13, 2.6, 3), coat, 2, -0.3));
                layer(canvas, ear =>
                {
                    ear.body(Shape.blob(s * 2, -7, s * 6, -19, s * 14, -24, s * 15, -12, s * 12, -3), coat, 4, s < 0 ? 0.3 : -0.2);
                    ear.fill(Shape.blob(s * 5, -8, s * 8, -16, s * 12.4, -19, s * 12.6, -11, s * 10, -5), Palette.lotus[2]);
                });
            }

            layer(canvas, ball =>
            {
                var fur = Shape.blob(-13, 0, -10, -9, 0, -11, 10, -9, 13, 0, 10, 10, 0, 13, -10, 10);
                ball.body(fur, coat, 10, 0.2);
                ball.fill(Shape.polygon(-4, -12, 1, -5, 5, -12).within(fur), coat[3]);
            });
            Pet.eye(canvas, -6, 0, 3.2, Palette.red[2]);
            Pet.eye(canvas, 5, 0, 3.2, Palette.red[2]);
            canvas.fill(Shape.ellipse(-10, 4.4, 2.2, 1.3).and(Shape.ellipse(9.4, 4.4, 2.2, 1.3)), Palette.lotus[2]);
            if (moment == Moment.Strike)
            {
                canvas.fill(Shape.blob(-5, 4, -0.5, 4.4, 4, 4, 2.4, 9, -0.5, 10, -3.4, 9), Palette.PLUM);
                canvas.fill(Shape.ellipse(-0.5, 8, 2, 1.4), Palette.red[3]);
            }
            else
            {
                canvas.fill(Shape.curve(1.4, 1.4, -4, 4.4, -0.5, 6, 3, 4.4), Palette.PLUM);
            }

            // Outside the branch, because the fangs show over the open mouth and the closed one
            // alike.
            Face.fang(canvas, -3, 4.8, 3.4, 2.4);
            Face.fang(canvas, 2, 4.8, 3.4, 2.4);
            Pet.collar(canvas, -8, 11.4, 8, 11.4, 1.6);
        });
    }

    public static void dragon(Canvas canvas, Moment moment)
    {
        var coat = Coats.jade;
        double up = lift(moment), bob = moment == Moment.Down ? -4 : moment == Moment.Up ? 2 : 0;
        void wing(double x, double y, double tone) => layer(canvas, web =>
        {
            // The tip draws in as the wing leaves the level. For the near wing at (4, -5), Up puts
            // it at (22, -29), while Level, with a lift of 0.2, puts it at (26.8, -9.8).
            double tipY = y - 24 * up, tipX = x + 24 - Math.Abs(up) * 6;
            // The points on the trailing edge mix tipY and y with weights that add up to 1, so
            // they stay between tip and shoulder at any lift.
            var skin = Shape.polygon(x - 3, y + 2, x + 4, y - 13 * up - 4, tipX, tipY, tipX + 3, tipY * 0.5 + y * 0.5 + 3, tipX - 4, tipY * 0.45 + y * 0.55 + 1, tipX - 3, y + 6, x + 9, y + 3, x + 6, y + 7);
            web.body(skin, Coats.orange, 5, tone);
            web.fill(Shape.stroke(1.6, 1.2, x + 4, y - 13 * up - 3, tipX + 2, tipY * 0.5 + y * 0.5 + 2).and(Shape.stroke(1.6, 1.2, x + 4, y - 13 * up - 3, tipX - 4, y + 5)).within(skin), Coats.orange[1]);
            web.body(Shape.stroke(3.4, 2.4, x - 1, y + 1, x + 4, y - 13 * up - 4, tipX, tipY), coat, 2, tone + 0.3);
        });
        canvas.part(moment == Moment.Strike ? -2 : 0, -23 + bob, moment == Moment.Strike ? -8 : 0, 1, () =>
        {
            wing(-2, -6, -0.9);
            layer(canvas, tail =>
            {
                // Only the outer points of the tail use this, so its end dips by 2 while its root
                // stays in the body.
                double curl = moment is Moment.Level or Moment.Breath ? 2 : 0;
                tail.body(Shape.curve(9, 3, 6, 5, 16, 10, 24, 6 + curl, 25, -3 + curl), coat, 4, 0);
                tail.fill(Shape.polygon(21, -3 + curl, 26, -12 + curl, 31, -2 + curl, 26, 1 + curl), Coats.orange[2]);
            });
            // The far leg comes first and darker, and the near one overlaps it.
            foreach ((var x, var tone) in new[] { (6.0, -0.7), (-2, 0.0) })
            {
                layer(canvas, leg =>
                {
                    leg.body(Shape.curve(6.6, 5, x, 8, x + 3, 12, x, 16), coat, 3, tone);
                    leg.fill(Shape.circle(x - 3, 17, 1.3).and(Shape.circle(x, 18, 1.3)), Palette.CREAM);
                });
            }

            layer(canvas, trunk =>
            {
                var skin = Shape.blob(-11, -5, 0, -9, 11, -3, 11, 8, 1, 13, -9, 8);
                trunk.body(skin, coat, 8, 0.2);
                // Clipped to a slightly smaller trunk, so that a rim of green coat stays around
                // the belly.
                var belly = Shape.ellipse(-8, 5, 8, 10).within(skin.grow(-1));
                trunk.fill(belly, 0xFFE36B);
                foreach (var y in new[] { 1.0, 5, 9 })
                {
                    trunk.fill(Shape.curve(1.2, 1.2, -12, y, -6, y + 1.4, 0, y).within(belly), 0xF8B848);
                }
            });
            Pet.collar(canvas, -14, 0, -2, 0, 3);
            // In a strike the body tilts by -8 and the head turns back by 6 within it, so the head
            // ends at -2 and stays nearly level.
            canvas.part(-10, -11, moment == Moment.Strike ? 6 : 0, 1, () => dragonHead(canvas, moment));
            wing(4, -5, 0.1);
        });
    }

    /// <summary>
    /// Drawn about its own origin and dependent on nothing but the moment, so it can be placed
    /// without the body.
    /// </summary>
    public static void dragonHead(Canvas canvas, Moment moment)
    {
        var coat = Coats.jade;
        foreach (var x in new[] { 8.0, 1 })
        {
            layer(canvas, horn => horn.body(Shape.curve(4.4, 1.6, x, -7, x + 4, -13, x + 10, -16), Coats.gold, 2, 0.3));
        }

        layer(canvas, mane => mane.body(Shape.polygon(5, -9, 14, -7, 11, -2, 16, 2, 10, 4, 12, 9, 3, 8), Coats.orange, 4, 0.2));
        // The open jaw has to come before the skull, which hides its hinge.
        if (moment == Moment.Strike)
        {
            layer(canvas, jaw =>
            {
                jaw.body(Shape.blob(-1, 4, -11, 6, -14, 11, -6, 13, 4, 9), coat, 3, -0.3);
                jaw.fill(Shape.polygon(0, 4, -14, 4, -11, 9, -2, 9), Palette.red[1]);
            });
        }

        layer(canvas, head =>
        {
            var skull = Shape.blob(-17, 1, -14, -3, -8, -4, -5, -10, 3, -12, 10, -6, 10, 2, 4, 8, -6, 7, -15, 6);
            head.body(skull, coat, 8, 0.4);
        });
        Pet.eye(canvas, -1.5, -2.5, 3.2, 0xF2724A);
        canvas.fill(Shape.circle(-14, 0.6, 1), Palette.PLUM);
        canvas.fill(Shape.ellipse(3.4, 3, 2.6, 1.6), Palette.lotus[2]);
        if (moment == Moment.Strike)
        {
            // The flame is three shapes from large to small, each covering the middle of the last.
            canvas.fill(Shape.blob(-14, 6, -22, 2, -27, 7, -23, 13, -15, 10), 0xF2724A);
            canvas.fill(Shape.blob(-14, 7, -20, 4.6, -24, 8, -20, 11), 0xFFE36B);
            canvas.fill(Shape.ellipse(-17, 7.6, 2.4, 1.6), Palette.WHITE);
            Face.fang(canvas, -12, 5.4, 3.2, 2.6);
        }
        else
        {
            canvas.fill(Shape.curve(1.4, 1.4, -16, 3.6, -9, 4.6, -3, 3), Palette.PLUM);
        }

        // The whisker's loose end hangs 2 lower at Up. It is painted last, so it stays in front of
        // the flame.
        canvas.fill(Shape.curve(1.6, 1, -15, 4, -20, 5, -22, 9 + (moment == Moment.Up ? 2 : 0)), 0xF8B848);
    }
}
