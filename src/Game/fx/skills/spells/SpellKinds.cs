/*
 * Maps an effect's type number to a function that builds its SkillKind, so the choice of class,
 * and of the images, colours and sounds that vary it, sits in one place. Each call makes a new
 * object, which matters because kinds keep the state of a single cast, such as their lists of
 * drops or sparks.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>Skills of the mage and the gunner.</summary>
internal static class SpellKinds
{
    /// <summary>
    /// Entries are set by index, so a repeated key would silently replace the earlier one. Types
    /// may share a class: both LightningShot entries do, the second with one colour for edge and
    /// core.
    /// </summary>
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_PS_AND_SUNG_LV1] = static effect => new FirstShot(effect),
        [EffectSkill.EFF_SUNG_LV2] = static effect => new GunShot(effect),
        [EffectSkill.EFF_SUNG_LV4] = static effect => new FireShot(effect),
        [EffectSkill.EFF_PS_ICE_UP] = static effect => new RisingSpikes(effect, 95, EffectEnd.END_PHAO_BANG, EffectEnd.END_ICE_UP, mSound.SOUND_PS_LV3),
        [EffectSkill.EFF_SUNG_LV3] = static effect => new FourShots(effect),
        [EffectSkill.EFF_PS_LV2] = static effect => new MageBolt(effect),
        [EffectSkill.EFF_PS_XUNGKICH] = static effect => new ShockBolt(effect),
        [EffectSkill.EFF_SUNG_LASER] = static effect => new LaserBeam(effect),
        [EffectSkill.EFF_PS_CAU_NOILUC] = static effect => new BurstingOrb(effect),
        [EffectSkill.EFF_PS_DONGDAT] = static effect => new Earthquake(effect),
        [EffectSkill.EFF_PS_ICE_RAIN] = static effect => new IceRain(effect),
        [EffectSkill.EFF_SUNG_BAO_DAN] = static effect => new BulletStorm(effect),
        [EffectSkill.EFF_SUNG_DAY_DAN] = static effect => new BulletStream(effect),
        [EffectSkill.EFF_SUNG_RAIN_ROCKET] = static effect => new Barrage(effect, EffectSkill.EFF_DAN_FOCUS, mSound.SOUND_SUNG_LV5_MUATENLUA),
        [EffectSkill.EFF_SUNG_RAIN_LIGHTNING] = static effect => new LightningStorm(effect),
        [EffectSkill.EFF_SUNG_SET_NEW] = static effect => new LightningShot(effect),
        [EffectSkill.EFF_PHAPSU_BANG] = static effect => new IceCharge(effect),
        [EffectSkill.EFF_SUNG_NGU] = static effect => new LightningShot(effect, 0xFBFCCE, 0xFBFCCE),
    };
}
