namespace Vardeen.Fx;

public static partial class MainListSkill
{
    public static void loadIndexEffKill()
    {
    }
}
