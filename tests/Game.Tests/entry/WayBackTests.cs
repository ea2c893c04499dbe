/*
 * Runs the client against a practice server that ends a login or a visit in different ways, and
 * checks which screen and dialog the player is left with. Each scenario in waysTo brings the
 * client to one place and hands the player's session to a callback; the theories pass a callback
 * that postpones, refuses, dismisses or falls silent, then step the game with play and pass until
 * the expected state shows. Answers to a coming command are armed with server.onNext before the
 * client sends it, while sessions already online are touched inside server.inTurn. Several tests
 * finish with assertWayOn, which leaves the notice and logs in again.
 */
using Vardeen.Features.Voyage;
using Vardeen.PracticeServer;
using Vardeen.PracticeServer.Login;
using Vardeen.PracticeServer.Talks;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Entry;

/// <summary>Whatever a server answers on the way in, and wherever it ends a visit: the player reads why, and has a way on.</summary>
[Collection("game")]
public sealed class WayBackTests : PracticeTests
{
    private const string Account = "bahiepsi";
    private const short Harbour = 19;

    /// <summary>
    /// Only the keys go to the theories, so that a case is a plain string and the test looks up its
    /// scenario itself. The list is built when it is read, after waysTo has been initialised,
    /// although it stands above it.
    /// </summary>
    public static TheoryData<string> places => [.. waysTo.Keys];

    /// <summary>How to get there, and have the server end it.</summary>
    private static readonly Dictionary<string, Action<WayBackTests, Action<PlayerSession>>> waysTo = new()
    {
        ["first login"] = static (test, end) =>
        {
            test.start();
            test.logIn(end);
        },
        ["login after play"] = static (test, end) =>
        {
            test.enterWorld(Account);
            Main.exit2();
            test.logIn(end);
        },
        ["choice of character"] = static (test, end) =>
        {
            test.start();
            LoginScreen.login(Account, Account);
            test.play(static () => GameCanvas.currentScreen == GameCanvas.selectChar);
            // The ending has to be armed before Return sends the choice. The last wait returns
            // only once the client has left the choice of character, so a test never looks at the
            // screen it started from.
            test.server.onNext(SELECT_CHAR, end);
            test.press(Key.Return);
            test.play(static () => GameCanvas.currentScreen != GameCanvas.selectChar);
        },
        ["in the world"] = static (test, end) =>
        {
            test.enterWorld(Account);
            test.server.inTurn(() => end(test.server.online[0]));
        },
        ["at sea"] = static (test, end) =>
        {
            test.enterWorld(Account);
            // The word that moves the player needs a visitor, and one is there only some time
            // after the client shows the world.
            test.play(() => test.server.visitors.Any());
            test.server.inTurn(() => test.server.words["di"](test.server.visitors.First(), [Harbour]));
            // The journey counts as finished when server and client agree: a visitor is present
            // again, the harbour map is loaded and the game screen is in front.
            test.play(() => test.server.visitors.Any() && GameCanvas.loadmap.idMap == Harbour && GameCanvas.currentScreen == GameCanvas.game);
            // The ship screen is put in front before the ending is queued, so the ending meets a
            // player who is looking at the sea and not at the map.
            ShipScr.gI().setShipScr(5);
            ShipScr.gI().Show();
            test.server.inTurn(() => end(test.server.online[0]));
        },
        ["automatic way back"] = static (test, end) =>
        {
            test.enterWorld(Account);
            Player.isAutoReconnect = true;
            // Armed before the session is dropped, so the ending meets the login that the client
            // sends by itself. The scenario returns as soon as the login screen is up, while that
            // attempt is still under way.
            test.server.onNext(LOGIN, end);
            test.server.inTurn(() => test.server.online[0].leave());
            test.play(static () => GameCanvas.currentScreen == GameCanvas.login);
        },
    };

    [Theory]
    [MemberData(nameof(places))]
    public void AWaitEndsInTheWorldOrIsClosed(string place)
    {
        // The first wait lasts 5 seconds. The next login is armed while it runs, so the client's
        // own retry at its end meets a second wait of 70.
        waysTo[place](this, static player => FarewellFeature.postpone(player, 5));
        play(static () => GameCanvas.load.timeWait > 0);
        server.onNext(LOGIN, static player => FarewellFeature.postpone(player, 70));
        pass(5);
        // A value above 60 can only come from the second wait, as the first began at 5. It proves
        // that the client has logged in again without a key being pressed.
        play(static () => GameCanvas.load.timeWait > 60);
        Assert.Equal((GameCanvas.load, null), (GameCanvas.currentScreen, GameCanvas.currentDialog));

        pass(68);
        // 70 seconds less the 68 that passed leave 2, and the range allows one second either way
        // for the steps in between.
        Assert.InRange(GameCanvas.load.timeWait, 1, 3);
        Assert.Null(GameCanvas.currentDialog);
        if (place == "first login")
        {
            // Nobody has been chosen yet.
            play(static () => GameCanvas.currentScreen == GameCanvas.selectChar && !SelectCharScreen.reSelect);
            return;
        }

        // In the other places a character had already been chosen, so the end of the wait has to
        // lead into the world without stopping at the choice.
        play(() => GameCanvas.currentScreen == GameCanvas.game && server.visitors.Any());
        Assert.Null(GameCanvas.currentDialog);

        // Several connections have been made by now, so the session is taken from the end of the
        // list and not from its front.
        server.inTurn(() => FarewellFeature.postpone(server.online[^1], 70));
        play(static () => GameCanvas.load.timeWait > 0);
        press(Key.Escape);
        Assert.Same(GameCanvas.login, GameCanvas.currentScreen);
        // Longer than the 70 seconds of the wait that Escape has closed. If that wait still ran
        // unseen, its end would start a login and the client would leave this screen.
        pass(80);
        Assert.Equal((GameCanvas.login, null), (GameCanvas.currentScreen, GameCanvas.currentDialog));
        // Showing the waiting screen again must not bring the old count back.
        GameCanvas.load.Show();
        Assert.Equal(0, GameCanvas.load.timeWait);
    }

    [Theory]
    [MemberData(nameof(places))]
    public void ARefusalIsReadAtTheLogin(string place)
    {
        waysTo[place](this, FarewellFeature.refuse);
        play(static () => text == "Tài khoản đang bị khóa.");
        // The refusal has to stay readable: neither a notice of loss nor an automatic retry may
        // replace it during these 70 seconds.
        pass(70);
        Assert.Equal((GameCanvas.login, "Tài khoản đang bị khóa."), (GameCanvas.currentScreen, text));
        assertWayOn();
    }

    [Theory]
    [MemberData(nameof(places))]
    public void LastWordsStandAboveTheLoss(string place)
    {
        waysTo[place](this, FarewellFeature.dismiss);
        play(static () => GameCanvas.isLost);
        // One dialog holds both: the server's farewell comes first and the notice of loss follows,
        // instead of either overwriting the other.
        Assert.Equal("Máy chủ bảo trì, hẹn gặp lại bạn sau. " + T.disconnect, text);
        assertWayOn();
    }

    [Fact]
    public void AQuestionIsNoReasonForALoss()
    {
        enterWorld(Account);
        play(() => server.visitors.Any());
        // The question is open when the connection goes. Unlike a farewell it must not be put in
        // front of the notice of loss, so the final text has to be the notice alone.
        server.inTurn(() => new QuestionTalk("Đi câu cá không?").begin(server.visitors.First(), 0));
        play(static () => text == "Đi câu cá không?");
        server.inTurn(() => server.online[0].leave());
        play(static () => GameCanvas.isLost);
        Assert.Equal(T.disconnect, text);
    }

    [Fact]
    public void LastWordsDoNotHoldUpWhoeverComesBackByItself()
    {
        enterWorld(Account);
        // Nothing is told of the extras until the player is in the world again.
        Player.autoExpire = long.MaxValue;
        Player.isAutoReconnect = true;
        server.inTurn(() => FarewellFeature.dismiss(server.online[0]));
        // The three waits follow the way back in order: the loss, the login screen, then the
        // world. Only after that is the setting read, to show that the return has not switched it
        // off.
        play(static () => GameCanvas.isLost);
        play(static () => GameCanvas.currentScreen == GameCanvas.login);
        play(() => GameCanvas.currentScreen == GameCanvas.game && server.visitors.Any());
        pass(1);
        Assert.True(Player.isAutoReconnect);
    }

    /// <summary>Whoever registers has no login that could be lost, though somebody has played here before.</summary>
    [Fact]
    public void AfterALogoutNobodyComesBackByItself()
    {
        enterWorld(Account);
        Player.autoExpire = long.MaxValue;
        Player.isAutoReconnect = true;
        Main.exit2();
        GameCanvas.connect();
        new List_Ip_Server_Screen().Show();
        var servers = GameCanvas.currentScreen;
        // Both ends are awaited, and exactly one session must be left, so that online[0] is the
        // new connection and not the one just logged out.
        play(() => session.isConnected() && server.online.Count == 1);
        server.inTurn(() => server.online[0].leave());
        play(static () => GameCanvas.isLost);
        // Gives an automatic login ample time to start. The server list must still be in front
        // with the plain notice of loss, even though the setting is on and its grant does not run
        // out.
        pass(40);
        Assert.Equal((servers, T.disconnect, 1.5f), (GameCanvas.currentScreen, text, machine.clock.timeScale));
    }

    [Fact]
    public void ARefusedRegistrationTellsOnlyWhy()
    {
        start();
        server.onNext(REGISTER_ACCOUNT, static player =>
        {
            // The refusal is a false followed by its reason, and the server leaves directly
            // afterwards, so the client has to cope with a loss right behind the answer.
            player.send(REGISTER, static w =>
            {
                w.writeBoolean(false);
                w.writeUTF("Máy chủ đã đầy.");
            });
            player.leave();
        });
        GameCanvas.login.section = 1;
        LoginScreen.tfusername.setText("nguoimoi");
        LoginScreen.tfpassword.setText("nguoimoi");
        GameCanvas.login.commandTab(1, -1);
        play(static () => text == "Máy chủ đã đầy.");
        // The connection must really be down before the text is read again. The 2 seconds after it
        // give a notice of loss the chance to replace the reason, which it must not do.
        play(() => !session.isConnected());
        pass(2);
        Assert.Equal("Máy chủ đã đầy.", text);
        assertWayOn();
    }

    /// <summary>A server that starts anew is away for longer than one try takes.</summary>
    [Fact]
    public void WhoeverComesBackByItselfTriesAgain()
    {
        enterWorld(Account);
        // Points the client at a port where the practice server does not listen, before the
        // session is dropped, so that the first automatic try is bound to fail.
        GameCanvas.listServer = [["Vardeen", "ws://127.0.0.1:1"]];
        server.inTurn(() => server.online[0].leave());
        play(static () => GameCanvas.isLost);
        // The flag has to be seen cleared at the login before the next wait. Otherwise that wait
        // would be met by the first loss, and the right address would return before any try had
        // failed.
        play(static () => GameCanvas.currentScreen == GameCanvas.login && !GameCanvas.isLost);
        play(static () => GameCanvas.isLost);
        GameCanvas.listServer = [["Vardeen", server.address]];
        play(() => GameCanvas.currentScreen == GameCanvas.game && server.visitors.Any());
    }

    [Fact]
    public void AWaitWithoutAnAccountEndsAtTheLogin()
    {
        start();
        GameCanvas.connect();
        server.onNext(REGISTER_ACCOUNT, static player => FarewellFeature.postpone(player, 5));
        GlobalService.gI().Register("nguoimoi", "nguoimoi");
        play(static () => GameCanvas.load.timeWait > 0);
        // One second more than the wait. A registration leaves no account to log in with, so the
        // end of the wait leads to the login screen and not to a retry.
        pass(6);
        Assert.Equal((GameCanvas.login, null), (GameCanvas.currentScreen, GameCanvas.currentDialog));
    }

    /// <summary>Another try through the same silent connection would be as vain.</summary>
    [Fact]
    public void WhoeverClosesTheWaitingNoticeIsConnectedAnew()
    {
        start();
        logIn(static player => player.fallSilent());
        // The login has been sent but will get no answer. Getting through assertWayOn therefore
        // needs a connection other than this silent one.
        play(() => session.isConnected() && server.online.Count == 1);
        assertWayOn();
    }

    [Theory]
    [MemberData(nameof(places))]
    public void SilenceIsALoss(string place)
    {
        // The interval is static and shared with the other tests, so it is kept here and put back
        // in the finally block even if an assertion fails.
        var usual = NativeWebSocketTransport.KeepAlive;
        try
        {
            // In the world nothing is asked that the server would have to answer, but its machine is.
            NativeWebSocketTransport.KeepAlive = place == "in the world" ? TimeSpan.FromMilliseconds(300) : usual;
            waysTo[place](this, static player => player.fallSilent());
            // The last that the server hears.
            GlobalService.gI().Request_Area();
            play(static () => GameCanvas.isLost);
            Assert.Equal(T.disconnect, text);
            assertWayOn();
        }
        finally
        {
            NativeWebSocketTransport.KeepAlive = usual;
        }
    }

    /// <summary>
    /// Joins the lines of the open dialog with spaces. Without a dialog or without lines it gives
    /// an empty text, so waits can poll it at any time.
    /// </summary>
    private static string text => string.Join(' ', GameCanvas.currentDialog?.strinfo ?? []);

    /// <summary>
    /// Arms the ending first, because the login may be answered as soon as it is sent.
    /// </summary>
    private void logIn(Action<PlayerSession> end)
    {
        server.onNext(LOGIN, end);
        LoginScreen.login(Account, Account);
    }

    /// <summary>The last answer of the notice leads to the login, and that into the game.</summary>
    private void assertWayOn()
    {
        press(Key.Right);
        press(Key.Return);
        Assert.Equal((GameCanvas.login, null), (GameCanvas.currentScreen, GameCanvas.currentDialog));
        LoginScreen.login(Account, Account);
        play(static () => GameCanvas.currentScreen == GameCanvas.selectChar);
    }
}
