namespace Vardeen.Actors.AutoPlay;

/// <summary>Whom auto-fight attacks next.</summary>
internal static class AutoTargets
{
    public const int NeverHunted = 150;

    public static int distance(MainObject one, MainObject other) => MainObject.getDistance(one.x, one.y, other.x, other.y);

    /// <summary>Whether a monster can be hunted. Challenges are answered, not fought.</summary>
    public static bool isPrey(MainObject actor) =>
        isTarget(actor) && actor is MainMonster { typeBoss: not MainObject.MON_CAPCHAR };

    /// <summary>Whether another player can be hunted. Whom a blow can't strike, it would speak to.</summary>
    public static bool isRival(MainObject actor)
    {
        var player = GameScreen.player;
        return actor.typeObject == MainObject.CAT_PLAYER && actor != player && isAlive(actor) && !actor.isNPC() && player.setFirePlayer(actor)
            && (player.myClan == null || actor.myClan?.IdClan != player.myClan.IdClan)
            && !actor.name.Contains("npc", StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>Whether a target stays the one: a challenge, or a boss in reach. Anything else gives way to what is nearer.</summary>
    public static bool isKept(MainObject? focus) => focus is MainMonster monster && isTarget(monster)
        && (monster.typeBoss == MainObject.MON_CAPCHAR || (isBoss(monster) && distance(GameScreen.player, monster) <= Player.atkRange));

    /// <summary>Whether the quest that auto-play runs names it.</summary>
    public static bool isQuestPrey(MainObject? actor) =>
        actor is MainMonster { name.Length: > 0 } monster && Player.questWords.Contains(monster.name, StringComparison.OrdinalIgnoreCase);

    /// <summary>A challenge wherever it is, else what the quest asks for, else the nearest boss in reach, else the nearest monster there.</summary>
    public static MainObject? nearestMonster()
    {
        MainObject? best = null;
        int nearest = Player.atkRange, highest = 0;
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

            int away = distance(GameScreen.player, monster), rank = rankOf(monster);
            if (rank > highest ? away <= Player.atkRange : rank == highest && away < nearest)
            {
                (best, nearest, highest) = (monster, away, rank);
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

    private static bool isTarget(MainObject actor) =>
        isAlive(actor) && actor.canFocus() && actor is MainMonster { catalogyMonster: not NeverHunted } monster && mayStrike(GameScreen.player, monster);

    /// <summary>A cart may be the player's own until its owner is known.</summary>
    private static bool mayStrike(Player player, MainMonster monster) =>
        !FightRules.isSafeFrom(player, monster) && !FightRules.isOfOwnClan(player, monster) && (monster.isInfo || !monster.isMonstervantieu());

    private static bool isAlive(MainObject actor) =>
        actor is { isRemove: false, isStop: false, isDie: false, isSend: false, hp: > 0 } && actor.Action != MainObject.AC_DIE && !actor.isLuaThieng();

    private static int rankOf(MainMonster monster) =>
        isQuestPrey(monster) ? 2 : !isBoss(monster) ? 0 : Player.questWords == "" || Player.isAutoTSBossLockAutoFire ? 1 : -1;

    public static bool isBoss(MainMonster monster) => monster.typeBoss is MainObject.MON_BOSS or MainObject.MON_PHOBANG or MainObject.BOSS_PHOBANG;
}
