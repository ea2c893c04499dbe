namespace Vardeen.PracticeServer.Quests;

/// <summary>How far a character is with a quest.</summary>
public sealed class QuestProgress(Quest quest)
{
    private readonly Dictionary<short, short> found = [];

    /// <summary>Whether a parcel has reached the villager whom it is for.</summary>
    public bool hasArrived { get; set; }

    public bool isReady => quest.kind == QuestKind.deliver ? hasArrived : quest.wants.All(want => foundOf(want.Key) >= want.Value);

    public short foundOf(short item) => found.GetValueOrDefault(item);

    /// <summary>Counts something found; false if the quest doesn't need it.</summary>
    public bool find(short item)
    {
        if (foundOf(item) >= quest.wants.GetValueOrDefault(item))
        {
            return false;
        }

        found[item] = (short)(foundOf(item) + 1);
        return true;
    }
}
