/*
 * Holds the one shared set of instruments, each a sound model with its settings. Score finds them
 * through byName, while the effects use some of the fields directly, so a change to zither, lute,
 * stone, bell or gong is heard in both. Volume and distance come first in the plucked and held
 * ones, and their other settings are explained at those records.
 */
namespace Vardeen.Art.Sound;

/// <summary>The instruments of the music, by the names that the music files use.</summary>
public static class Orchestra
{
    /// <summary>
    /// The ring time holds for 440 hertz and grows with the square root downwards: 3.2 seconds
    /// there become 6.4 at 110 hertz. A note is cut off at twice its release, here 1.8 seconds
    /// after its end.
    /// </summary>
    public static readonly Instrument zither = new PluckedString(0.70, 0.30, pick: 0.13, softness: 1.0, ring: 3.2, dulling: 0.12, release: 0.9);
    public static readonly Instrument lute = new PluckedString(0.62, 0.22, pick: 0.22, softness: 1.5, ring: 1.6, dulling: 0.30, release: 0.35);
    /// <summary>
    /// The strongest dulling of the strings, near the limit of 0.5 where each sample is averaged
    /// evenly with the one before.
    /// </summary>
    public static readonly Instrument bass = new PluckedString(0.40, 0.08, pick: 0.28, softness: 1.6, ring: 2.2, dulling: 0.45, release: 0.15);
    /// <summary>
    /// A quick attack and a deep fall make it sound almost plucked. HeldTone squares the loudness,
    /// so a fall to 0.35 leaves about 0.12 of the level.
    /// </summary>
    public static readonly Instrument monochord = new HeldTone(0.42, 0.38, [1, 0.42, 0.12, 0.10, 0.03], attack: 0.012, fall: 0.35, release: 0.35, vibrato: 0.55, breath: 0);
    public static readonly Instrument flute = new HeldTone(0.36, 0.36, [1, 0.22, 0.16, 0.05, 0.03], attack: 0.07, fall: 0.85, release: 0.14, vibrato: 0.22, breath: 0.10);
    public static readonly Instrument fiddle = new HeldTone(0.26, 0.34, [1, 0.75, 0.55, 0.45, 0.25, 0.2, 0.12, 0.08, 0.05], attack: 0.09, fall: 0.85, release: 0.16, vibrato: 0.35, breath: 0.03);
    /// <summary>
    /// The second harmonic is stronger than the first.
    /// </summary>
    public static readonly Instrument reed = new HeldTone(0.24, 0.28, [0.6, 1, 0.8, 0.45, 0.35, 0.2, 0.1, 0.06], attack: 0.035, fall: 0.9, release: 0.09, vibrato: 0.30, breath: 0.02);
    /// <summary>
    /// A chorus above 0 makes HeldTone sing three voices, here 0.07 half tones below, on and above
    /// the pitch, each with a third of the strength.
    /// </summary>
    public static readonly Instrument pad = new HeldTone(0.14, 0.45, [1, 0.45, 0.22, 0.14, 0.07, 0.04], attack: 0.7, fall: 0.9, release: 0.9, vibrato: 0, breath: 0, chorus: 0.07);
    public static readonly Instrument choir = new HeldTone(0.09, 0.60, [1, 0.6, 0.25, 0.05, 0.03], attack: 0.9, fall: 0.95, release: 1.2, vibrato: 0.15, breath: 0.12, chorus: 0.09);
    /// <summary>
    /// Without harmonics only the breath is left, filtered around twice the note's frequency. It
    /// also makes hasPitch false, so Harmony passes over it.
    /// </summary>
    public static readonly Instrument wind = new HeldTone(0.95, 0.40, [], attack: 1.6, fall: 0.8, release: 2.2, vibrato: 0, breath: 0.8);
    public static readonly Instrument bamboo = new StruckBody(0.62, 0.22, 0, 0, knock: 0.25, knockHertz: 2400, new(1, 1, 0.55), new(3.9, 0.28, 0.18), new(9.2, 0.07, 0.07));
    public static readonly Instrument stone = new StruckBody(0.38, 0.55, 0, 0, knock: 0.10, knockHertz: 3500, new(1, 1, 1.8), new(2.76, 0.35, 0.9), new(5.4, 0.14, 0.4));
    public static readonly Instrument bell = new StruckBody(0.42, 0.45, 0, 0, knock: 0.03, knockHertz: 5000, new(1, 1, 2.2), new(2.01, 0.5, 1.5), new(3.01, 0.25, 0.9), new(4.2, 0.2, 0.5));
    public static readonly Instrument gong = new StruckBody(0.42, 0.40, 0, 0.3, knock: 0.08, knockHertz: 900, new(1, 1, 5), new(1.48, 0.55, 4), new(2.02, 0.6, 3.5), new(2.74, 0.35, 2.5), new(3.76, 0.2, 1.5));
    public static readonly Instrument drum = new StruckBody(0.90, 0.14, 33, 9, knock: 0.30, knockHertz: 700, new(1, 1, 0.7), new(1.59, 0.45, 0.3), new(2.3, 0.2, 0.18));
    public static readonly Instrument handDrum = new StruckBody(0.80, 0.18, 50, 4, knock: 0.35, knockHertz: 1300, new(1, 1, 0.32), new(1.6, 0.5, 0.18), new(2.14, 0.3, 0.12));
    public static readonly Instrument woodblock = new StruckBody(0.95, 0.25, 79, 0, knock: 0.25, knockHertz: 2600, new(1, 1, 0.10), new(1.52, 0.6, 0.07), new(2.9, 0.2, 0.04));
    public static readonly Instrument shaker = new StruckBody(1.8, 0.15, 100, 0, knock: 1, knockHertz: 6500, new Partial(1, 0, 0.09));

    /// <summary>
    /// Has to stay below the instruments: static fields are set in the order of the text, and
    /// further up it would collect nulls. The keys are what a player line in a score names, and as
    /// such lines are split at spaces, a key can't contain one. An unknown name throws when the
    /// score is read.
    /// </summary>
    public static readonly Dictionary<string, Instrument> byName = new()
    {
        ["zither"] = zither,
        ["lute"] = lute,
        ["bass"] = bass,
        ["monochord"] = monochord,
        ["flute"] = flute,
        ["fiddle"] = fiddle,
        ["reed"] = reed,
        ["pad"] = pad,
        ["choir"] = choir,
        ["wind"] = wind,
        ["bamboo"] = bamboo,
        ["stone"] = stone,
        ["bell"] = bell,
        ["gong"] = gong,
        ["drum"] = drum,
        ["hand-drum"] = handDrum,
        ["woodblock"] = woodblock,
        ["shaker"] = shaker,
    };
}
