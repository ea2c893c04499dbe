/*
 * Checks a finished score by rule and describes each fault in words. Melody notes, those of
 * players without a lowest chord tone, are held against the scale and the chords; then all pitched
 * notes that sound together are compared in pairs. The faults are worked out lazily, while the
 * caller enumerates them.
 */
namespace Vardeen.Art.Sound;

/// <summary>Finds what would sound wrong in a piece before anybody hears it.</summary>
public static class Harmony
{
    private const int LOW = 48;
    private static readonly string[] names = ["c", "c#", "d", "d#", "e", "f", "f#", "g", "g#", "a", "a#", "b"];

    public static IEnumerable<string> faults(Score score)
    {
        ScoreNote[] tones = [.. score.notes.Where(note => note.player.instrument.hasPitch).OrderBy(note => note.start)];
        foreach (var note in tones.Where(note => note.player.lowest == 0))
        {
            if (!score.scale.Contains(note.pitch % 12))
            {
                yield return $"{say(note)} isn't in the scale";
            }

            // Score keeps two chords a bar, one for every two beats, hence the division by 2.
            if (note.start % Score.BEATS == 0 && !score.chords[(int)(note.start / 2)].Contains(note.pitch % 12))
            {
                yield return $"{say(note)} starts a bar outside its chord";
            }
        }

        for (var i = 0; i < tones.Length; i++)
        {
            // The notes are sorted by start, so the first one that begins after this note has
            // ended also ends the search.
            for (var k = i + 1; k < tones.Length && tones[k].start < tones[i].start + tones[i].length; k++)
            {
                if (clash(tones[i], tones[k]))
                {
                    yield return $"{say(tones[i])} clashes with {say(tones[k])}";
                }
            }
        }
    }

    /// <summary>Half tones rub when they last; seconds are only a fault down where they growl.</summary>
    private static bool clash(ScoreNote a, ScoreNote b)
    {
        var together = Math.Min(a.start + a.length, b.start + b.length) - Math.Max(a.start, b.start);
        var apart = Math.Abs(a.pitch - b.pitch);
        // Up to half a beat of overlap is forgiven. The remainder catches half tones across
        // octaves too: c4 against c#5 is 13 apart, which leaves 1, and c4 against b4 is 11. Whole
        // tones count only when they are exactly 2 apart and both below 48, c3.
        return together > 0.5 && (apart % 12 is 1 or 11 || (apart == 2 && Math.Max(a.pitch, b.pitch) < LOW));
    }

    /// <summary>
    /// Pitch 69 at beat 9.5 reads as a4, bar 3, beat 2.5: bars and beats are counted from 1.
    /// </summary>
    private static string say(ScoreNote note) =>
        $"{note.player.name} {names[note.pitch % 12]}{(note.pitch / 12) - 1} (bar {(int)(note.start / Score.BEATS) + 1}, beat {(note.start % Score.BEATS) + 1})";
}
