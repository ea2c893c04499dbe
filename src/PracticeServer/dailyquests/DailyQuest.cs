using Vardeen.PracticeServer.Tables;

namespace Vardeen.PracticeServer.DailyQuests;

/// <summary>A character's quest of the day: how many of a kind of monster it still has to bring down.</summary>
public sealed class DailyQuest
{
    public const int Wanted = 3;
    private const int MostADay = 5;

    public MonsterEntry? prey { get; private set; }
    public int killed { get; private set; }
    public int turns { get; private set; } = MostADay;

    public bool isReady => prey != null && killed >= Wanted;

    public void take(MonsterEntry kind) => (prey, killed) = (kind, 0);

    public void drop() => prey = null;

    public void count() => killed = Math.Min(Wanted, killed + 1);

    public void finish()
    {
        prey = null;
        turns--;
    }
}
