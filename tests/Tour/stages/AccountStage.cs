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
        login.playOn("dongque");
        tourist.photograph("first-character");

        login.open();
        login.awaitAccount("dongque");
        tourist.photograph("back-again");

        tourist.forget();
        login.open();
        login.register("vardenauto", "x");
        tourist.photograph("made-by-the-server");
        var made = login.playOn("vardenauto");
        for (var restart = 0; restart < 3; restart++)
        {
            login.open();
            login.awaitAccount(made);
        }

        tourist.photograph("third-restart");

        tourist.forget();
        login.open();
        login.logIn("doicho", "doicho");
        login.awaitAccount("doicho");
        new SelectionPage(tourist).choose(0);
        tourist.photograph("waiting");
        new Ground(tourist).awaitMap();
        tourist.photograph("let-in");
    }
}
