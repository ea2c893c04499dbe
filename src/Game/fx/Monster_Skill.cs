namespace Vardeen.Fx;

/// <summary>A monster's skill.</summary>
public partial class Monster_Skill(int id)
{
    public sbyte typeSkill = (sbyte)id, typeSub;
    public int range;
}
