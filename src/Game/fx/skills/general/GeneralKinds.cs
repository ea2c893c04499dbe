/*
 * Ties effect ids to functions that build the matching `SkillKind` around a given `EffectSkill`.
 * It holds functions and not finished kinds because a kind keeps the state of one running effect,
 * such as its position, sheets and trail, so two effects must not share one.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Effects that belong to no class and no monster.</summary>
internal static class GeneralKinds
{
    /// <summary>
    /// Entries set by index overwrite silently: an id listed twice keeps the later function,
    /// without the exception that `Add` would throw. Reading an absent id by index does throw, so
    /// `TryGetValue` suits ids that may be missing. Some entries differ just in arguments: both
    /// `DrainedOrb` lines use one class, with 10 or 141 as the image of the orb and of its smoke.
    /// </summary>
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_NORMAL] = static effect => new BasicOrb(effect),
        [EffectSkill.EFF_SPEED] = static effect => new StraightShot(effect),
        [EffectSkill.EFF_STAR] = static effect => new CriticalStar(effect),
        [EffectSkill.EFF_LIGHTING] = static effect => new SkyLightning(effect),
        [EffectSkill.EFF_STONE_DROP_MORE] = static effect => new FallingStones(effect, shakes: true),
        [EffectSkill.EFF_CRACK_EARTH] = static effect => new GroundCrack(effect),
        [EffectSkill.EFF_ARROW_RAIN] = static effect => new ArrowRain(effect, 0xAEC314, EffectEnd.END_EFF_2KIEM_DOC, 91),
        [EffectSkill.EFF_STAR_LINE_IN] = static effect => new Sparkles(effect),
        [EffectSkill.EFF_STAR_POINT_IN] = static effect => new ClosingSparks(effect),
        [EffectSkill.EFF_XP] = static effect => new GainOrb(effect),
        [EffectSkill.EFF_LEVEL_UP] = static effect => new LevelUp(effect),
        [EffectSkill.EFF_LINE_LEVEL_UP] = static effect => new LevelLight(effect),
        [EffectSkill.EFF_BUFF] = static effect => new BuffLight(effect),
        [EffectSkill.EFF_BUFF_POINT_IN] = static effect => new BuffLines(effect),
        [EffectSkill.EFF_TELEPORT] = static effect => new Teleport(effect),
        [EffectSkill.EFF_PHAN_DAMAGE] = static effect => new ReflectedHit(effect),
        [EffectSkill.EFF_FOCUS] = static effect => new FocusMark(effect),
        [EffectSkill.EFF_HUT_MP_HP] = static effect => new DrawnSpark(effect),
        [EffectSkill.EFF_DAN_FOCUS] = static effect => new HomingBullet(effect, 97, 9),
        [EffectSkill.EFF_HUT_MP] = static effect => new DrainedOrb(effect, 10),
        [EffectSkill.EFF_HUT_HP] = static effect => new DrainedOrb(effect, 141),
    };
}
