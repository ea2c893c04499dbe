/*
 * Reads from a message a band of places and what it wins, keeping the items as five parallel
 * arrays in which one index means one item.
 */
namespace Vardeen.Features.Races;

/// <summary>What the places from one to another win.</summary>
public sealed class RankingEventReward
{
    public short rankFrom, rankTo;
    public long gold, coin;
    public int gems;
    public sbyte[] categories = [];
    public short[] itemIds = [];
    public int[] quantities = [];
    public string[] itemNames = [];
    public short[] iconIds = [];

    public static RankingEventReward read(myReader r)
    {
        // The initializers run from top to bottom, so their order is the order in the message:
        // gems, an int, stands between two longs.
        var reward = new RankingEventReward
        {
            rankFrom = r.readShort(),
            rankTo = r.readShort(),
            gold = r.readLong(),
            gems = r.readInt(),
            coin = r.readLong(),
        };
        // Read whole before being split, because the five fields of an item lie together.
        var items = r.readAll(r.readUnsignedShort(), static r => (
            category: r.readByte(), id: r.readShort(), quantity: r.readInt(), name: r.readName(), icon: r.readShort()));
        reward.categories = [.. items.Select(static i => i.category)];
        reward.itemIds = [.. items.Select(static i => i.id)];
        reward.quantities = [.. items.Select(static i => i.quantity)];
        reward.itemNames = [.. items.Select(static i => i.name)];
        reward.iconIds = [.. items.Select(static i => i.icon)];
        return reward;
    }
}
