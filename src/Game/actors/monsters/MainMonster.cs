namespace Vardeen.Actors.Monsters;

/// <summary>A monster, and the catalogue from which spawns are made. None appears yet.</summary>
public class MainMonster : MainObject
{
    public static readonly mHashTable<int, MainImage> HashImageMonster = new();
    public static mVector<CatalogyMonster> VecCatalogyMonSter = new("MainMonster VecCatalogyMonSter");
    public static mVector<PendingSpawn> pendingSpawns = new("MainMonster pendingSpawns");

    /// <summary>Kinds of the newer bosses, which the server may replace.</summary>
    public static readonly short[] usualBosses = [104, 103, 105, 106, 135];
    public static short[] idBossNew = usualBosses;

    private const int FlatFlight = 5, HighFlight = 20, Hop = 18;
    private const int QuestMonster = 7;

    public int catalogyMonster, typeMonster;

    /// <summary>The catalogue information has come, and when it was asked for.</summary>
    public bool isInfo;
    public long timeLoadInfo;

    /// <summary>Seconds until it revives after its death; negative for never.</summary>
    public int timeReveice = 1500;
    public long timedie;

    /// <summary>It can be chosen; told by painting it.</summary>
    public bool canFocusMon;
    public bool isMove, isServerControl, isRunAttack;
    public int time, coutEff, timeCapchar = -1;
    public sbyte typeBoss, StepMovebocap = -1;
    public Monster_Skill? skillDefault;

    public MainMonster()
    {
    }

    public MainMonster(int ID, int x, int y) : base(ID, CAT_MONSTER, "", x, y)
    {
    }

    /// <summary>A spawn that waits for the catalogue.</summary>
    public sealed class PendingSpawn(int id, int x, int y, int typeMonster)
    {
        public readonly int id = id, x = x, y = y, typeMonster = typeMonster;
    }

    public static void initCatalogue()
    {
        VecCatalogyMonSter.removeAllElements();
        pendingSpawns.removeAllElements();
        idBossNew = usualBosses;
    }

    public static CatalogyMonster? getCatalogyMonster(int id)
    {
        foreach (var entry in VecCatalogyMonSter)
        {
            if (entry.id == id)
            {
                return entry;
            }
        }

        return null;
    }

    public static void createMonster(int ID, int x, int y, int typeMonster)
    {
    }

    public void startDeadFly(int dx, int dy, int time, int vyStyle)
    {
    }

    public override bool isQuestMonster() => typeMonster == QuestMonster;

    public override int? focusLift()
    {
        if (!canFocusMon)
        {
            return null;
        }

        return typeMonster is 3 or 5 or 8 or 10 ? -12 : -4;
    }

    /// <summary>Sets the speed along the facing.</summary>
    public void setSpeed(int max)
    {
        (vx, vy) = Direction switch
        {
            DIR_DOWN => (0, max),
            DIR_UP => (0, -max),
            DIR_LEFT => (-max, 0),
            DIR_RIGHT => (max, 0),
            _ => (vx, vy),
        };
    }

    /// <summary>Sets a speed that strays from the facing a little; strollers always look left or right.</summary>
    public void setSpeedInDirection(int max)
    {
        var stray = CRes.random_Am_0(3);
        var speed = Math.Abs(stray) > 1 ? max - 1 : max;
        (vx, vy) = Direction switch
        {
            DIR_DOWN => (stray, speed),
            DIR_UP => (stray, -speed),
            DIR_LEFT => (-speed, stray),
            DIR_RIGHT => (speed, stray),
            _ => (vx, vy),
        };
        if (vx == 0 && CRes.random(3) == 0)
        {
            time = 0;
            stopAndStand();
        }

        Direction = vx > 0 ? DIR_RIGHT : DIR_LEFT;
    }

    /// <summary>Throws a killed monster away from who killed it.</summary>
    public static void startDeadFly(MainMonster? m, int attacker, int typeDie)
    {
        if (m == null || get_Object(attacker, CAT_PLAYER) is not { } killer)
        {
            return;
        }

        if (m.typeMonster == QuestMonster)
        {
            m.startDeadFly(0, 0, FlatFlight, 0);
            return;
        }

        int dx = 2 * (m.x - killer.x), dy = 2 * (m.y - killer.y);
        var reach = typeDie == 2 ? 16 : 20;
        while (getDistance(dx, dy) > reach)
        {
            dx = dx * 2 / 3;
            dy = dy * 2 / 3;
        }

        switch (typeDie)
        {
            case 1:
                m.startDeadFly(2 * dx, 2 * dy, FlatFlight, 0);
                break;
            case 2:
                m.startDeadFly(dx, dy, HighFlight, Hop);
                break;
            default:
                m.startDeadFly(dx, dy, FlatFlight, 0);
                break;
        }
    }
}
