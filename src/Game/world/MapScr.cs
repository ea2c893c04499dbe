namespace Vardeen.World;

public partial class MapScr : MainScreen
{
}
