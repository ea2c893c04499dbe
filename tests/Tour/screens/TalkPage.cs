using Vardeen.Net;

namespace Vardeen.Tour.Screens;

/// <summary>A villager's words with the answers under them, and the menus to which they lead.</summary>
internal sealed class TalkPage(Tourist tourist)
{
    private const int Middle = 256, Side = 50, LastButtons = 267, ButtonRow = 35;
    private const int MenuMiddle = 170, MenuRow = 32;

    private readonly Hands hands = tourist.hands;

    /// <summary>Asks what the villager has to offer, by the first of its answers.</summary>
    public void ask(int answers = 2) =>
        hands.clickUntil(Middle - Side, answers > 2 ? LastButtons - ButtonRow : LastButtons, "the talk", tourist.hears(Cmd_Message.NPC_INFO));

    /// <summary>Opens the quests of a villager who has some.</summary>
    public void openQuests() => hands.click(Middle + Side, LastButtons - ButtonRow);

    public void choose(int row, int rows) => hands.click(Middle, MenuMiddle + MenuRow * (2 * row + 1 - rows) / 2);

    /// <summary>Goes down a menu by keys, which begin before its first row.</summary>
    public void chooseByKeys(int row)
    {
        for (var i = 0; i <= row; i++)
        {
            press("Down");
        }

        press("Return");
    }

    /// <summary>Presses the chosen button. The words have to be read first.</summary>
    public void press(string key)
    {
        hands.key(key);
        Thread.Sleep(250);
    }

    /// <summary>Waits for somebody to speak over a window, and for the last word.</summary>
    public void hear()
    {
        Display.waitFor("somebody's words", () => isWood(tourist, (120, 284), (200, 284), (390, 284)));
        byte[] before, now = words();
        do
        {
            Thread.Sleep(200);
            (before, now) = (now, words());
        }
        while (!now.AsSpan().SequenceEqual(before));

        // A box with more answers is higher; what lies around a low one may move.
        byte[] words()
        {
            var top = isWood(tourist, (110, 198), (110, 206)) ? 196 : 216;
            return tourist.display.part(2 * 110, 2 * top, 2 * 200, 2 * (286 - top));
        }
    }

    /// <summary>Whether the dark wood of windows is all that these points show.</summary>
    public static bool isWood(Tourist tourist, params (int x, int y)[] points) =>
        Array.TrueForAll(points, point => tourist.display.colourAt(point.x, point.y) is 0x4A2C2A or 0x3E2424);

    /// <summary>Lets the words come to their end.</summary>
    public static void read() => Thread.Sleep(2500);
}
