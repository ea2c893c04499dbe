using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Quests;

/// <summary>What a character has taken on, and what it has done.</summary>
public sealed class QuestLog(Bag bag)
{
    private readonly Dictionary<short, QuestProgress> underway = [];
    private readonly HashSet<short> done = [];

    /// <summary>The lesson at which the character stands. Who has none to learn is past them all.</summary>
    public int lesson { get; set; } = int.MaxValue;

    public QuestProgress? progressOf(Quest quest) => underway.GetValueOrDefault(quest.id);

    public bool isOffered(Quest quest) =>
        lesson >= quest.lesson && !done.Contains(quest.id) && !underway.ContainsKey(quest.id) && (quest.after is not { } before || done.Contains(before));

    public void take(Quest quest) => underway[quest.id] = new QuestProgress(quest, bag);

    public bool drop(Quest quest) => underway.Remove(quest.id);

    public void finish(Quest quest)
    {
        underway.Remove(quest.id);
        done.Add(quest.id);
    }
}
