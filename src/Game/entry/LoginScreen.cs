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

    /// <summary>0 shows the large buttons, 1 the account form; <see cref="setScreen"/> applies it.</summary>
    public int section;

    public void setScreen()
    {
    }

    public void setCaptionCmd()
    {
    }
}
