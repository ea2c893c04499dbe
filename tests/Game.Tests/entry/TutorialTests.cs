/*
 * Checks the tutorial, whose position is the pair Step and Next of GameScreen.help. Tests set a
 * pair, call setNext() to present it and updateHelp() to let time pass, then look at the dialog,
 * the mark in help.p, the finger or the SAVE_RMS messages. setStep_Next() serves as a question
 * here: it is true while the tutorial stands at the given pair. The pair, the dialog, the screen,
 * the player's belongings and the texts are shared static state, so they are set before setNext()
 * is called.
 */
namespace Vardeen.Game.Tests.Entry;

public sealed class TutorialTests : EntryTests, IDisposable
{
    private static MainHelp help => GameScreen.help;

    public TutorialTests()
    {
        // The lessons move only on map 0; on another map setNext() saves nothing.
        GameCanvas.loadmap.idMap = 0;
        GameScreen.gI().Show();
    }

    // What the server has kept, and where the tutorial goes on.
    [Theory]
    [InlineData(new sbyte[0], 0, -5)]
    [InlineData(new sbyte[] { 2, 4 }, 2, 4)]
    [InlineData(new sbyte[] { -1, 0 }, -1, 0)]
    [InlineData(new sbyte[] { 3 }, -1, 0)]
    public void ItGoesOnWhereItWasSaved(sbyte[] saved, int step, int next)
    {
        // No bytes mean a newcomer, who starts at (0, -5). A single byte is no whole pair and
        // counts as finished, just like the saved pair (-1, 0).
        help.LoadStep(saved);
        Assert.True(help.setStep_Next(step, next));
    }

    // A pair, the short tutorial or the whole one, the pair after it and what is saved on the way.
    [Theory]
    [InlineData(2, 4, false, 2, 4, "2,4")]
    [InlineData(2, 5, false, 2, 5, "")]
    [InlineData(1, 8, false, 1, 8, "")]
    [InlineData(1, 8, true, 1, 9, "1,9")]
    [InlineData(7, 1, true, 8, 0, "8,0")]
    public void LessonsAreSavedAndSkipped(int step, int next, bool isEnglish, int stepAfter, int nextAfter, string saved)
    {
        GameCanvas.isVN_Eng = !isEnglish;
        (help.Step, help.Next) = (step, next);
        // setNext() may pass over pairs before it settles: in the short tutorial (1, 8) becomes
        // (1, 9) and (7, 1) becomes (8, 0). Only some pairs are saved, so (2, 5) sends nothing.
        help.setNext();
        Assert.True(help.setStep_Next(stepAfter, nextAfter));
        // The first four bytes precede the saved pair and are cut off. A second message would add
        // another pair after a space and fail.
        Assert.Equal(saved, string.Join(' ', sent(Cmd_Message.SAVE_RMS).Select(message => string.Join(',', message.getData()![4..]))));
    }

    /// <summary>
    /// choose() may have put the texts of another language in place, so they are set back for the
    /// tests that follow.
    /// </summary>
    public void Dispose() => _ = new T();

    [Fact]
    public void NothingMovesOnOtherMaps()
    {
        GameCanvas.loadmap.idMap = 3;
        (help.Step, help.Next) = (2, 4);
        help.setNext();
        Assert.Empty(sent(Cmd_Message.SAVE_RMS));
    }

    [Fact]
    public void AClosedLessonComesBackAfterNineteenStepsWithoutADialog()
    {
        (help.Step, help.Next) = (2, 4);
        GameCanvas.end_Dialog();
        // The pair (2, 4) is saved whenever it is presented, so the message tells that the lesson
        // came back: not within eighteen updates, but at the nineteenth.
        for (var i = 0; i < 18; i++)
        {
            help.updateHelp();
        }

        Assert.Empty(sent(Cmd_Message.SAVE_RMS));
        help.updateHelp();
        Assert.Single(sent(Cmd_Message.SAVE_RMS));
    }

    /// <summary>Under way to a lesson, at its end, and while the player looks around.</summary>
    [Theory]
    [InlineData(0, -4)]
    [InlineData(0, -3)]
    [InlineData(2, 4)]
    public void AQuestionOfTheServerIsNotClosedByALesson(int step, int next)
    {
        (help.Step, help.Next) = (step, next);
        GameCanvas.start_Ok_Dialog("Một?");
        var question = Assert.IsType<MsgDialog>(GameCanvas.currentDialog);
        // The mark that keeps lessons away from this dialog. Without it the box would count as one
        // a lesson may replace.
        question.isFromServer = true;
        help.setNext();
        // Two hundred updates are far more than the nineteen after which a lesson returns, so the
        // question has withstood several attempts.
        for (var i = 0; i < 200; i++)
        {
            help.updateHelp();
        }

        Assert.Equal((question, true), (GameCanvas.currentDialog, help.setStep_Next(step, next)));
        GameCanvas.end_Dialog();
        for (var i = 0; i < 200; i++)
        {
            help.updateHelp();
        }

        // After the question is closed the tutorial has to show some life: either a mark is placed
        // or it has moved on to another pair.
        Assert.True(help.p != null || !help.setStep_Next(step, next));
    }

    /// <summary>On the map, in the character window, and the question whether there shall be lessons at all.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    [InlineData(2, 5)]
    public void WhatALessonSaysComesBackFromUnderANotice(int step, int next)
    {
        // Without these belongings the lessons about them would be left out and the pair would
        // change.
        own();
        GameCanvas.currentScreen = step == 0 ? GameCanvas.game : GameCanvas.AllInfo;
        (help.Step, help.Next) = (step, next);
        help.setNext();
        help.timeReset = 0;
        // Only the text is kept, because the lesson may return in a new dialog object.
        var words = GameCanvas.currentDialog!.strinfo;
        GameCanvas.start_Ok_Dialog("Máy chủ sắp bảo trì");
        pass();
        Assert.NotEqual(words, GameCanvas.currentDialog.strinfo);
        MainDialog.closeDialog();
        pass();
        // The notice is gone and the lesson speaks again with the same words, still at the same
        // pair.
        Assert.Equal(words, GameCanvas.currentDialog?.strinfo);
        Assert.True(help.setStep_Next(step, next));
    }

    /// <summary>A tap that shall revive them must not go to a lesson.</summary>
    [Fact]
    public void TheDeadAreNotTaught()
    {
        own();
        (help.Step, help.Next) = (0, 1);
        help.setNext();
        var words = GameCanvas.currentDialog!.strinfo;
        // Death takes the dialog away within the updates that follow, but leaves the pair alone,
        // so the same words return once the player stands again.
        GameScreen.player.Action = MainObject.AC_DIE;
        pass();
        Assert.Null(GameCanvas.currentDialog);
        GameScreen.player.Action = MainObject.AC_STAND;
        pass();
        Assert.Equal(words, GameCanvas.currentDialog?.strinfo);
    }

    /// <summary>Neither what is told next, nor the question whether there shall be lessons.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    public void ALessonWaitsUntilTheMenuIsClosed(int step, int next)
    {
        own();
        // The menu has to be open before setNext(), which then holds its dialog back until updates
        // run with the menu closed.
        GameCanvas.menu2.startAt_NPC(null, "Chào", 0, 0, false, 0);
        (help.Step, help.Next) = (step, next);
        help.setNext();
        pass();
        Assert.Null(GameCanvas.currentDialog);
        GameCanvas.menu2.doCloseMenu();
        pass();
        Assert.NotNull(GameCanvas.currentDialog);
    }

    /// <summary>A click on the fingertip does what the bubble asks for.</summary>
    [Theory]
    [InlineData(512, 300)]
    [InlineData(480, 320)]
    public void TheHandTouchesTheTabThatIsMeant(int w, int h)
    {
        (GameCanvas.w, GameCanvas.h) = (w, h);
        // The layout of the tabs is computed from the screen size, so this has to follow the
        // change of w and h.
        MainTabNew.initStatics();
        own();
        GameCanvas.AllInfo.Show(GameCanvas.game);
        foreach (var (step, next, tab) in new[] { (3, 8, MainTabNew.EQUIP), (7, 9, MainTabNew.SKILLS), (9, 1, MainTabNew.QUEST), (2, 4, MainTabNew.INVENTORY), (7, 6, MainTabNew.MY_INFO) })
        {
            // Dialog and tab are set back in each round, so a click is judged by its own lesson
            // and not by what the round before has left.
            GameCanvas.currentDialog = null;
            GameCanvas.AllInfo.turnTo(5);
            (help.Step, help.Next) = (step, next);
            help.setNext();
            // The finger must be there after setNext(), or reading its value throws. The click
            // goes exactly to its tip.
            click(help.finger!.Value.x, help.finger.Value.y);
            Assert.Equal(tab, GameCanvas.AllInfo.selectTab);
        }
    }

    [Fact]
    public void ItEndsWhenThePlayerSaysSo()
    {
        (help.Step, help.Next) = (0, -1);
        // The second answer, row 1, declines the lessons. The tutorial then stands at (-1, 0), and
        // that pair is saved so that it stays finished after the next start.
        help.commandPointer(1, -1);
        Assert.True(help.setStep_Next(-1, 0));
        Assert.Equal(new sbyte[] { -1, 0 }, Assert.Single(sent(Cmd_Message.SAVE_RMS)).getData()![4..]);
    }

    /// <summary>Whatever a lesson says in any language can be read whole, and is left by a button or by what the player does.</summary>
    [Theory]
    [InlineData("vi")]
    [InlineData("en")]
    [InlineData("es")]
    [InlineData("id")]
    public void EveryLessonCanBeReadAndLeft(string language)
    {
        (int, int)[] waiting = [(0, 5), (1, 2), (1, 5), (1, 9), (2, 4), (2, 9), (2, 10), (3, 4), (3, 8), (4, 9), (5, 0), (5, 8), (6, 2), (7, 6), (7, 9), (8, 7), (8, 10), (9, 1)];
        choose(language);
        own();
        for (var step = 0; step < T.mHelp.Length; step++)
        {
            for (var next = 0; next < T.mHelp[step].Length; next++)
            {
                (help.Step, help.Next) = (step, next);
                // The pair is set first because isInWindow and wantedTab are asked for it. Screen
                // and tab must then suit the lesson before setNext() presents it.
                GameCanvas.currentDialog = null;
                GameCanvas.currentScreen = help.isInWindow ? GameCanvas.AllInfo : GameCanvas.game;
                GameCanvas.AllInfo.selectTab = help.wantedTab ?? 0;
                help.setNext();
                // A negative step means that the tutorial ended on the way, which leaves nothing
                // to show.
                if (help.Step < 0)
                {
                    continue;
                }

                // The pair reached is looked up, not the one begun with, since setNext() may skip.
                // These pairs wait for the player to do something and have no dialog; the others
                // must have one.
                var isWaiting = waiting.Contains((help.Step, help.Next));
                Assert.True(isWaiting == (GameCanvas.currentDialog == null), $"{step} {next}");
                if (GameCanvas.currentDialog is { } box)
                {
                    // yDia is the lower edge and hDia reaches up from it, so the box must lie
                    // within the screen and end more than 30 above the bottom.
                    Assert.True(box.xDia >= 0 && box.xDia + box.wDia <= GameCanvas.w && box.yDia - box.hDia >= 0 && box.yDia < GameCanvas.h - 30, $"{step} {next}");
                }
            }
        }
    }

    /// <summary>It ends before the first quest, so it tells who has one.</summary>
    [Theory]
    [InlineData("en", "quest mark")]
    [InlineData("es", "una misión para ti")]
    public void TheShortTutorialEndsWithWhereQuestsComeFrom(string language, string words)
    {
        choose(language);
        own();
        GameCanvas.AllInfo.Show(GameCanvas.game);
        (help.Step, help.Next) = (8, 1);
        var told = new List<string>();
        // Row 0 is the button that leads on. Each stop must show a dialog, or the cast or the
        // access to its lines throws; the loop ends when the step turns negative.
        for (help.setNext(); help.Step >= 0; help.commandPointer(0, -1))
        {
            told.Add(string.Join(' ', ((MsgDialog)GameCanvas.currentDialog!).strinfo!));
        }

        Assert.Equal(2, told.Count);
        Assert.Contains(words, told[1]);
    }

    /// <summary>Where a newcomer who does something else meets the lessons again: closed the window, opened it, turned to another tab.</summary>
    [Theory]
    [InlineData(2, 4, 2, 3)]
    [InlineData(3, 4, 3, 3)]
    [InlineData(3, 8, 3, 8)]
    [InlineData(4, 5, 4, 5)]
    [InlineData(7, 6, 7, 6)]
    [InlineData(8, 7, 8, 7)]
    [InlineData(9, 1, 9, 1)]
    public void TheWindowsLessonsAreFoundAgain(int step, int next, int stepAfter, int nextAfter)
    {
        own();
        (help.Step, help.Next) = (step, next);
        help.setNext();
        // On the map these lessons show no words, only a mark that leads to the window.
        Assert.Null(GameCanvas.currentDialog);
        Assert.True(help.p != null && help.setStep_Next(step, next));

        GameCanvas.AllInfo.Show(GameCanvas.game);
        // Opening the window may take the tutorial back a little, as from (2, 4) to (2, 3), so
        // that the explanation comes before the task.
        Assert.True(help.setStep_Next(stepAfter, nextAfter));
        Assert.True(GameCanvas.currentDialog != null || help.p != null);

        GameCanvas.currentDialog = null;
        (help.Step, help.Next) = (step, next);
        // The same lesson met from another tab: entering the window must again give words or a
        // mark, or the player would be stuck.
        GameCanvas.AllInfo.turnTo(5);
        help.enterWindow();
        Assert.True(GameCanvas.currentDialog != null || help.p != null);
    }

    /// <summary>No lesson waits for what can't be done any more.</summary>
    [Theory]
    [InlineData(2, 4, 3, 6)]
    [InlineData(2, 7, 3, 6)]
    [InlineData(3, 0, 3, 6)]
    [InlineData(7, 6, 7, 8)]
    [InlineData(8, 7, 8, 9)]
    public void LessonsAboutWhatIsGoneAreLeftOut(int step, int next, int stepAfter, int nextAfter)
    {
        // own() is not called, so there is no potion, no boots and no point to spend. From (2, 4),
        // (2, 7) and (3, 0) the tutorial goes on at (3, 6), since what lies between needs them.
        GameCanvas.currentScreen = GameCanvas.AllInfo;
        (help.Step, help.Next) = (step, next);
        help.setNext();
        Assert.True(help.setStep_Next(stepAfter, nextAfter));
    }

    [Fact]
    public void AnotherMarkIsPlacedForWhoeverHasStrayed()
    {
        (help.Step, help.Next) = (0, 5);
        // A mark this far off stands for one the player has left behind; a single update must
        // replace it.
        help.mark((-5000, -5000));
        help.updateHelp();
        Assert.NotEqual(-5000, help.p!.x);
    }

    /// <summary>What the lessons ask a newcomer to drink, wear and spend.</summary>
    private static void own()
    {
        // One potion, one pair of boots and five points of either kind satisfy the lessons that
        // ask for them. The items are added at each call, so a second call would double them.
        Item.VecInvetoryPlayer.addElement(new Item { ItemCatagory = MainObject.CAT_POTION, typePotion = Item.HP, itemName = "HP" });
        Item.VecInvetoryPlayer.addElement(new Item { ItemCatagory = MainObject.CAT_ITEM, type_Only_Item = MainHelp.Boots, itemName = "Giày" });
        Player.diemTiemNang = Player.diemKyNang = 5;
        GameScreen.player.init();
    }

    private static void choose(string language)
    {
        // This flag selects the whole tutorial for Vietnamese and Indonesian and the short one for
        // English and Spanish.
        GameCanvas.isVN_Eng = language is "vi" or "id";
        // The objects are created only for what their constructors do to the shared texts of T,
        // and are then dropped.
        _ = language switch
        {
            "en" => new TE(),
            "es" => new TSpain(),
            "id" => new TIndo(),
            _ => new T(),
        };
    }

    private static void pass()
    {
        // Fifty updates are enough for a lesson to come back, which takes nineteen without a
        // dialog.
        for (var i = 0; i < 50; i++)
        {
            help.updateHelp();
        }
    }
}
