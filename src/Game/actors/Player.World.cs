namespace Vardeen.Actors;

// What the world asks of the player.
public partial class Player
{
    public static long accountCoin;

    /// <summary>The mark where the player has tapped to walk, and for how many steps it shows.</summary>
    public static int timeFocus, xFocus, yFocus;

    public bool ispaintHit, isMaxdame;

    public void updateKey()
    {
    }

    public void resetMove()
    {
    }
}
