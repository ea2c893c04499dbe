namespace Vardeen.Fx;

/// <summary>The skill that an actor is casting. None is carried out yet.</summary>
public class ListSkill
{
    public static long lastTimeAttack;

    public static void initStatics() => lastTimeAttack = 0;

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
