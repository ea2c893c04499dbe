namespace Vardeen.Desktop;

/// <summary>Writes to a file that each start begins anew. What went wrong stands on the console, too.</summary>
public sealed class DesktopLog : ILog, IDisposable
{
    private readonly Lock gate = new();
    private readonly StreamWriter? file;

    public DesktopLog(string home)
    {
        try
        {
            DesktopFiles.createPrivateFolder(home);
            file = new StreamWriter(Path.Combine(home, "vardeen.log")) { AutoFlush = true };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            warning("No log file: " + e.Message);
        }
    }

    public void info(string line) => write("info", line, isTrouble: false);

    public void warning(string line) => write("warning", line, isTrouble: true);

    public void error(string line) => write("error", line, isTrouble: true);

    public void Dispose()
    {
        try
        {
            file?.Dispose();
        }
        catch (IOException)
        {
            // Its last lines found no place on the disk.
        }
    }

    private void write(string kind, string line, bool isTrouble)
    {
        var text = $"{DateTime.Now:HH:mm:ss.fff} {kind}: {line}";
        lock (gate)
        {
            if (isTrouble)
            {
                writeLine(Console.Error, text);
            }

            writeLine(file, text);
        }
    }

    private static void writeLine(TextWriter? to, string text)
    {
        try
        {
            to?.WriteLine(text);
        }
        catch (IOException)
        {
            // A full disk costs the line, not the game.
        }
    }
}
