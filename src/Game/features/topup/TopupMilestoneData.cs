namespace Vardeen.Features.TopUp;

/// <summary>What an account gets once it has topped up enough.</summary>
public sealed class TopupMilestoneData
{
    public long id, requiredTopup, gold, coin;
    public sbyte status;
    public int gems;
    public List<TopupRewardData> rewards = [];
}
