/*
 * Measures a step and a repaint of the chat together, as means per round of time and of bytes
 * allocated on this thread. The game screen is shown and the chat filled before its dialog opens;
 * 300 rounds then go by unmeasured.
 */
using System.Diagnostics;
using Vardeen.Support;

namespace Vardeen.Benchmarks;

/// <summary>Steps and repaints of the open chat window, full of lines, with notices over the world behind it.</summary>
internal static class ChatBenchmark
{
    private const int Rounds = 300;

    public static void run(Action<string, double> print)
    {
        Package.install(TestMachine.install());
        AppCanvas.create();
        Machine.screen = new SilentScreen(Machine.screen);
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100);
        TestMap.setMap(30, 20);
        GameScreen.gI().Show();
        for (var i = 0; i < ChatDetail.LinesKept; i++)
        {
            GameCanvas.msgchat.addNewChat("Tấm", "Tấm: ", "Câu thứ " + i, ChatDetail.TYPE_CHAT, true);
        }

        GameCanvas.start_Chat_Dialog();
        var g = new mGraphics();
        for (var i = 0; i < Rounds; i++)
        {
            play(g);
        }

        // The notices come after the long warm-up, so that it doesn't age them; the two rounds
        // that follow keep their first step and repaint out of the figures.
        GameCanvas.addInfoCharServer("Loa làng: chợ phiên họp sáng nay");
        GameCanvas.addInfoChar("Đã nhặt được một bình máu");
        play(g);
        play(g);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Rounds; i++)
        {
            play(g);
        }

        // Read before the first print, whose strings would otherwise be counted.
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        print("chat_ms", Stopwatch.GetElapsedTime(start).TotalMilliseconds / Rounds);
        print("chat_bytes", (double)bytes / Rounds);
    }

    private static void play(mGraphics g)
    {
        AppCanvas.gamecanvas.update();
        AppCanvas.gamecanvas.paint(g);
        g.reset();
    }
}
