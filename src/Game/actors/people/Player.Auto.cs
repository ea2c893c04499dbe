namespace Vardeen.Actors.People;

// Auto-play: what it may do, what the player has switched on, and when it gives way to him.
public partial class Player
{
    private const int LootSteps = 5, StepsUntouched = 60;

    public static long autoExpire;

    /// <summary>Until when it was granted before the login that is under way.</summary>
    private static long earlierExpire;

    public static bool isAutoHPMP, isAutoPK, isStandStill, isAutoRevive, isAutoReturn, isAutoReconnect;
    public static sbyte isAutoBuff;

    internal static readonly FightSwitch fight = new();

    /// <summary>-1 off, 0 paused, 1 running.</summary>
    public static sbyte isAutoFire => fight.value;

    /// <summary>Somebody has switched auto-fight on. Otherwise it began with an attack, and ends with its target.</summary>
    public static bool isCurAutoFire => fight.isLasting;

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

    /// <summary>The bag is full, and the player has been told.</summary>
    public static bool isFullInven;
    public static bool isAutoTSBossLockAutoFire, isAutoTSQuai, isAutoTSPlayer, isAutoVuotThap, isAutoTSAdmin, isAutoKeoXe;
    public static sbyte autoKeoXeRole;

    /// <summary>Steps for which a tap on the map doesn't interrupt it.</summary>
    public static int timeResetAuto;

    private readonly AutoFight autoFight;

    /// <summary>Attacks the chosen actor, and goes on by itself.</summary>
    public void dofire()
    {
        if (fight.isRunning)
        {
            return;
        }

        if (fight.isOff)
        {
            setActionHotKey(AttackSlot, false);
        }

        fight.attack();
        settle();
    }

    /// <summary>Begins to fight by itself around where the player stands.</summary>
    public void dofire_()
    {
        fight.turnOn();
        settle();
    }

    /// <summary>Fights for the daily quests, until they are done.</summary>
    internal void fightForQuest()
    {
        fight.lend();
        settle();
    }

    /// <summary>The player takes over.</summary>
    public void setCurAutoFire()
    {
        if (isAutoTSBossLockAutoFire)
        {
            fight.turnOn();
        }
        else
        {
            fight.pauseByHand();
        }
    }

    /// <summary>The player has moved by hand, or asks for another target.</summary>
    public void setValueAuto(int value)
    {
        fight.endTarget();
        if (fight.isRunning)
        {
            dropAnchor();
        }
        else
        {
            weighAnchor();
        }
    }

    /// <summary>One attack on monsters, or on players.</summary>
    public void setAutoFire() => autoFight.hunt();

    public void setAutoPKFire() => autoFight.huntPlayers();

    /// <summary>Chooses a monster to attack next. An attack that began by itself ends here.</summary>
    public void nextMonster()
    {
        fight.endTarget();
        if (fight.isOff)
        {
            return;
        }

        if (AutoTargets.isKept(GameScreen.ObjFocus))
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
        fight.endTarget();
        if (!fight.isOff)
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

    /// <summary>A login begins. The server grants auto-play anew, but not always before the player is in the world.</summary>
    internal static void endGrant() => (earlierExpire, autoExpire) = (Math.Max(earlierExpire, autoExpire), 0);

    /// <summary>A character enters. One that comes back by itself goes on with what it had; otherwise the saved settings hold.</summary>
    internal static void takeUpAuto(bool isByItself)
    {
        if (!isByItself)
        {
            MainRMS.isAutoKnown = false;
        }
        else if (autoExpire == 0)
        {
            autoExpire = earlierExpire;
        }

        earlierExpire = 0;
    }

    internal void dropAnchor() => (xBeginAutoFire, yBeginAutofire) = (x, y);

    /// <summary>The next fight has a place of its own.</summary>
    internal static void weighAnchor() => xBeginAutoFire = yBeginAutofire = -1;

    /// <summary>Another character is chosen: what the last one had set must not sell or drink this one's goods.</summary>
    private static void resetAuto()
    {
        isAutoHPMP = isAutoPK = isStandStill = isAutoRevive = isAutoReturn = isAutoReconnect = false;
        isAutoBuff = autoKeoXeRole = IndexFire = autoTrainZoneId = 0;
        fight.reset();
        autoTrainMapId = -1;
        autoTrainX = autoTrainY = demUnFire = 0;
        isWaitingToReturn = isOnWayBack = isFullInven = false;
        atkRange = 100;
        weighAnchor();
        autoItem = null;
        questWords = "";
        timeResetAuto = 0;
        isAutoTSBossLockAutoFire = isAutoTSQuai = isAutoTSPlayer = isAutoVuotThap = isAutoTSAdmin = isAutoKeoXe = false;
    }

    /// <summary>Takes back what the server granted for a time.</summary>
    private static void endExtras()
    {
        isAutoRevive = isAutoReturn = isAutoReconnect = false;
        autoItem?.endExtras();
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

    private void settle()
    {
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
