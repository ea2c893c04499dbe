/*
 * Holds the top-up total and the caller's own milestone list, not a copy, so later changes to that
 * list show here too.
 */
namespace Vardeen.Features;

public partial class TopupMilestoneDialog : MainDialog
{
    internal readonly long totalTopup;
    internal readonly List<TopupMilestoneData> milestones;

    public TopupMilestoneDialog(long totalTopup, List<TopupMilestoneData> milestones)
    {
        this.totalTopup = totalTopup;
        this.milestones = milestones;
    }

    public void ApplyClaimResult(long milestoneId, bool isGranted, string message)
    {
    }
}
