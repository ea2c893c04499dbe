namespace Vardeen.World;

/// <summary>A square of a map's ground picture.</summary>
public partial class ItemMapSprite
{
    public string path = "";
    public int x, y, wimg, himg;
}
