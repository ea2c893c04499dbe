namespace Vardeen.PracticeServer.Rewards;

/// <summary>What a character has had already, and what still waits for it.</summary>
public sealed class RewardLog
{
    public long toppedUp { get; set; }
    public HashSet<Milestone> claimed { get; } = [];
    public HashSet<GiftCode> used { get; } = [];
    public List<Mail> mails { get; } = [];
}
