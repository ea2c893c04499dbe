namespace Vardeen.Tabs.Stats;

/// <summary>The player's attributes, as a tab. Not drawn yet.</summary>
public class TabInfoChar : MainTabNew
{
    public TabInfoChar(string name)
    {
        typeTab = MY_INFO;
        nameTab = name;
    }
}
