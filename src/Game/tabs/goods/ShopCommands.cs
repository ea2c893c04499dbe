/*
 * Turns the choices in a shop's menu into requests to the server. Buying ends in send(), directly
 * or after a question, and selling goes through BagCommands.remove(). Questions are asked through
 * GoodsQuestions, which looks the item up again when the player answers, so the callbacks must use
 * the item they are handed and not the one first clicked.
 */
namespace Vardeen.Tabs.Goods;

/// <summary>Buying from a shop, and selling to it.</summary>
internal static class ShopCommands
{
    private const int NextIcons = 8;

    public static readonly GoodsCommand buy = new(captionOf, static (tab, item) => askToBuy(tab, item));
    /// <summary>
    /// Takes the same path as buy and buySome; only the caption differs, and askToBuy() decides by
    /// the item what is asked.
    /// </summary>
    public static readonly GoodsCommand wearHair = new(static () => T.use, static (tab, item) => askToBuy(tab, item));
    public static readonly GoodsCommand buySome = new(static () => T.muaNhieu, static (tab, item) => askToBuy(tab, item));
    /// <summary>
    /// Sends at once without a question, unlike 10 and 30, which show the total first.
    /// </summary>
    public static readonly GoodsCommand buy1 = new(static () => T.buy + " 1", static (tab, item) => send(tab, item, 1));
    public static readonly GoodsCommand buy10 = several(10), buy30 = several(30);
    public static readonly GoodsCommand createWing = new(static () => T.taoCanh, static (tab, item) => send(tab, item, 1));

    public static readonly GoodsCommand sell = new(static () => T.sell, static (tab, item) =>
        tab.ask($"{T.hoisell}{item.itemName}? {T.voigia}{SalePrice.of(item)} {T.coin}.", T.sell, item, found =>
        {
            // Afterwards the selection is dropped with -1, since its index may then belong to
            // another item.
            BagCommands.remove(found, isSold: true);
            tab.select(-1);
        }));

    public static readonly GoodsCommand nextIcons = new(static () => T.next, static (_, _) =>
    {
        GlobalService.gI().NextClan(NextIcons);
        GameCanvas.start_Wait_Dialog(T.pleaseWait, MsgDialog.wayOut(T.close));
    });

    /// <summary>
    /// A name that the tab brings wins over the defaults. It may be empty but not null.
    /// </summary>
    private static string captionOf(TabShopNew tab) => tab.nameCmdBuy.Length > 0 ? tab.nameCmdBuy : tab.isTypeShop == TabShopNew.SHOP_BANG ? T.select : T.buy;

    private static GoodsCommand several(int count) => new(() => $"{T.buy} {count}", (tab, item) =>
        tab.choose($"{T.hoiBuy}{count} {item.itemName}. {T.voigia}{item.priceItem * count}{item.getPriceType()}?", item, found => send(tab, found, count)));

    private static void askToBuy(TabShopNew tab, Item item)
    {
        var price = $"{T.voigia}{item.priceItem}{item.getPriceType()}?";
        // The order matters: an event's own text replaces any other question. Null is left for
        // potions and materials, which are asked for a count below, and for categories that can't
        // be bought here, for which nothing happens.
        var question = item switch
        {
            { diaHoiEvent.Length: > 0 } => item.diaHoiEvent,
            { ItemCatagory: MainObject.CAT_ITEM } => $"{T.hoiBuy}1 {item.itemName}. {price}",
            { ItemCatagory: MainObject.CAT_ICON_CLAN } => T.hoichoniconclan,
            { ItemCatagory: MainObject.CAT_ITEM_TOC, priceItem: <= 0 } => T.dungitem,
            { ItemCatagory: MainObject.CAT_ITEM_TOC } => $"{T.hoiBuy}{item.itemName}. {price}",
            _ => null,
        };
        // Hair without a price that is already worn has nothing to send, so this comes before the
        // question.
        if (item is { ItemCatagory: MainObject.CAT_ITEM_TOC, priceItem: <= 0 } && item.imageId == GameScreen.player.figure.hair)
        {
            GameCanvas.start_Ok_Dialog(T.dangdungtocnay);
        }
        else if (question != null)
        {
            tab.ask(question, question == T.dungitem ? T.use : captionOf(tab), item, found => send(tab, found, 1));
        }
        else if (item.ItemCatagory is MainObject.CAT_POTION or MainObject.CAT_MATERIAL)
        {
            // The typed count is limited to the range of a short: 50000 becomes 32767, and 0 or
            // less sends nothing.
            tab.askCount(T.nhapsoluongcanmua, T.buy, T.buySell, item, (found, count) => send(tab, found, count), isPriced: true);
        }
    }

    private static void send(TabShopNew tab, Item item, int count) => GlobalService.gI().buy_item(tab.IDTab, item.Id, count);
}
