namespace Vardeen.Art.Sound;

/// <summary>One way in which a struck thing shakes: its pitch against the lowest, its loudness and how long it lasts.</summary>
public readonly record struct Partial(double ratio, double loudness, double seconds);

/// <summary>A struck thing: a drum, a gong, a bar of stone or bamboo.</summary>
/// <param name="pitch">Its pitch when it can't play others, else 0.</param>
/// <param name="drop">Half tones that it is higher at the blow, as a skin is.</param>
/// <param name="knock">Share of the knock of the stick.</param>
/// <param name="knockHertz">Pitch of that knock.</param>
public sealed record StruckBody(double volume, double distance, double pitch, double drop, double knock, double knockHertz, params Partial[] partials)
    : Instrument(volume, distance)
{
    public override bool hasPitch => pitch == 0;

    public override float[] play(Note note, int seed)
    {
        var hertz = Note.hertz(pitch > 0 ? pitch : note.pitch);
        var sound = new float[(int)(partials.Max(partial => partial.seconds) * RATE)];
        foreach (var partial in partials.Where(partial => partial.ratio * hertz < 15000))
        {
            shake(sound, hertz * partial.ratio, partial.loudness * Math.Pow(note.strength, 0.7 + (0.3 * partial.ratio)), partial.seconds);
        }

        hit(sound, note.strength * note.strength * knock, seed);
        return sound;
    }

    private void shake(float[] sound, double hertz, double loudness, double seconds)
    {
        var length = Math.Min(sound.Length, (int)(seconds * RATE));
        double decay = Math.Pow(0.001, 1.0 / length), x = loudness, y = 0, cos = 0, sin = 0;
        for (var i = 0; i < length; i++)
        {
            if (i % STEP == 0 && (i == 0 || drop != 0))
            {
                var turn = 2 * Math.PI * hertz * Math.Pow(2, drop / 12 * Math.Exp(-i / (0.03 * RATE))) / RATE;
                (cos, sin) = (Math.Cos(turn) * decay, Math.Sin(turn) * decay);
            }

            (x, y) = ((x * cos) - (y * sin), (x * sin) + (y * cos));
            sound[i] += (float)(y * Math.Min(1, (length - i) / 500.0));
        }
    }

    private void hit(float[] sound, double loudness, int seed)
    {
        var dice = new Dice(seed);
        var filter = new Filter();
        filter.tune(knockHertz, 1);
        var length = Math.Min(sound.Length, RATE / 12);
        for (var i = 0; i < length; i++)
        {
            filter.add(dice.next());
            sound[i] += (float)(filter.band * loudness * Math.Min(1, i / 30.0) * Math.Exp(-i / (0.012 * RATE)) * (1 - ((double)i / length)));
        }
    }
}
