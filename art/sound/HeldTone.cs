namespace Vardeen.Art.Sound;

/// <summary>A tone that is held: blown, bowed or sung.</summary>
/// <param name="harmonics">Strengths of the harmonics.</param>
/// <param name="attack">Seconds until it is there.</param>
/// <param name="fall">Loudness that a long note falls to, 0 to 1, within about a second.</param>
/// <param name="release">Seconds until it is gone.</param>
/// <param name="vibrato">Depth of the trembling of long notes, in half tones.</param>
/// <param name="breath">Share of breath in the sound.</param>
/// <param name="chorus">How far several players are out of tune with each other, in half tones; 0 is a soloist.</param>
public sealed record HeldTone(double volume, double distance, double[] harmonics, double attack, double fall, double release,
    double vibrato, double breath, double chorus = 0) : Instrument(volume, distance)
{
    private const int TABLE = 2048;

    public override bool hasPitch => harmonics.Length > 0;

    public override float[] play(Note note, int seed)
    {
        var sound = new float[(int)((note.seconds + release) * RATE)];
        var table = wave(Note.hertz(note.pitch), note.strength);
        var dice = new Dice(seed);
        double[] voices = chorus == 0 ? [0] : [-chorus, 0, chorus];
        foreach (var detune in voices)
        {
            sing(sound, table, note, Math.Pow(2, detune / 12) / RATE, (dice.next() + 1) / 2 * Math.Min(1, chorus * 100), 1.0 / voices.Length);
        }

        blow(sound, note, dice);
        return sound;
    }

    private void sing(float[] sound, float[] table, Note note, double tuning, double phase, double share)
    {
        double step = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            if (i % STEP == 0)
            {
                var time = (double)i / RATE;
                var depth = vibrato * Math.Clamp((time - 0.25) * 2.5, 0, 1);
                step = tuning * note.hertzAt(time) * (1 + (depth * 0.058 * Math.Sin(2 * Math.PI * 5.2 * time)));
            }

            phase += step;
            phase -= Math.Floor(phase);
            var place = phase * TABLE;
            var cell = (int)place;
            sound[i] += (float)(share * (table[cell] + ((table[cell + 1] - table[cell]) * (place - cell))));
        }
    }

    /// <summary>Adds the breath and shapes the note: the louder it is, the brighter.</summary>
    private void blow(float[] sound, Note note, Dice dice)
    {
        var hertz = Note.hertz(note.pitch);
        Filter air = new(), colour = new();
        air.tune(hertz * 2, 1.5);
        for (var i = 0; i < sound.Length; i++)
        {
            var time = (double)i / RATE;
            var loudness = Math.Min(1, time / attack) * (fall + ((1 - fall) * Math.Exp(-3 * time)))
                * Math.Clamp((note.seconds + release - time) / release, 0, 1);
            if (i % STEP == 0)
            {
                colour.tune(hertz * (1.5 + (7 * loudness * note.strength)), 0.7);
            }

            air.add(breath == 0 ? 0 : dice.next());
            colour.add(sound[i] + (air.band * breath * (1 + (2 * Math.Exp(-time * 18)))));
            sound[i] = (float)(colour.low * loudness * loudness * note.strength);
        }
    }

    private float[] wave(double hertz, double strength)
    {
        var table = new float[TABLE + 1];
        for (var k = 1; k <= harmonics.Length && hertz * k < 15000; k++)
        {
            var loudness = harmonics[k - 1] * Math.Pow(strength, (k - 1) * 0.25);
            for (var i = 0; i <= TABLE; i++)
            {
                table[i] += (float)(loudness * Math.Sin(2 * Math.PI * k * i / TABLE));
            }
        }

        return table;
    }
}
