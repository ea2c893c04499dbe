/*
 * Paints one pose of a beast per call, chosen by the cell. Each public method sets up a
 * FourLegged, then lays shadow, tail, far legs, trunk and head in that order, each covering part
 * of what came before. The cell sets the swing of the tail, while the mood read from the body sets
 * the face. Marks on the trunk hang on the shoulder and hip points and so follow the pose; those
 * on the head count from the head's own middle. Beasts look left, and y grows downwards. The tiger
 * and the stone lion share one face, bigCat.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>Furred animals on four legs.</summary>
public static class Beasts
{
    public static void wolf(Canvas canvas, int cell)
    {
        var coat = Coats.grey;
        var body = new FourLegged(canvas, cell, new Build(30, 25, 12.5, 10, 8, coat, Coats.white) { waist = 0.9 });
        body.shadow();
        // Cells 1 and 2 sway the tail a little each way, 3 lifts it by 9 and 4 drops it by 9. A
        // minus lifts, since y grows downwards.
        double wag = cell switch { 1 => -3, 2 => 3, 3 => -9, 4 => 9, _ => 0 };
        body.layer(tail =>
        {
            double x = body.hip.x + 5, y = body.hip.y - 3;
            // The points at the root ignore the wag, the next one takes 0.4 of it and the far ones
            // all of it, so the tail bends without leaving the hip. In cell 3 that makes 0, -3.6
            // and -9.
            var brush = Shape.blob(x - 3, y - 3, x + 9, y - 8 + wag * 0.4, x + 21, y - 5 + wag, x + 29, y + 4 + wag, x + 20, y + 7 + wag, x + 8, y + 5, x - 2, y + 4);
            tail.body(brush, coat, 7, 0);
            // Cut to the brush, so that the white may be drawn roughly and still end at the tail's
            // edge.
            tail.fill(Shape.blob(x + 20, y - 4 + wag, x + 30, y + 4 + wag, x + 19, y + 8 + wag, x + 22, y + 2 + wag).within(brush), Coats.white[2]);
        });
        body.farLegs();
        body.trunk((front, skin) =>
        {
            front.fill(Shape.blob(body.shoulder.x - 8, body.shoulder.y + 5, body.hip.x, body.hip.y + 6, body.hip.x - 4, body.hip.y + 14, body.shoulder.x, body.shoulder.y + 16).within(skin), Coats.white[1]);
            foreach (var i in new[] { 0, 1, 2 })
            {
                // The marks lie a quarter, a half and three quarters of the way down the drop from
                // shoulder to hip. If the hip is 8 lower, they start 9, 7 and 5 above the
                // shoulder's height, and so keep to the back when the body tilts.
                double x = body.shoulder.x + 14 + i * 8, y = body.shoulder.y + (body.hip.y - body.shoulder.y) * (i + 1) / 4 - 11;
                front.fill(Shape.polygon(x, y, x + 9, y + 1, x + 4, y + 7).within(skin), coat[1]);
            }
        });
        // The order gives the head its depth: ruff first, then the far ear and the jaw, whose
        // roots the skull hides, and the near ear on top of the skull.
        body.head(-9, -15, 1.2, () =>
        {
            var mood = body.mood;
            // How far the jaw drops. Zero leaves the jaw out altogether, and its points below grow
            // with this value, so a strike puts the tip at 17 and a hurt at 11.
            double gape = mood switch { Mood.Strike => 10, Mood.Ready => 2, Mood.Hurt => 4, _ => 0 };
            body.layer(ruff => ruff.body(Shape.polygon(-8, 8, -12, 22, -3, 17, 1, 27, 7, 19, 14, 24, 15, 13, 22, 12, 15, 2, 19, -5, 6, -10), coat, 8, 0.2));
            body.layer(ear => ear.body(Shape.polygon(-6, -8, -5, -26, 5, -12), coat, 4, -0.8));
            if (gape > 0)
            {
                body.layer(jaw =>
                {
                    jaw.body(Shape.stroke(9, 5, 0, 6, -18, 7 + gape), Coats.white, 4, -0.4);
                    jaw.fill(Shape.polygon(-2, 4, -20, 3, -19, 5 + gape, -4, 6 + gape * 0.4), Palette.red[1]);
                    jaw.fill(Shape.stroke(3, 2, -6, 6 + gape * 0.3, -15, 5 + gape * 0.8), Palette.red[3]);
                    // The length is negative because this tooth stands up from the lower jaw; the
                    // upper fangs take a positive one.
                    Face.fang(jaw, -17, 5 + gape, -4, 3);
                });
            }

            body.layer(head =>
            {
                // Melting the round skull into the muzzle gives a smooth brow, where a plain join
                // would leave a corner.
                var skull = Shape.circle(0, -1, 13).melt(Shape.stroke(13, 9, -8, 2, -21, 4), 6);
                head.body(skull, coat, 10, 0.1);
                head.fill(Shape.blob(-26, 3, -14, 3, -6, 5, 2, 3, 10, 6, 8, 14, -6, 12, -24, 11).within(skull), Coats.white[2]);
                head.fill(Shape.blob(-26, 8, -14, 8, -4, 10, 6, 10, 6, 15, -24, 12).within(skull), Coats.white[1]);
            });
            body.layer(ear =>
            {
                ear.body(Shape.polygon(-1, -9, 5, -28, 13, -7), coat, 4, 0.3);
                ear.fill(Shape.polygon(3, -10, 6, -21, 10, -9), Palette.lotus[1]);
            });
            canvas.fill(Shape.ellipse(-24, 1.5, 3.2, 2.7), Palette.PLUM);
            canvas.fill(Shape.circle(-24.6, 0.7, 0.9), Palette.stone[3]);
            Face.eye(canvas, -8, -3, 8, 8, mood, Palette.fire[3], -1, white: Palette.fire[4]);
            // Only the strike's 10 gets past this. At 2 or 4 the jaw hangs a little, but the lips
            // keep their closed line and show a single fang.
            if (gape > 4)
            {
                Face.fang(canvas, -20, 8, 5, 3.4);
                Face.fang(canvas, -13, 8, 4, 3);
            }
            else
            {
                canvas.fill(Shape.curve(1.6, 1.6, -22, 7.5, -13, 9, -7, 6), Palette.PLUM);
                Face.fang(canvas, -17, 8.4, 3.4, 3);
            }
        });
    }

    public static void rat(Canvas canvas, int cell)
    {
        var coat = Coats.mouse;
        var body = new FourLegged(canvas, cell, new Build(17, 17, 10, 11.5, 6, coat, Coats.pink) { arch = 4 });
        body.shadow();
        double wag = cell switch { 1 => 4, 2 => -4, 3 => -8, 4 => 8, _ => 0 };
        // Only the last two points take the wag, so the first half of the tail lies still and the
        // end whips up or down.
        body.layer(tail => tail.body(Shape.curve(5, 2, body.hip.x + 9, body.hip.y + 4, body.hip.x + 20, body.hip.y + 9, body.hip.x + 27, body.hip.y - 2 + wag, body.hip.x + 22, body.hip.y - 14 + wag), Coats.pink, 2.5, -0.4));
        body.farLegs();
        body.trunk((front, skin) => front.fill(Shape.ellipse(body.shoulder.x + 4, body.shoulder.y + 11, 18, 7).within(skin), Coats.cream[1]));
        body.head(-9, -7, 1.1, () =>
        {
            var mood = body.mood;
            // Unlike the wolf, the rat keeps its mouth shut when ready, as that mood falls to 0
            // and no jaw is drawn.
            double gape = mood switch { Mood.Strike => 7, Mood.Hurt => 4, _ => 0 };
            body.layer(ear =>
            {
                ear.body(Shape.circle(-3, -15, 8), coat, 4, -0.6);
                ear.fill(Shape.circle(-3, -14, 5), Coats.pink[1]);
            });
            if (gape > 0)
            {
                body.layer(jaw =>
                {
                    jaw.body(Shape.stroke(8, 4, -2, 7, -13, 6 + gape), Coats.cream, 3, -0.6);
                    jaw.fill(Shape.polygon(-1, 4, -17, 3, -14, 4 + gape, -4, 6 + gape * 0.4), Palette.red[1]);
                });
            }

            body.layer(head =>
            {
                var skull = Shape.circle(0, 0, 12).melt(Shape.stroke(11, 5, -8, 3, -19, 4), 6);
                head.body(skull, coat, 10, 0.2);
                head.fill(Shape.ellipse(-12, 10, 13, 5).within(skull), Coats.cream[2]);
            });
            body.layer(ear =>
            {
                ear.body(Shape.circle(8, -13, 9.5), coat, 5, 0.2);
                ear.fill(Shape.circle(7.6, -12, 6), Coats.pink[2]);
                ear.fill(Shape.circle(8.6, -10.6, 4.4), Coats.pink[3]);
            });
            canvas.fill(Shape.circle(-21, 2.5, 3.2), Coats.pink[1]);
            canvas.fill(Shape.circle(-21.6, 1.7, 1.3), Coats.pink[3]);
            Face.bead(canvas, -7, -1.5, 3.6, mood, 0xCB3A35);
            // The teeth show in every mood. The cream box leaves 0.6 of the dark one at each side
            // and 0.8 at the foot, but nothing at the top, where the teeth meet the lip.
            canvas.fill(Shape.box(-17, 6.5, 4, 5), Palette.PLUM);
            canvas.fill(Shape.box(-16.4, 6.5, 2.8, 4.2), Palette.CREAM);
            foreach (var y in new[] { 4.0, 7 })
            {
                // The whiskers fan out: they start at 4 and 7 but end at 3 and 9, so the gap grows
                // from 3 to 6.
                canvas.fill(Shape.stroke(1, 1, -13, y, -3, y * 2 - 5), Palette.wood[1]);
            }
        });
    }

    public static void boar(Canvas canvas, int cell)
    {
        var coat = Coats.brown;
        var body = new FourLegged(canvas, cell, new Build(24, 21, 13.5, 11.5, 7, coat, Coats.black) { hasHooves = true, arch = 3 });
        body.shadow();
        // Cell 4 falls to 0 here, so this tail rests where the wolf's and the rat's swing.
        double wag = cell switch { 1 => 2, 2 => -2, 3 => -4, _ => 0 };
        body.layer(tail => tail.body(Shape.curve(4, 2.5, body.hip.x + 9, body.hip.y - 2, body.hip.x + 16, body.hip.y - 6 + wag, body.hip.x + 19, body.hip.y + 1, body.hip.x + 15, body.hip.y + 2), coat, 2, 0));
        body.farLegs();
        // Comes before the trunk, which covers its lower edge and leaves only the bristles
        // standing up behind the back.
        body.layer(mane =>
        {
            double x = body.shoulder.x, y = body.shoulder.y;
            mane.body(Shape.polygon(x - 16, y - 8, x - 14, y - 21, x - 7, y - 15, x - 3, y - 23, x + 4, y - 16, x + 10, y - 22, x + 14, y - 14, x + 22, y - 18, x + 24, y - 8, x + 20, y), Coats.black, 6, 0);
        });
        body.trunk((front, skin) =>
        {
            // Set midway between shoulder and hip, so the dark belly stays centred when the pose
            // stretches or shortens the body.
            front.fill(Shape.ellipse((body.shoulder.x + body.hip.x) / 2, body.shoulder.y + 15, 22, 6).within(skin), coat[1]);
            foreach (var i in new[] { 0, 1, 2 })
            {
                front.fill(Shape.curve(2.4, 1.4, body.shoulder.x + 14 + i * 8, body.shoulder.y - 9, body.shoulder.x + 17 + i * 8, body.shoulder.y - 3).within(skin), coat[1]);
            }
        });
        body.head(-11, -3, 1.1, () =>
        {
            var mood = body.mood;
            body.layer(ear => ear.body(Shape.polygon(-5, -8, -6, -20, 3, -11), coat, 3, -0.7));
            body.layer(head =>
            {
                var skull = Shape.circle(1, -1, 13.5).melt(Shape.stroke(17, 13, -6, 3, -17, 5), 6);
                head.body(skull, coat, 11, 0.1);
                head.fill(Shape.blob(-12, 8, 2, 7, 12, 6, 8, 16, -12, 15).within(skull), coat[1]);
            });
            body.layer(snout =>
            {
                snout.body(Shape.ellipse(-20, 4.5, 5, 7.6), Coats.pink, 4, -0.2);
                // Here and below, "and" joins shapes into one. The two nostrils do not touch, so a
                // common part would be empty.
                snout.fill(Shape.ellipse(-21.5, 2, 1.3, 1.9).and(Shape.ellipse(-21, 7.4, 1.3, 1.9)), Palette.PLUM);
            });
            // Filled before the tusk, which starts at the same corner of the mouth and has to
            // stand in front of the red.
            if (mood is Mood.Strike or Mood.Hurt)
            {
                canvas.fill(Shape.blob(-15, 11, -5, 9, -4, 13, -13, 15), Palette.red[1]);
            }

            body.layer(tusk => tusk.body(Shape.curve(5.4, 1.8, -8, 11, -16, 10, -18, 0), Coats.bone, 3, 0.4));
            body.layer(ear =>
            {
                ear.body(Shape.polygon(1, -10, 4, -24, 13, -9), coat, 4, 0.3);
                ear.fill(Shape.polygon(4, -11, 5.4, -18, 10, -10), Coats.pink[1]);
            });
            // Laid over the ears and the brow, so that it hides where the far ear joins the head.
            body.layer(tuft => tuft.body(Shape.polygon(-8, -9, -9, -18, -3, -14, 0, -20, 3, -13, 7, -16, 6, -8), Coats.black, 4, 0.2));
            Face.eye(canvas, -6, -3, 7.5, 8, mood, Palette.red[2], -1, white: Palette.CREAM);
        });
    }

    public static void tiger(Canvas canvas, int cell)
    {
        var coat = Coats.orange;
        var body = new FourLegged(canvas, cell, new Build(30, 23, 13, 11, 9, coat, Coats.white) { foot = 1.1 });
        body.shadow();
        double wag = cell switch { 1 => -5, 2 => 4, 3 => -10, 4 => 9, _ => 0 };
        body.layer(tail =>
        {
            // The wag grows along the tail, from nothing at the root through 0.3 and 0.5 to the
            // whole at the tip, which curls it instead of swinging it stiffly.
            var whip = Shape.curve(7, 6, body.hip.x + 7, body.hip.y - 3, body.hip.x + 19, body.hip.y + 3 + wag * 0.3, body.hip.x + 25, body.hip.y - 9 + wag * 0.5, body.hip.x + 20, body.hip.y - 22 + wag);
            tail.body(whip, coat, 3, 0);
            foreach (var at in new[] { -20.0, -11, -1 })
            {
                // Each band is a bar much wider than the tail, cut to its outline. The bands share
                // one factor of 0.6, between those of the tail's middle and tip, so that they move
                // roughly with it.
                tail.fill(Shape.box(body.hip.x + 14, body.hip.y + at + wag * 0.6, 18, 3).within(whip), Coats.black[1]);
            }
        });
        body.farLegs();
        body.trunk((front, skin) =>
        {
            front.fill(Shape.blob(body.shoulder.x - 12, body.shoulder.y + 7, body.hip.x, body.hip.y + 7, body.hip.x, body.hip.y + 16, body.shoulder.x, body.shoulder.y + 18).within(skin), Coats.cream[2]);
            for (var i = 0; i < 5; i++)
            {
                // Dividing by 4 spreads the five stripes over the whole back: the first starts
                // from the shoulder's height, the last from the hip's.
                double x = body.shoulder.x + 4 + i * 8, y = body.shoulder.y + (body.hip.y - body.shoulder.y) * i / 4;
                // Odd stripes end 3 lower and 3 further left than even ones, so the row does not
                // look ruled. Their tops may stick out above the back, as the skin cuts them.
                front.fill(Shape.polygon(x, y - 15, x + 5, y - 15, x + 3 - i % 2 * 3, y + 1 + i % 2 * 3).within(skin), Coats.black[1]);
            }
        });
        body.head(-10, -11, 1.2, () => bigCat(canvas, body, coat, Coats.cream, isStriped: true));
    }

    /// <summary>A broad head with a short muzzle, turned half towards the player.</summary>
    private static void bigCat(Canvas canvas, FourLegged body, Ramp coat, Ramp muzzle, bool isStriped)
    {
        // Call this only from the action passed to the body's head, since the points count from
        // the head's middle.
        var mood = body.mood;
        // Both ears go before the skull, which then covers their lower halves; the sign of x tells
        // the far ear from the near one and picks its shade.
        foreach (var x in new[] { -11.0, 9 })
        {
            body.layer(ear =>
            {
                ear.body(Shape.circle(x, -12, 5.6), coat, 4, x < 0 ? -0.3 : 0.2);
                ear.fill(Shape.circle(x, -11, 3), Coats.pink[2]);
            });
        }

        body.layer(head =>
        {
            var skull = Shape.polygon(-16, -5, -10, -13, 0, -14, 10, -13, 16, -5, 16, 3, 20, 7, 14, 9, 15, 14, 7, 13, -2, 15, -11, 13, -17, 14, -16, 8, -20, 5);
            head.body(skull, coat, 12, 0.2);
            head.fill(Shape.blob(-20, 3, -10, 4, -3, 1, 5, 4, 16, 4, 14, 16, -16, 16).within(skull), muzzle[2]);
            if (isStriped)
            {
                // Wedges that point down the brow, each 3.6 wide at the top. The middle one sits
                // at -4, above the nose, because the face is turned to the left.
                foreach ((var x, var top, var bottom) in new[] { (-4.0, -15.0, -7.0), (-9, -14, -9), (1.5, -14, -9) })
                {
                    head.fill(Shape.polygon(x - 1.8, top, x + 1.8, top, x, bottom).within(skull), Coats.black[1]);
                }

                head.fill(Shape.polygon(17, -3, 17, 1, 10, 0).and(Shape.polygon(19, 4, 18, 8, 11, 5)).and(Shape.polygon(-17, -3, -17, 0, -13, -1)).within(skull), Coats.black[1]);
            }
        });
        // The left eye is the smaller, 7.4 against 8.4, which turns the head a little away on that
        // side. The 1 and -1 mirror the two.
        Face.eye(canvas, -11, -2, 7.4, 8, mood, Palette.leaf[2], 1, white: Palette.fire[4]);
        Face.eye(canvas, 4, -2, 8.4, 8.4, mood, Palette.leaf[2], -1, white: Palette.fire[4]);
        if (mood is Mood.Strike or Mood.Hurt)
        {
            // The height of the lower lip. The tongue hangs on it, half a unit higher, so both
            // move together: 14 and 13.5 for a strike, 11 and 10.5 for a hurt.
            double open = mood == Mood.Strike ? 14 : 11;
            body.layer(mouth =>
            {
                mouth.fill(Shape.blob(-12, 6, -4, 7, 5, 6, 4, open, -4, open + 2, -11, open), Palette.red[1]);
                mouth.fill(Shape.ellipse(-4, open - 0.5, 4, 2.4), Palette.red[3]);
            });
            Face.fang(canvas, -9, 6.5, 5, 3);
            Face.fang(canvas, 2, 6.5, 5, 3);
        }
        else
        {
            // Two arcs that meet at (-4, 7), just below the tip of the nose, and so form the split
            // lip of a cat.
            canvas.fill(Shape.curve(1.7, 1.7, -11, 7.5, -7, 9.6, -4, 7).and(Shape.curve(1.7, 1.7, -4, 7, -1, 9.6, 3, 7.5)), Palette.PLUM);
            Face.fang(canvas, -8.4, 9.2, 3.6, 2.6);
            Face.fang(canvas, 0.4, 9.2, 3.6, 2.6);
        }

        // Comes after the mouth in either mood, because the open one reaches up to 6 and would
        // otherwise cover the nose's tip at 6.4.
        canvas.fill(Shape.polygon(-7.5, 2.6, -0.5, 2.6, -4, 6.4), Palette.PLUM);
        canvas.fill(Shape.box(-6, 2.8, 2.4, 1.2), Coats.pink[2]);
    }

    /// <summary>A temple guardian that has left its pedestal.</summary>
    public static void stoneLion(Canvas canvas, int cell)
    {
        // The body and the mane take one ramp and the face the other, so that the face stands out
        // from the curls around it.
        Ramp coat = Palette.limestone, worn = new(0x4D5068, 0x777D92, 0x9096A6, 0xBBC1C9, 0xDCE1E0);
        var body = new FourLegged(canvas, cell, new Build(22, 21, 14, 12, 10, coat, coat) { foot = 1.15 });
        body.shadow();
        double wag = cell switch { 1 => 3, 2 => -3, _ => 0 };
        body.layer(tail => tail.body(Shape.blob(body.hip.x + 6, body.hip.y, body.hip.x + 14, body.hip.y - 4, body.hip.x + 12, body.hip.y - 15, body.hip.x + 21, body.hip.y - 26 + wag, body.hip.x + 27, body.hip.y - 13 + wag, body.hip.x + 22, body.hip.y + 2, body.hip.x + 10, body.hip.y + 6), coat, 6, 0));
        body.farLegs();
        body.trunk((front, skin) =>
        {
            foreach (var i in new[] { 0, 1 })
            {
                front.fill(Shape.ring(body.hip.x - 3 + i * 8, body.hip.y - 2 + i * 5, 4, 1.6).within(skin), coat[1]);
            }

            front.fill(Shape.blob(body.hip.x - 10, body.hip.y - 16, body.hip.x + 4, body.hip.y - 15, body.hip.x + 1, body.hip.y - 9, body.hip.x - 7, body.hip.y - 10).within(skin), Palette.leaf[2]);
        });
        body.head(-8, -13, 1.15, () =>
        {
            body.layer(mane =>
            {
                var curls = Shape.circle(-1, 0, 15);
                for (var i = 0; i < 11; i++)
                {
                    var angle = i * Math.PI * 2 / 11;
                    // Eleven curls of radius 5.6 stand about 9 apart, less than their width of
                    // 11.2, so they overlap and close the ring around the inner disc. With fewer
                    // curls or a smaller radius, gaps would open in the edge.
                    curls = curls.and(Shape.circle(-1 + Math.Cos(angle) * 16, 1 + Math.Sin(angle) * 15, 5.6));
                }

                mane.body(curls, coat, 6, -1);
                for (var i = 0; i < 11; i++)
                {
                    // The same angles as above, with the rings half a unit further out, so each
                    // curl gets its own. The two loops must keep the same count.
                    var angle = i * Math.PI * 2 / 11;
                    mane.fill(Shape.ring(-1 + Math.Cos(angle) * 16.5, 1 + Math.Sin(angle) * 15.5, 2.4, 1.3), coat[4]);
                }
            });
            bigCat(canvas, body, worn, Coats.white, isStriped: false);
            // The brows follow the shared face, as they have to lie over the tops of its eyes.
            canvas.fill(Shape.curve(3, 3, -15, -7, -10, -9, -5, -5).and(Shape.curve(3, 3, 0, -5, 5, -9, 11, -7)), coat[5]);
        });
    }

    public static void buffalo(Canvas canvas, int cell)
    {
        var coat = Coats.black;
        var body = new FourLegged(canvas, cell, new Build(30, 28, 16, 13.5, 9, coat, Coats.mouse) { hasHooves = true, arch = 2 });
        body.shadow();
        double wag = cell switch { 1 => -4, 2 => 4, 3 => 6, _ => 0 };
        body.layer(tail =>
        {
            // This wag moves the end sideways instead of up and down. The tuft below uses the same
            // x and must keep it, or it would come off the tail.
            tail.body(Shape.curve(4, 3, body.hip.x + 11, body.hip.y - 4, body.hip.x + 18, body.hip.y + 3, body.hip.x + 17 + wag, body.hip.y + 13), coat, 2, 0);
            tail.body(Shape.ellipse(body.hip.x + 17 + wag, body.hip.y + 15, 3.4, 5), Coats.brown, 3, 0);
        });
        body.farLegs();
        body.trunk((front, skin) => front.fill(Shape.ellipse((body.shoulder.x + body.hip.x) / 2, body.shoulder.y + 17, 26, 6).within(skin), coat[1]));
        body.head(-15, -3, 1.1, () =>
        {
            var mood = body.mood;
            foreach (var side in new[] { -1.0, 1 })
            {
                body.layer(ear => ear.body(Shape.blob(side * 9 - 3, -5, side * 18 - 3, -7, side * 20 - 3, -2, side * 12 - 3, 0), coat, 3, 0));
            }

            body.layer(head =>
            {
                var face = Shape.blob(-14, -11, -3, -14, 9, -11, 8, 1, 4, 13, -5, 17, -13, 13, -15, 1);
                head.body(face, coat, 11, 0.3);
                head.fill(Shape.ellipse(-5, 13, 12, 7).within(face), Coats.mouse[2]);
            });
            foreach (var side in new[] { -1.0, 1 })
            {
                // The side mirrors the horn about -3, not 0, since the face is turned: the roots
                // lie at -8 and 2, the tips at -28 and 22. The ears use the same middle line.
                body.layer(horn => horn.body(Shape.curve(8.5, 2, side * 5 - 3, -11, side * 20 - 3, -13, side * 25 - 3, -23, side * 20 - 3, -31), Coats.bone, 4, side < 0 ? 0.1 : -0.4));
            }

            // Follows the horns, so that the hair falls over both their roots.
            body.layer(tuft => tuft.body(Shape.polygon(-10, -12, -9, -5, -5, -8, -3, -2, 0, -8, 4, -5, 5, -13), Coats.brown, 4, 0));
            Face.eye(canvas, -10.5, -1, 7, 7.5, mood, Palette.red[2], 1, white: Palette.CREAM);
            Face.eye(canvas, 3, -1, 7, 7.5, mood, Palette.red[2], -1, white: Palette.CREAM);
            canvas.fill(Shape.ellipse(-9, 11, 1.8, 1.5).and(Shape.ellipse(-1.5, 11, 1.8, 1.5)), Palette.PLUM);
            body.layer(ring => ring.body(Shape.ring(-5, 15.5, 3.4, 1.8), Coats.gold, 2, 0.4));
            if (mood == Mood.Strike)
            {
                // The three puffs are joined before they are filled, so the 0.8 is laid once and
                // the place where they overlap looks no denser.
                canvas.fill(Shape.circle(-19, 15, 4).and(Shape.circle(-25, 13, 3)).and(Shape.circle(-22, 18, 2.6)), Palette.WHITE, 0.8);
            }
        });
    }

    public static void nineTails(Canvas canvas, int cell)
    {
        var coat = Coats.white;
        var body = new FourLegged(canvas, cell, new Build(25, 23, 10.5, 9, 6.5, coat, Coats.fox));
        body.shadow();
        double wave = cell switch { 1 => 4, 2 => -4, 3 => -12, 4 => 14, _ => 0 };
        // From the outside in: the two end tails are painted first and tail 4, the middle one,
        // last, so that each lies in front of its outer neighbour.
        foreach (var i in new[] { 0, 8, 1, 7, 2, 6, 3, 5, 4 })
        {
            // The tails fan out from -48 to 88 in steps of 17. The wave counts by 0.4, 0.7 or 1 in
            // turn, so neighbours sway unevenly. In cell 3, with -12, tail 4 goes from 20 to 11.6
            // and tail 8 from 88 to 76.
            var turn = -48 + i * 17 + wave * (0.4 + i % 3 * 0.3);
            canvas.part(body.hip.x + 4, body.hip.y - 2, turn, 1, () => body.layer(tail =>
            {
                var brush = Shape.blob(-2, 2, -6, -14, -7, -27, -2, -41, 3, -47, 5, -36, 8, -25, 5, -12, 3, 2);
                tail.body(brush, coat, 6, i % 2 == 0 ? 0 : -0.7);
                // Only the jagged lower edge matters; the rest reaches well past the tip and is
                // cut to the brush. The second colour starts higher, so a band of the first stays
                // below it.
                tail.fill(Shape.polygon(-12, -30, -4, -33, 0, -28, 4, -33, 12, -29, 12, -60, -12, -60).within(brush), Coats.fox[2]);
                tail.fill(Shape.polygon(-12, -36, -3, -39, 1, -35, 12, -38, 12, -60, -12, -60).within(brush), Coats.fox[3]);
            }));
        }

        body.farLegs();
        body.trunk();
        body.head(-8, -14, 1.15, () =>
        {
            var mood = body.mood;
            body.layer(ruff => ruff.body(Shape.polygon(-9, 7, -10, 20, -3, 16, 1, 25, 6, 17, 13, 19, 12, 9, 17, 5, 11, -3), coat, 8, 0.3));
            foreach (var x in new[] { -8.0, 8 })
            {
                body.layer(ear =>
                {
                    ear.body(Shape.polygon(x - 6, -7, x + (x < 0 ? -4 : 4), -27, x + 6, -8), coat, 4, x < 0 ? -0.3 : 0.2);
                    ear.fill(Shape.polygon(x - 2.6, -9, x + (x < 0 ? -3 : 3), -20, x + 3, -9), Coats.fox[2]);
                });
            }

            body.layer(head =>
            {
                var skull = Shape.polygon(-14, -6, -8, -12, 1, -13, 10, -11, 14, -4, 17, 4, 12, 6, 9, 10, 1, 12, -7, 15, -12, 11, -16, 7, -17, 2);
                head.body(skull, coat, 11, 0.3);
                head.fill(Shape.polygon(-2, -14, 2, -14, 0, -5).and(Shape.polygon(-7, -13, -5, -13, -3, -7)).and(Shape.polygon(5, -13, 7, -12, 3, -7)).within(skull), Palette.red[2]);
                head.fill(Shape.polygon(18, 2, 9, 4, 14, 7).and(Shape.polygon(-18, 2, -13, 5, -16, 8)).within(skull), Palette.red[2]);
            });
            Face.eye(canvas, -9.5, 0, 6.8, 7.6, mood, Palette.purple[2], 1, white: Palette.fire[4]);
            Face.eye(canvas, 3.5, 0, 7.6, 8, mood, Palette.purple[2], -1, white: Palette.fire[4]);
            canvas.fill(Shape.ellipse(-7, 7.4, 2.3, 1.8), Palette.PLUM);
            if (mood is Mood.Strike or Mood.Hurt)
            {
                canvas.fill(Shape.blob(-11, 9.5, -5, 10, 0, 9, -3, 14, -8, 15), Palette.red[1]);
                Face.fang(canvas, -9, 9.8, 3.4, 2.4);
                Face.fang(canvas, -3, 9.8, 3.4, 2.4);
            }
            else
            {
                canvas.fill(Shape.curve(1.4, 1.4, -11, 10, -7, 11, -1, 9.4), Palette.PLUM);
            }
        });
        // The fires are drawn outside the head's action, so their points count from the cell's own
        // origin and do not move with the head.
        if (cell == 3)
        {
            foreach ((var x, var y, var size) in new[] { (-61.0, -46.0, 6.0), (-66, -28, 5), (-57, -13, 4) })
            {
                canvas.layer(fire =>
                {
                    // Four flames around one point, the largest first, or it would bury the
                    // others. For size 6 the halves are 6, 4.44, 3 and 1.68, and the shade rises
                    // by one each time towards the core.
                    foreach ((var part, var shade) in new[] { (1.0, 1), (0.74, 2), (0.5, 3), (0.28, 4) })
                    {
                        var half = size * part;
                        fire.fill(Shape.blob(x - half, y, x - half * 0.8, y - half, x + half * 0.3, y - half * 1.5, x + half * 1.1, y - half * 2.8, x + half * 0.9, y - half * 1.2, x + half, y, x, y + half * 0.9), Palette.purple[shade]);
                    }
                }, Palette.purple[0]);
            }
        }
    }
}
