using Vardeen.PracticeServer.Talks;
using Vardeen.World;

namespace Vardeen.PracticeServer.People;

/// <summary>Another player whom the server plays.</summary>
public sealed class Bot : Character
{
    private const int LossInWater = 1, Beside = 40, Reach = 60;

    /// <summary>For so many steps of the world it goes after whoever hit it last.</summary>
    private const int LongestAnger = 24;

    private readonly Gait gait = new();

    private int anger;

    public required Walk walk { get; init; }

    /// <summary>How far a step of a client takes it.</summary>
    public required int speed { get; init; }

    /// <summary>What it answers when a player talks to it.</summary>
    public Talk? talk { get; init; }

    /// <summary>Slots of its equipment that anyone may buy from it.</summary>
    public int[] sells { get; init; } = [];

    /// <summary>Whom it fights.</summary>
    public Character? enemy { get; private set; }

    /// <summary>Where it goes, and clients let it go.</summary>
    public (short x, short y) goal { get; private set; }

    /// <summary>Goes after somebody for a while.</summary>
    public void turnOn(Character other) => (enemy, anger) = (other, LongestAnger);

    /// <summary>Whether every skill reaches somebody from where it is.</summary>
    public bool reaches(Character other) => distanceTo(other) <= Reach;

    /// <summary>Lets a step of the world pass: it goes up to whom it fights, or about its day.</summary>
    public void goOn(Zone zone)
    {
        if (isDead || --anger < 0 || enemy is not { isDead: false } || !zone.people.Contains(enemy))
        {
            enemy = null;
        }

        if (isDead)
        {
            return;
        }

        if (enemy == null)
        {
            walk.goOn();
            goal = (walk.x, walk.y);
        }
        else if (distanceTo(enemy) > Beside)
        {
            goal = besides(enemy, zone.terrain);
        }

        for (var steps = gait.goOn(); steps > 0; steps--)
        {
            (x, y) = gait.step((x, y), goal, speed, LossInWater, zone.terrain) ?? goal;
        }
    }

    /// <summary>One of the attacks that it has learned. The strong ones rest in between, as a player's do.</summary>
    public sbyte someSkill(GameWorld world, long now)
    {
        var ready = Array.FindAll(world.skills, skill => skill.clazz == clazz && skill.buff == 0 && skill.level <= level
            && (skill.id == 0 || now >= casts.GetValueOrDefault(skill.id, long.MinValue / 2) + skill.delay));
        var chosen = ready[Random.Shared.Next(ready.Length)].id;
        casts[chosen] = now;
        return chosen;
    }

    private int distanceTo(Character other) => Math.Max(Math.Abs(x - other.x), Math.Abs(y - other.y));

    /// <summary>The nearer side of somebody where one can stand.</summary>
    private (short x, short y) besides(Character other, Terrain terrain)
    {
        var side = x < other.x ? -Beside : Beside;
        return new[] { side, -side, 0 }.Select(dx => ((short)(other.x + dx), other.y)).First(place => place.Item1 == other.x || terrain.typeAt(place.Item1, place.y) != TileKinds.Blocked);
    }
}
