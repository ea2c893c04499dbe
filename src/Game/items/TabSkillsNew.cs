namespace Vardeen.Items;

public partial class TabSkillsNew : MainTabNew
{
    public static mVector<Skill> vecPaintSkill = new();

    /// <summary>Lays out the hot keys from their record; without one, as a new player has them.</summary>
    public static void loadSkill(sbyte[]? bData)
    {
    }
}
