using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;
using static Vardeen.Art.Goods.SkillPlate;

namespace Vardeen.Art.Goods;

/// <summary>The painter's beasts on his own paper, each with the red seal of its painter.</summary>
public static class PainterSkills
{
    public static readonly Skill[] all =
    [
        new(0, "Lang họa", paper, c => portrait(c, "wolf", false, 146, 68)),
        new(1, "Ma lang", paper, c => portrait(c, "direwolf", true, 136, 62)),
        new(2, "Hổ họa", paper, c => portrait(c, "tiger", false, 154, 70)),
        new(3, "Ưng họa", paper, c => portrait(c, "eagle", false, 136, 72)),
        new(4, "Xà họa", paper, c => portrait(c, "serpent", false, 122, 82)),
        new(5, "Hùng họa", paper, c => portrait(c, "bear", false, 148, 72)),
        new(6, "Quy họa", paper, c => portrait(c, "tortoise", false, 96, 100, 0.23)),
        new(7, "Kỳ lân họa", paper, c => portrait(c, "qilin", false, 142, 62)),
        new(8, "Lộc họa", paper, c => portrait(c, "stag", false, 148, 58, 0.4)),
        new(13, "Hộ thể", paper, c => shield(c, Dyes.ink, Palette.sand, front =>
            front.fill(Shape.curve(3.4, 1.4, 14, 14, 20, 12, 26, 15, 20, 20, 14, 25, 21, 27, 27, 24), Palette.PLUM))),
        new(14, "Họa ý", paper, c =>
        {
            ink(c, at => (4 + 30 * at, 31 + 4 * Math.Sin(at * 7)), 9);
            weapon(c, 4, 0, 20, 15, 222, 0.72, 40);
        }),
        new(17, "Phượng họa", paper, c => portrait(c, "phoenix", false, 132, 66)),
        new(18, "Kim ngư", paper, c =>
        {
            ink(c, at => (4 + 32 * at, 33 + 3 * Math.Sin(at * 8)), 5);
            at(c, 20, 18, 36, 36, piece => QuestItems.all[15].draw(piece), -12);
        }),
        new(19, "Long họa", paper, c => portrait(c, "dragon", false, 138, 62, 0.38)),
        new(20, "Vạn thú đồ", paper, scroll),
        new(21, "Tam thú hợp thể", sun, c => portrait(c, "chimera", true, 140, 62, 0.44)),
        new(22, "Thần long điểm nhãn", sun, c =>
        {
            portrait(c, "dragon", true, 144, 62, 0.44);
            c.glint(20, 17, 7);
        }),
    ];

    private static void ink(Canvas canvas, Func<double, (double x, double y)> path, double thick)
    {
        canvas.fill(Strokes.band(path, at => thick * (0.5 + 0.5 * Math.Sin(at * 3))), Palette.PLUM);
        canvas.fill(Strokes.band(path, _ => thick * 0.2, 0.3), Palette.purple[1]);
    }

    private static void portrait(Canvas canvas, string name, bool strikes, double x, double y, double size = 0.46)
    {
        ink(canvas, at => (2 + 37 * at, 36 - 5 * at + 2 * Math.Sin(at * 9)), 6);
        Action<Canvas, bool> draw = InkBeasts.all.First(beast => beast.name == name).draw;
        var beast = new Canvas(40, 40);
        draw(beast.view(20 - x * size, 20 - y * size, size), strikes);
        // On paper the pale edges of the washes would stand out more than the beast.
        canvas.draw(beast.recoloured(pixel => (pixel & 0xFFFFFF) == Palette.purple[3] ? 0xFF000000 | Palette.PLUM : pixel), 0, 0);
        canvas.fill(Shape.box(4, 4, 7, 7, 1), Palette.red[2]);
        canvas.fill(Shape.box(6, 5.4, 1.2, 4.2).and(Shape.box(8, 5.4, 1.2, 4.2)), Palette.CREAM);
    }

    private static void scroll(Canvas canvas)
    {
        canvas.part(Shape.box(4, 9, 32, 22), Palette.sand, 3, 1);
        canvas.fill(Shape.polygon(8, 27, 14, 16, 18, 22, 24, 13, 33, 27), Dyes.ink[3]);
        canvas.fill(Shape.polygon(24, 13, 27.4, 18, 24, 17, 21.6, 17.4), Palette.WHITE);
        canvas.fill(Shape.circle(12, 13, 2.4), Palette.red[2]);
        canvas.fill(Shape.stroke(1.4, 1, 26, 11, 28, 9.6, 30, 11).and(Shape.stroke(1.2, 1, 18, 12, 19.6, 11, 21, 12)), Palette.PLUM);
        foreach (var x in new[] { 1.6, 32.4 })
        {
            canvas.part(Shape.box(x, 4, 6, 32, 3), Palette.red, 3, 0.2);
            canvas.part(Shape.box(x + 0.6, 2.6, 4.8, 4, 1).and(Shape.box(x + 0.6, 33.4, 4.8, 4, 1)), gold, 2, 0.4);
        }
    }
}
