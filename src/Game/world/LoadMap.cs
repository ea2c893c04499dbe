namespace Vardeen.World;

public partial class LoadMap
{
}
