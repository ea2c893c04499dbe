using System.Globalization;

namespace Vardeen.Tabs.Goods;

/// <summary>
/// Questions about an item. The answer is for that item alone: when it has gone meanwhile, nothing happens to what lies
/// in its place.
/// </summary>
internal static class GoodsQuestions
{
    public static void ask(this TabShopNew tab, string text, string caption, Item item, Action<Item> then) =>
        GameCanvas.start_Left_Dialog(text, answer(tab, caption, item, then));

    /// <summary>The same, with a button to refuse.</summary>
    public static void choose(this TabShopNew tab, string text, Item item, Action<Item> then)
    {
        var answers = new mVector<iCommand>("TabShopNew answers");
        answers.addElement(answer(tab, T.yes, item, then));
        answers.addElement(MsgDialog.wayOut(T.cancel));
        GameCanvas.start_Select_Dialog(text, answers);
    }

    /// <summary>Asks how many, and tells the price of so many when there is one.</summary>
    public static void askCount(this TabShopNew tab, string text, string caption, string title, Item item, Action<Item, int> then, bool isPriced = false)
    {
        var dialog = new InputDialog();
        var command = answer(tab, caption, item, found =>
        {
            if (countIn(dialog.tfInput.text) is > 0 and var count)
            {
                then(found, count);
            }
        });
        if (isPriced)
        {
            dialog.setinfoSmallNew(text, command, true, -1, item.priceItem, title, item.getPriceType().Trim());
        }
        else
        {
            dialog.setinfo(text, command, true, title);
        }

        show(dialog);
    }

    public static void show(InputDialog dialog) => GameCanvas.currentDialog = dialog;

    public static void showMenu(mVector<iCommand> rows, string title) => GameCanvas.menu2.startAt(rows, 2, title, false, null);

    /// <summary>A typed count, as much of it as a request can tell. What isn't a number is one.</summary>
    public static int countIn(string text) => double.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var count)
        ? (int)Math.Clamp(count, short.MinValue, short.MaxValue)
        : 1;

    private static iCommand answer(TabShopNew tab, string caption, Item item, Action<Item> then) => new(caption, () =>
    {
        GameCanvas.end_Dialog();
        if (tab.find(item) is { } found)
        {
            then(found);
        }
    });
}
