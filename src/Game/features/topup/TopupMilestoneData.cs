namespace Vardeen.Features.TopUp;

/// <summary>What an account gets once it has topped up enough.</summary>
public sealed class TopupMilestoneData
{
    /// <summary>States; with any other the sum is still too small.</summary>
    public const sbyte Claimable = 1, Claimed = 2, Claiming = 3;

    public long id, requiredTopup, gold, coin;
    public sbyte status;
    public int gems;
    public List<TopupRewardData> rewards = [];
}
