/*
 * Builds a table of skills whose icons show a blade, its cuts or a sign of war, painted round (20,
 * 20) with y growing downwards. Two longer pictures, banner and mask, are passed to the table as
 * methods; the other entries are lambdas that call SkillPlate's helpers. A callback paints
 * straight onto the canvas it is given and keeps nothing between runs. What is called later lies
 * on top, so moving a line changes which form hides which.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using static Vardeen.Art.Goods.SkillPlate;

namespace Vardeen.Art.Goods;

public static class WarriorSkills
{
    public static readonly Skill[] all =
    [
        new(0, "Chém", earth, c =>
        {
            cut(c, 4, 12, 34, 34, 10, 10, steel);
            weapon(c, 0, 0, 20, 20, 45, 0.9);
        }),
        new(1, "Chém đôi", earth, c =>
        {
            cut(c, 4, 5, 36, 35, 2, 11, steel);
            // Mirrors the first cut about x 20: 4 and 36 change places, and the fifth number
            // changes its sign with them.
            cut(c, 36, 5, 4, 35, -2, 11, steel);
            c.fill(Billows.jagged(20, 20, 10, 3, 8, 3), Palette.WHITE);
        }),
        new(2, "Kiếm lửa", blood, c =>
        {
            foreach ((var x, var y, var size) in new[] { (10.0, 33.0, 15), (17, 27, 16), (24, 21, 16), (31, 15, 14) })
            {
                // The 10.0 above keeps x a double, so x / 40 gives 0.25, 0.425, 0.6 and 0.775 and
                // not 0. It uses the x of the table, before the shift by 1.
                flame(c, x - 1, y, size, size + 9, x / 40);
            }

            weapon(c, 0, 3, 20, 21, 45, 0.9);
        }),
        new(3, "Trảm phong", teal, c =>
        {
            foreach (var y in new[] { 10.0, 19, 28 })
            {
                cut(c, 3, y + 3, 24, y, 1, 4, venom);
            }

            cut(c, 21, 3, 21, 37, 15, 15, steel);
        }),
        new(4, "Địa chấn", earth, c =>
        {
            rock(c, 11, 10, 5.5, 3);
            rock(c, 27, 8, 7, 5);
            rock(c, 20, 18, 4, 7);
            // Painted after the rocks, the ground hides whatever of them reaches below y 27. The
            // ridge line and the cracks must follow it, or it would hide them too.
            c.fill(Shape.polygon(0, 27, 40, 27, 40, 40, 0, 40), Palette.loam[2]);
            c.fill(Shape.stroke(1.6, 1.6, 0, 27, 14, 28, 26, 26.6, 40, 28), Palette.loam[4]);
            at(c, 20, 33, 44, 22, piece => Things.cracks(piece, 1, Palette.wood[0], Palette.fire[3]));
        }),
        new(5, "Kiếm trận", forge, c =>
        {
            foreach ((var x, var y, var size, var lean) in new[] { (9.0, 26.0, 0.7, -12.0), (31, 26, 0.7, 12), (20, 20, 0.95, 0) })
            {
                weapon(c, 0, 1, x, y, lean, size, 22);
            }

            Billows.cloud(c, Enumerable.Range(0, 8).Select(i => new Billows.Lobe(3 + i * 5, 36 + i % 2, 4.6, i % 3)), Palette.earth, 1);
        }),
        new(6, "Hoả ngục trảm", blood, c =>
        {
            flame(c, 9, 39, 18, 27, 0.3);
            flame(c, 31, 39, 18, 27, 0.7);
            flame(c, 20, 39, 26, 37, 0.05);
            weapon(c, 0, 0, 20, 20, 180, 0.84, 16);
        }),
        new(7, "Mưa kiếm", night, c =>
        {
            foreach ((var x, var y) in new[] { (9.0, 13.0), (31, 15), (19, 27) })
            {
                // The streak starts above the field and stops 4 above the weapon's y: for (9, 13)
                // it runs from (15, -11) to (9, 9). That path leans about 17 degrees, close to the
                // 18 that 198 adds to a half turn.
                Strokes.ribbon(c, at => (x + 6 - 6 * at, y - 24 + 20 * at), 6, steel);
                weapon(c, 0, 0, x, y, 198, 0.66, 20);
            }
        }),
        new(8, "Thiên thạch", blood, c =>
        {
            Strokes.ribbon(c, at => (38 - 18 * at, 2 + 18 * at), 21, Palette.fire);
            at(c, 17, 22, 32, 32, piece => Things.burningRock(piece, 114, 0.92));
        }),
        new(13, "Hộ thể", sun, c => shield(c, gold, Palette.red, front => weapon(front, 0, 0, 20, 20, 0, 0.5, 16))),
        new(14, "Chiến ý", blood, banner),
        new(17, "Mê hồn trảm", dusk, c =>
        {
            c.part(Shape.circle(16, 20, 14).minus(Shape.circle(22, 15, 13)), gold, 4, 0.6);
            weapon(c, 0, 0, 18, 24, 62, 0.7);
            sleep(c, 22, 4);
        }),
        new(18, "Cuồng nộ", blood, mask),
        new(19, "Trảm long", teal, c =>
        {
            Strokes.ribbon(c, at => (20 + 13 * Math.Sin(at * 9.4), 38 - 36 * at), 9, venom);
            weapon(c, 0, 2, 20, 18, 0, 1);
            // Repaints a stretch of the first ribbon over the sword, so that the coil passes
            // behind it and then in front. Between y 30 and 22 the first wave stands at about 2.1
            // to 4.2 radians; 2.2 to 4.4 follows it closely, from x 30.5 to 7.6.
            Strokes.ribbon(c, at => (20 + 13 * Math.Sin(2.2 + at * 2.2), 30 - 8 * at), 8, venom);
        }),
        new(20, "Diệt ma kiếm", dusk, c =>
        {
            c.fill(Billows.jagged(20, 20, 20, 9, 12, 9), Palette.red[2]);
            c.fill(Billows.jagged(20, 20, 15, 7, 12, 9), Palette.fire[3]);
            weapon(c, 0, 0, 20, 20, 225, 0.95);
        }),
        new(21, "Thánh thuẫn", sun, c =>
        {
            Shine.light(c, 20, 20, 20, 20, Palette.WHITE, 0.8);
            for (var i = 0; i < 8; i++)
            {
                c.part(Shape.polygon(20, 2.5, 25, 9, 20, 12, 15, 9).turn(i * 45, 20, 20), gold, 3, 0.5);
            }

            // Must follow the plates: their inner corners lie 8 from the middle, hidden under this
            // disc of radius 10.5, while the outer tips at 17.5 stay in sight.
            c.part(Shape.circle(20, 20, 10.5), gold, 5, 0.2);
            c.part(Shape.circle(20, 20, 6.5), Palette.water, 5, 0.2);
            c.fill(Shape.star(20, 20, 6, 1.9, 4), Palette.WHITE);
        }),
        new(22, "Phán quyết kiếm", sun, c =>
        {
            c.fill(Shape.polygon(13, 0, 27, 0, 33, 40, 7, 40), Palette.CREAM, 0.7);
            foreach (var side in new[] { -1, 1 })
            {
                for (var i = 0; i < 3; i++)
                {
                    // For side 1 the feathers end at (38, 5), (36, 12) and (34, 19), shorter and
                    // lower as i grows; side -1 mirrors them about x 20.
                    c.part(Shape.curve(6, 1.6, 20 + side * 3, 12 + i * 2, 20 + side * 10, 7 + i * 5, 20 + side * (18 - i * 2), 5 + i * 7), Palette.stone, 3, 1.4);
                }
            }

            weapon(c, 0, 1, 20, 18, 180, 0.9);
            c.fill(Billows.jagged(20, 37, 13, 4, 9, 4), Palette.WHITE);
        }),
    ];

    private static void banner(Canvas canvas)
    {
        canvas.part(Shape.stroke(3, 3, 11, 4, 11, 39), Palette.earth, 2, 0.6);
        canvas.part(Shape.polygon(11, 0.6, 14, 5, 11, 8, 8, 5), gold, 2, 0.6);
        canvas.part(Shape.blob(12, 8, 21, 6, 29, 9, 37, 6, 33, 15, 37, 25, 28, 27, 20, 24, 12, 27), Palette.red, 6, 0.4);
        canvas.fill(Shape.star(23, 16, 7.6, 4.4, 10), Palette.fire[4]);
        canvas.fill(Shape.circle(23, 16, 2.6), Palette.red[2]);
        canvas.lines(Palette.fire[4], 1.6, (4, 12, 6.6, 14), (3, 20, 6, 20), (4, 28, 6.6, 26));
    }

    /// <summary>The red mask of a general in the old theatre.</summary>
    private static void mask(Canvas canvas)
    {
        canvas.fill(Billows.jagged(20, 20, 20, 14, 14, 5), Palette.fire[3]);
        // The horns come before the face, which covers their roots. Paired forms in this method
        // are mirrored by hand as x and 40 - x, such as 8.6 and 31.4, so change both halves
        // together.
        canvas.part(Shape.curve(6, 1, 10, 12, 5, 7, 7, 2).and(Shape.curve(6, 1, 30, 12, 35, 7, 33, 2)), Palette.stone, 3, 1.2);
        canvas.part(Shape.blob(20, 5, 31, 9, 33, 20, 28, 32, 20, 36.5, 12, 32, 7, 20, 9, 9), Palette.red, 8, 0);
        canvas.fill(Shape.polygon(8.6, 11, 18, 16, 17, 19, 9, 16).and(Shape.polygon(31.4, 11, 22, 16, 23, 19, 31, 16)), Palette.PLUM);
        canvas.fill(Shape.polygon(10, 18, 18, 20, 13, 23).and(Shape.polygon(30, 18, 22, 20, 27, 23)), Palette.CREAM);
        canvas.fill(Shape.circle(14, 20.4, 1.2).and(Shape.circle(26, 20.4, 1.2)), Palette.PLUM);
        canvas.fill(Shape.blob(18, 7, 20, 5, 22, 7, 21, 13, 20, 15, 19, 13), Palette.RIM_GOLD);
        canvas.fill(Shape.ellipse(20, 24, 2.4, 1.7), Palette.red[1]);
        canvas.fill(Shape.blob(12, 27, 20, 26, 28, 27, 25, 32, 20, 33, 15, 32), Palette.PLUM);
        canvas.fill(Shape.polygon(14, 27.6, 17, 27.6, 15.6, 31).and(Shape.polygon(26, 27.6, 23, 27.6, 24.4, 31)), Palette.WHITE);
    }
}
