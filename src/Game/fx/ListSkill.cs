namespace Vardeen.Fx;

public partial class ListSkill
{
    public static long lastTimeAttack;

    public static void doSetTimeAtt() => lastTimeAttack = mSystem.currentTimeMillis();
}
