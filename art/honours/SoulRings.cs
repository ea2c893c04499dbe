using Vardeen.Art.Core;

namespace Vardeen.Art.Honours;

/// <summary>
/// Wreaths of light that turn under a player's feet, one for each level. The game shows them at half their pixels and
/// turns them without softening, so they are drawn at that size in bold forms, and enlarged. Ten levels share colour and
/// form; each of them adds to its wreath.
/// </summary>
public static class SoulRings
{
    private const int LEVELS = 100, SIZE = 96;
    private const double MIDDLE = SIZE / 2.0;

    private static readonly Ramp silver = new(Palette.stone[1], Palette.stone[2], Palette.stone[3], Palette.stone[4], Palette.WHITE);
    private static readonly Ramp jade = new(Palette.jade[1], Palette.jade[2], Palette.jade[3], Palette.jade[4], Palette.WHITE);
    private static readonly Ramp azure = new(Palette.water[1], Palette.water[2], Palette.water[3], Palette.water[4], Palette.WHITE);
    private static readonly Ramp violet = new(Palette.purple[1], Palette.purple[2], Palette.purple[3], Palette.lotus[3], Palette.WHITE);
    private static readonly Ramp rose = new(Palette.lotus[1], Palette.lotus[2], Palette.lotus[3], Palette.CREAM, Palette.WHITE);
    private static readonly Ramp ruby = new(Palette.red[1], Palette.red[2], Palette.red[3], Palette.red[4], Palette.CREAM);
    private static readonly Ramp amber = new(Palette.fire[1], Palette.fire[2], Palette.fire[3], Palette.fire[4], Palette.CREAM);
    private static readonly Ramp gold = new(Palette.brass[1], Palette.brass[2], Palette.brass[3], Palette.brass[4], Palette.WHITE);
    private static readonly Ramp pearl = new(Palette.SKY_DUSK, Palette.air[3], Palette.air[5], Palette.CREAM, Palette.WHITE);

    // Forms stand on the origin and point up, away from the middle of the ring.
    private static readonly Shape petal = Shape.blob(0, 2, -6, -1, -7.5, -7, -3.4, -12.6, 0, -16.5, 3.4, -12.6, 7.5, -7, 6, -1);
    private static readonly Shape leaf = Shape.blob(-4, 1, -6, -8, 5, -15, 6, -5, 2, 1);
    private static readonly Shape cloud = Shape.circle(-5, -4, 4.4).and(Shape.circle(5, -4, 4.4)).and(Shape.circle(0, -9, 5.4)).and(Shape.box(-5, -6, 10, 6));
    private static readonly Shape ray = Shape.polygon(-6.5, 1, 0, -16, 6.5, 1);
    private static readonly Shape flame = Shape.blob(-6, 0, -6, -7, -1, -10, 2, -16, 6, -8, 5, 0);
    private static readonly Shape wing = Shape.blob(4, -8, 2, -14, -5, -18, -10, -18, -6, -13, -4, -7);
    private static readonly Shape bird = Shape.stroke(5, 4.4, -4, -8, 4, -8).and(Shape.stroke(3.4, 1.4, 4, -8, 14, -8)).and(Shape.polygon(-4, -8, -12, -11.5, -9.5, -8, -12, -4.5))
        .and(wing).and(wing.turn(180, 0, -8).mirror(0)).scale(0.86);

    /// <summary>The outer wreath of each ten levels, and from the sixth ten on a second one inside it.</summary>
    private static readonly (Ramp ramp, Shape form, Ramp innerRamp, Shape? inner)[] tiers =
    [
        (silver, petal, silver, null), (jade, leaf, jade, null), (azure, cloud, azure, null), (violet, petal, violet, null), (rose, bird, rose, null),
        (ruby, ray, gold, petal), (amber, flame, ruby, petal), (gold, bird, amber, ray), (pearl, cloud, gold, petal), (gold, petal, ruby, petal),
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
        int tier = (level - 1) / 10, step = (level - 1) % 10;
        var (ramp, form, innerRamp, inner) = tiers[tier];
        var hasDragon = tier == tiers.Length - 1;
        var canvas = new Canvas(SIZE, SIZE);
        light(canvas, hasDragon ? innerRamp : ramp);
        if (hasDragon)
        {
            band(canvas, 29, 5, ramp);
            wreath(canvas, form.scale(0.72), 8 + step / 2, 14, innerRamp);
            pearls(canvas, step, 8 + step / 2, 26, innerRamp);
            Dragon.draw(canvas, ramp, innerRamp);
        }
        else
        {
            var count = (form == bird ? 5 : 8) + step / 2;
            band(canvas, 31, 6, ramp);
            if (inner != null)
            {
                wreath(canvas, inner.scale(0.72), 12 + step / 2, 17, innerRamp);
            }

            wreath(canvas, form, count, 31, ramp);
            pearls(canvas, step, count, form == bird ? 39 : 43, ramp);
        }

        enamel(canvas, Shape.star(MIDDLE, MIDDLE, 13, 6, 8), inner == null ? ramp : innerRamp);
        return canvas;
    }

    /// <summary>The soft glow on which everything lies: strongest under the wreath, clear towards both sides.</summary>
    private static void light(Canvas canvas, Ramp ramp)
    {
        for (var y = 0; y < SIZE; y++)
        {
            for (var x = 0; x < SIZE; x++)
            {
                var far = Math.Sqrt((x + 0.5 - MIDDLE) * (x + 0.5 - MIDDLE) + (y + 0.5 - MIDDLE) * (y + 0.5 - MIDDLE)) / MIDDLE;
                canvas.dot(x, y, ramp[1], far > 0.72 ? 0.6 * Math.Max(0, 1 - far) / 0.28 : 0.25 + 0.35 * far / 0.72);
            }
        }
    }

    private static void band(Canvas canvas, double radius, double thickness, Ramp ramp)
    {
        canvas.fill(Shape.ring(MIDDLE, MIDDLE, radius, thickness), ramp[0]);
        canvas.fill(Shape.ring(MIDDLE, MIDDLE, radius, thickness - 2.4), ramp[2]);
    }

    /// <summary>Every other level has one form more in its wreath, and the one after it pearls between them.</summary>
    private static void pearls(Canvas canvas, int step, int count, double radius, Ramp ramp)
    {
        if (step % 2 == 1)
        {
            wreath(canvas, Shape.circle(0, 0, 2.8).turn(180.0 / count, 0, radius), count, radius, ramp);
        }
    }

    private static void wreath(Canvas canvas, Shape form, int count, double radius, Ramp ramp)
    {
        for (var i = 0; i < count; i++)
        {
            enamel(canvas, form.move(MIDDLE, MIDDLE - radius).turn(360.0 * i / count, MIDDLE, MIDDLE), ramp);
        }
    }

    /// <summary>Shades that follow the rim and not the light, which would turn with the ring.</summary>
    private static void enamel(Canvas canvas, Shape shape, Ramp ramp)
    {
        canvas.fill(shape.grow(1), ramp[0]);
        canvas.fill(shape, ramp[1]);
        canvas.fill(shape.grow(-1.2), ramp[2]);
        canvas.fill(shape.grow(-2.6), ramp[3]);
    }
}
