namespace Vardeen.Bytes;

/// <summary>The reader of records and packaged data files.</summary>
public sealed class DataInputStream(sbyte[]? data) : myReader(data)
{
    /// <summary>Opens a packaged data file by its full path; null when it is missing or can't be read.</summary>
    public static DataInputStream? getResourceAsStream(string filename)
    {
        try
        {
            return Machine.files.readPackaged(filename) is { } bytes ? new DataInputStream(ArrayCast.cast(bytes)) : null;
        }
        catch (IOException)
        {
            return null;
        }
    }
}
