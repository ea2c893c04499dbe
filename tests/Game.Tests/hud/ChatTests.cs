/*
 * Drives the chat window, the chat line and the speech bubble through keys, taps and server
 * messages, and checks the state and the requests that result. hear hands in a message as if the
 * server had sent it, say opens the line, types and sends, and focused and lines read the tab in
 * front. Tabs, focus and player are static, so the constructor closes the tabs an earlier test
 * left and adds the T.tinden tab before anything else is heard.
 */
namespace Vardeen.Game.Tests.Hud;

/// <summary>The chat window and the chat line, by keys and taps.</summary>
public sealed class ChatTests : HandlerTests
{
    private const sbyte White = 0, Green = 5;

    public ChatTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100);
        MsgChat.closeAll();
        window.addNewChat(T.tinden, "", T.thongbaotuserver, ChatDetail.TYPE_SERVER, false);
    }

    private static MsgChat window => GameCanvas.msgchat;

    private static ChatDetail focused => MsgChat.curentfocus!;

    [Fact]
    public void APlayerTalksWithoutTheMouse()
    {
        hear("Tấm", "Chào!");
        hear(T.party, "Đi thôi");
        MsgChat.setIndexFocus("Tấm");
        GameCanvas.start_Chat_Dialog();
        type("ừ, 4 giờ");
        // While there is typed text, Left does not switch tabs; once Return has sent it, Right and
        // Left below do.
        key(Key.Left);
        Assert.Equal("Tấm", focused.name);
        key(Key.Return);
        Assert.Equal([(T.beginChat + "Tấm", White), ("Tấm: Chào!", White), ("Thạch Sanh: ừ, 4 giờ", Green)], lines());
        // The request carries the name of the tab first and then the text.
        var request = new myReader(Assert.Single(sent(Cmd_Message.CHAT_TAB)).getData());
        Assert.Equal(("Tấm", "ừ, 4 giờ"), (request.readUTF(), request.readUTF()));

        // The line is empty after sending, so a second Return adds no request.
        key(Key.Return);
        Assert.Single(sent(Cmd_Message.CHAT_TAB));
        key(Key.Right);
        Assert.Equal(T.party, focused.name);
        // Right goes round from the party tab to T.tinden, while Left stops there.
        key(Key.Right);
        Assert.Equal(T.tinden, focused.name);
        key(Key.Left);
        Assert.Equal(T.tinden, focused.name);
        key(Key.Escape);
        Assert.Null(GameCanvas.subDialog);
    }

    /// <summary>Wherever on the screen the speaker stands, the words stay on it.</summary>
    [Theory]
    [InlineData(5, 60)]
    [InlineData(507, 60)]
    [InlineData(256, 10)]
    public void ABubbleCanBeRead(int x, int y)
    {
        var bubble = new PopupChat();
        bubble.setChat("Hôm nay trời đẹp quá nhỉ", true);
        bubble.updatePos(x + 300, y + 200);
        // The bubble stands in map coordinates, and the offset of -300, -200 leads back to the
        // screen: x = 5 is put at 305, and 305 - 300 is 5 again. The left edge must leave at least
        // 100 pixels to the right border.
        var (left, top) = bubble.place(-300, -200);
        Assert.InRange(left - 300, 0, GameCanvas.w - 100);
        Assert.InRange(top - 200, 0, GameCanvas.h);
    }

    /// <summary>Which tab blinks, counts as unread and shows a banner when something arrives there.</summary>
    [Fact]
    public void EachChannelTellsOfNewsInItsOwnWay()
    {
        GameCanvas.start_Chat_Dialog();
        GameCanvas.end_Dialog();
        (string tab, bool isMarked, int unread, int banners)[] channels =
            [(T.tinden, false, 0, 0), (T.tabThuLinh, true, 1, 0), (T.tabBangHoi, true, 1, 0), (T.party, true, 1, 1), ("Cám", true, 1, 1)];
        foreach (var (tab, isMarked, unread, banners) in channels)
        {
            // The counter and the banners are shared by all channels, so each round starts them
            // from zero.
            PaintInfoGameScreen.numMess = 0;
            EventScreen.vecEventShow.removeAllElements();
            hear(tab, "Tin mới");
            MsgChat.setIndexFocus(tab);
            // The mark is read after setIndexFocus has chosen the tab, so choosing a tab this way
            // must not clear isNew.
            var hasNews = MsgChat.vecChatTab.elementAt(MsgChat.idSelect)!.isNew;
            Assert.Equal((tab, isMarked, unread, banners), (tab, hasNews, PaintInfoGameScreen.numMess, EventScreen.vecEventShow.size()));
        }
    }

    [Fact]
    public void ATapOnATabBringsItToTheFront()
    {
        string[] names = ["An", "Bảo", "Chi", "Dung", "Em", "Phúc", "Giang", "Hà", "Khôi"];
        Array.ForEach(names, name => hear(name, "Chào!"));
        GameCanvas.start_Chat_Dialog();
        var first = window.xDia + 92;
        tap(first + 25);
        Assert.Equal("Bảo", focused.name);
        tap(window.xDia + 20);
        Assert.Equal(T.tinden, focused.name);
        // Ten tabs do not fit side by side. The same spot at the right edge first gives Giang, the
        // eighth, and after two more taps Khôi, the tenth, so the row has to slide as tabs are
        // chosen.
        tap(window.xDia + window.wDia - 5);
        Assert.Equal("Giang", focused.name);
        tap(window.xDia + window.wDia - 5);
        tap(window.xDia + window.wDia - 5);
        Assert.Equal("Khôi", focused.name);

        void tap(int x) => click(x, window.yDia + 12);
    }

    [Fact]
    public void TheViewFollowsNewLinesUnlessThePlayerReadsOldOnes()
    {
        for (var i = 0; i < 100; i++)
        {
            hear("Tấm", "Câu " + i);
        }

        MsgChat.setIndexFocus("Tấm");
        GameCanvas.start_Chat_Dialog();
        Assert.Equal(ChatDetail.LinesKept, focused.vecDetail.size());
        Assert.Equal(0, unseen());
        hear("Tấm", "Câu cuối");
        step(30);
        Assert.Equal(0, unseen());

        for (var i = 0; i < 8; i++)
        {
            key(Key.Up);
        }

        step(40);
        var old = window.yScrolled;
        Assert.True(old < focused.limY);
        hear("Tấm", "Câu nữa");
        step(30);
        Assert.Equal(old, window.yScrolled);

        // The distance from the scroll position to its lower limit; 0 means that the newest line
        // is in view.
        static int unseen() => focused.limY - window.yScrolled;
    }

    /// <summary>A hurried player closes the tab that has been opened, and the first one stays.</summary>
    [Fact]
    public void AClosedTabTakesItsNoticeWithIt()
    {
        hear("Tấm", "Chào!");
        MsgChat.setIndexFocus("Tấm");
        GameCanvas.start_Chat_Dialog();
        key(Key.F1);
        GameCanvas.menu2.menuItems.elementAt(0)!.perform();
        Assert.Equal(T.tinden, focused.name);
        Assert.Null(EventScreen.setEvent("Tấm", MainEvent.CHAT));
        Assert.Equal(1, MsgChat.vecChatTab.size());
        // With T.tinden alone left, F1 ends the whole window.
        key(Key.F1);
        Assert.Null(GameCanvas.subDialog);

        MsgChat.closeAll();
        GameCanvas.start_Chat_Dialog();
        step();
        key(Key.F1);
        Assert.Null(GameCanvas.subDialog);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsSaidIsSentAndShownInABubble(bool isByTap)
    {
        say("Xin chào!", isByTap);
        Assert.Equal("Xin chào!", GameScreen.player.strChatPopup);
        Assert.Equal("Xin chào!", new myReader(Assert.Single(sent(Cmd_Message.CHAT_POPUP)).getData()).readUTF());
        Assert.False(ChatTextField.isShow);
    }

    [Fact]
    public void ATapBesideTheLineOnlyClosesIt()
    {
        ChatTextField.gI().setChat();
        type("khoan");
        click(300, 100);
        Assert.False(ChatTextField.isShow);
        Assert.Empty(sent(Cmd_Message.CHAT_POPUP));
    }

    [Fact]
    public void OnlyAnAdministratorSwitchesAutoFightByAWord()
    {
        say("!OLGwog", false);
        Assert.False(Player.isAutoPK);
        GlobalLogicHandler.ac_admin = 1;
        (MsgDialog.mHPMP[0], MsgDialog.mHPMP[1]) = (0, 30);
        say("!OLGwog", false);
        // The limit of 0 becomes 50, while the 30 that was already set is kept.
        Assert.Equal((true, true, 50, 30), (Player.isAutoPK, Player.isAutoHPMP, MsgDialog.mHPMP[0], MsgDialog.mHPMP[1]));
        // Two lines were said but one request is expected: the word that takes effect is not sent
        // as chat.
        Assert.Single(sent(Cmd_Message.CHAT_POPUP));
    }

    [Fact]
    public void ABubbleLivesAsLongAsItTakesToRead()
    {
        var bubble = new PopupChat();
        Assert.Equal(80, life("Chào", true));
        Assert.Equal(140, life(string.Join(' ', Enumerable.Repeat("chào bạn", 12)), true));
        Assert.Equal(1000, life("Mại vô!", false));

        int life(string text, bool isStop)
        {
            bubble.setChat(text, isStop);
            // Counts the calls of setOff up to the one that returns true, so 80 means 79 refusals
            // and then the end. The cap of 1000 stands for a bubble that does not go by itself, as
            // with isStop false.
            var steps = 1;
            while (steps < 1000 && !bubble.setOff())
            {
                steps++;
            }

            return steps;
        }
    }

    private void say(string text, bool isByTap)
    {
        ChatTextField.gI().setChat();
        type(text);
        if (isByTap)
        {
            click(30, GameCanvas.h - 15);
        }
        else
        {
            key(Key.Return);
        }
    }

    private static void hear(string tab, string text) => receive(Cmd_Message.CHAT_TAB, tab, text);

    private static List<(string, sbyte)> lines()
    {
        var lines = new List<(string, sbyte)>();
        foreach (var line in focused.vecDetail)
        {
            lines.Add((line.text, line.color));
        }

        return lines;
    }
}
