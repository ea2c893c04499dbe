namespace Vardeen.World;

public partial class GameScreen
{
    /// <summary>The server's form that buys gems: its answer carries two empty texts more than it has fields.</summary>
    public const int ID_DLG_BUY_KC = -32059;
}
