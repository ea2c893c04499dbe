namespace Vardeen.Tabs;

/// <summary>The player's skills, as a tab. Not drawn yet.</summary>
public class TabSkillsNew : MainTabNew
{
    /// <summary>The skills of the player's class, in the order of the tab.</summary>
    public static mVector<Skill> vecPaintSkill = new("TabSkillsNew vecPaintSkill");

    public TabSkillsNew(string name)
    {
        typeTab = SKILLS;
        nameTab = name;
    }

    /// <summary>Places the skills on the tab.</summary>
    public void setXYSkill()
    {
    }

    /// <summary>Saves the layout of the hot keys.</summary>
    public static void saveSkill()
    {
    }

    /// <summary>Lays out the hot keys from their record; without one, as a new player has them.</summary>
    public static void loadSkill(sbyte[]? bData)
    {
    }
}
