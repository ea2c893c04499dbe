namespace Vardeen.PracticeServer.Quests;

/// <summary>What a character has taken on, and what it has done.</summary>
public sealed class QuestLog(Character owner)
{
    private readonly Dictionary<short, QuestProgress> underway = [];
    private readonly HashSet<short> done = [];

    public QuestProgress? progressOf(Quest quest) => underway.GetValueOrDefault(quest.id);

    public bool isOffered(Quest quest) =>
        owner.level >= quest.level && !done.Contains(quest.id) && !underway.ContainsKey(quest.id) && (quest.after is not { } before || done.Contains(before));

    public void take(Quest quest) => underway[quest.id] = new QuestProgress(quest);

    public bool drop(Quest quest) => underway.Remove(quest.id);

    public void finish(Quest quest)
    {
        underway.Remove(quest.id);
        done.Add(quest.id);
    }
}
