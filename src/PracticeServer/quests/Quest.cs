using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Quests;

public enum QuestKind : sbyte { collect, kill, deliver, talk }

/// <summary>
/// A quest as quests.json tells it. It is offered by the villager `from` and ends at `to`; `offer` and `thanks` are talks,
/// in which the lines that begin with a dash are the player's.
/// </summary>
public sealed record Quest(
    short id, QuestKind kind, string name, sbyte from, sbyte to, string[] offer, string task, string summary, string[] thanks, bool isMain = false)
{
    /// <summary>The quest that must be done before.</summary>
    public short? after { get; init; }

    /// <summary>The lesson from which on a newcomer is offered it.</summary>
    public int lesson { get; init; }

    /// <summary>Quest items to collect, and how many.</summary>
    public Dictionary<short, short> wants { get; init; } = [];

    /// <summary>The quest item to deliver.</summary>
    public short? parcel { get; init; }

    /// <summary>What has to be in the bag at its end, and is handed over.</summary>
    public IEnumerable<(Thing thing, short count)> goods => (parcel is { } item ? wants.Append(new(item, 1)) : wants).Select(static want => (Thing.questItem(want.Key), want.Value));

    /// <summary>Potions to earn, and how many.</summary>
    public Dictionary<short, short> reward { get; init; } = [];
}
