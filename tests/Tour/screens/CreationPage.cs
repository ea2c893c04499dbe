/*
 * Works the creation screen by clicks at fixed points, typing and a captioned button; create
 * returns only once the selection screen takes input, or fails by timeout.
 */
namespace Vardeen.Tour.Screens;

/// <summary>A new character's class, hair and name.</summary>
internal sealed class CreationPage(Tourist tourist)
{
    public const int Classes = 6;
    private const int NextValue = 302, Class = 93, Hair = 129;

    private readonly Hands hands = tourist.hands;

    public void nextClass() => hands.click(NextValue, Class);

    public void nextHair() => hands.click(NextValue, Hair);

    public void type(string name) => hands.type(name);

    public void create()
    {
        hands.press("Tạo");
        tourist.awaitView("SelectCharScreen");
    }
}
