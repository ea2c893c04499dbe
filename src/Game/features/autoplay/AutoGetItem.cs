namespace Vardeen.Features.AutoPlay;

/// <summary>What auto-play picks up.</summary>
public class AutoGetItem
{
    /// <summary>Which potions it picks up: all, those for health, those for mana, or none.</summary>
    public const sbyte POI_NHAT_HET = 0, POI_NHAT_MAU = 1, POI_NHAT_NANG_LUONG = 2, POI_KHONG_NHAT = 3;

    public sbyte valueColorItem;
    public sbyte isGetPotion;
    public sbyte isGetMoney;

    /// <summary>1 picks up materials and what quests ask for.</summary>
    public sbyte isGetMaterial = 1;

    /// <summary>Highest name colour of what is sold by itself; -1 for nothing.</summary>
    public sbyte maxSellColor = -1;

    /// <summary>The way to the wanted colour leads through others. Nothing is sold until the player closes the settings.</summary>
    public bool isSellColorOpen;

    /// <summary>Switched off: the next step drops it.</summary>
    public bool isremove;

    public AutoGetItem(sbyte valuecolor, sbyte potion, sbyte money)
    {
        valueColorItem = valuecolor;
        isGetPotion = potion;
        isGetMoney = money;
    }
}
