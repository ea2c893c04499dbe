/*
 * Draws the icons of one set of skills, each as a small scene in a square of 40 units. The table
 * pairs a number, a name and a ground with a drawing function, which runs only when an icon is
 * painted. The scenes are put together from the shared helpers for cuts, weapons and placed
 * pieces, and from the arrow, runner and hood below. Later strokes cover earlier ones, so the
 * order inside a scene is its depth.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;
using static Vardeen.Art.Goods.SkillPlate;

namespace Vardeen.Art.Goods;

public static class AssassinSkills
{
    /// <summary>
    /// The numbers have gaps, so they are not positions in the array: skill 13 stands at index 9.
    /// Look a skill up by its number.
    /// </summary>
    public static readonly Skill[] all =
    [
        new(0, "Đâm", night, c =>
        {
            foreach (var y in new[] { 13.0, 27 })
            {
                // The streak runs on to 24, past the weapon's place at 22, so that the weapon
                // drawn next hides its end.
                cut(c, 2, y, 24, y, 0.5, 5, violet);
                weapon(c, 1, 0, 22, y, 90, 1, 12);
            }
        }),
        new(1, "Tuyệt sát", blood, c =>
        {
            at(c, 18, 21, 34, 34, heart => heart.view(0, 0, 1.06).layer(Interface.Symbols.heart, Palette.PLUM));
            weapon(c, 1, 0, 21, 18, 222, 1.05, 12);
            c.fill(Billows.jagged(14, 26, 7, 2, 7, 4), Palette.WHITE);
        }),
        new(2, "Trúng độc", grove, c =>
        {
            weapon(c, 1, 2, 20, 17, 128, 1.15, 12);
            foreach ((var x, var y, var size) in new[] { (28.0, 27.0, 3.4), (33, 33, 2.6), (22, 33, 2.4) })
            {
                // A drop with its point up, sized round its centre: at y 27 and size 3.4 it
                // reaches from 21.2 down to 31.1.
                c.part(Shape.blob(x, y - size * 1.7, x + size, y + size * 0.5, x, y + size * 1.2, x - size, y + size * 0.5), Palette.leaf, 3, 0.8);
            }

            c.fill(Shape.circle(8, 30, 2.6).and(Shape.circle(13, 34, 1.7)), Palette.leaf[3]);
        }),
        new(3, "Lốc xoáy", teal, c => at(c, 20, 20, 38, 38, piece => Strokes.whirl(piece, 0.2, steel, steel, 3))),
        new(4, "Gai độc", grove, c =>
        {
            // Listed from the outside inwards, so that the tallest spike, in the middle, is drawn
            // last and stands in front. All of them rise from the lower edge at 40.
            foreach ((var x, var tall, var lean) in new[] { (8.0, 19.0, -5.0), (32, 20, 5), (14, 27, -2), (27, 28, 3), (20, 36, 0) })
            {
                spike(c, x, 40, 4.4, tall, lean, venom);
            }
        }),
        new(5, "Ảnh kiếm", dusk, c =>
        {
            // The blade is drawn three times, each further up and to the right and larger than the
            // last. Only the first two are given a last value, 0.35 and 0.6, so that they trail
            // behind the front one.
            weapon(c, 1, 0, 10, 26, 45, 1, 12, 0.35);
            weapon(c, 1, 0, 15, 23, 45, 1.05, 12, 0.6);
            weapon(c, 1, 0, 22, 19, 45, 1.15, 12);
        }),
        new(6, "Song nguyệt trảm", dusk, c =>
        {
            c.fill(Shape.circle(20, 20, 5), Palette.purple[1]);
            foreach (var turn in new[] { 0.0, 180 })
            {
                var ramp = turn == 0 ? violet : gore;
                Strokes.ribbon(c, at =>
                {
                    // Here `at` is the way along the ribbon and hides the helper of that name.
                    // From 0 to 1 the first blade sweeps from -160 to 30 degrees and the second
                    // from 20 to 210, so they overlap by 10 degrees at both ends.
                    var angle = (turn - 160 + at * 190) * Math.PI / 180;
                    return (20 + Math.Cos(angle) * 13.5, 20 + Math.Sin(angle) * 13.5);
                }, 10, ramp);
            }
        }),
        new(7, "Phân thân", night, c =>
        {
            // The two outer figures are smaller and fainter, and come first so that the middle one
            // overlaps them.
            hood(c, 8, 14, 0.62, 0.6);
            hood(c, 32, 14, 0.62, 0.6);
            hood(c, 20, 25, 0.86, 1);
        }),
        new(8, "Mưa tên", night, c =>
        {
            foreach ((var x, var y) in new[] { (14.0, 12.0), (31, 11), (10, 30), (26, 28) })
            {
                // The trail ends at the feathers and slants almost as the arrow does, which is
                // drawn over its end.
                cut(c, x + 8, y - 22, x + 3, y - 6, 0, 3, steel);
                arrow(c, x, y, Palette.earth, Palette.stone, Palette.red);
            }
        }),
        new(13, "Hộ thể", dusk, c => shield(c, violet, Dyes.night, front =>
            front.part(Shape.circle(19, 19, 8).minus(Shape.circle(23, 17, 7.4)), gold, 3, 0.6))),
        new(14, "Thân pháp", teal, c =>
        {
            foreach (var y in new[] { 14.0, 22, 30 })
            {
                cut(c, 2, y, 16, y, 0.5, 4, steel);
            }

            at(c, 23, 21, 40, 40, piece => Jewels.shoes(piece.view(0, 0, 0.94), 3));
        }),
        new(17, "Trói chân", earth, c =>
        {
            foreach ((var x, var y) in new[] { (6.0, 33.0), (13.0, 26.5), (20, 20), (27, 13.5), (34, 7) })
            {
                // Every second link is seen edge-on. The test compares x with values from the list
                // above, so moving those links means changing it too.
                var isFlat = x is 13 or 27;
                // The links step 7 across and 6.5 up, a slope of about 43 degrees, which is why
                // each is turned by -43 round its own centre.
                c.part(isFlat ? Shape.ellipse(x, y, 5.6, 2.6).turn(-43, x, y) : Shape.ellipse(x, y, 6.6, 4.8).turn(-43, x, y).minus(Shape.ellipse(x, y, 3.6, 2).turn(-43, x, y)), Palette.stone, 2, isFlat ? -0.2 : 0.6);
            }

            c.part(Shape.ring(30, 30, 6.4, 3.6), Palette.stone, 2, 0.3);
            c.part(Shape.box(6, 8, 11, 9, 2), gold, 3, 0.2);
            // Cutting the ring off at 8.4 leaves only its upper half as the shackle, which just
            // overlaps the top of the lock at 8.
            c.part(Shape.ring(11.5, 8, 3.6, 2.2).within(Shape.box(0, 0, 40, 8.4)), Palette.stone, 2, 0.6);
            c.fill(Shape.circle(11.5, 12, 1.5), Palette.PLUM);
        }),
        new(18, "Giáp bóng đêm", dusk, c => at(c, 20, 21, 40, 40, piece => Apparel.coat(piece, Wardrobe.outfits[7]))),
        new(19, "Nguyệt ảnh", deep, c =>
        {
            Shine.light(c, 20, 18, 20, 20, Palette.CREAM, 0.8);
            c.fill(Shape.circle(20, 18, 13), Palette.CREAM);
            c.fill(Shape.circle(15, 14, 2.6).and(Shape.circle(24, 22, 3.2)).and(Shape.circle(23, 11, 1.6)), Palette.earth[4]);
            weapon(c, 1, 0, 20, 21, 40, 1.2, 12);
        }),
        new(20, "Huyết vũ", blood, c =>
        {
            foreach (var x in new[] { 8.0, 17, 26 })
            {
                cut(c, x + 8, 3, x - 2, 36, -3, 6, gore);
            }

            foreach ((var x, var y) in new[] { (33.0, 14.0), (35, 26), (29, 34), (5, 11) })
            {
                c.part(Shape.blob(x, y - 4.6, x + 2.4, y + 0.8, x, y + 2.8, x - 2.4, y + 0.8), Palette.red, 2, 0.4);
            }
        }),
        new(21, "Bộ ảnh", dusk, c =>
        {
            c.fill(Shape.circle(20, 20, 17.4), Palette.purple[2]);
            c.fill(Shape.circle(20, 20, 15), Palette.purple[3]);
            c.fill(Shape.circle(21, 19, 11.6), Palette.WHITE);
            foreach (var y in new[] { 10.0, 19, 27 })
            {
                cut(c, 1, y, 16, y, 0.4, 3, violet);
            }

            // The dark runner comes last, to stand out against the white disc and over the
            // streaks.
            runner(c);
        }),
        new(22, "Dạ sát", night, c =>
        {
            foreach (var start in new[] { 0.0, 90, 180, 270 })
            {
                Strokes.ribbon(c, at =>
                {
                    // Each ribbon covers 84 of its 90 degrees, which leaves a gap of 6 before the
                    // next.
                    var angle = (start + at * 84) * Math.PI / 180;
                    return (20 + Math.Cos(angle) * 16, 20 + Math.Sin(angle) * 16);
                }, 6, violet);
            }

            weapon(c, 1, 2, 20, 20, 45, 1, 12);
            weapon(c, 1, 2, 20, 20, -45, 1, 12);
        }),
    ];

    /// <summary>An arrow on its way down to the left.</summary>
    public static void arrow(Canvas canvas, double x, double y, Ramp shaft, Ramp head, Ramp feather) => at(canvas, x, y, 30, 30, piece =>
    {
        // The arrow is drawn pointing right along y 15, the middle of its 30-unit piece, and then
        // turned by 112 degrees as a whole. The shaft comes first so that head and feathers cover
        // its ends.
        piece.part(Shape.stroke(1.8, 1.8, 7, 15, 21, 15), shaft, 1.4, 0.8);
        piece.part(Shape.polygon(19, 11.4, 27, 15, 19, 18.6), head, 2, 0.6);
        piece.part(Shape.polygon(3, 11.6, 8, 12.4, 10, 15, 8, 17.6, 3, 18.4, 5, 15), feather, 2, 0.3);
    }, 112);

    /// <summary>
    /// Head, body, limbs and scarf are joined into one shape and filled once, so no seams show
    /// where they overlap. The points are places in the 40-unit square itself, so the figure can't
    /// be moved without changing them.
    /// </summary>
    private static void runner(Canvas canvas) => canvas.fill(Shape.circle(27, 9.4, 4)
        .and(Shape.stroke(6, 4.6, 24.4, 15.4, 19, 23))
        .and(Shape.stroke(4, 2.8, 19, 23, 27, 25.6, 25.4, 33.6, 28.6, 34))
        .and(Shape.stroke(4, 2.4, 19, 23, 13.6, 29, 6, 28.4, 5, 31))
        .and(Shape.stroke(2.9, 2.2, 24.4, 15, 29, 20.4, 34, 17))
        .and(Shape.stroke(2.9, 2.2, 23, 15, 16, 16.4, 13.4, 21.4))
        .and(Shape.curve(2.8, 1, 24, 12, 17, 9.6, 12, 12, 5, 8.6)), Palette.PLUM);

    private static void hood(Canvas canvas, double x, double y, double size, double strength) => at(canvas, x, y, 44, 44, piece =>
    {
        // Moves the origin to the middle of the 44-unit piece, so that the points below lie evenly
        // about 0 and `size` scales the figure round its centre. Shoulders, hood, dark opening and
        // eyes then follow from back to front.
        piece.view(22, 22, size);
        piece.part(Shape.blob(-17, 21, -12, 7, 0, 4, 12, 7, 17, 21), Dyes.violet, 6, -0.4);
        piece.part(Shape.blob(0, -17, 10, -10, 12, 2, 7, 11, -7, 11, -12, 2, -10, -10), Dyes.violet, 6, 0);
        piece.fill(Shape.blob(0, -9, 7, -4, 7, 4, 0, 9, -7, 4, -7, -4), Palette.PLUM);
        piece.fill(Shape.polygon(-6, -2, -1, 0.6, -4, 2.6).and(Shape.polygon(6, -2, 1, 0.6, 4, 2.6)), Palette.fire[4]);
    }, 0, strength);
}
