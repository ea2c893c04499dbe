namespace Vardeen.World;

/// <summary>A picture of the world with a point for each map. Not drawn yet.</summary>
public class MapScr : MainScreen
{
}
