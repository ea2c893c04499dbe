namespace Vardeen.Actors.People;

// What outlives the figure: it stays when the player changes maps or logs in again.
public partial class Player
{
    /// <summary>Number of skills of a class; the last two are those of the job.</summary>
    public const int MaxSkill = 23, FirstJobSkillIndex = 21;

    private const int PotionKinds = 3;

    /// <summary>Points that wait to be spent.</summary>
    public static long diemTiemNang;
    public static int diemKyNang;

    /// <summary>The four attributes, and what they are raised by.</summary>
    public static long[][] mTiemnang = [new long[4], new long[4]];

    /// <summary>Kind, learned level and levels of equipment of each skill.</summary>
    public static int[] mKillPlayer = new int[MaxSkill], mCurentLvSkill = new int[MaxSkill], mPlusLvSkill = new int[MaxSkill];
    public static readonly DelaySkill[] timeDelaySkill = coolDowns(MaxSkill), timeDelayPotion = coolDowns(PotionKinds);

    /// <summary>Three pages of ten quick slots, and the page in use.</summary>
    public static readonly HotKey[][] mhotkey = [.. Enumerable.Range(0, 3).Select(static _ => Enumerable.Range(0, 10).Select(static _ => new HotKey()).ToArray())];
    public static int levelTab;

    /// <summary>How many items the bag, the chest and the pets' keeper take.</summary>
    public static short maxInven = 42, maxChest = 20, maxPet = 24;
    public static long accountCoin;

    /// <summary>Stamina, without which no monster can be attacked, and points won in the arena.</summary>
    public static int PointSucKhoe, PointArena;

    /// <summary>Double experience: its kind, the minutes left, and when they were last counted down.</summary>
    public static sbyte typeX2;
    public static int timeX2;
    public static long timeSetX2;

    /// <summary>The character window and the chat of this login are set up.</summary>
    public static bool isNewPlayer;

    /// <summary>The server or the tutorial moves the player.</summary>
    public static bool isLockKey;

    /// <summary>The server is told where the player walks.</summary>
    public static bool isSendMove = true;
    public static MainParty? party;

    /// <summary>Whom the player may attack though they are peaceful.</summary>
    public static short[] vecPlayerPk = [];

    /// <summary>Hairs that never go under a hat.</summary>
    public static sbyte[]? ID_HAIR_NO_HAT;

    /// <summary>The mark where the player has tapped to walk, and for how many steps it shows.</summary>
    public static int timeFocus, xFocus = -1, yFocus = -1;

    /// <summary>Kind of the last chosen actor, and the steps since it was let go.</summary>
    public static sbyte typeFocusLast = -1, timeFocusLast;

    /// <summary>The next choice looks for a person first; after some steps on the way it does so by itself.</summary>
    public static bool isFocusNPC;
    public static int timeFocusNPC;

    /// <summary>Steps that a talk has waited without a menu.</summary>
    private static int timeQuest;

    public static void init0()
    {
        diemTiemNang = accountCoin = autoExpire = earlierExpire = 0;
        diemKyNang = 0;
        mTiemnang = [new long[4], new long[4]];
        TabSkillsNew.vecPaintSkill.removeAllElements();
        mKillPlayer = new int[MaxSkill];
        mCurentLvSkill = new int[MaxSkill];
        mPlusLvSkill = new int[MaxSkill];
        foreach (var page in mhotkey)
        {
            foreach (var slot in page)
            {
                slot.setHotKey(0, HotKey.NULL, 0);
            }
        }

        isNewPlayer = false;
        ID_HAIR_NO_HAT = null;
        leaveBehind();
    }

    /// <summary>Another character begins with nothing of what the last one had set up, joined or waited for.</summary>
    public static void leaveBehind()
    {
        (maxInven, maxChest, maxPet) = (42, 20, 24);
        PointSucKhoe = PointArena = 0;
        typeX2 = 0;
        timeX2 = levelTab = 0;
        timeSetX2 = 0;
        isLockKey = isFocusNPC = false;
        isSendMove = true;
        party = null;
        vecPlayerPk = [];
        timeFocus = timeFocusNPC = timeQuest = 0;
        xFocus = yFocus = typeFocusLast = -1;
        timeFocusLast = 0;
        resetAuto();
        resetCoolDowns(timeDelaySkill);
        resetCoolDowns(timeDelayPotion);
    }

    private static DelaySkill[] coolDowns(int count) => [.. Enumerable.Range(0, count).Select(static _ => new DelaySkill())];

    private static void resetCoolDowns(DelaySkill[] timers)
    {
        foreach (var timer in timers)
        {
            timer.value = 0;
            timer.timebegin = mSystem.currentTimeMillis();
        }
    }
}
