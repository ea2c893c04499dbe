/*
 * Feeds server messages to the client and checks what the login side makes of them: the character
 * list, refusals, notices, the wait before a new login, kept records and the milestone dialog. A
 * test usually sets some static state, hands a message to receive with its fields in reading
 * order, and then looks at the statics of GameCanvas, LoginScreen or GameScreen. Time passes only
 * as a test moves machine.clock and calls step, and what the client answers is read back through
 * sent. The helpers come from HandlerTests.
 */
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Handlers;

public sealed class LoginMessageTests : HandlerTests
{
    /// <summary>
    /// Typed as sbyte because a bare 0 or 1 among the message's fields would be an int.
    /// </summary>
    private const sbyte B0 = 0, B1 = 1;

    [Fact]
    public void CharactersComeDressedAndInTheirClans()
    {
        LoginScreen.username = "hiepsi";
        GameScreen.ObjFocus = new MainObject();
        // The 2 counts the characters. In the first, 57 is the hair, the 3 counts the pairs of
        // clothes 0/6, 18/5 and 12/1, then come level 24 and class 4; the short 3 near the end
        // brings a clan name with it. In the second the count of clothes is 0 and the clan number
        // -1, so nothing follows either of them.
        receive(LIST_CHAR, (sbyte)2,
            7, "sen", B1, (sbyte)57, (sbyte)2, (sbyte)3, B0, (sbyte)6, (sbyte)18, (sbyte)5, (sbyte)12, B1, (short)24, (sbyte)4, B0, B0, (short)3, "ao", (sbyte)127,
            8, "đá", B0, B1, (sbyte)9, B0, (short)1, B0, B0, B0, (short)-1);

        Assert.Same(GameCanvas.selectChar, GameCanvas.currentScreen);
        Assert.Equal(2, SelectCharScreen.VecSelectChar.size());
        var (first, second) = (SelectCharScreen.VecSelectChar.elementAt(0)!, SelectCharScreen.VecSelectChar.elementAt(1)!);
        Assert.Equal((7, 24, 4, 57, 10, 1), (first.ID, first.Lv, first.clazz, first.figure.hair, first.figure.EyeMain, first.figure.head));
        Assert.Equal((6, 2, 1, "AO"), (first.figure.body, first.figure.leg, first.figure.weaponType, first.myClan!.shortName));
        Assert.Equal(("đá", 0, -1), (second.name, second.figure.body, second.figure.weaponType));
        Assert.Null(second.myClan);
        // The list also clears what an earlier world left: the focus set above is gone, and the
        // player is a nameless one again.
        Assert.Equal(("unname", null), (GameScreen.player.name, GameScreen.ObjFocus));
        Assert.NotNull(CRes.loadRMS("user_pass"));
    }

    [Fact]
    public void ANewAccountGoesToCreationAndACutListShowsWhatIsThere()
    {
        // A count of zero is a valid list, and leads to creation instead of selection.
        receive(LIST_CHAR, B0);
        Assert.Same(GameCanvas.createChar, GameCanvas.currentScreen);

        // Two are announced, but the second ends after its name. The complete first one is kept,
        // unlike with a cut quest or party list, where the whole message is dropped.
        receive(LIST_CHAR, (sbyte)2, 8, "đá", B0, B1, (sbyte)9, B0, (short)1, B0, B0, B0, (short)-1, 9, "cut");
        Assert.Equal("đá", Assert.Single(Enumerable.Range(0, SelectCharScreen.VecSelectChar.size()).Select(i => SelectCharScreen.VecSelectChar.elementAt(i)!.name)));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    [InlineData(7, true)]
    public void ARefusalTellsWhyAndWhetherToTryAgain(int mode, bool isPointless)
    {
        // Mode 7 starts with the flag raised and must not lower it. Modes 1 and 0 start with it
        // down, so 1 has to raise it and 0 has to leave it alone.
        GlobalLogicHandler.isMelogin = mode == 7;
        receive(LOGIN_FAIL, "Sai", (sbyte)mode);
        Assert.Equal("Sai", dialogText);
        Assert.Equal(isPointless, GlobalLogicHandler.isMelogin);
    }

    [Fact]
    public void TheServerIsHeardBeforeAnybodyHasACharacter()
    {
        save("user_pass", "hiepsi", "x");
        LoginScreen.isAutoLogin = false;
        LoginScreen.login("hiepsi", "Ứng12");
        receive(INFO_FROM_SERVER, "Bảo trì", "", B0);
        Assert.Equal("Bảo trì", dialogText);

        // The 3 is a wait in seconds: the next step shows the load screen, and only after 3000 ms
        // does a second LOGIN follow the one sent by login above.
        receive(LAST_LOGIN, (sbyte)3);
        step();
        Assert.Same(GameCanvas.load, GameCanvas.currentScreen);
        machine.clock.utcMillis += 3000;
        step();
        Assert.Equal(2, sent(LOGIN).Count());

        // Differs by one letter from the saved name, so the last check can tell that a refusal
        // keeps what stands in the field and does not fill in the record again.
        LoginScreen.tfusername.setText("hiepsu");
        receive(LOGIN_FAIL, "Sai", B1);
        Assert.Same(GameCanvas.login, GameCanvas.currentScreen);
        Assert.Equal(("Sai", "hiepsu"), (dialogText, LoginScreen.tfusername.text));
    }

    /// <summary>A faulty server may open the world before anybody is in it.</summary>
    [Fact]
    public void AShopBeforeTheLoginCanBeLeftByKeys()
    {
        AppCanvas.create();
        GameCanvas.login.Show();
        receive(-109, 5L);
        receive(NPC_INFO, "Tạp hóa", B0, (short)0);
        Assert.Same(GameCanvas.shopNpc, GameCanvas.currentScreen);
        // Two escapes, then one step to the right for each shortcut offered, then Return. The
        // number of shortcuts is taken here, before the first key is pressed, so it must not
        // change on the way.
        Key[] wayOut = [Key.Escape, Key.Escape, .. Enumerable.Repeat(Key.Right, Shortcuts.offered().size()), Key.Return];
        foreach (var next in wayOut)
        {
            // Moves the clock on so that no two presses share a moment, and the steps after each
            // key let the screen react before the next.
            machine.clock.utcMillis += 400;
            key(next);
            step(20);
        }

        Assert.Same(GameCanvas.login, GameCanvas.currentScreen);
    }

    /// <summary>The names and passwords of all logins until the end: the account must survive being used.</summary>
    [Fact]
    public void AnAccountHandedOverIsTheOneOfEveryNewLogin()
    {
        GameCanvas.login.Show();
        // With a name and a password, this message hands over an account that nobody typed in.
        receive(GO_HOME, "vardenauto1004", "Ứng12");
        for (var run = 0; run < 3; run++)
        {
            // Wipes the statics and replaces the screen, so the account cannot come from the old
            // input fields in the next round.
            LoginScreen.initStatics();
            GameCanvas.login = new LoginScreen();
            GameCanvas.login.Show();
            receive(LIST_CHAR, B0);
        }

        // A wait of zero lets the load screen log in within a single step.
        receive(LAST_LOGIN, B0);
        GameCanvas.load.Show();
        step();

        // Reads each message back in the order it was written, first the name, then the password.
        // All four must carry the account handed over.
        var logins = sent(LOGIN).Select(message => new myReader(message.getData())).Select(r => (r.readUTF(), r.readUTF()));
        Assert.Equal(Enumerable.Repeat(("vardenauto1004", "Ứng12"), 4), logins);
    }

    [Fact]
    public void TheNextLoginWaitsAsLongAsTheServerSays()
    {
        save("user_pass", "hiepsi", "x");
        GameCanvas.load.Show();
        // Four seconds: the step below must only take over the wait and send nothing, and 4000 ms
        // later exactly one LOGIN goes out.
        receive(LAST_LOGIN, (sbyte)4);
        step();
        Assert.Equal(4, GameCanvas.load.timeWait);
        Assert.Empty(sent(LOGIN));

        machine.clock.utcMillis += 4000;
        step();
        Assert.Single(sent(LOGIN));
        Assert.True(SelectCharScreen.reSelect);
    }

    /// <summary>
    /// An https address behind the mark at the start of the text is opened without a dialog. A file
    /// address is neither opened nor shown. A mark further inside is ordinary text. Kind 15 is
    /// shown like any notice, but closing it with Return sends one answer, which kind 0 does not.
    /// </summary>
    [Theory]
    [InlineData("OPEN_QR|https://vardeen.example/a", "", 0, "https://vardeen.example/a", false, 0)]
    [InlineData("OPEN_QR|file:///etc/passwd", "", 0, null, false, 0)]
    [InlineData("Tin OPEN_QR|", "", 0, null, true, 0)]
    [InlineData("Đấu trường", "", 15, null, true, 1)]
    public void ANoticeIsShownOrOpensAPage(string text, string link, int kind, string? page, bool isShown, int answers)
    {
        receive(INFO_FROM_SERVER, text, link, (sbyte)kind);
        Assert.Equal(page, machine.links.opened.SingleOrDefault()?.AbsoluteUri);
        Assert.Equal(isShown ? text : "", dialogText);
        key(Key.Return);
        Assert.Equal(answers, sent(INFO_FROM_SERVER).Count());
    }

    [Fact]
    public void ADeadPlayerWithoutGemsIsBroughtHomeUnasked()
    {
        Player.isAutoRevive = true;
        GameScreen.player.Action = MainObject.AC_DIE;
        // The notice is known by its words, here in mixed capitals. With isAutoRevive on and the
        // player dead, it is answered by GO_HOME with a single 0 instead of a dialog.
        receive(INFO_FROM_SERVER, "Bạn không ĐỦ NGỌC", "", B0);
        Assert.Equal([0], Assert.Single(sent(GO_HOME)).getData()!.Select(b => (int)b));
        Assert.Null(GameCanvas.currentDialog);
    }

    [Fact]
    public void KeptRecordsGoOnlyWhereThereWasAnIndexBefore()
    {
        CRes.saveRMS("image7", [1]);
        // No index is known yet, so there is nothing to compare 5 with and the picture stays.
        // Below, the known 5 differs from the 6 received: the picture goes, and 6 is stored as the
        // new index.
        receive(DELETE_RMS, (sbyte)5);
        Assert.NotNull(CRes.loadRMS("image7"));
        GameCanvas.IndexRes = 5;
        receive(DELETE_RMS, (sbyte)6);
        Assert.Null(CRes.loadRMS("image7"));
        Assert.Equal([6], CRes.loadRMS("isIndexRes")!.Select(b => (int)b));
    }

    [Fact]
    public void MilestonesOpenTheirDialogUnlessTheyAreCutShort()
    {
        // One milestone with one reward; each short 1 is a count. The milestone's number is 9 and
        // its coins are the 3L before the second count; the reward's quantity is the 7, and its
        // name comes last.
        object[] message = [B0, 500L, (short)1, 9L, 100L, B1, 1L, 2, 3L, (short)1, (sbyte)4, (short)5, (short)6, 7, B1, B0, "Kiếm"];
        receive(TOPUP_MILESTONE, message);
        var milestone = Assert.Single(Assert.IsType<TopupMilestoneDialog>(GameCanvas.currentDialog).milestones);
        Assert.Equal((9L, 3L, 7, "Kiếm"), (milestone.id, milestone.coin, milestone.rewards[0].quantity, milestone.rewards[0].name));

        // Only the last field, the reward's name, is missing. That is enough for the error text to
        // appear in place of a dialog with half a milestone.
        receive(TOPUP_MILESTONE, message[..^1]);
        Assert.Equal("Không thể đọc dữ liệu VIP.", dialogText);
    }
}
