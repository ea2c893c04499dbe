using Vardeen.Art.Core;

namespace Vardeen.Art.Effects;

/// <summary>
/// Ways of drawing light, smoke and dust. `time` runs from 0 to 1 over the frames. Bright things have no dark
/// outline, so that they seem to shine.
/// </summary>
public static class Bursts
{
    /// <summary>A four-pointed star that shrinks away.</summary>
    public static void spark(Canvas canvas, double time, Ramp ramp)
    {
        double x = canvas.width / 2.0, y = canvas.height / 2.0, reach = Math.Min(x, y) * (1 - 0.68 * time);
        Shine.light(canvas, x, y, reach, reach, ramp[2], 0.7);
        canvas.fill(Shape.star(x, y, reach, reach * 0.34, 4), ramp[3]);
        canvas.fill(Shape.star(x, y, reach * 0.62, reach * 0.26, 4), ramp[5]);
    }

    /// <summary>A glint that opens and closes again.</summary>
    public static void glint(Canvas canvas, double time, Ramp ramp) => spark(canvas, Math.Abs(2 * time - 1) * 0.9, ramp);

    /// <summary>
    /// Tongues of flame standing on the lower edge, each of which licks up and dies down at a time of its own, with a
    /// scrap of fire torn off above them.
    /// </summary>
    public static void flame(Canvas canvas, double time, Ramp ramp, double fade = 0)
    {
        double w = canvas.width, h = canvas.height, strength = 1 - 0.5 * fade;
        (double side, double tall, double wide, double phase)[] tongues = [(0.02, 0.97, 0.5, 0), (-0.27, 0.66, 0.34, 0.42), (0.27, 0.74, 0.34, 0.72)];
        Shape blaze(double share, double thick)
        {
            Shape? all = null;
            foreach ((var side, var tall, var wide, var phase) in tongues)
            {
                double turn = (time + phase) * 2 * Math.PI, lick = (0.88 + 0.12 * Math.Cos(turn)) * (1 - 0.3 * fade), bend = Math.Sin(turn) * w * 0.07 * share;
                double half = w * wide * thick / 2, foot = h - half * 0.8, high = Math.Max(half, h * tall * lick * share - half * 0.2), x = w * (0.5 + side * (0.45 + 0.55 * thick));
                var tongue = Shape.curve(half * 2, 0.8, x, foot, x - bend * 0.4 + side * w * 0.06 * share, h - high * 0.5, x + bend + side * w * 0.1 * share, h - high + 1);
                all = all == null ? tongue : all.melt(tongue, w * 0.07);
            }

            return all!;
        }

        double torn = (time + 0.3) % 1, scrapX = w * (0.5 + 0.2 * Math.Sin(torn * 5)), scrapY = h * (0.34 - 0.26 * torn), size = w * 0.07 * (1 - 0.6 * torn);
        canvas.fill(Shape.blob(scrapX - size, scrapY, scrapX + size * 0.4, scrapY - size * 2.2, scrapX + size, scrapY + size * 0.3, scrapX, scrapY + size * 1.2), ramp[2], strength);
        canvas.fill(blaze(1, 1), ramp[1], strength);
        canvas.fill(blaze(0.84, 0.8), ramp[2], strength);
        canvas.fill(blaze(0.64, 0.62), ramp[3], strength);
        canvas.fill(blaze(0.46, 0.44), ramp[4], strength);
        canvas.fill(blaze(0.26, 0.24), ramp[5], strength);
    }

    /// <summary>A crown of water thrown up from the lower edge, with foam at its foot and drops above.</summary>
    public static void splash(Canvas canvas, double time, Ramp ramp, int jets)
    {
        double w = canvas.width, h = canvas.height, rise = Math.Sin(Math.PI * (0.3 + 0.56 * time)), open = 0.66 + 0.34 * time;
        for (var row = 0; row < 2; row++)
        {
            for (var i = 0; i < jets; i++)
            {
                double side = jets == 1 ? 0 : (double)i / (jets - 1) * 2 - 1, tall = (h - 8) * rise * (0.62 + 0.38 * Noise.at(91 + row, i)) * (row == 0 ? 1 : 0.62) * (1 - 0.3 * side * side);
                double foot = w / 2 + side * w * 0.24 * open, tip = w / 2 + side * w * 0.43 * open, thick = Math.Max(2.4, w * 0.5 / jets);
                var jet = Shape.curve(thick, 1.2, foot, h - 5, foot + (tip - foot) * 0.25, h - 5 - tall * 0.6, tip - side, h - 5 - tall, tip + side * 2.5, h - 3 - tall * (0.94 - 0.1 * time));
                canvas.fill(jet, ramp[row == 0 ? 2 : 3]);
                canvas.fill(jet.grow(-0.9).move(-0.5, 0), ramp[row == 0 ? 3 : 4]);
                canvas.fill(Shape.circle(tip + side * 5 * time, h - 7 - tall - 3 * time, 1.1 + 0.9 * Noise.at(93, i)), ramp[5]);
            }
        }

        var foam = new List<Billows.Lobe>();
        for (var i = 0; i < 9; i++)
        {
            double side = (i - 4) / 4.0, size = Math.Min(h * 0.13, w * 0.075) * (0.8 + 0.4 * Noise.at(95, i));
            foam.Add(new Billows.Lobe(w / 2 + side * (w / 2 - size - 1) * (0.6 + 0.4 * time), h - size * 0.8 - 1 - (1 - side * side), size, 3 * Noise.at(96, i)));
        }

        Billows.cloud(canvas, foam, ramp, 1 - 0.3 * time, low: 2);
    }
}
