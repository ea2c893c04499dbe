namespace Vardeen.Actors;

/// <summary>A mount without rider that decorates the map.</summary>
public sealed class Mount : MainObject
{
    public Mount(sbyte type, sbyte dir, int x, int y) : base(0, CAT_MOUNT, "", x, y)
    {
        typeMount = type;
        Direction = dir;
    }

    public override void paint(mGraphics g)
    {
    }
}
