namespace Vardeen.PracticeServer.People;

/// <summary>Another player whom the server plays: it walks from place to place and back to the first.</summary>
public sealed record BotEntry(
    string name, sbyte clazz, sbyte hair, sbyte eye, short level, Dictionary<sbyte, sbyte> worn, int[][] walk, sbyte head = 0, sbyte mount = -1, Clan? clan = null);

public sealed class Bot : Character
{
    public required int[][] walk { get; init; }

    /// <summary>Where in the walk it is, and the steps of the world until it goes on.</summary>
    public int stop { get; set; }
    public int pause { get; set; }
}
