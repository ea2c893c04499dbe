namespace Vardeen.PracticeServer.World;

/// <summary>Someone whom the server walks about a map, from place to place and back to the first.</summary>
public sealed class Villager : Character
{
    public required int[][] walk { get; init; }

    /// <summary>Where in the walk they are, and the steps of the world until they go on.</summary>
    public int stop { get; set; }
    public int pause { get; set; }
}
