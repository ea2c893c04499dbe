namespace Vardeen.Entry;

public partial class LoginScreen : MainScreen
{
    public static mImage? logo;
    public static sbyte indexInfoLogin = 1;
}
