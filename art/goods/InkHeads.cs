/*
 * Draws animal heads and whole beasts, one public method each, on a field about 40 units wide.
 * Each method paints from back to front: what lies behind comes first, then the dark body, then
 * the features, so swapping lines can hide a part. Facing beasts are mostly mirrored about x 20
 * with a side of -1 and 1, while those in profile look to the right. The private helpers stroke,
 * eye, fang and flames hold the marks that recur, and the ramps ink and bone give the beasts their
 * common look.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Goods;

/// <summary>The painter's beasts for an icon: a few broad strokes that still tell one from another at 20 units.</summary>
public static class InkHeads
{
    private static readonly Ramp ink = new(Palette.PLUM, Palette.PLUM, Palette.stone[0], 0x3D3E56, Palette.purple[1], Palette.purple[2]);
    /// <summary>
    /// The last two steps are both white, so the lightest parts become flat; the tiger's muzzle
    /// takes its white from step 3.
    /// </summary>
    private static readonly Ramp bone = new(Palette.PLUM, Palette.stone[3], Palette.stone[4], Palette.WHITE, Palette.WHITE);
    private const uint GLEAM = 0x965CC4;

    /// <summary>
    /// The points are x and y in turn, and the line thins from 1.7 to 1 along them, so their order
    /// decides which end is thin.
    /// </summary>
    private static void stroke(Canvas canvas, uint colour, params double[] points) => canvas.fill(Shape.curve(1.7, 1, points), colour);

    /// <summary>
    /// The longest corner points right, which suits heads in profile that look that way; facing
    /// heads draw their own eyes.
    /// </summary>
    private static void eye(Canvas canvas, double x, double y, uint colour)
    {
        canvas.fill(Shape.polygon(x - 2.6, y - 1.6, x + 2.4, y, x - 0.6, y + 1.6), colour);
        // A single pixel takes whole coordinates, so 14.5 becomes 14. The top byte is set here,
        // whereas fill gets its colours without it.
        canvas.put((int)x, (int)y, 0xFF000000 | Palette.PLUM);
    }

    /// <summary>
    /// A negative length turns the fang upwards, as for a lower jaw.
    /// </summary>
    private static void fang(Canvas canvas, double x, double y, double length) =>
        canvas.fill(Shape.polygon(x - 1.3, y, x + 1.3, y, x, y + length), Palette.WHITE);

    public static void wolf(Canvas canvas)
    {
        // The neck runs down to y 40, the foot of the field, so that the head does not end in
        // mid-air. The notches at the left are the fur.
        canvas.part(Shape.polygon(3, 40, 3, 32, 6, 31, 3, 25, 7, 24, 6, 17, 10, 14, 9, 3, 16, 9, 20, 2.5, 23, 11, 27, 15, 34, 18, 36, 21, 34, 24, 27, 26, 23, 27, 25, 31, 21, 31, 23, 36, 20, 40), ink, 5, 0.3);
        canvas.fill(Shape.polygon(17.6, 10, 20, 5.5, 21, 11), GLEAM);
        stroke(canvas, GLEAM, 9, 20, 13, 24, 12, 29);
        stroke(canvas, GLEAM, 14, 22, 17, 27, 16, 33);
        canvas.fill(Shape.circle(34.5, 20, 1.7), Palette.PLUM);
        fang(canvas, 31.5, 24, 3.6);
        eye(canvas, 23, 16, Palette.fire[4]);
    }

    public static void direWolf(Canvas canvas)
    {
        // The outline turns inwards to (23, 23) between the jaws; the red piece painted next fills
        // this open mouth.
        canvas.part(Shape.polygon(2, 40, 5, 31, 0, 29, 6, 25, 1, 20, 8, 18, 3, 9, 12, 12, 11, 2, 18, 9, 26, 10, 36, 13, 37, 17, 34, 20, 27, 20, 23, 23, 33, 28, 32, 32, 23, 32, 20, 40), ink, 5, 0.2);
        canvas.fill(Shape.polygon(25, 21.5, 33, 20.5, 32, 27, 24, 23.5), Palette.red[1]);
        fang(canvas, 34, 19, 5);
        fang(canvas, 29.5, 19.5, 3.6);
        // Lower fangs: this one rises from 28.5 to 23.9 and stands between the two upper ones,
        // which come down from about 19.
        fang(canvas, 31.5, 28.5, -4.6);
        fang(canvas, 27.5, 26.5, -3);
        stroke(canvas, Palette.red[2], 9, 22, 13, 25, 11, 31);
        stroke(canvas, Palette.red[2], 14, 24, 17, 28, 15, 35);
        canvas.fill(Shape.circle(35, 14.5, 1.4), Palette.PLUM);
        eye(canvas, 23, 14.5, Palette.red[3]);
    }

    public static void tiger(Canvas canvas)
    {
        // The ears come before the head, which covers their lower halves.
        canvas.part(Shape.circle(9, 9, 5).and(Shape.circle(31, 9, 5)), ink, 3, 0.3);
        canvas.part(Shape.blob(20, 5, 31, 9, 35, 19, 37, 25, 31, 30, 20, 35, 9, 30, 3, 25, 5, 19, 9, 9), ink, 6, 0.2);
        canvas.fill(Shape.ellipse(15.6, 26, 5.4, 4.6).and(Shape.ellipse(24.4, 26, 5.4, 4.6)).and(Shape.ellipse(20, 31, 3.4, 2.6)), bone[3]);
        // Distances are counted from the middle line at x 20, so one list serves both halves: 14
        // becomes x 6 on the left and 34 on the right.
        foreach (var side in new[] { -1.0, 1 })
        {
            foreach ((var x, var y, var toX, var toY) in new[] { (14.0, 13.0, 7.5, 11.0), (15.5, 19, 10, 18), (15, 25, 10.6, 24.5), (3, 6.5, 3.4, 11) })
            {
                // The stroke widens from 1 to 2.4 on its way, so the stripes are thin at the start
                // and blunt at the end.
                canvas.fill(Shape.stroke(1, 2.4, 20 + side * x, y, 20 + side * toX, toY), Palette.fire[3]);
            }

            canvas.fill(Shape.polygon(20 + side * 3.4, 19.6, 20 + side * 10, 15.4, 20 + side * 8.4, 20.4), Palette.fire[4]);
            canvas.fill(Shape.circle(20 + side * 6.6, 18.6, 1), Palette.PLUM);
            fang(canvas, 20 + side * 3, 29, 4);
        }

        canvas.fill(Shape.polygon(17, 21.6, 23, 21.6, 20, 25).and(Shape.box(19.5, 24, 1, 4)), Palette.PLUM);
        canvas.fill(Shape.stroke(1.6, 1.6, 20, 6, 20, 12), Palette.fire[3]);
    }

    public static void eagle(Canvas canvas)
    {
        // The dark shoulders go beneath, so that the ragged lower edge of the white head stands
        // out against them.
        canvas.part(Shape.polygon(1, 40, 3, 29, 8, 27, 24, 27, 25, 33, 22, 40), ink, 4, 0.2);
        canvas.part(Shape.polygon(3, 31, 5, 25, 2, 21, 6, 18, 5, 12, 11, 11, 12, 6, 19, 4.5, 26, 8, 28, 14, 26, 22, 24, 25, 25, 30, 20, 28, 18, 33, 14, 29, 9, 34, 8, 29), bone, 5, 0.2);
        // Overlaps the front of the head, so it must follow it; the line painted next parts the
        // beak.
        canvas.part(Shape.blob(24.5, 11, 32, 11.5, 36, 17, 35, 25, 32, 20, 25, 20.5), SkillPlate.gold, 4, 0.4);
        canvas.fill(Shape.curve(1.2, 1, 24, 17.5, 29, 17.5, 33, 20), Palette.RIM_COPPER);
        canvas.fill(Shape.curve(2.4, 1.4, 15, 9.5, 20, 10.6, 25, 12.6), Palette.PLUM);
        canvas.fill(Shape.circle(20.5, 13.4, 2.2), Palette.fire[3]);
        canvas.fill(Shape.circle(21, 13.4, 1.1), Palette.PLUM);
    }

    public static void serpent(Canvas canvas)
    {
        // The tail is painted first and comes out from behind the hood.
        canvas.part(Shape.curve(8, 4, 13, 37, 26, 37, 33, 34, 34, 28, 29, 25), ink, 3, 0.2);
        canvas.part(Shape.blob(20, 5, 30, 8, 34, 16, 30, 25, 26, 38, 14, 38, 10, 25, 6, 16, 10, 8), ink, 6, 0.2);
        canvas.fill(Shape.polygon(16, 20, 24, 20, 25, 38, 15, 38), Palette.earth[4]);
        // Five bands at y 23, 26, 29, 32 and 35; the limit of 38 is the lower edge of the belly.
        for (var y = 23; y < 38; y += 3)
        {
            canvas.fill(Shape.box(15.4, y, 9.2, 1), Palette.earth[2]);
        }

        foreach (var side in new[] { -1.0, 1 })
        {
            canvas.fill(Shape.ring(20 + side * 9.4, 16, 2.4, 1.5), Palette.leaf[4]);
        }

        // Painted after the belly, whose upper edge at y 20 disappears under the chin.
        canvas.part(Shape.blob(20, 5.5, 25.6, 9, 25, 16, 20, 21, 15, 16, 14.4, 9), ink, 4, 0.7);
        canvas.fill(Shape.polygon(15.6, 10.8, 19, 13.6, 16.4, 14.2).and(Shape.polygon(24.4, 10.8, 21, 13.6, 23.6, 14.2)), Palette.fire[4]);
        // The tongue goes straight down to (20, 24), where both tips of the fork begin.
        canvas.fill(Shape.stroke(1.5, 1.2, 20, 19, 20, 24).and(Shape.stroke(1.2, 1, 20, 24, 17.6, 27)).and(Shape.stroke(1.2, 1, 20, 24, 22.4, 27)), Palette.red[2]);
    }

    public static void bear(Canvas canvas)
    {
        canvas.part(Shape.circle(8, 9, 5.4).and(Shape.circle(32, 9, 5.4)), ink, 3, 0.4);
        canvas.fill(Shape.circle(8.4, 9.4, 2.4).and(Shape.circle(31.6, 9.4, 2.4)), Palette.timber[3]);
        canvas.part(Shape.blob(20, 4.5, 31, 8, 36, 19, 33, 30, 20, 36, 7, 30, 4, 19, 9, 8), ink, 7, 0.4);
        canvas.part(Shape.ellipse(20, 25.4, 8.6, 7.6), Palette.earth, 4, 1);
        canvas.fill(Shape.blob(15.6, 19.6, 20, 18, 24.4, 19.6, 20, 23.6), Palette.PLUM);
        // The mouth must precede the fangs, which start just inside its upper edge.
        canvas.fill(Shape.blob(15, 27, 20, 25.6, 25, 27, 23, 32, 17, 32), Palette.RIM_DEEP);
        fang(canvas, 16.8, 26.6, 3.4);
        fang(canvas, 23.2, 26.6, 3.4);
        foreach (var side in new[] { -1.0, 1 })
        {
            canvas.fill(Shape.circle(20 + side * 8, 15.6, 1.9), Palette.fire[3]);
            // The inner end lies at y 14 and the outer at 11, so the brows slope down to the nose
            // and the bear scowls.
            canvas.fill(Shape.stroke(1.8, 1.4, 20 + side * 4.6, 14, 20 + side * 11, 11), Palette.PLUM);
        }
    }

    public static void tortoise(Canvas canvas)
    {
        // Legs and neck come before the shell, which covers the places where they join it.
        canvas.part(Shape.stroke(7, 6, 9, 28, 7.4, 34).and(Shape.stroke(7, 6, 24, 28, 25, 34)), ink, 3, 0.6);
        canvas.part(Shape.curve(7, 7.5, 25, 27, 30, 25, 33, 19), ink, 3, 0.7);
        canvas.fill(Shape.circle(34, 18.6, 1.2), Palette.fire[4]);
        canvas.part(Shape.blob(2, 28, 4, 17, 11, 9, 18, 7.5, 25, 11, 29.5, 19, 30, 28, 16, 30.5), ink, 6, 0.1);
        foreach ((var x, var y, var size) in new[] { (16.0, 16.0, 5.2), (7.6, 22, 3.8), (24.4, 21.4, 3.8), (15.6, 25.6, 3.4) })
        {
            // Three points with an inner radius of 0.87 of the outer give six corners at nearly
            // the same distance, so the plate looks like a hexagon; at 0.5 it would be a triangle.
            canvas.fill(Shape.star(x, y, size, size * 0.87, 3, 0), Palette.jade[2]);
            // Smaller by 1.8 and moved to the upper left, so the darker rim is wider at the lower
            // right. A plate has to be larger than 1.8 for this.
            canvas.fill(Shape.star(x - 0.3, y - 0.3, size - 1.8, (size - 1.8) * 0.87, 3, 0), Palette.jade[3]);
        }

        canvas.part(Shape.curve(4, 4, 1, 28, 15, 31.6, 31, 28), ink, 2, 1);
    }

    /// <summary>
    /// Each lock goes from its root at x, y to its tip at toX, toY. Later locks lie over earlier
    /// ones, so their order matters.
    /// </summary>
    private static void flames(Canvas canvas, Ramp ramp, params (double x, double y, double toX, double toY)[] locks)
    {
        canvas.group(front =>
        {
            foreach ((var x, var y, var toX, var toY) in locks)
            {
                // The bend lies 1 left of and 2 below the midpoint: a lock from (12, 33) to (1,
                // 31) bends at (5.5, 34).
                var tongue = Shape.curve(7, 1, x, y, (x + toX) / 2 - 1, (y + toY) / 2 + 2, toX, toY);
                front.fill(tongue, ramp[1]);
                // Shrinking by 1.3 a side leaves nothing where the tongue is narrower than 2.6, so
                // its tip keeps the darker colour.
                front.fill(tongue.grow(-1.3), ramp[2]);
            }
        });
    }

    public static void qilin(Canvas canvas)
    {
        // The mane is painted before the head, which hides the roots of the locks.
        flames(canvas, Palette.red, (12, 33, 1, 31), (12, 27, 1, 22), (13, 21, 2, 13), (15, 15, 6, 5), (18, 12, 14, 2));
        canvas.part(Shape.polygon(9, 40, 10, 28, 13, 17, 18, 11, 25, 11, 30, 16, 36, 21, 37, 25, 34, 28, 28, 27, 24, 27, 22, 32, 23, 40), ink, 5, 0.3);
        canvas.part(Shape.curve(5, 1, 22, 12, 27, 8, 27, 1.5), SkillPlate.gold, 2, 0.5);
        canvas.fill(Shape.curve(1.3, 1, 34, 25, 38, 28, 35, 33).and(Shape.curve(1.3, 1, 28, 27, 28, 31, 31, 34)), Palette.red[2]);
        canvas.fill(Shape.circle(34.6, 22.6, 1.1), GLEAM);
        foreach (var y in new[] { 24.0, 28, 32, 36 })
        {
            // Small hooks that dip by 2 in the middle, one every 4 units down the neck, stand for
            // scales.
            stroke(canvas, GLEAM, 13, y, 15.4, y + 2, 18, y);
        }

        eye(canvas, 25, 17, Palette.fire[4]);
    }

    public static void stag(Canvas canvas)
    {
        foreach (var side in new[] { -1.0, 1 })
        {
            // Mirrors a distance from the middle line: at(3) is 17 for the left side and 23 for
            // the right.
            double at(double x) => 20 + side * x;
            // Beam and tines are joined before shading, so no edge shows at the forks. The face,
            // painted later, covers the roots.
            canvas.part(Shape.curve(4, 2, at(3), 15, at(10), 13, at(14), 8, at(13), 1.6).and(Shape.curve(3, 1.4, at(9), 13, at(7.6), 8, at(8.6), 3.6)).and(Shape.curve(3, 1.4, at(12.6), 10.6, at(16.4), 9.6, at(17.6), 5.4)), bone, 2, 0.5);
            canvas.part(Shape.blob(at(5), 18, at(11), 15.6, at(15), 17.4, at(9.6), 21.6), ink, 3, 0.4);
        }

        canvas.part(Shape.blob(20, 12, 26.4, 15, 27, 21, 23.6, 29, 23.4, 34, 20, 36.4, 16.6, 34, 16.4, 29, 13, 21, 13.6, 15), ink, 4, 0.4);
        canvas.fill(Shape.ellipse(20, 33.6, 3.2, 2.4), Palette.PLUM);
        canvas.fill(Shape.stroke(1.8, 1.2, 20, 15, 20, 29), GLEAM);
        canvas.fill(Shape.ellipse(15.8, 21, 1.3, 1.8).and(Shape.ellipse(24.2, 21, 1.3, 1.8)), Palette.fire[4]);
    }

    public static void phoenix(Canvas canvas)
    {
        // The middle feather comes last so that it lies over the two at the sides.
        foreach (var x in new[] { -9.0, 9, 0 })
        {
            canvas.part(Shape.curve(3.4, 2.4, 20, 24, 20 + x * 0.5, 30, 20 + x, 34.6), ink, 2, 1);
            canvas.part(Shape.ellipse(20 + x, 34.4, 2.8, 3), SkillPlate.gold, 2, 0.6);
        }

        foreach (var side in new[] { -1.0, 1 })
        {
            // The decimals in the first pair matter: they make y a double, so halving 20 + 25
            // below gives 22.5 and not 22.
            foreach ((var x, var y) in new[] { (8.0, 27.0), (13, 25), (17, 20), (18, 13), (16, 6) })
            {
                // Feathers whose tips lie above y 22 are red, the two lower ones ink. The right
                // one to (17, 20) starts at (23, 20), bends at (30.54, 22) and ends at (37, 20).
                canvas.part(Shape.curve(6, 3.4, 20 + side * 3, 20, 20 + side * x * 0.62, (20 + y) / 2 + 2, 20 + side * x, y), y < 22 ? Palette.red : ink, 2, y < 22 ? 0.2 : 0.8);
            }
        }

        canvas.part(Shape.blob(20, 11, 24.6, 17, 23.6, 25, 20, 29, 16.4, 25, 15.4, 17), ink, 4, 0.4);
        canvas.part(Shape.curve(2.6, 1.4, 19, 8, 16, 5, 16, 1.8).and(Shape.curve(2.6, 1.4, 20, 7.4, 20.6, 4, 22.4, 1.6)), SkillPlate.gold, 2, 0.6);
        canvas.part(Shape.circle(20, 10.6, 4), ink, 3, 0.7);
        canvas.fill(Shape.polygon(22.6, 9, 28, 11.6, 22.6, 13), Palette.RIM_GOLD);
        canvas.fill(Shape.circle(21, 10, 1.1), Palette.fire[4]);
    }

    public static void dragon(Canvas canvas)
    {
        // Pairs of x and y from the tail at the lower right round to the neck. The points keep at
        // least 13 units from the middle at (20, 20), which the spines below rely on.
        double[] coil = [33, 36, 20, 37, 8, 32, 3.6, 21, 8, 9, 18, 5, 25, 8];
        for (var i = 1; i < 9; i++)
        {
            (var x, var y) = Shape.along(coil, 0.1 * i);
            double outX = x - 20, outY = y - 20, far = Math.Sqrt(outX * outX + outY * outY);
            // Dividing by the distance gives a direction of length one, so each spine moves 3.4
            // outwards: (20, 37) would go to (20, 40.4). The body painted next hides the inner
            // part.
            canvas.part(Shape.circle(x + outX / far * 3.4, y + outY / far * 3.4, 2), Palette.red, 1.5, 0.4);
        }

        // Widens from 3 at the tail to 9.5 at the neck, following the order of the points.
        canvas.part(Shape.curve(3, 9.5, coil), ink, 4, 0.5);
        for (var i = 1; i < 12; i++)
        {
            (var x, var y) = Shape.along(coil, 0.075 * i);
            // Eleven spots from 0.075 to 0.825 of the way, which stops them short of the head.
            canvas.fill(Shape.circle(x, y, 1.1), GLEAM);
        }

        canvas.part(Shape.curve(3, 1.2, 24, 7, 20, 2.4, 13, 2).and(Shape.curve(3, 1.2, 27, 7, 27, 2.6, 23, 1.6)), bone, 2, 0.5);
        canvas.part(Shape.polygon(20, 11, 24, 5.6, 30, 7, 34, 12, 37.4, 14, 36.4, 18.4, 30, 18.4, 33, 22, 31, 24, 24, 20.4), ink, 4, 0.8);
        canvas.fill(Shape.curve(1.4, 1, 36, 17, 38, 22, 34, 26).and(Shape.curve(1.4, 1, 30, 22, 29, 27, 24, 28)), Palette.red[2]);
        fang(canvas, 33.6, 18, 3);
        eye(canvas, 29, 11.4, Palette.fire[4]);
    }

    /// <summary>The eye that the painter dots last, whereupon the dragon lives.</summary>
    public static void dragonEye(Canvas canvas)
    {
        for (var i = 0; i < 30; i++)
        {
            // Whole-number division makes five rows of six, with odd rows moved by half a scale.
            // Scale 8 is the third in the second row: x 14 + 3.5 = 17.5 and y 11.
            double x = i % 6 * 7 + i / 6 % 2 * 3.5, y = 3 + i / 6 * 8;
            canvas.part(Shape.blob(x - 4, y - 3, x + 4, y - 3, x + 3.4, y + 3, x, y + 5.4, x - 3.4, y + 3), ink, 3, 0.7);
        }

        var lid = Shape.blob(2, 26, 9, 17, 19, 14, 30, 18, 37, 27, 28, 32, 17, 33, 8, 31);
        canvas.part(lid, ink, 3, 1.2);
        // The same outline shrunk by 3 leaves a dark lid of that width around the gold.
        canvas.part(lid.grow(-3), SkillPlate.gold, 5, 0.6);
        canvas.fill(Shape.ellipse(19, 24, 2.6, 7), Palette.PLUM);
        canvas.part(Shape.curve(5, 2, 1, 19, 12, 9, 26, 10, 38, 19), Palette.red, 2, 0.2);
    }

    public static void chimera(Canvas canvas)
    {
        // Fourteen steps of a seventh of pi close the circle. The number must stay even, or two
        // tufts of the same shade would meet where the circle closes.
        for (var i = 0; i < 14; i++)
        {
            double angle = i * Math.PI / 7, x = 20 + Math.Cos(angle) * 17, y = 21 + Math.Sin(angle) * 16;
            // The foot of a tuft spans 0.64 radians but the step is only about 0.45, so neighbours
            // overlap and leave no gaps in the mane.
            canvas.part(Shape.polygon(20 + Math.Cos(angle - 0.32) * 10, 21 + Math.Sin(angle - 0.32) * 10, x, y, 20 + Math.Cos(angle + 0.32) * 10, 21 + Math.Sin(angle + 0.32) * 10), Palette.red, 3, i % 2 * 0.7 - 0.2);
        }

        foreach (var side in new[] { -1.0, 1 })
        {
            canvas.part(Shape.curve(5, 1.6, 20 + side * 5, 12, 20 + side * 12, 6, 20 + side * 17, 10, 20 + side * 14, 15), bone, 2, 0.3);
        }

        // Covers the inner ends of the mane and the horns, so it has to come after both.
        canvas.part(Shape.blob(20, 10, 28, 13, 30, 21, 27, 29, 20, 33, 13, 29, 10, 21, 12, 13), ink, 5, 0.5);
        canvas.fill(Shape.polygon(17, 21, 23, 21, 21.4, 25, 18.6, 25), GLEAM);
        canvas.fill(Shape.blob(14, 26, 20, 25.4, 26, 26, 24, 31, 16, 31), Palette.RIM_DEEP);
        fang(canvas, 16, 25.8, 4.4);
        fang(canvas, 24, 25.8, 4.4);
        canvas.fill(Shape.polygon(12.6, 16, 18, 19, 13.6, 20).and(Shape.polygon(27.4, 16, 22, 19, 26.4, 20)), Palette.fire[4]);
    }
}
