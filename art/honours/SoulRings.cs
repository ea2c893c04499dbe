using Vardeen.Art.Core;

namespace Vardeen.Art.Honours;

/// <summary>
/// Rings of runes that turn under a player's feet, one for each level. The game shows them at half their pixels,
/// so they are drawn at that size and enlarged. Ten levels share a colour and a star; each of them adds a rune.
/// </summary>
public static class SoulRings
{
    private const int LEVELS = 100, SIZE = 96;

    private static readonly Ramp[] colours =
    [
        Palette.stone, Palette.jade, Palette.water, Palette.purple, Palette.lotus, Palette.red, Palette.fire, Palette.brass, Palette.air, Palette.fire,
    ];

    public static void add(Gallery gallery)
    {
        for (var level = 1; level <= LEVELS; level++)
        {
            var shown = level;
            gallery.add("HonHoan/" + level, SIZE, SIZE, canvas => canvas.draw(ring(shown).enlarged(2), 0, 0));
        }
    }

    private static Canvas ring(int level)
    {
        const double middle = SIZE / 2.0;
        int tier = (level - 1) / 10, step = (level - 1) % 10;
        var ramp = colours[tier];
        uint dark = ramp[1], plain = ramp[ramp.count - 3], bright = ramp[ramp.count - 2];
        var canvas = new Canvas(SIZE, SIZE);
        canvas.fill(Shape.circle(middle, middle, 46), plain, 0.22);
        canvas.fill(Shape.circle(middle, middle, 30), plain, 0.2);
        canvas.fill(Shape.ring(middle, middle, 44, 4.6), dark, 0.7);
        canvas.fill(Shape.ring(middle, middle, 44, 2.4), bright);
        canvas.fill(Shape.ring(middle, middle, 31, 1.6), plain);

        var rays = 3 + tier / 2;
        var figure = Shape.star(middle, middle, 30, 30 * Math.Cos(Math.PI / rays), rays);
        canvas.fill(outlineOf(figure, 2), bright);
        canvas.fill(outlineOf(figure.turn(180.0 / rays, middle, middle), 2), tier % 2 == 0 ? plain : bright);
        canvas.fill(Shape.circle(middle, middle, 6 + tier * 0.6), dark, 0.8);
        canvas.fill(Shape.star(middle, middle, 7 + tier * 0.7, 3, 4 + tier / 3), ramp[ramp.count - 1]);

        var runes = 4 + step;
        for (var i = 0; i < runes; i++)
        {
            var rune = (i % 3) switch
            {
                0 => Shape.polygon(middle, 6.5, middle + 3, 10.5, middle, 14.5, middle - 3, 10.5),
                1 => Shape.box(middle - 3, 8, 6, 1.6).and(Shape.box(middle - 0.8, 8, 1.6, 6)),
                _ => Shape.ring(middle, 10.5, 2.6, 1.5),
            };
            canvas.fill(rune.turn(360.0 * i / runes, middle, middle), bright);
        }

        for (var i = 0; tier >= 5 && i < rays * 2; i++)
        {
            canvas.fill(Shape.circle(middle, 4, 3).turn(180.0 * i / rays, middle, middle), ramp[ramp.count - 1]);
        }

        return canvas;
    }

    private static Shape outlineOf(Shape shape, double thickness) => shape.minus(shape.grow(-thickness));
}
