namespace Vardeen.Desktop;

public sealed class DesktopClock : IClock
{
    public long utcMillis => DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    public float timeScale { get; set; } = 1;
}
