namespace Vardeen.Tabs.Goods;

/// <summary>Something that a player can do with an item of a grid.</summary>
internal sealed record GoodsCommand(Func<TabShopNew, string> caption, Action<TabShopNew, Item> perform)
{
    public GoodsCommand(Func<string> caption, Action<TabShopNew, Item> perform) : this(_ => caption(), perform)
    {
    }
}
