using System.Globalization;

namespace Vardeen.Entry;

/// <summary>The first screen: the logo in the dark. Also where the language changes.</summary>
public class LogoScreen : MainScreen
{
    private const int Steps = 61;
    private const int FirstListedRow = 6;
    private const int Vietnamese = 0;

    /// <summary>Servers as "label:host:port:language," each; the language is 0 for Vietnamese.</summary>
    public static string strListserver = "";

    private int dem;

    public static void initStatics() => strListserver = "";

    public override void paint(mGraphics g)
    {
        GameCanvas.resetTrans(g);
        fill(0, 0, GameCanvas.w, GameCanvas.h, 0, g);
        g.drawImage(LoginScreen.logo, GameCanvas.hw, GameCanvas.hh, mGraphics.HCENTER | mGraphics.VCENTER, mGraphics.isFalse);
    }

    public override void update()
    {
        if (++dem == Steps)
        {
            dem = 0;
            GameCanvas.login.Show();
        }
    }

    /// <summary>Installs the texts and the logo of the chosen language, and has every screen take them.</summary>
    public static void setChangeLang()
    {
        MainRMS.showAuto = null;
        LoginScreen.setInfoLogin();
        GameCanvas.t = GameCanvas.isVN_Eng ? new T() : new TE();
        LoginScreen.logo = mImage.createImage(GameCanvas.isVN_Eng ? "/interface/logo.png" : "/interface/logoe.png");
        Usa_Server.setLinkIp();
        IndoServer.setLinkIp();
        GameCanvas.loadCaptionCmd();
        WorldMapScreen.namePos = null;
        GameCanvas.end_Dialog();
    }

    /// <summary>Applies a list of servers, unless the player is on one of the first rows, which are fixed.</summary>
    public static void getServerList(string? str, bool isFrist)
    {
        if (GameCanvas.IndexServer == 2)
        {
            setChangeLang();
            GameCanvas.t = new TE();
            GameCanvas.loadCaptionCmd();
            return;
        }

        if (GameCanvas.IndexServer < FirstListedRow || string.IsNullOrEmpty(str))
        {
            return;
        }

        saveListServer(str);
        var rows = parse(str);
        if (rows.Count == 0)
        {
            return;
        }

        GameCanvas.listServer = [.. rows.Select(row => new[] { row.label, row.host })];
        GameCanvas.portServer = [.. rows.Select(row => row.port)];
        GameCanvas.langServer = [.. rows.Select(row => row.language)];
        var chosen = isFrist && GameCanvas.isVN_Eng ? rows.FindLastIndex(row => row.language == Vietnamese) : isFrist ? -1 : GameCanvas.IndexServer;
        GameCanvas.IndexServer = (sbyte)(chosen >= 0 && chosen < rows.Count ? chosen : 0);
        GameCanvas.isVN_Eng = GameCanvas.langServer[GameCanvas.IndexServer] == Vietnamese;
        setChangeLang();
    }

    public static void saveListServer(string str)
    {
        var w = new DataOutputStream();
        w.writeUTF(str);
        CRes.saveRMS("listServer", w.toByteArray() ?? []);
    }

    // Each row ends with a comma, so what follows the last one is no row.
    private static List<(string label, string host, int port, sbyte language)> parse(string text)
    {
        var rows = new List<(string, string, int, sbyte)>();
        foreach (var entry in text.Trim().Split(',')[..^1])
        {
            if (entry.Trim().Split(':') is [var label, var host, var port, var language, ..]
                && short.TryParse(port, CultureInfo.InvariantCulture, out var number)
                && sbyte.TryParse(language.Trim(), CultureInfo.InvariantCulture, out var code))
            {
                rows.Add((label, host, number, code));
            }
        }

        return rows;
    }
}
