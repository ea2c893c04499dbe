namespace Vardeen.Art.Sound;

/// <summary>One note to play. Pitches count half tones, 69 is the a of 440 hertz.</summary>
public readonly record struct Note(double seconds, double pitch, double strength, double slideFrom = 0)
{
    public static double hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    /// <summary>The pitch so many seconds after the start: a slide takes an eighth of a second.</summary>
    public double hertzAt(double time)
    {
        var left = Math.Max(0, 1 - (time / 0.13));
        return hertz(pitch - (slideFrom * left * left * (3 - (2 * left))));
    }
}

/// <summary>Something that turns notes into sound.</summary>
/// <param name="volume">Loudness among the others.</param>
/// <param name="distance">How much of it comes back from the room.</param>
public abstract record Instrument(double volume, double distance)
{
    protected const int RATE = Clip.RATE;

    /// <summary>Samples between two looks at pitch and loudness.</summary>
    protected const int STEP = 32;

    /// <summary>Whether it plays tones that can clash with others.</summary>
    public abstract bool hasPitch { get; }

    public abstract float[] play(Note note, int seed);
}
