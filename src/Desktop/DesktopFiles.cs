using System.Text.Json;

namespace Vardeen.Desktop;

/// <summary>
/// The package beside the program, and the player's folder. Records have a folder of their own inside it, so that
/// deleting them all leaves the preferences alone.
/// </summary>
public sealed class DesktopFiles : IFiles
{
    private readonly string assets, home, records, preferencesFile;
    private Dictionary<string, string> preferences;

    public DesktopFiles(string assets, string home)
    {
        this.assets = Path.GetFullPath(assets) + Path.DirectorySeparatorChar;
        this.home = home;
        records = Path.Combine(home, "records");
        preferencesFile = Path.Combine(home, "preferences.json");
        preferences = readPreferences();
    }

    /// <summary>Where this user's games are kept; VARDEEN_HOME names another folder.</summary>
    public static string defaultHome() =>
        Environment.GetEnvironmentVariable("VARDEEN_HOME") is { Length: > 0 } home
            ? home
            : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Vardeen");

    public byte[]? readPackaged(string path)
    {
        // Some paths hold texts that the server sent.
        var full = Path.GetFullPath(Path.Combine(assets, path.TrimStart('/')));
        return full.StartsWith(assets, StringComparison.Ordinal) && File.Exists(full) ? File.ReadAllBytes(full) : null;
    }

    public byte[]? readRecord(string name) => recordPath(name) is var path && File.Exists(path) ? File.ReadAllBytes(path) : null;

    public void writeRecord(string name, byte[] bytes) => replace(recordPath(name), bytes);

    public void deleteRecord(string name) => File.Delete(recordPath(name));

    public IReadOnlyList<string> recordNames() =>
        Directory.Exists(records) ? Directory.GetFiles(records).Select(path => Path.GetFileName(path)).ToList() : [];

    public string? readPreference(string key) => preferences.GetValueOrDefault(key);

    public void writePreference(string key, string? value)
    {
        // What can't be written counts as never said: a login protected with a lost identifier would never open.
        var changed = new Dictionary<string, string>(preferences);
        if (value == null)
        {
            changed.Remove(key);
        }
        else
        {
            changed[key] = value;
        }

        replace(preferencesFile, JsonSerializer.SerializeToUtf8Bytes(changed));
        preferences = changed;
    }

    private string recordPath(string name) =>
        name != "" && name == Path.GetFileName(name) && name is not ("." or "..")
            ? Path.Combine(records, name)
            : throw new ArgumentException("not the name of a record: " + name);

    private Dictionary<string, string> readPreferences()
    {
        if (!File.Exists(preferencesFile))
        {
            return [];
        }

        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(preferencesFile)) ?? [];
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Machine.log.warning("The preferences can't be read, and begin anew: " + e.Message);
            return [];
        }
    }

    /// <summary>A crash leaves the old file or the new one, never half of one.</summary>
    private void replace(string path, byte[] bytes)
    {
        createPrivateFolder(home);
        Directory.CreateDirectory(records);
        var temporary = Path.Combine(home, Path.GetRandomFileName());
        try
        {
            File.WriteAllBytes(temporary, bytes);
            File.Move(temporary, path, overwrite: true);
        }
        catch
        {
            File.Delete(temporary);
            throw;
        }
    }

    /// <summary>Other users of this machine have no business with a player's login.</summary>
    internal static void createPrivateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
        {
            Directory.CreateDirectory(path);
        }
        else
        {
            Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
    }
}
