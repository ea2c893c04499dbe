/*
 * Reads a piece from text into a flat list of notes and a list of chords. read first lets take
 * collect settings, players, bars and the order of sections from all lines, and only then plays
 * the sections one after another, so a section may be listed before its bars are written. For each
 * section the chords are laid down first, because the parts look up their tones in them. Times are
 * in beats from the start of the piece, and pitches count half tones with 69 as a4.
 */
using System.Globalization;

namespace Vardeen.Art.Sound;

/// <summary>Who plays in a piece: an instrument with its loudness, its place from left (−1) to right (1), and its lowest chord tone.</summary>
public sealed record Player(string name, Instrument instrument, double loudness, double place, int lowest);

/// <summary>A note of a piece: when it starts and how long it lasts, in beats.</summary>
public sealed record ScoreNote(Player player, double start, double length, int pitch, int slideFrom, double strength, bool isRolled);

/// <summary>A piece of music, read from a text that music/README.md explains.</summary>
public sealed class Score
{
    /// <summary>
    /// The step from beats to chords, a division by 2, relies on this being 4.
    /// </summary>
    public const int BEATS = 4;

    /// <summary>
    /// The place of a letter is its pitch class: c is 0, e is 4, f is 5, b is 11. The spaces keep
    /// the gaps of the black keys, so they matter.
    /// </summary>
    private const string LETTERS = "c d ef g a b";

    private readonly Dictionary<string, Player> players = [];
    /// <summary>
    /// Keyed by part and section with a space between, such as "chords A".
    /// </summary>
    private readonly Dictionary<string, List<string>> bars = [];
    private readonly List<(string section, string[] players)> order = [];

    private Score()
    {
    }

    public double tempo { get; private set; }

    /// <summary>
    /// Only stored here; notes and chords keep the pitches as written.
    /// </summary>
    public int transpose { get; private set; }

    /// <summary>Pitch classes that tunes may use.</summary>
    public HashSet<int> scale { get; private set; } = [];

    public double echo { get; private set; }

    /// <summary>
    /// Not sorted by time: the notes come section by section, and within one player by player.
    /// </summary>
    public List<ScoreNote> notes { get; } = [];

    /// <summary>Chord tones of each half bar of the whole piece, the root first.</summary>
    public List<int[]> chords { get; } = [];

    public int barCount => chords.Count / 2;

    /// <summary>
    /// Blank lines and those that begin with # are skipped.
    /// </summary>
    public static Score read(IEnumerable<string> lines)
    {
        var score = new Score();
        foreach (var line in lines)
        {
            var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 0)
            {
                score.take(words, line);
            }
        }

        // Counts bars, not beats; each section begins where the one before ended.
        var start = 0;
        foreach ((var section, var names) in score.order)
        {
            start += score.play(section, names, start);
        }

        return score;
    }

    private void take(string[] words, string line)
    {
        switch (words[0])
        {
            case "tempo":
                tempo = number(words[1]);
                break;
            case "transpose":
                transpose = (int)number(words[1]);
                break;
            case "scale":
                scale = [.. words[1..].Select(word => LETTERS.IndexOf(word[0]))];
                break;
            case "echo":
                echo = number(words[1]);
                break;
            case "player":
                // A player named twice throws. Without a sixth word the lowest tone is 0, which
                // marks a player of melody or plain beats: Harmony checks such a player against
                // the scale, and an "x" means pitch 60 for it.
                players.Add(words[1], new Player(words[1], Orchestra.byName[words[2]], number(words[3]), number(words[4]),
                    words.Length > 5 ? pitch(words[5]) : 0));
                break;
            case "section":
                order.Add((words[1], words[2..]));
                break;
            default:
                // Any other first word is the name of a part and the second its section. Further
                // lines for the same pair add bars to those already there.
                var name = $"{words[0]} {words[1]}";
                bars.TryAdd(name, []);
                bars[name].AddRange(line[(line.IndexOf('|') + 1)..].Split('|').Select(bar => bar.Trim()).Where(bar => bar.Length > 0));
                break;
        }
    }

    /// <summary>What a part plays in a section. A varied section, A' for A, plays whatever it doesn't write anew as before.</summary>
    private List<string> find(string part, string section)
    {
        // Drops one character at a time from the end, so A'' tries A'', then A', then A.
        for (var name = section; name.Length > 0; name = name[..^1])
        {
            if (bars.TryGetValue($"{part} {name}", out var found))
            {
                return found;
            }
        }

        throw new InvalidDataException($"{part} has nothing to play in {section}");
    }

    private int play(string section, string[] names, int start)
    {
        // Chords must be in the list before any part is played, since step reads them by beat.
        var harmony = find("chords", section);
        foreach (var bar in harmony)
        {
            var tones = words(bar);
            chords.Add(chord(tones[0]));
            // The last word serves the second half of the bar, so a bar with a single chord has it
            // in both halves.
            chords.Add(chord(tones[^1]));
        }

        foreach (var name in names)
        {
            var part = find(name, section);
            // A shorter part is repeated to fill the section, which works only if it fits a whole
            // number of times: 2 or 4 bars under 8 chords, but not 3.
            if (harmony.Count % part.Count != 0)
            {
                throw new InvalidDataException($"{name} has {part.Count} bars in {section}, the chords {harmony.Count}");
            }

            play(players[name], part, start, harmony.Count);
        }

        return harmony.Count;
    }

    private void play(Player player, List<string> part, int start, int count)
    {
        // The notes of the latest step, kept back because a "-" may still lengthen them. They
        // outlive the bar, so a note can be held over the bar line, but not into the next section.
        List<ScoreNote> held = [];
        for (var bar = 0; bar < count; bar++)
        {
            var steps = words(part[bar % part.Count]);
            // The steps share the bar evenly: four last a beat each, three last 4/3.
            var length = (double)BEATS / steps.Length;
            for (var i = 0; i < steps.Length; i++)
            {
                var beat = ((start + bar) * BEATS) + (i * length);
                if (steps[i] == "-")
                {
                    held = [.. held.Select(note => note with { length = note.length + length })];
                    continue;
                }

                notes.AddRange(held);
                // A "." is a rest and leaves nothing to hold. The sine lets the strength rise and
                // fall over four bars: 0 at the start of the first, 1 at the start of the third.
                held = steps[i] == "." ? [] : step(player, steps[i], beat, length, Math.Sin(Math.PI * (bar % 4 + ((double)i / steps.Length)) / 4));
            }
        }

        notes.AddRange(held);
    }

    private List<ScoreNote> step(Player player, string text, double beat, double length, double swell)
    {
        // Leading marks in any order: > is an accent, / slides up from two half tones below, *
        // rolls the chord.
        var marks = text[..(text.Length - text.TrimStart('>', '/', '*').Length)];
        var tones = text[marks.Length..];
        var chord = chords[(int)(beat / 2)];
        // An "x" is the whole chord within the octave from the player's lowest tone, low to high.
        // Otherwise tones joined by + sound together, each either a digit, where 1 is the root, or
        // a name such as a4.
        int[] pitches = tones switch
        {
            "x" when player.lowest == 0 => [60],
            "x" => [.. chord.Select(tone => above(player.lowest, tone)).Order()],
            _ => [.. tones.Split('+').Select(tone => char.IsDigit(tone[0]) ? chordTone(chord, player.lowest, tone[0] - '1') : pitch(tone))],
        };
        // The highest sum is exactly 1: an accented note at the start of a phrase's third bar has
        // 0.62 + 0.12 + 0.1 + 0.16.
        var strength = 0.62 + (0.12 * swell) + (beat % BEATS == 0 ? 0.1 : beat % 1 == 0 ? 0.04 : 0) + (marks.Contains('>') ? 0.16 : 0);
        return [.. pitches.Select(pitch => new ScoreNote(player, beat, length, pitch, marks.Contains('/') ? 2 : 0, strength, marks.Contains('*')))];
    }

    /// <summary>The chord's tones upwards from its root, then again an octave higher.</summary>
    private static int chordTone(int[] chord, int lowest, int number)
    {
        // For the chord gbd and a lowest tone of 48 the root is 55; numbers 0, 1 and 2 give 55, 59
        // and 62, and 3 starts again at 67.
        var root = above(lowest, chord[0]);
        return above(root, chord[number % chord.Length]) + (number / chord.Length * 12);
    }

    /// <summary>
    /// The first pitch of this class at or above the lowest: c above 50 is 60. Adding 12 keeps the
    /// remainder from going negative.
    /// </summary>
    private static int above(int lowest, int tone) => lowest + ((tone - lowest % 12 + 12) % 12);

    private static int[] chord(string letters) => [.. letters.Select(letter => LETTERS.IndexOf(letter))];

    /// <summary>
    /// A letter and one octave digit: a4 is 9 + 12 * 5 = 69. Harmony names pitches by the same
    /// count.
    /// </summary>
    private static int pitch(string name) => LETTERS.IndexOf(name[0]) + (12 * (name[1] - '0' + 1));

    private static string[] words(string bar) => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static double number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
