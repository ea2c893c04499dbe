using Vardeen.Net;
using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>The login screen as a player uses it.</summary>
internal sealed class WayIn(Tourist tourist, GameServer server)
{
    public const int Middle = 256, PlayButton = 157, AccountButton = 192, ServerButton = 227;
    private const int FormButtons = 204, OkButton = 211, RegisterButton = 301;

    private readonly Display display = tourist.display;

    /// <summary>Starts the client and waits for the login screen, or for what a saved account makes of it.</summary>
    public void start()
    {
        tourist.startClient(new Uri(server.address));
        Thread.Sleep(3500);
    }

    public void fillForm(string name, string password)
    {
        click(Middle, AccountButton);
        display.type(name);
        display.key("Tab");
        display.type(password);
    }

    public void register(string name, string password)
    {
        fillForm(name, password);
        click(RegisterButton, FormButtons);
        Thread.Sleep(500);
    }

    /// <summary>Logs in, and waits until the answer shows.</summary>
    public void logIn(string name, string password)
    {
        bool isHeard = false;
        server.received += (_, command) => isHeard |= command == Cmd_Message.LOGIN;
        fillForm(name, password);
        click(OkButton, FormButtons);
        click(Middle, PlayButton);
        Display.waitFor("the login", () => isHeard);
        Thread.Sleep(700);
    }

    /// <summary>Closes the notice of the registration and plays on with the new account.</summary>
    public void playOn()
    {
        display.key("Return");
        Thread.Sleep(300);
        click(Middle, PlayButton);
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
            server.inTurn(() => found = server.online.Select(player => player.account?.name).FirstOrDefault(n => n?.StartsWith(name, StringComparison.Ordinal) == true));
            return found != null;
        });
        Thread.Sleep(1000);
        return found!;
    }
}
