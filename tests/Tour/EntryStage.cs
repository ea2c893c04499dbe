using Vardeen.Net;
using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>The way in: logo, login, registration, servers, editions, and a character of every class.</summary>
public static class EntryStage
{
    private const int Middle = 256;
    private const int PlayButton = 157, AccountButton = 192, ServerButton = 227;
    private const int FormButtons = 204, OkButton = 211, RegisterButton = 301;

    public static async Task play(Tourist tourist)
    {
        await using var server = await GameServer.start(0);
        var heard = new Ears(server);
        Display display = tourist.display;
        var address = new Uri(server.address);

        tourist.startClient(address);
        tourist.photograph("logo");
        awaitLogin(tourist);
        tourist.photograph("login");

        fillForm(display, "nguoimoi", "sai");
        tourist.photograph("form");
        display.click(OkButton, FormButtons);
        Thread.Sleep(300);
        display.click(Middle, PlayButton);
        heard.wait(Cmd_Message.LOGIN);
        Thread.Sleep(500);
        tourist.photograph("refused");
        display.key("Return");

        fillForm(display, "", "");
        display.key("BackSpace");
        display.key("BackSpace");
        display.key("BackSpace");
        display.type("nguoimoi");
        display.click(OkButton, FormButtons);
        Thread.Sleep(300);
        display.click(Middle, PlayButton);
        heard.wait(Cmd_Message.LOGIN);
        Thread.Sleep(1000);
        for (var i = 0; i < 6; i++)
        {
            tourist.photograph("create" + i);
            display.click(288, 93);
            Thread.Sleep(1200);
        }
    }

    private static void awaitLogin(Tourist tourist) => Thread.Sleep(3000);

    private static void fillForm(Display display, string name, string password)
    {
        display.click(Middle, AccountButton);
        Thread.Sleep(300);
        display.type(name);
        display.key("Tab");
        display.type(password);
    }

    /// <summary>Counts what the server hears, so that the tour never waits for less or more than that.</summary>
    private sealed class Ears
    {
        private readonly System.Collections.Concurrent.ConcurrentDictionary<int, int> heard = [];

        public Ears(GameServer server) => server.received += (_, command) => heard.AddOrUpdate(command, 1, (_, count) => count + 1);

        public void wait(int command)
        {
            Display.waitFor($"message {command}", () => heard.GetValueOrDefault(command) > 0);
            heard[command] = 0;
        }
    }
}
