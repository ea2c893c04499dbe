namespace Vardeen.World;

public partial class WorldMapScreen : MainScreen
{
}
