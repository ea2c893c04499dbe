/*
 * The ship screen is sailed forward on a hand-moved clock, and the USE_SHIP requests it sends are
 * counted. sail advances clock and screen together, and the spans within a test add up.
 */
using Vardeen.Features.Voyage;

namespace Vardeen.Game.Tests.Features;

public sealed class VoyageTests : WorldTests
{
    private readonly SentRequests server;

    public VoyageTests() => server = SentRequests.watch();

    private int arrivals => server.sent.Count(request => request.command == Cmd_Message.USE_SHIP);

    [Fact]
    public void TheShipAsksToLandWhenItsTimeIsUpAndThenNowAndThen()
    {
        ShipScr.gI().setShipScr(30);
        sail(seconds: 19);
        Assert.NotNull(ShipScr.gI().center);
        sail(seconds: 2);
        Assert.Null(ShipScr.gI().center);
        Assert.Equal(0, arrivals);
        sail(seconds: 10);
        Assert.Equal(1, arrivals);
        sail(seconds: 20);
        Assert.Equal(2, arrivals);
    }

    [Fact]
    public void AFasterShipAsksOnceAtTheEdgeOfTheScreen()
    {
        ShipScr.gI().setShipScr(600);
        ShipScr.gI().isSpeed = true;
        sail(seconds: 8);
        Assert.Equal(0, arrivals);
        sail(seconds: 2);
        Assert.Equal(1, arrivals);
    }

    private void sail(int seconds)
    {
        // Thirty updates of 34 ms make 1,020 ms, a little over a second, so 19 and 2 seconds of
        // sailing come to 21.42 and pass the 20 mark clearly.
        for (var i = 0; i < 30 * seconds; i++)
        {
            machine.clock.utcMillis += 34;
            ShipScr.gI().update();
        }
    }
}
