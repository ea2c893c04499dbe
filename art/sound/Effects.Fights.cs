/*
 * Makes the sounds of blades and of guns, with the same kind of tables as the other effects: a
 * number and a lambda that builds the clip when run. Entries layer a swing or a shot with delayed
 * blows, rings and rubble. The helpers below give the guns their shots, blasts, sparks, beams and
 * thunder, and take a seed where repeats should differ in grain.
 */
using static Vardeen.Art.Sound.Clip;

namespace Vardeen.Art.Sound;

// Blades and guns.
public static partial class Effects
{
    /// <summary>
    /// Blows are delayed to fall near the end of their swing: in 5 the thud comes at 0.35 of a
    /// swish of 0.4. In 11 the remainders by 5 and by 4 repeat together only after 20 strokes, so
    /// no two of the 14 are alike.
    /// </summary>
    private static Effect[] blades =>
    [
        new(0, BLOW, () => swish(0.14, 1200, 4200, 2500) + (swish(0.14, 1600, 5200, 2800) * 0.9).after(0.09) + (steel(3100, 0.2) * 0.12).after(0.1)),
        new(3, BLOW, () => swish(0.2, 700, 3200, 1500) + (steel(2300, 0.25) * 0.15).after(0.09)),
        new(4, BLOW, () => swish(0.24, 450, 2400, 900) + (steel(1700, 0.4) * 0.25).after(0.12) + (thud(85, 0.2) * 0.5).after(0.13)),
        new(5, HEAVY, () => swish(0.4, 400, 2600, 500) + thud(65, 0.5).after(0.35) + (rubble(0.6, 1100, 12) * 0.5).after(0.4)),
        new(6, HEAVY, () => swish(0.22, 600, 3000, 900) + thud(75, 0.35).after(0.16)
            + volley(4, 0.07, i => steel(1500 + (i * 260), 0.5) * 0.3).after(0.18) + (rubble(0.5, 1500, 9) * 0.4).after(0.2)),
        new(7, BLOW, () => volley(3, 0.085, i => swish(0.13, 1300 + (i * 250), 4600, 2400)) + (steel(3500, 0.3) * 0.15).after(0.2)),
        new(8, BLOW, () => volley(6, 0.075, i => (swish(0.09, 500, 2600) * 0.6) + (thud(150 + (i * 14), 0.1) * 0.5)) + (noise(0.7).high([3500]).swell(0.2, 0.45) * 0.08)),
        new(9, BLOW, () => swish(0.3, 500, 5200, 700) + (tone(0.3, [300, 900, 250], 1, 0.3).swell(0.1, 0.2) * 0.12)),
        new(10, HEAVY, () => volley(5, 0.075, i => swish(0.12, 2200, 5000, 900) + (steel(1900 + (i * 170), 0.45) * 0.35).after(0.08)) + (thud(80, 0.3) * 0.7).after(0.42)),
        new(11, BLOW, () => volley(14, 0.065, i => (swish(0.1, 4200 - (i % 5 * 300), 1500) * 0.6) + (thud(190 + (i % 4 * 22), 0.07) * 0.45).after(0.08))
            + (noise(1.1, 5).high([4000]).swell(0.2, 0.6) * 0.05)),
        new(57, CALL, () => note(Orchestra.lute, 45, 0.1) + (swish(0.25, 1200, 4200, 2200) * 0.4).after(0.02)),
    ];

    /// <summary>
    /// Entries 12 and 20 hand shot itself to volley, so the number it is called with becomes the
    /// seed. In 19 the two beams lie 20 hertz apart at first and 8 at the end, which gives a
    /// beating that slows down.
    /// </summary>
    private static Effect[] guns =>
    [
        new(1, BLOW, () => shot(1)),
        new(12, BLOW, () => volley(3, 0.1, shot)),
        new(17, BLOW, () => shot(2) + (spark(0.4) * 0.5).after(0.04)),
        new(18, HEAVY, () => thud(90, 0.2) + noise(0.9).band([500, 1800, 900], 0.8).swell(0.06, 0.7)),
        new(19, BLOW, () => beam(0.45, 1900, 420) + (beam(0.45, 1920, 428) * 0.7)),
        new(20, HEAVY, () => volley(9, 0.07, shot)),
        new(21, HEAVY, () => spark(0.3) + thunder(1.0, 2).after(0.05)),
        new(22, HEAVY, () => thunder(1.0, 2) + (spark(0.25) * 0.7) + (thunder(0.9, 5) * 0.8).after(0.35) + (spark(0.25) * 0.6).after(0.36) + (thunder(0.9, 9) * 0.9).after(0.7)),
        new(23, HEAVY, () => volley(4, 0.2, i => (noise(0.35, i + 2).band([1800, 600], 1.2).swell(0.05, 0.2) * 0.6) + blast(0.6, i + 3).after(0.25))),
    ];

    /// <summary>
    /// Drive bends the sum of crack and thump, so it has to come before the volume. It levels off
    /// at about 1.06, which leaves the shot below 0.64.
    /// </summary>
    private static Clip shot(int seed) =>
        ((noise(0.16, seed + 1).low([5200, 700]).struck(0.001, 7) * 1.2) + tone(0.14, [260, 75], 1, 0.3).struck(0.001, 6)).drive(1.8) * 0.6;

    private static Clip blast(double seconds, int seed) =>
        (thud(58, seconds) + noise(seconds, seed).low([2400, 180]).struck(0.004, 5)).drive(1.5) * 0.7;

    /// <summary>
    /// The fixed seed gives each spark the same rhythm, and a shorter one merely stops sooner.
    /// </summary>
    private static Clip spark(double seconds)
    {
        var dice = new Dice(11);
        var sum = silence(seconds);
        // Steps are 0.006 to 0.03 seconds. Each is drawn after the pitch and loudness of the
        // crackle before it.
        for (double when = 0; when < seconds - 0.05; when += 0.018 + (0.012 * dice.next()))
        {
            // The start in milliseconds serves as seed, and as starts lie at least 6 apart, no
            // grain comes twice.
            sum += (noise(0.03, (int)(when * 1000) + 1).band([2600 + (900 * dice.next())], 2).struck(0.001, 6) * (0.7 + (0.3 * dice.next()))).after(when);
        }

        return sum.loud(1, 0.7, 0.15);
    }

    /// <summary>
    /// The glide keeps equal ratios: from 1900 to 420 it is at about 893 halfway, not 1160.
    /// </summary>
    private static Clip beam(double seconds, double from, double to) =>
        tone(seconds, [from, to], 1, 0.35, 0.2).struck(0.006, 3) * 0.5;

    /// <summary>
    /// Only the noise trembles, between 0.55 and full loudness and ever more slowly; the deep tone
    /// under it stays steady.
    /// </summary>
    private static Clip thunder(double seconds, int seed) =>
        noise(seconds, seed).low([3000, 300, 140]).struck(0.003, 4).tremble([17, 7], 0.45) + (tone(seconds, [70, 42], 1, 0.4).struck(0.01, 4) * 0.6);
}
