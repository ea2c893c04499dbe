/*
 * Runs the player's stall: items are offered with a price, the stall is opened with a slogan,
 * advertised and closed, and other players' goods are bought. An offer passes from askPrice()
 * through checkPrice() and a confirmation to offer(). Two lists in Item hold the result side by
 * side, VecItem_Sell_in_store with what is sent and VecItemSell with what is shown. The same index
 * means the same offer in both, so they must be filled and emptied together.
 */
using System.Globalization;

namespace Vardeen.Tabs.Goods;

/// <summary>The player's own stall, from the first price to the last customer, and buying from another's.</summary>
internal static class StallCommands
{
    private const int Open = 0, Buy = 2, Close = 4;
    /// <summary>
    /// The limit for pieces lies below 32767, so the count fits the short that offer() casts it to.
    /// </summary>
    private const int HighestPrice = 10_000, MostPieces = 32_000;
    private const string BadPrice = "Giá bán phải từ 1 đến 10.000 Ngọc.";

    public static readonly GoodsCommand offerOne = new(static () => T.daugia, static (tab, item) => askPrice(tab, item, T.nhapgiaban));
    public static readonly GoodsCommand offerSome = new(static () => T.daugia, static (tab, item) => askPrice(tab, item, T.nhapgiaban, T.soluong));

    public static readonly GoodsCommand open = new(static () => T.hoanthanh, static (_, _) =>
    {
        var dialog = new InputDialog();
        dialog.setinfo(T.nhapSlogan, new iCommand(T.hoanthanh, () =>
        {
            GameCanvas.end_Dialog();
            // Sends all offers at once with the slogan, which is read when the button is pressed
            // and not when the dialog is made.
            GlobalService.gI().do_Buy_Sell_Item(Open, Item.VecItem_Sell_in_store, dialog.tfInput.text, 0, 0, 0);
        }), false, T.gianHang);
        GoodsQuestions.show(dialog);
    });

    /// <summary>
    /// Empties the lists here and tells the server nothing, whereas close sends a request and
    /// leaves the lists alone.
    /// </summary>
    public static readonly GoodsCommand clear = new(static () => T.cancel, static (_, _) => emptyStall());
    public static readonly GoodsCommand close = new(static () => T.NghiBan, static (_, _) => GlobalService.gI().do_Buy_Sell_Item(Close, null, null, 0, 0, 0));
    public static readonly GoodsCommand advertise = new(static () => T.nameOf(T.text2kenhthegioi), static (_, _) => WorldCall.begin());

    /// <summary>
    /// Number and category together name the item, next to the seller's id, as one number may occur
    /// in several categories.
    /// </summary>
    public static readonly GoodsCommand buy = new(static () => T.buy, static (tab, item) =>
        tab.ask($"{T.hoiBuy}{item.itemName}{priceOf(item)}?", T.buy, item, static found =>
            GlobalService.gI().do_Buy_Sell_Item(Buy, null, null, TabShopNew.idSeller, found.Id, found.ItemCatagory)));

    public static void emptyStall()
    {
        Item.VecItem_Sell_in_store.removeAllElements();
        Item.VecItemSell.removeAllElements();
    }

    /// <summary>What has left the bag before the stall opens isn't offered any more.</summary>
    public static void dropGone()
    {
        // Runs backwards, so a removal doesn't shift the offers still to be checked. While the
        // player is selling, the loop ends before its first step and the offers stay.
        for (var i = Item.VecItem_Sell_in_store.size() - 1; i >= 0 && !GameScreen.player.isSelling(); i--)
        {
            if (Item.VecItemSell.elementAt(i) is { } offered && Item.findAgain(offered, Item.VecInvetoryPlayer) == null)
            {
                Item.VecItem_Sell_in_store.removeElementAt(i);
                Item.VecItemSell.removeElementAt(i);
            }
        }
    }

    /// <summary>What the player has put into the stall for an item of the bag; null when it isn't there.</summary>
    public static item_sell? offerOf(Item item)
    {
        foreach (var offer in Item.VecItem_Sell_in_store)
        {
            if (offer.id == item.Id && offer.cat == item.ItemCatagory)
            {
                return offer;
            }
        }

        return null;
    }

    /// <summary>Equipment tells its price among its attributes, if at all.</summary>
    private static string priceOf(Item item)
    {
        // The item's own price goes first, then the attribute with the id SalePrice. If neither
        // gives more than 0, the question names no price.
        var price = item.priceItem > 0 ? item.priceItem : Array.Find(item.mInfo, static info => info.id == Item.SalePrice)?.value ?? 0;
        return price > 0 ? $". {priceOf(price)}" : "";
    }

    public static string priceOf(long gems) => $"{T.voigia}{MainItem.getDotNumber(gems)} {T.gem}";

    /// <summary>
    /// The first field is the price, the second, if there is one, the count. checkPrice() has room
    /// for two, so no more may be passed.
    /// </summary>
    private static void askPrice(TabShopNew tab, Item item, params string[] fields)
    {
        var dialog = new InputDialog();
        dialog.setinfo(fields, new iCommand(T.daugia, () => checkPrice(tab, item, dialog.getarrayText())), -1, -1, T.daugia);
        GoodsQuestions.show(dialog);
    }

    private static void checkPrice(TabShopNew tab, Item item, string[] typed)
    {
        // Both start at 1, so equipment, for which only a price is typed, keeps a count of 1.
        var numbers = new int[] { 1, 1 };
        for (var i = 0; i < typed.Length; i++)
        {
            // A sign is allowed but no point or separator, so "2.5" and "1,000" are refused as
            // wrong input.
            if (!double.TryParse(typed[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            {
                GameCanvas.start_Ok_Dialog(T.nhapsai);
                return;
            }

            // Limits the number before the cast: -5 becomes 0 and is turned down by the range test
            // below.
            numbers[i] = (int)Math.Clamp(number, 0, int.MaxValue);
        }

        var (price, count) = (numbers[0], numbers[1]);
        if (price is < 1 or > HighestPrice || count is < 1 or > MostPieces)
        {
            GameCanvas.start_Ok_Dialog(BadPrice);
            return;
        }

        var pieces = count > 1 ? $"{count} " : "";
        tab.choose($"{T.hoidaugia}{pieces}{item.itemName}. {priceOf(price)}?", item, found => offer(found, price, count));
    }

    private static void offer(Item item, int price, int count)
    {
        // Tested again on confirmation, so that an item gets no second offer even if one was made
        // after its menu was opened.
        if (offerOf(item) != null)
        {
            return;
        }

        var shown = item;
        // A stack is shown as a clone carrying the offered count, so the bag's own count isn't
        // overwritten. Equipment is shown as the very object from the bag.
        if (item is MainItem { ItemCatagory: not MainObject.CAT_ITEM } stack)
        {
            shown = item.ItemCatagory == MainObject.CAT_POTION ? stack.clonePotion() : stack.cloneNguyenLieu();
            shown.numPotion = count;
        }

        // Added to both lists in one go, which keeps their indexes in step for dropGone().
        Item.VecItem_Sell_in_store.addElement(new item_sell { id = (short)item.Id, price = price, soluuong = (short)count, cat = (sbyte)item.ItemCatagory });
        Item.VecItemSell.addElement(shown);
    }
}
