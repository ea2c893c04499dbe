namespace Vardeen.Features.AutoPlay;

/// <summary>What auto-play picks up.</summary>
public class AutoGetItem
{
    /// <summary>Which potions it picks up: all, those for health, those for mana, or none.</summary>
    public const sbyte POI_NHAT_HET = 0, POI_NHAT_MAU = 1, POI_NHAT_NANG_LUONG = 2, POI_KHONG_NHAT = 3;

    private const sbyte AnyColour = 0, NoColour = -1, On = 1;

    /// <summary>Lowest name colour of equipment that is picked up; -1 for none.</summary>
    public sbyte valueColorItem;
    public sbyte isGetPotion;

    /// <summary>1 picks up equipment.</summary>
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

    /// <summary>Auto-play picks something up. Equipment may be sold without that.</summary>
    internal bool isOn => takesEquipment || isGetPotion != POI_KHONG_NHAT || isGetMaterial == On;

    internal bool takesEquipment => isGetMoney == On && valueColorItem >= AnyColour;

    /// <summary>The colours on a narrow button.</summary>
    internal string filter => valueColorItem switch
    {
        AnyColour => "TẤT CẢ",
        < AnyColour => "TẮT",
        _ => $"ĐỒ {ItemColour.of(valueColorItem).sign}+",
    };

    /// <summary>What a player wants who has chosen these, by their places in the lists of colours, potions and equipment.</summary>
    internal static AutoGetItem chosen(int colour, int potions, int equipment) =>
        new(isOffered(colour) ? (sbyte)colour : NoColour, (sbyte)potions, equipment == 0 ? On : (sbyte)0);

    /// <summary>The same choices in words. The lists end with what picks up nothing.</summary>
    internal string[] describe()
    {
        var (colours, potions, equipment) = (T.mValueAutoItem[0], T.mValueAutoItem[1], T.mValueAutoItem[2]);
        return
        [
            valueColorItem < AnyColour ? colours[^1] : isOffered(valueColorItem) ? colours[valueColorItem] : filter,
            (uint)isGetPotion < (uint)potions.Length ? potions[isGetPotion] : potions[^1],
            isGetMoney == On ? equipment[0] : equipment[^1],
        ];
    }

    /// <summary>Switches equipment and potions on or off. Where no colour was wanted, every one is.</summary>
    internal void pickUp(bool isWanted)
    {
        isGetMoney = isWanted ? On : (sbyte)0;
        isGetPotion = isWanted ? POI_NHAT_HET : POI_KHONG_NHAT;
        valueColorItem = isWanted ? Math.Max(AnyColour, valueColorItem) : valueColorItem;
    }

    /// <summary>Takes back what was granted for a time: to sell, and the colours that nobody else is offered.</summary>
    internal void endExtras()
    {
        maxSellColor = -1;
        if (valueColorItem > AnyColour && !isOffered(valueColorItem))
        {
            valueColorItem = AnyColour;
        }
    }

    /// <summary>Whether the list of colours, which ends with none, has this one.</summary>
    private static bool isOffered(int colour) => colour < T.mValueAutoItem[0].Length - 1;
}
