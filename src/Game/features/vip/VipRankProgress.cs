namespace Vardeen.Features.Vip;

/// <summary>Which VIP level a sum of top-ups gives.</summary>
public static class VipRankProgress
{
    public const int MaxLevel = 12;

    public static readonly long[] Thresholds =
        [0, 100_000, 200_000, 400_000, 700_000, 1_000_000, 1_500_000, 2_000_000, 3_000_000, 4_000_000, 5_500_000, 7_500_000, 10_000_000];

    public static int LevelForTotal(long total) => Math.Max(0, Array.FindLastIndex(Thresholds, threshold => threshold <= total));

    /// <summary>The level that begins at exactly this sum, or -1.</summary>
    public static int ExactLevelForThreshold(long total) => Array.IndexOf(Thresholds, total);

    public static long ThresholdForLevel(int level) => Thresholds[Math.Clamp(level, 0, MaxLevel)];

    public static long NextThreshold(int level) => ThresholdForLevel(Math.Max(0, level) + 1);
}
