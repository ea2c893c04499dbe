namespace Vardeen.Items;

/// <summary>What the upgrade of an item of a tier costs: coins or gems, and how many of each of four materials.</summary>
public sealed class DataRebuildItem(sbyte lv, int coin, int gold, sbyte[] mvalue)
{
    public readonly sbyte lv = lv;
    public readonly int priceCoin = coin, priceGold = gold;
    public readonly sbyte[] mValue = mvalue;
}
