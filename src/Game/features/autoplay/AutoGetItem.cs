namespace Vardeen.Features.AutoPlay;

/// <summary>What auto-play picks up.</summary>
public class AutoGetItem
{
    public sbyte valueColorItem;
    public sbyte isGetPotion;
    public sbyte isGetMoney;

    /// <summary>Highest name colour of what is sold by itself; -1 for nothing.</summary>
    public sbyte maxSellColor = -1;

    /// <summary>Switched off: the next step drops it.</summary>
    public bool isremove;

    public AutoGetItem(sbyte valuecolor, sbyte potion, sbyte money)
    {
        valueColorItem = valuecolor;
        isGetPotion = potion;
        isGetMoney = money;
    }
}
