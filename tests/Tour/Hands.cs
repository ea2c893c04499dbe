using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Vardeen.Tour;

/// <summary>A player's hands on the mouse and keyboard of a display. Points are the game's logical units.</summary>
public sealed class Hands(Display display)
{
    // Each vowel with its tones.
    private const string Vowels = "aáàảãạâấầẩẫậăắằẳẵặeéèẻẽẹêếềểễệiíìỉĩịoóòỏõọôốồổỗộơớờởỡợuúùủũụưứừửữựyýỳỷỹỵ";
    private const string Tones = "\u0301\u0300\u0309\u0303\u0323";

    private string keyboard = "us";
    private (int x, int y)? at;

    /// <summary>Where the game's window begins on the screen, and its pixels to a logical unit.</summary>
    public (int left, int top, int zoom) window { get; set; } = (0, 0, 2);

    public void click(int x, int y)
    {
        point(x, y);
        run("xdotool", "click", "1");
    }

    /// <summary>Clicks, and gives the next screen time to show: the scenery never stands still, so no picture tells.</summary>
    public void clickThrough(int x, int y)
    {
        click(x, y);
        Thread.Sleep(400);
    }

    /// <summary>The same with the double click of a player in a hurry: what the first one opens must not take the second.</summary>
    public void doubleClickThrough(int x, int y)
    {
        point(x, y);
        run("xdotool", "click", "--repeat", "2", "--delay", "120", "1");
        Thread.Sleep(400);
    }

    /// <summary>Clicks again and again until it works: on a busy machine the first click may come before its button does.</summary>
    public void clickUntil(int x, int y, string what, Func<bool> isDone)
    {
        const int pausesBetweenClicks = 80;
        var pauses = 0;
        Display.waitFor(what, () =>
        {
            if (!isDone() && pauses++ % pausesBetweenClicks == 0)
            {
                click(x, y);
            }

            return isDone();
        });
    }

    public void point(int x, int y)
    {
        // A move to where the pointer is already would be waited for in vain.
        if (at != (x, y))
        {
            at = (x, y);
            run("xdotool", "mousemove", "--sync", $"{window.left + x * window.zoom}", $"{window.top + y * window.zoom}");
        }
    }

    /// <summary>Holds the button down at a point.</summary>
    public void press(int x, int y)
    {
        point(x, y);
        run("xdotool", "mousedown", "1");
    }

    public void release() => run("xdotool", "mouseup", "1");

    public void drag(int x1, int y1, int x2, int y2)
    {
        point(x1, y1);
        run("xdotool", "mousedown", "1");
        for (var i = 1; i <= 8; i++)
        {
            // While a button is down the window hears of relative moves alone.
            run("xdotool", "mousemove_relative", "--sync", "--", $"{(x2 - x1) * window.zoom / 8}", $"{(y2 - y1) * window.zoom / 8}");
            Thread.Sleep(25);
        }

        run("xdotool", "mouseup", "1");
        at = null;
    }

    /// <summary>Gives the only window the keyboard, which no window manager does here.</summary>
    public void focusWindow() => run("xdotool", "search", "--sync", "--onlyvisible", "--name", "Vardeen", "windowfocus", "--sync");

    /// <summary>Types on the keyboard that has the letters: the Vietnamese one has tones in place of digits.</summary>
    public void type(string text)
    {
        foreach (Match part in Regex.Matches(text, @"\d+|\D+"))
        {
            useKeyboard(part.Value.All(char.IsAscii) ? "us" : "vn");
            run("xdotool", "type", "--delay", "40", string.Concat(part.Value.Select(keysOf)));
        }
    }

    public void key(string key)
    {
        run("xdotool", "key", key);

        // Nobody types faster than the game steps.
        Thread.Sleep(80);
    }

    public void keyDown(string key) => run("xdotool", "keydown", key);

    public void keyUp(string key) => run("xdotool", "keyup", key);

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

    private void run(string command, params string[] arguments)
    {
        using var process = display.start(new ProcessStartInfo(command, arguments) { RedirectStandardOutput = true });
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0)
        {
            throw new InvalidOperationException($"{command} {string.Join(' ', arguments)} failed");
        }
    }
}
