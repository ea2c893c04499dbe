using Vardeen.Net;

namespace Vardeen.Tour.Screens;

/// <summary>The window of a trade: the bag on the right, both offers on the left.</summary>
internal sealed class TradePage(Tourist tourist)
{
    public const string Screen = "Buy_Sell_Screen";
    private const int Cell = 26, Left = 178, Top = 67, ChatX = 335, ChatY = 36;

    private readonly Hands hands = tourist.hands;

    public void tapOffer(int slot) => tap(slot % 3, 3 + slot / 3);

    /// <summary>Offers what lies in a place of the bag: the first tap selects it.</summary>
    public void offer(int place)
    {
        tapBag(place);
        var isHeard = tourist.hears(Cmd_Message.BUY_SELL);
        tapBag(place);
        Display.waitFor("an offer", isHeard);
    }

    public void say(string text)
    {
        hands.click(ChatX, ChatY);
        tourist.awaitView("InputDialog");
        hands.type(text);
        hands.keys("Return");
        tourist.photograph("chat");
        hands.keys("Escape");
    }

    /// <summary>Presses buttons one after the other, and waits for what the last one sends.</summary>
    public void answer(params string[] buttons)
    {
        var isHeard = tourist.hears(Cmd_Message.BUY_SELL);
        Array.ForEach(buttons, hands.press);
        Display.waitFor("an answer in the trade", isHeard);
    }

    private void tapBag(int place) => tap(3 + place % 3, place / 3);

    private void tap(int column, int row) => hands.click(Left + column * Cell + Cell / 2, Top + row * Cell + Cell / 2);
}
