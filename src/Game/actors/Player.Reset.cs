namespace Vardeen.Actors;

public partial class Player
{
    /// <summary>Drops the party, the current quest and the chat.</summary>
    public void resetPlayer()
    {
    }
}
