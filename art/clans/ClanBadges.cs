using Vardeen.Art.Core;
using Vardeen.Art.Interface;

namespace Vardeen.Art.Clans;

/// <summary>What a clan has achieved: medals of four metals. Their lower right stays plain, since a count is written there.</summary>
public static class ClanBadges
{
    private const int SIDE = 18 * Gallery.SCALE;

    /// <summary>What a server adds to the number of a badge to tell it from other pictures.</summary>
    private const int FIRST = 9500;

    private static readonly (Ramp ribbon, Ramp metal, Shape medal, Action<Canvas> sign)[] badges =
    [
        (Palette.leaf, Palette.roof, Shape.circle(18, 22, 12), Symbols.sword),
        (Palette.water, Palette.stone, Shape.star(18, 22, 14, 10.5, 8), Symbols.skull),
        (Palette.red, Palette.brass, Shape.polygon(18, 7.5, 30, 14, 30, 27, 18, 35, 6, 27, 6, 14), Symbols.laurel),
        (Palette.purple, Palette.jade, Shape.star(18, 22, 14.5, 11, 5), Symbols.heart),
    ];

    public static void serve(string folder)
    {
        for (var i = 0; i < badges.Length; i++)
        {
            Gallery.write(Path.Combine(folder, $"{FIRST + i}.png"), Png.encode(draw(i)));
        }
    }

    private static Canvas draw(int number)
    {
        (var ribbon, var metal, var medal, var sign) = badges[number];
        var canvas = new Canvas(SIDE, SIDE);
        canvas.layer(front =>
        {
            front.body(Shape.polygon(5, 1, 14, 1, 21, 14, 13, 16), ribbon, 3);
            front.body(Shape.polygon(31, 1, 22, 1, 15, 14, 23, 16), ribbon, 3, 0.4);
        }, Palette.PLUM);
        canvas.layer(front =>
        {
            front.body(medal.grow(-1), metal, 4, 0.6);
            front.fill(medal.grow(-3.4).minus(medal.grow(-4.6)), metal[1]);
        }, Palette.PLUM);
        Symbols.stamp(canvas, sign, 10.5, 14.5, 15);
        canvas.settle();
        return canvas;
    }
}
