namespace Vardeen.World;

public partial class MiniMap
{
}
