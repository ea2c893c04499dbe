/*
 * Makes the sounds of handling things, of animals and people, and of fire and water, out of tones,
 * filtered noise and a synthetic voice. A table entry pairs a number with a lambda, so reading a
 * table computes no sound; that happens when the lambda is run. The helpers chain Clip's
 * operations, which return new clips, and bubbles, crackle and crowd scatter many small clips over
 * a stretch of silence. Their Dice have fixed seeds, so the scatter comes out the same each time.
 */
using static Vardeen.Art.Sound.Clip;

namespace Vardeen.Art.Sound;

// What hands and feet do, and what lives, burns and runs around the player.
public static partial class Effects
{
    /// <summary>
    /// A call binds tighter than +, so after delays only the clip or bracket it hangs on, and a sum
    /// lasts as long as its longest part. In 51 the drop runs from 0.04 to 0.11 inside a noise of
    /// 0.13 seconds. In 28 the factor i * 7 % 5 gives 0, 2, 4, 1, 3 for i from 0 to 4, so the
    /// pitches jump about instead of climbing.
    /// </summary>
    private static Effect[] handling =>
    [
        new(28, CALL, () => volley(5, 0.065, i => steel(3400 + (i * 7 % 5 * 330), 0.22) * 0.5) + (chime(0.05, 96, 100) * 0.4).after(0.12)),
        new(29, CALL, () => (note(Orchestra.woodblock, 60, 0.1) * 1.5) + (noise(0.2).band([500, 1400], 3).swell(0.12, 0.06) * 0.4) + (chime(0.06, 79, 84, 91) * 0.7).after(0.16)),
        new(38, LIGHT, () => (voice(0.2, [175, 115], [650, 480], [1150, 950]).swell(0.01, 0.12) * 0.9) + (thud(110, 0.12) * 0.6)),
        new(39, LIGHT, () => note(Orchestra.zither, 74, 0.15, 0.6).cut(0.7).swell(0.002, 0.4) + note(Orchestra.zither, 79, 0.3, 0.65).cut(0.9).swell(0.002, 0.5).after(0.11)),
        new(40, LIGHT, () => (noise(0.16).band([900, 2400], 1).swell(0.08, 0.07) * 0.7) + (noise(0.1, 4).band([2200, 1100], 1).swell(0.03, 0.06) * 0.6).after(0.15) + (steel(2600, 0.15) * 0.12).after(0.22)),
        new(41, CLICK, () => knock(880) + (noise(0.012).low([3000]).struck(0.001, 4) * 0.25)),
        new(42, CLICK - 1, () => knock(1175) * 0.9),
        new(43, LIGHT, () => anvil() + (anvil() * 0.6).after(0.42) + (anvil() * 0.85).after(0.78)),
        new(46, STEP, () => (noise(0.07).low([900, 350]).struck(0.004, 5) * 0.8) + (tone(0.06, [140, 80], 1).struck(0.003, 5) * 0.6)),
        new(51, STEP + 2, () => (noise(0.13).band([700, 1500], 1.2).swell(0.03, 0.09) * 0.7) + (drop(420, 0.07) * 0.5).after(0.04)),
        new(58, LIGHT - 5, () => hoof(310) + (hoof(250) * 0.8).after(0.11) + (hoof(330) * 0.9).after(0.25)),
    ];

    /// <summary>
    /// In 56 the brackets send all four drops through one room. The last ends at 0.1 + 3.7 + 0.06 =
    /// 3.86 seconds, and the echo adds 1.3 to that.
    /// </summary>
    private static Effect[] nature =>
    [
        new(44, AMBIENT + 3, () => crowd(1.9)),
        new(25, BLOW, () => voice(0.4, [130, 190, 95], [450, 800, 400], [1200, 1500, 1000]).drive(3).tremble([33], 0.4).swell(0.03, 0.2)
            + (noise(0.05).band([1900], 1).struck() * 0.7).after(0.24)),
        new(47, AMBIENT + 4, () => voice(0.62, [480, 690, 620, 430], [420, 950, 850, 480], [2300, 1700, 1300, 1000]).swell(0.08, 0.25)),
        new(48, AMBIENT + 4, () => volley(4, 0.17, i => voice(i == 3 ? 0.2 : 0.08, i == 3 ? [420, 620, 480] : [370, 440], [800, 1000], [1700]).swell(0.012, 0.05))),
        new(49, AMBIENT + 4, () => volley(2, 0.27, i => (tone(0.2, [430, 520], 1, 0.5, 0.6, 0.3).tremble([48, 62], 0.95).swell(0.05, 0.06) * 0.5))),
        new(50, AMBIENT + 4, () => (noise(0.4).band([2200, 700], 0.9).struck(0.008, 5) * 0.7) + drop(330, 0.13).after(0.05) + (drop(520, 0.08) * 0.6).after(0.17) + (drop(680, 0.07) * 0.4).after(0.27)),
        new(52, AMBIENT + 1, () => volley(3, 0.1, i => tone(0.065, [2500 + (i * 150), 3100, 2600], 1, 0.15).swell(0.015, 0.03) * 0.5)),
        // These are started again a little before they end, so they fade over each other.
        new(53, AMBIENT, () => (crackle(7.5, 85, 2) + (noise(7.5, 3).low([340]).tremble([2.3], 0.5) * 0.2)).swell(0.6, 0.6)),
        new(54, AMBIENT, () => (stream(5.5, 1500, 2) + (bubbles(5.5, 70, 3) * 0.35)).swell(0.6, 0.6)),
        new(55, AMBIENT, () => (stream(3.5, 750, 5) + (bubbles(3.5, 45, 8) * 0.6)).swell(0.6, 0.6)),
        new(56, AMBIENT + 2, () => (drop(900, 0.07) + (drop(1250, 0.06) * 0.6).after(1.35) + (drop(780, 0.08) * 0.9).after(2.5) + (drop(1050, 0.06) * 0.5).after(3.7)).after(0.1).room(1.3, 0.6)),
    ];

    /// <summary>A knuckle on bamboo.</summary>
    private static Clip knock(double hertz) =>
        (tone(0.06, [hertz * 1.06, hertz], 1).struck(0.0015, 6) * 0.7) + (tone(0.03, [hertz * 2.6], 1).struck(0.001, 6) * 0.15);

    /// <summary>
    /// The two rings stand at a ratio of about 1.5, and the lower one is longer and louder, so it
    /// is what remains of the blow.
    /// </summary>
    private static Clip anvil() => (steel(1480, 0.55) * 0.6) + (steel(2230, 0.4) * 0.3) + (thud(190, 0.06) * 0.4);

    /// <summary>
    /// The pitch falls by a third while the tone dies, from 465 to 310 for hoof(310), and a shorter
    /// burst of noise marks the contact.
    /// </summary>
    private static Clip hoof(double hertz) =>
        tone(0.07, [hertz * 1.5, hertz], 1, 0.4).struck(0.002, 6) + (noise(0.04).band([1100], 1.5).struck(0.001, 5) * 0.5);

    /// <summary>A drop: the bubble that it leaves sings upwards.</summary>
    private static Clip drop(double hertz, double seconds) =>
        tone(seconds, [hertz, hertz * 1.15, hertz * 1.9], 1).struck(0.004, 4) * 0.6;

    /// <summary>
    /// The draws are taken in a fixed order, time, pitch, length and loudness, so one more draw
    /// would change every later bubble.
    /// </summary>
    private static Clip bubbles(double seconds, int count, int seed)
    {
        var dice = new Dice(seed);
        var sum = silence(seconds);
        for (var i = 0; i < count; i++)
        {
            // Maps -1 to 1 onto 0 to seconds - 0.15. A drop lasts 0.08 at most, so none makes the
            // clip longer than asked.
            var when = (dice.next() + 1) / 2 * (seconds - 0.15);
            sum += (drop(650 + (400 * dice.next()), 0.06 + (0.02 * dice.next())) * (0.5 + (0.4 * dice.next()))).after(when);
        }

        return sum;
    }

    private static Clip crackle(double seconds, int count, int seed)
    {
        var dice = new Dice(seed);
        var sum = silence(seconds);
        for (var i = 0; i < count; i++)
        {
            // Squaring keeps many cracks faint and a few sharp: a draw of 0 gives 0.25, not 0.5.
            // The last start leaves 0.05 seconds for a crack of 0.03.
            double when = (dice.next() + 1) / 2 * (seconds - 0.05), loud = Math.Pow((dice.next() + 1) / 2, 2);
            // The seed moves with i, so each crack has a grain of its own.
            sum += (noise(0.03, i + seed).band([1700 + (900 * dice.next())], 1.5).struck(0.001, 8) * loud).after(when);
        }

        return sum;
    }

    /// <summary>
    /// Two noises with different seeds, so they do not run in step. The upper band wanders but ends
    /// at the ratio it began with, 2.4, so a repeat starts in the same colour.
    /// </summary>
    private static Clip stream(double seconds, double hertz, int seed) =>
        (noise(seconds, seed).band([hertz], 0.7) * 0.35) + (noise(seconds, seed + 9).band([hertz * 2.4, hertz * 2, hertz * 2.6, hertz * 2.4], 1.2).tremble([3.1], 0.4) * 0.2);

    /// <summary>
    /// Seven speakers, the even ones low at 120 to 156 hertz and the odd ones high at 208 to 240,
    /// babble without words.
    /// </summary>
    private static Clip crowd(double seconds)
    {
        var dice = new Dice(21);
        var sum = silence(seconds);
        for (var person = 0; person < 7; person++)
        {
            double height = person % 2 == 0 ? 120 + (person * 6) : 200 + (person * 8);
            // Speakers come in 0.05 seconds apart. The pause is 0.14 to 0.26, so the loop always
            // moves on, and a syllable of 0.17 begun before seconds - 0.3 ends inside the clip.
            for (var when = 0.05 * person; when < seconds - 0.3; when += 0.2 + (0.06 * dice.next()))
            {
                double pitch = height * (1 + (0.12 * dice.next())), open = 520 + (200 * dice.next()), front = 1400 + (500 * dice.next());
                sum += (voice(0.17, [pitch, pitch * 0.93], [open * 0.8, open], [front]).swell(0.04, 0.07) * 0.5).after(when);
            }
        }

        // Filtering and fading the sum, not each voice, puts the whole crowd at one distance.
        return sum.low([2200]).swell(0.4, 0.5);
    }
}
