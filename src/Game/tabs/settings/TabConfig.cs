namespace Vardeen.Tabs.Settings;

/// <summary>Commands, as a tab. Not drawn yet.</summary>
public class TabConfig : MainTabNew
{
    public TabConfig(string name, mVector<iCommand> list, sbyte type)
    {
        typeTab = type;
        nameTab = name;
    }
}
