namespace Vardeen.Tabs.Equipment;

/// <summary>What the player wears, as a tab. Not drawn yet.</summary>
public class TabMySeftNew : MainTabNew
{
    public TabMySeftNew(string name)
    {
        typeTab = EQUIP;
        nameTab = name;
    }
}
