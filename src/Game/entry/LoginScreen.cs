namespace Vardeen.Entry;

public partial class LoginScreen : MainScreen
{
    public static mImage? logo;
    public static sbyte indexInfoLogin = 1;

    /// <summary>Logs in again with the saved account, if it belongs to that server.</summary>
    public void checkLoginAgain(int indexSv)
    {
    }

    /// <summary>Deletes the records that another client version has left.</summary>
    public static void loadVersionGame()
    {
    }

    public void setCaptionCmd()
    {
    }
}
