namespace Vardeen.World;

public partial class LoadMapScreen : MainScreen
{
    /// <summary>The new map's description has been applied.</summary>
    public static bool isNextMap;

    public bool isLoadHelp;
}
