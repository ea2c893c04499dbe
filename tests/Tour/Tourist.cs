using System.Diagnostics;
using System.Text.Json;
using Vardeen.Host;
using Vardeen.Net;
using Vardeen.Play;
using Vardeen.PracticeServer;
using Vardeen.Showcase;
using Vardeen.Textures;

namespace Vardeen.Tour;

/// <summary>One player on a machine of their own: a screen, a fresh player's folder, the running client and a server for it.</summary>
public sealed class Tourist : IAsyncDisposable
{
    private const int StepsPerSecond = 30;

    /// <summary>What the client asks for pictures by.</summary>
    private static readonly sbyte[] requests = [Cmd_Message.LOAD_IMAGE, Cmd_Message.LOAD_IMAGE_DATA_PART_CHAR, Cmd_Message.LOAD_IMAGE_DATA_AUTO_EFF];

    private readonly string folder, stage;
    private readonly string home = Directory.CreateTempSubdirectory("vardeen-tour").FullName;
    private readonly bool isGuest;
    private readonly List<Task> written = [];
    private Process? client;
    private long pictureAsked;

    private Tourist(string folder, string stage, GameServer server, bool isGuest = false)
    {
        (this.folder, this.stage, this.server, this.isGuest) = (folder, stage, server, isGuest);
        hands = new Hands(this);
        server.received += (_, command) => pictureAsked = Array.IndexOf(requests, command) >= 0 ? Environment.TickCount64 : pictureAsked;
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
        // It ends before profiles would pay.
        ["DOTNET_TieredPGO"] = "0",
    };

    /// <summary>What was seen last, to tell when something fails.</summary>
    public Sight? last { get; private set; }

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
        startShowcase("play");
    }

    /// <summary>Starts the program that shows the game, or its parts.</summary>
    public void startShowcase(params string[] arguments)
    {
        endClient();
        Display.waitFor("an empty screen", () => !display.hasPicture());
        settings["VARDEEN_HOME"] = home;
        var program = ClientProgram.beside(Path.Combine("tests", "Showcase"), "Vardeen.Showcase", arguments);
        program.RedirectStandardInput = program.RedirectStandardOutput = true;
        client = display.start(program, settings);
        Display.waitFor("the first picture", display.hasPicture);
        hands.focusWindow();
    }

    /// <summary>What the client shows once it has heard of everything done before.</summary>
    public Sight look() => tryLook() ?? throw new InvalidOperationException("the client ended by itself");

    /// <summary>Waits until the client shows something.</summary>
    public Sight await(string what, Func<Sight, bool> isShown, int seconds = 60)
    {
        var clock = Stopwatch.StartNew();
        var sight = look();
        for (; !isShown(sight); sight = look())
        {
            if (clock.Elapsed.TotalSeconds > seconds)
            {
                throw new TimeoutException($"waited {seconds} s for {what}");
            }
        }

        return sight;
    }

    /// <summary>Waits until a dialog or a screen takes the player's input, by the name of its class.</summary>
    public Sight awaitView(string view) => await(view, sight => sight.view == view && sight.isOpen);

    /// <summary>Lets the game go on for some steps, or to its end.</summary>
    public void pass(int steps)
    {
        var now = tryLook();
        var start = now;
        while (now != null && now.stepsSince(start!) < steps)
        {
            now = tryLook();
        }
    }

    /// <summary>Lets something that takes its time be seen: an animation, or people at work.</summary>
    public void watch(string what, double seconds)
    {
        pass((int)(seconds * StepsPerSecond));
        if (client!.HasExited)
        {
            throw new InvalidOperationException($"the client ended by itself while {what}");
        }
    }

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

    /// <summary>Takes a picture of what is shown, once the pictures in it have come from the server.</summary>
    public void photograph(string what)
    {
        settle();
        capture(what);
    }

    /// <summary>Lets the game show what it has, and get the pictures that it lacks.</summary>
    public void settle()
    {
        const int stepsToShow = 6, mostTries = 10;
        for (var i = 0; i < mostTries; i++)
        {
            var start = Environment.TickCount64;
            pass(stepsToShow);
            if (pictureAsked < start)
            {
                break;
            }
        }
    }

    /// <summary>Takes a picture at this very moment.</summary>
    public void capture(string what) => keep(what, display.photograph());

    /// <summary>Writes a picture while the game goes on.</summary>
    public void keep(string what, Pixels picture)
    {
        var file = Path.Combine(folder, $"{stage}-{++pictures:00}-{what}.png");
        written.Add(Task.Run(() => File.WriteAllBytes(file, Png.encode(picture))));
    }

    /// <summary>Waits for these texts, and takes a picture.</summary>
    public void see(string what, params string[] texts)
    {
        await(string.Join(", ", texts), sight => Array.TrueForAll(texts, text => sight.find(text) != null));
        photograph(what);
    }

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
        await Task.WhenAll(written);
        hands.Dispose();
        display.Dispose();
        Directory.Delete(home, true);
        if (!isGuest)
        {
            await server.DisposeAsync();
        }
    }

    private Sight? tryLook()
    {
        const int patience = 60_000;
        try
        {
            client!.StandardInput.WriteLine();
            var answer = client.StandardOutput.ReadLineAsync();
            return !answer.Wait(patience) ? throw new TimeoutException("the client shows nothing new any more")
                : answer.Result is { } line ? last = JsonSerializer.Deserialize<Sight>(line) : null;
        }
        catch (IOException)
        {
            return null;
        }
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
