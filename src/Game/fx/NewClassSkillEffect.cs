namespace Vardeen.Fx;

/// <summary>A skill of the painter or the spearman. Not drawn yet: it ends with its first step.</summary>
public class NewClassSkillEffect : MainEffect
{
    public NewClassSkillEffect(MainObject source, MainObject? target, mVector<MainObject>? targetVector, int clazz, int skillIndex)
    {
    }

    public override void update() => isRemove = true;
}
