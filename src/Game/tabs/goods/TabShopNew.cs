namespace Vardeen.Tabs.Goods;

/// <summary>The bag, or what a shop sells, as a tab. Not drawn yet.</summary>
public class TabShopNew : MainTabNew
{
    public const sbyte NORMAL = 0;
    public const sbyte UPDATE_PET_EAT = 2, INVEN_FOOD_PET = 9;

    /// <summary>Pages of the bag beyond the first.</summary>
    public static int maxTab;

    // What shops pay: for a potion, for equipment by its level and colour up to a limit, and for an item of a quest.
    public static short priceSellPotion, priceSellItem, hesoLv, hesoColor, priceSellQuest, maxPriceItem;

    // What a clan icon and a message to everyone cost.
    public static short PriceIconClan;
    public static sbyte PriceChatWorld;

    /// <summary>The pet that the tab's food is for.</summary>
    public PetItem? petCur;

    public static new void initStatics()
    {
        maxTab = 0;
        priceSellPotion = priceSellItem = hesoLv = hesoColor = priceSellQuest = maxPriceItem = PriceIconClan = 0;
        PriceChatWorld = 0;
    }

    public TabShopNew(mVector<Item> vec, sbyte typeShop, string nametab, int idTab, sbyte isTypeShop)
    {
        typeTab = typeShop;
        nameTab = nametab;
    }
}
