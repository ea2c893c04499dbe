using System.Globalization;

namespace Vardeen.Actors;

/// <summary>An achievement of a clan, and how often it was earned.</summary>
public sealed record MainThanhTichClan(sbyte id, sbyte num, string nameThanhTich)
{
    /// <summary>How it is written on the clan's card.</summary>
    public readonly string count = num.ToString(CultureInfo.InvariantCulture), title = ": " + nameThanhTich;
}
