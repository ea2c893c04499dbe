/*
 * Paints the moving glow of four arena houses, each at a fixed place on its canvas. Each method
 * lays down a soft light, then layers of flame, ray or fume that grow smaller and change shade,
 * and last the loose sparks or bubbles. Positions come from time and from noise with fixed seeds,
 * so no state passes from one frame to the next. Particles take their age from the fraction of
 * time plus an offset, so they start again after each whole unit.
 */
using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>What plays round the thing of power of each arena house, so that a living house is known from afar.</summary>
public static class HouseGlows
{
    /// <summary>Flames that wreathe the orb in the tower, which stays to be seen in their midst.</summary>
    public static void fire(Canvas canvas, double time)
    {
        const double x = 54, y = 50;
        var ramp = Palette.fire;
        Shine.light(canvas, x, y, 50, 46, ramp[3], 0.85);
        // Called once for each shade. Angles and flicker do not depend on length or width, so the
        // smaller tongues stay inside the larger ones.
        void tongues(double length, double width, uint colour)
        {
            for (var i = 0; i < 11; i++)
            {
                // Angles run from -200 to 20 degrees, over the top of the orb. Tongues at the top
                // are tallest, 26 before the flicker, and those at both ends only 8.6.
                double angle = (-200 + 22 * i) * Math.PI / 180, flicker = 0.72 + 0.28 * Math.Sin((time + i * 0.38) * 2 * Math.PI), tall = (13 + 13 * -Math.Sin(angle)) * flicker * length;
                double footX = x + Math.Cos(angle) * 16, footY = y + Math.Sin(angle) * 16, lean = 4 * Math.Sin((time * 2 + i * 0.31) * Math.PI);
                canvas.fill(Shape.curve(width, 1, footX, footY, footX + Math.Cos(angle) * tall * 0.5 + lean, footY - tall * 0.45, footX + Math.Cos(angle) * tall * 0.45, footY - tall), colour);
            }
        }

        tongues(1, 13, ramp[1]);
        tongues(0.86, 10, ramp[2]);
        tongues(0.66, 7, ramp[3]);
        tongues(0.42, 4.5, ramp[4]);
        // Clears the light and flames from the middle so the orb stays in sight. This must come
        // after them and before the ring, which covers the cut edge.
        canvas.cut(Shape.circle(x, y, 14.5));
        canvas.fill(Shape.ring(x, y, 15, 2.4), ramp[4]);
        for (var i = 0; i < 8; i++)
        {
            // Steps of 0.375 put the eight sparks at eight different eighths of their life, so
            // they do not rise together.
            double age = (time + i * 0.375) % 1, side = Noise.at(811, i) * 2 - 1;
            spark(canvas, x + side * 34 + 4 * Math.Sin(age * 6 + i), y - 8 - age * 40, 3.4 * (1 - age) + 0.8, ramp[i % 2 == 0 ? 4 : 3]);
        }
    }

    /// <summary>A cold star whose rays turn, shedding crystals and mist over the ridge.</summary>
    public static void ice(Canvas canvas, double time)
    {
        const double x = 44, y = 47;
        var ramp = Palette.water;
        Shine.light(canvas, x, y, 43, 40, ramp[4], 0.85);
        foreach ((var reach, var wide, var colour) in new[] { (38.0, 7.0, ramp[2]), (35.0, 4.4, ramp[4]), (30.0, 2.2, ramp[5]) })
        {
            for (var i = 0; i < 8; i++)
            {
                var angle = (i * 45 + time * 45) * Math.PI / 180;
                var far = reach * (i % 2 == 0 ? 1 : 0.74);
                double cos = Math.Cos(angle), sin = Math.Sin(angle);
                // The ray is widest at 72 percent of its reach and then runs to a point. Sine and
                // cosine change places to step sideways from its axis.
                canvas.fill(Shape.polygon(x + cos * 15 - sin * wide * 0.4, y + sin * 15 + cos * wide * 0.4, x + cos * far * 0.72 - sin * wide / 2, y + sin * far * 0.72 + cos * wide / 2,
                    x + cos * far, y + sin * far, x + cos * far * 0.72 + sin * wide / 2, y + sin * far * 0.72 - cos * wide / 2, x + cos * 15 + sin * wide * 0.4, y + sin * 15 - cos * wide * 0.4), colour);
            }
        }

        canvas.cut(Shape.circle(x, y, 14.5));
        canvas.fill(Shape.ring(x, y, 15, 2.4), ramp[5]);
        for (var i = 0; i < 8; i++)
        {
            double age = (time + i * 0.375) % 1, px = x + (Noise.at(821, i) * 2 - 1) * 34;
            // Crystals fall 60 pixels, growing until halfway and shrinking again, so they neither
            // appear nor vanish at full size.
            spark(canvas, px, y - 26 + age * 60, 3.8 * Math.Sin(Math.PI * age) + 0.8, i % 3 == 0 ? ramp[5] : Palette.WHITE);
        }
    }

    /// <summary>Fumes that well up from the cauldron, with bubbles that burst above it.</summary>
    public static void poison(Canvas canvas, double time)
    {
        const double x = 49, brim = 72;
        // Holds only five shades, so index 4 is the last that may be used here.
        var ramp = new Ramp(Palette.leaf[1], Palette.leaf[2], Palette.leaf[3], Palette.leaf[4], Palette.CREAM);
        Shine.light(canvas, x, brim - 18, 47, 44, ramp[3], 0.8);
        foreach ((var share, var colour) in new[] { (1.0, ramp[0]), (0.8, ramp[1]), (0.56, ramp[2]), (0.3, ramp[3]) })
        {
            for (var i = 0; i < 5; i++)
            {
                // Each wisp winds upwards as a wave that runs along it.
                double tall = (34 + 24 * Noise.at(830, i)) * (0.4 + 0.6 * share), foot = x + (i - 2) * 9;
                // Grows with height and is zero at the brim, so the feet stay put while the tips
                // sway. The second term draws the outer wisps inwards, from 18 to 10 pixels off
                // the middle at the tip.
                double wind(double up) => up * 9 * Math.Sin((up * 1.1 - time + i * 0.37) * 2 * Math.PI) - (i - 2) * up * 4;
                canvas.fill(Shape.curve(16 * share, 1, foot, brim, foot + wind(0.3), brim - tall * 0.3, foot + wind(0.6), brim - tall * 0.6, foot + wind(1), brim - tall), colour, share == 1 ? 0.8 : 1);
            }
        }

        for (var i = 0; i < 7; i++)
        {
            double age = (time + i * 0.375) % 1, size = 2.4 + 3.2 * age, px = x + (Noise.at(831, i) * 2 - 1) * 30, py = brim - 6 - age * 52;
            // In the last three tenths of its life a bubble is a burst: a star with its middle
            // taken out.
            if (age > 0.7)
            {
                canvas.fill(Shape.star(px, py, size + 2.5, size * 0.5, 6).minus(Shape.circle(px, py, size * 0.8)), ramp[4]);
                continue;
            }

            canvas.fill(Shape.circle(px, py, size + 1), Palette.leaf[0]);
            canvas.fill(Shape.circle(px, py, size), ramp[3]);
            canvas.fill(Shape.circle(px - size * 0.3, py - size * 0.35, size * 0.35), Palette.WHITE);
        }
    }

    /// <summary>Violet fire out of the chimney, fanned by bellows, and a fountain of sparks.</summary>
    public static void forge(Canvas canvas, double time)
    {
        const double x = 40, brim = 42;
        var ramp = new Ramp(Palette.purple[1], Palette.purple[2], Palette.purple[3], Palette.lotus[3], Palette.WHITE);
        Shine.light(canvas, x, brim - 10, 39, 36, ramp[2], 0.9);
        foreach ((var share, var colour) in new[] { (1.0, ramp[0]), (0.84, ramp[1]), (0.6, ramp[2]), (0.28, ramp[4]) })
        {
            for (var i = 0; i < 4; i++)
            {
                // The two middle flames are taller, 40 against 27. Inner layers lose less height
                // than width: a share of 0.28 still keeps 0.3 + 0.7 * 0.28 = 0.50 of the height.
                double flicker = 0.7 + 0.3 * Math.Sin((time + i * 0.29) * 2 * Math.PI), tall = (i is 1 or 2 ? 40 : 27) * flicker * (0.3 + 0.7 * share), foot = x + (i - 1.5) * 6.5;
                var lean = 4 * Math.Sin((time + i * 0.4) * 2 * Math.PI);
                canvas.fill(Shape.curve(12 * share, 1, foot, brim, foot + lean, brim - tall * 0.5, foot - lean * 0.6, brim - tall), colour);
            }
        }

        for (var i = 0; i < 10; i++)
        {
            double age = (time + i * 0.375) % 1, side = Noise.at(841, i) * 2 - 1;
            // Sparks fly in an arc, since age * (1 - age) is highest halfway and zero at both
            // ends. The added age * 20 makes them land 20 pixels below their start, while they
            // drift outwards.
            spark(canvas, x + side * 36 * age, brim - 14 - 74 * age * (1 - age) * (0.7 + 0.5 * Noise.at(842, i)) + age * 20, 3.6 * (1 - age * 0.6), i % 2 == 0 ? Palette.fire[4] : Palette.WHITE);
        }
    }

    private static void spark(Canvas canvas, double x, double y, double size, uint colour) => canvas.fill(Shape.star(x, y, size, size * 0.34, 4), colour);
}
