using static Vardeen.PracticeServer.Tables.AttributeIds;

namespace Vardeen.PracticeServer.World;

/// <summary>Levels of what sets a character apart from others, and the monsters killed for the next one.</summary>
public sealed record Honours(sbyte vip = 0, sbyte soulRing = 0, sbyte title = 0, sbyte treasure = 0, int kills = 0)
{
    private const int LevelsOfTier = 20, Tiers = 5, HalfPercent = 50;
    private const int LastRisingTreasure = 7, HighTreasure = 4500;

    /// <summary>What a treasure adds to all experience, in percent.</summary>
    public int teaching => 10 * treasure;

    /// <summary>What all of them add, as clients tell whoever raises them.</summary>
    public IEnumerable<(byte id, long value)> gains =>
    [
        (Health, 10_000 * ringSteps), (Mana, 10_000 * ringSteps), (Damage, 1000 * ringSteps), (Defence, 500 * ringSteps),
        .. Enumerable.Range(Resistance, KindsOfDamage).Select(id => ((byte)id, (long)HalfPercent * soulRing)),
        (HealthDrain, HalfPercent * soulRing), (ManaDrain, HalfPercent * soulRing),
        .. new[] { Pierce, Critical, Dodge, Reflection, Accuracy }.Select(id => (id, (long)HalfPercent * title)),
        (HealthIncrease, 500 * title),
        .. Enumerable.Range(Abilities, 4).Select(id => ((byte)id, 100L * treasure)),
        (HealthIncrease, 10_000 * treasure),
        .. new[] { Pierce, Reflection, Critical }.Select(id => (id, treasure <= LastRisingTreasure ? 500L * treasure : HighTreasure)),
    ];

    /// <summary>Each twenty levels of a soul ring add more than those before.</summary>
    private long ringSteps => Enumerable.Range(0, soulRing).Sum(static level => Math.Min(Tiers, level / LevelsOfTier + 1));
}
