namespace Vardeen.PracticeServer.People;

/// <summary>Another player whom the server plays.</summary>
public sealed class Bot : Character
{
    public required Walk walk { get; init; }
}
