namespace Vardeen.Items;

/// <summary>An item for sale in a player's stall.</summary>
public sealed class item_sell
{
    public int price;
    public short id;
    public short soluuong;
    public sbyte cat;
}
