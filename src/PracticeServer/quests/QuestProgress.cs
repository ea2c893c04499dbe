using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Quests;

/// <summary>How far a character is with a quest. Its goods count while they lie in the bag, wherever they came from.</summary>
public sealed class QuestProgress(Quest quest, Bag bag)
{
    /// <summary>Whether the bearer of a parcel has been before the villager whom it is for.</summary>
    public bool hasArrived { get; set; }

    public bool hasGoods => quest.goods.All(needed => bag.count(needed.thing) >= needed.count);

    public bool isReady => hasGoods && (hasArrived || quest.kind != QuestKind.deliver);

    public short foundOf(short item) => Math.Min(bag.count(Thing.questItem(item)), quest.wants.GetValueOrDefault(item));
}
