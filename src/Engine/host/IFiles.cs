namespace Vardeen.Host;

/// <summary>Files of the package, and what the game keeps on this machine.</summary>
public interface IFiles
{
    /// <summary>Bytes of a packaged file by its path without extension rules; null when it is missing.</summary>
    byte[]? readPackaged(string path);

    byte[]? readRecord(string name);

    void writeRecord(string name, byte[] bytes);

    void deleteRecord(string name);

    IReadOnlyList<string> recordNames();

    /// <summary>Small values that outlive a deletion of all records.</summary>
    string? readPreference(string key);

    void writePreference(string key, string? value);
}
