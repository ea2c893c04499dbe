namespace Vardeen.Actors.AutoPlay;

/// <summary>Whom auto-fight attacks next.</summary>
internal static class AutoTargets
{
    public const int NeverHunted = 150;

    public static int distance(MainObject one, MainObject other) => MainObject.getDistance(one.x, one.y, other.x, other.y);

    /// <summary>Whether a monster can be hunted. Challenges are answered, not fought.</summary>
    public static bool isPrey(MainObject actor) =>
        isTarget(actor) && actor is MainMonster { typeBoss: not MainObject.MON_CAPCHAR };

    /// <summary>Whether another player can be hunted.</summary>
    public static bool isRival(MainObject actor)
    {
        var player = GameScreen.player;
        return actor.typeObject == MainObject.CAT_PLAYER && actor != player && isAlive(actor)
            && (player.myClan == null || actor.myClan?.IdClan != player.myClan.IdClan)
            && !actor.name.Contains("npc", StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>Whether a target stays the one: a challenge, or a boss in reach. Anything else gives way to what is nearer.</summary>
    public static bool isKept(MainObject? focus) => focus is MainMonster monster && isTarget(monster)
        && (monster.typeBoss == MainObject.MON_CAPCHAR || (isBoss(monster) && distance(GameScreen.player, monster) <= Player.atkRange));

    /// <summary>A challenge wherever it is, else the nearest boss in reach, else the nearest monster there.</summary>
    public static MainObject? nearestMonster()
    {
        MainObject? best = null;
        var nearest = Player.atkRange;
        var isBossTaken = false;
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor is not MainMonster monster || !isTarget(monster))
            {
                continue;
            }

            if (monster.typeBoss == MainObject.MON_CAPCHAR)
            {
                return monster;
            }

            var away = distance(GameScreen.player, monster);
            var isTaken = isBoss(monster)
                ? away <= Player.atkRange && (away < nearest || !isBossTaken)
                : away < nearest && !isBossTaken;
            if (isTaken)
            {
                (best, nearest) = (monster, away);
                isBossTaken |= isBoss(monster);
            }
        }

        return best;
    }

    public static MainObject? nearestRival()
    {
        MainObject? best = null;
        var nearest = Player.atkRange;
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (isRival(actor) && distance(GameScreen.player, actor) is var away && away < nearest)
            {
                (best, nearest) = (actor, away);
            }
        }

        return best;
    }

    private static bool isTarget(MainObject actor) => isAlive(actor) && actor is MainMonster { catalogyMonster: not NeverHunted };

    private static bool isAlive(MainObject actor) =>
        actor is { isRemove: false, isStop: false, isDie: false, isSend: false, hp: > 0 } && actor.Action != MainObject.AC_DIE && !actor.isLuaThieng();

    public static bool isBoss(MainMonster monster) => monster.typeBoss is MainObject.MON_BOSS or MainObject.MON_PHOBANG or MainObject.BOSS_PHOBANG;
}
