namespace Vardeen.Entry;

public partial class SelectCharScreen : MainScreen
{
}
