namespace Vardeen.Fx;

public partial class ListSkill
{
    public static long lastTimeAttack;

    public static void doSetTimeAtt() => lastTimeAttack = mSystem.currentTimeMillis();

    public void updateEffSkill()
    {
    }

    public void setFireSkill(MainObject obj, mVector<Object_Effect_Skill>? vec, int idKill, int typeBuff)
    {
    }

    public void fireSkillFree()
    {
    }
}
