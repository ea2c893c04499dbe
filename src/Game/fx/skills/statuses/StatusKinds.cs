namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Marks of a status that the server sets, and what it places on the map. They are set up by <see cref="SkillKind.place"/>.</summary>
internal static class StatusKinds
{
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_PET_OWL] = static effect => new SleepMark(effect),
        [EffectSkill.EFF_PET_EAGLE] = static effect => new StunMark(effect),
    };
}
