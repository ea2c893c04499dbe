/*
 * Plays through the life of accounts by way of LoginPage, SelectionPage and Ground, and takes a
 * picture at each station. One run registers accounts and restarts the client, another changes
 * accounts within a session, and the last logs in again too soon. The steps depend on each other:
 * what one login leaves saved decides which screen the next start shows.
 */
using Vardeen.PracticeServer.World;
using Vardeen.Tour.Screens;
using Place = Vardeen.Tour.Screens.Place;

namespace Vardeen.Tour.Stages;

/// <summary>Accounts over time: registered ones and one that the server makes, restarts, and a login that has to wait.</summary>
internal static class AccountStage
{
    public static void play(Tourist tourist)
    {
        var login = new LoginPage(tourist);
        login.open();
        login.register("dongque", "Ứng12");
        tourist.photograph("registered");
        login.playOn();
        tourist.photograph("first-character");

        // Starts the client without login.open(), which would wait for the login screen: the saved
        // account is expected to lead straight to its characters.
        tourist.startClient();
        login.awaitCharacters();
        tourist.photograph("back-again");

        // The saved account has to go first, or the next start would pass by the login screen for
        // which open() waits.
        tourist.forget();
        login.open();
        login.register("vardenauto", "x");
        tourist.photograph("made-by-the-server");
        login.playOn();
        // One restart could succeed by luck of what is still at hand, so the account has to bring
        // back its characters three times in a row.
        for (var restart = 0; restart < 3; restart++)
        {
            tourist.startClient();
            login.awaitCharacters();
        }

        tourist.photograph("third-restart");

        tourist.forget();
        login.open();
        login.logIn("doicho", "doicho");
        new SelectionPage(tourist).choose(0);
        // Any screen but the selection counts as the wait, and the picture is taken before the
        // world opens.
        tourist.await("the wait", static sight => sight.screen is not "SelectCharScreen");
        tourist.photograph("waiting");
        tourist.await("the world", static sight => sight is { screen: "GameScreen", isOpen: true });
        tourist.photograph("let-in");
    }

    /// <summary>Somebody plays and leaves, and another account's character comes to a world without their traces.</summary>
    public static void change(Tourist tourist)
    {
        const string next = "khachmoi";
        // The second account must exist at the server before anybody logs out, since the login
        // below chooses its character at place 0.
        FightStage.add(tourist, next, new Character { name = next, clazz = 2, hair = 1, eye = 8, worn = new() { [0] = 2, [1] = 2, [11] = 1 } });
        var ground = new Ground(tourist);
        ground.enter("bahiepsi", 1, Place.BeforeTheHall);
        // These words change the first world, so that whatever stayed behind would show in the
        // pictures of the second.
        ground.say("quantri");
        ground.say("x2");
        ground.say("ngua", 1);
        ground.say("thucung", 2);
        ground.say("thuong", 3000);
        tourist.photograph("first-world");
        ground.findShortcut("Đăng xuất");
        tourist.hands.keys("Return");
        tourist.awaitView("LoginScreen");
        tourist.photograph("logged-out");
        ground.logIn(next, 0, Place.BeforeTheHall);
        tourist.photograph("second-world");
        new GoodsPage(tourist).open();
        tourist.photograph("second-bag");
    }

    /// <summary>Somebody who logs out and comes back too soon waits, and then plays on.</summary>
    public static void comeBackTooSoon(Tourist tourist)
    {
        var ground = new Ground(tourist);
        ground.enter("bahiepsi", 1, Place.BeforeTheHall);
        ground.say("hen", 6, 1);
        ground.findShortcut("Đăng xuất");
        tourist.hands.keys("Return");
        tourist.awaitView("LoginScreen");
        tourist.photograph("logged-out");
        tourist.hands.press("Chơi");
        // Waits for the loading screen alone and not for an open world, as the picture belongs to
        // the time in between.
        tourist.await("the wait", static sight => sight.screen == "LoadMapScreen");
        tourist.photograph("too-soon");
        // The last character goes on by itself.
        ground.awaitMap();
        tourist.photograph("back");
    }
}
