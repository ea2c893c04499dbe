namespace Vardeen.Art.Sound;

/// <summary>A plucked string: a wave that runs round in a delay and loses its brightness on the way.</summary>
/// <param name="pick">Where along the string it is plucked, 0 to 0.5.</param>
/// <param name="softness">How fast the overtones of the pluck fall off.</param>
/// <param name="ring">Seconds until the a of 440 hertz has died away.</param>
/// <param name="dulling">How fast brightness is lost, 0 to 0.5.</param>
/// <param name="release">Seconds that it rings on after the end of the note.</param>
public sealed record PluckedString(double volume, double distance, double pick, double softness, double ring, double dulling, double release)
    : Instrument(volume, distance)
{
    public override bool hasPitch => true;

    public override float[] play(Note note, int seed)
    {
        var hertz = Note.hertz(note.pitch);
        var decay = ring * Math.Sqrt(440 / hertz);
        var sound = new float[(int)(Math.Min(decay, note.seconds + (2 * release)) * RATE)];
        var period = RATE / hertz;
        var delay = new float[4 * (int)Math.Pow(2, Math.Ceiling(Math.Log2(period)))];
        pluck(delay, period, note.strength);
        var loss = Math.Pow(0.001, period / (decay * RATE));
        var muting = Math.Pow(0.001, period / (release * RATE));
        int mask = delay.Length - 1, place = (int)Math.Ceiling(period) + 3, end = (int)(note.seconds * RATE);
        double before = 0, length = period - dulling;
        for (var i = 0; i < sound.Length; i++, place++)
        {
            if (note.slideFrom != 0 && i % STEP == 0)
            {
                length = (RATE / note.hertzAt((double)i / RATE)) - dulling;
            }

            var value = read(delay, place - length, mask);
            var kept = (i < end ? loss : loss * muting) * (((1 - dulling) * value) + (dulling * before));
            before = value;
            delay[place & mask] = (float)kept;
            sound[i] = (float)(kept * Math.Min(1, i / 60.0) * Math.Min(1, (sound.Length - i) / 2000.0));
        }

        return sound;
    }

    /// <summary>Fills the delay with one round of a string let go at the place where it was plucked.</summary>
    private void pluck(float[] delay, double period, double strength)
    {
        var overtones = (int)Math.Min(40, period / 3);
        var fall = softness + (0.6 * (1 - strength));
        for (var k = 1; k <= overtones; k++)
        {
            var loudness = strength * Math.Sin(Math.PI * k * pick) / Math.Pow(k, fall);
            for (var i = 0; i < period + 3; i++)
            {
                delay[i] += (float)(loudness * Math.Sin(2 * Math.PI * k * i / period));
            }
        }
    }

    /// <summary>The value between four samples. A straight line between two would dull high notes.</summary>
    private static double read(float[] delay, double place, int mask)
    {
        var i = (int)Math.Floor(place);
        var part = place - i;
        double a = delay[(i - 1) & mask], b = delay[i & mask], c = delay[(i + 1) & mask], d = delay[(i + 2) & mask];
        return (-a * part * (part - 1) * (part - 2) / 6) + (b * (part + 1) * (part - 1) * (part - 2) / 2)
            - (c * (part + 1) * part * (part - 2) / 2) + (d * (part + 1) * part * (part - 1) / 6);
    }
}
