namespace Vardeen.Host;

/// <summary>The one thread that owns the game's state and files.</summary>
public static class MainThread
{
    private static string? name;

    public static bool isCurrent() => Thread.CurrentThread.Name == name;

    public static void claim()
    {
        Thread.CurrentThread.Name ??= "Main";
        name = Thread.CurrentThread.Name;
    }
}
