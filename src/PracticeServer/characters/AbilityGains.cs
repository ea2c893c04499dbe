using static Vardeen.PracticeServer.Tables.AttributeIds;

namespace Vardeen.PracticeServer.Characters;

/// <summary>What the points of the four abilities give each class, as clients tell whoever spends them.</summary>
internal static class AbilityGains
{
    private const int Strength = 0, Agility = 1, Stamina = 2, Spirit = 3;
    private const int EachDamage = 4, LeastForDodge = 10, FirstNewClass = 4, Spearman = 5;

    private static readonly int[] defence = [8, 10, 8, 10, 8, 10], health = [320, 300, 310, 300, 310, 320], mana = [10, 10, 11, 11, 12, 10];

    /// <summary>Fire, poison, ice, lightning, darkness and light: the only damage that a class does beside the physical.</summary>
    private static readonly byte[] elements = [2, 4, 1, 3, 5, 6];

    public static (byte id, long value)[] of(int ability, int clazz, long points)
    {
        var element = elements[clazz];
        return (ability, isFighter(clazz)) switch
        {
            (Strength, var isFighter) =>
            [
                (Critical, 2 * points),
                .. damage(isFighter ? EachDamage : 0, clazz < FirstNewClass ? 20 : clazz == Spearman ? 30 : 0),
            ],
            (Agility, _) => [(Dodge, points / LeastForDodge), (DefenceIncrease, 5 * points), (Defence, defence[clazz] * points)],
            (Stamina, _) => [(Reflection, 2 * points), (Health, health[clazz] * points)],
            (Spirit, var isFighter) => [(Pierce, 2 * points), (Mana, mana[clazz] * points), .. isFighter ? [] : damage(EachDamage, 20)],
            _ => [],
        };

        (byte, long)[] damage(int each, int hundredths) =>
        [
            (Damage, each * points), ((byte)(Damage + element), each * points),
            (DamageIncrease, hundredths * points), ((byte)(DamageIncrease + element), hundredths * points),
        ];
    }

    /// <summary>These strike by strength; the others by spirit.</summary>
    private static bool isFighter(int clazz) => clazz is 0 or 1 or Spearman;
}
