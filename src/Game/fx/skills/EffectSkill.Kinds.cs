/*
 * Numbers the skill effects and ties a number to the code that draws it. The family tables are
 * merged into one dictionary when the class is initialised; a number found in two of them makes
 * ToDictionary throw, and then no EffectSkill can be made. makeKind looks the number up there, and
 * without an entry the effect has no sight, though its damage still goes through SkillHits.
 * isMultiTarget picks the numbers whose targets get separate effects, while the paired kinds in
 * SkillStart go by their own flags.
 */
namespace Vardeen.Fx.Skills;

// The numbers of the skill effects, and the class that each is drawn by.
public partial class EffectSkill
{
    /// <summary>
    /// The values are dictionary keys, so gaps do no harm and related names may lie far apart:
    /// EFF_BOSS_SOI_2 is 14, EFF_BOSS_SOI_1 is 77.
    /// </summary>
    public const int EFF_NORMAL = 0, EFF_SPEED = 1, EFF_STAR = 6, EFF_LIGHTING = 10, EFF_STONE_DROP_MORE = 11, EFF_CRACK_EARTH = 12;
    public const int EFF_BOSS_SOI_2 = 14, EFF_ARROW_RAIN = 20, EFF_KIEM_AND_2KIEM_LV1 = 21, EFF_SUNG_LV2 = 22, EFF_SUNG_LV3 = 23;
    public const int EFF_PS_LV2 = 25, EFF_KIEM_LV3 = 26, EFF_2KIEM_LV2 = 27, EFF_KIEM_LV2 = 28, EFF_STAR_LINE_IN = 29, EFF_STAR_POINT_IN = 30;
    /// <summary>
    /// EFF_XP also shows a drain: SkillHits starts it from the victim to the attacker, with variant
    /// 0 for health and 1 for mana.
    /// </summary>
    public const int EFF_SUNG_LV4 = 31, EFF_2KIEM_LV4 = 34, EFF_PS_AND_SUNG_LV1 = 38, EFF_2KIEM_LV5 = 40, EFF_XP = 41, EFF_LEVEL_UP = 42;
    public const int EFF_LINE_LEVEL_UP = 43, EFF_2KIEM_TRUNG_DOC = 46, EFF_2KIEM_GAI_DOC = 47, EFF_PS_XUNGKICH = 49, EFF_MONSTER_NEAR = 50;
    public const int EFF_SUNG_LASER = 51, EFF_KIEM_FIRE = 52, EFF_KIEM_LV6 = 53, EFF_KIEM_LV7 = 54, EFF_2KIEM_CRI = 55, EFF_BUFF = 56;
    public const int EFF_BUFF_POINT_IN = 57, EFF_TELEPORT = 58, EFF_PS_CAU_NOILUC = 59, EFF_PS_DONGDAT = 60, EFF_PS_ICE_RAIN = 61;
    public const int EFF_SUNG_BAO_DAN = 62, EFF_SUNG_DAY_DAN = 63, EFF_PS_ICE_UP = 64, EFF_SUNG_RAIN_ROCKET = 65;
    public const int EFF_SUNG_RAIN_LIGHTNING = 66, EFF_PHAN_DAMAGE = 67, EFF_FOCUS = 68, EFF_SMALL_SMOKE = 69, EFF_MON_BUFF = 70;
    public const int EFF_BOSS_CAY_1 = 71, EFF_BOSS_CAY_2 = 72, EFF_BOSS_ONG_1 = 73, EFF_BOSS_ONG_2 = 74, EFF_BOSS_CUA_1 = 75;
    public const int EFF_BOSS_CUA_2 = 76, EFF_BOSS_SOI_1 = 77, EFF_BOSS_DA_1 = 78, EFF_BOSS_DA_2 = 79, EFF_KILL_GHOST = 80, EFF_PHO_BANG = 81;
    public const int EFF_SUNG_SET_NEW = 82, EFF_HUT_MP_HP = 83, EFF_STAR_LINE_IN_SLOW = 84, EFF_NHANBAN_LV2 = 85, EFF_SERVER_THIEN_THACH = 86;
    public const int EFF_BUFF_MO_BANGHOI = 87, EFF_DAN_FOCUS = 88, EFF_HUT_MP = 89, EFF_ICE_NOVA = 90, EFF_POISON_NOVA = 91, EFF_HUT_HP = 92;
    public const int EFF_BOSS_DE_1 = 93, EFF_BOSS_DE_2 = 94, EFF_Tower_1 = 95, EFF_Tower_2 = 96, EFF_Tower_3 = 97, EFF_Tower_4 = 98;
    public const int EFF_BOSS_Medusa1 = 99, EFF_BOSS_Medusa2 = 100, EFF_PET_OWL = 101, EFF_PET_EAGLE = 102, EFF_BOSS_84_NO = 103;
    public const int EFF_BOSS_34_DAM_TUNG = 104, EFF_BOSS_34_LASER = 105, EFF_BOSS_34_LASERLAN = 106, EFF_BOSS_NO = 107;
    public const int EFF_BOSS_84_MUNTI = 108, EFF_PHAPSU_BANG = 109, EFF_KIEM_LON_NGU = 110, EFF_SUNG_NGU = 111, EFF_KIEM_NHO_TROI = 112;
    /// <summary>
    /// From EFF_BIG_SWORD_115 to EFF_PHAPSU_115_2 the numbers must stay unbroken and in the order
    /// of SkillStart.volleys, which is indexed by the number less 116: EFF_SUNG_115 gives 118 - 116
    /// = 2, the third pair.
    /// </summary>
    public const int EFF_BOSS_NOEL_1 = 113, EFF_BOSS_NOEL_2 = 114, EFF_BOSS_NOEL_3 = 115, EFF_BIG_SWORD_115 = 116, EFF_SMALL_SWORD_115 = 117;
    public const int EFF_SUNG_115 = 118, EFF_PHAPSU_115 = 119, EFF_BIG_SWORD_115_2 = 120, EFF_SMALL_SWORD_115_2 = 121, EFF_SUNG_115_2 = 122;
    /// <summary>
    /// EFF_PHAO_THANH is the first number past the pairs: 124 - 116 = 8 lies outside the eight
    /// entries, so it stays a single effect.
    /// </summary>
    public const int EFF_PHAPSU_115_2 = 123, EFF_PHAO_THANH = 124, EFF_TRU_THANH_1 = 125, EFF_TRU_THANH_2 = 126;

    /// <summary>Each family has its own table. A kind without a line ends with its first step.</summary>
    private static readonly Dictionary<int, Func<EffectSkill, SkillKind>> kinds =
        new[] { GeneralKinds.table, BladeKinds.table, SpellKinds.table, MonsterKinds.table, StatusKinds.table }
            .SelectMany(static family => family).ToDictionary();

    /// <summary>Whether each target of an attack has an effect of its own.</summary>
    public static bool isMultiTarget(int type) => type is EFF_BOSS_DE_1 or EFF_Tower_1 or EFF_Tower_2 or EFF_Tower_3 or EFF_Tower_4
        or EFF_BOSS_Medusa1 or EFF_BOSS_34_DAM_TUNG or EFF_BOSS_84_MUNTI or EFF_BOSS_NOEL_1 or EFF_BOSS_NOEL_2 or EFF_BOSS_NOEL_3;
}
