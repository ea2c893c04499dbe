/*
 * Walks two characters of one account over a server of its own, by tile column and row, and
 * photographs the named places. Each walk begins in enter, which logs in on an emptied player's
 * folder and returns a Walker bound to the server's character. The route's order matters, because
 * coordinates after a leave belong to the map just entered.
 */
using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>A walk through every map, on foot and then on horseback.</summary>
public static class WorldStage
{
    /// <summary>
    /// Indexes into the account's characters, which also pick the button: choose clicks at 176 + 80
    /// * place, so 1 gives 256.
    /// </summary>
    private const int Knight = 1, Rider = 2;

    public static async Task play(Tourist tourist)
    {
        await using var server = await GameServer.start(0);
        var walker = enter(tourist, server, Knight);
        stop("village", 25, 19);
        stop("behind-a-tree", 17, 12);
        walker.walkTo(25, 19);
        walker.walkTo(26, 28);
        stop("in-front-of-a-tree", 22, 30);
        stop("in-a-pond", 13, 30);
        walker.walkTo(18, 27);
        walker.walkTo(18, 19);
        walker.walkTo(38, 19);
        stop("at-an-exit", 50, 19);
        walker.leave("Right");
        stop("in-a-rice-field", 8, 12);
        walker.walkTo(8, 18);
        stop("on-a-bridge", 30, 18);
        walker.walkTo(37, 18);
        stop("mountains", 37, 7);
        walker.walkTo(37, 18);
        walker.walkTo(62, 18);
        walker.leave("Right");
        stop("forest", 10, 14);
        walker.walkTo(12, 17);
        walker.walkTo(24, 16);
        stop("waterfalls", 28, 13);
        walker.walkTo(30, 16);
        walker.walkTo(46, 15);
        walker.leave("Right");
        stop("mine", 24, 15);
        stop("treasure", 30, 7);

        // The local function stop captures this variable, not its value, so later stops move the
        // new character.
        walker = enter(tourist, server, Rider);
        walker.walkTo(25, 19);
        stop("on-a-horse", 18, 19);

        void stop(string what, int column, int row)
        {
            walker.walkTo(column, row);
            tourist.photograph(what);
        }
    }

    /// <summary>Logs in and plays one of the three characters.</summary>
    private static Walker enter(Tourist tourist, GameServer server, int place)
    {
        const string name = "bahiepsi";
        var wayIn = new WayIn(tourist, server);
        // Ends any running client first, so no saved account gets in the way of the login form.
        tourist.forget();
        wayIn.start();
        wayIn.logIn(name, name);
        var character = server.world.accounts[name].characters[place];
        wayIn.choose(place);
        WayIn.awaitMap(server);
        return new Walker(tourist.display, server, character);
    }
}
