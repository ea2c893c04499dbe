/*
 * Measures only the painting of the game screen, without steps of the game. The scene from enter
 * therefore stands still, while measure moves the tick on by hand. After two seconds of warm-up it
 * reports the median time of 600 paints, and the mean of the bytes, in which a rare paint that
 * allocates still shows.
 */
using System.Diagnostics;
using Vardeen.Support;

namespace Vardeen.Benchmarks;

/// <summary>A repaint of the whole display over a village with a crowd, with a target, cool-downs and counters.</summary>
internal static class DisplayBenchmark
{
    private const int Rounds = 600, Crowd = 30;
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(2);

    public static void run(Action<string, double> print)
    {
        enter();
        measure(print);
    }

    private static void measure(Action<string, double> print)
    {
        var g = new mGraphics();
        for (var warmUp = Stopwatch.StartNew(); warmUp.Elapsed < WarmUp;)
        {
            // Nothing calls update here, so without this each paint would see the same tick.
            GameCanvas.gameTick++;
            paint(g);
        }

        var paints = new long[Rounds];
        long bytes = 0;
        for (var i = 0; i < Rounds; i++)
        {
            GameCanvas.gameTick++;
            // The bytes are read outside the two timestamps, so that reading them doesn't count as
            // paint time.
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            paint(g);
            paints[i] = Stopwatch.GetTimestamp() - start;
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
        }

        print("paint_ms", Median.milliseconds(paints));
        print("bytes", (double)bytes / Rounds);
    }

    private static void paint(mGraphics g)
    {
        GameScreen.gI().paint(g);
        g.reset();
    }

    private static void enter()
    {
        var machine = TestMachine.install();
        Package.install(machine);
        AppCanvas.create();
        Machine.screen = new SilentScreen(machine.screen);
        var player = GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 300, 200)
        {
            Lv = 51,
            phantramLv = 350,
            hp = 90,
            maxHp = 1200,
            mp = 20,
            maxMp = 600,
            combatPower = 123_456,
        };
        player.updateoverHP_MP();
        GameScreen.addPlayer(player);
        GameCanvas.loadmap.loadmap(TestMap.tiles(1, TestMap.fullRows(40, 30)));
        LoadMapScreen.isNextMap = true;
        GameScreen.isMapLang = true;
        GameCanvas.minimap.setSize();
        for (var i = 0; i < Crowd; i++)
        {
            // Ids begin at 2, since the player has 1. The crowd stands in a slanting line from
            // (100, 80) to (477, 283).
            GameScreen.addPlayer(new Other_Players(i + 2, MainObject.CAT_PLAYER, "Hiệp sĩ " + i, 100 + 13 * i, 80 + 7 * i) { hp = 100, maxHp = 100 });
        }

        // Id 2 is the first of the crowd, so this must follow the loop.
        GameScreen.ObjFocus = GameScreen.findChar(2);
        GlobalLogicHandler.ac_admin = 1;
        PaintInfoGameScreen.numMess = 3;
        (Player.diemTiemNang, Player.diemKyNang, Player.typeX2, Player.timeX2, Player.timeSetX2) = (5, 2, 1, 60, GameCanvas.timeNow);
        // Each slot of the first row gets skill 3, the one whose delay starts below, so that a
        // single timer gives them all a cool-down.
        foreach (var slot in Player.mhotkey[0])
        {
            slot.setHotKey(3, HotKey.SKILL, 0);
        }

        Player.timeDelaySkill[3].start(20_000);
        GameScreen.gI().Show();
    }
}
