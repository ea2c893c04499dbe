namespace Vardeen.Host;

/// <summary>Keeps one failure from stopping the rest. Each kind of failure is logged once: what fails once often fails at every frame.</summary>
public static class Guard
{
    private const int MostKinds = 100;

    private static readonly HashSet<string> logged = [];

    public static void initStatics() => logged.Clear();

    /// <summary>False when the action failed.</summary>
    public static bool run<T>(string what, T subject, Action<T> action)
    {
        try
        {
            action(subject);
            return true;
        }
        catch (Exception failure)
        {
            report(what, failure);
            return false;
        }
    }

    public static bool run(string what, Action action) => run(what, action, static action => action());

    public static bool run<T, TWith>(string what, T subject, TWith with, Action<T, TWith> action)
    {
        try
        {
            action(subject, with);
            return true;
        }
        catch (Exception failure)
        {
            report(what, failure);
            return false;
        }
    }

    /// <summary>Tells once of something that is missing, however often it is asked for.</summary>
    public static void note(string what)
    {
        if (logged.Count < MostKinds && logged.Add(what))
        {
            Machine.log.info(what);
        }
    }

    public static void report(string what, Exception failure)
    {
        if (logged.Count < MostKinds && logged.Add(what + failure.GetType().Name + failure.TargetSite?.Name))
        {
            Machine.log.error($"{what} error: {failure}");
        }
    }
}
