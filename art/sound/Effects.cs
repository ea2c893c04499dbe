using static Vardeen.Art.Sound.Clip;

namespace Vardeen.Art.Sound;

/// <summary>A sound effect: its number in the game, how loud its loudest moment is, in LUFS, and how to make it.</summary>
public sealed record Effect(int id, double loudness, Func<Clip> make);

/// <summary>Every sound effect of the game.</summary>
public static partial class Effects
{
    // What is heard all the time stays in the background.
    private const double HEAVY = -17, BLOW = -19, CALL = -22, LIGHT = -25, CLICK = -34, AMBIENT = -33, STEP = -38;

    public static readonly Effect[] all = [.. blades, .. guns, .. magic, .. bosses, .. handling, .. nature];

    /// <summary>Air cut by something fast.</summary>
    private static Clip swish(double seconds, params double[] hertz) =>
        noise(seconds).band(hertz, 1.6).swell(seconds * 0.45, seconds * 0.5);

    /// <summary>Thin metal that rings.</summary>
    private static Clip steel(double hertz, double seconds) =>
        ((tone(seconds, [hertz], 1) + (tone(seconds, [hertz * 1.51], 1) * 0.7) + (tone(seconds, [hertz * 2.37], 1) * 0.4)).struck(0.001, 6) * 0.4)
        + (noise(0.03).high([4000]).struck() * 0.4);

    /// <summary>Something heavy meets the ground.</summary>
    private static Clip thud(double hertz, double seconds) =>
        tone(seconds, [hertz * 2.2, hertz, hertz * 0.8], 1, 0.3).struck(0.002, 6) + (noise(seconds * 0.6).low([900, 200]).struck(0.002, 7) * 0.8);

    /// <summary>Grit and splinters that fall.</summary>
    private static Clip rubble(double seconds, double hertz, int pieces, int seed = 3)
    {
        var dice = new Dice(seed);
        var sum = silence(seconds);
        for (var i = 0; i < pieces; i++)
        {
            double when = Math.Abs(dice.next()) * (seconds - 0.12), loud = 0.4 + (0.3 * dice.next());
            sum += (noise(0.1, i + seed).band([hertz * (1 + (0.5 * dice.next()))], 3).struck(0.001, 7) * loud).after(when);
        }

        return sum.loud(1, 0.8, 0.2);
    }

    private static Clip bell(double pitch, double strength) => note(Orchestra.bell, pitch, 0.3, strength).cut(1.1).swell(0.002, 0.7);

    private static Clip chime(double wait, params double[] pitches)
    {
        var sum = silence(0.1);
        for (var i = 0; i < pitches.Length; i++)
        {
            sum += bell(pitches[i], 0.7).after(i * wait);
        }

        return sum;
    }

    /// <summary>The same sound several times, each a little different in loudness.</summary>
    private static Clip volley(int count, double wait, Func<int, Clip> shot)
    {
        var sum = silence(0.01);
        for (var i = 0; i < count; i++)
        {
            sum += (shot(i) * (1 - (0.2 * (i % 3)))).after((i * wait) + (0.012 * (i * 7 % 5)));
        }

        return sum;
    }
}
