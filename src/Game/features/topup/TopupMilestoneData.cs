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

    /// <summary>What the server was asked for it last.</summary>
    internal Order? claim;

    /// <summary>The status as the player sees it: a claim is under way until it is answered.</summary>
    internal sbyte shownStatus => status == Claimable && claim?.isOpen == true ? Claiming : status;
}
