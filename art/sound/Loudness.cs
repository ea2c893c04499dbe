namespace Vardeen.Art.Sound;

/// <summary>Loudness as broadcasters measure it, in LUFS: the ear hardly hears bass and is keen on treble.</summary>
public static class Loudness
{
    private const int HOP = Clip.RATE / 10, WINDOW = 4;
    private const double SILENCE = -70;

    /// <summary>The loudest four tenths of a second: for effects.</summary>
    public static double peak(params float[][] channels) => level(windows(channels).Max());

    /// <summary>The whole, without its silences: for music.</summary>
    public static double whole(params float[][] channels)
    {
        double[] heard = [.. windows(channels).Where(power => level(power) > SILENCE)];
        var gate = level(heard.Average()) - 10;
        return level(heard.Where(power => level(power) > gate).Average());
    }

    private static double level(double power) => power <= 0 ? double.NegativeInfinity : -0.691 + (10 * Math.Log10(power));

    /// <summary>Power of each window, one each tenth of a second. A short sound is followed by silence.</summary>
    private static double[] windows(float[][] channels)
    {
        var hops = new double[Math.Max(WINDOW, (channels[0].Length + HOP - 1) / HOP)];
        foreach (var channel in channels)
        {
            var shelf = new Biquad(1.5308412300503478, -2.6509799951547297, 1.1690790799215869, -1.6636551132560204, 0.7125954280732254);
            var cut = new Biquad(1, -2, 1, -1.9891696736297957, 0.9891990357870394);
            for (var i = 0; i < channel.Length; i++)
            {
                var value = cut.next(shelf.next(channel[i]));
                hops[i / HOP] += value * value / (HOP * WINDOW);
            }
        }

        return [.. Enumerable.Range(0, hops.Length - WINDOW + 1).Select(i => hops[i] + hops[i + 1] + hops[i + 2] + hops[i + 3])];
    }

    private sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double first, second;

        public double next(double value)
        {
            var result = (b0 * value) + first;
            first = (b1 * value) - (a1 * result) + second;
            second = (b2 * value) - (a2 * result);
            return result;
        }
    }
}
