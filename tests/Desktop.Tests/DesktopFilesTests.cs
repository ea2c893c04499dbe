/*
 * Tests DesktopFiles and DesktopLog on real folders below a temporary root. xUnit makes a new
 * instance for each test, so each has its own root, which Dispose deletes. The home folder is only
 * named, not made, so a test can leave it absent, damage it or put a file in its place. A second
 * DesktopFiles on the same folders plays the part of a restarted program.
 */
using Vardeen.Support;
using Xunit;

namespace Vardeen.Desktop.Tests;

public sealed class DesktopFilesTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("vardeen").FullName;

    private string home => Path.Combine(root, "home");
    private string assets => Path.Combine(root, "assets");

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void RecordsAndPreferencesOutliveTheProgramApartFromEachOther()
    {
        var files = new DesktopFiles(assets, home);
        files.writeRecord("isVolume", [1, 2]);
        files.writeRecord("isVolume", [3]);
        files.writePreference("device", "abc");
        Assert.Null(files.readRecord("absent"));

        // A new instance has to find the data on disk, not in the first one's memory.
        files = new DesktopFiles(assets, home);
        Assert.Equal(["isVolume"], files.recordNames());
        Assert.Equal([3], files.readRecord("isVolume")!);
        files.deleteRecord("isVolume");
        // Deleting a record that is already gone must not throw.
        files.deleteRecord("isVolume");
        Assert.Empty(files.recordNames());
        Assert.Equal("abc", new DesktopFiles(assets, home).readPreference("device"));
    }

    [Fact]
    public void AWriteThatFailsLeavesNothingBehind()
    {
        var files = new DesktopFiles(assets, home);
        // A folder with something in it takes the record's own path, so the write can't put a file
        // there. The last assertion then looks for leftover files directly in home.
        Directory.CreateDirectory(Path.Combine(home, "records", "isVolume", "in the way"));
        Assert.ThrowsAny<Exception>(() => files.writeRecord("isVolume", [1]));
        Assert.Empty(Directory.GetFiles(home));
    }

    [Fact]
    public void DamagedPreferencesReadAsNoneAndAreReported()
    {
        var log = new TestLog();
        Machine.log = log;
        Directory.CreateDirectory(home);
        // The JSON breaks off after the colon, so it can't be parsed.
        File.WriteAllText(Path.Combine(home, "preferences.json"), "{\"device\":");
        Assert.Null(new DesktopFiles(assets, home).readPreference("device"));
        Assert.Contains("preferences", Assert.Single(log.lines));
    }

    [Fact]
    public void AFolderThatIsGoneIsMadeAnewForThisUserAlone()
    {
        var files = new DesktopFiles(assets, home);
        // The log is closed before home is deleted, as Windows refuses to delete files that are
        // open.
        using (new DesktopLog(home))
        {
            files.writeRecord("isVolume", [1]);
        }

        Directory.Delete(home, recursive: true);
        Assert.Empty(files.recordNames());
        Assert.Null(files.readRecord("isVolume"));

        using (new DesktopLog(home))
        {
            files.writeRecord("isVolume", [2]);
        }

        Assert.Equal([2], files.readRecord("isVolume")!);
        if (!OperatingSystem.IsWindows())
        {
            // Compared for equality, so any right for the group or others fails the test.
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(home));
        }
    }

    [Fact]
    public void WithoutAFolderNothingIsKeptButTheProgramRuns()
    {
        // With a file at this path no folder can be made there: reads must then answer with
        // nothing, while writes must throw.
        File.WriteAllText(home, "a file in the way");
        using var log = new DesktopLog(home);
        var files = new DesktopFiles(assets, home);
        Assert.Empty(files.recordNames());
        Assert.Null(files.readRecord("isVolume"));
        Assert.ThrowsAny<IOException>(() => files.writeRecord("isVolume", [1]));
        Assert.ThrowsAny<IOException>(() => files.writePreference("device", "abc"));
        Assert.Null(files.readPreference("device"));
    }

    /// <summary>Whoever starts the game may have sent its messages to a full disk.</summary>
    [Fact]
    public void AConsoleThatTakesNothingEndsNothing()
    {
        using var log = new DesktopLog(home);
        var console = Console.Error;
        Console.SetError(new FullConsole());
        try
        {
            // There is no assertion: the test passes if no exception gets out.
            log.error("still here");
        }
        finally
        {
            // Console.Error belongs to the whole process, so other tests would otherwise write to
            // the throwing one.
            Console.SetError(console);
        }
    }

    [Fact]
    public void NoNameLeadsOutOfItsFolder()
    {
        Directory.CreateDirectory(Path.Combine(assets, "res"));
        File.WriteAllBytes(Path.Combine(assets, "res", "table"), [7]);
        // This file really exists, so the null for "res/../../secret", which resolves to it, can't
        // come from a missing file.
        File.WriteAllBytes(Path.Combine(root, "secret"), [8]);
        var files = new DesktopFiles(assets, home);

        Assert.Equal([7], files.readPackaged("res/table")!);
        Assert.Null(files.readPackaged("res/missing"));
        Assert.Null(files.readPackaged("res/../../secret"));
        // Packaged reads answer a bad path with null, but record names throw, for reading and
        // writing alike.
        Assert.Throws<ArgumentException>(() => files.writeRecord("../secret", [9]));
        Assert.Throws<ArgumentException>(() => files.readRecord(".."));
    }

    private sealed class FullConsole : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("No space left on device");
    }
}
