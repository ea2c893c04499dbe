namespace Vardeen.Actors;

public partial class Player
{
    /// <summary>Stops walking.</summary>
    public void resetVx_vy()
    {
    }

    /// <summary>Drops the party, the current quest and the chat.</summary>
    public void resetPlayer()
    {
    }
}
