/*
 * Runs the client's own frames on the test's thread against a practice server, closes that server,
 * opens another on the same port and expects the player back on the same character with the
 * training place kept. All waiting goes through playUntil, which steps and paints the game until a
 * condition holds. The server's asynchronous start and end run on the pool while this thread
 * blocks.
 */
using System.Diagnostics;
using Vardeen.PracticeServer;

namespace Vardeen.Game.Tests.Practice;

/// <summary>The whole game against the practice server, which goes away and comes back.</summary>
[Collection("game")]
public sealed class ReloginTests : IDisposable
{
    private readonly TestMachine machine = TestMachine.install();
    private readonly string endpoint = ServerAddress.defaultEndpoint;

    public void Dispose()
    {
        // The endpoint is static, so the one found before the test is put back for whoever runs
        // next.
        ServerAddress.defaultEndpoint = endpoint;
        Statics.reset();
    }

    [Fact]
    public void APlayerComesBackToTheirCharacterHalfAMinuteAfterALoss()
    {
        for (var set = 0; set < 19; set++)
        {
            machine.files.packaged["res/tile_map_info_" + set] = [3, 5];
        }

        var server = open(0);
        // The first server is opened with port 0, so its real port is read from its address and
        // used again for the second.
        var address = new Uri(server.address);
        ServerAddress.defaultEndpoint = server.address;
        Main.start();
        playUntil(() => GameCanvas.currentScreen is LoginScreen);

        LoginScreen.login("bahiepsi", "bahiepsi");
        LoginScreen.saveUser_Pass();
        SelectCharScreen.IDCHAR = server.world.accounts["bahiepsi"].characters[1].id;
        MsgDialog.isAutologin = true;
        playUntil(() => GameCanvas.currentScreen is GameScreen);
        var name = GameScreen.player.name;
        (Player.autoTrainMapId, Player.autoTrainX) = (12, 340);

        close(server);
        playUntil(() => GameCanvas.currentDialog != null);
        server = open(address.Port);
        // Moves the game's clock by half a minute without waiting for it; the patience in
        // playUntil runs on a Stopwatch and doesn't notice.
        machine.clock.utcMillis += 30_000;
        // The old game screen may still be up, so leaving it is awaited before the return to it.
        playUntil(() => GameCanvas.currentScreen is not GameScreen);
        playUntil(() => GameCanvas.currentScreen is GameScreen && server.online.Any(player => player.isOnMap));
        Assert.Equal(name, server.online[0].character?.name);
        Assert.Equal(name, GameScreen.player.name);
        Assert.Equal((12, 340), (Player.autoTrainMapId, Player.autoTrainX));
        close(server);
    }

    // The game belongs to this one thread, so nothing here may continue on another.
    private static GameServer open(int port) => Task.Run(() => GameServer.start(port)).GetAwaiter().GetResult();

    private static void close(GameServer server) => Task.Run(async () => await server.DisposeAsync()).GetAwaiter().GetResult();

    private static void playUntil(Func<bool> condition)
    {
        // Each call has its own 20 seconds of real time, and the condition is looked at before the
        // first frame.
        var patience = Stopwatch.StartNew();
        while (!condition())
        {
            Assert.True(patience.Elapsed < TimeSpan.FromSeconds(20), $"Still on {GameCanvas.currentScreen}");
            Main.fixedStep();
            Main.guiEvent(repaint: true);
            Thread.Sleep(1);
        }
    }
}
