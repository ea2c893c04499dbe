/*
 * Checks the display that lies over the game: taps on its parts, the chat button, dragging the
 * view, choosing among actors on one spot, and the rows, bars and countdowns. The constructor puts
 * a player on a 30 by 20 map, shows the game screen and then sizes the minimap, whose height gives
 * some of the tap positions. Tests move time on through machine.clock and let the game react by
 * step or by calling an update method directly.
 */
namespace Vardeen.Game.Tests.Hud;

public class DisplayTests : HandlerTests
{
    private readonly Player player;

    public DisplayTests()
    {
        GameScreen.player = player = new Player(1, MainObject.CAT_PLAYER, "Thạch Sanh", 250, 150) { hp = 90, maxHp = 100 };
        GameScreen.addPlayer(player);
        TestMap.setMap(30, 20);
        LoadMapScreen.isNextMap = true;
        GameScreen.gI().Show();
        GameCanvas.minimap.setSize();
        machine.clock.utcMillis += 300;
    }

    [Fact]
    public void WhoTapsTheDisplayDoesNotWalk()
    {
        var bottom = GameCanvas.minimap.maxY * MiniMap.wMini;
        (int x, int y)[] parts =
        [
            (GameCanvas.hw - 40, 12), (20, 20), (GameCanvas.w - 20, 20), (GameCanvas.w - 20, bottom + 10),
            (PaintInfoGameScreen.xPaintSkill + 5, PaintInfoGameScreen.yPaintSkill),
        ];
        foreach (var (x, y) in parts)
        {
            click(x, y);
            step(5);
            Assert.True(player.posTransRoad == null, $"walks after a tap at {x}, {y}");
            // The tap may have opened a dialog, a menu or another screen, which would take the
            // next tap.
            GameCanvas.end_Dialog();
            GameCanvas.menu2.doCloseMenu();
            GameScreen.gI().Show();
        }

        // A tap on open ground does make a road, so the nulls above are due to the display.
        click(GameCanvas.hw + 60, GameCanvas.hh + 40);
        step(3);
        Assert.NotNull(player.posTransRoad);
    }

    [Fact]
    public void TheAreaSignListsTheAreas()
    {
        click(GameCanvas.w - 20, GameCanvas.minimap.maxY * MiniMap.wMini + 8);
        Assert.NotNull(GameCanvas.currentDialog);

        // A siege has no areas, and shows no sign.
        GameCanvas.end_Dialog();
        GameCanvas.loadmap.idMap = 83;
        click(GameCanvas.w - 20, GameCanvas.minimap.maxY * MiniMap.wMini + 8);
        step(5);
        Assert.Equal((null, null), (GameCanvas.currentDialog, player.posTransRoad));
    }

    [Fact]
    public void APressOnTheChatButtonThatEndsElsewhereIsForgotten()
    {
        press(9, 74);
        step(3);
        drag(100, 200);
        step();
        // The press is two seconds old when it ends elsewhere. If its time were kept, the next
        // short tap could count as a hold and open the quick chat menu instead of the line.
        machine.clock.utcMillis += 2000;
        release(100, 200);
        step();
        click(9, 74);
        Assert.True(ChatTextField.isShow);
        ChatTextField.gI().setChat();

        press(9, 74);
        step();
        machine.clock.utcMillis += 600;
        release(9, 74);
        step(2);
        Assert.Equal((false, T.mQuickChat.Length), (ChatTextField.isShow, GameCanvas.menu2.menuItems.size()));
    }

    [Fact]
    public void AHurriedDragBeginsWhereTheViewIs()
    {
        var camera = MainScreen.cameraMain;
        camera.setAll(300, 300, 100, 100);
        (GameScreen.xCur, GameScreen.yCur) = (0, 0);
        press(300, 150);
        drag(250, 150);
        // Press and drag both arrive before this one update. The finger goes 50 to the left, so
        // the view goes 50 to the right of xCam; starting from the old xCur of 0 would give 50
        // alone.
        GameScreen.infoGame.updatePoiterAll();
        Assert.True(GameScreen.isMoveCamera);
        Assert.Equal(camera.xCam + 50, GameScreen.xCur - GameScreen.xMoveCam);
    }

    /// <summary>A monster and a player may share an id.</summary>
    [Fact]
    public void TapsOnOneSpotGoThroughAllWhoStandThere()
    {
        MainObject[] crowd = [TestMonsters.create(3, id: 5), .. new[] { 5, 6, 7 }.Select(id => new Other_Players(id, MainObject.CAT_PLAYER, "Tấm " + id, 0, 0))];
        foreach (var actor in crowd)
        {
            (actor.x, actor.y) = (player.x + 30, player.y);
            (actor.toX, actor.toY) = (actor.x, actor.y);
            GameScreen.addPlayer(actor);
        }

        // ToArray makes the five taps happen once; a lazy query would tap again at each use below.
        var chosen = Enumerable.Range(0, 5).Select(_ =>
        {
            var camera = MainScreen.cameraMain;
            // The focus is cleared before each tap, so moving on to the next actor cannot rest on
            // ObjFocus.
            GameScreen.ObjFocus = null;
            (GameCanvas.px, GameCanvas.py) = (player.x + 30 - camera.xCam, player.y - 10 - camera.yCam);
            GameCanvas.isPointerSelect = true;
            GameScreen.infoGame.updatePoiterAll();
            return GameScreen.ObjFocus;
        }).ToArray();
        // Four actors stand there, so the fifth tap is back at the first. The monster and the
        // player with id 5 count as two.
        Assert.Equal(4, chosen.Distinct().Count());
        Assert.Equal(chosen[0], chosen[4]);
    }

    [Fact]
    public void NoticesAndNamesLeaveRoomForCounters()
    {
        GameCanvas.minimap.setSize();
        var high = noticeRow();
        receive(Cmd_Message.UPDATE_INFO_CLAN_HOLD, (sbyte)1, (sbyte)2, (short)90, "Một", (short)90, "Hai");
        Assert.True(noticeRow() >= GameScreen.vecTimecountDown.elementAt(1)!.bottom);
        GameScreen.vecTimecountDown.removeAllElements();
        GameScreen.isShowHoiSinh = true;
        Assert.True(noticeRow() >= TitleBoxes.bottom);
        GameScreen.isShowHoiSinh = false;
        step(60);
        Assert.Equal(high, noticeRow());
    }

    [Fact]
    public void CountdownsKeepTheirRowsAndEnd()
    {
        receive(Cmd_Message.UPDATE_INFO_CLAN_HOLD, (sbyte)1, (sbyte)2, (short)0, "Một", (short)2, "Hai");
        var countdown = GameScreen.vecTimecountDown.elementAt(0)!;
        // The entry with 0 seconds makes no countdown; the one with 2 seconds is left.
        Assert.Equal(1, GameScreen.vecTimecountDown.size());
        for (var i = 0; i < 2; i++)
        {
            Assert.False(countdown.wantdestroy);
            machine.clock.utcMillis += 1000;
            countdown.update();
        }

        Assert.True(countdown.wantdestroy);

        // One that was cut short changes nothing.
        receive(Cmd_Message.UPDATE_INFO_CLAN_HOLD, (sbyte)1, (sbyte)100, (short)5);
        // The message promises 100 entries and ends after one number, without a name; the list
        // keeps the size it had.
        Assert.Equal(1, GameScreen.vecTimecountDown.size());
    }

    [Fact]
    public void TheWayBackToTheBattleCountsDown()
    {
        var countdown = new ReturnCountdown();
        countdown.start(53, machine.clock.utcMillis, 30);
        Assert.EndsWith(" 30s", countdown.text);
        machine.clock.utcMillis += 3000;
        countdown.update();
        Assert.EndsWith(" 27s", countdown.text);
    }

    /// <summary>
    /// On 60 pixels, 95 of 100 fills 57, 1 of 10,000 still shows 1, 150 of 100 stops at 60, and a
    /// zero value or limit gives 0. In the last row value times length would overflow a long, and
    /// the exact share lies just under 30, so cutting off the fraction would give 29.
    /// </summary>
    [Theory]
    [InlineData(95, 100, 60, 57)]
    [InlineData(1, 10_000, 60, 1)]
    [InlineData(150, 100, 60, 60)]
    [InlineData(0, 100, 60, 0)]
    [InlineData(5, 0, 60, 0)]
    [InlineData(long.MaxValue / 2, long.MaxValue, 60, 30)]
    public void ABarShowsItsShare(long value, long most, int length, int fill) => Assert.Equal(fill, PlayerPanel.fillOf(value, most, length));

    [Fact]
    public void DoubleExperienceCatchesUpMinuteByMinute()
    {
        (Player.timeX2, Player.timeSetX2) = (61, GameCanvas.timeNow - 125_000);
        // 125 seconds hold two full minutes, and each call takes off at most one: 61 becomes 60,
        // then 59, and the 5 seconds left over change nothing on the third call.
        Assert.Equal(["1h0'", "59'", "59'"], Enumerable.Range(0, 3).Select(_ => GameScreen.infoGame.getTimex2()));
    }

    private int noticeRow()
    {
        step();
        return GameScreen.infoGame.yNotices;
    }
}
