using Vardeen.PracticeServer.Characters;
using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.Monsters;

/// <summary>
/// One monster of a zone. Clients lead most of them: after whom they fight, and home again. Its place here goes the same way
/// by the same steps, and is put right by whoever hits it.
/// </summary>
public sealed class Monster(int id, MonsterEntry kind, Spawn spawn, Walk walk)
{
    private const int Boss = -2, Challenge = -3;
    private const int Sight = 260, Near = 40;

    /// <summary>From how far it is hit, and runs up to strike back.</summary>
    public const int Charge = 150;

    private readonly Gait gait = new();

    /// <summary>How long it still stays away.</summary>
    private TimeSpan absence;

    public int id { get; set; } = id;
    public MonsterEntry kind { get; } = kind;
    public Spawn spawn { get; } = spawn;

    /// <summary>Its home, or the next stop of its way.</summary>
    public Walk walk { get; } = walk;

    /// <summary>Where it is.</summary>
    public short x { get; set; } = walk.x;
    public short y { get; set; } = walk.y;

    public long health { get; private set; } = kind.health;

    public Sheet sheet { get; } = Sheet.of(kind);

    public bool isDown => health == 0;

    /// <summary>
    /// What clients are told of its return: that it is a boss, or the seconds that every death of it lasts. They keep them
    /// for good, so these are never what is left of one death.
    /// </summary>
    public int state => spawn.isChallenge ? Challenge : spawn.isBoss ? Boss : kind.seconds;

    /// <summary>Whether clients let it go where it wants.</summary>
    public bool isRoaming => spawn.route == null && kind.isRoaming;

    /// <summary>Whether clients take it off the map once it has fallen, or don't know where it would get up.</summary>
    public bool isReplaced => spawn.isBoss || spawn.isChallenge || spawn.route != null || kind.isBuilding;

    /// <summary>Whether it is one of the animals that anybody may hunt.</summary>
    public bool isAnimal => isRoaming && kind.isPrey && spawn is { isBoss: false, isChallenge: false, isDummy: false };

    /// <summary>Whom it strikes back at.</summary>
    public Character? enemy
    {
        get;
        set
        {
            isChasing &= value != null;
            field = value;
        }
    }

    /// <summary>Whether it runs after whom it fights: from its first blow on, by which clients hear of it, until it is let go.</summary>
    public bool isChasing { get; set; }

    public int distanceTo(Character character) => Math.Max(Math.Abs(x - character.x), Math.Abs(y - character.y));

    /// <summary>Whether whom it strikes back at has fallen, left or run away.</summary>
    public bool hasLostEnemy(Zone zone) =>
        enemy is { } other && (other.isDead || !zone.people.Contains(other) || distanceTo(other) > Sight);

    /// <summary>Strikes back at whoever hit it from now on. That player's client had it in reach.</summary>
    public void turnOn(Character attacker)
    {
        enemy = attacker;
        if (isRoaming)
        {
            x = (short)Math.Clamp(x, attacker.x - Charge, attacker.x + Charge);
            y = (short)Math.Clamp(y, attacker.y - Charge, attacker.y + Charge);
        }
    }

    /// <summary>Lets a step of the world pass. Who can't roam fights where it stands.</summary>
    public void goOn(Terrain terrain)
    {
        for (var steps = gait.goOn(); steps > 0; steps--)
        {
            if (enemy == null)
            {
                goHome(terrain);
            }
            else if (isRoaming && isChasing && distanceTo(enemy) > Near)
            {
                goTo((enemy.x, enemy.y), terrain);
            }
        }
    }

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
        (x, y) = (walk.x, walk.y);
        return true;
    }

    /// <summary>Along x first.</summary>
    private void goHome(Terrain terrain)
    {
        gait.isDirMove = true;
        if (!goTo((walk.x, walk.y), terrain))
        {
            (x, y) = (walk.x, walk.y);
        }
    }

    /// <summary>Takes a step; false once it has come. Nothing stops whom the server leads.</summary>
    private bool goTo((short x, short y) place, Terrain terrain)
    {
        var next = gait.step((x, y), place, kind.speed, kind.lossInWater, isRoaming ? terrain : null);
        (x, y) = next ?? (x, y);
        return next != null;
    }
}
