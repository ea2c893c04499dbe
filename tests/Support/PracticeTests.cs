namespace Vardeen.Support;

/// <summary>The whole game, without a window, played on the practice server.</summary>
public abstract class PracticeTests : ServerTests
{
    private const int StepMillis = 33;

    /// <summary>Logs in and enters the world with the account's first character.</summary>
    protected void enterWorld(string account)
    {
        // A test that has awaited something goes on in another thread.
        MainThread.claim();
        Package.install(machine);
        AppCanvas.create();
        session.setHandler(GlobalMessageHandler.gI());
        GameCanvas.listServer = [["Vardeen", server.address]];
        LoginScreen.login(account, account);
        play(() => GameCanvas.currentScreen == GameCanvas.selectChar);
        SelectCharScreen.IDCHAR = SelectCharScreen.VecSelectChar.elementAt(0)!.ID;
        SelectCharScreen.reSelect = SelectCharScreen.Canselect = true;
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
        machine.clock.utcMillis += StepMillis;
        AppCanvas.update();
        SaveImageRMS.run();
        return hasHappened();
    });
}
