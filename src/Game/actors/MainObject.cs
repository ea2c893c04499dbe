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

    public int yEffAuto;

    public int xStand, yStand;

    /// <summary>Where a push by the server ends.</summary>
    public int xMoveOut, yMoveOut;
    public bool isMoveOut;

    /// <summary>Height of the hop of a hit, and its speed.</summary>
    public int dy, vDy;

    /// <summary>Height of a jump.</summary>
    public int yjum => jump?.height ?? 0;
    public bool isjum => jump != null;
    private Jump? jump;

    /// <summary>How high a rider sits.</summary>
    public int dyMount;

    /// <summary>How deep the figure stands in water.</summary>
    public int dyWater;
    public bool isWater, useShip;

    /// <summary>Alone sets <see cref="hp"/>, so that nothing that is merely seen changes it.</summary>
    public readonly Health health = new();

    public long hp { get => health.left; init => health.tell(value); }

    public long maxHp, mp, maxMp;

    /// <summary>Health below which the face shows pain.</summary>
    public long hpEffect;
    public bool overHP, overMP, isShowHP, isDie;

    public sbyte clazz;
    public short Lv, phantramLv;
    public long combatPower;
    public int hang;
    public short pointPk, markKiller;
    public sbyte typePk = -1, typeSpec, typeOnline;
    public sbyte typefocus = CAN_FOCUS, typefire = CAN_NOT_FIRE;
    public bool iscuop, isObject, isParty, Namearena;
    public MainClan? myClan;

    /// <summary>Step of the frame table in use, and the body frame it gives.</summary>
    public int f, frame;
    public int frameDie;

    /// <summary>Step of the weapon's swing.</summary>
    public int weapon_frame;

    /// <summary>Whom the actor attacks.</summary>
    public int IDAttack;

    /// <summary>The path being walked, as packed tiles.</summary>
    public short[]? posTransRoad;

    public bool isRemove, isStop, isDetonateInDest, isMonPhoBangDie;
    public int timeStop;

    /// <summary>Steps for which somebody who strolls stands still.</summary>
    public int timeStand;

    /// <summary>A pick-up was asked for, and for how many steps it blocks the next.</summary>
    public bool isSend;
    public int timeGet;

    public sbyte colorName;

    public PopupChat? chat;

    /// <summary>Said in a bubble at the next step.</summary>
    public string? strChatPopup;

    public static mImage? focus, newfocus, shadow, shadow1, water;

    /// <summary>The challenge that a monster of the typing test shows.</summary>
    public static mImage? imgCapchar;

    /// <summary>Glow of a weapon, by colour.</summary>
    public static FrameImage[] weaponEff_Gem = [];

    /// <summary>Weapons by class, weapon id and slot; null until loaded.</summary>
    public static readonly WeaponInfo?[,,] imgWeapone = new WeaponInfo?[6, 40, 8];

    public static mVector<string> vecCapchar = new("MainObject vecCapchar");
    public static string strCapchar = "";
    public static string[]? strHelpNPC;
    public static sbyte StepHelpServer;

    /// <summary>Boxes of upgrade materials, by item id.</summary>
    public static short[]? idMaterialHopNguyenLieu;

    /// <summary>1 hides the effects attached to everyone but the player.</summary>
    public static sbyte hideEff;

    public MainObject() => statuses = new Statuses(this);

    public MainObject(int ID, sbyte type, string name, int x, int y) : this()
    {
        this.ID = ID;
        typeObject = type;
        this.name = name;
        this.x = toX = x;
        this.y = toY = y;
    }

    /// <summary>Whether the actor plays a role in the escort event.</summary>
    public bool isPkVantieu() => typePk is TYPE_PK_THUONG_GIA or TYPE_PK_CUOP or TYPE_PK_HIEP_SY;

    public static bool isMaHopNguyenLieu(int id)
    {
        if (idMaterialHopNguyenLieu == null)
        {
            Machine.log.error("----Err mainobj:-- isMaHopNguyenLieu");
            return false;
        }

        return Array.IndexOf(idMaterialHopNguyenLieu, (short)id) >= 0;
    }

    /// <summary>Each challenge has a picture and an answer of its own.</summary>
    public static void endChallenge()
    {
        imgCapchar = null;
        vecCapchar.removeAllElements();
        strCapchar = "";
    }

    /// <summary>Figures are painted by the kinds of actor.</summary>
    public override void paint(mGraphics g)
    {
    }

    public static void initStatics()
    {
        endChallenge();
        strHelpNPC = null;
        StepHelpServer = 0;
        idMaterialHopNguyenLieu = null;
        hideEff = 0;
        countmp = 0;
        FocusArrow.reset();
        Honours.forgetPictures();
        FashionEffects.ALL_EFF_MAT_NA.clear();
    }
}
