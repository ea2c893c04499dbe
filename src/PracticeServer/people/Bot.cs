using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.People;

/// <summary>Another player whom the server plays.</summary>
public sealed class Bot : Character
{
    public required Walk walk { get; init; }

    /// <summary>What it answers when a player talks to it.</summary>
    public Talk? talk { get; init; }
}
