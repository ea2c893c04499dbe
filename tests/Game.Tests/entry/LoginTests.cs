/*
 * Checks the login screen from both ends: what the player types, clicks or has saved goes in, and
 * the captions, dialogs and messages to the server come out. Tests write the account record with
 * save(), open the screen and drive it by keys, clicks or its commands, then read logins or
 * sent(). The form for new players is section 1 of the same screen, and section 0 shows the large
 * buttons. Fields, the automatic login and the server lists are static, so a restart is imitated
 * by resetting them.
 */
namespace Vardeen.Game.Tests.Entry;

public sealed class LoginTests : EntryTests
{
    private const string Account = "user_pass", Made = "vardenauto77";

    private static LoginScreen screen => GameCanvas.login;

    /// <summary>
    /// The query is lazy and reads the sent messages afresh at each use, so it also covers logins
    /// made after an earlier assertion. The name is read before the password, in the order of the
    /// message.
    /// </summary>
    private IEnumerable<(string, string)> logins => sent(Cmd_Message.LOGIN).Select(message =>
    {
        var r = new myReader(message.getData());
        return (r.readUTF(), r.readUTF());
    });

    [Fact]
    public void TheSavedAccountLogsInByItselfOnceARun()
    {
        save(Account, "hiepsi", "Ứng12");
        screen.Show();
        // The second Show() must add no login, since the automatic one is used up by the first.
        screen.Show();
        Assert.Equal([("hiepsi", "Ứng12")], logins);
        Assert.Equal("hiepsi", LoginScreen.tfusername.text);
    }

    [Theory]
    [InlineData()]
    [InlineData("", "")]
    [InlineData("cut off")]
    public void NothingIsSentWithoutAWholeAccount(params string[] saved)
    {
        // The empty case writes no record at all. The others write two empty strings, or a name
        // whose password is missing.
        if (saved.Length > 0)
        {
            save(Account, saved);
        }

        screen.Show();
        Assert.Empty(logins);
    }

    /// <summary>The player never sees the name of such an account, so nothing but the record can bring it back.</summary>
    [Fact]
    public void AnAccountMadeByTheServerLastsOverRestarts()
    {
        save(Account, Made, "x");
        for (var run = 0; run < 3; run++)
        {
            // These two lines stand for a restart: the automatic login is armed again and the
            // account is forgotten in memory, so it can only come from the record.
            LoginScreen.isAutoLogin = true;
            LoginScreen.username = LoginScreen.password = "";
            screen.Show();
            // Saving while the name field is empty must not overwrite the account in the record,
            // or the next run would find nothing.
            LoginScreen.saveUser_Pass();
            Assert.Equal("", LoginScreen.tfusername.text);
            screen.center!.perform();
        }

        // Distinct() has to leave exactly one pair, which is then repeated to three entries. A
        // second account among the logins would give six and fail; how many logins were sent is
        // not checked.
        Assert.Equal(Enumerable.Repeat((Made, "x"), 3), logins.Distinct().SelectMany(login => Enumerable.Repeat(login, 3)));
        Assert.Equal(4, screen.center!.indexMenu);
    }

    /// <summary>Who tries another account and is refused can still play on with the one that has no name to type.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnAccountMadeByTheServerComesBackAfterAnotherWasTried(bool isRefused)
    {
        save(Account, Made, "x");
        screen.Show();
        LoginScreen.tfusername.setText("hiepsi");
        // The centre button follows the name field only after a step, so it would otherwise still
        // act for the earlier text.
        step();
        screen.center!.perform();
        if (isRefused)
        {
            GameCanvas.readMessenge.Login_Fail(new Message(2, [0, 0, 1]));
            Assert.Equal("hiepsi", LoginScreen.tfusername.text);
        }

        // An empty field is the only way back to an account whose name the player was never shown.
        LoginScreen.tfusername.setText("");
        step();
        screen.center!.perform();
        Assert.Equal((Made, "x"), logins.Last());
    }

    [Fact]
    public void AWrongServerAddressIsToldAtTheLogin()
    {
        // The scheme is http instead of a WebSocket one, so the login ends in a dialog before
        // anything is sent.
        GameCanvas.listServer = [["Vardeen", "http://other.example"]];
        screen.Show();
        LoginScreen.login("hiepsi", "x");
        Assert.StartsWith(T.wrongServer, string.Join(' ', GameCanvas.currentDialog!.strinfo!));
        Assert.Empty(logins);
    }

    [Fact]
    public void ADoubleClickOnAButtonDoesNotActOnTheFormItOpens()
    {
        screen.Show();
        click(GameCanvas.hw, 205);
        Assert.Equal(1, screen.section);
        // The second press lands where the newly opened form has a button. The steps after the
        // release give a delayed action time to run, and section 1 shows that the form was not
        // closed.
        pressAtOnce(GameCanvas.hw - 45, 211);
        release(GameCanvas.hw - 45, 211);
        step(2);
        Assert.Equal(1, screen.section);
    }

    /// <summary>From the large button on; the confirm key registers from a field too, and every way leads to both buttons.</summary>
    [Theory]
    [InlineData(1, Key.Return)]
    [InlineData(1, Key.F1)]
    [InlineData(1, Key.Tab, Key.Tab, Key.Return)]
    [InlineData(1, Key.Down, Key.Down, Key.Return)]
    [InlineData(0, Key.Tab, Key.Return)]
    [InlineData(0, Key.Up, Key.Up, Key.Up, Key.Return)]
    public void ANewPlayerRegistersByKeysAlone(int registrations, params Key[] keys)
    {
        screen.Show();
        // Without a saved account Enter on the large button opens the form straight away, with no
        // dialog in between.
        key(Key.Return);
        Assert.Equal((1, null), (screen.section, GameCanvas.currentDialog));
        type("hiepsi");
        key(Key.Tab);
        type("x");
        // The focus starts on the password and runs in a ring: name, password, close, register.
        // Two Tabs therefore reach register and one reaches close, while three Ups pass name and
        // register and also end on close.
        Array.ForEach(keys, key);
        Assert.Equal(registrations, sent(Cmd_Message.REGISTER_ACCOUNT).Count());
        // One number serves both checks: after registering the form stays open in section 1, and
        // after closing it is section 0 with nothing sent.
        Assert.Equal(registrations, screen.section);
    }

    /// <summary>Who has closed the form with Enter can open it again, and change the server.</summary>
    [Fact]
    public void KeysReachEveryLargeButton()
    {
        screen.Show();
        key(Key.Return);
        type("hiepsi");
        key(Key.Escape);
        Assert.Equal(0, screen.section);

        // With a name typed, the large button plays on instead of opening the form, so the form is
        // now one key down and the server list one key up.
        key(Key.Down);
        key(Key.Return);
        Assert.Equal(1, screen.section);
        key(Key.Escape);
        Assert.Equal(0, screen.section);

        key(Key.Up);
        key(Key.Return);
        Assert.Same(GameCanvas.listIp, GameCanvas.currentScreen);
        key(Key.Escape);
        Assert.Same(screen, GameCanvas.currentScreen);
        key(Key.Return);
        Assert.Single(logins);
    }

    /// <summary>A lost connection may end a talk in the middle of a word.</summary>
    [Fact]
    public void TheLineOfTheWorldDoesNotTakeTheKeysOfTheLogin()
    {
        // Leaves the chat line open, as it would be after a lost connection. Enter must still
        // reach the login button.
        ChatTextField.gI().setChat();
        screen.Show();
        key(Key.Return);
        Assert.Equal(1, screen.section);
    }

    [Theory]
    [InlineData("", "", "Vui lòng nhập tài khoản và mật khẩu!")]
    [InlineData("hiepsi", "", "Vui lòng nhập tài khoản và mật khẩu!")]
    [InlineData("hiep", "x", "Tài khoản phải dài hơn 5 ký tự!")]
    [InlineData("hiepsi", "x", null)]
    public void RegistrationNeedsANameOfSixLettersAndAPassword(string name, string password, string? complaint)
    {
        screen.Show();
        screen.section = 1;
        screen.setScreen();
        type(name);
        key(Key.Tab);
        type(password);
        screen.left!.perform();

        // A dialog is there in either case, since a successful registration also shows one while
        // it waits. The wrapped lines are joined to compare the whole text.
        var text = string.Join(' ', GameCanvas.currentDialog!.strinfo!);
        Assert.Equal(complaint ?? "Đang gửi yêu cầu đăng ký lên máy chủ...", text);
        Assert.Equal(complaint == null ? 1 : 0, sent(Cmd_Message.REGISTER_ACCOUNT).Count());
    }

    [Fact]
    public void AFieldKeepsTheFocusWhenTheClickIsElsewhere()
    {
        screen.Show();
        screen.section = 1;
        screen.setScreen();
        key(Key.Tab);
        // The click hits no field near the bottom edge, so the x still goes to the password that
        // Tab had chosen.
        click(GameCanvas.hw, GameCanvas.h - 5);
        type("x");
        Assert.Equal(("", "x"), (LoginScreen.tfusername.text, LoginScreen.tfpassword.text));
    }

    [Theory]
    [InlineData("hiepsi", null, "Chơi tiếp: hiepsi")]
    [InlineData("hiepsidavoi01", null, "Chơi tiếp: hiepsidavoi01")]
    [InlineData("hiepsidavoi001", null, "Chơi tiếp: hiepsidavoi0...")]
    [InlineData("hiepsidavoi001", "hiepsidavoi001", "Chơi mới")]
    public void TheLargeButtonTellsWhoPlaysOn(string name, string? made, string caption)
    {
        screen.Show();
        LoginScreen.userSv = made;
        LoginScreen.tfusername.setText(name);
        // Thirteen characters are shown whole; fourteen are cut to the first twelve and three
        // dots. A name equal to userSv was made by the server and is not shown at all.
        step();
        Assert.Equal(caption, screen.center!.caption);
    }

    [Theory]
    [InlineData(null, 1)]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void AnotherServersAccountIsNotUsed(int? savedServer, int count)
    {
        // Switched off so that only checkLoginAgain() can send the login. A missing server record
        // counts as server 0, and a record of 1 does not match the 0 asked for.
        LoginScreen.isAutoLogin = false;
        save(Account, "hiepsi", "x");
        if (savedServer is { } server)
        {
            CRes.saveRMS("isIndexServer", [(sbyte)server]);
        }

        screen.checkLoginAgain(0);
        Assert.Equal(count, logins.Count());
    }

    /// <summary>
    /// While the settings are empty the command is an ordinary login and sends one message. Once
    /// both are set and typed in, it sends no further login and points linkIP at the web site. The
    /// settings are emptied again before the assertions, so a failing one cannot leave them set.
    /// </summary>
    [Fact]
    public void TheHiddenSwitchIsOffUntilBothItsSettingsAreSet()
    {
        screen.Show();
        (EntrySettings.switchUser, EntrySettings.switchPassword) = ("", "");
        screen.commandTab(0, -1);
        Assert.Single(logins);

        (EntrySettings.switchUser, EntrySettings.switchPassword) = ("door", "key");
        LoginScreen.tfusername.setText("door");
        LoginScreen.tfpassword.setText("key");
        screen.commandTab(0, -1);
        (EntrySettings.switchUser, EntrySettings.switchPassword) = ("", "");
        Assert.Single(logins);
        Assert.Equal(EntrySettings.WebSite, GameCanvas.linkIP);
    }

    [Fact]
    public void RecordsOfAnotherVersionAreDeleted()
    {
        save(Account, "hiepsi", "x");
        // With the running version on record the account survives loading; only a different
        // version, here 0.9, deletes it.
        LoginScreen.saveversionGame();
        LoginScreen.loadVersionGame();
        Assert.NotNull(CRes.loadRMS(Account));

        save("versionGame", "0.9");
        LoginScreen.loadVersionGame();
        Assert.Null(CRes.loadRMS(Account));
    }
}
