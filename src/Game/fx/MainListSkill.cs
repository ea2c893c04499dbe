namespace Vardeen.Fx;

/// <summary>What the skills of all classes do, and the templates of the player's own.</summary>
public static partial class MainListSkill
{
    private const int UsualRange = 50;

    /// <summary>Takes the kinds of the skills of a class for the player.</summary>
    public static void setKill(int typeclass)
    {
        var kinds = mSkillAllClasses[ClassDefinitions.IsValid(typeclass) ? typeclass : 0];
        Player.mKillPlayer = [.. kinds];
    }

    /// <summary>How one actor has to turn to face another.</summary>
    public static int setDirection(MainObject idFrom, MainObject idTo)
    {
        int dx = idFrom.x - idTo.x, dy = idFrom.y - idTo.y;
        if (Math.Abs(dy) < Math.Abs(dx))
        {
            return dx <= 0 ? MainObject.DIR_RIGHT : MainObject.DIR_LEFT;
        }

        return dy > 0 ? MainObject.DIR_UP : MainObject.DIR_DOWN;
    }

    public static int getRange(int index) => getSkillFormId(index)?.range ?? UsualRange;

    public static Skill? getSkillFormId(int id)
    {
        foreach (var skill in TabSkillsNew.vecPaintSkill)
        {
            if (skill.Id == id)
            {
                return skill;
            }
        }

        return null;
    }
}
