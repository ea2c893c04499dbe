namespace Vardeen.World;

public partial class WorldMapScreen
{
    /// <summary>Place names by map id; null until the server has sent them.</summary>
    public static string[]? namePos;
}
