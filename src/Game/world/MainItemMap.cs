namespace Vardeen.World;

public partial class MainItemMap
{
    public int x, y;
}
