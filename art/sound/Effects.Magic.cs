/*
 * Builds the effects for spells and bosses out of the small sound makers that the other half of
 * the class and Clip provide. Each list pairs a game number and a target loudness with a function
 * that makes the clip, and nothing is computed until that function is called. The lists join the
 * others in the array all, while glass, quake and scale serve only the recipes here.
 */
using static Vardeen.Art.Sound.Clip;

namespace Vardeen.Art.Sound;

// Spells, and what bosses do.
public static partial class Effects
{
    /// <summary>
    /// A property rather than a field: all is filled by a static initialiser, and the order of
    /// initialisers across the halves of a partial class isn't fixed, so a field could still be
    /// null then. Reading scale inside a recipe is fine for the same reason, as it happens only
    /// when make is called. In 24 the integer division i / 5 lifts the run by an octave after every
    /// five bells: i = 7 gives 67 + 5 + 12 = 84, and the last, i = 15, gives 103.
    /// </summary>
    private static Effect[] magic =>
    [
        new(2, BLOW, () => (tone(0.28, [500, 1250, 900], 1, 0.3, 0.1).struck(0.01, 4) * 0.5) + (swish(0.25, 900, 2800) * 0.5)),
        new(13, BLOW, () => (tone(0.5, [1400, 480], 1, 0.4, 0.2).struck(0.006, 4).tremble([26], 0.5) * 0.6) + (swish(0.4, 3200, 700) * 0.6)),
        new(14, BLOW, () => volley(5, 0.06, i => glass(88 + (i * 2.5)) * 0.6) + (noise(0.5).band([900, 4500], 2).swell(0.3, 0.15) * 0.4)),
        new(15, HEAVY, () => thud(62, 0.5) + (rubble(0.7, 1900, 16) * 0.7) + volley(3, 0.09, i => glass(84 - (i * 3)) * 0.5).after(0.04)),
        new(16, HEAVY, () => quake(1.45) + (rubble(1.3, 900, 26) * 0.6).after(0.1)),
        new(24, CALL, () => (noise(2.9).band([700, 5200], 4).swell(1.6, 0.9) * 0.12)
            + volley(16, 0.125, i => bell(67 + scale[i % 5] + (i / 5 * 12), 0.35 + (i * 0.02))) + (anvil() * 0.25) + (anvil() * 0.25).after(0.75) + (anvil() * 0.25).after(1.5)),
        new(26, CALL, () => chime(0.09, 72, 76, 79, 84) + (chime(0, 88, 91) * 0.7).after(0.42) + (note(Orchestra.zither, 60, 0.8) * 0.5).after(0.36)),
        new(27, CALL, () => thud(95, 0.25) + (noise(0.09).band([1300], 1.2).struck() * 0.9) + (note(Orchestra.lute, 51, 0.3) + note(Orchestra.lute, 45, 0.5).after(0.17)) * 0.7),
        new(30, CALL, () => voice(0.85, [330, 420, 560], [500, 850, 900], [1500, 1300, 1500], [2900]).swell(0.12, 0.3).room(0.7, 0.3)
            + (chime(0.12, 79, 84, 88) * 0.25).after(0.15)),
        new(31, CALL, () => voice(0.85, [125, 150, 205], [420, 700, 720], [1000, 1150, 1250], [2500]).swell(0.1, 0.3).room(0.7, 0.3)
            + (tone(0.85, [60, 110], 1, 0.3).swell(0.5, 0.2) * 0.25)),
        new(32, HEAVY, () => (noise(0.45).band([3000, 500], 1.2).swell(0.4, 0.03) * 0.5) + blast(0.95, 4).after(0.4) + (rubble(0.8, 1000, 16) * 0.5).after(0.5)),
        new(45, CALL, () => (tone(0.8, [300, 1200, 2200], 1, 0.2).swell(0.3, 0.4).tremble([14, 30], 0.6) * 0.35)
            + (noise(0.8).band([500, 5000], 3).swell(0.5, 0.2) * 0.5) + (chime(0.05, 91, 96) * 0.4).after(0.62)),
    ];

    /// <summary>
    /// Layers are timed against each other by hand, so a changed length means a changed delay. In
    /// 36 the rising tone lasts 0.35 seconds and the blast comes in at 0.32, just before the rise
    /// ends.
    /// </summary>
    private static Effect[] bosses =>
    [
        new(33, HEAVY, () => (voice(1.5, [75, 98, 60], [500, 750, 380], [1050, 1200, 800]).drive(3) + (noise(1.5).band([300, 700, 250], 1) * 0.7))
            .tremble([24, 31], 0.35).swell(0.15, 0.7).room(1.2, 0.4) + (note(Orchestra.gong, 38, 1).cut(2).swell(0.002, 1.2) * 0.8)),
        new(34, HEAVY, () => noise(1.4).band([250, 1500, 400, 1300, 300], 1.8).swell(0.35, 0.6) + (noise(1.4, 4).band([900, 3200, 1100], 5).swell(0.5, 0.6) * 0.4)),
        new(35, HEAVY, () => noise(1.2).low([700, 3800, 500]).swell(0.25, 0.7) + (bubbles(1.2, 20, 4) * 0.5)),
        new(36, HEAVY, () => (tone(0.35, [90, 420], 1, 0.4).swell(0.3, 0.04) * 0.5) + blast(1.0, 8).after(0.32) + (tone(1, [640, 130], 1, 0.4).struck(0.004, 4) * 0.35).after(0.32)),
        new(37, HEAVY, () => noise(1.3).band([300, 1100, 500], 0.8).swell(0.15, 0.8).tremble([19, 11], 0.4) + (crackle(1.3, 45, 6) * 0.5) + (thud(70, 0.4) * 0.7)),
    ];

    /// <summary>
    /// Half tones above the base note of a five-note scale. Effect 24 indexes it with i % 5, so a
    /// sixth entry would never sound and a missing one would throw.
    /// </summary>
    private static readonly int[] scale = [0, 2, 5, 7, 9];

    /// <summary>
    /// The pitch may lie between two half tones: effect 14 climbs in steps of 2.5, from 88 to 98.
    /// </summary>
    private static Clip glass(double pitch) => note(Orchestra.stone, pitch, 0.1, 0.8).cut(0.5).swell(0.002, 0.3);

    /// <summary>
    /// The factor 3 belongs to the filtered noise alone; the deep tone beneath is added afterwards
    /// with its own 0.7.
    /// </summary>
    private static Clip quake(double seconds) =>
        noise(seconds).low([160, 380, 110]).swell(0.08, 0.8).tremble([13, 8], 0.6) * 3 + (tone(seconds, [48, 62, 38], 1, 0.5, 0.3).swell(0.05, 0.8) * 0.7);
}
