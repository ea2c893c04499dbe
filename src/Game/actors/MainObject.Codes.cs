/*
 * Names the numbers that fields such as Direction, Action, typeObject and typePk are compared
 * with; the groups overlap, so a number has a meaning only for its own field.
 */
namespace Vardeen.Actors;

// Codes that actor fields and messages share.
public partial class MainObject
{
    /// <summary>
    /// The order matters: facingBlock() caps the value at 2, so left and right share a block, and
    /// mirror() flips it for right.
    /// </summary>
    public const sbyte DIR_DOWN = 0, DIR_UP = 1, DIR_LEFT = 2, DIR_RIGHT = 3;

    /// <summary>
    /// updateMount poses the mount only for AC_STAND and AC_MOVE.
    /// </summary>
    public const sbyte AC_STAND = 0, AC_MOVE = 1, AC_FIRE = 2, AC_HIT = 3, AC_DIE = 4;

    public const sbyte CAT_PLAYER = 0, CAT_MONSTER = 1, CAT_NPC = 2, CAT_ITEM = 3, CAT_POTION = 4, CAT_QUEST_ITEM = 5;
    public const sbyte CAT_ITEM_TOC = 6, CAT_MATERIAL = 7, CAT_ICON_CLAN = 8, CAT_PET = 9, CAT_MOUNT = 10;

    public const sbyte SPEC_NORMAL = 0, SPEC_MONSTER = 1;

    public const sbyte KIEMSI = 0, SONGKIEM = 1, PHAPSU = 2, XATHU = 3;

    public const sbyte TEM_ALL = -1, TEM_ANIMAL = 0, TEM_ITEM = 1, TEM_NPC = 2, TEM_PLAYER = 3;

    public const sbyte MON_NOR = 0, MON_BOSS = 1, MON_CAPCHAR = 2, MON_PHOBANG = 3, BOSS_PHOBANG = 4, CUCDA_BANGHOI = 5, MON_NHANBANG = 6;
    public const sbyte CHARMONSTER = -126, MONSTERARENA = -125, newMONSTER = 92, isThucLui = 127;

    public const sbyte TYPE_PK_THUONG_GIA = 11, TYPE_PK_CUOP = 12, TYPE_PK_HIEP_SY = 13;

    public const sbyte CAN_FOCUS = 1, CAN_NOT_FOCUS = 0, CAN_FIRE = 1, CAN_NOT_FIRE = 0;

    public const sbyte NGUA_NAU = 0, NGUA_TRANG = 1, NGUA_CHIENGIAP = 2, NGUA_DO = 3, NGUA_DEN = 4;

    /// <summary>
    /// isPremiumHenshin tests these as a range, so they must stay consecutive.
    /// </summary>
    public const short PREMIUM_HENSHIN_HOA_KY = 219, PREMIUM_HENSHIN_SELVANE = 220, PREMIUM_HENSHIN_TORVIK = 221;
}
