namespace Vardeen.Tabs.Goods;

/// <summary>Getting rid of all plain equipment of one colour at once. What has been upgraded stays.</summary>
internal static class Clearance
{
    private const int Green = 1;

    private static readonly string[] colours = ["trắng", "xanh lá", "xanh dương", "tím", "cam", "đỏ"];

    public static readonly GoodsCommand sellMore = new(static () => T.sellmore, static (tab, _) =>
    {
        var rows = new mVector<iCommand>("TabShopNew sell more");
        rows.addElement(new iCommand(T.banhettrang, () => askToSell(tab, 0)));
        rows.addElement(new iCommand(T.banhetxanh, () => askToSell(tab, Green)));
        GoodsQuestions.showMenu(rows, T.sell);
    });

    public static void showMenu(TabShopNew tab)
    {
        var rows = new mVector<iCommand>("TabShopNew clean up");
        for (var i = 0; i < colours.Length; i++)
        {
            var colour = i;
            rows.addElement(new iCommand("Xóa đồ " + colours[colour], () => askToDiscard(tab, colour)));
        }

        GoodsQuestions.showMenu(rows, TabShopNew.CleanUp);
    }

    private static void askToSell(TabShopNew tab, int colour)
    {
        var isGreen = colour == Green;
        ask(tab, colour, isGreen ? T.khongconxanh : T.khongcontrang, count => $"{T.hoisell}{count}{(isGreen ? T.doxanh : T.dotrang)}", T.sell, isSold: true);
    }

    private static void askToDiscard(TabShopNew tab, int colour) =>
        ask(tab, colour, "Không còn đồ " + colours[colour], count => $"Bạn muốn vứt bỏ {count} món đồ {colours[colour]}?", T.vucbo, isSold: false);

    private static void ask(TabShopNew tab, int colour, string nothing, Func<int, string> question, string caption, bool isSold)
    {
        var pieces = new List<Item>();
        foreach (var item in Item.VecInvetoryPlayer)
        {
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
            pieces.RemoveAll(piece => tab.find(piece) == null);
            pieces.ForEach(piece => BagCommands.remove(piece, isSold));
            tab.select(-1);
        }));
    }
}
