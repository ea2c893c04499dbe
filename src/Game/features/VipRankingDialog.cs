/*
 * Holds the player's rank and the caller's list itself, so later changes to it show.
 */
namespace Vardeen.Features;

public partial class VipRankingDialog : MainDialog
{
    internal readonly int myRank;
    internal readonly List<VipRankEntryData> entries;

    public VipRankingDialog(int myRank, List<VipRankEntryData> entries)
    {
        this.myRank = myRank;
        this.entries = entries;
    }
}
