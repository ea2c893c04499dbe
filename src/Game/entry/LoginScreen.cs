namespace Vardeen.Entry;

public partial class LoginScreen : MainScreen
{
    public static sbyte indexInfoLogin = 1;
}
