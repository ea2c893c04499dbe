namespace Vardeen.Fx.Skills.Spells;

/// <summary>Skills of the mage and the gunner.</summary>
internal static class SpellKinds
{
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_PS_AND_SUNG_LV1] = static effect => new FirstShot(effect),
        [EffectSkill.EFF_SUNG_LV2] = static effect => new GunShot(effect),
        [EffectSkill.EFF_SUNG_LV4] = static effect => new FireShot(effect),
        [EffectSkill.EFF_PS_ICE_UP] = static effect => new RisingSpikes(effect, 95, EffectEnd.END_PHAO_BANG, EffectEnd.END_ICE_UP, mSound.SOUND_PS_LV3),
    };
}
