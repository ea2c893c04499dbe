namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Attacks of monsters, bosses, towers and the siege cannon.</summary>
internal static class MonsterKinds
{
    public static readonly Dictionary<int, Func<EffectSkill, SkillKind>> table = new()
    {
        [EffectSkill.EFF_MONSTER_NEAR] = static effect => new MonsterLunge(effect),
        [EffectSkill.EFF_MON_BUFF] = static effect => new MonsterBuff(effect),
    };
}
