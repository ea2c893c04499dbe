namespace Vardeen.Features;

/// <summary>What auto-play picks up.</summary>
public partial class AutoGetItem
{
    public sbyte valueColorItem;
    public sbyte isGetPotion;
    public sbyte isGetMoney;

    /// <summary>Switched off: the next step drops it.</summary>
    public bool isremove;

    public AutoGetItem(sbyte valuecolor, sbyte potion, sbyte money)
    {
        valueColorItem = valuecolor;
        isGetPotion = potion;
        isGetMoney = money;
    }
}
