using System.Collections.ObjectModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Vardeen.Host;
using Vardeen.Textures;

namespace Vardeen.Tour;

/// <summary>A virtual screen with a camera.</summary>
public sealed class Display : IDisposable
{
    private const int Width = 1024, Height = 600, PixelBytes = 4;
    private const int LooksUntilStill = 2;

    private readonly string memory = Directory.CreateTempSubdirectory("vardeen-screen").FullName;
    private readonly Process server;
    private readonly FileStream frames;

    public Display()
    {
        // It takes a free number and tells it; what it shows lies in a file, which is far quicker to read than to ask for.
        server = Process.Start(new ProcessStartInfo("Xvfb",
            ["-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-nolisten", "tcp", "-nocursor", "-fbdir", memory])
        {
            RedirectStandardOutput = true,
            // It complains about each number that is taken.
            RedirectStandardError = true,
        })!;
        server.BeginErrorReadLine();
        name = ":" + (server.StandardOutput.ReadLine() ?? throw new InvalidOperationException("no virtual screen"));
        frames = new FileStream(Path.Combine(memory, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite, bufferSize: 0);
    }

    public string name { get; }

    public Pixels photograph() => new(Width, Height, part(0, 0, Width, Height));

    /// <summary>The pixels of a part of the screen, as pictures have them.</summary>
    public byte[] part(int left, int top, int width, int height)
    {
        var screen = frame();
        var pixels = new byte[width * height * PixelBytes];
        for (var i = 0; i < width * height; i++)
        {
            int from = ((top + i / width) * Width + left + i % width) * PixelBytes, to = i * PixelBytes;
            (pixels[to], pixels[to + 1], pixels[to + 2], pixels[to + 3]) = (screen[from + 2], screen[from + 1], screen[from], byte.MaxValue);
        }

        return pixels;
    }

    /// <summary>Waits until the picture has stopped changing, for screens that the server knows nothing of.</summary>
    public void waitForStillness()
    {
        string? last = null;
        var still = 0;
        waitFor("a still picture", () =>
        {
            var now = fingerprint();
            still = now == last ? still + 1 : 0;
            last = now;
            return still == LooksUntilStill;
        }, 250);
    }

    /// <summary>Whether anything but black is shown. The fourth byte of a pixel says nothing: a window that is still empty sets it.</summary>
    public bool hasPicture()
    {
        const uint colours = 0xFFFFFF;
        foreach (var pixel in MemoryMarshal.Cast<byte, uint>(frame()))
        {
            if ((pixel & colours) != 0)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>What the screen looks like now, as a short text to compare.</summary>
    public string fingerprint() => Convert.ToHexString(SHA1.HashData(frame()));

    public static void waitFor(string what, Func<bool> done, int pauseMs = 50, int seconds = 60)
    {
        var clock = Stopwatch.StartNew();
        while (!done())
        {
            if (clock.Elapsed.TotalSeconds > seconds)
            {
                throw new TimeoutException($"waited {seconds} s for {what}");
            }

            Thread.Sleep(pauseMs);
        }
    }

    /// <summary>Starts a program that shows itself here.</summary>
    public Process start(ProcessStartInfo command, IReadOnlyDictionary<string, string>? settings = null)
    {
        command.Environment["DISPLAY"] = name;
        // Typing Vietnamese takes a locale that knows it, which a bare machine doesn't set.
        command.Environment["LC_ALL"] = "C.UTF-8";
        foreach (var (key, value) in settings ?? ReadOnlyDictionary<string, string>.Empty)
        {
            command.Environment[key] = value;
        }

        return Process.Start(command) ?? throw new InvalidOperationException($"{command.FileName} did not start");
    }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
        frames.Dispose();
        Directory.Delete(memory, true);
    }

    /// <summary>The pixels: blue, green, red and nothing. Two looks have to agree, or the game was just painting.</summary>
    private byte[] frame()
    {
        const int mostLooks = 10;
        byte[] before = look(), now = look();
        for (var i = 0; i < mostLooks && !now.AsSpan().SequenceEqual(before); i++)
        {
            (before, now) = (now, look());
        }

        return now;
    }

    private byte[] look()
    {
        var pixels = new byte[Width * Height * PixelBytes];
        frames.Seek(-pixels.Length, SeekOrigin.End);
        frames.ReadExactly(pixels);
        return pixels;
    }
}
