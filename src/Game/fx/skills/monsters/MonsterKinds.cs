/*
 * Links the number of an effect to a factory for the SkillKind that plays it. A factory gets the
 * EffectSkill and returns a new object, on which the effect's methods such as cast(), step() and
 * paint() then work. Kinds keep their own state, such as missiles, headings and counters, so one
 * object must not serve two effects. Constructor arguments let one class play several effects.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Attacks of monsters, bosses, towers and the siege cannon.</summary>
internal static class MonsterKinds
{
    /// <summary>
    /// Entries are set through the indexer, so a repeated key would not throw: the later factory
    /// would silently replace the earlier one. BallRing, Nova, StonePillars and PillarSweep appear
    /// more than once and differ by their arguments, except that EFF_BOSS_SOI_2 and EFF_PHO_BANG
    /// both ask for a BallRing with 41. Barrage gets EFF_CRACK_EARTH as the shot to send to each
    /// target; that effect has no entry in this table.
    /// </summary>
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_BOSS_SOI_2] = static effect => new BallRing(effect, 41),
        [EffectSkill.EFF_MONSTER_NEAR] = static effect => new MonsterLunge(effect),
        [EffectSkill.EFF_MON_BUFF] = static effect => new MonsterBuff(effect),
        [EffectSkill.EFF_BOSS_CAY_1] = static effect => new RootStrike(effect),
        [EffectSkill.EFF_BOSS_CAY_2] = static effect => new LeafVolley(effect),
        [EffectSkill.EFF_BOSS_ONG_1] = static effect => new StingVolley(effect),
        [EffectSkill.EFF_BOSS_ONG_2] = static effect => new WhirlwindVolley(effect),
        [EffectSkill.EFF_BOSS_CUA_1] = static effect => new ClawStrike(effect),
        [EffectSkill.EFF_BOSS_CUA_2] = static effect => new BubbleSpray(effect),
        [EffectSkill.EFF_BOSS_SOI_1] = static effect => new FireRain(effect),
        [EffectSkill.EFF_BOSS_DA_1] = static effect => new StonePillars(effect, isThrowing: false),
        [EffectSkill.EFF_BOSS_DA_2] = static effect => new Barrage(effect, EffectSkill.EFF_CRACK_EARTH, sound: -1),
        [EffectSkill.EFF_PHO_BANG] = static effect => new BallRing(effect, 41),
        [EffectSkill.EFF_ICE_NOVA] = static effect => new Nova(effect, 57, 6, isIce: true),
        [EffectSkill.EFF_POISON_NOVA] = static effect => new Nova(effect, 125, 5, isIce: false),
        [EffectSkill.EFF_BOSS_DE_1] = static effect => new RollingWhirlwind(effect),
        [EffectSkill.EFF_Tower_1] = static effect => new TowerLightning(effect),
        [EffectSkill.EFF_Tower_2] = static effect => new TowerArrow(effect),
        [EffectSkill.EFF_Tower_3] = static effect => new TowerBeam(effect),
        [EffectSkill.EFF_Tower_4] = static effect => new TowerFireball(effect),
        [EffectSkill.EFF_BOSS_Medusa1] = static effect => new GazeShot(effect),
        [EffectSkill.EFF_BOSS_34_DAM_TUNG] = static effect => new StonePillars(effect, isThrowing: true),
        [EffectSkill.EFF_BOSS_34_LASER] = static effect => new BossLaser(effect),
        [EffectSkill.EFF_BOSS_34_LASERLAN] = static effect => new BossSweep(effect),
        [EffectSkill.EFF_BOSS_84_MUNTI] = static effect => new FallingStones(effect),
        [EffectSkill.EFF_BOSS_NOEL_1] = static effect => new ArrowRain(effect, 0xA0F8F0, EffectEnd.END_KILL_PS_LV1),
        [EffectSkill.EFF_BOSS_NOEL_2] = static effect => new FrozenStones(effect),
        [EffectSkill.EFF_BOSS_NOEL_3] = static effect => new BallRing(effect, 29),
        [EffectSkill.EFF_PHAO_THANH] = static effect => new CannonShot(effect),
        [EffectSkill.EFF_TRU_THANH_1] = static effect => new PillarSweep(effect, 0, 100, 0x0AFE55),
        [EffectSkill.EFF_TRU_THANH_2] = static effect => new PillarSweep(effect, -12, 120, 0xF0A8F8),
    };
}
