namespace Vardeen.Shell;

public static partial class Main
{
    private static string lastFailure = "";

    private static void guard(string what, Action action) => guard(what, static action => action(), action);

    /// <summary>One failure never stops the loop; one that comes back at every frame is logged once.</summary>
    private static void guard<T>(string what, Action<T> action, T argument)
    {
        try
        {
            action(argument);
        }
        catch (Exception e)
        {
            var failure = what + " error: " + e.Message + "\n" + e.StackTrace;
            if (failure != lastFailure)
            {
                lastFailure = failure;
                Machine.log.error(failure);
            }
        }
    }
}
