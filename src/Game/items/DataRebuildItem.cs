using System.Globalization;

namespace Vardeen.Items;

/// <summary>
/// What the upgrade of an item of a tier costs: coins or gems, and how many of each of four materials. Or one line of the
/// recipe of wings: a material and how many.
/// </summary>
public sealed class DataRebuildItem(sbyte lv, int coin, int gold, sbyte[] mvalue)
{
    public readonly sbyte lv = lv;
    public readonly int priceCoin = coin, priceGold = gold;
    public readonly sbyte[] mValue = mvalue;

    public readonly short id, valueWing;

    /// <summary>The amount as a text.</summary>
    public readonly string amount = "";

    public DataRebuildItem(short id, short valueWing) : this(0, 0, 0, [])
    {
        (this.id, this.valueWing) = (id, valueWing);
        amount = valueWing.ToString(CultureInfo.InvariantCulture);
    }
}
