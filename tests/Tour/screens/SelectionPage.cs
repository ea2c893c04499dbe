namespace Vardeen.Tour.Screens;

/// <summary>An account's characters, on three floating islands.</summary>
internal sealed class SelectionPage(Tourist tourist)
{
    private const int FirstPlace = 176, PlaceWidth = 80, Places = 205;

    private readonly Hands hands = tourist.hands;

    /// <summary>Chooses the character at one of the three places.</summary>
    public void choose(int place)
    {
        tourist.awaitView("SelectCharScreen");
        hands.click(FirstPlace + PlaceWidth * place, Places);
    }

    public void leave()
    {
        hands.keys("Escape");
        tourist.awaitView("LoginScreen");
    }
}
