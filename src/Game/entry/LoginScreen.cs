namespace Vardeen.Entry;

public partial class LoginScreen : MainScreen
{
    public static mImage? logo;
    public static sbyte indexInfoLogin = 1;

    /// <summary>Deletes the records that another client version has left.</summary>
    public static void loadVersionGame()
    {
    }

    public void setCaptionCmd()
    {
    }
}
