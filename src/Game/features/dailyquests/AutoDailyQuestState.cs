namespace Vardeen.Features.DailyQuests;

public enum AutoDailyQuestState
{
    /// <summary>Between two quests.</summary>
    IDLE,
    RECEIVE_QUEST,
    TELEPORT,

    /// <summary>Auto-fight does the work, until the server has counted enough.</summary>
    FIGHTING,
    RETURN_QUEST,
    STOPPED,
}
