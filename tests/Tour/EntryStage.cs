/*
 * Walks through the screens before and just after entering the world, and photographs each. play
 * covers login, registration, the server list and an account with three characters, create makes a
 * character in between, and showEditions restarts the client under other editions. All three share
 * one tourist and one WayIn, and each step relies on the screen that the step before left open.
 */
using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>The way in: logo, login, registration, a character of every class, the story, servers and editions.</summary>
public static class EntryStage
{
    /// <summary>
    /// Points to click: Values is the x of both the class and hair buttons, whose own numbers are
    /// their y. CreateButton is an x, and CreationButtons its y.
    /// </summary>
    private const int Values = 302, ClassButton = 93, HairButton = 129, CreateButton = 206, CreationButtons = 245;
    private const int MiddlePlace = 256, Places = 210;
    private const int ExitButtonX = 28, ExitButtonY = 285, SkipButton = 270, SecondServer = 175;

    public static async Task play(Tourist tourist)
    {
        await using var server = await GameServer.start(0);
        var way = new WayIn(tourist, server);
        tourist.startClient(new Uri(server.address));
        tourist.photograph("logo");
        way.start();
        tourist.photograph("login");

        way.logIn("hiepsi", "Sai Rồi");
        tourist.photograph("refused");
        // The refusal is answered with a key and given time to go before the registration begins.
        tourist.display.key("Return");
        Thread.Sleep(300);
        way.register("", "");
        tourist.photograph("registered");
        way.playOn("hiepsi");
        create(tourist, way);

        way.start();
        way.awaitAccount("hiepsi");
        way.click(ExitButtonX, ExitButtonY);
        way.click(WayIn.Middle, WayIn.ServerButton);
        tourist.photograph("servers");

        tourist.forget();
        way.start();
        way.logIn("bahiepsi", "bahiepsi");
        way.awaitAccount("bahiepsi");
        tourist.photograph("three-characters");
        // Clicks at 256, 185, which is 25 above Places.
        tourist.display.click(MiddlePlace, Places - 25);
        Thread.Sleep(100);
        tourist.photograph("chosen");

        showEditions(tourist, way);
    }

    private static void create(Tourist tourist, WayIn way)
    {
        // Each pass ends by pressing the class button, so picture 1 shows the class that the
        // screen opened with, and picture 2 the class after one press.
        for (var i = 1; i <= 6; i++)
        {
            tourist.photograph("class-" + i);
            way.click(Values, HairButton);
            tourist.photograph("hair-" + i);
            way.click(Values, ClassButton);
        }

        tourist.display.type("Thạch Sanh");
        tourist.photograph("named");
        way.click(CreateButton, CreationButtons);
        Thread.Sleep(500);
        tourist.photograph("created");
        way.choose(0);
        // Fixed pauses, here and below, give the story and the first map time to appear before
        // their pictures.
        Thread.Sleep(3000);
        tourist.photograph("story");
        way.click(WayIn.Middle, SkipButton);
        Thread.Sleep(1500);
        tourist.photograph("first-steps");
    }

    private static void showEditions(Tourist tourist, WayIn way)
    {
        tourist.forget();
        // Set before way.start, so that the client started there has it.
        tourist.settings["VARDEEN_EDITION"] = "en";
        way.start();
        tourist.photograph("english");
        way.click(WayIn.Middle, WayIn.ServerButton);
        tourist.photograph("english-servers");
        way.click(WayIn.Middle, SecondServer);
        tourist.photograph("spanish");

        tourist.settings["VARDEEN_EDITION"] = "id";
        way.start();
        tourist.photograph("indonesian");
    }
}
