using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Vardeen.Tour;

/// <summary>
/// A player's hands on the mouse and keyboard of a display. Each move ends when the game has had time to follow it, however
/// long that takes here. Points are the game's logical units.
/// </summary>
public sealed class Hands(Tourist tourist) : IDisposable
{
    // A click is seen pressed by one step, released by another, and acts in the third.
    private const int StepsOfClick = 4, StepsOfKey = 2;

    // Each vowel with its tones.
    private const string Vowels = "aáàảãạâấầẩẫậăắằẳẵặeéèẻẽẹêếềểễệiíìỉĩịoóòỏõọôốồổỗộơớờởỡợuúùủũụưứừửữựyýỳỷỹỵ";
    private const string Tones = "\u0301\u0300\u0309\u0303\u0323";

    private Process? tool;
    private string keyboard = "us";

    /// <summary>Where the game's window begins on the screen, and its pixels to a logical unit.</summary>
    public (int left, int top, int zoom) window { get; set; } = (0, 0, 2);

    /// <summary>Waits for a button or row with this caption, and clicks it.</summary>
    public void press(string caption)
    {
        var shown = tourist.await($"'{caption}'", sight => sight.isOpen && sight.find(caption) != null).find(caption)!;
        click(shown.x, shown.y, "1");
    }

    /// <summary>Clicks, and then at once a button that this shows for a moment.</summary>
    public void clickThenPress(int x, int y, string caption)
    {
        awaitView();
        run($"mousemove {onDisplay(x, y)} click 1");
        press(caption);
    }

    public void click(int x, int y)
    {
        awaitView();
        click(x, y, "1");
    }

    /// <summary>The double click of a player in a hurry: what the first one opens must not take the second.</summary>
    public void doubleClick(int x, int y)
    {
        awaitView();
        click(x, y, "--repeat 2 --delay 120 1");
    }

    /// <summary>Holds the button down at a point.</summary>
    public void hold(int x, int y)
    {
        awaitView();
        run($"mousemove {onDisplay(x, y)} mousedown 1");
        tourist.pass(StepsOfKey);
    }

    public void release()
    {
        run("mouseup 1");
        tourist.pass(StepsOfClick);
    }

    public void drag(int x1, int y1, int x2, int y2)
    {
        const int moves = 8;
        hold(x1, y1);
        for (var i = 1; i <= moves; i++)
        {
            // While a button is down the window hears of relative moves alone.
            run($"mousemove_relative -- {(x2 - x1) * window.zoom / moves} {(y2 - y1) * window.zoom / moves}");
            tourist.pass(1);
        }

        release();
    }

    /// <summary>Gives the only window the keyboard, which no window manager does here.</summary>
    public void focusWindow() => run("search --sync --onlyvisible --name Vardeen windowfocus --sync");

    /// <summary>Types on the keyboard that has the letters: the Vietnamese one has tones in place of digits.</summary>
    public void type(string text)
    {
        foreach (Match part in Regex.Matches(text, @"[\p{L} ]+|[^\p{L} ]+"))
        {
            useKeyboard(part.Value.All(char.IsAscii) ? "us" : "vn");
            run($"type --delay 40 \"{string.Concat(part.Value.Select(keysOf))}\"");
        }

        tourist.pass(StepsOfKey);
    }

    /// <summary>Empties the field that is typed into.</summary>
    public void erase()
    {
        run("key --repeat 24 --delay 20 BackSpace");
        tourist.pass(StepsOfKey);
    }

    public void keys(params string[] keys)
    {
        foreach (var key in keys)
        {
            awaitView();
            run("key " + key);
            tourist.pass(StepsOfKey);
        }
    }

    /// <summary>Hammers on a key for half a second.</summary>
    public void hammer(string key)
    {
        awaitView();
        run($"key --repeat 6 --delay 80 {key}");
        tourist.pass(StepsOfKey);
    }

    public void keyDown(string key)
    {
        run("keydown " + key);
        tourist.pass(StepsOfKey);
    }

    public void keyUp(string key)
    {
        run("keyup " + key);
        tourist.pass(StepsOfKey);
    }

    public void Dispose()
    {
        tool?.StandardInput.Close();
        tool?.WaitForExit();
        tool?.Dispose();
        tool = null;
    }

    private void awaitView() => tourist.await("a view that takes a press", static sight => sight.isOpen);

    private void click(int x, int y, string how)
    {
        run($"mousemove {onDisplay(x, y)} click {how}");
        tourist.pass(StepsOfClick);
    }

    private string onDisplay(int x, int y) => $"{window.left + x * window.zoom} {window.top + y * window.zoom}";

    private void useKeyboard(string layout)
    {
        if (layout != keyboard)
        {
            // The window has to hear of the last letters before the change, and of the change before the next ones.
            tourist.pass(StepsOfKey);
            using var change = tourist.display.start(new ProcessStartInfo("setxkbmap", [layout]));
            change.WaitForExit();
            // Its letters are those of the keyboard that it began with.
            Dispose();
            tourist.pass(StepsOfKey);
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

    /// <summary>Asks for the pointer's place at the end: the answer comes when the display has heard the rest.</summary>
    private void run(string moves)
    {
        tool ??= tourist.display.start(new ProcessStartInfo("stdbuf", ["--output=L", "xdotool", "-"]) { RedirectStandardInput = true, RedirectStandardOutput = true });
        tool.StandardInput.WriteLine(moves);
        tool.StandardInput.WriteLine("getmouselocation");
        if (tool.StandardOutput.ReadLine() == null)
        {
            throw new InvalidOperationException($"'{moves}' failed");
        }
    }
}
