namespace Vardeen.World;

public partial class MainItemMap
{
    public short IDItem;
    public int x, y;

    public virtual void update()
    {
    }

    public virtual void paint(mGraphics g)
    {
    }
}
