namespace Vardeen.Tour;

/// <summary>The way in.</summary>
public static class EntryStage
{
    public static async Task play(Tourist tourist)
    {
        Display display = tourist.display;
        await using var server = await PracticeServer.GameServer.start(0);
        tourist.startClient(new Uri(server.address));
        tourist.photograph("logo");
        Thread.Sleep(3500);
        tourist.photograph("login");
        display.click(256, 191);
        Thread.Sleep(400);
        tourist.photograph("form");
        display.type("hiepsi");
        display.key("Tab");
        display.type("Ứng12");
        Thread.Sleep(400);
        tourist.photograph("form-filled");
        display.key("Return");
        Thread.Sleep(400);
        tourist.photograph("named");
        display.click(256, 226);
        Thread.Sleep(600);
        tourist.photograph("servers");
    }
}
