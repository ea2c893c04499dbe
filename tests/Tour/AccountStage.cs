using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>Accounts over time: registered ones and one that the server makes, restarts, and a login that has to wait.</summary>
public static class AccountStage
{
    private const int Middle = 256, PlayButton = 157, AccountButton = 192, FormButtons = 204, OkButton = 211, RegisterButton = 301;
    private const int FirstPlace = 176, Places = 220;

    public static async Task play(Tourist tourist)
    {
        await using var server = await GameServer.start(0);
        var address = new Uri(server.address);
        Display display = tourist.display;

        start(tourist, address);
        register(tourist, "dongque", "Ứng12");
        tourist.photograph("registered");
        display.key("Return");
        Thread.Sleep(300);
        display.click(Middle, PlayButton);
        awaitAccount(server, "dongque");
        tourist.photograph("first-character");

        start(tourist, address);
        awaitAccount(server, "dongque");
        tourist.photograph("back-again");

        tourist.forget();
        start(tourist, address);
        register(tourist, "vardenauto", "x");
        tourist.photograph("made-by-the-server");
        display.key("Return");
        Thread.Sleep(300);
        display.click(Middle, PlayButton);
        string made = awaitAccount(server, "vardenauto");
        for (int restart = 0; restart < 3; restart++)
        {
            start(tourist, address);
            awaitAccount(server, made);
        }
        tourist.photograph("third-restart");

        tourist.forget();
        start(tourist, address);
        logIn(tourist, "doicho");
        awaitAccount(server, "doicho");
        display.click(FirstPlace, Places);
        Thread.Sleep(2500);
        tourist.photograph("waiting");
        Display.waitFor("the chosen character", () => server.online.Any(player => player.character != null));
        Thread.Sleep(3000);
        tourist.photograph("let-in");

        tourist.forget();
        start(tourist, address);
        logIn(tourist, "bahiepsi");
        awaitAccount(server, "bahiepsi");
        tourist.photograph("three-characters");
    }

    private static void logIn(Tourist tourist, string name)
    {
        fill(tourist, name, name);
        tourist.display.click(OkButton, FormButtons);
        Thread.Sleep(300);
        tourist.display.click(Middle, PlayButton);
    }

    private static void start(Tourist tourist, Uri address)
    {
        tourist.startClient(address);
        Thread.Sleep(3500);
    }

    private static void register(Tourist tourist, string name, string password)
    {
        fill(tourist, name, password);
        tourist.display.click(RegisterButton, FormButtons);
        Thread.Sleep(800);
    }

    private static void fill(Tourist tourist, string name, string password)
    {
        Display display = tourist.display;
        display.click(Middle, AccountButton);
        Thread.Sleep(300);
        display.type(name);
        display.key("Tab");
        display.type(password);
    }

    /// <summary>Waits for a player whose account begins so, and returns its whole name.</summary>
    private static string awaitAccount(GameServer server, string name)
    {
        string? found = null;
        Display.waitFor($"the login of {name}", () =>
        {
            server.inTurn(() => found = server.online.Select(player => player.account?.name).FirstOrDefault(n => n?.StartsWith(name, StringComparison.Ordinal) == true));
            return found != null;
        });
        Thread.Sleep(1500);
        return found!;
    }
}
