namespace Vardeen.Features.DailyQuests;

/// <summary>Runs the daily quest for the player.</summary>
public static class AutoDailyQuestManager
{
    public static void Update()
    {
    }
}
