namespace Vardeen.Handlers;

/// <summary>What the whole game knows of its connection.</summary>
public static class GlobalLogicHandler
{
    private const int ReconnectMillis = 30000, SilentMillis = 60000;

    /// <summary>A loss that the canvas hasn't shown yet.</summary>
    public static bool isDisconnect;

    /// <summary>A re-login is armed and runs once <see cref="timeReconnect"/> has passed.</summary>
    public static bool isDisConect;
    public static long timeReconnect;

    /// <summary>The server refused the last login, so repeating it is pointless.</summary>
    public static bool isMelogin;

    /// <summary>Administrator level; above 0 unlocks the administrator's tools.</summary>
    public static sbyte ac_admin;

    public static void initStatics()
    {
        isDisconnect = false;
        isMelogin = false;
        ac_admin = 0;
        disarm();
    }

    public static void onDisconnect()
    {
        isDisconnect = true;
        if (isMelogin || !LoadMapScreen.isNextMap)
        {
            disarm();
            return;
        }

        arm();
    }

    /// <summary>A server that hangs without closing the connection is lost, too. For screens that wait for its word since some time.</summary>
    public static void noticeSilence(long since) =>
        isDisconnect |= !GameCanvas.isLost && mSystem.currentTimeMillis() - Math.Max(since, Session_ME.gI().timeHeard) >= SilentMillis;

    /// <summary>Lets the dialog on top log in again after a while.</summary>
    public static void arm(int millis = ReconnectMillis)
    {
        isDisConect = true;
        timeReconnect = mSystem.currentTimeMillis() + millis;
    }

    /// <summary>Forgets an armed re-login.</summary>
    public static void disarm()
    {
        isDisConect = false;
        timeReconnect = 0;
    }
}
