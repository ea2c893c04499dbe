/*
 * Reads three rounds of a looped sound and checks that the second and third repeat the first,
 * sample for sample.
 */
using Xunit;

namespace Vardeen.Desktop.Tests;

public class OggLoopTests
{
    [Fact]
    public void TheEndRunsIntoTheStartWithoutASeam()
    {
        using var loop = new OggLoop(File.ReadAllBytes("files/tone.ogg"));
        var rounds = new short[3 * loop.length];

        // The second read has to go on at sample 1000.
        loop.read(rounds.AsSpan(0, 1000));
        loop.read(rounds.AsSpan(1000));

        var round = rounds[..loop.length];
        Assert.Contains(round, sample => sample != 0);
        Assert.Equal(round, rounds[loop.length..(2 * loop.length)]);
        Assert.Equal(round, rounds[(2 * loop.length)..]);
    }
}
