namespace Vardeen.Fx.Skills;

/// <summary>One party of a skill, caster or target: an actor by id and kind, and the hit points that the skill shows over it.</summary>
public sealed class Object_Effect_Skill(short Id = 0, sbyte tem = 0, Monster_Skill? skill = null)
{
    public short ID = Id;
    public sbyte tem = tem;
    public long hpShow, hpLast;

    /// <summary>Further effects of the hit, such as a critical one, and what each costs.</summary>
    public int[] mEffTypePlus = [];
    public long[] mEff_HP_Plus = [];

    /// <summary>What a monster hits the target with.</summary>
    public Monster_Skill? skillMonster = skill;

    private Health.Report report;

    /// <summary>Null once it has left.</summary>
    public MainObject? actor => MainObject.get_Object(ID, tem);

    /// <summary>A hit of which the server tells now, with the health that it leaves.</summary>
    public static Object_Effect_Skill hit(short id, sbyte kind, long damage, long left, Monster_Skill? skill = null)
    {
        var hit = new Object_Effect_Skill(id, kind, skill);
        hit.setHP(damage, left);
        hit.report = hit.actor?.health.hear(left) ?? default;
        return hit;
    }

    /// <summary>Lets the health that the hit leaves count; false when something newer is known, or when it tells none.</summary>
    public bool land() => report.apply();

    public void setHP(long hpShow, long hpLast)
    {
        this.hpShow = hpShow;
        this.hpLast = hpLast;
    }
}
