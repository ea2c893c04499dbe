using System.Diagnostics;
using Vardeen.Play;

namespace Vardeen.Tour;

/// <summary>One player on a machine of their own: a screen, a fresh player's folder and the running client.</summary>
public sealed class Tourist(string folder, string stage) : IAsyncDisposable
{
    private readonly string home = Directory.CreateTempSubdirectory("vardeen-tour").FullName;
    private Process? client;

    public Display display { get; } = new();

    /// <summary>Environment variables for the client. Its sound plays into the void, whatever the machine has.</summary>
    public Dictionary<string, string> settings { get; } = new() { ["ALSOFT_DRIVERS"] = "null" };

    public int pictures { get; private set; }

    /// <summary>Packaged pictures and sounds that the client looked for in vain.</summary>
    public SortedSet<string> missing { get; } = [];

    /// <summary>Starts the client; the player's folder stays the same between starts.</summary>
    public void startClient(params string[] arguments) => startClient(null, arguments);

    public void startClient(Uri? server, params string[] arguments)
    {
        endClient();
        var empty = display.fingerprint();
        settings["VARDEEN_HOME"] = home;
        if (server != null)
        {
            settings["VARDEEN_SERVER"] = server.ToString().TrimEnd('/');
        }

        client = display.start(ClientProgram.command(arguments), settings);
        Display.waitFor("the first picture", () => display.fingerprint() != empty);
        display.focusWindow();
    }

    /// <summary>Ends the client and empties the player's folder, as on a new machine.</summary>
    public void forget()
    {
        endClient();
        Directory.Delete(home, true);
        Directory.CreateDirectory(home);
    }

    public void endClient()
    {
        if (client == null)
        {
            return;
        }

        var alive = !client.HasExited;
        if (alive)
        {
            client.Kill();
            client.WaitForExit();
        }

        client.Dispose();
        client = null;
        readLog();
        if (!alive)
        {
            throw new InvalidOperationException("the client ended by itself");
        }
    }

    public void photograph(string what) =>
        display.photograph(Path.Combine(folder, $"{stage}-{++pictures:00}-{what}.png"));

    public ValueTask DisposeAsync()
    {
        try
        {
            endClient();
        }
        finally
        {
            display.Dispose();
            Directory.Delete(home, true);
        }

        return ValueTask.CompletedTask;
    }

    private void readLog()
    {
        const string absent = "Not in the package: ";
        var log = Path.Combine(home, "vardeen.log");
        foreach (var line in File.Exists(log) ? File.ReadLines(log) : [])
        {
            var start = line.IndexOf(absent, StringComparison.Ordinal);
            // The server sends whatever its catalogues hold beyond the package, and complains itself when it can't.
            if (start >= 0 && !line.Contains("/resLocal/") && !line.Contains("npc_server"))
            {
                missing.Add(line[(start + absent.Length)..]);
            }
        }
    }
}
