namespace Vardeen.Support;

/// <summary>The whole game, without a window, played on the practice server.</summary>
public abstract class PracticeTests : ServerTests
{
    private const int StepMillis = 33;

    /// <summary>On the way from the server to the game.</summary>
    protected readonly LateAnswers answers;

    protected PracticeTests() => answers = new LateAnswers(machine.clock);

    /// <summary>Logs in and enters the world with one of the account's characters.</summary>
    protected void enterWorld(string account, int place = 0)
    {
        start();
        enterAs(account, place);
    }

    /// <summary>Starts the game, at the login of the practice server.</summary>
    protected void start()
    {
        // A test that has awaited something goes on in another thread.
        MainThread.claim();
        Package.install(machine);
        AppCanvas.create();
        session.setHandler(answers);
        GameCanvas.listServer = [["Vardeen", server.address]];
        GameCanvas.login.Show();
    }

    /// <summary>Logs in from the login screen, and enters the world with one of the account's characters.</summary>
    protected void enterAs(string account, int place)
    {
        Relogin.stop();
        LoginScreen.login(account, account);
        play(() => GameCanvas.currentScreen == GameCanvas.selectChar);
        var character = SelectCharScreen.VecSelectChar.elementAt(place)!;
        machine.clock.utcMillis += 400;
        var (x, y) = (character.x * mGraphics.zoomLevel, (character.y - 20) * mGraphics.zoomLevel);
        GameCanvas.pointerPressed(x, y);
        GameCanvas.pointerReleased(x, y);
        play(() => GameCanvas.currentScreen == GameCanvas.game);
    }

    /// <summary>An unhurried press of a key.</summary>
    protected void press(Key key)
    {
        machine.clock.utcMillis += 400;
        GameCanvas.keyPressed(MyKeyMap.map(key));
        GameCanvas.keyReleased(MyKeyMap.map(key));
        AppCanvas.gamecanvas.update();
    }

    /// <summary>Lets the game run until something has happened.</summary>
    protected void play(Func<bool> hasHappened) => waitFor(() =>
    {
        step();
        return hasHappened();
    });

    /// <summary>Lets so much of the game's time pass, in which the server has nothing to do.</summary>
    protected void pass(int seconds)
    {
        for (var millis = 0; millis < 1000 * seconds; millis += StepMillis)
        {
            step();
        }
    }

    private void step()
    {
        machine.clock.utcMillis += StepMillis;
        answers.deliver();
        AppCanvas.update();
        SaveImageRMS.run();
    }
}
