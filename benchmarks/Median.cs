using System.Diagnostics;

namespace Vardeen.Benchmarks;

/// <summary>The middle one of many times, which leaves out whatever hits only a few.</summary>
internal static class Median
{
    public static double milliseconds(long[] ticks)
    {
        Array.Sort(ticks);
        return Stopwatch.GetElapsedTime(0, ticks[ticks.Length / 2]).TotalMilliseconds;
    }
}
