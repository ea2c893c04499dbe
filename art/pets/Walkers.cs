/*
 * Draws the walking pets, a wolf pup, a fox and a monkey, from vector shapes for the Moment it is
 * given. Pet.paint hands over a canvas with its origin at the foot, so heights are negative and
 * smaller x is further forward. Wolf and fox share pup and pupHead and differ by their ramps and
 * isFox; monkey is built apart and takes its rod from staff. Nothing is kept between calls. Parts
 * are painted from back to front, so the order of the calls decides what covers what.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Creatures;

namespace Vardeen.Art.Pets;

/// <summary>Pets that run beside their owner.</summary>
public static class Walkers
{
    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>The pose of a four-legged animal in each cell.</summary>
    private static int pose(Moment moment) => moment switch { Moment.Up => 1, Moment.Down => 2, Moment.Strike => 3, _ => 0 };

    public static void wolf(Canvas canvas, Moment moment) => pup(canvas, moment, Coats.grey, Coats.white, isFox: false);

    public static void fox(Canvas canvas, Moment moment) => pup(canvas, moment, Coats.fox, Coats.cream, isFox: true);

    /// <summary>
    /// Tail, far legs, trunk, collar and head follow one another from back to front. The tail comes
    /// first so that the hindquarters cover its root, and the head last so that it lies over the
    /// collar.
    /// </summary>
    private static void pup(Canvas canvas, Moment moment, Ramp coat, Ramp bright, bool isFox)
    {
        var body = new FourLegged(canvas, pose(moment), new Build(17, 14, 9, 8, 6, coat, isFox ? Coats.black : bright));
        // The wag reaches the outer points of the tail in shares of 1, 0.6 and 0.4 while the root
        // stays put, so the tail bends instead of sliding. In Strike the tip goes from rootX + 19
        // to rootX + 13. Rest and Level share wag, pose and head, so their pictures are the same.
        double wag = moment switch { Moment.Breath => 5, Moment.Up => -3, Moment.Down => 3, Moment.Strike => -6, _ => 0 };
        layer(canvas, tail =>
        {
            double rootX = body.hip.x + 4, rootY = body.hip.y - 3, thick = isFox ? 1.3 : 1;
            var brush = Shape.blob(rootX - 2, rootY + 1, rootX + 4, rootY - 8 * thick, rootX + 11 + wag * 0.4, rootY - 16 * thick, rootX + 19 + wag, rootY - 15, rootX + 17 + wag * 0.6, rootY - 5, rootX + 7, rootY + 5);
            tail.body(brush, coat, 6, 0.2);
            // Clipping to the brush lets a plain circle colour the tip without spilling over the
            // edge of the tail.
            tail.fill(Shape.circle(rootX + 17 + wag, rootY - 16, isFox ? 10 : 7).within(brush), bright[2]);
        });
        body.farLegs();
        body.trunk((front, skin) => front.fill(Shape.ellipse(body.shoulder.x - 1, body.shoulder.y + 8, 12, 6).within(skin), bright[2]));
        canvas.glaze(Shape.box(-42, 0, 84, 1), Palette.PLUM);
        // The collar hangs from points 13 before and 6 behind the shoulder. A sag of 4 puts the
        // middle of its curve at 2.5 below the shoulder, and the bell is placed from that same
        // point.
        Pet.collar(canvas, body.shoulder.x - 13, body.shoulder.y - 1, body.shoulder.x + 6, body.shoulder.y - 2, 4);
        // On whole pixels, so that the eyes keep their shape from step to step.
        (var undoX, var undoY) = moment switch { Moment.Up => (0.32, -0.64), Moment.Down => (0, -0.32), _ => (0.0, 0.0) };
        // Rounds the place of the head, not its distance from the shoulder. With shoulder.x at
        // -9.3, Round(-15.3) is -15 and x becomes -5.7, which added to the shoulder is -15 again.
        // The undo values are added after the rounding and must stay outside it, or they would be
        // rounded away or jump by a whole unit.
        double x = Math.Round(body.shoulder.x - 6) - body.shoulder.x + undoX, y = Math.Round(body.shoulder.y - 14) - body.shoulder.y + undoY;
        // Breath lowers the head by one whole unit, so the fraction left by the rounding does not
        // change.
        body.head(x, y + (moment == Moment.Breath ? 1 : 0), 1, () => pupHead(canvas, moment, coat, bright, isFox));
    }

    /// <summary>
    /// The head alone, with closed mouth, drawn around the origin the canvas has at the call; the
    /// caller has to place it.
    /// </summary>
    public static void foxHead(Canvas canvas) => pupHead(canvas, Moment.Rest, Coats.fox, Coats.cream, isFox: true);

    private static void pupHead(Canvas canvas, Moment moment, Ramp coat, Ramp bright, bool isFox)
    {
        // Mirrors each ear by the sign of side. Both come before the skull, which then covers
        // their roots.
        foreach (var side in new[] { 1.0, -1 })
        {
            layer(canvas, ear =>
            {
                ear.body(Shape.polygon(side * 3, -8, side * 9, isFox ? -24 : -21, side * 13, -4), coat, 4, side > 0 ? -0.2 : 0.2);
                ear.fill(Shape.polygon(side * 6, -9, side * 9, -18, side * 11, -6), isFox ? Coats.black[2] : Palette.lotus[2]);
            });
        }

        layer(canvas, head =>
        {
            var skull = Shape.polygon(-16, 4, -12, 0, -12, -6, -6, -11, 4, -11, 11, -6, 12, 0, 16, 5, 10, 6, 8, 10, -1, 12, -10, 10, -11, 6);
            head.body(skull, coat, 9, 0.4);
            // The muzzle reaches past the skull, to x 17 and y 13, and is cut back by within, so
            // the two outlines cannot drift apart.
            head.fill(Shape.blob(-17, 3, -8, 2, -2, 3, 4, 2, 17, 4, 8, 12, -2, 13, -12, 11).within(skull), bright[2]);
            head.fill(Shape.polygon(-4, -12, 0, -12, -2, -3).within(skull), isFox ? bright[3] : coat[1]);
        });
        Pet.eye(canvas, moment == Moment.Strike ? -6.1 : -6.5, -0.5, 2.7, isFox ? 0x34998Au : 0x3C86C8u);
        Pet.eye(canvas, 4.5, -0.5, 2.7, isFox ? 0x34998Au : 0x3C86C8u);
        canvas.fill(Shape.ellipse(-2, 4, 2.4, 1.7), Palette.PLUM);
        // The open mouth needs its dark hollow first and the tongue on top. The other moments get
        // a single wavy line.
        if (moment is Moment.Strike or Moment.Breath)
        {
            canvas.fill(Shape.blob(-6, 6, -2, 6.6, 2, 6, 1, 10, -2, 11, -5, 10), Palette.PLUM);
            canvas.fill(Shape.ellipse(-2, 9, 2.2, 1.6), Palette.lotus[2]);
        }
        else
        {
            canvas.fill(Shape.curve(1.3, 1.3, -6, 6.5, -4, 8, -2, 6.4, 0, 8, 2, 6.5), Palette.PLUM);
        }
    }

    public static void monkey(Canvas canvas, Moment moment)
    {
        Ramp coat = new(0x47282A, 0x7D3430, 0xB06A4A, 0xE69468, Palette.BUBBLE), skin = Palette.skin;
        (var rise, var lean) = moment switch { Moment.Breath => (-1, 0), Moment.Up or Moment.Down => (2, -4), Moment.Level => (0, -2), Moment.Strike => (9, -14), _ => (0.0, 0.0) };
        // A foot lands at x - reach, and the two legs get opposite reach. In Up the feet stand
        // apart at 9 and -9, in Down they have crossed to -3 and 3, and at rest they are at 4 and
        // -4.
        double stride = moment switch { Moment.Up => 6, Moment.Down => -6, Moment.Strike => 5, _ => 1 };
        // The whole animal, tail, staff and head included, is moved and leant as one. Rise is
        // negated because up is negative: Strike lifts by 9, and Breath, with -1, sinks by 1.
        canvas.part(3, -rise, lean, 1, () =>
        {
            layer(canvas, tail => tail.body(Shape.curve(4.4, 3.4, 5, -11, 15, -7, 20, -15, 14, -24, 20, -29, 24, -24), coat, 2, 0));
            foreach ((var x, var reach, var tone) in new[] { (3.0, -stride, -0.7), (-3, stride, 0) })
            {
                layer(canvas, leg =>
                {
                    // The knee takes 0.4 of the reach and one unit more to the front, so the leg
                    // keeps a slight bend even when the stride is small.
                    leg.body(Shape.curve(6.4, 5, x, -12, x - reach * 0.4 - 1, -7, x - reach, -3), coat, 3, tone);
                    leg.body(Shape.ellipse(x - reach - 1.6, -2, 4.4, 2.5), skin, 2, tone + 0.4);
                });
            }

            layer(canvas, trunk =>
            {
                var chest = Shape.blob(-8, -20, 0, -25, 8, -20, 8, -10, 0, -7, -8, -10);
                trunk.body(chest, coat, 6, 0.1);
            });
            layer(canvas, vest =>
            {
                var cloth = Shape.polygon(-9, -21, 9, -21, 9, -11, 3, -9, -1, -12, -3, -9, -9, -11);
                vest.body(cloth, Palette.red, 5, 0);
                vest.fill(Shape.stroke(2, 2, -1, -21, -2, -10).within(cloth), 0xF8B848);
            });
            (var handX, var handY) = moment switch { Moment.Strike => (-15.0, -17.0), Moment.Up => (-14, -17), Moment.Down => (-14, -15), _ => (-14.0, -16.0) };
            // The staff goes between vest and arm so that the fist closes over it. The hand points
            // above lie close to the line of the rod: in Strike it passes x -15 at about y -16.7,
            // and the hand is at -17. Change the ends in staff and the hand has to follow.
            staff(canvas, moment);
            layer(canvas, arm =>
            {
                arm.body(Shape.curve(5.6, 4.6, -4, -19, -8, -14, handX, handY), coat, 3, 0.2);
                arm.body(Shape.circle(handX, handY, 3.2), skin, 2, 0.4);
            });
            // The head turns back by 0.6 of the lean, so that the face stays nearly level: a lean
            // of -14 in Strike leaves it at -5.6.
            canvas.part(-2, -33, -lean * 0.6, 1, () =>
            {
                foreach (var side in new[] { 1.0, -1 })
                {
                    layer(canvas, ear =>
                    {
                        ear.body(Shape.circle(side * 13, 1, 5), coat, 3, 0);
                        ear.fill(Shape.circle(side * 13, 1, 2.7), skin[2]);
                    });
                }

                layer(canvas, head =>
                {
                    var skull = Shape.blob(-12, 0, -9, -9, -2, -12, 1, -16, 3, -11, 9, -9, 12, 0, 8, 9, 0, 11, -8, 9);
                    head.body(skull, coat, 8, 0.3);
                    // Two circles round the eyes and an ellipse round the mouth join into one
                    // face, cut to the skull.
                    head.fill(Shape.circle(-5, 0, 5.6).and(Shape.circle(4, 0, 5.6)).and(Shape.ellipse(-1, 6, 8, 5.4)).within(skull), skin[3]);
                });
                layer(canvas, band => band.body(Shape.curve(3.2, 3.2, -11, -6, 0, -4.6, 11, -6), Palette.fire, 2, 0.6));
                Pet.eye(canvas, -4.5, 0.5, 2.3, 0x8F5A3A);
                Pet.eye(canvas, 3.5, 0.5, 2.3, 0x8F5A3A);
                canvas.fill(Shape.circle(-2, 4.6, 0.7).and(Shape.circle(0.4, 4.6, 0.7)), Palette.RIM_DARK);
                if (moment is Moment.Strike or Moment.Breath)
                {
                    canvas.fill(Shape.blob(-5, 6.4, -0.8, 7, 3.4, 6.4, 0, 10.4), Palette.RIM_DEEP);
                    canvas.fill(Shape.box(-3, 6.8, 4.4, 1.2), Palette.WHITE);
                }
                else
                {
                    canvas.fill(Shape.curve(1.3, 1.3, -4.6, 6.6, -0.8, 8.6, 3, 6.6), Palette.RIM_DARK);
                }
            });
        });
    }

    /// <summary>A gilded staff, leant on the shoulder or swung.</summary>
    private static void staff(Canvas canvas, Moment moment)
    {
        // Two points as x, y, x, y. Both poses are about equally long, 38 and 39, so the staff
        // does not seem to grow when swung.
        double[] ends = moment == Moment.Strike ? [-33, -23, 4, -10] : [-15, -3, -17, -41];
        layer(canvas, rod =>
        {
            rod.body(Shape.stroke(3.8, 3.8, ends), Palette.red, 2, 0);
            // Each fitting covers 14 percent of the rod, measured from its own end, so it follows
            // any slant. In Strike the step is 5.18 across and 1.82 down. The fittings are wider
            // than the rod and painted after it, so they hide its ends.
            double stepX = (ends[2] - ends[0]) * 0.14, stepY = (ends[3] - ends[1]) * 0.14;
            rod.body(Shape.stroke(4.4, 4.4, ends[0], ends[1], ends[0] + stepX, ends[1] + stepY).and(Shape.stroke(4.4, 4.4, ends[2] - stepX, ends[3] - stepY, ends[2], ends[3])), Palette.fire, 2, 0.6);
        });
    }
}
