namespace Vardeen.Fx;

/// <summary>The cool-down of a skill or of a kind of potion.</summary>
public sealed class DelaySkill
{
    public sbyte typeSkill;

    /// <summary>When it was last counted down.</summary>
    public long timebegin;

    /// <summary>Milliseconds left, and in all.</summary>
    public int value, limit;
    public bool isSkillAttack;
}
