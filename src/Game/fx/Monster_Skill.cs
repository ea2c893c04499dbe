namespace Vardeen.Fx;

/// <summary>A monster's skill: the effect that it starts and how far it reaches.</summary>
public sealed class Monster_Skill
{
    public const sbyte S_FAR = 0, S_BUFF = 2, S_NEAR = 50;

    private const int FirstFar = 14, FirstBuff = 28, FirstBoss = 32;
    private const int UsualRange = 40, LongestRange = 2000;

    /// <summary>Effects of the bosses' skills by id, from <see cref="FirstBoss"/> on; 50 is a plain strike.</summary>
    private static readonly sbyte[] bossSkills =
    [
        71, 72, 73, 74, 75, 76, 77, 14, 78, 79, 50, 50, 93, 94, 95, 96, 97, 98, 99, 100,
        50, 50, 104, 105, 106, 50, 50, 108, 50, 113, 114, 115, 124, 125, 126,
    ];

    /// <summary>What the server has said about reaches; 0 where it hasn't.</summary>
    private static readonly int[] rangeBySkillId = new int[256];

    public readonly sbyte typeSkill = S_NEAR;

    /// <summary>The element: physical, ice, fire, lightning, poison.</summary>
    public readonly sbyte typeSub;

    /// <summary>Strikes in one swing.</summary>
    public readonly sbyte nPlash = 1;
    public readonly int range;

    public Monster_Skill(sbyte id)
    {
        var number = (byte)id;
        range = rangeBySkillId[number] > 0 ? rangeBySkillId[number] : UsualRange;
        if (number >= FirstBoss)
        {
            var boss = number - FirstBoss;
            typeSkill = boss < bossSkills.Length ? bossSkills[boss] : S_NEAR;
            return;
        }

        var (first, kind) = number switch
        {
            >= FirstBuff => (FirstBuff, S_BUFF),
            >= FirstFar => (FirstFar, S_FAR),
            _ => (0, S_NEAR),
        };
        typeSkill = kind;
        typeSub = (sbyte)((number - first) / 2);
        nPlash = (sbyte)(number % 2 + 1);
    }

    public static void initStatics() => Array.Clear(rangeBySkillId);

    public static void SetRange(int skillId, int rangeVal) =>
        rangeBySkillId[(byte)skillId] = rangeVal is >= 1 and <= LongestRange ? rangeVal : UsualRange;
}
