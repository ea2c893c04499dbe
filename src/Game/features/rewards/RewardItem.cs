namespace Vardeen.Features.Rewards;

/// <summary>An item to be had, as a cell shows it.</summary>
public sealed record RewardItem(MainItem item, int quantity)
{
    private const int MostShown = 32_000;

    /// <summary>Most lists of rewards come as parallel arrays.</summary>
    public static IEnumerable<RewardItem> from(sbyte[] categories, short[] ids, short[] icons, int[] quantities, string[] names) =>
        names.Select((name, i) => new RewardItem(
            MainItem.MainItem_Material(ids[i], name, icons[i], categories[i], 0, 0, "", 0, 0, Math.Min(MostShown, quantities[i]), 0, 0), quantities[i]));
}
