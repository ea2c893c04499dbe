namespace Vardeen.Actors.People;

// Skills and quick slots. They can't be used yet.
public partial class Player
{
    public static void setServerCoolDown(int skillIndex, int remainingMs)
    {
    }

    public void updateDelaySkill()
    {
    }

    /// <summary>Uses a quick slot of the page in use.</summary>
    public void setActionHotKey(int index, bool isSetDef)
    {
    }
}
