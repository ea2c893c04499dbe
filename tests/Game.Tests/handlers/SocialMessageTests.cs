/*
 * Checks what other people can cause on this client: speech bubbles and chat tabs, the party, the
 * list of friends and a trade. The own player and "Tấm", number 7, stand on the map before each
 * test. In PARTY, FRIEND and BUY_SELL the first byte chooses the action, and each test sends
 * several of them in a row, so the later checks build on the state that the earlier messages left
 * in Player.party, List_Server or GameCanvas.buy_sell.
 */
namespace Vardeen.Game.Tests.Handlers;

/// <summary>What others say, friends, the party and the trade.</summary>
public sealed class SocialMessageTests : HandlerTests
{
    private const short Other = 7;

    public SocialMessageTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100);
        GameScreen.addPlayer(GameScreen.player);
        GameScreen.addPlayer(new Other_Players(Other, MainObject.CAT_PLAYER, "Tấm", 120, 100));
    }

    private static MainObject other => MainObject.get_Object(Other, MainObject.CAT_PLAYER)!;

    [Fact]
    public void OnlySomebodyWhoIsThereSpeaks()
    {
        MsgChat.closeAll();
        // Blank words from somebody present and real words from an unknown number: neither makes a
        // bubble or a chat tab.
        receive(Cmd_Message.CHAT_POPUP, Other, MainObject.CAT_PLAYER, "  ");
        receive(Cmd_Message.CHAT_POPUP, (short)99, MainObject.CAT_PLAYER, "Ai đó?");
        Assert.Equal((null, 0), (other.strChatPopup, MsgChat.vecChatTab.size()));
        receive(Cmd_Message.CHAT_POPUP, Other, MainObject.CAT_PLAYER, "Chào!");
        Assert.Equal("Chào!", other.strChatPopup);
        // In the tab the line begins with the speaker's name, while the bubble holds the bare
        // words.
        Assert.Equal("Tấm: Chào!", MsgChat.vecChatTab.elementAt(0)!.vecDetail.elementAt(0)!.text);
    }

    /// <summary>Any client may have sent it: neither a wall of letters nor a line that poses as a notice.</summary>
    [Fact]
    public void WhatStrangersSendStaysShortAndInItsLine()
    {
        // A line break near the front and over 3000 letters, sent as speech, as a tab's name and
        // as a party leader's name.
        var text = "Tấm\nHệ thống: bạn trúng thưởng" + new string('m', 3000);
        receive(Cmd_Message.CHAT_POPUP, Other, MainObject.CAT_PLAYER, text);
        receive(Cmd_Message.CHAT_TAB, text, text);
        receive(Cmd_Message.PARTY, (sbyte)2, (sbyte)1, text, (short)9, (sbyte)1, (sbyte)0);
        string[] shown = [other.strChatPopup!, MsgChat.vecChatTab.lastElement()!.name, Player.party!.nameMain];
        Assert.All(shown, static text =>
        {
            // The lower bound of 30 shows that the text is shortened and not thrown away.
            Assert.DoesNotContain("\n", text);
            Assert.InRange(text.Length, 30, 300);
        });
    }

    [Fact]
    public void ThePartyIsWhatTheServerSays()
    {
        // Action 2 replaces the whole party; the first of the two listed is its leader, and
        // members on the map are marked.
        receive(Cmd_Message.PARTY, (sbyte)2, (sbyte)2, "Tấm", (short)9, (sbyte)1, (sbyte)0, "Thạch Sanh", (short)5, (sbyte)1, (sbyte)0);
        Assert.Equal(("Tấm", 2, true), (Player.party!.nameMain, Player.party.vecPartys.size(), other.isParty));
        // Five are announced and not even one is complete, so the old party stays. A count of 0,
        // however, is a complete message and means that there is no party.
        receive(Cmd_Message.PARTY, (sbyte)2, (sbyte)5, "Cám");
        Assert.Equal("Tấm", Player.party.nameMain);
        receive(Cmd_Message.PARTY, (sbyte)2, (sbyte)0);
        Assert.Null(Player.party);
        // Action 0 founds a party led by the own player, action 4 dissolves it, and both say so in
        // a dialog.
        receive(Cmd_Message.PARTY, (sbyte)0);
        Assert.Equal(("Thạch Sanh", T.vuataonhom), (Player.party!.nameMain, dialogText));
        receive(Cmd_Message.PARTY, (sbyte)4);
        Assert.Equal((null, T.giaitannhom), (Player.party, dialogText));
    }

    [Fact]
    public void FriendsComeOneByOneOrAllTogether()
    {
        // The second part belongs to no slot.
        sbyte[] looks = [1, 8, 2, 0, 12, 2, 4, 1, 4, 18, 1, -1, -1];
        // Action 1 adds a single friend. The level 12 is the short made of the bytes 0 and 12.
        receive(Cmd_Message.FRIEND, (sbyte)1, "Tấm", looks);
        Assert.Equal(12, List_Server.vecMyFriend.elementAt(0)!.Lv);
        // Action 4 brings a title and a full list, which replaces the friend added before: two
        // remain, not three, and the list's screen opens. A count of 0 empties it.
        receive(Cmd_Message.FRIEND, (sbyte)4, "Bạn bè", (sbyte)0, (sbyte)2, "Cám", looks, "Bụt", looks);
        Assert.Equal((2, "Bạn bè"), (List_Server.vecMyFriend.size(), List_Server.gI().nameList));
        Assert.Equal(List_Server.gI(), GameCanvas.currentScreen);
        receive(Cmd_Message.FRIEND, (sbyte)4, "Bạn bè", (sbyte)0, (sbyte)0);
        Assert.Equal(0, List_Server.vecMyFriend.size());
    }

    [Fact]
    public void ATradeBeginsAndEndsWithTheServer()
    {
        var before = GameCanvas.currentScreen;
        // There is no trade yet, so this money has nowhere to go and must do no harm. The same
        // message after the trade has begun counts for the partner, index 1.
        receive(Cmd_Message.BUY_SELL, (sbyte)7, 500);
        receive(Cmd_Message.BUY_SELL, (sbyte)1, "Tấm");
        var trade = GameCanvas.buy_sell!;
        receive(Cmd_Message.BUY_SELL, (sbyte)7, 500);
        receive(Cmd_Message.BUY_SELL, (sbyte)3, (sbyte)1, (sbyte)7, (short)3, (short)3, (short)1);
        Assert.Equal(("Tấm", 0, 500), (trade.nameBuy, trade.moneyBuySell[0], trade.moneyBuySell[1]));
        // Escape only tells the server. The trade stays open until action 6 comes back, which also
        // restores the screen from before.
        key(Key.Escape);
        Assert.Single(sent(Cmd_Message.BUY_SELL));
        receive(Cmd_Message.BUY_SELL, (sbyte)6);
        Assert.Equal((null, before, T.huygiaodich), (GameCanvas.buy_sell, GameCanvas.currentScreen, dialogText));
    }
}
