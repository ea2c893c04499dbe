/*
 * Draws the icons of the painter's skills, each a function that paints on a canvas laid over one
 * of the grounds of `SkillPlate`. Most beasts go through `painted`, which adds disc and seal round
 * a head from `InkHeads`; the rest combine `ink`, `weapon` and other helpers or, like `scroll`,
 * paint the whole picture. What is painted later covers what came before.
 */
using Vardeen.Art.Core;
using Vardeen.Art.Effects;
using Vardeen.Art.People;
using static Vardeen.Art.Goods.SkillPlate;

namespace Vardeen.Art.Goods;

/// <summary>The painter's beasts on his own paper, each before a disc of its own colour.</summary>
public static class PainterSkills
{
    /// <summary>
    /// The first value is the skill's own number, not its place: after 8 comes 13, so `all[9]` is
    /// skill 13. Look a skill up by its number.
    /// </summary>
    public static readonly Skill[] all =
    [
        new(0, "Lang họa", paper, c => painted(c, blue, InkHeads.wolf)),
        new(1, "Ma lang", paper, c => painted(c, scarlet, InkHeads.direWolf)),
        new(2, "Hổ họa", paper, c => painted(c, amber, InkHeads.tiger)),
        new(3, "Ưng họa", paper, c => painted(c, blue, InkHeads.eagle)),
        new(4, "Xà họa", paper, c => painted(c, green, InkHeads.serpent)),
        new(5, "Hùng họa", paper, c => painted(c, green, InkHeads.bear)),
        new(6, "Quy họa", paper, c => painted(c, blue, InkHeads.tortoise)),
        new(7, "Kỳ lân họa", paper, c => painted(c, amber, InkHeads.qilin)),
        new(8, "Lộc họa", paper, c => painted(c, scarlet, InkHeads.stag)),
        new(13, "Hộ thể", paper, c => shield(c, Dyes.ink, Palette.sand, front =>
            front.fill(Shape.curve(3.4, 1.4, 14, 14, 20, 12, 26, 15, 20, 20, 14, 25, 21, 27, 27, 24), Palette.PLUM))),
        new(14, "Họa ý", paper, c =>
        {
            // The stroke of ink comes first so that the weapon lies across it.
            ink(c, at => (4 + 30 * at, 31 + 4 * Math.Sin(at * 7)), 9);
            weapon(c, 4, 0, 20, 15, 222, 0.72, 40);
        }),
        new(17, "Phượng họa", paper, c => painted(c, scarlet, InkHeads.phoenix)),
        new(18, "Kim ngư", paper, c =>
        {
            ink(c, at => (4 + 32 * at, 33 + 3 * Math.Sin(at * 8)), 5);
            // Borrows the picture at place 15 of the quest items, so reordering that table changes
            // this icon.
            at(c, 20, 18, 36, 36, piece => QuestItems.all[15].draw(piece), -12);
        }),
        new(19, "Long họa", paper, c => painted(c, amber, InkHeads.dragon)),
        new(20, "Vạn thú đồ", paper, scroll),
        new(21, "Tam thú hợp thể", sun, c => painted(c, scarlet, InkHeads.chimera)),
        new(22, "Thần long điểm nhãn", dusk, c =>
        {
            // The light comes last, to stand on top of eye and weapon. `glint` moves it to the
            // middle of its pixel, at 17.5 and 23.5.
            InkHeads.dragonEye(c);
            weapon(c, 4, 0, 23, 17, 222, 0.62, 40);
            c.glint(17, 23, 7);
        }),
    ];

    private const uint scarlet = 0xE69468, amber = 0xF0C24F, blue = 0x9CCFE2, green = 0xA5AE66;

    /// <summary>
    /// The thickness swells like a brush under pressure: a stroke of 9 starts at 4.5, is fullest
    /// just past the middle and ends near 5.1. The second band, a fifth as thick, lies on top as a
    /// lighter streak.
    /// </summary>
    private static void ink(Canvas canvas, Func<double, (double x, double y)> path, double thick)
    {
        canvas.fill(Strokes.band(path, at => thick * (0.5 + 0.5 * Math.Sin(at * 3))), Palette.PLUM);
        canvas.fill(Strokes.band(path, _ => thick * 0.2, 0.3), Palette.purple[1]);
    }

    /// <summary>A beast in ink before a disc of colour, with the painter's seal below.</summary>
    private static void painted(Canvas canvas, uint disc, Action<Canvas> beast)
    {
        // The larger disc shows round the smaller one as a rim 2.5 wide.
        canvas.fill(Shape.circle(20, 17, 14.5), disc, 0.85);
        canvas.fill(Shape.circle(20, 17, 12), disc);
        beast(canvas);
        // The seal follows the beast so that no ink can cover it.
        canvas.fill(Shape.box(31, 30, 6, 6), Palette.red[1]);
        canvas.fill(Shape.box(32, 31, 4, 1).and(Shape.box(32, 34, 4, 1)).and(Shape.box(33.5, 31, 1, 4)), Palette.CREAM);
    }

    private static void scroll(Canvas canvas)
    {
        canvas.part(Shape.box(4, 9, 32, 22), Palette.sand, 3, 1);
        canvas.fill(Shape.polygon(8, 27, 14, 16, 18, 22, 24, 13, 33, 27), Dyes.ink[3]);
        // Shares the peak at 24, 13 with the mountain, so the two must be moved together.
        canvas.fill(Shape.polygon(24, 13, 27.4, 18, 24, 17, 21.6, 17.4), Palette.WHITE);
        canvas.fill(Shape.circle(12, 13, 2.4), Palette.red[2]);
        canvas.fill(Shape.stroke(1.4, 1, 26, 11, 28, 9.6, 30, 11).and(Shape.stroke(1.2, 1, 18, 12, 19.6, 11, 21, 12)), Palette.PLUM);
        // The rollers come last and hide the ends of the paper, which runs from 4 to 36 while they
        // reach in to 7.6 and 32.4.
        foreach (var x in new[] { 1.6, 32.4 })
        {
            canvas.part(Shape.box(x, 4, 6, 32, 3), Palette.red, 3, 0.2);
            canvas.part(Shape.box(x + 0.6, 2.6, 4.8, 4, 1).and(Shape.box(x + 0.6, 33.4, 4.8, 4, 1)), gold, 2, 0.4);
        }
    }
}
