/*
 * Checks the manor without a server: the growth of crops, the path of the animals, and which taps
 * on the map lead to a request. State is fed in through EstateView.ReadState, and the answers are
 * read from the recorded ESTATE requests. The constructor starts the recording and sets up the map
 * before the game screen is shown; standAt and tap then place the player and the finger.
 */
using Vardeen.Features.Manor;

namespace Vardeen.Game.Tests.Features;

public sealed class ManorTests : WorldTests
{
    private readonly SentRequests server;

    public ManorTests()
    {
        server = SentRequests.watch();
        TestMap.setMap(64, 42);
        map.idMap = 99;
        GameScreen.gI().Show();
        machine.clock.utcMillis += 300;
    }

    /// <summary>
    /// Each request becomes its bytes joined by spaces, so "0 4" is a request of the two bytes 0
    /// and 4.
    /// </summary>
    private IEnumerable<string> actions => from request in server.sent
                                           where request.command == Cmd_Message.ESTATE
                                           select string.Join(' ', request.getData()!);

    [Theory]
    [InlineData(100, 100, 0)]
    [InlineData(100, 60, 1)]
    [InlineData(100, 1, 3)]
    [InlineData(100, 0, 4)]
    [InlineData(0, 0, 4)]
    [InlineData(10, 90, 0)]
    public void ACropGrowsInStages(int seconds, int left, int stage)
    {
        var plots = new CropPlots();
        // Of 100 seconds, 60 left give stage 1, a single one left gives 3 and none gives 4. A
        // duration of zero is ripe at once, and more time left than the crop takes counts as stage
        // 0.
        plots.show([new Sowing(0, seconds, left), new Sowing(8, 10, 0)], now: 5000);
        Assert.Equal(stage, plots.stageOf(0, 5000));
        // Plots without a sowing answer -1, which keeps them apart from stage 0 of a fresh one.
        Assert.Equal([-1, -1], [plots.stageOf(1, 5000), plots.stageOf(2, 5000)]);
    }

    [Fact]
    public void AnAnimalStartsBesideThePathAndKeepsToIt()
    {
        var animal = new Animal(0, 0, 0);
        Assert.Equal((1288, 276), animal.position);
        // Ten minutes in steps of 100 milliseconds, with the bounds checked after each of the 6000
        // steps.
        for (var now = 0; now < 600_000; now += 100)
        {
            animal.walk(100, now);
            Assert.InRange(animal.position.x, 550, 1450);
            Assert.InRange(animal.position.y, 250, 920);
        }
    }

    [Fact]
    public void APlotIsTendedByWhoeverStandsBesideItAndNeverThroughAButton()
    {
        tell(whole);
        // 22 units below the tapped point is near enough. Further down, 110 units are too far and
        // add no request.
        standAt(316, 640);
        tap(316, 618);
        Assert.Equal(["0 4"], actions);

        // The same plot lies behind the character's window button now.
        tap(316, 618, 40, 20);
        Assert.Single(actions);

        standAt(316, 618 + 110);
        tap(316, 618);
        Assert.Single(actions);
    }

    [Fact]
    public void TheAnglerIsHeldUntilTheyWalkOff()
    {
        tell(whole);
        standAt(1040, 760);
        tap(1110, 745);
        Assert.Equal(["1 0"], actions);
        // The bytes are signed, so 0xE8 is written as 0xE8 - 256, which is -24 with the same bits.
        tell([3, 1, 0, 0, 3, 0xE8 - 256, 0]);
        // Five units off the spot the angler is still held, and a tap is sent as "2 0". The sixth
        // unit releases them with a single "3 0", and a further check sends nothing more.
        player.x += 5;
        Assert.True(EstateView.UpdateFishingLock());
        tap(1110, 745);
        Assert.Equal("2 0", actions.Last());
        player.x++;
        Assert.False(EstateView.UpdateFishingLock());
        Assert.Equal("3 0", actions.Last());
        Assert.False(EstateView.UpdateFishingLock());
        Assert.Equal(3, actions.Count());
    }

    /// <summary>
    /// A message of kind 2 with 67 zero bytes behind it. Its length has to match what ReadState
    /// reads.
    /// </summary>
    private static sbyte[] whole => [2, .. new sbyte[1 + 4 + 4 + 32 + 1 + 1 + 24]];

    private static void tell(sbyte[] message) => EstateView.ReadState(new Message(Cmd_Message.ESTATE, message));

    private void standAt(int x, int y) => (player.x, player.y) = (x, y);

    /// <summary>Taps a point of the map that lies at a point of the screen.</summary>
    private void tap(int x, int y, int screenX = 256, int screenY = 150)
    {
        machine.clock.utcMillis += 300;
        // Moves the camera so that the map point falls on the screen point: for map x 316 and
        // screen x 256 it stands at 60.
        MainScreen.cameraMain.setAll(2000, 2000, x - screenX, y - screenY);
        (GameCanvas.px, GameCanvas.py, GameCanvas.isPointerSelect) = (screenX, screenY, true);
        GameScreen.infoGame.updatePoiterAll();
    }
}
