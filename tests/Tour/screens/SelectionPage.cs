using Vardeen.Net;

namespace Vardeen.Tour.Screens;

/// <summary>An account's characters, on three floating islands.</summary>
internal sealed class SelectionPage(Tourist tourist)
{
    private const int FirstPlace = 176, PlaceWidth = 80, Places = 205;
    private const int MiddlePlace = 256, MiddleFigure = 185;
    private const int ExitX = 28, ExitY = 285;

    private readonly Hands hands = tourist.hands;

    /// <summary>Chooses the character at one of the three places.</summary>
    public void choose(int place)
    {
        hands.clickUntil(FirstPlace + PlaceWidth * place, Places, "the choice", tourist.hears(Cmd_Message.SELECT_CHAR));
        Thread.Sleep(700);
    }

    /// <summary>Taps the middle one and looks at once, while it answers.</summary>
    public void tapMiddle()
    {
        hands.click(MiddlePlace, MiddleFigure);
        Thread.Sleep(100);
    }

    public void leave() => hands.doubleClickThrough(ExitX, ExitY);
}
