namespace Vardeen.Actors.People;

// The actor that the player has chosen, by a tap or because it is the most interesting one near by.
public partial class Player
{
    /// <summary>How much farther than it is found an actor may go before it is let go.</summary>
    private const int FocusSlack = 20;
    private const int ContactSteps = 60, ContactRise = 30;

    private readonly FocusChoice choice;

    /// <summary>Keeps the chosen actor while it is near, and else chooses one.</summary>
    public void setFocus()
    {
        if (isAutoFire == 1 || isCapCha() || GameScreen.ObjFocus?.isLuaThieng() == true)
        {
            return;
        }

        if (GameScreen.ObjFocus is { } focus)
        {
            if (GameScreen.isShowHoiSinh || (!FocusChoice.isDeadThing(focus) && distanceTo(focus) <= wFocus + FocusSlack))
            {
                return;
            }

            GameScreen.ObjFocus = null;
            PaintInfoGameScreen.isPaintInfoFocus = false;
        }

        GameScreen.ObjFocus = choice.mostInteresting();
    }

    /// <summary>Chooses the next actor near by, in the order of the list. Auto-fight takes bosses first.</summary>
    public void nextFocus()
    {
        if (isCapCha())
        {
            return;
        }

        setValueAuto(0);
        if (isFocusNPC && choice.nextPerson() is { } person)
        {
            isFocusNPC = false;
            GameScreen.ObjFocus = person;
            return;
        }

        GameScreen.ObjFocus = choice.next(isHunting: isAutoFire == 1) ?? GameScreen.ObjFocus;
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
            if (!FocusChoice.isDeadThing(monster) && !meetEscorted(monster))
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

    internal int distanceTo(MainObject actor) => getDistance(x, y, actor.x, actor.y);
}
