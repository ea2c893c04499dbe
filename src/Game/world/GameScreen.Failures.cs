namespace Vardeen.World;

public partial class GameScreen
{
    private const int MostFailures = 100;

    /// <summary>What has been logged: what fails once often fails at every step.</summary>
    private static readonly HashSet<string> failures = [];

    private static void logOnce(string what, Exception failure)
    {
        if (failures.Count < MostFailures && failures.Add(what + failure.Message))
        {
            Machine.log.error(what + failure);
        }
    }
}
