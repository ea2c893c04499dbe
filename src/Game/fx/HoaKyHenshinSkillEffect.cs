namespace Vardeen.Fx;

/// <summary>A skill of a transformed character. Not drawn yet: it ends with its first step.</summary>
public class HoaKyHenshinSkillEffect : MainEffect
{
    public HoaKyHenshinSkillEffect(MainObject source, MainObject? target, mVector<MainObject>? targets, int skillIndex)
    {
    }

    public override void update() => isRemove = true;
}
