namespace Vardeen.Shell;

/// <summary>The application: builds the canvas, joins the connection with its dispatcher, and leads to the machine.</summary>
public sealed class AppMidlet
{
    /// <summary>The kind of device that the server is told: 4 is a desktop.</summary>
    public static readonly sbyte DIVICE = 4;

    public AppMidlet()
    {
        AppCanvas.create();
        Session_ME.gI().setHandler(GlobalMessageHandler.gI());
    }

    public static void openUrl(string url) => Main.platformRequest(url);

    /// <summary>Deletes every record but the kept ones.</summary>
    public static void delRMS() => Rms.deleteRecordCompareToName();
}
