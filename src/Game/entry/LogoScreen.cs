namespace Vardeen.Entry;

public partial class LogoScreen : MainScreen
{
}
