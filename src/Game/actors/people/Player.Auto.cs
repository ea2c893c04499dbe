namespace Vardeen.Actors.People;

// Auto-play: what it may do and what the player has switched on. It doesn't act yet.
public partial class Player
{
    public static long autoExpire;
    public static bool isAutoHPMP, isAutoPK, isCurAutoFire, isStandStill, isAutoRevive, isAutoReturn, isAutoReconnect;
    public static sbyte isAutoBuff;

    /// <summary>The map that auto-play trains on, -1 for none, and whether it is on its way back there.</summary>
    public static short autoTrainMapId = -1;
    public static bool isWaitingToReturn;

    /// <summary>-1 off, 0 suspended, 1 running.</summary>
    public static sbyte isAutoFire = -1;

    /// <summary>How far from its anchor it fights, in pixels.</summary>
    public static int atkRange = 100;
    public static AutoGetItem? autoItem;
    public static bool isAutoTSBossLockAutoFire, isAutoTSQuai, isAutoTSPlayer, isAutoVuotThap, isAutoTSAdmin, isAutoKeoXe;
    public static sbyte autoKeoXeRole;

    /// <summary>Steps for which a tap on the map doesn't interrupt it.</summary>
    public static int timeResetAuto;

    /// <summary>The anchor of auto-fight.</summary>
    public static int xBeginAutoFire, yBeginAutofire;

    /// <summary>Attacks the chosen actor, and goes on by itself.</summary>
    public void dofire()
    {
        if (isAutoFire != 1)
        {
            setActionHotKey(AttackSlot, false);
        }
    }

    /// <summary>Begins to fight by itself around where the player stands.</summary>
    public void dofire_()
    {
    }

    /// <summary>The player takes over.</summary>
    public void setCurAutoFire()
    {
    }

    /// <summary>The player has moved by hand.</summary>
    public void setValueAuto(int value)
    {
    }

    private static void resetAuto()
    {
        autoExpire = 0;
        isAutoHPMP = isAutoPK = isCurAutoFire = isStandStill = isAutoRevive = isAutoReturn = isAutoReconnect = false;
        isAutoBuff = autoKeoXeRole = 0;
        isAutoFire = -1;
        autoTrainMapId = -1;
        isWaitingToReturn = false;
        atkRange = 100;
        xBeginAutoFire = yBeginAutofire = 0;
        autoItem = null;
        isAutoTSBossLockAutoFire = isAutoTSQuai = isAutoTSPlayer = isAutoVuotThap = isAutoTSAdmin = isAutoKeoXe = false;
        timeResetAuto = 0;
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

    private void updateAuto()
    {
    }

    /// <summary>Brings a dead player back without being asked.</summary>
    private void updateAutoRevive()
    {
    }
}
