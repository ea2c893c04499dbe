namespace Vardeen.Features;

/// <summary>What auto-play picks up.</summary>
public partial class AutoGetItem
{
    public sbyte valueColorItem;
    public sbyte isGetPotion;
    public sbyte isGetMoney;

    public AutoGetItem(sbyte valuecolor, sbyte potion, sbyte money)
    {
        valueColorItem = valuecolor;
        isGetPotion = potion;
        isGetMoney = money;
    }
}
