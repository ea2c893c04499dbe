namespace Vardeen.World;

public partial class LoadMapScreen : MainScreen
{
}
