using Vardeen.Tour.Screens;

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

        tourist.startClient();
        login.awaitCharacters();
        tourist.photograph("back-again");

        tourist.forget();
        login.open();
        login.register("vardenauto", "x");
        tourist.photograph("made-by-the-server");
        login.playOn();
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
        tourist.await("the wait", static sight => sight.screen is not "SelectCharScreen");
        tourist.photograph("waiting");
        tourist.await("the world", static sight => sight is { screen: "GameScreen", isOpen: true });
        tourist.photograph("let-in");
    }
}
