namespace Vardeen.World;

public partial class LoadMap
{
    /// <summary>Size in tiles.</summary>
    public int mapW, mapH;

    public void update()
    {
    }
}
