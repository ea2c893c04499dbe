namespace Vardeen.Fx.Skills.General;

/// <summary>Effects that belong to no class and no monster.</summary>
internal static class GeneralKinds
{
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_NORMAL] = static effect => new BasicOrb(effect),
        [EffectSkill.EFF_SPEED] = static effect => new StraightShot(effect),
        [EffectSkill.EFF_STAR] = static effect => new CriticalStar(effect),
        [EffectSkill.EFF_LIGHTING] = static effect => new SkyLightning(effect),
        [EffectSkill.EFF_STAR_LINE_IN] = static effect => new Sparkles(effect),
        [EffectSkill.EFF_XP] = static effect => new GainOrb(effect),
        [EffectSkill.EFF_BUFF] = static effect => new BuffLight(effect),
        [EffectSkill.EFF_BUFF_POINT_IN] = static effect => new BuffLines(effect),
        [EffectSkill.EFF_PHAN_DAMAGE] = static effect => new ReflectedHit(effect),
        [EffectSkill.EFF_FOCUS] = static effect => new FocusMark(effect),
    };
}
