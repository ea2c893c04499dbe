namespace Vardeen.Entry;

// The account that the player logs in with.
public partial class LoginScreen
{
    public static readonly TField tfusername = new(), tfpassword = new() { inputType = TField.INPUT_TYPE_PASSWORD };

    /// <summary>Music of the entry screens, 0 or 1.</summary>
    public static int MusicRandom;

    /// <summary>Puts the saved login into the fields.</summary>
    public void loadUser_Pass()
    {
    }
}
