namespace Vardeen.Fx;

/// <summary>A class's own skill. Not drawn yet: it ends with its first step.</summary>
public class JobSkillEffect : MainEffect
{
    public JobSkillEffect(MainObject source, MainObject? target, int clazz, int rank)
    {
    }

    public override void update() => isRemove = true;
}
