namespace Vardeen.PracticeServer.Rewards;

/// <summary>What is given once an account has topped up enough. Some milestones are a VIP level too.</summary>
public sealed record Milestone(long required, Gift gift, sbyte vip = -1);

public sealed record GiftCode(string code, string title, string description, Gift gift, short level = 1);

public sealed record Mail(string title, string sender, string content, Gift gift);

/// <summary>What the places from one to another win.</summary>
public sealed record Prize(short from, short to, Gift gift);

public sealed record RewardTables(Milestone[] milestones, GiftCode[] codes, Mail[] mails, Prize[] prizes)
{
    public sbyte vipOf(long total) => milestones.Where(milestone => milestone.required <= total).Max(milestone => milestone.vip);
}
