/*
 * Follows server notices and invitations from the message that brings them to the banner, the
 * dialog and the list. receive hands in a message, step lets the banners run, a tap at Middle,
 * Banner opens an invitation, and requests.sent shows the answer. EventScreen keeps pending
 * invitations in vecListEvent and banners in vecEventShow, so the two can differ in length.
 */
namespace Vardeen.Game.Tests.Hud;

/// <summary>Notices and invitations as they come, wait and go.</summary>
public sealed class NoticeTests : HandlerTests
{
    private const int Middle = 256, Banner = 15;

    private static PaintInfoGameScreen hud => GameScreen.infoGame;

    public NoticeTests()
    {
        GameScreen.player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 100, 100);
        TestMap.setMap(30, 20);
        LoadMapScreen.isNextMap = true;
        GameScreen.gI().Show();
    }

    [Fact]
    public void ServerNoticesPassInTurnAndStandInTheChat()
    {
        GameCanvas.addInfoCharServer("Một");
        GameCanvas.addInfoCharServer("Hai");
        step();
        Assert.Equal("Một", hud.strInfoServer);
        // A notice travels its own width and two thirds of the screen, 3 pixels a step. Adding 2
        // before dividing rounds up, so 100 pixels would take 102 / 3 = 34 steps.
        var steps = (mFont.tahoma_7_yellow.getWidth("Một") + 2 * GameCanvas.w / 3 + 2) / 3;
        step(steps);
        Assert.Equal("Một", hud.strInfoServer);
        step(2);
        Assert.Equal("Hai", hud.strInfoServer);
        Assert.Equal(2, MsgChat.vecChatTab.elementAt(0)!.vecDetail.size());
    }

    [Fact]
    public void InvitationsReachAPlayerWhoReadsTheListOfFriends()
    {
        List_Server.gI().show(List_Server.FRIEND, List_Server.vecMyFriend, "", List_Server.NotPaged);
        receive(Cmd_Message.FRIEND, (sbyte)0, "Tấm", (short)5);
        GameCanvas.addInfoCharServer("Một");
        step(6);
        Assert.Equal("Một", hud.strInfoServer);
        // A notice and an invitation are both there, and the tap has to open the invitation.
        click(Middle, Banner);
        Assert.StartsWith("Tấm", dialogText);
    }

    /// <summary>What each invitation sends when its buttons are pressed; null for nothing.</summary>
    [Theory]
    [InlineData(Cmd_Message.FRIEND, 0, 0, "35 1")]
    [InlineData(Cmd_Message.FRIEND, 0, 1, "35 2")]
    [InlineData(Cmd_Message.PARTY, 1, 0, "48 2")]
    [InlineData(Cmd_Message.PARTY, 1, 1, null)]
    [InlineData(Cmd_Message.BUY_SELL, 0, 0, "36 1")]
    [InlineData(Cmd_Message.THACH_DAU, 0, 0, "68 1")]
    [InlineData(Cmd_Message.THACH_DAU, 0, 2, null)]
    [InlineData(Cmd_Message.CLAN, 10, 0, "69 11")]
    public void AnInvitationIsAnsweredFromItsBanner(int command, int type, int button, string? answer)
    {
        receive(command, (sbyte)type, "Tấm", (short)5);
        step(6);
        click(Middle, Banner);
        Assert.StartsWith("Tấm", dialogText);
        requests.sent.Clear();
        for (var i = 0; i < button; i++)
        {
            key(Key.Right);
        }

        key(Key.Return);
        Assert.Null(GameCanvas.currentDialog);
        Assert.Null(EventScreen.setEvent("Tấm", 1));
        var sent = requests.sent.Select(message =>
        {
            var r = new myReader(message.getData());
            // The answer is written as command, first byte and name: 35 1 is command 35 with byte
            // 1 for Tấm. The first button sends the received type plus one, as 10 gives 11 for
            // CLAN.
            return $"{message.command} {r.readByte()}" + (r.readUTF() == "Tấm" ? "" : " to nobody");
        });
        Assert.Equal(answer == null ? [] : [answer], sent);
    }

    [Fact]
    public void OneInvitationIsShownAfterTheOther()
    {
        receive(Cmd_Message.PARTY, (sbyte)1, "Tấm");
        receive(Cmd_Message.PARTY, (sbyte)1, "Tấm");
        receive(Cmd_Message.PARTY, (sbyte)1, "Cám");
        // The second message from Tấm has the same name and kind as the first and adds no entry.
        Assert.Equal(2, EventScreen.vecListEvent.size());
        // After 101 steps Tấm's banner has had its time, while the 90 steps below are too few to
        // end Bụt's.
        step(101);
        Assert.Equal("Cám", EventScreen.vecEventShow.elementAt(0)?.nameEvent);

        // Entering the world forgets them; the next one still gets its whole time.
        EventScreen.vecEventShow.removeAllElements();
        receive(Cmd_Message.PARTY, (sbyte)1, "Bụt");
        step(90);
        Assert.Equal(1, EventScreen.vecEventShow.size());

        GameCanvas.start_Ok_Dialog("Chờ đã");
        // The open dialog keeps this tap from the banner.
        click(Middle, Banner);
        Assert.Equal("Chờ đã", dialogText);
    }

    [Fact]
    public void TheListOpensDeletesAndClosesByKeys()
    {
        foreach (var name in (string[])["Tấm", "Cám", "Bụt"])
        {
            receive(Cmd_Message.FRIEND, (sbyte)0, name);
        }

        key(Key.F3);
        Assert.Equal((GameCanvas.mevent, 0), (GameCanvas.currentScreen, PaintInfoGameScreen.numMess));
        // Up goes round from the first row to the last, so the menu item performed below deletes
        // Bụt; Down then comes round to Tấm.
        key(Key.Up);
        key(Key.Return);
        GameCanvas.menu2.menuItems.elementAt(1)!.perform();
        step();
        Assert.Null(EventScreen.setEvent("Bụt", MainEvent.KET_BAN));
        key(Key.Down);
        key(Key.Return);
        Assert.StartsWith("Tấm", dialogText);
        GameCanvas.end_Dialog();
        key(Key.Escape);
        Assert.Equal(GameCanvas.game, GameCanvas.currentScreen);
    }

    [Fact]
    public void ATapOpensTheRowUnderItAndItsCrossDeletes()
    {
        for (var i = 0; i < 12; i++)
        {
            receive(Cmd_Message.FRIEND, (sbyte)0, "Bạn " + i);
        }

        GameCanvas.mevent.open(null);
        click(Middle + 80, 50);
        Assert.StartsWith("Bạn 0", dialogText);
        GameCanvas.end_Dialog();
        // The x is the same as before: a height of 50 falls on the row of Bạn 0, and 80 on the
        // cross of Bạn 1.
        click(Middle + 80, 80);
        Assert.Null(EventScreen.setEvent("Bạn 1", MainEvent.KET_BAN));
        Assert.Null(GameCanvas.currentDialog);

        // A second click finds the place empty; then the list closes up.
        machine.clock.utcMillis += 100;
        click(Middle + 80, 80);
        Assert.NotNull(EventScreen.setEvent("Bạn 2", MainEvent.KET_BAN));
        // 700 ms after the deletion the step closes the gap. Bạn 2 has moved up to height 80, and
        // the same tap deletes it.
        machine.clock.utcMillis += 600;
        step();
        click(Middle + 80, 80);
        Assert.Null(EventScreen.setEvent("Bạn 2", MainEvent.KET_BAN));
    }
}
