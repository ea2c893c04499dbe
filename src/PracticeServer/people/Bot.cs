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

    /// <summary>One of the attacks that it has learned. The strong ones rest in between, as a player's do.</summary>
    public sbyte someSkill(GameWorld world, long now)
    {
        var ready = Array.FindAll(world.skills, skill => skill.clazz == clazz && skill.buff == 0 && skill.level <= level
            && (skill.id == 0 || now >= casts.GetValueOrDefault(skill.id, long.MinValue / 2) + skill.delay));
        var chosen = ready[Random.Shared.Next(ready.Length)].id;
        casts[chosen] = now;
        return chosen;
    }
}
