/*
 * Works out by formula what raising a piece from a given tier costs and how likely it is to
 * succeed.
 */
using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Forge;

/// <summary>What the next tier of a piece costs.</summary>
public sealed record UpgradePrice(int gold, int gems, int[] materials, int chance)
{
    public const int Tiers = 15;

    /// <summary>
    /// Divisions round down: tier 6 gives 1400 gold, 4 gems, materials [4, 2, 2, 1] and 65 percent.
    /// </summary>
    public static UpgradePrice of(int tier) => new(200 * (tier + 1), 1 + tier / 2, [1 + tier / 2, tier / 3, 1 + tier / 4, tier / 6], 95 - 5 * tier);

    /// <summary>
    /// ids must have an entry for each of the four counts.
    /// </summary>
    public (Thing, int)[] needs(short[] ids) => [.. materials.Select((count, place) => (Thing.material(ids[place]), count))];

    public void write(myWriter w, int tier)
    {
        w.writeByte(tier);
        w.writeInt(gold);
        w.writeShort(gems);
        Array.ForEach(materials, count => w.writeByte(count));
    }
}
