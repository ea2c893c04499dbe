/*
 * Tells wall time from the system clock, and a steady time that starts from it and then follows
 * the stopwatch.
 */
using System.Diagnostics;

namespace Vardeen.Desktop;

public sealed class DesktopClock : IClock
{
    private readonly long startedAt = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds(), began = Stopwatch.GetTimestamp();

    public long utcMillis => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public long steadyMillis => startedAt + (long)Stopwatch.GetElapsedTime(began).TotalMilliseconds;

    public float timeScale { get; set; } = 1;
}
