namespace Vardeen.World;

public partial class GameScreen
{
    private readonly RoadSearch roads = new();

    /// <summary>
    /// Looks for a way between two tiles and returns it from its second tile to its first, each packed as column × 256 + row:
    /// walkers pass their destination first. Null when there is no way to go, more than <paramref name="maxSize"/> entries when none was found.
    /// </summary>
    public short[]? updateFindRoad(int xF, int yF, int xTo, int yTo, int maxSize) => roads.find(GameCanvas.loadmap, xF, yF, xTo, yTo, maxSize);
}
