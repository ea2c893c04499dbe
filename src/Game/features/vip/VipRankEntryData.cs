namespace Vardeen.Features.Vip;

/// <summary>A row of the VIP ranking.</summary>
public sealed class VipRankEntryData
{
    public int rank;
    public string playerName = "";
    public sbyte clazz, vipLevel;
}
