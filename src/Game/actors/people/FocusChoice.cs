using static Vardeen.Actors.MainObject;
using static Vardeen.Actors.People.Player;

namespace Vardeen.Actors.People;

/// <summary>Whom the player chooses when nobody is tapped.</summary>
internal sealed class FocusChoice(Player player)
{
    private const int StepsToForget = 20, StepsToPeople = 60;

    /// <summary>What is chosen by itself: the higher, the sooner.</summary>
    private const int Anything = -1, People = 0, Monsters = 1, Drops = 2, Bosses = 3;

    /// <summary>Auto-fight looks as far as it hunts.</summary>
    private int reach => isAutoFire == 1 ? atkRange : player.wFocus;

    /// <summary>The nearest of those who matter most. After a person it looks for people again for a while.</summary>
    public MainObject? mostInteresting()
    {
        MainObject? best = null;
        int bestRank = Anything, bestDistance = int.MaxValue;
        var isPeopleNext = timeFocusLast >= StepsToForget || typeFocusLast is CAT_PLAYER or CAT_NPC;
        foreach (var actor in GameScreen.Vecplayers)
        {
            // Most of a crowd is out of reach.
            if (Math.Abs(actor.x - player.x) >= player.wFocus || Math.Abs(actor.y - player.y) >= player.wFocus)
            {
                continue;
            }

            var rank = rankOf(actor);
            if (rank == Anything || rank < bestRank || (rank == People && !isPeopleNext) || !canChoose(actor))
            {
                continue;
            }

            var distance = player.distanceTo(actor);
            if (rank > bestRank || distance < bestDistance)
            {
                (best, bestRank, bestDistance) = (actor, rank, distance);
            }
        }

        return best;
    }

    /// <summary>The next one near by in the order of the list. Who hunts takes bosses first.</summary>
    public MainObject? next(bool isHunting)
    {
        MainObject? first = null, next = null, firstBoss = null, nextBoss = null;
        var isPassed = false;
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor == GameScreen.ObjFocus)
            {
                isPassed = true;
            }
            else if (canCycleTo(actor, isHunting))
            {
                first ??= actor;
                next ??= isPassed ? actor : null;
                if (isHunting && actor is MainMonster monster && AutoTargets.isBoss(monster))
                {
                    firstBoss ??= actor;
                    nextBoss ??= isPassed ? actor : null;
                }
            }
        }

        return nextBoss ?? firstBoss ?? next ?? first;
    }

    public MainObject? nextPerson()
    {
        foreach (var actor in GameScreen.Vecplayers)
        {
            if (actor != GameScreen.ObjFocus && actor.isNPC() && canChoose(actor))
            {
                return actor;
            }
        }

        return null;
    }

    /// <summary>Keeps in mind what was chosen last, and turns to people after some steps on the way.</summary>
    public void remember()
    {
        if (GameScreen.ObjFocus is { } focus)
        {
            typeFocusLast = focus.typeObject;
            timeFocusLast = 0;
        }
        else if (timeFocusLast < StepsToForget)
        {
            timeFocusLast++;
        }

        if ((player.vx != 0 || player.vy != 0) && timeFocusNPC <= 4)
        {
            timeFocusNPC = 10;
        }

        if (!isFocusNPC && timeFocusNPC > 5 && ++timeFocusNPC > StepsToPeople)
        {
            isFocusNPC = true;
            timeFocusNPC = 0;
        }
    }

    /// <summary>A dead player can still be chosen.</summary>
    public static bool isDeadThing(MainObject actor) => actor.typeObject != CAT_PLAYER && (actor.Action == AC_DIE || actor.isDie);

    /// <summary>At the market only who has something to sell or to say is chosen.</summary>
    public static bool isCustomer(MainObject actor) =>
        actor.typeObject == CAT_PLAYER && !actor.isSelling() && !actor.isNPC() && PaintInfoGameScreen.isMarket(GameCanvas.loadmap.idMap);

    private bool canCycleTo(MainObject actor, bool isHunting) =>
        canChoose(actor) && actor.typeObject != CAT_MOUNT && suitsMood(actor)
        && (autoItem is not { isOn: true } || rankOf(actor) != Drops)
        && !isCustomer(actor)
        && (!isHunting || actor is not MainMonster { catalogyMonster: AutoTargets.NeverHunted });

    private bool canChoose(MainObject actor) =>
        actor != player && !actor.isRemove && !actor.isStop && actor.typeObject != CAT_PET && !isDeadThing(actor) && !actor.isLuaThieng()
        && !actor.statuses.isDongBang && actor.canFocus() && player.distanceTo(actor) < reach;

    /// <summary>Someone who is in the mood to fight passes over those whom he can't.</summary>
    private bool suitsMood(MainObject actor)
    {
        if (GameScreen.isMapLang || actor.isNPC() || player.typePk is -1 or FightRules.Outlawed || actor.isMonstervantieu()
            || actor is MainMonster { typeMonster: MainMonster.MONSTER_QUEST })
        {
            return true;
        }

        return actor.typeObject == CAT_PLAYER && (actor.typePk is 0 or FightRules.Outlawed || player.typePk == 0 || (actor.typePk != -1 && actor.typePk != player.typePk));
    }

    private static int rankOf(MainObject actor) => actor.typeObject switch
    {
        CAT_MONSTER => actor is MainMonster { typeBoss: not MON_NOR } ? Bosses : Monsters,
        CAT_ITEM or CAT_POTION or CAT_QUEST_ITEM or CAT_MATERIAL => Drops,
        CAT_PLAYER or CAT_NPC => People,
        _ => Anything,
    };
}
