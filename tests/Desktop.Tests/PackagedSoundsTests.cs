/*
 * Decodes the packaged effects and music and judges them by their samples. An effect has to keep
 * within a range of lengths and loudness. For music, the last second is laid before the first, and
 * the seam between them is compared with the rest of that stretch.
 */
using Xunit;

namespace Vardeen.Desktop.Tests;

public class PackagedSoundsTests
{
    private const int Effects = 59, Pieces = 9;

    private static OggLoop open(string path) =>
        new(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "assets", "res", path + ".ogg")));

    [Fact]
    public void EveryEffectIsShortAndHeard()
    {
        for (var id = 0; id < Effects; id++)
        {
            using var clip = open($"sound/{id}");
            var samples = new short[clip.length];
            clip.read(samples);
            // At 44100 samples a second this allows 1764 to 352800 samples.
            Assert.InRange(samples.Length, clip.sampleRate / 25, 8 * clip.sampleRate);
            Assert.True(samples.Max() is > 1000 and < short.MaxValue, $"sound {id} is silent or cut");
        }
    }

    [Fact]
    public void MusicRunsFromItsEndIntoItsStartWithoutAClick()
    {
        for (var id = 0; id < Pieces; id++)
        {
            using var loop = open($"music/{id}");
            var round = new short[loop.length];
            loop.read(round);
            var second = loop.sampleRate * loop.channels;
            short[] around = [.. round[^second..], .. round[..second]];
            var seam = roughness(around, second - (4 * loop.channels), second + loop.channels, loop.channels);
            // The whole stretch includes the seam, so the sharpest corner has to lie elsewhere.
            Assert.True(seam <= roughness(around, 0, around.Length - (4 * loop.channels), loop.channels) * 0.8, $"music {id} clicks");
        }
    }

    /// <summary>The sharpest corner of a wave. A click is one, a tone has none.</summary>
    private static int roughness(short[] wave, int from, int to, int step)
    {
        var sharpest = 0;
        for (var i = from; i < to; i++)
        {
            // Four neighbours of one channel: a straight slope gives 0, a step from 0 to 100 gives
            // up to 200.
            sharpest = Math.Max(sharpest, Math.Abs(wave[i + (3 * step)] - (3 * wave[i + (2 * step)]) + (3 * wave[i + step]) - wave[i]));
        }

        return sharpest;
    }
}
