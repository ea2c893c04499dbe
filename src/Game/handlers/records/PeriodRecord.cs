using System.Globalization;

namespace Vardeen.Handlers.Records;

/// <summary>For how long something may be worn, and since when that runs. The server writes the time as a text.</summary>
internal static class PeriodRecord
{
    /// <summary>Null for what lasts.</summary>
    public static (int minutes, long since)? read(myReader r)
    {
        if (r.readByte() != 1)
        {
            return null;
        }

        var minutes = r.readInt();
        _ = long.TryParse(r.readUTF(), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var since);
        return (minutes, since);
    }
}
