/*
 * Checks two things the global handlers do outside normal messages: logging a command that has no
 * handler, and preparing a new login after the connection is lost. The test machine supplies the
 * log and the clock that the results are compared with.
 */
namespace Vardeen.Game.Tests.Handlers;

[Collection("game")]
public sealed class DispatcherTests
{
    private readonly TestMachine machine = TestMachine.install();

    [Fact]
    public void AnUnknownCommandIsLoggedOnce()
    {
        GlobalMessageHandler.gI().onMessage(new Message(87, []));
        GlobalMessageHandler.gI().onMessage(new Message(87, []));
        Assert.Equal(["info No handler for message 87"], machine.log.lines);
    }

    /// <summary>
    /// Only a loss on the map without a refused login arms the timer, 30,000 ms ahead of the
    /// machine's clock. In the other cases it stays 0, though the loss itself is still noted.
    /// </summary>
    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, true, false)]
    [InlineData(false, false, false)]
    public void ALossArmsANewLoginUnlessItIsPointless(bool refused, bool isOnMap, bool armed)
    {
        GlobalLogicHandler.isMelogin = refused;
        LoadMapScreen.isNextMap = isOnMap;
        GlobalMessageHandler.gI().onDisconnected();
        Assert.True(GlobalLogicHandler.isDisconnect);
        Assert.Equal(armed, GlobalLogicHandler.isDisConect);
        Assert.Equal(armed ? machine.clock.utcMillis + 30_000 : 0, GlobalLogicHandler.timeReconnect);
    }
}
