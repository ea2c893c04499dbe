using NVorbis;

namespace Vardeen.Desktop;

/// <summary>An Ogg file that never ends: its last sample is followed by its first.</summary>
public sealed class OggLoop : IDisposable
{
    private readonly byte[] file;
    private readonly float[] samples = new float[8192];
    private VorbisReader reader;

    public OggLoop(byte[] file)
    {
        this.file = file;
        reader = new VorbisReader(new MemoryStream(file));
    }

    public int sampleRate => reader.SampleRate;

    public int channels => reader.Channels;

    /// <summary>Length of one round, in samples of all channels.</summary>
    public int length => (int)reader.TotalSamples * channels;

    /// <summary>Fills a buffer with the next samples, 16 bits each, channels interleaved.</summary>
    public void read(Span<short> buffer)
    {
        var isRestarted = false;
        while (buffer.Length > 0)
        {
            var count = reader.ReadSamples(samples, 0, Math.Min(samples.Length, buffer.Length));
            for (var i = 0; i < count; i++)
            {
                buffer[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
            }

            buffer = buffer[count..];
            if (count == 0 && isRestarted)
            {
                buffer.Clear();
                return;
            }

            isRestarted = count == 0;
            if (isRestarted)
            {
                // Seeking back would drop the first few samples, which is heard as a click.
                reader.Dispose();
                reader = new VorbisReader(new MemoryStream(file));
            }
        }
    }

    public void Dispose() => reader.Dispose();
}
