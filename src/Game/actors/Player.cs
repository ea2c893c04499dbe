namespace Vardeen.Actors;

public partial class Player : MainObject
{
    // What auto-play may do, and what the player has switched on.
    public static long autoExpire;
    public static bool isAutoHPMP, isCurAutoFire, isStandStill, isAutoRevive, isAutoReturn, isAutoReconnect;
    public static sbyte isAutoBuff, isAutoFire;
    public static int atkRange;
    public static AutoGetItem? autoItem;
    public static bool isAutoTSBossLockAutoFire, isAutoTSQuai, isAutoTSPlayer, isAutoVuotThap, isAutoTSAdmin, isAutoKeoXe;
    public static sbyte autoKeoXeRole;

    /// <summary>The first entry of this login has been set up.</summary>
    public static bool isNewPlayer;

    public static bool isLockKey, isSendMove = true;
    public static MainParty? party;

    /// <summary>Hairs that never go under a hat.</summary>
    public static sbyte[]? ID_HAIR_NO_HAT;

    /// <summary>The quest that the player is talking about.</summary>
    public MainQuest? currentQuest;

    /// <summary>Points that wait to be spent.</summary>
    public static long diemTiemNang;
    public static int diemKyNang;

    public static void setServerCoolDown(int skillIndex, int remainingMs)
    {
    }

    public Player(int ID, sbyte type, string name, int x, int y) : base(ID, type, name, x, y)
    {
    }
}
