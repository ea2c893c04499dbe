/*
 * Turns channels of samples into an Ogg Vorbis file in memory by piping them through the oggenc
 * program, which must be installed. The samples are interleaved as 16-bit numbers, written to its
 * input, and the file is collected from its output. No temporary file is involved.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Vardeen.Art.Sound;

/// <summary>Writes sounds as Ogg Vorbis with the system's encoder. The same sound always gives the same bytes.</summary>
public static class Ogg
{
    /// <summary>
    /// The first channel sets the length, so the others must be at least as long.
    /// </summary>
    public static byte[] encode(float[][] channels, double quality, int serial)
    {
        var samples = new short[channels[0].Length * channels.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            // With two channels, i = 5 is sample 2 of channel 1. The clamp keeps loud samples from
            // wrapping round to the opposite sign.
            samples[i] = (short)Math.Round(Math.Clamp(channels[i % channels.Length][i / channels.Length], -1, 1) * short.MaxValue);
        }

        // Raw samples carry no header, so rate, width and channels have to be told. The fixed
        // serial keeps the bytes repeatable, and the invariant culture keeps a decimal comma out
        // of the quality.
        string[] arguments =
        [
            "--quiet", "--raw", "--raw-bits=16", $"--raw-rate={Clip.RATE}", $"--raw-chan={channels.Length}",
            "--quality=" + quality.ToString(CultureInfo.InvariantCulture), $"--serial={serial}", "--output=-", "-",
        ];
        using var encoder = Process.Start(new ProcessStartInfo("oggenc", arguments)
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        var file = new MemoryStream();
        // Reading starts before writing; otherwise both programs could wait for ever, each on a
        // full pipe.
        var reading = encoder.StandardOutput.BaseStream.CopyToAsync(file);
        encoder.StandardInput.BaseStream.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
        // Only the closed input tells the encoder that the sound is over.
        encoder.StandardInput.Close();
        reading.Wait();
        encoder.WaitForExit();
        return encoder.ExitCode == 0 ? file.ToArray() : throw new InvalidOperationException("oggenc failed");
    }
}
