namespace Vardeen.World;

// Times as texts.
public partial class LoadMap
{
    private const int Second = 1000, Minute = 60 * Second, Hour = 60 * Minute;

    /// <summary>What is left of the timed region that the player is in; empty once it is over.</summary>
    public static string getTimeSpecialRegion()
    {
        var left = GameScreen.timeSpRegion - mSystem.wallMillis();
        return left switch
        {
            < Second => "",
            >= Hour => $"{GameScreen.nameSpecialRegion}{left / Hour}h{left % Hour / Minute}'",
            >= Minute => $"{GameScreen.nameSpecialRegion}{left / Minute}p{left % Minute / Second}s",
            _ => $"{GameScreen.nameSpecialRegion}{left / Second}s",
        };
    }

    /// <summary>What is left of some seconds from a moment on, such as 05:07 or 09s; empty once they are over.</summary>
    public static string getTimeCountDown(long timeStart, int secondCount)
    {
        var left = timeStart + secondCount * (long)Second - mSystem.wallMillis();
        return left switch
        {
            < Second => "",
            >= Minute => $"{left / Minute:00}:{left % Minute / Second:00}",
            _ => $"{left / Second:00}s",
        };
    }

    public static string getTimeArena(long timeStart) => getTimeCountDown(timeStart, Hour / Second);

    /// <summary>A duration in milliseconds, such as 1h: 5': 30.</summary>
    public static string convertSecondsToHMmSs(long now)
    {
        now = Math.Max(0, now);
        return $"{now / Hour % 24}h: {now % Hour / Minute}': {now % Minute / Second}";
    }

    /// <summary>A duration in its two largest units, such as 2:5 for 2 hours and 5 minutes.</summary>
    public static string converSecon2hours(int totalSeconds) => totalSeconds switch
    {
        >= 3600 => $"{totalSeconds / 3600}:{totalSeconds % 3600 / 60}",
        >= 60 => $"{totalSeconds / 60}:{totalSeconds % 60}",
        >= 0 and <= 9 => $"0:{totalSeconds}",
        _ => $"{totalSeconds}",
    };
}
