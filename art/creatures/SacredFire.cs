/*
 * Registers four growing altar fires with the gallery, each as a two by two grid of frames
 * together with the data that loops it, and offers the bare flame as a portrait. Both ways end in
 * the same flame method, which takes its foot, half width, height and frame. An altar is drawn
 * about the middle of its foot, with negative y going up.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Creatures;

/// <summary>A clan's fire on its altar, which grows in four levels. The game draws it as an effect of the map.</summary>
public static class SacredFire
{
    private const int FIRST = 52, LEVELS = 4, STEPS = 2, FOOT = 6;

    public static void add(Gallery gallery)
    {
        for (var i = 0; i < LEVELS; i++)
        {
            // The level is copied because the loop variable is shared by all rounds: a callback
            // run after the loop would otherwise see 4. Sizes run from 46 by 54 to 70 by 90.
            int level = i, width = 46 + i * 8, height = 54 + i * 12;
            gallery.addGrid($"/effauto/eff_{FIRST + i}", width, height, 2, 2, (canvas, frame) =>
                draw(canvas.view(canvas.width / 2.0, canvas.height - FOOT * 2, 1), level, frame));
            gallery.add($"/eff_{FIRST + i}", FrameData.loop(width, height, 2, 2, STEPS, FOOT));
        }
    }

    /// <summary>Only its flame, by which the game shows who is aimed at.</summary>
    public static void portrait(Canvas canvas, int cell) => flame(canvas, 0, 0, 19, 46, cell % 4);

    private static void draw(Canvas canvas, int level, int frame)
    {
        // The altar grows slower than its fire: from level 0 to 3 the stone scales from 1 to 1.48,
        // while the flame rises from 50 to 110.
        double size = 1 + level * 0.16, wide = 15 + level * 3.4, high = 50 + level * 20;
        canvas.fill(Shape.ellipse(0, 0, 30 * size, 6 * size), Palette.PLUM, 0.3);
        Face.halo(canvas, 0, -30 * size - high * 0.4, 20 + wide * 1.3, high * 0.66, Palette.fire[3], 0.32);
        canvas.part(0, 0, 0, size, () =>
        {
            canvas.layer(stone =>
            {
                stone.body(Shape.polygon(-27, -7, 27, -7, 27, 2, -27, 2), Palette.limestone, 4, 0);
                stone.body(Shape.polygon(-21, -14, 21, -14, 21, -6, -21, -6), Palette.limestone, 4, 0.4);
                stone.fill(Shape.box(-9, -6, 1.4, 8).and(Shape.box(12, -6, 1.4, 8)).and(Shape.box(2, -13, 1.4, 7)), Palette.limestone[1]);
            }, Palette.PLUM);
            canvas.layer(bowl =>
            {
                var cup = Shape.polygon(-21, -27, 21, -27, 13, -14, -13, -14);
                bowl.body(cup, level > 1 ? Coats.gold : Coats.clay, 6, 0);
                bowl.body(Shape.star(0, -20, 5, 2.6, 8), Coats.gold, 2, 0.8);
            }, Palette.PLUM);
            if (level > 0)
            {
                foreach (var side in new[] { -1, 1 })
                {
                    canvas.layer(horn => horn.body(Shape.curve(6, 2, side * 18, -24, side * 28, -28, side * 28, -40), Coats.gold, 3, side < 0 ? 0.3 : -0.2), Palette.PLUM);
                }
            }
        });
        // The flame stands outside the scaled part, so only its foot is multiplied by the size, to
        // meet the bowl's upper edge at -27. The rim follows it and hides where it begins.
        flame(canvas, 0, -27 * size, wide, high, frame);
        canvas.part(0, 0, 0, size, () => canvas.layer(rim => rim.body(Shape.box(-23, -30, 46, 5.5, 2), Coats.gold, 3, 0.2), Palette.PLUM));
        for (var i = 0; i < 3 + level * 2; i++)
        {
            // A spark climbs a quarter of its way each frame and starts again below: spark 1 goes
            // 0.37, 0.62, 0.87, then 1.12, which wraps to 0.12. As the rise stays under 1, the
            // radius never falls to 1.
            double rise = (i * 0.37 + frame * 0.25) % 1, x = Math.Sin(i * 2.4 + frame * 0.6) * (wide + 5);
            canvas.fill(Shape.circle(x, -34 * size - rise * high * 1.05, 2 - rise), Palette.fire[rise > 0.6 ? 3 : 4]);
        }
    }

    /// <summary>Tongues of fire about a hot middle. Four frames make a round.</summary>
    private static void flame(Canvas canvas, double x, double foot, double half, double high, int frame)
    {
        var turn = frame * Math.PI / 2;
        void tongues(Canvas fire, double width, double height, uint colour, double lag)
        {
            // The sway is measured by the whole flame's half width, not by this tongue's, so inner
            // tongues swing as far as the outer one, only later by their lag.
            double lean(double at) => Math.Sin(turn + at - lag) * half * 0.22;
            var middle = Shape.blob(x - width, foot - height * 0.16, x - width * 0.8, foot - height * 0.42, x - width * 0.2 + lean(0) * 0.5, foot - height * 0.7,
                x + lean(0.8), foot - height, x + width * 0.35 + lean(0) * 0.5, foot - height * 0.66, x + width * 0.85, foot - height * 0.4, x + width, foot - height * 0.16, x + width * 0.5, foot + 1, x - width * 0.5, foot + 1);
            var left = Shape.blob(x - width * 0.95, foot - height * 0.1, x - width * 1.05 + lean(2), foot - height * (0.62 + 0.07 * Math.Sin(turn + 1)), x - width * 0.3, foot - height * 0.3);
            var right = Shape.blob(x + width * 0.95, foot - height * 0.1, x + width * 1.05 + lean(3.6), foot - height * (0.7 + 0.08 * Math.Sin(turn + 3)), x + width * 0.3, foot - height * 0.3);
            fire.fill(middle.and(left).and(right), colour);
        }

        canvas.layer(fire =>
        {
            // Each smaller tongue is painted over the last, so this order from large to small is
            // what leaves the bands of colour visible.
            tongues(fire, half, high, Palette.fire[1], 0);
            tongues(fire, half * 0.84, high * 0.84, Palette.fire[2], 0.3);
            tongues(fire, half * 0.64, high * 0.64, Palette.fire[3], 0.6);
            tongues(fire, half * 0.42, high * 0.44, Palette.fire[4], 0.9);
            fire.fill(Shape.ellipse(x, foot - high * 0.1, half * 0.22, high * 0.1), Palette.WHITE);
        }, Palette.fire[0]);
    }
}
