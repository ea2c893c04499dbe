namespace Vardeen.Features.Vip;

/// <summary>The ranking of those who topped up. Not drawn yet: it closes with its first step.</summary>
public sealed class VipRankingDialog(int myRank, List<VipRankEntryData> entries) : MainDialog
{
    internal readonly int myRank = myRank;
    internal readonly List<VipRankEntryData> entries = entries;
}
