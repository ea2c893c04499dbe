/*
 * Pins down the wire form of the requests that GlobalService builds. A table pairs an expected
 * layout with the call that should produce it, and one test plays the table from top to bottom and
 * compares it with what SentRequests caught. Other tests look at the login, at texts that send
 * nothing and at the keys of a challenge. The helper wire brings a caught message into the table's
 * notation, while targets and stall build the lists that some calls take.
 */
namespace Vardeen.Game.Tests.Requests;

/// <summary>What every request looks like on the wire: the command's id, then the payload in hexadecimal.</summary>
[Collection("game")]
public sealed class RequestTests
{
    private readonly List<Message> sent;
    private readonly GlobalService service;

    /// <summary>
    /// Runs before each test. The screen parts, the player and the two indexes are static and would
    /// otherwise carry over from an earlier test, so they get known values here. The watcher is
    /// started after the machine is installed, and the list it fills is the one the tests compare.
    /// </summary>
    public RequestTests()
    {
        TestMachine.install();
        sent = SentRequests.watch().sent;
        service = GlobalService.gI();
        GameCanvas.msgchat = new MsgChat();
        GameScreen.player = new Player(0, 0, "unname", 0, 0);
        GameScreen.help = new MainHelp();
        GameCanvas.IndexRes = -1;
        GameCanvas.IndexCharPar = -1;
    }

    /// <summary>
    /// The first number is the command in decimal, and the rest is payload in hexadecimal, with
    /// spaces just for the reader. The digits tell the width: 01 is a byte, 0102 a short, 00010203
    /// an int. A text is a two-byte length and its UTF-8 bytes, so "ẫ" is 0003 E1BAAB. Negative
    /// numbers are in two's complement: -56 as a short is FFC8. Arguments such as 0x102 and 0x304
    /// have differing bytes, so that swapped fields or a wrong width show up. Calls whose first
    /// argument chooses the layout have a row for several choices: KhamNgoc writes four shorts for
    /// 0, one for 1, and nothing for 7.
    /// </summary>
    private static readonly (string layout, Action<GlobalService> request)[] requests =
    [
        // Account and start-up.
        ("-126 0001 61 0002 6262", s => s.Register("a", "bb")),
        ("13 01 00010203", s => s.select_char(1, 0x10203)),
        ("14 05 0003 E1BAAB 01 02 03", s => s.create_char(5, "ẫ", 1, 2, 3)),
        ("61", s => s.send_cmd_server(61)),
        ("-56", s => s.send_cmd_server(-56)),
        ("-57 FF", s => s.UpdateData()),
        ("55 00 03 0000", s => s.Save_RMS_Server(0, 3, null)),
        ("55 00 01 0002 FF00", s => s.Save_RMS_Server(0, 1, [-1, 0])),
        ("54", s => s.Request_Area()),
        ("51 07", s => s.Change_Area(7)),

        // Downloads, movement and combat.
        ("-51 270F", s => s.load_image(9999)),
        ("-52 6E 0102", s => s.load_image_data_part_char(110, 0x102)),
        ("-49 0102", s => s.load_image_data_auto_eff(0x102)),
        ("28 0102", s => s.getItemTem(0x102)),
        ("-106 0102", s => s.RequestMaterialTemplate(0x102)),
        ("7 FFFF", s => s.monster_info(-1)),
        ("5 0102", s => s.char_info(0x102)),
        ("-44 0102", s => s.new_npc_info(0x102)),
        ("4 0102 0304", s => s.player_move(0x102, 0x304)),
        ("12", s => s.Ok_Change_Map()),
        ("31 01", s => s.gohome(1)),
        ("120 0102 03 0405 0607", s => s.send_auto_return(0x102, 3, 0x405, 0x607)),
        ("20 0102 03", s => s.Get_Item_Map(0x102, 3)),
        ("9 04 02 0007 0102", s => s.fire_monster(targets(7, 0x102), 4)),
        ("9 04 00", s => s.fire_monster(targets(), 4)),
        ("6 04 01 0007", s => s.fire_Pk(targets(7), 4)),
        ("40 01 02 01 0007", s => s.BuffMore(1, 2, targets(7))),
        ("42 FF", s => s.set_Pk(-1)),
        ("-28 00", s => s.Mon_Capchar(9)),

        // Bag, chest, equipment and points.
        ("11 01 02", s => s.Use_Item(1, 2)),
        ("32 0102", s => s.Use_Potion(0x102)),
        ("18 01 0203 04", s => s.delete_Item(1, 0x203, 4)),
        ("21 01 02", s => s.Item_More_Info(1, 2)),
        ("24 01 0203 0405", s => s.buy_item(1, 0x203, 0x405)),
        ("65 01 0203 04 0506", s => s.Update_Char_Chest(1, 0x203, 4, 0x506)),
        ("22 01 02 0304", s => s.Add_Base_Skill_Point(1, 2, 0x304)),
        ("22 01 02", s => s.Add_Base_Skill_Point(1, 2)),

        // Pets, mounts, ship and estate.
        ("44 01 0203 04 0506", s => s.Update_Pet_Container(1, 0x203, 4, 0x506)),
        ("44 01 0203", s => s.Update_Pet_Eat(1, 0x203)),
        ("45 0102 0304 05 06", s => s.Pet_Eat(0x102, 0x304, 5, 6)),
        ("-97 FF", s => s.useMount(-1)),
        ("-98 02", s => s.useShip(2)),
        ("-121 01 02", s => s.estateAction(1, 2)),

        // Upgrades, materials and the lottery.
        ("67 01 0203 04", s => s.Rebuild_Item(1, 0x203, 4)),
        ("73 01 0203", s => s.Replace_Item(1, 0x203)),
        ("77 01 02030405 0607", s => s.Rebuild_Wing(1, 0x2030405, 0x607)),
        ("-100 00 0102 0304 0506 0708", s => s.KhamNgoc(0, 0x102, 0x304, 0x506, 0x708)),
        ("-100 01 0102", s => s.KhamNgoc(1, 0x102, 0x304, 0x506, 0x708)),
        ("-100 02 0102 0304", s => s.KhamNgoc(2, 0x102, 0x304, 0x506, 0x708)),
        ("-100", s => s.KhamNgoc(7, 1, 2, 3, 4)),
        ("-105 01 0203 04", s => s.Hop_rac(1, 0x203, 4)),
        ("-105 01", s => s.Hop_rac(1)),
        ("-107 0102", s => s.doUseMaterial(0x102)),
        ("-91 01 02 0304", s => s.DoKhacItem(1, 2, 0x304)),
        ("-91 02 05", s => s.request_LotteryItems(2, 5)),
        ("-91 00", s => s.request_LotteryItems(0, 5)),
        ("-120 01", s => s.requestUpgradeConfig(1)),

        // Stalls and market. A place in the list that holds nothing is counted but not written.
        ("-102 00 02 0007 00000064 0003 04 0002 6869", s => s.do_Buy_Sell_Item(0, stall(), "hi", 0, 0, 0)),
        ("-102 01 0102", s => s.do_Buy_Sell_Item(1, null, "", 0x102, 0, 0)),
        ("-102 02 0304 0102 05", s => s.do_Buy_Sell_Item(2, null, "", 0x102, 0x304, 5)),
        ("-102 05 0102 0304", s => s.do_Buy_Sell_Item(5, null, "", 0x102, 0x304, 5)),
        ("-102 03", s => s.do_Buy_Sell_Item(3, null, "", 0x102, 0x304, 5)),
        ("-125 02 0000000000000009 00000003", s => s.Send_BlackMarket_Action(2, 9, 3)),
        ("-125 01 02 0003 00000004", s => s.Send_BlackMarket_Sell(2, 3, 4)),

        // Purchases, mail and gift codes.
        ("-53 0102 02 0001 61 0000", s => s.nap_tien(0x102, ["a", ""])),
        ("-93 01 0001 61 02", s => s.requestInapPurchare(1, "a", 2)),
        ("-109 01 0001 61 0001 62", s => s.doNapple(1, "a", "b")),
        ("-75 0001 61 0001 62 0001 63", s => s.doSendNewInapp("a", "b", "c")),
        ("-76 0001 61", s => s.doPaymentNokia("a")),
        ("-110 00", s => s.topupMilestone(0, 9)),
        ("-110 01 0000000000000009", s => s.topupMilestone(1, 9)),
        ("-113 02", s => s.mailbox(2, 9)),
        ("-113 03 0000000000000009", s => s.mailbox(3, 9)),
        ("-117 01 0000", s => s.giftcodeCatalog(1, null)),
        ("-117 00", s => s.giftcodeCatalog(0, "x")),

        // Chat and other players.
        ("27 0002 6869", s => s.chatPopup("hi")),
        ("34 0001 61 0001 62", s => s.chatTab("a", "b")),
        ("71 0001 61", s => s.Chat_World("a")),
        ("35 04 0000", s => s.Friend(4, "")),
        ("48 04", s => s.Party(4, "a")),
        ("48 03 0001 61", s => s.Party(3, "a")),
        ("36 09 0001 61", s => s.Buy_Sell(9, "a", 1, 2, 3)),
        ("36 03 01 0002", s => s.Buy_Sell(3, "a", 1, 2, 3)),
        ("36 07 00000003", s => s.Buy_Sell(7, "a", 1, 2, 3)),
        ("36 05", s => s.Buy_Sell(5, "a", 1, 2, 3)),
        ("68 00 0001 61", s => s.Thach_Dau(0, "a")),
        ("-101 00 0001 61", s => s.doSendThachDau(0, "a")),
        ("37 0F", s => s.arena(15)),
        ("49 0001 61 02", s => s.Re_Info_Other_Object("a", 2)),
        ("56 02", s => s.set_Page(2)),

        // Clans.
        ("69 08", s => s.NextClan(8)),
        ("69 15", s => s.InvenClan(21)),
        ("69 0A 0001 61", s => s.Add_And_AnS_MemClan(10, "a")),
        ("69 0F 00000102", s => s.ChucNang_Clan(15, 0x102)),
        ("69 02 00000102", s => s.gop_Xu_Luong_Clan(2, 0x102)),
        ("69 0E 0001 61", s => s.info_Mem_Clan(14, "a")),
        ("69 04 02 0001 61", s => s.PhongCap_Clan(4, 2, "a")),
        ("69 12 0001 61", s => s.Delete_Mem_Clan(18, "a")),
        ("69 05 0001 61", s => s.Change_Slo_NoiQuy_Clan(5, "a")),

        // The server's people, menus, forms and quests.
        ("23 FE", s => s.getlist_from_npc(-2)),
        ("60 FE", s => s.chat_npc(-2)),
        ("-30 FFC8 01 02", s => s.Dynamic_Menu(-56, 1, 2)),
        ("-32 0102 03 04", s => s.dialog_Server(0x102, 3, 4)),
        ("-31 0102 0304 00", s => s.sendMoreServerInfo(0x102, 0x304, [])),
        ("-31 0102 0304 01 0001 61", s => s.sendMoreServerInfo(0x102, 0x304, ["a"])),
        ("-103 01", s => s.RequestInfo_MiNuong(1, 7)),
        ("-103 00 0007", s => s.RequestInfo_MiNuong(0, 7)),
        ("52 000C 02 01", s => s.quest(12, 1, 2)),

        // A missing text cuts a request short.
        ("35 01", s => s.Friend(1, null!)),
    ];

    [Fact]
    public void EveryRequestHasItsLayout()
    {
        // The rows share one service and one list of sent messages, so they must run in the order
        // of the table.
        foreach (var (_, request) in requests)
        {
            request(service);
        }

        // Both the order and the number of messages count. A call that sends nothing, or sends
        // twice, shifts the entries after it, so the first difference reported is the place to
        // look. A new row therefore needs a call that really goes out after the rows above it.
        Assert.Equal(requests.Select(r => r.layout.Replace(" ", "")), sent.Select(wire));
    }

    /// <summary>
    /// The character's number goes out as four bytes: -1 becomes FFFFFFFF and 7 becomes 00000007.
    /// The two cases also differ in what they do to countLogin.
    /// </summary>
    [Theory]
    [InlineData(-1, "FFFFFFFF")]
    [InlineData(7, "00000007")]
    public void ALoginTellsWhatThisClientIs(int character, string id)
    {
        mGraphics.zoomLevel = 2;
        // The three flags start raised, so that finding them lowered afterwards proves that login
        // cleared them.
        GlobalLogicHandler.isMelogin = GlobalLogicHandler.isDisConect = Main.isExit = true;
        // Starts at zero, so that a later value can only come from this login. It is set for -1
        // and stays zero for 7.
        GameCanvas.countLogin = 0;
        service.login("a", "b", "1.0", "0", "0", "0", character, 255);
        // The leading "1" is the command in decimal, not a payload byte. The version "1.0" shows
        // as the length 0003 and the bytes 31 2E 30, and a "0" as 0001 30. Assert.Single also
        // makes sure that a login is one message.
        Assert.Equal("1" + "000161" + "000162" + "0003312E30" + "000130000130000130" + "02" + "04" + id + "FF" + "01" + "FF" + "01" + "00" + "FFFF" + "0000",
            wire(Assert.Single(sent)));
        Assert.Equal((false, false, false), (GlobalLogicHandler.isMelogin, GlobalLogicHandler.isDisConect, Main.isExit));
        Assert.Equal(character == -1, GameCanvas.countLogin != 0);
    }

    /// <summary>
    /// Covers a text of spaces, a null text and a stall without a message. The stall does hold an
    /// item, so it is the missing text that stops it. This differs from Friend, where a null text
    /// still sends a shortened request.
    /// </summary>
    [Fact]
    public void WhatSaysNothingIsNotSent()
    {
        service.chatPopup("   ");
        service.chatTab("a", null);
        service.do_Buy_Sell_Item(0, stall(), null, 0, 0, 0);
        Assert.Empty(sent);
    }

    [Fact]
    public void TheLastFiveKeysOfAChallengeAreShown()
    {
        // The list is static, and keys left by an earlier test would be shown too.
        MainObject.vecCapchar.removeAllElements();
        // Six keys, 0 to 5, go in. The first drops out, and the remaining 1 to 5 appear as 23456,
        // one higher than the number passed in.
        for (var key = 0; key < 6; key++)
        {
            service.Mon_Capchar(key);
        }

        Assert.Equal("23456", MainObject.strCapchar);
    }

    /// <summary>
    /// The command stays in decimal and joins the payload without a gap, as the layouts do once
    /// their spaces are removed. A message without data counts as an empty payload, so command 12
    /// gives just "12".
    /// </summary>
    private static string wire(Message message) =>
        message.command + Convert.ToHexString(ArrayCast.cast(message.getData() ?? []));

    /// <summary>
    /// Builds a target list in which only the ids are set. With 7 and 0x102 the request carries the
    /// count 02 and then 0007 0102; with no ids it carries the count 00 and nothing after it.
    /// </summary>
    private static mVector<Object_Effect_Skill> targets(params short[] ids)
    {
        var all = new mVector<Object_Effect_Skill>();
        foreach (var id in ids)
        {
            all.addElement(new Object_Effect_Skill { ID = id });
        }

        return all;
    }

    /// <summary>
    /// One item and one empty place. The item is written as 0007 00000064 0003 04: the id in two
    /// bytes, the price 100 in four, the quantity in two and the cat in one.
    /// </summary>
    private static mVector<item_sell> stall()
    {
        var all = new mVector<item_sell>();
        all.addElement(new item_sell { id = 7, price = 100, soluuong = 3, cat = 4 });
        all.addElement(null);
        return all;
    }
}
