namespace Vardeen.Tabs.Quests;

/// <summary>The player's quests, as a tab. Not drawn yet.</summary>
public class TabQuest : MainTabNew
{
    /// <summary>Names of quest items; null until the server has sent them.</summary>
    public static string[]? nameItemQuest;

    public static TabQuest? me;

    public static void initNames() => nameItemQuest = null;

    public TabQuest(string name)
    {
        typeTab = QUEST;
        nameTab = name;
    }

    public void resetTab(bool isResetCmy)
    {
    }
}
