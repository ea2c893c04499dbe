/*
 * Leads one tourist through three accounts on a single practice server, taking a picture at each
 * point of interest. WayIn does the clicking and waiting, and each way.start begins the way in
 * again. Between accounts tourist.forget comes before the start, so that the next one begins
 * without the last.
 */
using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>Accounts over time: registered ones and one that the server makes, restarts, and a login that has to wait.</summary>
public static class AccountStage
{
    public static async Task play(Tourist tourist)
    {
        await using var server = await GameServer.start(0);
        var way = new WayIn(tourist, server);

        way.start();
        way.register("dongque", "Ứng12");
        tourist.photograph("registered");
        way.playOn("dongque");
        tourist.photograph("first-character");

        way.start();
        way.awaitAccount("dongque");
        tourist.photograph("back-again");

        tourist.forget();
        way.start();
        way.register("vardenauto", "x");
        tourist.photograph("made-by-the-server");
        // The name that playOn returns is the one each restart has to come back to.
        var made = way.playOn("vardenauto");
        for (var restart = 0; restart < 3; restart++)
        {
            way.start();
            way.awaitAccount(made);
        }

        tourist.photograph("third-restart");

        tourist.forget();
        way.start();
        way.logIn("doicho", "doicho");
        way.awaitAccount("doicho");
        way.choose(0);
        // Taken before awaitMap, which returns only when the wait is over.
        tourist.photograph("waiting");
        WayIn.awaitMap(server);
        tourist.photograph("let-in");
    }
}
