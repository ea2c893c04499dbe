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

    /// <summary>Lets the words come to their end.</summary>
    public static void read() => Thread.Sleep(2500);
}
