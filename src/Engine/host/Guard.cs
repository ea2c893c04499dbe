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

    /// <summary>
    /// Steps the elements of a list, each on its own, and drops those that are done or fail. A step may add elements, which
    /// have theirs at once, and take out any.
    /// </summary>
    public static void stepAll<T>(mVector<T> list, Func<T, bool> isDone) where T : class
    {
        for (var i = 0; i < list.size(); i++)
        {
            var (place, isOver) = stepAt(list, i, isDone);
            // What came after it is there now.
            i = place < 0 ? i - 1 : isOver ? place - 1 : place;
        }
    }

    /// <summary>The same, the last first: what a step adds waits for the next time.</summary>
    public static void stepAllBackwards<T>(mVector<T> list, Func<T, bool> isDone) where T : class
    {
        for (var i = list.size() - 1; i >= 0; i--)
        {
            var (place, _) = stepAt(list, i, isDone);
            i = place < 0 ? i : Math.Min(i, place);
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

    /// <summary>Tells where the element was found after its step, negative when that has taken it out, and whether it is over.</summary>
    private static (int place, bool isOver) stepAt<T>(mVector<T> list, int i, Func<T, bool> isDone) where T : class
    {
        if (list.elementAt(i) is not { } element)
        {
            return (i, false);
        }

        var isOver = step(element, isDone);
        var place = list.elementAt(i) == element ? i : list.indexOf(element);
        if (place >= 0 && isOver)
        {
            list.removeElementAt(place);
        }

        return (place, isOver);
    }

    private static bool step<T>(T element, Func<T, bool> isDone)
    {
        try
        {
            return isDone(element);
        }
        catch (Exception failure)
        {
            report($"{typeof(T).Name} update", failure);
            return true;
        }
    }
}
