namespace Vardeen.Entry;

/// <summary>The English edition, with a second server in Spanish.</summary>
public static class Usa_Server
{
    private const int Spanish = 1;

    public static bool isUsa_server;

    public static void initStatics() => isUsa_server = EntrySettings.edition == "en";

    /// <summary>Gives the game the texts and servers of this edition, where it is the chosen one.</summary>
    public static void setLinkIp()
    {
        if (!isUsa_server)
        {
            return;
        }

        GameCanvas.t = GameCanvas.IndexServer == Spanish ? new TSpain() : new TE();
        GameCanvas.linkIP = EntrySettings.WebSite;
        GameCanvas.listServer = [["Global Server", ""], ["Español", ""]];
        GameCanvas.portServer = [19129, 19129];
        GameCanvas.langServer = [1, 1];
    }
}
