/*
 * Registers fifty numbered plates with the gallery and then hands over to GreatTitles for the
 * rest. A level is split into a tier, which picks the colour and the ornaments, and a step inside
 * the tier, which sets the number of stars. The plate is painted from back to front, with tails
 * and wings first, then band, crown, medal and number, so that later layers hide the inner ends of
 * earlier ones.
 */
using System.Globalization;
using Vardeen.Art.Core;

namespace Vardeen.Art.Honours;

/// <summary>
/// Ribbons over the names of honoured players, with the title's level on a medal. Ten levels share a colour;
/// higher ones add wings and a crown. The upper half is <see cref="GreatTitles"/>.
/// </summary>
public static class TitlePlates
{
    private const int LEVELS = 50;

    private static readonly Ramp[] colours = [Palette.stone, Palette.leaf, Palette.jade, Palette.water, Palette.purple];

    public static void add(Gallery gallery)
    {
        for (var level = 1; level <= LEVELS; level++)
        {
            // The loop variable is shared by the whole loop, so a callback run afterwards would
            // see 51, whose tier of 5 lies outside the colours.
            var shown = level;
            gallery.add($"DanhHieu/DH{level:00}", 100, 32, canvas => plate(canvas, shown));
        }

        GreatTitles.add(gallery);
    }

    private static void plate(Canvas canvas, int level)
    {
        // Level 10 gives tier 0 and step 9, level 11 gives tier 1 and step 0.
        int tier = (level - 1) / 10, step = (level - 1) % 10;
        var ramp = colours[tier];
        var middle = canvas.width / 2.0;
        foreach (var side in new[] { -1.0, 1.0 })
        {
            // Measures outward from the middle, so one set of points serves both sides.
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
            // Steps 0 to 2 get one pair of stars and step 9 gets four; the outermost centres then
            // lie 66 from the middle, inside the band's half width of 74.
            for (var i = 0; i <= step / 3; i++)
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
        number(canvas, level, 35, 3, ramp[0]);
    }

    /// <summary>The level, in the middle of the plate at the given height.</summary>
    public static void number(Canvas canvas, int level, int y, int times, uint outline)
    {
        var text = level.ToString(CultureInfo.InvariantCulture);
        // The extra pixel on each side leaves room for the outline, which is added after
        // enlarging.
        var small = new Canvas(Letters.width(text) + 2, Letters.HEIGHT + 2);
        Letters.draw(small, 1, 1, text, Palette.WHITE);
        var large = small.enlarged(times);
        large.outline(outline, true);
        // The given height is the centre of the number, not its top.
        canvas.draw(large, (canvas.width - large.width) / 2, y - large.height / 2);
    }
}
