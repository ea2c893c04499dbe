namespace Vardeen.Items;

public partial class TabQuest : MainTabNew
{
    /// <summary>Names of quest items; null until the server has sent them.</summary>
    public static string[]? nameItemQuest;

    public static TabQuest? me;

    public void resetTab(bool isResetCmy)
    {
    }
}
