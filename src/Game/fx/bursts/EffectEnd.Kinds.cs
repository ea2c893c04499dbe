/*
 * Ties burst numbers to the functions that make their BurstKind. The EffectEnd constructor looks
 * its type up here and keeps the new kind, whose step and paint then do the work. It sets
 * position, Direction, image, count and until before that, because kinds read them while they are
 * built. Some kinds start further bursts by these numbers, so a changed line also shows wherever
 * its burst is part of another.
 */
namespace Vardeen.Fx.Bursts;

// The numbers of the bursts, and the class that each is drawn by.
public partial class EffectEnd
{
    /// <summary>
    /// END_NUC_DAT has pace 2, so f 0 to 5 shows frames 0, 1 and 2.
    /// </summary>
    public const int END_NUC_DAT = 0, END_EFF_WATER_BIG = 1, END_FAR_NEAR = 2, END_THIEN_THACH = 3, END_KILL_PS_LV2 = 4;
    /// <summary>
    /// END_ROCK passes isDetail, so on low graphics it throws no stones, not even those that
    /// END_EFF_TORNADO asks for.
    /// </summary>
    public const int END_KILL_2KIEM_LV2 = 5, END_KILL_2KIEM_LV2_BEGIN = 6, END_KILL_SUNG_LV1 = 7, END_ROCK = 9, END_KILL_PS_LV1 = 10;
    /// <summary>
    /// END_PHAO_HOA and END_PHAO_BANG share SparkBurst and differ only in picture. IceBurst starts
    /// the second when its time is over.
    /// </summary>
    public const int END_DIE_MONSTER = 11, END_KILL_SUNG_LV2 = 12, END_KILL_SUNG_LV2_BEGIN = 13, END_PHAO_HOA = 14, END_PHAO_BANG = 15;
    /// <summary>
    /// END_WATER_ROCK also comes from FallingBurst, for pieces that are over water when f equals
    /// life. END_KIEM_NUC_DAT_2 takes picture 90 or 13 by chance.
    /// </summary>
    public const int END_WATER_ROCK = 19, END_EFF_LV_UP = 21, END_EFF_2KIEM_DOC = 24, END_EFF_KIEM_LV6 = 25, END_KIEM_NUC_DAT_2 = 26;
    /// <summary>
    /// END_REBUILD circles toX and toY, so it needs the constructor that takes xTo and yTo; the
    /// others pass 0 for both. END_XUYEN_GIAP is no detail and is thrown on low graphics too.
    /// </summary>
    public const int END_ICE_BIG = 27, END_ICE_UP = 28, END_XUYEN_GIAP = 29, END_ROCK_FIRE_BIG = 30, END_REBUILD = 31;
    public const int END_LEVEL_UP_REBUILD = 32, END_EFF_LV_UP_REBUILD = 33, END_EFF_FINISH_REBUILD = 34, END_EFF_REMOVE_OBJ = 35;
    /// <summary>
    /// END_REPLACE_PLUS needs an aim, and a count above 0 to show any spark.
    /// END_HUT_HP_MON_PHO_BANG paints nothing itself; its steps add skill effects.
    /// </summary>
    public const int END_EFF_REMOVE_MON_PHO_BANG = 36, END_REPLACE_PLUS = 37, END_NHANBAN_REVEICE = 38, END_HUT_HP_MON_PHO_BANG = 39;
    /// <summary>
    /// END_EFF_NAM_DAT gets life 0 where isLand is false. END_EFF_A_DEN_B needs an aim to fly to.
    /// </summary>
    public const int END_EFF_NAM_DAT = 40, END_EFF_A_DEN_B = 41, END_EFF_OPEN_BOX = 42, END_EFF_DETONATE = 43, END_EFF_POISON_NOVA = 44;
    /// <summary>
    /// END_EFF_TORNADO starts two other bursts 20 pixels lower at f 1. END_EFF_NUT_DAT_BIND and
    /// END_EFF_DONG_BANG are timed and need the constructor with timeRemove, which alone sets
    /// until.
    /// </summary>
    public const int END_EFF_TORNADO = 45, END_EFF_CAY_DAT = 46, END_EFF_NUT_DAT_BIND = 47, END_EFF_Medusa_ATK = 48, END_EFF_DONG_BANG = 49;
    public const int END_EFF_Medusa_VongTron = 50, END_PET_BAT = 51, END_PET_EAGLE = 52, END_PET_OWL = 53, END_EFF_MOVE_BOSS = 54;
    /// <summary>
    /// END_ENY plays the picture whose id the caller gives. END_MOUNT_DUST needs the constructor
    /// with direction, which writes levelPaint last, over a value that a kind has chosen.
    /// </summary>
    public const int END_MOUNT_DUST = 55, END_FOOT_SNOW = 56, END_ENY = 57, END_MO_TO = 58;

    /// <summary>A new kind is a line here, and a class in this folder when none of those there does it. Without a line, a burst ends with its first step.</summary>
    private static readonly Dictionary<int, Func<EffectEnd, BurstKind>> kinds = new()
    {
        [END_NUC_DAT] = static burst => new LoopBurst(burst, 53, 6, 2, isStanding: true),
        [END_EFF_WATER_BIG] = static burst => new LoopBurst(burst, 29, 3),
        [END_FAR_NEAR] = static burst => new LoopBurst(burst, 18, 4, 2),
        [END_THIEN_THACH] = static burst => new TwinkleBurst(burst),
        [END_KILL_PS_LV2] = static burst => new LoopBurst(burst, 4, 5),
        [END_KILL_2KIEM_LV2] = static burst => new LoopBurst(burst, 51, 6, 2),
        [END_KILL_2KIEM_LV2_BEGIN] = static burst => new LoopBurst(burst, 52, 4),
        [END_KILL_SUNG_LV1] = static burst => new LoopBurst(burst, 54, 4),
        [END_ROCK] = static burst => new RockBurst(burst, 56, 7, isDetail: true),
        [END_KILL_PS_LV1] = static burst => new LoopBurst(burst, 58, 4),
        [END_DIE_MONSTER] = static burst => new LoopBurst(burst, 42, 9, 2),
        [END_KILL_SUNG_LV2] = static burst => new LoopBurst(burst, 60, 4),
        [END_KILL_SUNG_LV2_BEGIN] = static burst => new LoopBurst(burst, 9, 4),
        [END_PHAO_HOA] = static burst => new SparkBurst(burst, 1),
        [END_PHAO_BANG] = static burst => new SparkBurst(burst, 5),
        [END_WATER_ROCK] = static burst => new SplashBurst(burst),
        [END_EFF_LV_UP] = static burst => new RisingBurst(burst),
        [END_EFF_2KIEM_DOC] = static burst => new PuddleBurst(burst),
        [END_EFF_KIEM_LV6] = static burst => new HeldBurst(burst, 86, HeldBurst.longLife()),
        [END_KIEM_NUC_DAT_2] = static burst => new HeldBurst(burst, CRes.random(2) == 0 ? 90 : 13, HeldBurst.longLife(), opens: true),
        [END_ICE_BIG] = static burst => new ShardBurst(burst, 92),
        [END_ICE_UP] = static burst => new HeldBurst(burst, 96, HeldBurst.longLife()),
        [END_XUYEN_GIAP] = static burst => new RockBurst(burst, 105, 6, isDetail: false),
        [END_ROCK_FIRE_BIG] = static burst => new ShardBurst(burst, 115),
        [END_REBUILD] = static burst => new SpiralBurst(burst),
        [END_LEVEL_UP_REBUILD] = static burst => new WordBurst(burst),
        [END_EFF_LV_UP_REBUILD] = static burst => new FountainBurst(burst),
        [END_EFF_FINISH_REBUILD] = static burst => new LoopBurst(burst, 14, 18, 3),
        [END_EFF_REMOVE_OBJ] = static burst => new LoopBurst(burst, 122, 6, 2),
        [END_EFF_REMOVE_MON_PHO_BANG] = static burst => new LoopBurst(burst, 4, 10, 2, more: [(END_PHAO_HOA, 0)]),
        [END_REPLACE_PLUS] = static burst => new MergingBurst(burst),
        [END_NHANBAN_REVEICE] = static burst => new ReturnBurst(burst),
        [END_HUT_HP_MON_PHO_BANG] = static burst => new GatheringBurst(burst),
        [END_EFF_NAM_DAT] = static burst => new CrackBurst(burst),
        [END_EFF_A_DEN_B] = static burst => new JourneyBurst(burst),
        [END_EFF_OPEN_BOX] = static burst => new ScatterBurst(burst),
        [END_EFF_DETONATE] = static burst => new LoopBurst(burst, 124, 8, 2, more: [(END_PHAO_HOA, 0)]),
        [END_EFF_POISON_NOVA] = static burst => new LoopBurst(burst, 70, 4),
        [END_EFF_TORNADO] = static burst => new LoopBurst(burst, 63, 8, more: [(END_ROCK, 20), (END_EFF_CAY_DAT, 20)]),
        [END_EFF_CAY_DAT] = static burst => new HeldBurst(burst, 86, 6),
        [END_EFF_NUT_DAT_BIND] = static burst => new RootBurst(burst),
        [END_EFF_Medusa_ATK] = static burst => new LoopBurst(burst, 134, 8, 2),
        [END_EFF_DONG_BANG] = static burst => new IceBurst(burst),
        [END_EFF_Medusa_VongTron] = static burst => new RingBurst(burst),
        [END_PET_BAT] = static burst => new LoopBurst(burst, 140, 6, 2),
        [END_EFF_MOVE_BOSS] = static burst => new LoopBurst(burst, 144, 8, 2),
        [END_MOUNT_DUST] = static burst => new DustBurst(burst),
        [END_FOOT_SNOW] = static burst => new TrackBurst(burst, 152),
        [END_ENY] = static burst => new LoopBurst(burst, burst.image, LoopBurst.Once, 2),
        [END_MO_TO] = static burst => new TrackBurst(burst, 164),
    };
}
