/*
 * Times whole processes: run starts this program again with --show, once for the empty window and
 * once for the game in each round. The child goes through show, opens its window and writes a line
 * to its output once a picture is finished, then exits. The parent's measure stops the clock at
 * that line, so the figure includes the start of the process but not its end.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Vardeen.Desktop;

namespace Vardeen.Benchmarks;

/// <summary>From the start of the program to the game's first picture, against a window that stays empty.</summary>
internal static class StartBenchmark
{
    /// <summary>The argument with which the program shows one of the two, and ends.</summary>
    public const string Show = "--show";

    private const string Empty = "empty", Game = "game";
    private const int Rounds = 9;

    public static void run(Action<string, double> print)
    {
        // One home serves all rounds, so later starts find what earlier ones left there; it is
        // deleted even if a round throws.
        var home = Directory.CreateTempSubdirectory();
        try
        {
            long[] empty = new long[Rounds], game = new long[Rounds];
            // Round -1 is written to slot 0, where round 0 then replaces it.
            for (var i = -1; i < Rounds; i++)
            {
                // The first round only warms the disk.
                empty[Math.Max(0, i)] = measure(Empty, home.FullName);
                game[Math.Max(0, i)] = measure(Game, home.FullName);
            }

            double emptyMs = Median.milliseconds(empty), gameMs = Median.milliseconds(game);
            print("empty_ms", emptyMs);
            print("picture_ms", gameMs);
            print("ratio", gameMs / emptyMs);
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    public static void show(string what)
    {
        if (what == Game)
        {
            DesktopMachine.run(static () => new GameWindow());
            return;
        }

        using var window = new EmptyWindow();
        window.Run();
    }

    private static long measure(string what, string home)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [Show, what]) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["VARDEEN_HOME"] = home;
        var begun = Stopwatch.GetTimestamp();
        using var program = Process.Start(start)!;
        // The error output is read and thrown away, because a child that fills an unread pipe
        // would stop and wait.
        program.ErrorDataReceived += static (_, _) => { };
        program.BeginErrorReadLine();
        // Null means that the child closed its output without a line, so no picture came.
        var isShown = program.StandardOutput.ReadLine() != null;
        var ticks = Stopwatch.GetTimestamp() - begun;
        program.WaitForExit();
        return isShown ? ticks : throw new InvalidOperationException("Nothing was shown: is there a screen?");
    }

    private sealed class EmptyWindow : Microsoft.Xna.Framework.Game
    {
        /// <summary>
        /// The manager registers itself with the game, so the object needn't be kept.
        /// </summary>
        public EmptyWindow() => _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1024, PreferredBackBufferHeight = 600 };

        protected override void EndDraw()
        {
            base.EndDraw();
            Console.WriteLine(Empty);
            Exit();
        }
    }

    private sealed class GameWindow : DesktopWindow
    {
        protected override void EndDraw()
        {
            // The base call presents the frame, so the line goes out only after that.
            base.EndDraw();
            // Frames drawn before the game exists don't count; the window goes on until one comes
            // after.
            if (Main.tMidlet != null)
            {
                Console.WriteLine(Game);
                Exit();
            }
        }
    }
}
