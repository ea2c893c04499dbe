using System.Globalization;
using Vardeen.Art.Core;

namespace Vardeen.Art.Honours;

/// <summary>
/// Ribbons over the names of honoured players, with the title's level on a medal. Ten levels share a colour;
/// higher ones add wings and a crown.
/// </summary>
public static class TitlePlates
{
    // The game enlarges the plates of the upper half by one and a half, so those are drawn in pixels of two.
    private const int LEVELS = 100, PLAIN = 50;

    private static readonly Ramp[] colours =
    [
        Palette.stone, Palette.leaf, Palette.jade, Palette.water, Palette.purple, Palette.lotus, Palette.red, Palette.purple, Palette.water, Palette.red,
    ];

    public static void add(Gallery gallery)
    {
        for (var level = 1; level <= LEVELS; level++)
        {
            var shown = level;
            var path = $"DanhHieu/DH{level:00}";
            if (level <= PLAIN)
            {
                gallery.add(path, 100, 32, canvas => plate(canvas, shown, 1, 3));
            }
            else
            {
                gallery.add(path, 70, 24, canvas =>
                {
                    var small = new Canvas(70, 24);
                    plate(small, shown, 0.36, 1);
                    canvas.draw(small.enlarged(2), 0, 0);
                });
            }
        }
    }

    private static void plate(Canvas canvas, int level, double scale, int textScale)
    {
        int tier = (level - 1) / 10, step = (level - 1) % 10;
        var ramp = colours[tier];
        var middle = canvas.width / 2.0 / scale;
        canvas.view(0, 0, scale);
        foreach (var side in new[] { -1.0, 1.0 })
        {
            double at(double x) => middle + side * x;
            canvas.layer(tail => tail.body(Shape.polygon(at(56), 28, at(96), 28, at(86), 40, at(96), 52, at(56), 52), ramp, 5, -0.8), Palette.PLUM);
            if (tier >= 2)
            {
                canvas.layer(wing =>
                {
                    for (var i = 0; i < 3; i++)
                    {
                        wing.body(Shape.curve(9, 3, at(14), 32, at(26 + i * 8), 20 + i * 2, at(34 + i * 12), 4 + i * 6), Palette.brass, 4, 0.2);
                    }
                }, Palette.PLUM);
            }
        }

        canvas.layer(band =>
        {
            band.body(Shape.box(middle - 74, 22, 148, 24, 2), ramp, 5, 0.2);
            band.fill(Shape.box(middle - 72, 25, 144, 2).and(Shape.box(middle - 72, 41, 144, 2)), Palette.brass[3]);
            for (var i = 0; scale == 1 && i <= step / 3; i++)
            {
                band.fill(Shape.star(middle - 33 - i * 11, 34, 5, 2.6, 4).and(Shape.star(middle + 33 + i * 11, 34, 5, 2.6, 4)), Palette.RIM_PALE);
            }
        }, Palette.PLUM);
        if (tier >= 4)
        {
            canvas.layer(crown => crown.body(Shape.polygon(middle - 17, 18, middle - 20, 2, middle - 9, 9, middle, 0, middle + 9, 9, middle + 20, 2, middle + 17, 18),
                Palette.brass, 4, 0.4), Palette.PLUM);
        }

        canvas.layer(medal =>
        {
            medal.body(Shape.circle(middle, 35, 25), Palette.brass, 5, 0.2);
            medal.fill(Shape.circle(middle, 35, 20), ramp[0]);
            medal.body(Shape.circle(middle, 35, 18.5), ramp, 14, -0.9);
        }, Palette.PLUM);
        canvas.view(0, 0, 1);

        var text = level.ToString(CultureInfo.InvariantCulture);
        var number = new Canvas(Letters.width(text) + 2, Letters.HEIGHT + 2);
        Letters.draw(number, 1, 1, text, Palette.WHITE);
        var large = number.enlarged(textScale);
        large.outline(ramp[0], true);
        canvas.draw(large, (canvas.width - large.width) / 2, (int)(35 * scale) - large.height / 2);
    }
}
