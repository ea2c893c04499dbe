namespace Vardeen.Entry;

/// <summary>The Indonesian edition.</summary>
public static class IndoServer
{
    public static bool isIndoSv;

    public static void initStatics() => isIndoSv = EntrySettings.edition == "id";

    /// <summary>Gives the game the texts and servers of this edition, where it is the chosen one.</summary>
    public static void setLinkIp()
    {
        if (!isIndoSv)
        {
            return;
        }

        GameCanvas.t = new TIndo();
        GameCanvas.linkIP = EntrySettings.WebSite;
        GameCanvas.listServer = [["Vardeen Indonesia", ""]];
    }
}
