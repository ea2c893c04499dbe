namespace Vardeen.Actors;

/// <summary>
/// Everything that stands on a map: characters, monsters, pets, people of the server and ground items.
/// Positions are world pixels of the feet; times are wall-clock milliseconds unless they count steps.
/// </summary>
public partial class MainObject : AvMain
{
    /// <summary>With its kind, the number by which the server knows the actor.</summary>
    public int ID { get; set => rename(ref field, value); }

    public sbyte typeObject { get; set => rename(ref field, value); }

    /// <summary>-100 to -3 for a person of the server in a character's body, who is also found by this number.</summary>
    public sbyte isBot { get; set => rename(ref field, value); } = -1;

    public string name = "";
    public int Action, Direction, PrevDir;

    public int x, y, vx, vy, toX, toY, vMax;

    /// <summary>Size of the figure, for culling, focus and labels.</summary>
    public int wOne, hOne;

    /// <summary>Paint offsets of the figure.</summary>
    public int xsai, ysai;

    /// <summary>The depth at which the actor is painted.</summary>
    public int ySort;

    public int wFocus, yEffAuto;

    /// <summary>Where a queued skill is cast from.</summary>
    public int xFire, yFire;

    public int xStand, yStand, xStopMove, yStopMove;

    /// <summary>Where a push by the server ends.</summary>
    public int xMoveOut, yMoveOut;
    public bool isMoveOut;

    /// <summary>Height of the hop of a hit, and its speed.</summary>
    public int dy, vDy;

    public int yjum, vjum, mjum, range;
    public bool isjum;

    /// <summary>How deep the figure stands in water.</summary>
    public int dyWater;
    public bool isWater, useShip;

    public long hp, maxHp, mp, maxMp;

    /// <summary>Health below which the face shows pain.</summary>
    public long hpEffect;
    public bool overHP, overMP, isShowHP, isDie;
    public long timedie;

    /// <summary>Seconds until a dead monster revives; negative for never.</summary>
    public int timeReveice = 1500;

    public sbyte clazz;
    public short Lv, phantramLv;
    public long gold, coin, combatPower;
    public int hang;
    public short pointPk, markKiller;
    public sbyte typePk = -1, typeSpec, typeBoss, typeOnline;
    public sbyte typefocus = CAN_FOCUS, typefire = CAN_NOT_FIRE;
    public bool iscuop, isObject, isParty, Namearena, canFocusMon;
    public MainClan? myClan;

    public sbyte honHoan, danhHieu, phapBaoLevel;
    public int honHoanMobKill;
    public sbyte vipLevel, canhGioiLevel = -1, cultivationPath, highRealmTier, arenaPlacement;

    // Statuses, and when each ends.
    public bool isBinded, isSleep, isStun, isno, isnoBoss84, isDongBang, isTanHinh;
    public long timeBind, timeSleep, timeStun, timeno, timenoBoss84, timeDongBang;

    /// <summary>Steps spent invisible.</summary>
    public int timeTanHinh;

    /// <summary>The ice around a frozen actor.</summary>
    public EffectAuto? effAuto;

    /// <summary>Step of the frame table in use, and the body frame it gives.</summary>
    public int f, frame;
    public sbyte[] A_Stand = standFrames, A_Move = ArrMount1;
    public int frameDie;
    public int timeEye, EyeMain, endEye;

    // Worn body parts; -1 for none.
    public int hat = 2, head = 1, body = 2, leg = 2, eye = 2, hair = 2, wing = -1, pet = -1;

    /// <summary>Fashion parts by slot: body, leg, hat, -, wing, hair, head.</summary>
    public short[] idPartFashion = [-1, -1, -1, -1, -1, -1, -1];

    // Worn fashion effects; -1 for none.
    public short idMatna = -1, idImageHenshin = -1, idPhiPhong = -1, idWeaPon = -1, idHorse = -1, idHair = -1, idWing = -1, idName = -1;
    public short idBody = -1, idLeg = -1, idBienhinh = -1;
    public bool paintMatnaTruocNon = true;

    public int weaponType = -1, weapon_frame;
    public sbyte typeMount = -1;

    // The skill being cast.
    public int KillFire = -1, timeHuyKill, fplash, IDAttack;
    public mVector<Object_Effect_Skill>? vecObjFocusSkill;
    public readonly SplashSkill PlashNow = new();
    public readonly ListSkill ListKillNow = new();
    public Monster_Skill? skillDefault;
    public bool isRunAttack;

    /// <summary>The path being walked, as packed tiles.</summary>
    public short[]? posTransRoad;
    public int countAutoMove, countCharStand;

    /// <summary>How often a remote mover met an obstacle lately.</summary>
    public int timeFreeMove;

    /// <summary>A remote mover goes along x first.</summary>
    public bool isDirMove;

    public bool isRemove, isStop, isMove, isServerControl, isInfo, isDetonateInDest, isMonPhoBangDie, isFootSnow, moveToBoss;
    public int timeStop, timeStand, time, coutEff, timeCapchar = -1;
    public long timeLoadInfo, timeRePlayerInfo;
    public int typeMonster;
    public sbyte StepMovebocap = -1;

    /// <summary>A pick-up was asked for, and for how many steps it blocks the next.</summary>
    public bool isSend;
    public int timeGet;

    // People of the server.
    public int typeNPC, imageId, IdBigAvatar;
    public sbyte isPerson, numFrame, colorName;
    public string nameGiaotiep = T.giaotiep, infoObject = "";

    public PopupChat? chat;

    /// <summary>Said in a bubble at the next step.</summary>
    public string? strChatPopup;

    public static mVector<string> vecCapchar = new("MainObject vecCapchar");
    public static string strCapchar = "";
    public static string[]? strHelpNPC;
    public static sbyte StepHelpServer;

    /// <summary>Boxes of upgrade materials, by item id.</summary>
    public static short[]? idMaterialHopNguyenLieu;

    /// <summary>1 hides the effects attached to everyone but the player.</summary>
    public static sbyte hideEff;

    /// <summary>Walking frames of a rider, and on foot.</summary>
    public static readonly sbyte[] ArrMount = [3], ArrMount1 = [2, 2, 2, 0, 0, 3, 3, 3, 0, 0];

    private static readonly sbyte[] standFrames = [0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1];

    public MainObject()
    {
    }

    public MainObject(int ID, sbyte type, string name, int x, int y)
    {
        this.ID = ID;
        typeObject = type;
        this.name = name;
        this.x = toX = x;
        this.y = toY = y;
    }

    /// <summary>Gives the actor the size and the pace of a character.</summary>
    protected void becomeCharacter()
    {
        vMax = 6;
        wOne = 30;
        hOne = 40;
        xsai = 1;
        ysai = 2;
    }

    /// <summary>Figures are painted by the kinds of actor.</summary>
    public override void paint(mGraphics g)
    {
    }

    public static void initStatics()
    {
        vecCapchar.removeAllElements();
        strCapchar = "";
        strHelpNPC = null;
        StepHelpServer = 0;
        idMaterialHopNguyenLieu = null;
        hideEff = 0;
        countmp = 0;
        framefocus = 0;
        ALL_EFF_MAT_NA.clear();
        vipPictures.clear();
        honHoanPictures.clear();
        danhHieuPictures.clear();
        dragonFlags.clear();
    }
}
