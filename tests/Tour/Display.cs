using System.Collections.ObjectModel;
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Vardeen.Tour;

/// <summary>A virtual screen, with hands for its mouse and keyboard and a camera.</summary>
public sealed class Display : IDisposable
{
    private const int Width = 1024, Height = 600;

    // Each vowel with its tones.
    private const string Vowels = "aáàảãạâấầẩẫậăắằẳẵặeéèẻẽẹêếềểễệiíìỉĩịoóòỏõọôốồổỗộơớờởỡợuúùủũụưứừửữựyýỳỷỹỵ";
    private const string Tones = "\u0301\u0300\u0309\u0303\u0323";

    private readonly Process server;
    private string keyboard = "us";
    private (int x, int y)? at;

    public Display()
    {
        name = Enumerable.Range(90, 200).Select(n => $":{n}").First(d => !File.Exists($"/tmp/.X{d[1..]}-lock"));
        server = start(new ProcessStartInfo("Xvfb", [name, "-screen", "0", $"{Width}x{Height}x24", "-nolisten", "tcp"]));
        waitFor("the virtual screen", () => File.Exists($"/tmp/.X11-unix/X{name[1..]}"));
    }

    public string name { get; }

    /// <summary>Clicks a point given in the game's logical units.</summary>
    public void click(int x, int y)
    {
        point(x, y);
        hand("click", "1");
    }

    public void point(int x, int y)
    {
        // A move to where the pointer is already would be waited for in vain.
        if (at != (x, y))
        {
            at = (x, y);
            hand("mousemove", "--sync", $"{x * 2}", $"{y * 2}");
        }
    }

    public void drag(int x1, int y1, int x2, int y2)
    {
        point(x1, y1);
        hand("mousedown", "1");
        for (var i = 1; i <= 8; i++)
        {
            // While a button is down the window hears of relative moves alone.
            hand("mousemove_relative", "--sync", "--", $"{(x2 - x1) * 2 / 8}", $"{(y2 - y1) * 2 / 8}");
            Thread.Sleep(25);
        }

        hand("mouseup", "1");
        at = null;
    }

    /// <summary>Gives the only window the keyboard, which no window manager does here.</summary>
    public void focusWindow() => hand("search", "--onlyvisible", "--name", "Vardeen", "windowfocus", "--sync");

    /// <summary>Types on the keyboard that has the letters: the Vietnamese one has tones in place of digits.</summary>
    public void type(string text)
    {
        foreach (Match part in Regex.Matches(text, @"\d+|\D+"))
        {
            useKeyboard(part.Value.All(char.IsAscii) ? "us" : "vn");
            hand("type", "--delay", "40", string.Concat(part.Value.Select(keysOf)));
        }
    }

    public void key(string key) => hand("key", key);

    public void keyDown(string key) => hand("keydown", key);

    public void keyUp(string key) => hand("keyup", key);

    public void photograph(string file) => run("import", "-silent", "-window", "root", file);

    /// <summary>Waits until the picture has stopped changing, for screens that the server knows nothing of.</summary>
    public void waitForStillness(string before = "")
    {
        var last = before;
        waitFor("a still picture", () =>
        {
            var now = fingerprint();
            var still = now == last && now != before;
            last = now;
            return still;
        }, 250);
    }

    /// <summary>Whether a point of the screen is anything but black.</summary>
    public bool isLit(int x, int y) =>
        run("import", "-silent", "-window", "root", "-crop", $"1x1+{x * 2}+{y * 2}", "-format", "%[fx:maxima>0]", "info:-") == "1";

    /// <summary>What the screen looks like now, as a short text to compare.</summary>
    public string fingerprint() => run("import", "-silent", "-window", "root", "-format", "%#", "info:-");

    public static void waitFor(string what, Func<bool> done, int pauseMs = 50, int seconds = 30)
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
    }

    private void useKeyboard(string layout)
    {
        if (layout != keyboard)
        {
            // The window hears of the change a little later.
            Thread.Sleep(300);
            run("setxkbmap", layout);
            Thread.Sleep(300);
            keyboard = layout;
        }
    }

    /// <summary>A toned vowel takes two keys, the tone last.</summary>
    private static string keysOf(char letter)
    {
        var form = Vowels.IndexOf(char.ToLowerInvariant(letter));
        var tone = form % (Tones.Length + 1);
        if (tone <= 0)
        {
            return letter.ToString();
        }

        var vowel = Vowels[form - tone];
        return $"{(char.IsUpper(letter) ? char.ToUpperInvariant(vowel) : vowel)}{Tones[tone - 1]}";
    }

    private void hand(params string[] arguments) => run("xdotool", arguments);

    private string run(string command, params string[] arguments)
    {
        using var process = start(new ProcessStartInfo(command, arguments) { RedirectStandardOutput = true });
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? output : throw new InvalidOperationException($"{command} {string.Join(' ', arguments)} failed");
    }
}
