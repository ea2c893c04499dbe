namespace Vardeen.Actors.People;

// The actor that the player has chosen, by a tap or because it is the most interesting one near by.
public partial class Player
{
    /// <summary>How much farther than it is found an actor may go before it is let go.</summary>
    private const int FocusSlack = 20;
    private const int NeverHunted = 150;
    private const int ContactSteps = 60, ContactRise = 30;

    /// <summary>What is chosen by itself: the higher, the sooner.</summary>
    private const int Anything = -1, People = 0, Monsters = 1, Drops = 2, Bosses = 3;

    /// <summary>Keeps the chosen actor while it is near, and else chooses one.</summary>
    public void setFocus()
    {
        if (isAutoFire == 1 || isCapCha() || GameScreen.ObjFocus?.isLuaThieng() == true)
        {
            return;
        }

        if (GameScreen.ObjFocus is { } focus)
        {
            if (GameScreen.isShowHoiSinh || (!isDeadThing(focus) && distanceTo(focus) <= wFocus + FocusSlack))
            {
                return;
            }

            GameScreen.ObjFocus = null;
            PaintInfoGameScreen.isPaintInfoFocus = false;
        }

        GameScreen.ObjFocus = mostInteresting();
    }

    /// <summary>Chooses the next actor near by, in the order of the list. Auto-fight takes bosses first.</summary>
    public void nextFocus()
    {
        if (isCapCha())
        {
            return;
        }

        setValueAuto(0);
        if (isFocusNPC && nextPerson() is { } person)
        {
            isFocusNPC = false;
            GameScreen.ObjFocus = person;
            return;
        }

        var isHunting = isAutoFire == 1;
        MainObject? first = null, next = null, boss = null;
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
                boss ??= isHunting && actor is MainMonster { typeBoss: MON_BOSS or MON_PHOBANG or BOSS_PHOBANG } ? actor : null;
            }
        }

        GameScreen.ObjFocus = boss ?? next ?? first ?? GameScreen.ObjFocus;
    }

    /// <summary>Acts on the chosen actor: talks, picks up, attacks, or offers to talk.</summary>
    public void setPointFocus()
    {
        if (GameScreen.ObjFocus is not { } focus || isCapCha())
        {
            return;
        }

        if (focus.isNPC())
        {
            GameScreen.gI().cmdGiaotiep.perform();
        }
        else if (focus is Item_Drop drop)
        {
            pickUp(drop);
        }
        else if (focus is MainMonster monster)
        {
            if (!isDeadThing(monster) && !meetEscorted(monster))
            {
                dofire();
            }
        }
        else if (focus.typeObject == CAT_PLAYER)
        {
            if (setFirePlayer(focus))
            {
                setActionHotKey(attackingSlot(), false);
            }
            else
            {
                approach(focus);
            }
        }
    }

    /// <summary>Whether the player may attack an actor now.</summary>
    public bool setFirePlayer(MainObject obj) => FightRules.mayAttack(this, obj);

    public static bool setPlayerPk(int id) => Array.IndexOf(vecPlayerPk, (short)id) >= 0;

    /// <summary>Whether the button for the chosen actor talks in place of attacking.</summary>
    public bool checkGiaoTiep()
    {
        if (GameScreen.ObjFocus is not { } focus)
        {
            return false;
        }

        var isOwn = myClan != null && focus.myClan?.IdClan == myClan.IdClan;
        return focus.isNPC() || ((focus.typeObject != CAT_MONSTER || isOwn) && !setFirePlayer(focus));
    }

    /// <summary>Whether the chosen actor is a challenge, which takes digits for an answer.</summary>
    public bool isCapCha() => GameScreen.ObjFocus is MainMonster { typeBoss: MON_CAPCHAR };

    /// <summary>Whether the player talks to others in place of fighting them.</summary>
    private bool isSociable() => typePk is -1 or FightRules.Outlawed || GameScreen.isMapLang;

    /// <summary>The first slot of the page that holds a skill.</summary>
    private static int attackingSlot()
    {
        var page = mhotkey[levelTab];
        return page[AttackSlot].type == HotKey.SKILL ? AttackSlot : Array.FindIndex(page, static slot => slot.type == HotKey.SKILL);
    }

    private MainObject? nextPerson()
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

    private bool canCycleTo(MainObject actor, bool isHunting) =>
        canChoose(actor) && actor.typeObject != CAT_MOUNT && setStatusPk(actor)
        && (autoItem == null || setTypeFocus(actor) != Drops)
        && (actor.typeObject != CAT_PLAYER || actor.isSelling() || !PaintInfoGameScreen.isMarket(GameCanvas.loadmap.idMap))
        && (!isHunting || (distanceTo(actor) < atkRange && actor is not MainMonster { catalogyMonster: NeverHunted }));

    private static void pickUp(Item_Drop drop)
    {
        if (!drop.isSend)
        {
            GlobalService.gI().Get_Item_Map(drop.ID, drop.typeObject);
            drop.isSend = true;
        }
    }

    /// <summary>Opens somebody's stall, or shows the button that talks to them.</summary>
    private void approach(MainObject other)
    {
        var screen = GameScreen.gI();
        if (other.isSelling())
        {
            screen.cmdplayerStore.perform();
        }
        else if (isSociable())
        {
            var camera = MainScreen.cameraMain;
            screen.cmdGiaotiep.setPos(
                other.x - camera.xCam, other.y - camera.yCam - other.hOne - ContactRise, PaintInfoGameScreen.fraContact, "");
            screen.cmdGiaotiep.IdGiaotiep = other.ID;
            GameScreen.timePaintCmdGiaotiep = ContactSteps;
        }
    }

    private MainObject? mostInteresting()
    {
        MainObject? best = null;
        int bestRank = Anything, bestDistance = int.MaxValue;
        var isPeopleNext = timeFocusLast >= StepsToForget || typeFocusLast is CAT_PLAYER or CAT_NPC;
        foreach (var actor in GameScreen.Vecplayers)
        {
            // Most of a crowd is out of reach.
            if (Math.Abs(actor.x - x) >= wFocus || Math.Abs(actor.y - y) >= wFocus)
            {
                continue;
            }

            var rank = setTypeFocus(actor);
            if (rank == Anything || rank < bestRank || (rank == People && !isPeopleNext) || !canChoose(actor))
            {
                continue;
            }

            var distance = distanceTo(actor);
            if (rank > bestRank || distance < bestDistance)
            {
                (best, bestRank, bestDistance) = (actor, rank, distance);
            }
        }

        return best;
    }

    private bool canChoose(MainObject actor) =>
        actor != this && !actor.isRemove && !actor.isStop && actor.typeObject != CAT_PET && !isDeadThing(actor) && !actor.isLuaThieng()
        && !actor.statuses.isDongBang && actor.canFocus() && distanceTo(actor) < wFocus;

    /// <summary>Someone who is in the mood to fight passes over those whom he can't.</summary>
    public bool setStatusPk(MainObject actor)
    {
        if (GameScreen.isMapLang || actor.isNPC() || typePk is -1 or FightRules.Outlawed || actor.isMonstervantieu()
            || actor is MainMonster { typeMonster: MainMonster.MONSTER_QUEST })
        {
            return true;
        }

        return actor.typeObject == CAT_PLAYER && (actor.typePk is 0 or FightRules.Outlawed || typePk == 0 || (actor.typePk != -1 && actor.typePk != typePk));
    }

    public static int setTypeFocus(MainObject actor) => actor.typeObject switch
    {
        CAT_MONSTER => actor is MainMonster { typeBoss: not MON_NOR } ? Bosses : Monsters,
        CAT_ITEM or CAT_POTION or CAT_QUEST_ITEM or CAT_MATERIAL => Drops,
        CAT_PLAYER or CAT_NPC => People,
        _ => Anything,
    };

    /// <summary>A dead player can still be chosen.</summary>
    private static bool isDeadThing(MainObject actor) => actor.typeObject != CAT_PLAYER && (actor.Action == AC_DIE || actor.isDie);

    private int distanceTo(MainObject actor) => getDistance(x, y, actor.x, actor.y);
}
