namespace Vardeen.Game.Tests.Requests;

/// <summary>Which requests may be sent again before they are answered.</summary>
public sealed class OrdersTests : HandlerTests
{
    private const sbyte SkillPoint = 2, Personal = 0, Everyones = 1;

    public static readonly TheoryData<string, int, int> pressedTwice = new()
    {
        { "equipment", Cmd_Message.BUY_ITEM, 1 },
        { "potions", Cmd_Message.BUY_ITEM, 2 },
        { "auto-play", Cmd_Message.CHAT_POPUP, 1 },
        { "a greeting", Cmd_Message.CHAT_POPUP, 2 },
        { "the price of one piece and another", Cmd_Message.BLACK_MARKET, 1 },
    };

    private static readonly Dictionary<string, Action<int>> presses = new()
    {
        ["equipment"] = static _ => GlobalService.gI().buy_item(ReadMessenge.SHOP_ITEM, 4, 1),
        ["potions"] = static _ => GlobalService.gI().buy_item(ReadMessenge.SHOP_POTION, 4, 1),
        ["auto-play"] = static _ => GlobalService.gI().chatPopup("!muaauto"),
        ["a greeting"] = static _ => GlobalService.gI().chatPopup("hi"),
        ["the price of one piece and another"] = static time => GlobalService.gI().Send_BlackMarket_Sell(MainObject.CAT_ITEM, time, 1),
    };

    [Theory]
    [MemberData(nameof(pressedTwice))]
    public void WhatCostsMuchIsOrderedOnce(string what, int command, int times)
    {
        presses[what](0);
        machine.clock.utcMillis += 400;
        presses[what](1);
        Assert.Equal(times, sent(command).Count());
    }

    /// <summary>Answers come in the order of what was asked, but the server may also speak of something else.</summary>
    [Fact]
    public void ARefusalIsTheOldestOrders()
    {
        raise(1);
        raise(2);
        receive(Cmd_Message.INFO_FROM_SERVER, "Chưa đủ cấp", (sbyte)0);
        Assert.Equal((true, false), (raise(1), raise(2)));
        machine.clock.utcMillis += 1600;
        Assert.True(raise(2));
    }

    [Fact]
    public void AShortNoticeMayBeARefusal()
    {
        raise(1);
        receive(Cmd_Message.INFO_EASY_SERVER, "Ai đó: xin chào", Everyones);
        machine.clock.utcMillis += 1600;
        Assert.False(raise(1));
        receive(Cmd_Message.INFO_EASY_SERVER, "Chưa đủ điểm", Personal);
        Assert.False(raise(1));
        machine.clock.utcMillis += 1600;
        Assert.True(raise(1));
    }

    [Fact]
    public void NobodyIsKeptWaitingByAnotherMapOrByAutoPlay()
    {
        GlobalService.gI().gohome(1, isAuto: true);
        machine.clock.utcMillis += 400;
        Assert.False(GlobalService.gI().isAwaited);
        Lifetimes.endMap(2);
        Assert.Equal(0, GameScreen.VecInfoChar.size());

        raise(1);
        machine.clock.utcMillis += 400;
        Assert.True(GlobalService.gI().isAwaited);
        Lifetimes.endMap(3);
        Assert.Equal((false, T.thulai), (GlobalService.gI().isAwaited, GameScreen.VecInfoChar.elementAt(0)));
        Assert.True(raise(1));
    }

    [Fact]
    public void AStallThatWasLeftComesBackOnlyToWhoeverVisitsItAgain()
    {
        const int visit = 1, buy = 2, keeper = 7;
        GameCanvas.game!.Show();
        GlobalService.gI().do_Buy_Sell_Item(visit, null, null, keeper, 0, 0);
        show();
        Assert.Equal(GameCanvas.shopNpc, GameCanvas.currentScreen);
        GlobalService.gI().do_Buy_Sell_Item(buy, null, null, keeper, 1, MainObject.CAT_ITEM);
        GameCanvas.game!.Show();
        show();
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
        GlobalService.gI().do_Buy_Sell_Item(visit, null, null, keeper, 0, 0);
        show();
        Assert.Equal(GameCanvas.shopNpc, GameCanvas.currentScreen);

        static void show() => receive(Cmd_Message.NPC_INFO, "thuongnhan", ReadMessenge.SHOP_OTHER_PLAYER, (short)0, (short)keeper);
    }

    private bool raise(int skill)
    {
        var before = sent(Cmd_Message.ADD_BASE_SKILL_POINT).Count();
        GlobalService.gI().Add_Base_Skill_Point(SkillPoint, skill);
        return sent(Cmd_Message.ADD_BASE_SKILL_POINT).Count() > before;
    }
}
