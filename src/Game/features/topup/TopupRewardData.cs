namespace Vardeen.Features.TopUp;

/// <summary>An item among the rewards of a milestone.</summary>
public sealed class TopupRewardData
{
    public sbyte type, tier, color;
    public short id, icon;
    public int quantity;
    public string name = "";

    public MainItem ToMainItem() => new(name, icon, quantity, type, tier, color);
}
