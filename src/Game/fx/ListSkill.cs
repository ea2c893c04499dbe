namespace Vardeen.Fx;

/// <summary>
/// The attack of an actor: it gets ready, walks up if it has to, swings, and hits at one step of the swing. The player's
/// own hit is asked of the server then; that of others carries what the server has told of it.
/// </summary>
public class ListSkill
{
    private const int Gunner = MainObject.XATHU;
    private const int limitTimeAtt = 600, FirePoints = 12, LongestWay = 12, LongestWayBack = 20;
    private const int BuffMillis = 1250, FreeSwingHit = 5;

    public static long lastTimeAttack;

    /// <summary>The attacker, and the first of those it hits.</summary>
    private MainObject? obj, objBeKill;
    private mVector<Object_Effect_Skill> vecObjBeKill = new("ListSkill targets");

    /// <summary>The hits of somebody else's attack, for as long as nothing has shown them.</summary>
    private mVector<Object_Effect_Skill>? hits;

    /// <summary>The skill's kind, and its column among those of the class.</summary>
    private int skill, trueIndex;

    /// <summary>The pattern of the swing, and the step at which it hits.</summary>
    private int plash, frame;

    /// <summary>The attack has hit. A status can make its attacker swing once more, which means nothing.</summary>
    private bool hasHit;

    /// <summary>Whose table of buffs is meant; -1 for an attack.</summary>
    public int classbuff = -1;

    /// <summary>Whom the buff is for.</summary>
    public sbyte typebuff;

    public static void initStatics() => lastTimeAttack = 0;

    public static void doSetTimeAtt() => lastTimeAttack = mSystem.currentTimeMillis();

    /// <summary>Whether the last attack on a monster is long enough ago for the next that comes by itself.</summary>
    public static bool canAttack() => mSystem.currentTimeMillis() - lastTimeAttack > limitTimeAtt;

    /// <summary>
    /// Gets ready to use a skill, by its column, on the first target. From too far away the attacker walks up, and this is
    /// called again when it is there.
    /// </summary>
    public void setFireSkill(MainObject obj, mVector<Object_Effect_Skill>? vec, int IndexSkill, int classBuff)
    {
        if (vec == null || vec.size() == 0)
        {
            return;
        }

        if (vec != hits)
        {
            settle();
        }

        this.obj = obj;
        hasHit = false;
        classbuff = classBuff;
        vecObjBeKill = vec;
        objBeKill = vec.elementAt(0)?.actor;
        hits = obj.typeObject == MainObject.CAT_PLAYER && obj != GameScreen.player && classBuff < 0 ? vec : null;
        if (!choose(IndexSkill) || obj.Action == MainObject.AC_DIE || objBeKill is null or { Action: MainObject.AC_DIE })
        {
            drop(obj);
            settle();
            return;
        }

        obj.casting.KillFire = IndexSkill;
        FireSkill(obj, objBeKill, obj == GameScreen.player ? MainListSkill.getRange(IndexSkill) : MainListSkill.mRange[skill]);
    }

    /// <summary>Only swings: the hits have been told already.</summary>
    public void show(MainObject attacker, mVector<Object_Effect_Skill> struck, int column)
    {
        (obj, vecObjBeKill, objBeKill) = (attacker, struck, struck.elementAt(0)?.actor);
        (hits, hasHit, classbuff) = (null, true, -1);
        if (choose(column) && isTargetThere())
        {
            swing(attacker, objBeKill!);
        }
    }

    /// <summary>Swings at once, from wherever the attacker stands.</summary>
    public void fireSkillFree()
    {
        if (obj is { } attacker)
        {
            if (isTargetThere())
            {
                swing(attacker, objBeKill!);
            }
            else
            {
                attacker.forceResetSkillAction();
            }
        }
    }

    /// <summary>Called at each step of the swing.</summary>
    public void updateEffSkill()
    {
        if (obj is not { } attacker)
        {
            return;
        }

        if (!isTargetThere())
        {
            attacker.forceResetSkillAction();
            return;
        }

        var isNewClass = attacker.clazz is ClassDefinitions.HOA_SU or ClassDefinitions.THUONG_SI;
        if (hasHit || attacker.casting.fplash != (isNewClass ? FreeSwingHit : frame))
        {
            return;
        }

        hasHit = true;
        if (attacker == GameScreen.player)
        {
            sendSkill();
        }

        if (attacker.ownFigure?.isPremiumHenshin() == true || isNewClass || trueIndex >= Player.FirstJobSkillIndex)
        {
            // What there is to see has begun with the swing.
            settle();
            return;
        }

        hits = null;
        var effect = MainListSkill.mEffectKill[skill];
        if (classbuff < 0)
        {
            GameScreen.addEffectKill(effect, attacker.ID, attacker.typeObject, vecObjBeKill);
        }
        else
        {
            // A buff's targets come without their health.
            GameScreen.addEffect2Vector(new EffectSkill(
                effect, new Object_Effect_Skill((short)attacker.ID, attacker.typeObject), vecObjBeKill, buff(), isSilent: true)
            { timeRemove = BuffMillis });
        }
    }

    /// <summary>Hits that nothing will show any more count at once.</summary>
    public void settle()
    {
        if (hits is { } lost && obj is { } attacker)
        {
            hits = null;
            EffectSkill.hitUnseen(new Object_Effect_Skill((short)attacker.ID, attacker.typeObject), lost);
        }
    }

    private static void drop(MainObject attacker)
    {
        attacker.casting.KillFire = attacker.IDAttack = -1;
        attacker.casting.vecObjFocusSkill = null;
    }

    /// <summary>Finds out what a column of the class does. A number beyond them names the kind itself; false when there is no such kind.</summary>
    private bool choose(int index)
    {
        var isPet = obj!.typeObject == MainObject.CAT_PET;
        var row = MainListSkill.mSkillAllClasses[isPet ? ^1 : ClassDefinitions.IsValid(obj.clazz) ? obj.clazz : 0];
        var isColumn = (uint)index < (uint)row.Length;
        skill = isColumn ? row[index] : isPet ? row[0] : index;
        trueIndex = isColumn || isPet ? index : Math.Max(0, Array.IndexOf(row, index));
        if ((uint)skill >= (uint)MainListSkill.mRange.Length)
        {
            return false;
        }

        var haste = obj.clazz == Gunner ? 2 : 1;
        (plash, frame) = (MainListSkill.mPlash[skill] / haste, MainListSkill.mFramePlash[skill] / haste);
        return true;
    }

    private sbyte buff()
    {
        var row = MainListSkill.mBuffAllClasses[Math.Clamp(classbuff, 0, MainListSkill.mBuffAllClasses.Length - 1)];
        return (sbyte)((uint)trueIndex < (uint)row.Length ? row[trueIndex] : 0);
    }

    private bool isTargetThere() => objBeKill is { isRemove: false, Action: not MainObject.AC_DIE };

    private void FireSkill(MainObject attacker, MainObject target, int range)
    {
        var isPet = attacker.typeObject == MainObject.CAT_PET;
        if (isPet || MainObject.getDistance(attacker.x, attacker.y, target.x, target.y - target.hOne / 4) <= range)
        {
            if (isPet)
            {
                attacker.resetXY();
            }
            else
            {
                swing(attacker, target);
            }

            return;
        }

        if (findFirePoint(attacker, target, range) is not var (x, y) || !goTo(attacker, x, y))
        {
            giveUp(attacker);
            return;
        }

        if (attacker.typeObject == MainObject.CAT_MONSTER)
        {
            attacker.IDAttack = target.ID;
        }
        else
        {
            attacker.casting.vecObjFocusSkill = vecObjBeKill;
        }
    }

    /// <summary>A free place at the edge of the reach, as near to the attacker's side of the target as there is one.</summary>
    private static (int x, int y)? findFirePoint(MainObject attacker, MainObject target, int range)
    {
        var angle = CRes.angle(attacker.x - target.x, attacker.y - target.y);
        for (var i = 0; i < FirePoints; i++)
        {
            angle = CRes.fixangle(angle % 360);
            int x = target.x + CRes.cos(angle) * (range - 5) / 1000, y = target.y + CRes.sin(angle) * (range - 5) / 1000;
            if (GameCanvas.loadmap.getTile(x, y) is not (LoadMap.T_MAP_STAND or LoadMap.T_MAP_NULL))
            {
                return (x, y);
            }

            angle += CRes.random_Am_0(90);
        }

        return null;
    }

    /// <summary>Sets out for the fire point; false when the player knows no short way there.</summary>
    private static bool goTo(MainObject attacker, int x, int y)
    {
        if (attacker is Player player)
        {
            player.resetXY();
            player.leaveRoad();
            Player.xFocus = Player.yFocus = -1;
            var road = wayTo(player, x, y, LongestWay);
            if (road?.Length > LongestWay)
            {
                return false;
            }

            player.posTransRoad = road;
            if (road != null)
            {
                (player.xStopMove, player.yStopMove) = (x, y);
            }
            else
            {
                (player.toX, player.toY) = (x, y);
            }
        }
        else
        {
            (attacker.toX, attacker.toY) = (x, y);
        }

        (attacker.casting.xFire, attacker.casting.yFire) = (x, y);
        return true;
    }

    private static short[]? wayTo(Player player, int x, int y, int longest)
    {
        const int tile = LoadMap.wTile;
        return GameScreen.gI().updateFindRoad(x / tile, y / tile, player.x / tile, player.y / tile, longest);
    }

    private void giveUp(MainObject attacker)
    {
        attacker.posTransRoad = null;
        if (attacker == GameScreen.player)
        {
            GameCanvas.addInfoChar(T.farfocus);
        }

        drop(attacker);
        setGoBack(attacker);
        settle();
    }

    /// <summary>Who fights by itself returns to where it began, and leaves that target alone for a while. An attack by one tap is over.</summary>
    private void setGoBack(MainObject attacker)
    {
        if (attacker is not Player player)
        {
            return;
        }

        Player.fight.endTarget();
        if (!Player.fight.isRunning)
        {
            return;
        }

        objBeKill?.isSend = true;
        player.resetXY();
        player.leaveRoad();
        Player.xFocus = Player.yFocus = -1;
        var road = wayTo(player, Player.xBeginAutoFire, Player.yBeginAutofire, LongestWayBack);
        if (road?.Length <= LongestWayBack)
        {
            player.posTransRoad = road;
            (player.xStopMove, player.yStopMove) = (Player.xBeginAutoFire, Player.yBeginAutofire);
        }
    }

    private void swing(MainObject attacker, MainObject target)
    {
        attacker.resetXY();
        attacker.beginFire();
        attacker.casting.PlashNow.setPlash(plash);
        attacker.casting.KillFire = -1;
        attacker.Direction = skill == MainListSkill.KILL_SUNG_RAIN_LIGHTNING ? MainObject.DIR_UP : MainListSkill.setDirection(attacker, target);
        setEff_More(attacker, target);
    }

    /// <summary>What the swing begins with: the player's cool-down, and lights that gather, or a sight that takes the effect's place.</summary>
    private void setEff_More(MainObject attacker, MainObject target)
    {
        if (attacker is Player player)
        {
            player.setAddDelaySkill(skill, trueIndex);
        }

        if (attacker.ownFigure?.isPremiumHenshin() == true)
        {
            GameScreen.addHoaKyHenshinSkillEffect(attacker, target, targets(), trueIndex);
        }
        else if (trueIndex is Player.FirstJobSkillIndex or Player.FirstJobSkillIndex + 1)
        {
            GameScreen.addJobSkillEffect(attacker, target, attacker.clazz, trueIndex - Player.FirstJobSkillIndex + 1);
        }
        else if (attacker.clazz is ClassDefinitions.HOA_SU or ClassDefinitions.THUONG_SI)
        {
            GameScreen.addNewClassSkillEffect(attacker, target, targets(), attacker.clazz, trueIndex);
        }
        else if (ChargeUp.of(skill) is { } charge)
        {
            GameScreen.addEffectKillTime(charge.effect, attacker.ID, attacker.typeObject, vecObjBeKill, charge.millis, charge.variant);
        }
    }

    private mVector<MainObject> targets()
    {
        var actors = new mVector<MainObject>("ListSkill actors");
        foreach (var record in vecObjBeKill)
        {
            if (record.actor is { } actor)
            {
                actors.addElement(actor);
            }
        }

        return actors;
    }

    /// <summary>Asks the server for the hit, on everyone whom the skill reaches.</summary>
    private void sendSkill()
    {
        var (player, target) = (GameScreen.player, objBeKill!);
        player.payForSkill(skill, trueIndex);
        vecObjBeKill = player.setSkillLan(trueIndex, target);
        if (classbuff >= 0)
        {
            GlobalService.gI().BuffMore(skill, target.typeObject, vecObjBeKill);
        }
        else if (target.typeObject == MainObject.CAT_PLAYER)
        {
            GlobalService.gI().fire_Pk(vecObjBeKill, trueIndex);
        }
        else if (target.typeObject == MainObject.CAT_MONSTER)
        {
            GlobalService.gI().fire_monster(vecObjBeKill, trueIndex);
        }
    }
}
