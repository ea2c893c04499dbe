namespace Vardeen.Actors.AutoPlay;

/// <summary>
/// Fights by itself around an anchor: it chooses a target, uses the skills of the quick slots on it in turn, and walks back
/// when it has strayed.
/// </summary>
internal sealed class AutoFight(Player player)
{
    private const int IdleTooLong = 500, SearchesInVain = 100, LongestWayBack = 20;
    private const int BetweenBuffs = 1800, BetweenBlows = 300, BetweenNotices = 5000;

    /// <summary>How far from the anchor a target may be.</summary>
    private const int Leash = 240;

    /// <summary>Steps for which it has stood idle.</summary>
    private int coutauto;
    private long timeAutoBuff, timeFire, timeNotice;

    /// <summary>The last way that wasn't found: from which tile to which. It isn't looked for again until one of them changes.</summary>
    private (int from, int to) noWay = (-1, -1);

    public void update()
    {
        if (Player.PointSucKhoe < 1)
        {
            Player.fight.pauseByWeakness();
        }
        else
        {
            // The server may tell of it only after the settings.
            Player.fight.endWeakness();
        }

        if (!Player.fight.isRunning)
        {
            return;
        }

        if (Player.xBeginAutoFire < 0)
        {
            // Switched on by the server or by an earlier day's settings, or come to another map.
            player.dropAnchor();
        }

        if (player.Action == MainObject.AC_DIE)
        {
            if (!Player.isAutoRevive && !Player.isAutoTSBossLockAutoFire)
            {
                Player.fight.pauseByDeath();
            }

            return;
        }

        if (player.posTransRoad != null || !player.Canmove())
        {
            return;
        }

        countIdle();
        if (player.Action == MainObject.AC_FIRE || player.casting.isWaiting())
        {
            return;
        }

        if (Player.fight.isLasting && !isAfterPrey())
        {
            walkBack();
        }

        if (player.posTransRoad == null && player.vx == 0 && player.vy == 0)
        {
            if (Player.isAutoPK)
            {
                player.setAutoPKFire();
            }
            else
            {
                player.setAutoFire();
            }
        }
    }

    public void hunt()
    {
        if (ListSkill.canAttack() && chase(AutoTargets.isPrey, static () => GameScreen.player.nextMonster()) is { } prey && !castBuff(prey))
        {
            useSkill();
        }
    }

    public void huntPlayers()
    {
        var now = mSystem.currentTimeMillis();
        if (!ListSkill.canAttack() || chase(AutoTargets.isRival, static () => GameScreen.player.nextPlayerPK()) is not { } rival || now - timeFire <= BetweenBlows)
        {
            return;
        }

        if (AutoTargets.distance(player, rival) <= Player.atkRange)
        {
            timeFire = now;
            useSkill();
        }
        else if ((!Player.isAutoTSBossLockAutoFire && distanceToAnchor(rival) > Player.atkRange) || !walkTo(rival.x, rival.y, LongestWayBack))
        {
            // Who has got away must not keep it from those who come near.
            player.nextPlayerPK();
        }
    }

    /// <summary>Lets go of a target that has led the player too far away.</summary>
    public void keepNearAnchor()
    {
        if (Player.isAutoFire != 1 || Player.isAutoTSBossLockAutoFire || GameScreen.ObjFocus is not { } focus || distanceToAnchor(focus) <= Leash)
        {
            return;
        }

        if (Player.isAutoPK)
        {
            player.nextPlayerPK();
        }
        else
        {
            player.nextMonster();
        }
    }

    private static int distanceToAnchor(MainObject actor) => MainObject.getDistance(actor.x, actor.y, Player.xBeginAutoFire, Player.yBeginAutofire);

    /// <summary>The chosen actor, if it is fit to be attacked, or the next one.</summary>
    private static MainObject? chase(Predicate<MainObject> isFit, Action next)
    {
        if (GameScreen.ObjFocus is { isDie: true })
        {
            GameScreen.ObjFocus = null;
        }

        if (GameScreen.ObjFocus is not { } focus || !isFit(focus))
        {
            next();
        }

        return Player.isAutoFire == 1 && GameScreen.ObjFocus is { } chosen && isFit(chosen) ? chosen : null;
    }

    private void countIdle()
    {
        coutauto = player.Action == MainObject.AC_STAND ? coutauto + 1 : 0;
        if (coutauto > IdleTooLong)
        {
            GameCanvas.addInfoChar(T.farfocus);
            player.casting.clear();
            player.IDAttack = -1;
            coutauto = 0;
        }
    }

    /// <summary>Who turned back between two blows would never bring down what stands outside the circle.</summary>
    private static bool isAfterPrey() =>
        !Player.isAutoPK && GameScreen.ObjFocus is { } focus && AutoTargets.isPrey(focus)
        && (distanceToAnchor(focus) <= Leash || AutoTargets.isKept(focus));

    private void walkBack()
    {
        var isAstray = distanceToAnchor(player) > Player.atkRange || Player.demUnFire > SearchesInVain;
        if (!Player.isAutoTSBossLockAutoFire && isAstray && walkTo(Player.xBeginAutoFire, Player.yBeginAutofire, LongestWayBack))
        {
            Player.xFocus = Player.yFocus = -1;
        }
    }

    private bool walkTo(int x, int y, int longest)
    {
        const int tile = LoadMap.wTile;
        var map = GameCanvas.loadmap;
        var way = (from: map.getIndex(player.x, player.y), to: map.getIndex(x, y));
        if (way == noWay || way.from == way.to)
        {
            return false;
        }

        var road = GameScreen.gI().updateFindRoad(x / tile, y / tile, player.x / tile, player.y / tile, longest);
        if (road == null || road.Length > longest)
        {
            noWay = way;
            return false;
        }

        player.resetXY();
        player.leaveRoad();
        player.posTransRoad = road;
        (player.xStopMove, player.yStopMove) = (x, y);
        return true;
    }

    /// <summary>Casts one of the chosen buffs that is ready. An attack at the same step would take its place.</summary>
    private bool castBuff(MainObject focus)
    {
        var now = mSystem.currentTimeMillis();
        if (Player.isAutoBuff != 1 || now - timeAutoBuff < BetweenBuffs)
        {
            return false;
        }

        timeAutoBuff = now;
        for (var i = 0; i < MsgDialog.MaxSkillBuff; i++)
        {
            if (MsgDialog.Autobuff[i] is [var column, 1, ..] && player.setDelaySkill(column, -1)
                && MainListSkill.getSkillFormId(column) is { typeSkill: Skill.BUFF } buff && player.setAutoBuff(buff.typeBuff, column, focus))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Uses the next quick slot with a skill that is ready, after the one used last, or else the basic skill.</summary>
    private void useSkill()
    {
        if (player.typeMount == MainObject.NGUA_NAU)
        {
            var now = mSystem.currentTimeMillis();
            if (now - timeNotice >= BetweenNotices)
            {
                timeNotice = now;
                GameCanvas.addInfoChar(T.TisNguaNau);
            }

            return;
        }

        // Somebody revived may stand here for a moment on the way to the village; who strikes has come back.
        Player.isWaitingToReturn = false;
        var page = Player.mhotkey[Player.levelTab];
        for (var i = 1; i <= page.Length; i++)
        {
            var slot = (Player.IndexFire + i) % page.Length;
            if (page[slot].type == HotKey.SKILL && player.setDelaySkill(page[slot].id, -1))
            {
                player.setActionHotKey(slot, false);
                Player.IndexFire = (sbyte)slot;
                return;
            }
        }

        if (player.setDelaySkill(0, -1))
        {
            player.setActionHotKey(-1, false);
        }
    }
}
