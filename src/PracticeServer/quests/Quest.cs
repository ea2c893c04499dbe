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

    /// <summary>The level from which on it is offered.</summary>
    public short level { get; init; }

    /// <summary>Quest items to collect, and how many.</summary>
    public Dictionary<short, short> wants { get; init; } = [];

    /// <summary>The quest item to deliver.</summary>
    public short? parcel { get; init; }

    /// <summary>Potions to earn, and how many.</summary>
    public Dictionary<short, short> reward { get; init; } = [];
}
