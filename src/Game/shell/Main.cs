namespace Vardeen.Shell;

/// <summary>The one entry through which the machine drives the game. Every hook runs on the main thread.</summary>
public static partial class Main
{
    /// <summary>Steps that only serve the records, before the game is built.</summary>
    public const int QuietSteps = 9;

    public static readonly bool isPC = true;

    public static mGraphics? g;
    public static AppMidlet? tMidlet;

    /// <summary>The window size of this start: 1 is small; −1 when the player never chose.</summary>
    public static int level = -1;

    /// <summary>The player is at the login screen and waits for nothing: a lost connection is no surprise then.</summary>
    public static bool isExit;

    private static bool started;
    private static int cout;

    public static void initStatics()
    {
        g = null;
        tMidlet = null;
        level = -1;
        isExit = false;
        started = false;
        cout = 0;
        Guard.initStatics();
    }

    /// <summary>Call once, after <see cref="Machine"/> is set and the window exists.</summary>
    public static void start()
    {
        if (started)
        {
            return;
        }

        Statics.reset();
        started = true;
        MainThread.claim();
        level = Rms.loadRMSInt(RecordNames.ScreenLevel);
        if (level == 1)
        {
            Machine.screen.setWindowSize(480, 320);
        }
        else
        {
            Machine.screen.setWindowSize(1024, 600);
        }
    }

    /// <summary>Call every 50 ms divided by the clock's time scale.</summary>
    public static void fixedStep()
    {
        Rms.update();
        if (cout < QuietSteps)
        {
            cout++;
            return;
        }

        if (tMidlet == null)
        {
            build();
        }

        Guard.run("Update", AppCanvas.update);
        Guard.run("Pictures", Image.update);
        Guard.run("Request", HttpRequester.update);
        Guard.run("Save", SaveImageRMS.run);
        Guard.run("Load", HandWeapons.load, static load => load.run());
    }

    /// <summary>Call once for each repaint; input events raise their own.</summary>
    public static void guiEvent(bool repaint)
    {
        if (g == null || tMidlet == null)
        {
            return;
        }

        Guard.run("Message", Session_ME.gI(), static session => session.update());
        if (repaint)
        {
            Guard.run("Paint", g, AppCanvas.paint);
            g.reset();
        }
    }

    /// <summary>Leaves the application; closing the window then calls <see cref="quit"/>.</summary>
    public static void exit() => Machine.links.quit();

    /// <summary>Logs out: back to the login screen with a blank player.</summary>
    public static void exit2() => Relogin.leave();

    /// <summary>Opens a web address in the browser. It may come from the server, so anything else is ignored.</summary>
    public static void platformRequest(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address)
            && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
        {
            Machine.links.open(address);
        }
    }

    private static void build()
    {
        CRes.init();
        g = new mGraphics();
        tMidlet = new AppMidlet();
    }
}
