namespace Vardeen.Tabs.Goods;

/// <summary>What a shop pays, as the player is told beforehand. The server has the last word.</summary>
internal static class SalePrice
{
    private const int WhitePrice = 1, BluePrice = 3;

    public static long of(Item item) => item switch
    {
        { ItemCatagory: MainObject.CAT_QUEST_ITEM } => (long)item.numPotion * TabShopNew.priceSellQuest,
        { ItemCatagory: not MainObject.CAT_ITEM } => TabShopNew.priceSellPotion,
        { colorNameItem: MainTabNew.COLOR_WHITE } => WhitePrice,
        { colorNameItem: MainTabNew.COLOR_BLUE } => BluePrice,
        _ => Math.Min(ofLevel(item) * (item.colorNameItem * TabShopNew.hesoColor + 100) / 100, TabShopNew.maxPriceItem),
    };

    private static long ofLevel(Item item) =>
        TabShopNew.priceSellItem * (1L + (TabShopNew.hesoLv == 0 ? 0 : item.LvItem / TabShopNew.hesoLv));
}
