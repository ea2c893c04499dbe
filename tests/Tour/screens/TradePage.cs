using Vardeen.Net;

namespace Vardeen.Tour.Screens;

/// <summary>The window of a trade: the bag on the right, both offers on the left.</summary>
internal sealed class TradePage(Tourist tourist)
{
    private const int Cell = 26, Left = 178, Top = 67, Buttons = 264, Middle = 256;

    private readonly Hands hands = tourist.hands;

    /// <summary>Selects a place of the bag; once more offers what lies there.</summary>
    public void tapBag(int place) => tap(3 + place % 3, place / 3);

    public void tapOffer(int slot) => tap(slot % 3, 3 + slot / 3);

    public void offer(int place)
    {
        tapBag(place);
        var isHeard = tourist.hears(Cmd_Message.BUY_SELL);
        tapBag(place);
        Display.waitFor("an offer", isHeard);
    }

    public void say(string text)
    {
        hands.clickThrough(Middle + 4 * Cell - 25, 36);
        hands.type(text);
        hands.key("Return");
        Thread.Sleep(300);
        tourist.photograph("chat");
        hands.key("Escape");
        Thread.Sleep(300);
    }

    /// <summary>The first button: the menu with the lock, and then the deal.</summary>
    public void pressFirst()
    {
        hands.click(Middle - 50, Buttons);
        Thread.Sleep(600);
    }

    /// <summary>Confirms what is asked, by keys.</summary>
    public void confirm(params string[] keys)
    {
        var isHeard = tourist.hears(Cmd_Message.BUY_SELL);
        foreach (var key in keys)
        {
            hands.key(key);
            Thread.Sleep(250);
        }

        Display.waitFor("an answer in the trade", isHeard);
        Thread.Sleep(700);
    }

    private void tap(int column, int row)
    {
        hands.click(Left + column * Cell + Cell / 2, Top + row * Cell + Cell / 2);
        Thread.Sleep(500);
    }
}
