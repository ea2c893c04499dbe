namespace Vardeen.Fx.Skills.Blades;

/// <summary>Skills of the swordsman and of the one with two blades.</summary>
internal static class BladeKinds
{
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_KIEM_AND_2KIEM_LV1] = static effect => new FirstSlash(effect),
        [EffectSkill.EFF_KIEM_LV6] = static effect => new RisingSpikes(effect, 85, EffectEnd.END_ROCK, EffectEnd.END_EFF_KIEM_LV6, mSound.SOUND_KIEM_LV4),
    };
}
