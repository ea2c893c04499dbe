namespace Vardeen.Entry;

public partial class LoginScreen : MainScreen
{
}
