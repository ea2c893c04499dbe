namespace Vardeen.Actors.People;

// Auto-play: what it may do, what the player has switched on, and when it gives way to him.
public partial class Player
{
    private const int LootSteps = 5, StepsUntouched = 60;

    public static long autoExpire;
    public static bool isAutoHPMP, isAutoPK, isStandStill, isAutoRevive, isAutoReturn, isAutoReconnect;
    public static sbyte isAutoBuff;

    /// <summary>-1 off, 0 suspended, 1 running.</summary>
    public static sbyte isAutoFire = -1;

    /// <summary>Somebody has switched auto-fight on. Otherwise it began with an attack, and ends with its target.</summary>
    public static bool isCurAutoFire;

    /// <summary>The point around which it fights, -1 for none, and how far from it, in pixels.</summary>
    public static int xBeginAutoFire = -1, yBeginAutofire = -1, atkRange = 100;

    /// <summary>How often in a row no target was found, and the quick slot that was used last.</summary>
    public static short demUnFire;
    public static sbyte IndexFire;

    /// <summary>Where it trains: map, -1 for none, zone and point; and whether it waits to return there, or has asked to.</summary>
    public static short autoTrainMapId = -1, autoTrainX, autoTrainY;
    public static sbyte autoTrainZoneId;
    public static bool isWaitingToReturn, isOnWayBack;

    /// <summary>The words of the quest that auto-play runs, empty for none. Monsters that they name come first, and bosses are left alone.</summary>
    public static string questWords = "";

    public static AutoGetItem? autoItem;
    public static bool isFullInven;
    public static bool isAutoTSBossLockAutoFire, isAutoTSQuai, isAutoTSPlayer, isAutoVuotThap, isAutoTSAdmin, isAutoKeoXe;
    public static sbyte autoKeoXeRole;

    /// <summary>Steps for which a tap on the map doesn't interrupt it.</summary>
    public static int timeResetAuto;

    private readonly AutoFight autoFight;

    /// <summary>Attacks the chosen actor, and goes on by itself.</summary>
    public void dofire()
    {
        if (isAutoFire == 1)
        {
            return;
        }

        var isResumed = isAutoFire == 0;
        if (!isResumed)
        {
            setActionHotKey(AttackSlot, false);
        }

        begin(isLasting: isResumed);
    }

    /// <summary>Begins to fight by itself around where the player stands.</summary>
    public void dofire_() => begin(isLasting: true);

    /// <summary>The player takes over.</summary>
    public void setCurAutoFire()
    {
        if (isAutoTSBossLockAutoFire)
        {
            isAutoFire = 1;
            isCurAutoFire = true;
        }
        else
        {
            isAutoFire = isCurAutoFire ? (sbyte)0 : (sbyte)-1;
        }
    }

    /// <summary>The player has moved by hand, or asks for another target.</summary>
    public void setValueAuto(int value)
    {
        if (isAutoFire == -1)
        {
            return;
        }

        if (isCurAutoFire)
        {
            dropAnchor();
        }
        else
        {
            isAutoFire = -1;
        }

        if (isAutoFire == 0)
        {
            xBeginAutoFire = yBeginAutofire = -1;
        }
    }

    /// <summary>One attack on monsters, or on players.</summary>
    public void setAutoFire() => autoFight.hunt();

    public void setAutoPKFire() => autoFight.huntPlayers();

    /// <summary>Chooses a monster to attack next. An attack that began by itself ends here.</summary>
    public void nextMonster()
    {
        if (!isCurAutoFire)
        {
            isAutoFire = -1;
        }
        else if (AutoTargets.isKept(GameScreen.ObjFocus))
        {
            demUnFire = 0;
        }
        else
        {
            choose(AutoTargets.nearestMonster());
        }
    }

    public void nextPlayerPK()
    {
        if (!isCurAutoFire)
        {
            isAutoFire = -1;
        }
        else
        {
            choose(AutoTargets.nearestRival());
        }
    }

    public void autoGetItem()
    {
        if (autoItem != null)
        {
            AutoLoot.update(this, autoItem);
        }
    }

    /// <summary>Whether something on the ground is picked up by itself.</summary>
    public static bool setGetItem(MainObject obj) => autoItem != null && AutoLoot.isWanted(obj, autoItem);

    internal void dropAnchor() => (xBeginAutoFire, yBeginAutofire) = (x, y);

    /// <summary>Another character is chosen: what the last one had set must not sell or drink this one's goods.</summary>
    private static void resetAuto()
    {
        isAutoHPMP = isAutoPK = isCurAutoFire = isStandStill = isAutoRevive = isAutoReturn = isAutoReconnect = false;
        isAutoBuff = autoKeoXeRole = IndexFire = autoTrainZoneId = 0;
        isAutoFire = -1;
        autoTrainMapId = -1;
        autoTrainX = autoTrainY = demUnFire = 0;
        isWaitingToReturn = isOnWayBack = isFullInven = false;
        atkRange = 100;
        xBeginAutoFire = yBeginAutofire = -1;
        autoItem = null;
        questWords = "";
        timeResetAuto = 0;
        isAutoTSBossLockAutoFire = isAutoTSQuai = isAutoTSPlayer = isAutoVuotThap = isAutoTSAdmin = isAutoKeoXe = false;
    }

    /// <summary>Takes back what the server granted for a time.</summary>
    private static void endExtras()
    {
        isAutoRevive = isAutoReturn = isAutoReconnect = false;
        if (autoItem != null)
        {
            autoItem.valueColorItem = 0;
            autoItem.maxSellColor = -1;
        }
    }

    private static void choose(MainObject? target)
    {
        PaintInfoGameScreen.isPaintInfoFocus = target != null;
        if (target == null)
        {
            demUnFire = (short)Math.Min(demUnFire + 1, short.MaxValue);
            return;
        }

        GameScreen.ObjFocus = target;
        demUnFire = 0;
    }

    private void begin(bool isLasting)
    {
        isAutoFire = 1;
        isCurAutoFire = isLasting;
        timeResetAuto = StepsUntouched;
        dropAnchor();
    }

    private void updateAuto()
    {
        var isTime = GameCanvas.gameTick % LootSteps == 0;
        if (isTime)
        {
            autoGetItem();
        }

        autoFight.update();
        if (Action != AC_DIE)
        {
            AutoReturn.update(this);
            if (isTime && isAutoHPMP)
            {
                AutoPotions.update(this);
            }
        }

        autoFight.keepNearAnchor();
    }
}
