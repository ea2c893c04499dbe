using System.Diagnostics.CodeAnalysis;

namespace Vardeen.Actors;

/// <summary>An actor's membership of a clan and, for the clan being shown, its details.</summary>
public class MainClan
{
    // Ranks; 123 to 125 lie between deputy and new member.
    public const int THU_LINH = 127, PHO_CHI_HUY = 126, THANH_VIEN_MOI = 122, DA_ROI_CLAN = 121;

    // What a clan message is about.
    public const sbyte XIN_GIA_NHAP = 0, TIM_CLAN_NAME = 1, THONG_BAO = 2, ACCEP_JOIN_CLAN = 3, PHONG_CAP = 4, HA_CAP = 5;
    public const sbyte GOP_XU = 6, GOP_NGOC = 7, NEXT_ICON_LIST = 8, INFO_CLAN = 9, INVITE_CLAN = 10, OK_INVITE_CLAN = 11;
    public const sbyte DELETE_CLAN = 12, MEMBER_LIST = 13, MEMBER_DETAIL = 14, CLAN_DETAIL = 15, CLAN_SLOGAN = 16, CLAN_NOIQUY = 17;
    public const sbyte REMOVE_MEM = 18, UPDATE_INFO_CLAN_OBJ = 19, ERROR_CREATE_NAME = 20, INVENTORY_CLAN = 21, X2_XP_CLAN = 22;

    private const int ThirdRank = 125;

    public short IdIcon;
    public int IdClan;
    public string shortName, name = "", slogan = "", nameThuLinh = "", noiquy = "";
    public int numMem, maxMem, Lv, hang, gold, ptLv;
    public long coin;

    /// <summary>Frame of an animated icon, moved on by the painters.</summary>
    public sbyte frameClan;

    /// <summary>The member's rank.</summary>
    public sbyte chucvu;
    public MainThanhTichClan[] mthanhtich = [];

    /// <summary>The membership ended; the actor drops it at its next step.</summary>
    public bool isRemove;

    public MainClan(int idClan, short idIcon, string shortName, sbyte chucvu) => join(idClan, idIcon, shortName, chucvu);

    /// <summary>Sets what a membership alone tells of the clan.</summary>
    [MemberNotNull(nameof(shortName))]
    public void join(int idClan, short idIcon, string shortName, sbyte chucvu)
    {
        IdClan = idClan;
        IdIcon = idIcon;
        this.shortName = shortName.ToUpperInvariant();
        this.chucvu = chucvu;
    }

    public void setInfoClan(string name, int Lv, int ptLv, int hang, int numMem, int maxMem, string slogan, string noiquy, string nameThuLinh,
        long coin, int gold, MainThanhTichClan[] mthanhtich)
    {
        this.name = name;
        this.Lv = Lv;
        this.ptLv = ptLv;
        this.hang = hang;
        this.numMem = numMem;
        this.maxMem = maxMem;
        this.slogan = slogan;
        this.noiquy = noiquy;
        this.nameThuLinh = nameThuLinh;
        this.coin = coin;
        this.gold = gold;
        this.mthanhtich = mthanhtich;
    }

    /// <summary>Whether the member may invite others.</summary>
    public bool setAddMem() => chucvu >= PHO_CHI_HUY;

    /// <summary>Whether the member may manage the clan.</summary>
    public bool getChucNang() => chucvu >= ThirdRank;

    /// <summary>Strength of the glow around the clan icon; -1 for none.</summary>
    public int getEffChucVu() => chucvu switch
    {
        THU_LINH => 13,
        PHO_CHI_HUY => 7,
        _ => -1,
    };

    public static string getNameChucVu(int chucvu) => chucvu is >= DA_ROI_CLAN and <= THU_LINH ? T.mChucVuClan[THU_LINH - chucvu] : "";
}
