/*
 * Paints carts drawn by a donkey, camel, ox or elephant, from three sides and in five steps each.
 * A public method packs the body figures and head painters of one animal into an Animal, and draw
 * turns that into a painter which splits the cell into view and step. The side view poses a
 * FourLegged rig; the front and back views use the measurements of the build without a rig. The
 * step indexes the shared tables of pose and bounce, and also drives wheels, flags and feet, so
 * all of them have to stay in time with one another.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>
/// The escorts' carts. Cells count down three columns, seen from the left, the front and the back; in each column
/// standing comes first, then a breath that is also a step, then three more steps.
/// </summary>
public static class Caravan
{
    /// <summary>
    /// What differs between the animals. The side head gets the posed rig to hang on, the front
    /// head only the height of the back, and shoulders is half the width of the body seen from the
    /// front.
    /// </summary>
    private sealed record Animal(Build build, Action<Canvas, FourLegged, Ramp> sideHead, Action<Canvas, Ramp, double> frontHead, double shoulders)
    {
        /// <summary>
        /// Painted between the far legs and the trunk in the side view. It stays null unless set,
        /// and the side view skips it then.
        /// </summary>
        public Action<FourLegged, Ramp>? back { get; init; }
    }

    /// <summary>
    /// Also the length of both tables below; a new step needs an entry in each.
    /// </summary>
    private const int ROWS = 5;

    // The pose of a four-legged body for each row.
    private static readonly int[] poses = [0, 0, 1, 0, 2];
    /// <summary>
    /// Rise and fall of the body by row. The side and front views each take half of it.
    /// </summary>
    private static readonly double[] bounce = [0, -1, 1, 0, 1];

    public static Action<Canvas, int> donkey(Ramp coat) => draw(new(new Build(24, 21, 10, 10, 6, coat, Coats.black) { hasHooves = true }, donkeySide, donkeyFront, 12), coat);
    /// <summary>
    /// The only animal that sets the extra painter. The figures of the hump are fixed ones, so a
    /// change to this build has to be matched there.
    /// </summary>
    public static Action<Canvas, int> camel(Ramp coat) => draw(new(new Build(24, 27, 10, 10, 6, coat, Coats.mouse), camelSide, camelFront, 12) { back = hump }, coat);
    public static Action<Canvas, int> ox(Ramp coat) => draw(new(new Build(25, 21, 13, 11, 7.5, coat, Coats.black) { hasHooves = true }, oxSide, oxFront, 16), coat);
    public static Action<Canvas, int> elephant(Ramp coat) => draw(new(new Build(25, 30, 15, 14, 11, coat, coat) { waist = 1.02, foot = 0.85 }, elephantSide, elephantFront, 20), coat);

    /// <summary>
    /// Returns a painter closed over the animal and its coat, so the choices that depend on the
    /// cell are made anew at each call.
    /// </summary>
    private static Action<Canvas, int> draw(Animal animal, Ramp coat) => (canvas, cell) =>
    {
        // Red cloth by default, and jade on white or cream coats.
        var cloth = coat == Coats.white || coat == Coats.cream ? Coats.jade : Coats.red;
        // The remainder is the step and the quotient the view. Cell 7 gives 7 % 5 = 2 and 7 / 5 =
        // 1, the third step seen from the front. Cells from 10 upwards show the back.
        var row = cell % ROWS;
        switch (cell / ROWS)
        {
            case 0:
                side(canvas, animal, coat, cloth, row);
                break;
            case 1:
                front(canvas, animal, coat, cloth, row);
                break;
            default:
                back(canvas, animal, coat, cloth, row);
                break;
        }
    };

    private static void layer(Canvas canvas, Action<Canvas> draw) => canvas.layer(draw, Palette.PLUM);

    /// <summary>
    /// Paints from the far side to the near: cart, tail, far legs, hump, trunk, blanket, shaft and
    /// head. The head comes last because it has to cover the blanket and shaft.
    /// </summary>
    private static void side(Canvas canvas, Animal animal, Ramp coat, Ramp cloth, int row)
    {
        // Outside the moving part below, so the shadow stays on the ground while the animal
        // bounces.
        canvas.fill(Shape.ellipse(2, -1, 52, 5), Palette.PLUM, 0.3);
        canvas.part(-22, bounce[row] * 0.5, 0, 1, () =>
        {
            // The rig has its own numbering of poses, so the row goes through the table. Rows 0, 1
            // and 3 share pose 0 and differ only in bounce, wheel and flag.
            var body = new FourLegged(canvas, poses[row], animal.build);
            wagon(canvas, cloth, row);
            // Moves only the end of the tail, one way in row 2 and the other in row 4; the root
            // stays on the hip.
            double swing = row is 2 ? -3 : row is 4 ? 3 : 0;
            layer(canvas, tail => tail.body(Shape.curve(3.4, 2.4, body.hip.x + 8, body.hip.y - 3, body.hip.x + 14, body.hip.y + 3, body.hip.x + 13 + swing, body.hip.y + 13), coat, 2, -0.5));
            body.farLegs();
            animal.back?.Invoke(body, coat);
            body.trunk();
            layer(canvas, blanket =>
            {
                // Worked out from the build and not from the posed joints, so one blanket fits the
                // donkey as well as the elephant.
                var top = -animal.build.height - animal.build.chest - 2;
                blanket.body(Shape.blob(-7, top + 1, 6, top + 1, 9, top + 13, 8, top + 20, -9, top + 20, -9, top + 12), cloth, 5, 0.2);
                blanket.fill(Shape.box(-9, top + 16, 18, 2.4), Coats.gold[3]);
            });
            // The shaft is a dark stroke 4.6 wide with a lighter one of 2.6 on it, which leaves an
            // edge of about 1 on both sides. It follows the blanket and trunk so that it runs
            // along the near flank.
            canvas.fill(Shape.stroke(4.6, 4.6, -10, -19, 44, -17), Palette.PLUM);
            canvas.fill(Shape.stroke(2.6, 2.6, -10, -19.4, 44, -17.4), Palette.deck[4]);
            animal.sideHead(canvas, body, coat);
        });
    }

    private static void wagon(Canvas canvas, Ramp cloth, int row)
    {
        // Lifts the load and bed by 1 on the two striding rows. The wheel is drawn outside this
        // part and keeps to the ground.
        double jolt = row is 2 or 4 ? -1 : 0;
        canvas.part(0, jolt, 0, 1, () =>
        {
            layer(canvas, pole => pole.fill(Shape.stroke(2.6, 2.2, 66, -20, 66, -66), Palette.bamboo[2]));
            layer(canvas, flag =>
            {
                // Added to some points of the sheet and taken from their neighbours, so the edge
                // ripples. The sign changes with each row, which makes the flag flap.
                double wave = row % 2 == 0 ? 2 : -2;
                var sheet = Shape.blob(67, -66, 76, -66 + wave, 86, -64 - wave, 82, -57, 87, -50 - wave, 76, -51 + wave, 67, -50);
                flag.body(sheet, cloth, 5, 0.2);
                flag.fill(Shape.circle(75, -58, 3.2), Palette.fire[4]);
            });
            layer(canvas, chest =>
            {
                chest.body(Shape.box(30, -42, 22, 18, 2), Palette.red, 5, 0);
                chest.fill(Shape.box(30, -35, 22, 2), Coats.gold[3]);
                chest.fill(Shape.box(39, -36, 5, 5), Coats.gold[4]);
            });
            layer(canvas, bale =>
            {
                var sack = Shape.blob(52, -24, 51, -35, 57, -41, 66, -41, 71, -35, 70, -24);
                bale.body(sack, Palette.straw, 7, 0.4);
                bale.fill(Shape.curve(2, 2, 52, -33, 61, -30, 71, -33).within(sack), Palette.timber[2]);
                bale.fill(Shape.stroke(2, 2, 61, -42, 61, -24).within(sack), Palette.timber[2]);
            });
            // Follows the chest and sack because it rests on both and has to cover their tops.
            layer(canvas, bale =>
            {
                bale.body(Shape.blob(37, -42, 38, -50, 45, -53, 56, -51, 58, -44, 54, -41), cloth, 5, 0.3);
                bale.fill(Shape.stroke(2, 2, 47, -53, 47, -42), Coats.gold[3]);
            });
            // The bed comes last in this part and hides the bottoms of the load and the foot of
            // the pole.
            layer(canvas, bed =>
            {
                bed.body(Shape.box(26, -26, 49, 9, 1), Palette.deck, 4, 0.2);
                bed.fill(Shape.box(26, -22, 49, 1.4), Palette.deck[1]);
            });
        });
        // Three spokes across the hub look the same after 60 degrees. Rows 1 to 4 turn it by 0,
        // 15, 30 and 45, so going from row 4 back to row 1 is one more step of 15 and the wheel
        // rolls on without a jerk. A different number of spokes would need other angles.
        canvas.part(51, -13, row switch { 2 => 15, 3 => 30, 4 => 45, _ => 0 }, 1, () => layer(canvas, wheel =>
        {
            for (var i = 0; i < 3; i++)
            {
                // Each spoke runs through the hub from rim to rim, so half a turn in steps of 60
                // degrees is enough for six arms. The ring and hub are painted afterwards and
                // cover their ends and crossing.
                double angle = i * Math.PI / 3, x = Math.Cos(angle) * 11, y = Math.Sin(angle) * 11;
                wheel.fill(Shape.stroke(2.4, 2.4, -x, -y, x, y), Palette.deck[3]);
            }

            wheel.body(Shape.ring(0, 0, 11, 4), Palette.deck, 2, 0.5);
            wheel.body(Shape.circle(0, 0, 3.4), Coats.gold, 2, 0.4);
        }));
    }

    /// <summary>
    /// The cart is painted first, as it stands behind the animal; then come hind legs, forelegs
    /// with trunk, yoke and head.
    /// </summary>
    private static void front(Canvas canvas, Animal animal, Ramp coat, Ramp cloth, int row)
    {
        canvas.fill(Shape.ellipse(0, -2, 30, 6), Palette.PLUM, 0.3);
        (var left, var right) = steps(row);
        double rise = bounce[row] * 0.5, wide = animal.shoulders;
        // Raised by 3, and the load by 9, which sets the cart further back than the feet of the
        // animal.
        wheels(canvas, row, -3);
        load(canvas, cloth, -9, row);
        canvas.part(0, -rise, 0, 1, () =>
        {
            foreach (var leg in new[] { -1, 1 })
            {
                // Swapped against the forelegs below, so a hind leg lifts together with the
                // foreleg on the other side, as in a walk.
                var lift = leg < 0 ? right : left;
                layer(canvas, hind => hind.body(Shape.stroke(animal.build.leg * 1.3, animal.build.leg, leg * (wide * 0.62), -14, leg * (wide * 0.62), -5 - lift), coat, 3, -0.9));
            }

            // The y of the back, negative since up is negative. Trunk, yoke and head are all
            // placed from it, which fits them to a small donkey and a tall elephant alike.
            var top = -animal.build.height - animal.build.chest + 2;
            layer(canvas, trunk =>
            {
                foreach (var leg in new[] { -1, 1 })
                {
                    // Takes back the shift of the surrounding part, so that a planted foot stays
                    // on the ground while the body moves. In row 2 the rise is 0.5: the right foot
                    // gets a lift of -0.5, lies 0.5 lower inside the part and ends at zero outside
                    // it.
                    var lift = (leg < 0 ? left : right) - rise;
                    trunk.body(Shape.stroke(animal.build.leg * 1.4, animal.build.leg * 1.1, leg * wide * 0.5, -15, leg * wide * 0.5, -4 - lift), coat, 4, 0);
                    trunk.body(Shape.box(leg * wide * 0.5 - animal.build.leg * 0.6, -4.5 - lift, animal.build.leg * 1.2, 4.5, 1.5), animal.build.feet, 3, 0.2);
                }

                trunk.body(Shape.blob(-wide * 0.7, top, wide * 0.7, top, wide, top + 12, wide * 0.85, -13, 0, -9, -wide * 0.85, -13, -wide, top + 12), coat, 11, 0);
            });
            layer(canvas, yoke =>
            {
                yoke.body(Shape.curve(5, 5, -wide - 3, top + 11, 0, top + 20, wide + 3, top + 11), cloth, 3, 0.2);
                yoke.body(Shape.circle(0, top + 21, 4), Coats.gold, 3, 0.4);
            });
            // The head dips by 1 on these rows on top of the movement of the body, which gives a
            // nod.
            animal.frontHead(canvas, coat, top + (row is 1 or 2 or 4 ? 1 : 0));
        });
    }

    /// <summary>
    /// The cart stands nearest here, so the order is the reverse of the front view: legs, load,
    /// board, wheels. Of the animal only its legs are painted.
    /// </summary>
    private static void back(Canvas canvas, Animal animal, Ramp coat, Ramp cloth, int row)
    {
        canvas.fill(Shape.ellipse(0, -2, 30, 6), Palette.PLUM, 0.3);
        (var left, var right) = steps(row);
        foreach (var leg in new[] { -1, 1 })
        {
            var lift = leg < 0 ? left : right;
            layer(canvas, hind => hind.body(Shape.stroke(animal.build.leg * 1.4, animal.build.leg, leg * animal.shoulders * 0.5, -22, leg * animal.shoulders * 0.5, -6 - lift), coat, 3, -0.5));
        }

        load(canvas, cloth, 0, row);
        // The board covers the upper ends of the legs, which start at -22, and the bottom of the
        // load.
        layer(canvas, board =>
        {
            board.body(Shape.box(-24, -29, 48, 14, 1.5), Palette.deck, 5, 0.3);
            board.fill(Shape.box(-24, -25, 48, 1.3).and(Shape.box(-24, -20, 48, 1.3)), Palette.deck[1]);
            foreach (var x in new[] { -18, 16 })
            {
                board.fill(Shape.box(x, -29, 3, 14), Coats.gold[2]);
            }
        });
        wheels(canvas, row, 0);
    }

    /// <summary>
    /// How far each foot is off the ground. Rows 2 and 4 mirror each other; row 3 is the passing
    /// step, with one foot barely raised. Both views from the ends read it, so their strides match.
    /// </summary>
    private static (double left, double right) steps(int row) => row switch { 2 => (5, 0), 3 => (1, 0), 4 => (0, 5), _ => (0, 0) };

    private static void wheels(Canvas canvas, int row, double y)
    {
        foreach (var x in new[] { -28, 28 })
        {
            layer(canvas, wheel =>
            {
                var rim = Shape.box(x - 4.5, y - 27, 9, 26, 4);
                wheel.body(rim, Palette.deck, 3, 0.1);
                for (var i = 0; i < 5; i++)
                {
                    // Bars across the tread, 5.4 apart. Rows 1 to 4 shift them by 1.3, 2.6, 3.9
                    // and 0, and a fourth shift would come to 5.2, nearly one spacing, so the loop
                    // seems to roll on. The lowest bar can pass the rim and is cut there.
                    wheel.fill(Shape.box(x - 4, y - 25 + i * 5.4 + row % 4 * 1.3, 8, 1.2).within(rim), Palette.deck[1]);
                }
            });
        }
    }

    /// <summary>Chests and bales as they are seen from the front and the back.</summary>
    private static void load(Canvas canvas, Ramp cloth, double y, int row) => canvas.part(0, y + (row is 2 or 4 ? -1 : 0), 0, 1, () =>
    {
        // Placed by the same jolt as the wagon in the side view, so the load jumps on rows 2 and 4
        // from all sides. The pole goes first, and the sack hides its foot.
        layer(canvas, pole => pole.fill(Shape.stroke(2.6, 2.2, 18, -30, 18, -61), Palette.bamboo[2]));
        layer(canvas, flag =>
        {
            var wave = row % 2 == 0 ? 1.5 : -1.5;
            flag.body(Shape.blob(19, -61, 27, -60 + wave, 34, -60 - wave, 31, -53, 35, -46 - wave, 27, -47 + wave, 19, -46), cloth, 5, 0.2);
            flag.fill(Shape.circle(26, -53.5, 2.8), Palette.fire[4]);
        });
        layer(canvas, bale =>
        {
            var sack = Shape.blob(2, -28, 1, -40, 7, -46, 17, -45, 22, -39, 21, -28);
            bale.body(sack, Palette.straw, 7, 0.3);
            bale.fill(Shape.stroke(2, 2, 11, -46, 11, -28).and(Shape.curve(2, 2, 1, -37, 11, -34, 22, -37)).within(sack), Palette.timber[2]);
        });
        layer(canvas, chest =>
        {
            chest.body(Shape.box(-22, -46, 25, 19, 2), Palette.red, 6, 0.1);
            chest.fill(Shape.box(-22, -39, 25, 2), Coats.gold[3]);
            chest.fill(Shape.box(-12, -40, 5, 6), Coats.gold[4]);
        });
        layer(canvas, bale =>
        {
            bale.body(Shape.blob(-12, -45, -12, -54, -4, -58, 8, -56, 11, -48, 8, -44), cloth, 6, 0.3);
            bale.fill(Shape.stroke(2, 2, -1, -57, -1, -45), Coats.gold[3]);
        });
    });

    private static void nearEye(Canvas canvas, double x, double y, double size = 2.6)
    {
        canvas.fill(Shape.ellipse(x, y, size, size * 1.25), Palette.PLUM);
        // The glint sits up and to the left by a share of the size: for 2.6 it lies 0.78 left and
        // 1.17 up, with a radius of 1.04, so it stays in place when the eye is resized.
        canvas.fill(Shape.circle(x - size * 0.3, y - size * 0.45, size * 0.4), Palette.WHITE);
    }

    /// <summary>
    /// Apart is counted from the middle line, so the eyes are twice that distance from each other.
    /// The glints are not mirrored, as one light falls on both.
    /// </summary>
    private static void twoEyes(Canvas canvas, double apart, double y, double size = 2.6)
    {
        nearEye(canvas, -apart, y, size);
        nearEye(canvas, apart, y, size);
    }

    /// <summary>
    /// Coordinates are those of the head, and the neck reaches from there back to the shoulder. One
    /// ear is painted before the skull and one after it, which places them on its two sides.
    /// </summary>
    private static void donkeySide(Canvas canvas, FourLegged body, Ramp coat) => body.head(-11, -17, 1, () =>
    {
        layer(canvas, neck =>
        {
            neck.body(Shape.stroke(13, 17, 1, 2, 11, 17), coat, 6, 0.1);
            neck.body(Shape.curve(5, 4, 4, -8, 10, 0, 17, 9), Coats.black, 2, 0.2);
        });
        layer(canvas, ear => ear.body(Shape.blob(-2, -6, -5, -16, -1, -26, 3, -17, 3, -7), coat, 3, -0.7));
        layer(canvas, head =>
        {
            // Melt joins the round skull and the long muzzle into one shape with a soft joint, so
            // they are shaded as a single body. The pale nose is then cut to that shape.
            var skull = Shape.circle(0, -1, 10).melt(Shape.stroke(12, 11, -5, 2, -15, 8), 5);
            head.body(skull, coat, 8, 0.2);
            head.fill(Shape.circle(-17, 9, 8).within(skull), Coats.cream[3]);
        });
        layer(canvas, ear =>
        {
            ear.body(Shape.blob(1, -6, 1, -18, 7, -29, 10, -18, 8, -6), coat, 3, 0.3);
            ear.fill(Shape.blob(4, -8, 4, -17, 7, -23, 7, -15, 6, -8), Coats.pink[2]);
        });
        nearEye(canvas, -4, -2);
        canvas.fill(Shape.circle(-19, 6, 1.1), Palette.PLUM);
        canvas.fill(Shape.curve(1.3, 1.3, -19, 12, -14, 12.5, -10, 10), Palette.PLUM);
        canvas.fill(Shape.stroke(2, 2, -10, -4, -7, 11).and(Shape.stroke(2, 2, -8, 4, 9, 6)), Coats.red[2]);
    });

    private static void donkeyFront(Canvas canvas, Ramp coat, double top)
    {
        // Figures are given for one side and multiplied by -1 and 1. The ears precede the face,
        // which covers their roots.
        foreach (var s in new[] { -1, 1 })
        {
            layer(canvas, ear =>
            {
                ear.body(Shape.blob(s * 4, top - 8, s * 6, top - 20, s * 11, top - 29, s * 13, top - 18, s * 9, top - 6), coat, 3, 0.2);
                ear.fill(Shape.blob(s * 6.5, top - 9, s * 8, top - 18, s * 10.5, top - 23, s * 10.5, top - 16, s * 8.5, top - 8), Coats.pink[2]);
            });
        }

        layer(canvas, head =>
        {
            var face = Shape.blob(-10, top - 8, 0, top - 12, 10, top - 8, 9, top + 4, 7, top + 13, 0, top + 17, -7, top + 13, -9, top + 4);
            head.body(face, coat, 8, 0.2);
            head.fill(Shape.ellipse(0, top + 13, 10, 7).within(face), Coats.cream[3]);
            head.body(Shape.blob(-4, top - 13, 3, top - 14, 4, top - 6, 0, top - 1, -3, top - 6), Coats.black, 3, 0.3);
        });
        twoEyes(canvas, 6, top - 1);
        canvas.fill(Shape.circle(-3, top + 10, 1.1).and(Shape.circle(3, top + 10, 1.1)), Palette.PLUM);
        canvas.fill(Shape.curve(1.3, 1.3, -3, top + 14, 0, top + 15, 3, top + 14), Palette.PLUM);
    }

    /// <summary>
    /// Its lower edge reaches into the trunk, which is painted later and closes the seam.
    /// </summary>
    private static void hump(FourLegged body, Ramp coat) => body.layer(back => back.body(Shape.blob(1, -37, 5, -47, 11, -50, 16, -46, 20, -34), coat, 7, 0.2));

    private static void camelSide(Canvas canvas, FourLegged body, Ramp coat) => body.head(-17, -25, 1, () =>
    {
        layer(canvas, neck =>
        {
            // Sags below the head and then runs back to the shoulder, widening from 9 to 15, which
            // gives the bent neck of a camel.
            neck.body(Shape.curve(9, 15, 2, 2, 2, 15, 6, 24, 16, 27), coat, 6, 0.1);
            neck.body(Shape.blob(0, 18, -2, 28, 3, 34, 7, 30, 7, 22), Coats.mouse, 4, 0);
        });
        layer(canvas, head =>
        {
            var skull = Shape.circle(0, -2, 8.5).melt(Shape.stroke(10, 10, -4, 0, -14, 3), 5);
            head.body(skull, coat, 7, 0.2);
            head.fill(Shape.circle(-16, 5, 6.5).within(skull), Coats.cream[2]);
        });
        layer(canvas, ear => ear.body(Shape.blob(3, -7, 5, -15, 10, -15, 9, -7), coat, 3, 0.3));
        layer(canvas, tuft => tuft.body(Shape.blob(-5, -9, -3, -14, 2, -14, 4, -9, 0, -7), Coats.mouse, 3, 0.2));
        nearEye(canvas, -4, -3);
        canvas.fill(Shape.stroke(2, 2, -8, -5.4, -0.5, -6), coat[1]);
        canvas.fill(Shape.circle(-17, 1, 1), Palette.PLUM);
        canvas.fill(Shape.curve(1.3, 1.3, -19, 5, -13, 6.5, -9, 4), Palette.PLUM);
        canvas.fill(Shape.stroke(2, 2, -9, -5, -8, 7), Coats.red[2]);
    });

    private static void camelFront(Canvas canvas, Ramp coat, double top)
    {
        // Holds the head 12 above the back. The neck bridges the gap from y + 4 down to top + 12,
        // so it must grow if the head is raised.
        var y = top - 12;
        layer(canvas, neck => neck.body(Shape.stroke(11, 17, 0, y + 4, 0, top + 12), coat, 6, -0.2));
        foreach (var s in new[] { -1, 1 })
        {
            layer(canvas, ear => ear.body(Shape.blob(s * 6, y - 6, s * 11, y - 12, s * 14, y - 9, s * 9, y - 3), coat, 3, 0.1));
        }

        layer(canvas, head =>
        {
            var face = Shape.blob(-8, y - 7, 0, y - 10, 8, y - 7, 8, y + 2, 8, y + 10, 0, y + 14, -8, y + 10, -8, y + 2);
            head.body(face, coat, 7, 0.2);
            head.fill(Shape.ellipse(0, y + 10, 9, 6).within(face), Coats.cream[2]);
        });
        layer(canvas, tuft => tuft.body(Shape.blob(-5, y - 8, -4, y - 14, 3, y - 14, 5, y - 8, 0, y - 5), Coats.mouse, 3, 0.2));
        twoEyes(canvas, 5.4, y);
        canvas.fill(Shape.stroke(2, 2, -8.4, y - 2.8, -2.5, y - 2.8).and(Shape.stroke(2, 2, 8.4, y - 2.8, 2.5, y - 2.8)), coat[1]);
        canvas.fill(Shape.circle(-2.6, y + 7, 1).and(Shape.circle(2.6, y + 7, 1)), Palette.PLUM);
        canvas.fill(Shape.curve(1.3, 1.3, -4, y + 11, 0, y + 10, 4, y + 11), Palette.PLUM);
    }

    private static void oxSide(Canvas canvas, FourLegged body, Ramp coat) => body.head(-14, -7, 1, () =>
    {
        // The far horn, painted before the skull and thinner than the near one, so it looks
        // further off.
        layer(canvas, horn => horn.body(Shape.curve(4.5, 1.6, -2, -8, -9, -13, -11, -22), Coats.bone, 2, -0.5));
        layer(canvas, head =>
        {
            var skull = Shape.circle(0, -1, 11).melt(Shape.stroke(14, 13, -5, 2, -13, 7), 5);
            head.body(skull, coat, 9, 0.2);
            head.fill(Shape.circle(-16, 9, 8.5).within(skull), Coats.pink[3]);
        });
        layer(canvas, ear => ear.body(Shape.blob(6, -6, 13, -9, 18, -5, 13, -1, 7, -1), coat, 3, 0));
        layer(canvas, horn => horn.body(Shape.curve(6, 1.8, 4, -9, 11, -15, 8, -25), Coats.bone, 3, 0.2));
        nearEye(canvas, -5, -2, 2.8);
        canvas.fill(Shape.circle(-18, 6, 1.3), Palette.PLUM);
        canvas.fill(Shape.curve(1.4, 1.4, -19, 12, -13, 13, -9, 10), Palette.PLUM);
        canvas.fill(Shape.ring(-19, 9, 2.4, 1.4), Coats.gold[3]);
    });

    private static void oxFront(Canvas canvas, Ramp coat, double top)
    {
        // Lower than the back, unlike the camel, so the head hangs in front of the chest.
        var y = top + 3;
        foreach (var s in new[] { -1, 1 })
        {
            layer(canvas, horn => horn.body(Shape.curve(7, 2, s * 7, y - 9, s * 18, y - 13, s * 19, y - 25), Coats.bone, 3, s < 0 ? 0.3 : 0));
            layer(canvas, ear => ear.body(Shape.blob(s * 9, y - 6, s * 17, y - 7, s * 20, y - 2, s * 13, y, s * 9, y - 1), coat, 3, 0));
        }

        layer(canvas, head =>
        {
            var face = Shape.blob(-11, y - 10, 0, y - 13, 11, y - 10, 10, y + 1, 9, y + 11, 0, y + 15, -9, y + 11, -10, y + 1);
            head.body(face, coat, 9, 0.2);
            head.fill(Shape.ellipse(0, y + 11, 11, 7).within(face), Coats.pink[3]);
        });
        twoEyes(canvas, 6.6, y - 2, 2.8);
        canvas.fill(Shape.circle(-3.6, y + 9, 1.4).and(Shape.circle(3.6, y + 9, 1.4)), Palette.PLUM);
        canvas.fill(Shape.ring(0, y + 13, 2.6, 1.4), Coats.gold[3]);
    }

    private static void elephantSide(Canvas canvas, FourLegged body, Ramp coat) => body.head(-14, -12, 1, () =>
    {
        // Swings the tip of the trunk with the pose of the rig: 3 forward in the step, 3 back in
        // the ready pose, and straight down otherwise.
        double sway = body.mood == Mood.Step ? -3 : body.mood == Mood.Ready ? 3 : 0;
        layer(canvas, tusk => tusk.body(Shape.curve(4.6, 1.6, -7, 9, -14, 14, -21, 11), Coats.bone, 2, 0.2));
        layer(canvas, head =>
        {
            // Only the last two points of the trunk take the sway, so it swings from the middle
            // and stays joined to the face. The folds below take 0.6 of it, which keeps them on
            // the moving part.
            var skull = Shape.circle(0, -2, 14).melt(Shape.curve(13, 5.5, -8, 3, -17, 12, -17 + sway, 24, -23 + sway, 29), 7);
            head.body(skull, coat, 10, 0.2);
            foreach (var y in new[] { 13.0, 18, 23 })
            {
                head.fill(Shape.stroke(1.2, 1.2, -24 + sway * 0.6, y, -15 + sway * 0.6, y).within(skull), coat[1]);
            }
        });
        layer(canvas, ear =>
        {
            var flap = Shape.blob(3, -10, 13, -12, 20, -3, 17, 9, 9, 15, 4, 5);
            ear.body(flap, coat, 6, 0.3);
            ear.fill(Shape.blob(7, -6, 13, -7, 16, -1, 13, 7, 9, 9, 7, 2), Coats.pink[2]);
        });
        layer(canvas, cap => cap.body(Shape.blob(-10, -12, -2, -18, 8, -14, 4, -8, -4, -5, -10, -7), Coats.red, 4, 0.2));
        canvas.fill(Shape.circle(-5, -9.5, 1.8), Coats.gold[4]);
        nearEye(canvas, -6, -1, 2.6);
    });

    private static void elephantFront(Canvas canvas, Ramp coat, double top)
    {
        var y = top + 4;
        foreach (var s in new[] { -1, 1 })
        {
            layer(canvas, ear =>
            {
                ear.body(Shape.blob(s * 8, y - 11, s * 18, y - 15, s * 26, y - 6, s * 23, y + 7, s * 14, y + 11, s * 9, y + 3), coat, 6, 0.1);
                ear.fill(Shape.blob(s * 12, y - 8, s * 18, y - 10, s * 22, y - 4, s * 20, y + 4, s * 14, y + 6), Coats.pink[2]);
            });
            // Both tusks are painted before the skull, which hides their roots beside the trunk.
            layer(canvas, tusk => tusk.body(Shape.curve(4.6, 1.8, s * 6, y + 8, s * 9, y + 17, s * 7, y + 22), Coats.bone, 2, 0.2));
        }

        layer(canvas, head =>
        {
            var skull = Shape.ellipse(0, y - 3, 13.5, 13).melt(Shape.curve(12, 6.5, 0, y + 5, 0.5, y + 17, -2, y + 27), 6);
            head.body(skull, coat, 10, 0.2);
            // The folds are drawn wider than the trunk and cut to the skull, so they follow its
            // narrowing without widths of their own.
            foreach (var fold in new[] { 13, 18, 23 })
            {
                head.fill(Shape.stroke(1.2, 1.2, -6, y + fold, 6, y + fold).within(skull), coat[1]);
            }
        });
        layer(canvas, cap => cap.body(Shape.blob(-10, y - 12, 0, y - 18, 10, y - 12, 5, y - 8, 0, y - 3, -5, y - 8), Coats.red, 4, 0.2));
        canvas.fill(Shape.circle(0, y - 9, 2), Coats.gold[4]);
        twoEyes(canvas, 8, y - 1, 2.6);
    }
}
