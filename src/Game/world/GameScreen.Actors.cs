namespace Vardeen.World;

// Who is on the map, and what becomes of them when the player leaves it.
public partial class GameScreen
{
    /// <summary>Adds an actor, in place of one of the same id and kind.</summary>
    public static void addPlayer(MainObject? obj)
    {
        if (obj == null)
        {
            return;
        }

        if (Vecplayers.findFirst(obj.ID, obj.typeObject) is { } actor)
        {
            Vecplayers.setElementAt(obj, Vecplayers.indexOf(actor));
        }
        else
        {
            Vecplayers.addElement(obj);
        }
    }

    public static MainObject? findObj(short id) => MainObject.get_Item_Object(id);

    public static MainObject? findChar(short id) => findObjByteCat(id, MainObject.CAT_PLAYER);

    public static MainObject? findMonster(short id) => findObjByteCat(id, MainObject.CAT_MONSTER);

    public static MainObject? findObjByteCat(short id, sbyte cat) => MainObject.get_Item_Object(id, cat);

    /// <summary>The pet of an actor.</summary>
    public static MainObject? findOwner(MainObject owner)
    {
        foreach (var actor in Vecplayers)
        {
            if (actor.findOwner(owner))
            {
                return actor;
            }
        }

        return null;
    }

    public static bool isWater(int x, int y) => LoadMap.get_Item().getTile(x, y) == LoadMap.T_MAP_SLOW;

    public static bool setIsInScreen(int x, int y) => MainEffect.isInScreen(x, y, 0, 0);

    /// <summary>Empties the old map of its things.</summary>
    public static void Remove_ChangeMap()
    {
        LoadMap.mItemMap.removeAllElements();
        vecDataeff.removeAllElements();
        vecStep.removeAllElements();
    }

    /// <summary>
    /// Empties the old map of everyone but the player and the pet. They leave the list at once: on the next map somebody may
    /// have the same id, or be the same and look otherwise.
    /// </summary>
    public static void RemoveLoadMap()
    {
        // What both have begun counts for those whom it was meant for.
        player.ownCasting?.clear();
        pet?.attackNow.settle();
        player.health.settle();
        Vecplayers.removeWhere(static actor =>
        {
            if (actor == player || actor == pet)
            {
                return false;
            }

            actor.isRemove = true;
            free(actor);
            return true;
        });

        ObjFocus = null;
        MainMonster.pendingSpawns.removeAllElements();
        vecDataeff.removeAllElements();
        VecNum.removeAllElements();
        vecStep.removeAllElements();
        vecEffInMap.removeAllElements();
        arrowsUp.removeAllElements();
        vecWeather.removeAllElements();
        EffectMonster.listEffectMonster.removeAllElements();
        EffectManager.hiEffects.reMoveAll();
        EffectManager.lowEffects.reMoveAll();
        MiniMap.vecNPC_Map.removeAllElements();
        vecHightEffAuto.removeAllElements();
        player.statuses.effAuto = null;
        player.currentQuest = null;
        free(player);
        ItemMap.isPaintDieHouseArena = false;
    }

    private static void free(MainObject actor)
    {
        actor.statuses.free();
        actor.isMoveOut = false;
    }
}
