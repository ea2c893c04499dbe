/*
 * Holds the tables by which ListSkill turns a skill's column into an attack. The class picks a row
 * of mSkillAllClasses and the column gives a kind, which then indexes mRange, mPlash, mFramePlash
 * and mEffectKill. Those four run in parallel with 70 entries each, and ListSkill checks a kind
 * against the length of mRange alone, so they must grow together. Buffs go by class and column
 * instead, through mBuffAllClasses. Pets are found as the last row of mSkillAllClasses, so a new
 * class row has to go before it.
 */
namespace Vardeen.Fx;

// Kinds of skill, what each kind does, and the kinds and buffs of each class by column.
public static partial class MainListSkill
{
    /// <summary>
    /// KILL_KIEM_LV1 is column 0 of row 0: kind 15 reaches 60 pixels, swings by pattern 0, hits at
    /// step 5 and starts effect 21.
    /// </summary>
    public const sbyte KILL_STONE_DROP_MORE = 5, KILL_CRACK_EARTH = 6, KILL_ARROW_RAIN = 14, KILL_KIEM_LV1 = 15, KILL_SUNG_LV2 = 18;
    /// <summary>
    /// ListSkill halves pattern and hit step for its Gunner class, rounding down: KILL_SUNG_LV3 has
    /// 16 and 9, which become 8 and 4. Both patterns must therefore exist.
    /// </summary>
    public const sbyte KILL_SUNG_LV3 = 19, KILL_PS_LV2 = 20, KILL_KIEM_LV3 = 21, KILL_2KIEM_LV2 = 22, KILL_KIEM_LV2 = 23;
    /// <summary>
    /// KILL_NULL has full entries in spite of its name: reach 50, pattern 14, hit at step 5, and
    /// effect 38, which it shares with KILL_PS_LV1.
    /// </summary>
    public const sbyte KILL_SUNG_LV4 = 24, KILL_2KIEM_LV4 = 27, KILL_PS_LV1 = 31, KILL_2KIEM_LV5 = 34, KILL_NULL = 35;
    public const sbyte KILL_2KIEM_TRUNGDOC = 36, KILL_2KIEM_GAIDOC = 37, KILL_PS_XUNGKICH = 39, KILL_SUNG_LASER = 40, KILL_KIEM_FIRE = 41;
    /// <summary>
    /// KILL_BUFF fills columns 13 and 14 of each class row, so the kind cannot tell which buff is
    /// meant; the column does. In row 1 they give buffs 1 and 6.
    /// </summary>
    public const sbyte KILL_KIEM_LV6 = 42, KILL_KIEM_LV7 = 43, KILL_2KIEM_CRI = 44, KILL_BUFF = 45, KILL_PS_CAU_NOILUC = 46;
    /// <summary>
    /// Kind and effect numbers are unrelated: 50 starts effect 82, but 51 starts 64.
    /// </summary>
    public const sbyte KILL_PS_DONGDAT = 47, KILL_PS_ICE_RAIN = 48, KILL_SUNG_BAO_DAN = 49, KILL_SUNG_SET_NEW = 50, KILL_PS_ICE_UP = 51;
    /// <summary>
    /// KILL_SUNG_RAIN_LIGHTNING is compared by name in ListSkill, which turns its attacker upwards
    /// instead of towards the target.
    /// </summary>
    public const sbyte KILL_SUNG_RAIN_ROCKET = 52, KILL_SUNG_RAIN_LIGHTNING = 53, EFF_KIEMLON_NGU = 54, EFF_KIEMNHO_TROI = 55, EFF_PHAP_SU_BANG = 56;
    public const sbyte EFF_SUNGNGU = 57, EFF_CHIEN_BINH_BUFFDAME = 58, EFF_THICH_KHACH_BUFFHP = 59, EFF_XA_THU_BUFF_BUFFAMOR = 60, EFF_PHAP_SU_BUFFGOLD = 61;
    public const sbyte KILL_PHAP_SU_115 = 62, KILL_SUNG_115 = 63, KILL_BIG_SWORD_115 = 64, KILL_SMALL_SWORD_115 = 65, KILL_PHAP_SU_115_2 = 66;
    /// <summary>
    /// Kinds 62 to 69 each stand twice in a row, as 65 does in columns 19 and 21 of row 1. A search
    /// by kind finds the first, while only column 21 has a buff, 9.
    /// </summary>
    public const sbyte KILL_SUNG_115_2 = 67, KILL_BIG_SWORD_115_2 = 68, KILL_SMALL_SWORD_115_2 = 69;

    /// <summary>Reach in pixels.</summary>
    public static readonly int[] mRange =
    [
        200, 60, 200, 50, 200, 110, 110, 70, 100, 200,
        200, 200, 200, 200, 110, 60, 30, 110, 110, 110,
        110, 110, 75, 60, 110, 100, 120, 110, 160, 140,
        120, 70, 60, 100, 110, 50, 60, 110, 110, 110,
        110, 60, 110, 110, 60, 120, 110, 110, 110, 110,
        110, 110, 110, 110, 110, 110, 110, 110, 110, 110,
        110, 110, 110, 110, 110, 110, 110, 110, 110, 110,
    ];

    /// <summary>Swing pattern, one of <see cref="SplashSkill"/>.</summary>
    public static readonly int[] mPlash =
    [
        0, 0, 0, 0, 0, 5, 7, 0, 0, 0,
        0, 0, 0, 0, 7, 0, 0, 0, 16, 16,
        1, 5, 1, 1, 11, 2, 5, 4, 10, 7,
        0, 0, 0, 12, 7, 14, 1, 5, 0, 5,
        6, 1, 7, 7, 1, 9, 1, 7, 2, 13,
        11, 5, 10, 10, 0, 0, 0, 0, 0, 0,
        0, 0, 0, 0, 0, 0, 0, 0, 0, 0,
    ];

    /// <summary>Step of the swing at which the hit is released.</summary>
    public static readonly int[] mFramePlash =
    [
        5, 5, 5, 5, 5, 11, 15, 5, 5, 5,
        5, 5, 5, 5, 15, 5, 5, 5, 9, 9,
        9, 11, 9, 9, 11, 5, 5, 9, 5, 5,
        5, 5, 5, 5, 15, 5, 9, 11, 5, 11,
        11, 9, 15, 15, 9, 5, 9, 15, 15, 11,
        11, 11, 20, 20, 5, 5, 5, 5, 5, 5,
        5, 5, 5, 5, 5, 5, 5, 5, 5, 5,
    ];

    /// <summary>Kind of <see cref="EffectSkill"/> that it starts, 0 for none.</summary>
    public static readonly int[] mEffectKill =
    [
        0, 0, 0, 0, 0, 11, 12, 0, 0, 0,
        0, 0, 0, 0, 20, 21, 0, 0, 22, 23,
        25, 26, 27, 28, 31, 0, 0, 34, 0, 0,
        0, 38, 0, 0, 40, 38, 46, 47, 0, 49,
        51, 52, 53, 54, 55, 57, 59, 60, 61, 62,
        82, 64, 65, 66, 110, 112, 109, 111, 0, 0,
        0, 0, 119, 118, 116, 117, 123, 122, 120, 121,
    ];

    /// <summary>Kind of the skill in each column; the last row is that of pets.</summary>
    public static readonly int[][] mSkillAllClasses =
    [
        [15, 23, 41, 21, 5, 42, 43, 42, 5, 0, 0, 0, 0, 45, 45, 0, 0, 54, 58, 64, 68, 64, 68],
        [15, 44, 36, 22, 37, 27, 34, 27, 14, 0, 0, 0, 0, 45, 45, 0, 0, 55, 60, 65, 69, 65, 69],
        [31, 46, 20, 39, 51, 6, 48, 47, 48, 0, 0, 0, 0, 45, 45, 0, 0, 56, 61, 62, 66, 62, 66],
        [31, 19, 18, 24, 40, 49, 50, 52, 53, 0, 0, 0, 0, 45, 45, 0, 0, 57, 59, 63, 67, 63, 67],
        [31, 46, 20, 39, 51, 6, 48, 47, 48, 0, 0, 0, 0, 45, 45, 0, 0, 56, 61, 62, 66, 62, 66],
        [15, 23, 41, 21, 5, 42, 43, 42, 5, 0, 0, 0, 0, 45, 45, 0, 0, 54, 58, 64, 68, 64, 68],
        [45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45, 45],
    ];

    /// <summary>Type of <see cref="MainBuff"/> that the skill in each column gives, 0 for none.</summary>
    public static readonly int[][] mBuffAllClasses =
    [
        [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 5, 0, 0, 0, 0, 0, 0, 9, 0, 0, 0],
        [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 6, 0, 0, 0, 0, 0, 0, 9, 0, 0, 0],
        [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2, 7, 0, 0, 0, 0, 0, 0, 9, 0, 0, 0],
        [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 3, 8, 0, 0, 0, 0, 0, 0, 9, 0, 0, 0],
        [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2, 7, 0, 0, 0, 0, 0, 0, 9, 0, 0, 0],
        [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 5, 0, 0, 0, 0, 0, 0, 9, 0, 0, 0],
        [10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10, 10],
    ];
}
