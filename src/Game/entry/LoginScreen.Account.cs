namespace Vardeen.Entry;

// The account that the player logs in with.
public partial class LoginScreen
{
    public static readonly TField tfusername = new(), tfpassword = new() { inputType = TField.INPUT_TYPE_PASSWORD };

    /// <summary>The account of the last login, or the one that the server has handed over since. Every new login sends it.</summary>
    public static string username = "", password = "";

    /// <summary>Name of the last account that the server has made by itself.</summary>
    public static string? userSv;

    /// <summary>Music of the entry screens, 0 or 1.</summary>
    public static int MusicRandom;

    /// <summary>Reads the saved account.</summary>
    public static void loadUser_Pass()
    {
    }

    /// <summary>Keeps the account of the last login on this machine.</summary>
    public static void saveUser_Pass()
    {
    }

    public static void saveIndexServer()
    {
    }

    public static void saveversionGame()
    {
    }
}
