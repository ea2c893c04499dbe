/*
 * Turns each music score and sound effect whose path starts with a given prefix into an Ogg file,
 * and writes a table that lists them. It first gathers a path and a delegate for each sound, then
 * runs the delegates in parallel. A delegate renders samples, brings them to their loudness in
 * place, then encodes and describes the changed samples, so levelling has to come before both.
 * Workers share only arrays in which each one writes its own index.
 */
using System.Globalization;
using Vardeen.Art.Core;

namespace Vardeen.Art.Sound;

/// <summary>Makes the files of the music and the sound effects.</summary>
public static class SoundArt
{
    private const double MUSIC_LOUDNESS = -21, MUSIC_QUALITY = 4, EFFECT_QUALITY = 3;

    /// <summary>Above this a loud moment is rounded off, so that nothing is cut.</summary>
    private const double ROUNDING = 0.6, CEILING = 0.85;

    /// <summary>Makes what starts with the given path and returns what is wrong with it.</summary>
    public static List<string> make(string prefix, string sources, string assets, string sheets)
    {
        List<(string path, Func<List<string>, (byte[] file, string line)> make)> chosen = [];
        foreach (var file in Directory.GetFiles(Path.Combine(sources, "music"), "*.txt"))
        {
            // The number before the first hyphen names the output: "12-river.txt" becomes
            // /music/12. The delegate parses it only when it runs.
            var id = Path.GetFileName(file).Split('-')[0];
            chosen.Add(($"/music/{id}", faults => music(file, int.Parse(id, CultureInfo.InvariantCulture), faults)));
        }

        chosen.AddRange(Effects.all.Select(effect => ($"/sound/{effect.id}", (Func<List<string>, (byte[], string)>)(_ => sound(effect)))));
        // A plain comparison of characters: "/music/1" also picks /music/10, and an empty prefix
        // keeps everything.
        chosen = [.. chosen.Where(sound => sound.path.StartsWith(prefix, StringComparison.Ordinal))];

        var lines = new string[chosen.Count];
        var faults = new List<string>[chosen.Count];
        Parallel.For(0, chosen.Count, i =>
        {
            faults[i] = [];
            try
            {
                (var file, var line) = chosen[i].make(faults[i]);
                // The leading slash has to go, since Path.Combine drops the folders before a
                // rooted part.
                Gallery.write(Path.Combine(assets, "res", chosen[i].path.TrimStart('/') + ".ogg"), file);
                lines[i] = $"{chosen[i].path}\t{line}\t{file.Length / 1024} KB";
            }
            catch (InvalidDataException e)
            {
                // A sound with bad data becomes a fault while the others go on. Its line stays
                // null and leaves an empty row in the table.
                faults[i].Add($"{chosen[i].path}: {e.Message}");
            }
        });
        Directory.CreateDirectory(sheets);
        File.WriteAllLines(Path.Combine(sheets, "sounds.tsv"), lines);
        Console.WriteLine($"{chosen.Count} sounds");
        return [.. faults.SelectMany(list => list)];
    }

    private static (byte[], string) music(string file, int id, List<string> faults)
    {
        var score = Score.read(File.ReadLines(file));
        // Faults of harmony are only reported; the music is still played and written.
        faults.AddRange(Harmony.faults(score).Select(fault => $"{Path.GetFileName(file)}: {fault}"));
        var sides = Concert.play(score);
        level(sides, MUSIC_LOUDNESS, Loudness.whole);
        return (Ogg.encode(sides, MUSIC_QUALITY, id + 1), describe(sides, Loudness.whole));
    }

    private static (byte[], string) sound(Effect effect)
    {
        float[][] clip = [effect.make().swell(0.0015, 0.01).samples];
        level(clip, effect.loudness, Loudness.peak);
        return (Ogg.encode(clip, EFFECT_QUALITY, effect.id + 101), describe(clip, Loudness.peak));
    }

    private static void level(float[][] channels, double target, Func<float[][], double> measure)
    {
        // Decibels become a factor: from -27 to -21 is 10^(6/20), about 2. All channels share it,
        // which keeps their balance.
        var volume = Math.Pow(10, (target - measure(channels)) / 20);
        foreach (var channel in channels)
        {
            for (var i = 0; i < channel.Length; i++)
            {
                channel[i] = round(channel[i] * volume);
            }
        }
    }

    private static float round(double value)
    {
        // Up to 0.6 a sample stays as it is; above that tanh bends it towards 0.85. So 0.85 gives
        // 0.6 + 0.25 * tanh(1), about 0.79. The curve starts with slope 1, so there is no kink at
        // 0.6.
        var above = Math.Abs(value) - ROUNDING;
        return (float)(above <= 0 ? value : Math.Sign(value) * (ROUNDING + ((CEILING - ROUNDING) * Math.Tanh(above / (CEILING - ROUNDING)))));
    }

    private static string describe(float[][] channels, Func<float[][], double> measure) => string.Create(CultureInfo.InvariantCulture,
        $"{(double)channels[0].Length / Clip.RATE:F2} s\t{measure(channels):F1} LUFS\tpeak {channels.Max(channel => channel.Max(Math.Abs)):F2}");
}
