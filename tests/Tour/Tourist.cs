using System.Diagnostics;
using Vardeen.Play;
using Vardeen.PracticeServer;

namespace Vardeen.Tour;

/// <summary>One player on a machine of their own: a screen, a fresh player's folder, the running client and a server for it.</summary>
public sealed class Tourist : IAsyncDisposable
{
    private readonly string folder, stage;
    private readonly string home = Directory.CreateTempSubdirectory("vardeen-tour").FullName;
    private readonly bool isGuest;
    private Process? client;

    private Tourist(string folder, string stage, GameServer server, bool isGuest = false)
    {
        (this.folder, this.stage, this.server, this.isGuest) = (folder, stage, server, isGuest);
        hands = new Hands(display);
    }

    public Display display { get; } = new();

    public Hands hands { get; }

    public GameServer server { get; }

    /// <summary>Environment variables for the client.</summary>
    public Dictionary<string, string> settings { get; } = new()
    {
        // Its sound plays into the void, whatever the machine has.
        ["ALSOFT_DRIVERS"] = "null",
        // Drawing without a graphics card would take every core, and others play beside it.
        ["LP_NUM_THREADS"] = "1",
    };

    public int pictures { get; private set; }

    /// <summary>Packaged pictures and sounds that the client looked for in vain.</summary>
    public SortedSet<string> missing { get; } = [];

    public static async Task<Tourist> send(string folder, string stage) => new(folder, stage, await GameServer.start(port: 0));

    /// <summary>Another player, on a machine of their own, in the same world.</summary>
    public Tourist invite() => new(folder, stage + "-guest", server, isGuest: true);

    /// <summary>Starts the client; the player's folder stays the same between starts.</summary>
    public void startClient()
    {
        settings["VARDEEN_SERVER"] = server.address;
        start(ClientProgram.command([]));
    }

    /// <summary>Starts the program that shows the game's parts, in place of the client.</summary>
    public void startShowcase(params string[] arguments) =>
        start(ClientProgram.beside(Path.Combine("tests", "Showcase"), "Vardeen.Showcase", arguments));

    /// <summary>Ends the client and empties the player's folder, as on a new machine.</summary>
    public void forget()
    {
        endClient();
        Directory.Delete(home, true);
        Directory.CreateDirectory(home);
    }

    /// <summary>Tells from now on whether the server has heard a request.</summary>
    public Func<bool> hears(sbyte request)
    {
        var isHeard = false;
        server.received += (_, command) => isHeard |= command == request;
        return () => isHeard;
    }

    public void photograph(string what) => display.photograph(nextFile(what));

    /// <summary>Takes a picture once the screen has had time to show what was asked for.</summary>
    public void see(string what, int pause = 500)
    {
        Thread.Sleep(pause);
        photograph(what);
    }

    public string nextFile(string what) => Path.Combine(folder, $"{stage}-{++pictures:00}-{what}.png");

    /// <summary>Ends the client, which must not have ended by itself.</summary>
    public void endClient()
    {
        if (client == null)
        {
            return;
        }

        var alive = !client.HasExited;
        stop();
        if (!alive)
        {
            throw new InvalidOperationException("the client ended by itself");
        }
    }

    /// <summary>Waits for the client to end as the player asked it to.</summary>
    public void awaitEnd()
    {
        Display.waitFor("the end of the client", () => client!.HasExited);
        stop();
    }

    public async ValueTask DisposeAsync()
    {
        stop();
        display.Dispose();
        Directory.Delete(home, true);
        if (!isGuest)
        {
            await server.DisposeAsync();
        }
    }

    private void start(ProcessStartInfo program)
    {
        endClient();
        Display.waitFor("an empty screen", () => !display.hasPicture());
        settings["VARDEEN_HOME"] = home;
        client = display.start(program, settings);
        Display.waitFor("the first picture", display.hasPicture);
        hands.focusWindow();
    }

    private void stop()
    {
        if (client != null)
        {
            client.Kill();
            client.WaitForExit();
            client.Dispose();
            client = null;
            readLog();
        }
    }

    /// <summary>The package holds the first effects of either sort. The server tells of others, and has them.</summary>
    private static bool isServed(string line) => line.Contains("/imgDataEff/") || line.EndsWith("/eff_60", StringComparison.Ordinal);

    private void readLog()
    {
        const string absent = "Not in the package: ";
        var log = Path.Combine(home, "vardeen.log");
        foreach (var line in File.Exists(log) ? File.ReadLines(log) : [])
        {
            var start = line.IndexOf(absent, StringComparison.Ordinal);
            // The server sends whatever its catalogues hold beyond the package, and complains itself when it can't.
            if (start >= 0 && !line.Contains("/resLocal/") && !line.Contains("npc_server") && !isServed(line))
            {
                missing.Add(line[(start + absent.Length)..]);
            }
        }
    }
}
