/*
 * Paints the icons of a set of spear skills on a field whose middle is (20, 20), with y growing
 * downwards. The table ties a number, a name and a SkillPlate value to a callback, and nothing is
 * painted until that callback gets a canvas. Later calls cover earlier ones, so the order of lines
 * is the order of layers: a trail or glow that belongs behind the spear comes before it. The
 * shared helpers come from SkillPlate, and spear wraps its weapon for the callbacks here.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using static Vardeen.Art.Goods.SkillPlate;

namespace Vardeen.Art.Goods;

public static class SpearmanSkills
{
    /// <summary>
    /// Numbers skip 9 to 12, 15 and 16, so a skill's place in the array is not its number: 14
    /// stands at index 10. The third argument is read when the class is initialised, the colours
    /// inside a callback when it runs.
    /// </summary>
    public static readonly Skill[] all =
    [
        new(0, "Đâm thương", earth, c =>
        {
            cut(c, 3, 24, 24, 12, 1, 5, steel);
            cut(c, 12, 36, 30, 22, 1, 5, steel);
            spear(c, 0, 20, 20, 56);
        }),
        new(1, "Quét thương", teal, c =>
        {
            // Inside this lambda the parameter at hides SkillPlate's method of that name. The
            // angle runs from 200 to 410 degrees round (20, 22): the sweep starts near (4, 17),
            // passes over the top and ends near (31, 33).
            Strokes.ribbon(c, at => (20 + 17 * Math.Cos((200 + 210 * at) * Math.PI / 180), 22 + 14 * Math.Sin((200 + 210 * at) * Math.PI / 180)), 11, gold);
            spear(c, 0, 20, 22, 24);
        }),
        new(2, "Thương lửa", blood, c =>
        {
            // The 8.0 and 33.0 make x and y doubles for the whole array. With whole numbers x / 40
            // would be an integer division and give 0 for all four flames, instead of 0.2, 0.35,
            // 0.525 and 0.7.
            foreach ((var x, var y, var size) in new[] { (8.0, 33.0, 10), (14, 27, 13), (21, 20, 15), (28, 13, 14) })
            {
                flame(c, x, y, size, size + 7, x / 40);
            }

            spear(c, 3, 20, 20, 45);
        }),
        new(3, "Long thương", deep, c =>
        {
            Strokes.ribbon(c, at => (3 + 32 * at, 37 - 31 * at + 7 * Math.Sin(at * 11)), 8, gold);
            spear(c, 1, 20, 20, 45);
        }),
        new(4, "Phá thạch", earth, c =>
        {
            rock(c, 26, 22, 12, 9, Palette.limestone);
            c.fill(Shape.stroke(2.4, 1, 24, 20, 31, 15, 36, 17).and(Shape.stroke(2.4, 1, 24, 20, 28, 27, 26, 34)), Palette.PLUM);
            rock(c, 34, 6, 3.4, 2, Palette.limestone);
            rock(c, 12, 8, 3, 3, Palette.limestone);
            spear(c, 0, 13, 26, 58);
            c.fill(Billows.jagged(25, 18, 8, 2.6, 8, 3), Palette.WHITE);
        }),
        new(5, "Hất thương", teal, c =>
        {
            cut(c, 8, 37, 33, 4, 12, 13, steel);
            spear(c, 2, 16, 22, 16);
        }),
        new(6, "Vũ thương", dusk, c =>
        {
            foreach (var turn in new[] { 0.0, 180 })
            {
                Strokes.ribbon(c, at =>
                {
                    var angle = (turn - 150 + at * 130) * Math.PI / 180;
                    return (20 + Math.Cos(angle) * 16, 20 + Math.Sin(angle) * 16);
                }, 6, steel);
            }

            spear(c, 1, 20, 20, -45, 0.66, 1, 18);
            spear(c, 0, 20, 20, 45, 0.66, 1, 18);
        }),
        new(7, "Thiên giáng thương", night, c =>
        {
            c.fill(Shape.polygon(14, 0, 26, 0, 30, 38, 10, 38), Palette.fire[4], 0.45);
            spear(c, 1, 20, 21, 180);
            c.fill(Shape.ellipse(20, 35, 17, 4).minus(Shape.ellipse(20, 35, 13.6, 2.2)), Palette.CREAM);
        }),
        new(8, "Hoả long thương", blood, c => at(c, 20, 20, 40, 40, piece => MageSkills.dragon(piece, new Ramp(Palette.RIM_DEEP, Palette.red[1], Palette.red[2], Palette.red[3], Palette.BUBBLE), Palette.fire))),
        new(13, "Hộ thể", grove, c => shield(c, gold, Palette.leaf, front => spear(front, 0, 20, 19, 0, 0.5, 1, 24))),
        new(14, "Trống trận", sun, drum),
        new(17, "Kim quang thương", sun, c =>
        {
            var burst = Billows.jagged(23, 17, 20, 9, 12, 3);
            c.fill(burst.grow(1.2), Palette.brass[2]);
            c.fill(burst, Palette.fire[4]);
            c.fill(burst.scale(0.66, 23, 17), Palette.CREAM);
            spear(c, 0, 20, 20, 45);
        }),
        new(18, "Thần lực", forge, arm),
        new(19, "Chấn địa thương", earth, c =>
        {
            for (var i = 0; i < 3; i++)
            {
                // The sizes are 19, 13.6 and 8.2, in gold[5], gold[4] and gold[3], so gold needs
                // at least six entries. A fourth ring would have size 2.8, and its inner height,
                // 1.12 - 1.7, would fall below zero.
                var size = 19 - i * 5.4;
                c.fill(Shape.ellipse(20, 32, size, size * 0.4).minus(Shape.ellipse(20, 32, size - 2.4, size * 0.4 - 1.7)), gold[5 - i]);
            }

            spear(c, 2, 20, 18, 180);
        }),
        new(20, "Nghịch thiên", deep, c =>
        {
            c.part(Shape.circle(29, 10, 7), gold, 5, 0.4);
            spear(c, 2, 17, 23, 42);
            Billows.cloud(c, Enumerable.Range(0, 7).Select(i => new Billows.Lobe(2 + i * 6, 36 - i % 2 * 2, 5.4, i % 3)), Palette.snow, 1);
        }),
        new(21, "Kim long thương", dusk, c =>
        {
            Shine.light(c, 20, 20, 20, 20, Palette.fire[4], 0.9);
            for (var i = 0; i < 8; i++)
            {
                c.part(Shape.polygon(20, 1, 23, 7, 17, 7).turn(i * 45, 20, 20), gold, 2, 0.6);
            }

            c.part(Shape.ring(20, 20, 12, 3.4), gold, 2, 0.4);
            spear(c, 1, 20, 20, 45, 0.95);
        }),
        new(22, "Long vương thương", blood, c =>
        {
            spear(c, 1, 23, 26, 74, 0.8, 1, 44);
            at(c, 18, 18, 40, 40, piece => MageSkills.dragon(piece, new Ramp(Palette.RIM_COPPER, Palette.brass[1], Palette.brass[2], Palette.RIM_GOLD, Palette.fire[4]), gold));
        }),
    ];

    /// <summary>
    /// Takes strength before hold, while weapon takes hold before strength; the call swaps them, so
    /// keep the two lists in step. A caller that changes hold by position must write strength too:
    /// 0.66, 1, 18.
    /// </summary>
    private static void spear(Canvas canvas, int rank, double x, double y, double degrees, double size = 0.84, double strength = 1, double hold = 38) =>
        weapon(canvas, 5, rank, x, y, degrees, size, hold, strength);

    private static void drum(Canvas canvas)
    {
        canvas.lines(Palette.CREAM, 1.6, (5, 6, 8, 9), (20, 2, 20, 6), (35, 6, 32, 9));
        canvas.part(Shape.blob(5, 16, 35, 16, 37, 25, 34, 35, 20, 38, 6, 35, 3, 25), Palette.red, 8, 0);
        canvas.part(Shape.ellipse(20, 15.6, 16, 6), Palette.sand, 3, 0.8);
        canvas.fill(Shape.circle(20, 15.6, 2.2), Palette.red[2]);
        canvas.part(Shape.star(20, 27.5, 6.4, 3.6, 8), gold, 3, 0.4);
        foreach (var x in new[] { 7.0, 13, 27, 33 })
        {
            canvas.fill(Shape.circle(x, 21.4, 1.2).and(Shape.circle(x, 33, 1.2)), Palette.RIM_GOLD);
        }
    }

    /// <summary>A fist that strikes home, with a bracer on the wrist.</summary>
    private static void arm(Canvas canvas)
    {
        var burst = Billows.jagged(29, 19, 19, 11, 11, 5);
        canvas.fill(burst.grow(1.2), Palette.fire[2]);
        canvas.fill(burst, Palette.fire[4]);
        canvas.part(Shape.polygon(-2, 11, 12, 12, 12, 29, -2, 32), Palette.skin, 6, 0.1);
        canvas.group(fist =>
        {
            fist.body(Shape.box(13, 8, 12, 24, 5), Palette.skin, 6, 0.3);
            for (var i = 0; i < 4; i++)
            {
                fist.body(Shape.box(21, 7.6 + i * 6.1, 12, 6.6, 3), Palette.skin, 3, 0.5 - i * 0.15);
                // Creases at y 13.8, 19.9 and 26 mark the three gaps between four fingers; the
                // last pass gets 0, as no finger follows it.
                fist.fill(Shape.stroke(1, 1, 22, 13.8 + i * 6.1, 32, 13.8 + i * 6.1), Palette.skin[1], i < 3 ? 1 : 0);
            }
        });
        canvas.part(Shape.stroke(7, 6.4, 14, 19, 24, 22.4), Palette.skin, 3, 0.6);
        // Covers the join of arm and fist, so it must come after both: the forearm ends at x 12,
        // the fist begins at 13, and this band spans 7 to 14.
        canvas.part(Shape.box(7, 9, 7, 23, 2), gold, 3, 0.2);
        canvas.part(Shape.circle(10.5, 20, 3.2), Palette.red, 3, 0.5);
    }
}
