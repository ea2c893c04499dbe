/*
 * Checks the message dialogs by driving them as a player would: a test opens a dialog through
 * GameCanvas, sends keys, clicks or steps with helpers inherited from Hands, then reads the
 * dialog, its Target or static settings. Target collects the performed commands as pairs of index
 * and sub-index, so order and count can be compared. GameCanvas, Player, MsgDialog and
 * GlobalLogicHandler hold static state, so each test sets what it relies on before it opens a
 * dialog. Buttons are found from the dialog's own position and size, which are read after it is
 * open.
 */
namespace Vardeen.Game.Tests.Ui;

[Collection("game")]
public sealed class MsgDialogTests : Hands
{
    private readonly Target target = new();

    /// <summary>
    /// Reads the current dialog anew at each use, so a test that wants to notice a replacement
    /// keeps the old one in a local first. The cast fails if another kind of dialog is open, and
    /// with none open the next member access fails.
    /// </summary>
    private static MsgDialog top => (MsgDialog)GameCanvas.currentDialog!;

    [Fact]
    public void AQuestionHasItsCommandOnTheLeftAndCloseOnTheRight()
    {
        GameCanvas.start_Left_Dialog("Bán vật phẩm này?", new iCommand("Bán", 50, target));
        var y = top.yDia + top.hDia - 23;
        // The left button is centred 45 units left of the middle. A command made without a
        // sub-index reports -1, and the dialog stays open after it, as the second click still
        // needs its position.
        click(top.xDia + top.wDia / 2 - 45, y);
        Assert.Equal([(50, -1)], target.commands);

        click(top.xDia + top.wDia / 2 + 45, y);
        Assert.Null(GameCanvas.currentDialog);
    }

    /// <summary>Every button stands below the text and on the screen.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(9)]
    public void AQuestionHasRoomForAllItsAnswers(int answers)
    {
        // The class name is needed because the local variable hides the inherited method of the
        // same name.
        var rows = MsgDialogTests.rows(answers, target);
        GameCanvas.start_Select_Dialog("Chọn", rows);
        Assert.True(top.yDia >= 0 && top.yDia + top.hDia <= GameCanvas.h);
        for (var i = 0; i < answers; i++)
        {
            // Positions are read from the commands that were handed in, so this relies on the
            // dialog placing those very objects. The offset of 27 + 15 keeps the highest row clear
            // of the text.
            Assert.InRange(rows.elementAt(i)!.yCmd, top.yDia + 27 + 15, top.yDia + top.hDia);
        }
    }

    [Fact]
    public void ALongNoticeScrollsToItsEnd()
    {
        GameCanvas.start_Ok_Dialog(string.Join('\n', Enumerable.Range(0, 60).Select(i => "dòng " + i)));
        Assert.True(top.yDia >= 0);
        var g = new mGraphics();
        var first = lowestLetter();
        // One key for each of the 60 lines is enough to reach the end, and the steps after the
        // loop give the scrolling time to settle.
        for (var i = 0; i < 60; i++)
        {
            key(Key.Down);
        }

        step(30);
        Assert.NotEqual(first, lowestLetter());

        (float, int) lowestLetter()
        {
            g.reset();
            machine.screen.quads.Clear();
            top.paint(g);
            g.reset();
            Assert.All(machine.screen.quads, quad => Assert.InRange(quad.c.y, 0, 2 * GameCanvas.h));
            return (machine.screen.quads.Max(quad => quad.c.y), machine.screen.quads.Count);
        }
    }

    [Fact]
    public void ReturnWithoutAChoiceFailsNowhere()
    {
        GameScreen.player = new Player(1, 0, "An", 0, 0);
        // With no skills to list, the panel has nothing that Left or Return could choose, yet
        // Return must still close it.
        MsgDialog.MaxSkillBuff = 0;
        GameCanvas.start_Auto_Buff();
        key(Key.Left);
        key(Key.Return);
        Assert.Null(GameCanvas.subDialog);

        Player.party = new MainParty("An", 1, 0, 0);
        GameCanvas.start_Party_Dialog();
        key(Key.Right);
        // The party vanishes while one of its rows may be chosen. The step lets the panel notice
        // before Return arrives.
        Player.party = null;
        step();
        key(Key.Return);
        Assert.Null(GameCanvas.subDialog);
    }

    [Fact]
    public void ArrowsChooseAnAnswerWithoutGoingRound()
    {
        GameCanvas.start_Select_Dialog("Chọn", rows(3, target));
        key(Key.Left);
        key(Key.Return);
        // From answer 0, four presses go 1, 2, 2, 2. The earlier Left stayed at 0 in the same way,
        // so the two Returns give sub-indexes 0 and 2.
        for (var i = 0; i < 4; i++)
        {
            key(Key.Right);
        }

        key(Key.Return);

        Assert.Equal([(50, 0), (50, 2)], target.commands);
    }

    /// <summary>A notice may come while the player walks, fights or presses a button.</summary>
    [Fact]
    public void WhatWasHeldBeforeAQuestionCameDoesNotAnswerIt()
    {
        // Finger and Fire key both go down before the dialog exists. The finger is then lifted
        // right on its left button, which would count as a click if the press had begun there.
        press(GameCanvas.hw - 45, 222);
        GameCanvas.keyPressed(MyKeyMap.Fire);
        step();
        GameCanvas.start_Left_Dialog("Bán vật phẩm này?", new iCommand("Bán", 50, target));
        step();
        release(top.xDia + top.wDia / 2 - 45, top.yDia + top.hDia - 23);
        step();
        Assert.Empty(target.commands);

        // Once the old key is let go, a fresh Return answers, and exactly once.
        GameCanvas.keyReleased(MyKeyMap.Fire);
        key(Key.Return);
        Assert.Single(target.commands);
    }

    [Fact]
    public void AWaitingNoticeGivesUpAtIts1201stUpdate()
    {
        GameCanvas.start_Wait_Dialog("Vui lòng chờ.", null);
        var notice = top;
        // The count is in updates, not in clock time: 1200 leave the notice alone and the next one
        // replaces it, marks the connection as lost and sets the next login 30000 milliseconds
        // ahead.
        step(1200);
        Assert.Same(notice, top);

        step();
        Assert.NotSame(notice, top);
        Assert.True(GlobalLogicHandler.isDisConect);
        Assert.Equal(machine.clock.utcMillis + 30000, GlobalLogicHandler.timeReconnect);
    }

    [Fact]
    public void WhateverMessageIsOnTopLogsInAgainWhenItIsTime()
    {
        GameCanvas.listServer = [["Vardeen", "ws://127.0.0.1:1"]];
        LoginScreen.username = "hiepsi";
        GlobalLogicHandler.isDisConect = true;
        GlobalLogicHandler.timeReconnect = machine.clock.utcMillis + 5000;
        GameCanvas.start_Ok_Dialog("Thông báo");
        var notice = top;
        // Five steps don't reach the time set above, so the notice stays. Moving the clock by hand
        // then makes the very next step replace it.
        step(5);
        Assert.Same(notice, top);

        machine.clock.utcMillis += 5000;
        step();
        Assert.NotSame(notice, top);

        // Called directly instead of through a button. Index 7 clears the waiting state and leaves
        // no dialog open.
        top.commandTab(7, -1);
        Assert.False(GlobalLogicHandler.isDisConect);
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void PotionThresholdsStopAtTheirEndsByKeyAndStartAgainByTap()
    {
        MsgDialog.mHPMP[0] = 80;
        GameCanvas.start_Auto_HPMP_Dialog();
        // The threshold moves by 10: 80 becomes 90 and the second Right changes nothing. A tap on
        // the same row at 90 goes round to 10, where Left stops again.
        key(Key.Right);
        key(Key.Right);
        Assert.Equal(90, MsgDialog.mHPMP[0]);

        click(top.xDia + 30, top.yDia + GameCanvas.hCommand + 15);
        Assert.Equal(10, MsgDialog.mHPMP[0]);
        key(Key.Left);
        Assert.Equal(10, MsgDialog.mHPMP[0]);
    }

    /// <summary>How far each row is turned, and what is picked up then: a blue sword, a violet one, and a potion for health.</summary>
    [Theory]
    [InlineData(0, 0, 0, true, true, true)]
    [InlineData(2, 0, 0, false, true, true)]
    [InlineData(-1, 2, 0, false, false, false)]
    [InlineData(0, 0, 1, false, false, true)]
    public void WhatThePanelOffersIsPickedUpAndToldAgain(int colour, int potions, int equipment, bool blue, bool violet, bool potion)
    {
        // The object is dropped, so only what its constructor does to shared state can matter
        // here.
        new T();
        GameScreen.player = new Player(1, 0, "An", 0, 0);
        GameCanvas.start_Auto_Item_Dialog();
        // The three numbers follow the rows from top to bottom, and Down leads to the next row. A
        // negative number means Left: one Left from the first colour goes round to the last, hence
        // ^1 in the expected text.
        foreach (var turns in new[] { colour, potions, equipment })
        {
            for (var i = 0; i < Math.Abs(turns); i++)
            {
                key(turns < 0 ? Key.Left : Key.Right);
            }

            key(Key.Down);
        }

        key(Key.Return);
        // Sends the choices through their stored form and back, so a mistake in either encoding or
        // decoding shows up in what is picked up.
        MainRMS.setLoadAuto(MainRMS.encodeAuto()!);
        GameScreen.player.update();
        Assert.Equal((blue, violet, potion), (takes(MainObject.CAT_ITEM, MainTabNew.COLOR_BLUE), takes(MainObject.CAT_ITEM, MainTabNew.COLOR_VIOLET), takes(MainObject.CAT_POTION, 0)));
        var rows = T.mValueAutoItem;
        Assert.Equal([rows[0][colour < 0 ? ^1 : colour], rows[1][potions], rows[2][equipment]], Player.autoItem!.describe());

        static bool takes(sbyte kind, int colour) => Player.setGetItem(new MainObject { typeObject = kind, colorName = (sbyte)colour });
    }

    [Fact]
    public void ABuffThatIsNotLearnedStaysOff()
    {
        // Row 0 belongs to skill 3, which gets level 0 below, and row 1 to skill 4 with level 1.
        // Only the second can be switched on; the first attempt opens a message instead.
        MsgDialog.Autobuff = [[3, 0, 0], [4, 0, 1]];
        Player.mCurentLvSkill[3] = 0;
        Player.mCurentLvSkill[4] = 1;

        MsgDialog.setAutoBuff(0);
        Assert.Equal((0, 0), (MsgDialog.Autobuff[0][1], Player.isAutoBuff));
        Assert.NotNull(GameCanvas.currentDialog);

        MsgDialog.setAutoBuff(1);
        Assert.Equal(1, Player.isAutoBuff);
        // The same call again switches the buff off.
        MsgDialog.setAutoBuff(1);
        Assert.Equal(0, Player.isAutoBuff);
    }

    [Fact]
    public void ThePartyPanelGrowsWithTheParty()
    {
        GameScreen.player = new Player(1, 0, "An", 0, 0);
        Player.party = new MainParty("An", 1, 0, 0);
        GameCanvas.start_Party_Dialog();
        var panel = GameCanvas.subDialog!;
        var height = panel.hDia;
        Player.party.addObjParty("Bình", 1, 0, 0);
        step();
        // One more member adds 35 units of height, seen only after a step. The click further down
        // reads the position afresh, since the panel may have changed size again.
        Assert.Equal(height + 35, panel.hDia);

        Player.party = null;
        step();
        click(panel.xDia + panel.wDia - 12, panel.yDia + 10);
        Assert.Null(GameCanvas.subDialog);
    }

    [Fact]
    public void ABoxShowsAnItemEveryFiveStepsAndCanThenBeClosed()
    {
        GameCanvas.start_Open_Box("Rương", null, [new MainItem(), new MainItem()], MsgDialog.BOX_QUEST, 0);
        // Two items at five steps each take ten steps. The first Return after that still leaves
        // the box open and the second closes it.
        step(10);
        key(Key.Return);
        Assert.NotNull(GameCanvas.currentDialog);

        key(Key.Return);
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void SoundSwitchesApplyAndAreKept()
    {
        GameCanvas.start_Volume_Dialog();
        // A single Right turns the music off and leaves the sounds on. Return then closes the
        // dialog, and the choice is found both in mSound and in the stored record.
        key(Key.Right);
        key(Key.Return);

        Assert.Null(GameCanvas.currentDialog);
        Assert.False(mSound.isMusic);
        Assert.True(mSound.isSound);
        Assert.Equal(new sbyte[] { 1, 0 }, CRes.loadRMS("isVolume"));
    }
}
