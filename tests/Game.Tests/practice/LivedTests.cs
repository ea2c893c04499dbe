using System.Diagnostics;
using Microsoft.Extensions.Time.Testing;
using Vardeen.PracticeServer.World;

namespace Vardeen.Game.Tests.Practice;

/// <summary>A time that game and server live through together, as fast as they can.</summary>
public abstract class LivedTests : PracticeTests
{
    private const int StepMillis = 33, StepsToAsk = 10;

    private readonly FakeTimeProvider serverTime = new();

    protected const string Account = "bahiepsi";

    protected override TimeProvider time => serverTime;

    protected PracticeServer.World.Character character => server.world.accounts[Account].characters[1];

    protected Zone zone => server.world.zoneOf(character);

    protected void live(int seconds)
    {
        for (int millis = 0, step = 0; millis < seconds * 1000; millis += StepMillis, step++)
        {
            machine.clock.utcMillis += StepMillis;
            serverTime.Advance(TimeSpan.FromMilliseconds(StepMillis));
            AppCanvas.update();
            session.update();
            SaveImageRMS.run();
            if (GameCanvas.currentScreen != GameCanvas.game)
            {
                // A way in takes more than one answer.
                Thread.Sleep(1);
            }
            else if (step % StepsToAsk == 0)
            {
                hearOut();
            }
        }
    }

    /// <summary>Puts the player somewhere else, as the server hears.</summary>
    protected void walk(int dx, int dy)
    {
        var player = GameScreen.player;
        (player.x, player.y) = (player.x + dx, player.y + dy);
        player.resetXY();
        GlobalService.gI().player_move(player.x, player.y);
        hearOut();
    }

    /// <summary>Waits until the server has answered all that it was asked, as it would in so much time.</summary>
    protected void hearOut()
    {
        Player.PointArena = -1;
        GlobalService.gI().send_cmd_server(Cmd_Message.PLAYER_SUCKHOE);
        var patience = Stopwatch.StartNew();
        while (Player.PointArena == -1 && session.isConnected())
        {
            Assert.True(patience.Elapsed < TimeSpan.FromSeconds(20), "The server has fallen silent");
            session.update();
            Thread.Yield();
        }
    }
}
