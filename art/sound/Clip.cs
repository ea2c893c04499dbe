namespace Vardeen.Art.Sound;

/// <summary>
/// A short sound in the making. Where a value may change while the sound lasts it is given as a path of points,
/// spread evenly over the whole length: [700, 3500] rises, [400, 900, 300] rises and falls.
/// </summary>
public sealed class Clip(float[] samples)
{
    public const int RATE = 44100;

    public float[] samples { get; } = samples;

    public double seconds => (double)samples.Length / RATE;

    public static Clip silence(double seconds) => new(new float[(int)(seconds * RATE)]);

    /// <summary>White noise. Another seed gives another grain.</summary>
    public static Clip noise(double seconds, int seed = 1)
    {
        var dice = new Dice(seed);
        return make(seconds, _ => dice.next());
    }

    /// <summary>A tone with the given strengths of its harmonics; a lone 1 is a pure tone.</summary>
    public static Clip tone(double seconds, double[] hertz, params double[] harmonics)
    {
        double phase = 0;
        return make(seconds, time =>
        {
            double now = at(hertz, time), value = 0;
            phase += now / RATE;
            for (var i = 0; i < harmonics.Length && now * (i + 1) < RATE / 2.5; i++)
            {
                value += harmonics[i] * Math.Sin(2 * Math.PI * phase * (i + 1));
            }

            return value;
        });
    }

    /// <summary>A throat: a buzz that two or three resonances turn into a vowel.</summary>
    public static Clip voice(double seconds, double[] hertz, params double[][] resonances)
    {
        double phase = 0;
        var dice = new Dice(7);
        var throat = make(seconds, time =>
        {
            phase += at(hertz, time) * (1 + 0.01 * dice.next()) / RATE;
            var turn = phase - Math.Floor(phase);
            return Math.Pow(1 - turn, 3) - 0.25 + 0.06 * dice.next();
        }).low([4500]);
        var sound = throat.low([500]) * 0.15;
        for (var i = 0; i < resonances.Length; i++)
        {
            sound += throat.band(resonances[i], 7) * Math.Pow(0.6, i);
        }

        return sound;
    }

    /// <summary>One note of an instrument of the orchestra.</summary>
    public static Clip note(Instrument instrument, double pitch, double seconds = 0.2, double strength = 0.8) =>
        new(instrument.play(new Note(seconds, pitch, strength), 1));

    public static Clip operator +(Clip a, Clip b)
    {
        (var longer, var shorter) = a.samples.Length >= b.samples.Length ? (a.samples, b.samples) : (b.samples, a.samples);
        float[] sum = [.. longer];
        for (var i = 0; i < shorter.Length; i++)
        {
            sum[i] += shorter[i];
        }

        return new Clip(sum);
    }

    public static Clip operator *(Clip clip, double volume) => clip.each((value, _) => value * volume);

    /// <summary>The same sound, so many seconds later.</summary>
    public Clip after(double wait)
    {
        var later = new float[(int)(wait * RATE) + samples.Length];
        samples.CopyTo(later, later.Length - samples.Length);
        return new Clip(later);
    }

    public Clip cut(double seconds) => new(samples[..Math.Min(samples.Length, (int)(seconds * RATE))]);

    /// <summary>Struck: rises at once and dies away until its end.</summary>
    public Clip struck(double attack = 0.002, double steepness = 5)
    {
        var length = seconds;
        return each((value, time) =>
        {
            var now = time * length;
            return value * Math.Min(1, now / attack) * Math.Exp(-steepness * time) * (1 - Math.Pow(time, 4));
        });
    }

    /// <summary>Comes and goes softly.</summary>
    public Clip swell(double attack, double release)
    {
        var length = seconds;
        return each((value, time) => value * ease(time * length / attack) * ease((1 - time) * length / release));
    }

    /// <summary>Loudness along a path.</summary>
    public Clip loud(params double[] path) => each((value, time) => value * at(path, time));

    /// <summary>Trembles in loudness.</summary>
    public Clip tremble(double[] hertz, double depth)
    {
        double phase = 0;
        return each((value, time) =>
        {
            phase += at(hertz, time) / RATE;
            return value * (1 - depth * (0.5 + 0.5 * Math.Cos(2 * Math.PI * phase)));
        });
    }

    public Clip drive(double amount) => each((value, _) => Math.Tanh(value * amount) / Math.Tanh(amount));

    public Clip low(double[] hertz) => filtered(hertz, 0.7, filter => filter.low);

    public Clip high(double[] hertz) => filtered(hertz, 0.7, filter => filter.high);

    public Clip band(double[] hertz, double sharpness) => filtered(hertz, sharpness, filter => filter.band);

    /// <summary>In a room whose echo lasts so long.</summary>
    public Clip room(double echo, double wet)
    {
        float[] dry = new float[samples.Length + (int)(echo * RATE)], left = new float[dry.Length], right = new float[dry.Length];
        samples.CopyTo(dry, 0);
        new Room(echo).add(dry, left, right);
        var far = new Clip(left) * wet;
        return (this + far).each((value, time) => value * ease((1 - time) * 8));
    }

    private static Clip make(double seconds, Func<double, double> value)
    {
        var clip = silence(seconds);
        return clip.each((_, time) => value(time));
    }

    private Clip filtered(double[] hertz, double sharpness, Func<Filter, double> output)
    {
        var filter = new Filter();
        var step = 0;
        return each((value, time) =>
        {
            if (step++ % 16 == 0)
            {
                filter.tune(at(hertz, time), sharpness);
            }

            filter.add(value);
            return output(filter);
        });
    }

    private Clip each(Func<double, double, double> change)
    {
        var changed = new float[samples.Length];
        for (var i = 0; i < changed.Length; i++)
        {
            changed[i] = (float)change(samples[i], (double)i / changed.Length);
        }

        return new Clip(changed);
    }

    /// <summary>Value of a path; between its points it moves as the ear hears it, in equal ratios.</summary>
    private static double at(double[] path, double time)
    {
        var place = time * (path.Length - 1);
        var i = Math.Min((int)place, path.Length - 2);
        if (path.Length == 1 || path[i] == path[i + 1])
        {
            return path[Math.Max(i, 0)];
        }

        var part = place - i;
        return path[i] > 0 && path[i + 1] > 0
            ? path[i] * Math.Pow(path[i + 1] / path[i], part)
            : path[i] + ((path[i + 1] - path[i]) * part);
    }

    private static double ease(double part)
    {
        part = Math.Clamp(part, 0, 1);
        return Math.Sin(part * Math.PI / 2);
    }
}
