namespace Vardeen.Items;

public partial class TabSkillsNew : MainTabNew
{
    public static mVector<Skill> vecPaintSkill = new();

    /// <summary>Saves the layout of the hot keys.</summary>
    public static void saveSkill()
    {
    }

    /// <summary>Lays out the hot keys from their record; without one, as a new player has them.</summary>
    public static void loadSkill(sbyte[]? bData)
    {
    }
}
