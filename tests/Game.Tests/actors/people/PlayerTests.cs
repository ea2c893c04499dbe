/*
 * Drives the player with keys, taps and game steps, and checks where he ends up and what he tells
 * the server. The constructor starts the recording of requests, puts a healthy player at (60, 60)
 * and shows the game screen. Tests then press or click, let steps pass and compare place, action,
 * road or recorded requests. Taps are given in screen coordinates, so the camera's place is
 * subtracted from a place in the world.
 */
namespace Vardeen.Game.Tests.Actors.People;

/// <summary>The player on a meadow of 12 by 8 tiles.</summary>
public sealed class PlayerTests : WorldTests
{
    /// <summary>
    /// Collects what the player sends from the constructor on; tests that count messages clear it
    /// first, so that earlier ones don't add to the number.
    /// </summary>
    private readonly SentRequests requests;

    public PlayerTests()
    {
        requests = SentRequests.watch();
        setMap(12, 8);
        player.maxHp = 100;
        player.health.tell(100);
        GameScreen.gI().Show();
        (player.x, player.y) = (60, 60);
        player.resetXY();
    }

    /// <summary>
    /// A held key moves him 6 pixels a step, so three steps to the left lead from 60 to 42. After
    /// the release two more steps must add nothing.
    /// </summary>
    [Theory]
    [InlineData(Key.Left, MainObject.DIR_LEFT, -6, 0)]
    [InlineData(Key.D, MainObject.DIR_RIGHT, 6, 0)]
    [InlineData(Key.W, MainObject.DIR_UP, 0, -6)]
    [InlineData(Key.Down, MainObject.DIR_DOWN, 0, 6)]
    public void HeldKeysWalk(Key key, int direction, int dx, int dy)
    {
        GameCanvas.keyPressed(MyKeyMap.map(key));
        step(3);
        Assert.Equal((60 + 3 * dx, 60 + 3 * dy, direction), (player.x, player.y, player.Direction));
        GameCanvas.keyReleased(MyKeyMap.map(key));
        step(2);
        Assert.Equal((60 + 3 * dx, MainObject.AC_STAND), (player.x, player.Action));
    }

    [Fact]
    public void ADialogStopsWhoWalksByKeys()
    {
        GameCanvas.keyPressed(MyKeyMap.map(Key.Right));
        step(2);
        GameCanvas.start_Ok_Dialog("Chào");
        step(10);
        // Two steps of 6 lead from 60 to 72. The key is still held, so it is the dialog that stops
        // him during the ten steps after.
        Assert.Equal((72, MainObject.AC_STAND), (player.x, player.Action));
    }

    /// <summary>Whatever else the keys do, they leave the player free.</summary>
    [Fact]
    public void NoKeyKeepsThePlayerFromWalking()
    {
        foreach (var each in Enum.GetValues<Key>())
        {
            key(each);
            step();
        }

        // The keys tried above may have moved him, so the distance counts from here: three steps
        // of 6 make 18.
        var before = player.x;
        GameCanvas.keyPressed(MyKeyMap.map(Key.Right));
        step(3);
        Assert.Equal(before + 18, player.x);
    }

    [Fact]
    public void ATapOnTheGroundIsWalkedToAndTold()
    {
        click(200 - MainScreen.cameraMain.xCam, 110 - MainScreen.cameraMain.yCam);
        machine.clock.utcMillis += 300;
        step(60);
        // Tiles are compared, not pixels, because the walk needs to end on the tapped tile and not
        // on the exact point.
        Assert.Equal((200 / Side, 110 / Side, MainObject.AC_STAND), (player.x / Side, player.y / Side, player.Action));
        Assert.Null(player.posTransRoad);
        Assert.Contains(requests.sent, static message => message.command == Cmd_Message.OBJECT_MOVE);
    }

    /// <summary>A dialog or a window over the world takes the keys, but not the walk.</summary>
    [Fact]
    public void WhoeverHasArrivedUnderAWindowIsSilent()
    {
        click(200 - MainScreen.cameraMain.xCam, 110 - MainScreen.cameraMain.yCam);
        GameCanvas.start_Ok_Dialog("Xin chào");
        step(60);
        Assert.Null(player.posTransRoad);
        requests.sent.Clear();
        // Sixty steps of 34 ms make about two seconds. A player who kept reporting, as the one at
        // the wall below does, would send at least five messages in that time; here one late
        // report is allowed.
        for (var i = 0; i < 60; i++)
        {
            machine.clock.utcMillis += 34;
            step();
        }

        Assert.InRange(requests.sent.Count(static message => message.command == Cmd_Message.OBJECT_MOVE), 0, 1);
    }

    [Fact]
    public void WhoeverPushesAgainstAWallGoesOnReporting()
    {
        GameCanvas.keyPressed(MyKeyMap.map(Key.Left));
        // A hundred steps of 6 pixels are far more than the 60 that lie between him and the left
        // edge, so he stands against it when the counting begins.
        step(100);
        var place = player.x;
        requests.sent.Clear();
        for (var i = 0; i < 60; i++)
        {
            machine.clock.utcMillis += 34;
            step();
        }

        Assert.Equal(place, player.x);
        // Five to nine reports in 2040 ms mean one about every 230 to 410 ms, although his place
        // doesn't change.
        Assert.InRange(requests.sent.Count(static message => message.command == Cmd_Message.OBJECT_MOVE), 5, 9);
    }

    [Fact]
    public void AKeyTakesOverFromARoad()
    {
        click(200 - MainScreen.cameraMain.xCam, 110 - MainScreen.cameraMain.yCam);
        step(5);
        // Makes sure that he is still on the road after five steps; otherwise the key would have
        // nothing to take over from.
        Assert.NotNull(player.posTransRoad);
        GameCanvas.keyPressed(MyKeyMap.map(Key.Left));
        step(2);
        Assert.Null(player.posTransRoad);
        Assert.Equal(MainObject.DIR_LEFT, player.Direction);
    }

    [Fact]
    public void ATapOnAnExitLeadsToIt()
    {
        // The exit lies in the last of the twelve columns. The tap falls 8 pixels to the right of
        // it and 5 above, and still has to lead to the exit's tile.
        LoadMap.vecPointChange.addElement(new Point(11 * Side + 12, 60));
        click(11 * Side + 20 - MainScreen.cameraMain.xCam, 55 - MainScreen.cameraMain.yCam);
        step(60);
        Assert.Equal((11, 2), (player.x / Side, player.y / Side));
    }

    [Fact]
    public void TapsGoThroughThoseWhoStandTogether()
    {
        // The dead monster stands nearer to the tapped point than three of the living, so it would
        // turn up in the list if the dead could be chosen. Four living ones need four taps, and
        // the fifth begins again with the first.
        MainObject first = add(2, 90, 60), second = add(3, 92, 60), third = add(5, 92, 60), fourth = add(6, 92, 60), dead = add(4, 91, 60, MainObject.CAT_MONSTER);
        dead.Action = MainObject.AC_DIE;
        var chosen = new List<MainObject?>();
        for (var i = 0; i < 5; i++)
        {
            click(90 - MainScreen.cameraMain.xCam, 60 - MainScreen.cameraMain.yCam);
            chosen.Add(GameScreen.ObjFocus);
        }

        Assert.Equal([first, second, third, fourth, first], chosen);
    }

    [Fact]
    public void ADeadPlayerIsOfferedTheWayBack()
    {
        player.health.tell(0);
        step(2);
        var screen = GameScreen.gI();
        Assert.Equal((MainObject.AC_DIE, player.cmdRevice, player.cmdVeLang), (player.Action, screen.left, screen.right));
        player.cmdRevice.perform();
        Assert.Equal(1, requests.sent.Single(static message => message.command == Cmd_Message.GO_HOME).getData()![0]);
        // Life comes back in two parts, health and action; the step after them is what puts the
        // usual commands back on the screen.
        player.health.tell(5);
        player.Action = MainObject.AC_STAND;
        step();
        Assert.Equal((screen.cmdMenu, null), (screen.left, screen.right));

        // Teams return to their battles together.
        GameCanvas.loadmap.idMap = 54;
        player.health.tell(0);
        step(2);
        // On this map the same death changes the action but leaves the commands as they were, so
        // no way back is offered.
        Assert.Equal((MainObject.AC_DIE, screen.cmdMenu, null), (player.Action, screen.left, screen.right));
    }

    [Fact]
    public void ADeadPlayerStaysWhereHeFell()
    {
        click(200 - MainScreen.cameraMain.xCam, 110 - MainScreen.cameraMain.yCam);
        step(5);
        player.health.tell(0);
        step();
        // Taken after the step in which he died, with the first road unfinished. Neither the rest
        // of that road nor the tap on the exit may move him from here.
        var fell = (player.x, player.y);
        LoadMap.vecPointChange.addElement(new Point(11 * Side + 12, 60));
        click(11 * Side + 12 - MainScreen.cameraMain.xCam, 60 - MainScreen.cameraMain.yCam);
        step(10);
        Assert.Equal((fell, MainObject.AC_DIE), ((player.x, player.y), player.Action));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoIsHeldOnTheWayGoesOnWithoutCuttingCorners(bool isBound)
    {
        // Replaces the meadow by one with a wall across columns 1 to 7 of the fourth row. The goal
        // lies two tiles straight below him, so the way has to lead round an end of the wall.
        setMap("............", "............", "............", ".#######....", "............", "............", "............", "............");
        click(60 - MainScreen.cameraMain.xCam, 110 - MainScreen.cameraMain.yCam);
        for (var i = 0; i < 90; i++)
        {
            // He is held at steps 5, 20, 35, 50, 65 and 80, for 100 ms or about three steps of 33
            // ms each time. A road that ran on without him would then pull him straight across the
            // wall, which the check of his tile in each step would show.
            if (i % 15 == 5)
            {
                (player.statuses.isBinded, player.statuses.isStun) = (isBound, !isBound);
                player.statuses.timeBind = player.statuses.timeStun = machine.clock.utcMillis + 100;
            }

            machine.clock.utcMillis += 33;
            step();
            Assert.Equal(LoadMap.T_MAP_NORMAL, map.getTile(player.x, player.y));
        }

        Assert.Equal((2, 4), (player.x / Side, player.y / Side));
    }

    [Fact]
    public void TapsOnGroundWithoutAWayLeaveTheRoadAsItIs()
    {
        // Adds a tile at column 10, row 5 that is closed in on all sides: open ground, but with no
        // way to it.
        setMap("............", "............", "............", ".#######....", ".........###", ".........#.#", ".........###", "............");
        click(60 - MainScreen.cameraMain.xCam, 110 - MainScreen.cameraMain.yCam);
        for (var i = 0; i < 45; i++)
        {
            if (i > 5)
            {
                // Tapped again in every step from the seventh on. If such a tap dropped the road
                // or began it anew, he would not reach the first goal within the 45 steps.
                click(10 * Side + 12 - MainScreen.cameraMain.xCam, 5 * Side + 12 - MainScreen.cameraMain.yCam);
            }

            step();
            Assert.Equal(LoadMap.T_MAP_NORMAL, map.getTile(player.x, player.y));
        }

        Assert.Equal((2, 4), (player.x / Side, player.y / Side));
    }

    [Fact]
    public void LettersAnswerAChallengeAndDoNothingElse()
    {
        GameCanvas.keyPressed(MyKeyMap.map(Key.U));
        Assert.False(GameCanvas.isKeyPressed(27));
        GameScreen.ObjFocus = new MonsterWalk(1, new CatalogyMonster(0, 1, 1, 0, ""), 50, 50) { typeBoss = MainObject.MON_CAPCHAR };
        var keys = new[] { Key.R, Key.T, Key.Y, Key.U, Key.I };
        Array.ForEach(keys, key => GameCanvas.keyPressed(MyKeyMap.map(key)));
        // Looks through all codes from 0 to 40, so a letter that set a second code besides its
        // answer would lengthen the list and fail.
        Assert.Equal([21, 22, 23, 24, 25], Enumerable.Range(0, 41).Where(GameCanvas.isKeyPressed));
    }

    [Fact]
    public void InAChallengeAKeyAnswersLikeTheCellThatBearsItsNumber()
    {
        GameScreen.ObjFocus = new MonsterWalk(1, new CatalogyMonster(0, 1, 1, 0, ""), 50, 50) { typeBoss = MainObject.MON_CAPCHAR };
        Assert.Equal("", answersTo(Key.Return));
        Assert.Equal("12345", answersTo(Key.R, Key.T, Key.Y, Key.U, Key.I));
        // Cell 0 goes with the key 1 and so on, and (cell + 1) % 10 gives the last cell, 9, the
        // key 0. Key and click on the same cell must give the same answer.
        for (var cell = 0; cell < 10; cell++)
        {
            // The last four cells answer nothing.
            var answer = cell < 6 ? PaintInfoGameScreen.mValueChar[cell] : "";
            Assert.Equal(answer, answersTo(Key.Digit0 + (cell + 1) % 10));
            // Without keys this just empties the answer, so that the click below is judged alone.
            answersTo();
            click(PaintInfoGameScreen.xPaintSkill + 32 * cell + 5, PaintInfoGameScreen.yPaintSkill);
            Assert.Equal(answer, MainObject.strCapchar);
        }

        string answersTo(params Key[] keys)
        {
            // Both the list and the text are emptied, so the returned text comes from these keys
            // and from nothing before.
            MainObject.vecCapchar.removeAllElements();
            MainObject.strCapchar = "";
            Array.ForEach(keys, key);
            return MainObject.strCapchar;
        }
    }

    [Fact]
    public void WhoKeepsAStallIsAskedBeforeWalking()
    {
        player.setNameStore("Rẻ lắm");
        GameCanvas.keyPressed(MyKeyMap.map(Key.Left));
        step(2);
        // Two steps with the key held would have led to 48.
        Assert.Equal(60, player.x);
        Assert.IsType<MsgDialog>(GameCanvas.currentDialog);
    }

    [Fact]
    public void APlaceChangedWithoutWalkingIsToldOnce()
    {
        machine.clock.utcMillis += 1000;
        step(30);
        // Whatever the steps before sent is dropped, so that the single message counted below
        // answers the shift of 5 pixels. Messages of any kind count, not just moves.
        requests.sent.Clear();
        player.x += 5;
        step(30);
        Assert.Single(requests.sent);
    }
}
