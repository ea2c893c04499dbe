/*
 * Maps the effect types of the blade classes to factories for the object that carries out each
 * skill. A factory takes the EffectSkill it is to serve and builds a new SkillKind on each call,
 * since these objects keep their own step data, such as trails and loaded images. Some classes
 * serve two types and differ only in the arguments given here.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>Skills of the swordsman and of the one with two blades.</summary>
internal static class BladeKinds
{
    /// <summary>
    /// The index form of the initializer replaces an entry silently when a key comes twice, so a
    /// repeated type would lose its first skill without an error.
    /// </summary>
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_KIEM_AND_2KIEM_LV1] = static effect => new FirstSlash(effect),
        [EffectSkill.EFF_KIEM_LV6] = static effect => new RisingSpikes(effect, 85, EffectEnd.END_ROCK, EffectEnd.END_EFF_KIEM_LV6, mSound.SOUND_KIEM_LV4),
        [EffectSkill.EFF_KIEM_LV2] = static effect => new GroundBlow(effect),
        [EffectSkill.EFF_KIEM_LV3] = static effect => new ThrownBlade(effect),
        [EffectSkill.EFF_KIEM_FIRE] = static effect => new Blaze(effect, mSound.SOUND_KIEM_LV2, EffectEnd.END_PHAO_HOA, 0),
        [EffectSkill.EFF_KIEM_LV7] = static effect => new Blaze(effect, mSound.SOUND_KIEM_LV3, EffectEnd.END_THIEN_THACH, 10),
        [EffectSkill.EFF_KIEM_LON_NGU] = static effect => new SwordCharge(effect),
        [EffectSkill.EFF_2KIEM_LV2] = static effect => new Dash(effect),
        [EffectSkill.EFF_2KIEM_LV4] = static effect => new ShadowBlades(effect),
        [EffectSkill.EFF_2KIEM_LV5] = static effect => new ClosingBlades(effect),
        [EffectSkill.EFF_2KIEM_TRUNG_DOC] = static effect => new PoisonCloud(effect),
        [EffectSkill.EFF_2KIEM_GAI_DOC] = static effect => new SpikeRow(effect, 87, isGrowing: false),
        [EffectSkill.EFF_2KIEM_CRI] = static effect => new SlashStorm(effect),
        [EffectSkill.EFF_KIEM_NHO_TROI] = static effect => new SpikeRow(effect, 127, isGrowing: true),
    };
}
