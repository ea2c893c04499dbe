namespace Vardeen.Tabs.Goods;

/// <summary>The window of a shop, a stall, the chest or an upgrade, over the game.</summary>
internal static class GoodsWindow
{
    public static void show(int selected, params MainTabNew[] tabs)
    {
        if (GameCanvas.currentScreen is Buy_Sell_Screen)
        {
            // A late answer mustn't cover a trade, which goes on until it is agreed to or called off.
            return;
        }

        var column = new mVector<MainTabNew>("GoodsWindow tabs");
        Array.ForEach(tabs, column.addElement);
        GameCanvas.shopNpc = new TabScreenNew { selectTab = selected };
        GameCanvas.shopNpc.addMoreTab(column);
        GameCanvas.shopNpc.Show(GameScreen.gI());
        if (tabs[selected] is TabRebuildItem forge)
        {
            // A new screen closes whatever is said; the smith speaks once it is there.
            forge.init();
        }
    }
}
