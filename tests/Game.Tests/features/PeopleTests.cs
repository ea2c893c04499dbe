/*
 * Server messages are fed in through receive and keys pressed through key, and the tests then
 * check the list, the clan card, the trade and the menus that come of it. person, rank and
 * showClan lay out the fields of a message in order, and ranks turns the rows of the list back
 * into one string. The list, the player and the current screen are reached through statics, so the
 * constructor puts in a fresh player before each test. Later steps of a test build on the state
 * its earlier messages left, so their order matters.
 */
namespace Vardeen.Game.Tests.Features;

/// <summary>Lists of people and clans, the cards behind their rows, and a trade's locks.</summary>
public sealed class PeopleTests : HandlerTests
{
    /// <summary>
    /// Declared as sbyte because they are boxed into the object arrays given to receive, where a
    /// value keeps its type: Top goes in as an sbyte, a bare 0 as an int.
    /// </summary>
    private const sbyte Friends = List_Server.FRIEND, Top = List_Server.LIST_TOP, Own = List_Server.LIST_MEM_CLAN, Others = List_Server.LIST_MEM_OTHER_CLAN;
    private const sbyte Leader = 127, Captain = 125, Knight = 124, Newcomer = 122;

    public PeopleTests()
    {
        // The name is in small letters while the rows spell it "Thạch Sanh", so the menu test also
        // shows that the own row is recognised whatever the case.
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "thạch sanh", 100, 100);
        GameScreen.addPlayer(GameScreen.player);
        machine.clock.utcMillis += 1000;
    }

    private static List_Server list => List_Server.gI();

    [Fact]
    public void ARankingGoesOnCountingFromPageToPage()
    {
        // With a last rank of 57 the final name stands apart: A and B count from 0, a row "..."
        // with rank -1 marks the gap, and C gets 57.
        rank(0, 57, "A", "B", "C");
        Assert.Equal("A0 B1 ...-1 C57", ranks());
        // Page 1 goes on from B1, so D gets 2; neither the gap row nor C's 57 counts towards it.
        rank(1, 0, "D", "E");
        Assert.Equal("D2 E3", ranks());

        // Nothing came, but the player waits no longer.
        GameCanvas.start_Wait_Dialog(T.pleaseWait, null);
        rank(2, 0);
        // An empty page leaves the rows of the page before it standing instead of clearing the
        // list.
        Assert.Equal(("D2 E3", null), (ranks(), GameCanvas.currentDialog));
    }

    /// <summary>
    /// The digit after vetruoc or toitruoc is the page named in the caption: page 3 offers 3 and 5,
    /// its neighbours when counting from 1. A negative page is the last one, so -3 leads back to 3
    /// and not forward, while 99 offers no paging at all.
    /// </summary>
    [Theory]
    [InlineData(Top, 0, 0, "Tấm", 1, "info toitruoc2")]
    [InlineData(Top, 3, 0, "Tấm", 0, "vetruoc3 toitruoc5")]
    [InlineData(Top, -3, 0, "Thạch Sanh", 1, "vetruoc3")]
    [InlineData(Friends, 99, 0, "Tấm", 0, "trochuyen del update")]
    [InlineData(Own, 99, Leader, "Thạch Sanh", 1, "")]
    [InlineData(Own, 99, Leader, "Tấm", 1, "phonghacap moiroiclan donggopclan info trochuyen")]
    [InlineData(Own, 99, Captain, "Tấm", 0, "phonghacap donggopclan")]
    [InlineData(Own, 99, Knight, "Tấm", 0, "donggopclan")]
    [InlineData(Own, 99, 0, "Tấm", 0, "")]
    [InlineData(Others, 99, Leader, "Tấm", 0, "")]
    public void ARowOffersWhatCanBeDoneWithIt(sbyte kind, sbyte page, sbyte ownRank, string name, sbyte presence, string expected)
    {
        GameScreen.player.myClan = ownRank == 0 ? null : new MainClan(1, 1, "sen", ownRank);
        receive(Cmd_Message.LIST_SERVER, [kind, "Danh sách", page, 0, (sbyte)1, .. person(name, presence)]);
        // Rows left from an earlier menu would be taken for offers of this one, above all in the
        // cases that expect none.
        GameCanvas.menu2.menuItems.removeAllElements();
        key(Key.Return);
        (string text, string key)[] captions =
        [
            (T.info, "info"), (T.trochuyen, "trochuyen"), (T.del, "del"), (T.update, "update"), (T.phonghacap, "phonghacap"), (T.moiroiclan, "moiroiclan"),
            (T.donggopclan, "donggopclan"), (T.vetruoc, "vetruoc"), (T.toitruoc, "toitruoc"),
        ];
        var offered = new List<string>();
        foreach (var row in GameCanvas.menu2.menuItems)
        {
            // A caption can end in a page number, so it is matched by its start. If none fits,
            // Find gives a pair of nulls and Replace throws, so an unknown row fails the test.
            var (text, label) = Array.Find(captions, caption => row.caption!.StartsWith(caption.text, StringComparison.Ordinal));
            offered.Add(row.caption!.Replace(text, label));
        }

        Assert.Equal((expected, expected.Length > 0), (string.Join(' ', offered), GameCanvas.menu2.isShowMenu));
    }

    [Fact]
    public void ScreensThatLeadToEachOtherStillLeadBack()
    {
        var before = GameCanvas.currentScreen;
        rank(0, 0, "A");
        showClan(view: 1, "hoa");
        Assert.Equal(GameCanvas.clan, GameCanvas.currentScreen);
        // The list opens a second time, now from the clan card. If it took the card for its last
        // screen, list and card would lead to each other and Escape would never reach the screen
        // before them; so lastScreen must stay as it was.
        receive(Cmd_Message.LIST_SERVER, [Others, "Hoa", (sbyte)99, 0, (sbyte)1, .. person("Tấm", 1)]);
        Assert.Equal((list, before), (GameCanvas.currentScreen, list.lastScreen));
        key(Key.Escape);
        Assert.Equal(before, GameCanvas.currentScreen);
    }

    [Fact]
    public void TheOwnClanChangesUnderItsCard()
    {
        GameScreen.player.myClan = new MainClan(5, 1, "sen", Leader);
        var clan = GameScreen.player.myClan;
        showClan(view: 0, "sen");
        // The third field picks what changes: 0 brings the whole card, as in showClan, 1 the coin
        // and gold, 3 the slogan. The clan object is updated in place, and the player's rank in it
        // survives.
        receive(Cmd_Message.CLAN, (sbyte)15, (sbyte)0, (sbyte)1, 900L, 7);
        receive(Cmd_Message.CLAN, (sbyte)15, (sbyte)0, (sbyte)3, "Mới!");
        Assert.Equal((clan, 900L, 7, "Mới!", Leader), (GameScreen.player.myClan, clan.coin, clan.gold, clan.slogan, clan.chucvu));

        receive(Cmd_Message.LIST_SERVER, [Own, "Sen", (sbyte)99, 0, (sbyte)1, .. person("Tấm", 1, Newcomer)]);
        // The row "Tấm" is found by the name "tấm" in spite of the capital, and its rank goes from
        // Newcomer to Knight.
        receive(Cmd_Message.CLAN, (sbyte)19, (short)32000, "tấm", 5, "Hội Sen", "sen", (short)1, Knight);
        Assert.Equal(Knight, list.vecListServer.elementAt(0)!.myClan!.chucvu);
        // With -1 in place of a clan number no clan fields follow. The name is the player's, so
        // his own clan gets marked as removed.
        receive(Cmd_Message.CLAN, (sbyte)19, (short)1, "thạch sanh", -1);
        Assert.True(clan.isRemove);
    }

    [Fact]
    public void AMemberLeavesTheClanFromItsCard()
    {
        var before = GameCanvas.currentScreen;
        GameScreen.player.myClan = new MainClan(5, 1, "sen", Knight);
        showClan(view: 0, "sen");
        machine.clock.utcMillis += 1000;
        key(Key.Return);
        var rows = GameCanvas.menu2.menuItems;
        Assert.Equal(T.roiclan, rows.elementAt(rows.size() - 1)!.caption);
        rows.elementAt(rows.size() - 1)!.perform();
        // Performing the row does not leave the clan yet: the card stays until the second Return
        // confirms.
        Assert.Equal(GameCanvas.clan, GameCanvas.currentScreen);
        machine.clock.utcMillis += 1000;
        key(Key.Return);
        Assert.Equal((before, null), (GameCanvas.currentScreen, GameCanvas.currentDialog));

        // Whoever was sent away meanwhile is told, and the card goes.
        showClan(view: 0, "sen");
        // Sets by hand the mark that a message 19 with -1 leaves. Return must then close the card
        // but keep a dialog open.
        GameScreen.player.myClan.isRemove = true;
        machine.clock.utcMillis += 1000;
        key(Key.Return);
        Assert.Equal((before, false), (GameCanvas.currentScreen, GameCanvas.currentDialog == null));
    }

    [Fact]
    public void ThePartnersLockNeverOpensTheOwn()
    {
        receive(Cmd_Message.BUY_SELL, (sbyte)1, "Tấm");
        var trade = GameCanvas.buy_sell!;
        trade.left!.perform();
        machine.clock.utcMillis += 1000;
        GameCanvas.menu2.menuItems.elementAt(0)!.perform();
        receive(Cmd_Message.BUY_SELL, (sbyte)4, (sbyte)0);
        // After the first answer the own lock still stands at 2 and the left button is gone; the
        // second answer brings the button back, now with the trade's caption.
        Assert.Equal((2, null), (trade.typeLock, trade.left));
        receive(Cmd_Message.BUY_SELL, (sbyte)4, (sbyte)2);
        Assert.Equal(T.buySell, trade.left!.caption);

        // Another screen has come over it.
        GameCanvas.mevent.open(null);
        // Ending the trade clears buy_sell but must not pull away the screen lying over it.
        receive(Cmd_Message.BUY_SELL, (sbyte)6);
        Assert.Equal((GameCanvas.mevent, null), (GameCanvas.currentScreen, GameCanvas.buy_sell));
        GameCanvas.end_Dialog();
        machine.clock.utcMillis += 1000;
        key(Key.Escape);
        // That screen was opened over the trade, which no longer exists, so Escape has to go to
        // the screen before the trade.
        Assert.Equal(trade.lastScreen, GameCanvas.currentScreen);
    }

    /// <summary>
    /// A rank of 0 means no clan and ends the record with -1. Otherwise a clan number, tag and rank
    /// follow, so the record is two fields longer.
    /// </summary>
    private static object[] person(string name, sbyte presence, sbyte rank = 0) => rank == 0
        ? [name, new sbyte[] { 1, 8, 2, 0, 12, 0, presence }, "Một dòng", (short)-1]
        : [name, new sbyte[] { 1, 8, 2, 0, 12, 0, presence }, "", (short)1, "sen", rank];

    private static void rank(sbyte page, int last, params string[] names) =>
        receive(Cmd_Message.LIST_SERVER, [Top, "Cao thủ", page, last, (sbyte)names.Length, .. names.SelectMany(name => person(name, 1))]);

    /// <summary>
    /// view is 0 where the tests show the player's own clan and 1 for a foreign one.
    /// </summary>
    private static void showClan(sbyte view, string tag) => receive(
        Cmd_Message.CLAN, (sbyte)15, view, (sbyte)0, 5, (short)1, tag, "Hội", (short)3, (short)1234, (short)1, (short)2, (short)9, "tấm", "Khẩu hiệu", "", 50L, 3,
        (sbyte)0);

    private static string ranks()
    {
        var rows = new List<string>();
        foreach (var who in list.vecListServer)
        {
            rows.Add(who.name + who.hang);
        }

        return string.Join(' ', rows);
    }
}
