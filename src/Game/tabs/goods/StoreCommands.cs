/*
 * Turns each button into a request to the server and then drops the tab's selection; no list is
 * changed here. The chest and pet commands end in one of two private senders, which differ in the
 * service call they use. The commands for several items first go through the tab's count question,
 * whose answer supplies both item and count.
 */
namespace Vardeen.Tabs.Goods;

/// <summary>Moving things between the bag and the chest, or the keeper of pets.</summary>
internal static class StoreCommands
{
    private const int Out = 0, In = 1;

    public static readonly GoodsCommand takeOut = new(static () => T.layra, static (tab, item) => move(tab, item, Out, 1));
    public static readonly GoodsCommand putIn = new(static () => T.catvao, static (tab, item) => move(tab, item, In, 1));

    /// <summary>
    /// The answer brings its own item, found, and that one is moved rather than the item the
    /// question began with.
    /// </summary>
    public static readonly GoodsCommand takeSome = new(static () => T.layra, static (tab, item) =>
        tab.askCount(T.nhapsoluongcanlay, T.layra, T.chest, item, (found, count) => move(tab, found, Out, count)));

    public static readonly GoodsCommand putSome = new(static () => T.catvao, static (tab, item) =>
        tab.askCount(T.nhapsoluongcancat, T.catvao, T.tabhanhtrang, item, (found, count) => move(tab, found, In, count)));

    public static readonly GoodsCommand leavePet = new(static () => T.aptrung, static (tab, item) => movePet(tab, item, In));
    public static readonly GoodsCommand fetchPet = new(static () => T.use, static (tab, item) => movePet(tab, item, Out));

    public static readonly GoodsCommand feedPet = new(static () => T.choan, static (_, item) =>
    {
        // Anything but a PetItem is passed over without a message.
        if (item is PetItem pet)
        {
            GameCanvas.start_Pet_Info(pet, MsgDialog.INVEN);
            PetPanel.openFood();
        }
    });

    private static void move(TabShopNew tab, Item item, int way, int count)
    {
        GlobalService.gI().Update_Char_Chest(way, item.Id, item.ItemCatagory, count);
        // Clearing the selection also empties the popup and its buttons.
        tab.select(-1);
    }

    private static void movePet(TabShopNew tab, Item item, int way)
    {
        GlobalService.gI().Update_Pet_Container(way, item.Id, item.ItemCatagory, 1);
        tab.select(-1);
    }
}
