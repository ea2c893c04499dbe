/*
 * Clicks a fixed point in the list, and returns once the login screen is the view again.
 */
namespace Vardeen.Tour.Screens;

/// <summary>The list of servers.</summary>
internal sealed class ServersPage(Tourist tourist)
{
    private const int Middle = 256, SecondServer = 175;

    public void chooseSecond()
    {
        tourist.hands.click(Middle, SecondServer);
        tourist.awaitView("LoginScreen");
    }
}
