using Vardeen.Net;
using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>The login screen as a player uses it.</summary>
internal sealed class WayIn(Tourist tourist, GameServer server)
{
    public const int Middle = 256, PlayButton = 157, AccountButton = 192, ServerButton = 227;
    private const int FormButtons = 204, OkButton = 211, RegisterButton = 301;
    private const int FirstPlace = 176, PlaceWidth = 80, Places = 205;

    private readonly Display display = tourist.display;

    /// <summary>Starts the client and waits for the login screen, or for what a saved account makes of it.</summary>
    public void start()
    {
        tourist.startClient(new Uri(server.address));
        // The logo stands on black.
        Display.waitFor("the login screen", () => display.isLit(1, Middle));
        Thread.Sleep(500);
    }

    public void register(string name, string password)
    {
        fillForm(name, password);
        clickUntilHeard(RegisterButton, FormButtons, Cmd_Message.REGISTER_ACCOUNT);
    }

    /// <summary>Logs in, and waits until the answer shows.</summary>
    public void logIn(string name, string password)
    {
        fillForm(name, password);
        click(OkButton, FormButtons);
        clickUntilHeard(Middle, PlayButton, Cmd_Message.LOGIN);
    }

    /// <summary>Closes the notice of the registration, plays on with the new account and returns its name.</summary>
    public string playOn(string name)
    {
        display.key("Return");
        Thread.Sleep(300);
        click(Middle, PlayButton);
        return awaitAccount(name);
    }

    /// <summary>Clicks, and gives the next screen time to show: the scenery never stands still, so no picture tells.</summary>
    public void click(int x, int y)
    {
        display.click(x, y);
        Thread.Sleep(400);
    }

    /// <summary>Waits for a player whose account begins so, and returns its whole name.</summary>
    public string awaitAccount(string name)
    {
        string? found = null;
        Display.waitFor($"the login of {name}", () =>
        {
            found = server.online.Select(player => player.account?.name).FirstOrDefault(n => n?.StartsWith(name, StringComparison.Ordinal) == true);
            return found != null;
        });
        Thread.Sleep(1000);
        return found!;
    }

    /// <summary>Chooses the character at one of the three places.</summary>
    public void choose(int place) => clickUntilHeard(FirstPlace + PlaceWidth * place, Places, Cmd_Message.SELECT_CHAR);

    /// <summary>Waits until the chosen character stands on its map, and the map is seen.</summary>
    public static void awaitMap(GameServer server)
    {
        Display.waitFor("the map", () => server.online.Any(player => player.isOnMap));
        Thread.Sleep(1500);
    }

    private void fillForm(string name, string password)
    {
        click(Middle, AccountButton);
        display.type(name);
        display.key("Tab");
        display.type(password);
    }

    /// <summary>On a busy machine the first click may come before its button does.</summary>
    private void clickUntilHeard(int x, int y, sbyte request)
    {
        const int pauseMs = 50, pausesBetweenClicks = 80;
        var isHeard = false;
        var pauses = 0;
        server.received += (_, command) => isHeard |= command == request;
        Display.waitFor($"request {request}", () =>
        {
            if (!isHeard && pauses++ % pausesBetweenClicks == 0)
            {
                display.click(x, y);
            }

            return isHeard;
        }, pauseMs);
        Thread.Sleep(700);
    }
}
