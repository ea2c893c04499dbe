namespace Vardeen.Features.TopUp;

/// <summary>Rewards for topping up. Not drawn yet: it closes with its first step.</summary>
public sealed class TopupMilestoneDialog(long totalTopup, List<TopupMilestoneData> milestones) : MainDialog
{
    internal readonly long totalTopup = totalTopup;
    internal readonly List<TopupMilestoneData> milestones = milestones;

    public void ApplyClaimResult(long milestoneId, bool isGranted, string message)
    {
    }
}
