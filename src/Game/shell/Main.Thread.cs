namespace Vardeen.Shell;

public static partial class Main
{
    private static string? mainThreadName;

    public static bool isMainThread() => Thread.CurrentThread.Name == mainThreadName;

    /// <summary>Makes the calling thread the one that owns the game's state and files.</summary>
    internal static void claimMainThread()
    {
        Thread.CurrentThread.Name ??= "Main";
        mainThreadName = Thread.CurrentThread.Name;
    }
}
