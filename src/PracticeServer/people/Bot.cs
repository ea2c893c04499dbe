using Vardeen.PracticeServer.Talks;

namespace Vardeen.PracticeServer.People;

/// <summary>Another player whom the server plays.</summary>
public sealed class Bot : Character
{
    public required Walk walk { get; init; }

    /// <summary>What it answers when a player talks to it.</summary>
    public Talk? talk { get; init; }

    /// <summary>Slots of its equipment that anyone may buy from it.</summary>
    public int[] sells { get; init; } = [];

    /// <summary>One of the attacks that it has learned.</summary>
    public sbyte someSkill(GameWorld world)
    {
        var known = Array.FindAll(world.skills, skill => skill.clazz == clazz && skill.buff == 0 && skill.level <= level);
        return known[Random.Shared.Next(known.Length)].id;
    }
}
