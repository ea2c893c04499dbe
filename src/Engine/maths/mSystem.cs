using System.Globalization;

namespace Vardeen.Maths;

/// <summary>Small services: the clocks, compact numbers and texts.</summary>
public static partial class mSystem
{
    /// <summary>Milliseconds that can't be set back: the clock of all that the game itself times.</summary>
    public static long currentTimeMillis() => Machine.clock.steadyMillis;

    /// <summary>Milliseconds since 1970, UTC: only for moments that the server names.</summary>
    public static long wallMillis() => Machine.clock.utcMillis;

    /// <summary>Up to 9,999 in full, then 12.3K, 4M, 5B, 6T and 7P.</summary>
    public static string formatNumber(long num) => num switch
    {
        < 10_000 => num.ToString("N0", CultureInfo.InvariantCulture),
        < 1_000_000 => shorten(num, 1e3, "K"),
        < 1_000_000_000 => shorten(num, 1e6, "M"),
        < 1_000_000_000_000 => shorten(num, 1e9, "B"),
        < 1_000_000_000_000_000 => shorten(num, 1e12, "T"),
        _ => shorten(num, 1e15, "P"),
    };

    public static int toInt(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);

    private static string shorten(long num, double unit, string suffix) =>
        (num / unit).ToString("0.#", CultureInfo.InvariantCulture) + suffix;
}
