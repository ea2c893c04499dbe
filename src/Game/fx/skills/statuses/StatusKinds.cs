/*
 * Maps an effect's type number to a function that builds a new mark, aura or other kind around the
 * given effect. Building one does not touch the actor: for a StatusMark, the target is looked up
 * and its flag set only in place().
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Marks of a status that the server sets, and what it places on the map. They are set up by <see cref="SkillKind.place"/>.</summary>
internal static class StatusKinds
{
    /// <summary>
    /// Marks end by the actor's flag, so two types that shared one would also end together.
    /// Sparkles gets its speed and pause here.
    /// </summary>
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_SMALL_SMOKE] = static effect => new SmokePuff(effect),
        [EffectSkill.EFF_KILL_GHOST] = static effect => new FallingGhost(effect),
        [EffectSkill.EFF_STAR_LINE_IN_SLOW] = static effect => new Sparkles(effect, speed: 2, pause: 6),
        [EffectSkill.EFF_NHANBAN_LV2] = static effect => new CloneAura(effect),
        [EffectSkill.EFF_SERVER_THIEN_THACH] = static effect => new MeteorRain(effect),
        [EffectSkill.EFF_BUFF_MO_BANGHOI] = static effect => new ClanAura(effect),
        [EffectSkill.EFF_BOSS_DE_2] = static effect => new Binding(effect),
        [EffectSkill.EFF_BOSS_Medusa2] = static effect => new Freezing(effect),
        [EffectSkill.EFF_PET_OWL] = static effect => new SleepMark(effect),
        [EffectSkill.EFF_PET_EAGLE] = static effect => new StunMark(effect),
        [EffectSkill.EFF_BOSS_84_NO] = static effect => new CirclingFlames(effect),
        [EffectSkill.EFF_BOSS_NO] = static effect => new BossGrip(effect),
    };
}
