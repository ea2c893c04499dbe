namespace Vardeen.Fx;

/// <summary>One party of a skill, caster or target: an actor by id and kind, and the hit points that the skill shows over it.</summary>
public partial class Object_Effect_Skill(short Id = 0, sbyte tem = 0)
{
    public short ID = Id;
    public sbyte tem = tem;
    public long hpShow, hpLast;

    public void setHP(long hpShow, long hpLast)
    {
        this.hpShow = hpShow;
        this.hpLast = hpLast;
    }
}
