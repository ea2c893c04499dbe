/*
 * Sells or discards all equipment of one colour and tier 0 from the bag in one go. Both menus lead
 * to ask, which gathers the matching pieces, states their number and acts only after the player
 * agrees. The list is fixed when the question appears: pieces gained later are not touched, and
 * those gone by then are dropped. Each remaining piece is removed by its own request through
 * BagCommands.remove.
 */
namespace Vardeen.Tabs.Goods;

/// <summary>Getting rid of all plain equipment of one colour at once. What has been upgraded stays.</summary>
internal static class Clearance
{
    private const int LastDiscarded = MainTabNew.COLOR_GREEN;

    public static readonly GoodsCommand sellMore = new(static () => T.sellmore, static (tab, _) =>
    {
        var rows = new mVector<iCommand>("TabShopNew sell more");
        rows.addElement(new iCommand(T.banhettrang, () => askToSell(tab, MainTabNew.COLOR_WHITE)));
        rows.addElement(new iCommand(T.banhetxanh, () => askToSell(tab, MainTabNew.COLOR_BLUE)));
        GoodsQuestions.showMenu(rows, T.sell);
    });

    public static void showMenu(TabShopNew tab)
    {
        var rows = new mVector<iCommand>("TabShopNew clean up");
        // Offers each colour from 0 up to and including LastDiscarded; higher ones get no row.
        for (var i = 0; i <= LastDiscarded; i++)
        {
            // A copy for each row, since the commands run after the loop has moved its variable
            // on.
            var colour = i;
            rows.addElement(new iCommand("Xóa đồ " + ItemColour.of(colour).name, () => askToDiscard(tab, colour)));
        }

        GoodsQuestions.showMenu(rows, TabShopNew.CleanUp);
    }

    private static void askToSell(TabShopNew tab, int colour)
    {
        var isBlue = colour == MainTabNew.COLOR_BLUE;
        ask(tab, colour, isBlue ? T.khongconxanh : T.khongcontrang, count => $"{T.hoisell}{count}{(isBlue ? T.doxanh : T.dotrang)}", T.sell, isSold: true);
    }

    private static void askToDiscard(TabShopNew tab, int colour)
    {
        var name = ItemColour.of(colour).name;
        ask(tab, colour, "Không còn đồ " + name, count => $"Bạn muốn vứt bỏ {count} món đồ {name}?", T.vucbo, isSold: false);
    }

    private static void ask(TabShopNew tab, int colour, string nothing, Func<int, string> question, string caption, bool isSold)
    {
        var pieces = new List<Item>();
        foreach (var item in Item.VecInvetoryPlayer)
        {
            // The tier test is what spares upgraded pieces; the category test keeps out potions
            // and materials of the same colour.
            if (item.ItemCatagory == MainObject.CAT_ITEM && item.colorNameItem == colour && item.tier == 0)
            {
                pieces.Add(item);
            }
        }

        if (pieces.Count == 0)
        {
            GameCanvas.start_Ok_Dialog(nothing);
            return;
        }

        GameCanvas.start_Left_Dialog(question(pieces.Count), new iCommand(caption, () =>
        {
            GameCanvas.end_Dialog();
            // Must come before the removal: if 12 pieces were counted and one has been put on
            // since, only the 11 still found are sent.
            pieces.RemoveAll(piece => tab.find(piece) == null);
            pieces.ForEach(piece => BagCommands.remove(piece, isSold));
            // The selected piece may be among those removed, so the selection is dropped.
            tab.select(-1);
        }));
    }
}
