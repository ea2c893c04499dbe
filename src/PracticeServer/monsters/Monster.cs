using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Monsters;

/// <summary>One monster of a zone.</summary>
public sealed class Monster(int id, MonsterEntry kind, Spawn spawn, Walk walk)
{
    private const int Boss = -2, Challenge = -3;

    /// <summary>How long it still stays away.</summary>
    private TimeSpan absence;

    public int id { get; set; } = id;
    public MonsterEntry kind { get; } = kind;
    public Spawn spawn { get; } = spawn;
    public Walk walk { get; } = walk;
    public long health { get; private set; } = kind.health;

    public Sheet sheet { get; } = Sheet.of(kind);

    public bool isDown => health == 0;

    /// <summary>What clients are told of its return: the seconds until then, or that it is a boss, whose return is shown to them.</summary>
    public int state => spawn.isChallenge ? Challenge : spawn.isBoss ? Boss : isDown ? (int)Math.Max(1, absence.TotalSeconds) : kind.seconds;

    /// <summary>Whom it strikes back at.</summary>
    public Character? enemy { get; set; }

    public int distanceTo(Character character) => Math.Max(Math.Abs(walk.x - character.x), Math.Abs(walk.y - character.y));

    public void suffer(long damage)
    {
        health = Math.Max(0, health - damage);
        if (isDown)
        {
            fall();
        }
    }

    public void fall()
    {
        health = 0;
        enemy = null;
        absence = TimeSpan.FromSeconds(kind.seconds);
    }

    /// <summary>Lets time pass; true if it was down, and comes back.</summary>
    public bool rise(TimeSpan step)
    {
        if (!isDown || (absence -= step) > TimeSpan.Zero)
        {
            return false;
        }

        health = kind.health;
        return true;
    }
}
