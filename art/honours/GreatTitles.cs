/*
 * Registers a picture with the gallery for each title from 51 to 100, painted by a callback on a
 * small canvas that is then doubled. The level gives a style, shared by ten levels, and a step
 * within those ten. Wings, ribbon, gems, dragons, crown, medal and number follow in that order,
 * later over earlier. Left and right come from the same offsets, mirrored about the middle by a
 * side of -1 or 1.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Honours;

/// <summary>
/// The plates of the highest titles. The game enlarges them by one and a half, so they are drawn in pixels of two.
/// Every ten levels add to the splendour of the last: wider wings, a higher crown, dragons, gold and white gold.
/// </summary>
public static class GreatTitles
{
    private const int FIRST = 51, LAST = 100, WIDTH = 84, HEIGHT = 28;
    private const double MIDDLE = WIDTH / 2.0, MEDAL = 17.5;

    /// <summary>
    /// Must stand above styles, as must whiteGold: static fields are set in the order they are
    /// written, and styles would otherwise take up a null ramp.
    /// </summary>
    private static readonly Ramp gold = new(Palette.PLUM, Palette.brass[1], Palette.brass[2], Palette.brass[3], Palette.brass[4]);
    private static readonly Ramp whiteGold = new(Palette.RIM_COPPER, 0xC4A06C, 0xE6CD97, Palette.CREAM, Palette.WHITE);

    private sealed record Style(Ramp ribbon, Ramp gem, Ramp metal, double span, bool isCrownHigh, bool hasDragons);

    /// <summary>
    /// Indexed by tens: levels 51 to 60 take the first entry, 91 to 100 the fifth. Raising LAST
    /// above 100 calls for another entry.
    /// </summary>
    private static readonly Style[] styles =
    [
        new(Palette.lotus, Palette.jade, gold, 22, isCrownHigh: false, hasDragons: false),
        new(Palette.red, Palette.water, gold, 29, isCrownHigh: false, hasDragons: false),
        new(Palette.purple, Palette.red, gold, 33, isCrownHigh: true, hasDragons: false),
        new(Palette.water, Palette.red, gold, 30, isCrownHigh: true, hasDragons: true),
        new(gold, Palette.red, whiteGold, 30, isCrownHigh: true, hasDragons: true),
    ];

    /// <summary>
    /// Rows must be equally long, since the canvas takes its width from the first. At 18 by 18,
    /// placed at y 9, the head fills rows 9 to 26 of 28.
    /// </summary>
    private static readonly string[] dragon =
    [
        "........oo.....ooo",
        ".......olo...oollo",
        "......olo..oolloo.",
        "..oo..ollooollorro",
        ".ollo.olllllloorro",
        "olllloolllllggorro",
        "olglllolwwglggrorr",
        "ogolllgleeggggrrro",
        "ogggllgggggggggrrr",
        ".oggggggggggggddrr",
        ".owoowooogggggddro",
        "..o..o..owogggddrr",
        "........oroggddrro",
        "..oo.oworooggddro.",
        ".ogoowogggggddro..",
        ".oggggggggddddo...",
        "..oddddddddooo....",
        "...oooooooo.......",
    ];

    public static void add(Gallery gallery)
    {
        for (var level = FIRST; level <= LAST; level++)
        {
            // A copy for the callback, because a for loop has one variable for all its turns. A
            // callback run after the loop would find 101 in level and ask for styles[5], which
            // does not exist.
            var shown = level;
            gallery.add($"DanhHieu/DH{level:00}", WIDTH, HEIGHT, canvas =>
            {
                var small = new Canvas(WIDTH, HEIGHT);
                plate(small, shown);
                canvas.draw(small.enlarged(2), 0, 0);
            });
        }
    }

    private static void plate(Canvas canvas, int level)
    {
        var style = styles[(level - FIRST) / 10];
        var step = (level - FIRST) % 10;
        foreach (var side in new[] { -1, 1 })
        {
            wing(canvas, side, style);
            // The tails reach x 3 to 17 and 67 to 81, ground that the dragon heads take up, so a
            // plate has one or the other.
            if (!style.hasDragons)
            {
                canvas.layer(tail => tail.body(Shape.polygon(at(side, 25), 17, at(side, 39), 17, at(side, 35.5), 21, at(side, 39), 25, at(side, 25), 25), style.ribbon, 3, -0.8), Palette.PLUM);
            }
        }

        canvas.layer(band =>
        {
            band.body(Shape.box(MIDDLE - 29, 13, 58, 9, 1), style.ribbon, 3, 0.2);
            band.fill(Shape.box(MIDDLE - 29, 14, 58, 1).and(Shape.box(MIDDLE - 29, 20, 58, 1)), style.metal[3]);
        }, Palette.PLUM);
        foreach (var side in new[] { -1, 1 })
        {
            // Two gems a side for steps 0 to 3, three from 4, four from 8. The fourth sits 26.1
            // from the middle, within the ribbon's 29.
            for (var i = 0; i < 2 + step / 4; i++)
            {
                gem(canvas, at(side, 12 + i * 4.7), style.gem);
            }
        }

        if (style.hasDragons)
        {
            var head = new Canvas(dragon[0].Length, dragon.Length);
            head.pattern(0, 0, dragon, ('o', Palette.PLUM), ('d', style.metal[1]), ('g', style.metal[2]), ('l', style.metal[3]), ('w', Palette.WHITE), ('r', Palette.red[2]), ('e', Palette.red[1]));
            canvas.draw(head, 0, 9);
            canvas.draw(head.mirrored(), WIDTH - head.width, 9);
        }

        canvas.layer(crown =>
        {
            crown.body(style.isCrownHigh
                ? Shape.polygon(MIDDLE - 8, 11, MIDDLE - 10, 2, MIDDLE - 5.5, 6, MIDDLE - 4, 1, MIDDLE - 1.6, 4, MIDDLE, 0, MIDDLE + 1.6, 4, MIDDLE + 4, 1, MIDDLE + 5.5, 6, MIDDLE + 10, 2, MIDDLE + 8, 11)
                : Shape.polygon(MIDDLE - 6, 11, MIDDLE - 7, 4, MIDDLE - 3.5, 7, MIDDLE, 3, MIDDLE + 3.5, 7, MIDDLE + 7, 4, MIDDLE + 6, 11), style.metal, 2, 0.5);
            crown.fill(Shape.box(MIDDLE - 1, 6, 2, 2), style.gem[2]);
        }, Palette.PLUM);
        // Comes after the crown, whose foot at y 11 it covers, as the medal's top lies at 8.5.
        canvas.layer(medal =>
        {
            medal.body(Shape.circle(MIDDLE, MEDAL, 9), style.metal, 2, 0.4);
            medal.fill(Shape.circle(MIDDLE, MEDAL, 7.4), style.ribbon[0]);
            medal.body(Shape.circle(MIDDLE, MEDAL, 6.8), style.hasDragons ? style.gem : style.ribbon, 6, -0.9);
        }, Palette.PLUM);
        TitlePlates.number(canvas, level, (int)MEDAL, 1, Palette.PLUM);
    }

    private static double at(int side, double x) => MIDDLE + side * x;

    /// <summary>Feathers one over the other, the longest above, their tips turned up.</summary>
    private static void wing(Canvas canvas, int side, Style style)
    {
        for (var i = 3; i >= 0; i--)
        {
            double far = style.span * (1 - i * 0.1), tip = 1.6 + i * 3.3;
            canvas.layer(front => front.body(Shape.curve(3.4, 1.4, at(side, 4), 11 + i, at(side, far * 0.5), tip + 4.4, at(side, far * 0.85), tip + 2.6, at(side, far), tip), style.metal, 2, 0.4), Palette.PLUM);
        }
    }

    /// <summary>
    /// Colours count back from the light end, so ramps of different lengths work, down to four
    /// entries. Rows 15 to 19 just fit between the ribbon's lines at 14 and 20. Math.Round takes
    /// halves to the even number: 51.5 gives 52.
    /// </summary>
    private static void gem(Canvas canvas, double x, Ramp ramp) => canvas.pattern((int)Math.Round(x - 2.5), 15, ["..o..", ".olo.", "olmdo", ".odo.", "..o.."],
        ('o', Palette.PLUM), ('l', ramp[ramp.count - 1]), ('m', ramp[ramp.count - 3]), ('d', ramp[ramp.count - 4]));
}
