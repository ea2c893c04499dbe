namespace Vardeen.Actors.People;

// The actor that the player has chosen. Nobody is chosen by himself yet.
public partial class Player
{
    public void setFocus()
    {
    }

    public void nextFocus()
    {
    }

    /// <summary>Acts on the chosen actor.</summary>
    public void setPointFocus()
    {
    }

    /// <summary>Whether the chosen actor is a challenge, which takes digits for an answer.</summary>
    public bool isCapCha() => GameScreen.ObjFocus is MainMonster { typeBoss: MON_CAPCHAR };
}
