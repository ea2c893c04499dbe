using Vardeen.Art.Core;
using Vardeen.Art.Interface;

namespace Vardeen.Art.Clans;

/// <summary>Crests of clans, which only a server has: a shield with a sign, in three frames of a passing gleam.</summary>
public static class ClanCrests
{
    private const int SIDE = 18 * Gallery.SCALE, FRAMES = 3;

    /// <summary>What a server adds to the number of a crest to tell it from other pictures.</summary>
    private const int FIRST = 7000;

    private static readonly (Ramp shield, Action<Canvas> sign)[] crests =
    [
        (Palette.red, Symbols.swords),
        (Palette.water, sun),
        (Palette.jade, Symbols.scroll),
        (Palette.purple, Symbols.lotus),
    ];

    public static void serve(string folder)
    {
        for (int i = 0; i < crests.Length; i++)
        {
            (Ramp shield, Action<Canvas> sign) = crests[i];
            Canvas[] frames = [.. Enumerable.Range(0, FRAMES).Select(frame => draw(shield, sign, frame))];
            Gallery.write(Path.Combine(folder, $"{FIRST + i}.png"), Png.encode(Canvas.strip(frames)));
        }
    }

    private static Canvas draw(Ramp ramp, Action<Canvas> sign, int frame)
    {
        var canvas = new Canvas(SIDE, SIDE);
        Shape shield = Shape.polygon(4, 3, 18, 6, 32, 3, 31, 21, 18, 33, 5, 21);
        canvas.body(shield, Palette.brass, 4);
        canvas.body(shield.grow(-3), ramp, 5);
        Symbols.stamp(canvas, sign, 9, 7, 18);
        double x = 8 + frame * 9;
        canvas.glaze(Shape.polygon(x, 0, x + 4, 0, x - 4, 36, x - 8, 36).within(shield), Palette.WHITE, 0.35);
        canvas.outline(Palette.PLUM);
        canvas.settle();
        return canvas;
    }

    private static void sun(Canvas canvas) => canvas.body(Shape.star(16, 16, 15, 8, 8), Palette.brass, 5, 0.5);
}
