/*
 * Checks what the player meets before the game: the logo, the choice of server and the language
 * that comes with it. A test sets the edition flags, the server record or the server lists, then
 * acts through a screen's Show() or through choose(), and reads the caption of the login's centre
 * button to see which language is in force. These settings are static, so they have to be in place
 * before the screen that reads them is opened.
 */
using System.Net;
using System.Net.Sockets;

namespace Vardeen.Game.Tests.Entry;

public sealed class EditionTests : EntryTests
{
    [Fact]
    public void TheLogoGivesWayAtItsSixtyFirstStep()
    {
        GameCanvas.logo.Show();
        step(60);
        Assert.Same(GameCanvas.logo, GameCanvas.currentScreen);
        step();
        Assert.Same(GameCanvas.login, GameCanvas.currentScreen);
    }

    [Fact]
    public void TheEnglishEditionHasASpanishServer()
    {
        Usa_Server.isUsa_server = true;
        Usa_Server.setLinkIp();
        choose(1);
        Assert.Equal("Partida nueva", GameCanvas.login.center!.caption);
        choose(0);
        Assert.Equal("New game", GameCanvas.login.center!.caption);
    }

    /// <summary>Whoever plays on the Spanish server begins there again, unless the edition has none.</summary>
    [Theory]
    [InlineData("en", 1, 1, "Partida nueva")]
    [InlineData("en", 0, 0, "New game")]
    [InlineData("en", 7, 0, "New game")]
    [InlineData("id", 1, 0, "Main baru")]
    public void TheGameBeginsOnTheServerOfLastTime(string edition, sbyte saved, int row, string caption)
    {
        (Usa_Server.isUsa_server, IndoServer.isIndoSv) = (edition == "en", edition == "id");
        // The record is a single signed byte. Row 7 lies outside the list and falls back to 0, and
        // the Indonesian edition goes to 0 even from row 1.
        CRes.saveRMS(RecordNames.Server, [saved]);
        AppCanvas.create();
        GameCanvas.login.Show();
        Assert.Equal((row, caption), (GameCanvas.IndexServer, GameCanvas.login.center!.caption));
    }

    [Fact]
    public void TheIndonesianEditionStaysIndonesianOnItsServer()
    {
        IndoServer.isIndoSv = true;
        choose(0);
        Assert.Equal("Main baru", GameCanvas.login.center!.caption);
    }

    // Row, list, first time: labels and ports that follow, and the row.
    [Theory]
    [InlineData(0, "A:a:1:0,", false, "Vardeen", 0)]
    [InlineData(6, "A:a:19129:0,B:b:19130:1,", false, "A B", 0)]
    [InlineData(6, " A:a:19129:0,B:b:19130: 0 , ", true, "A B", 1)]
    [InlineData(6, "A:a:19129:0,B:b:19130:1", false, "A", 0)]
    [InlineData(6, "A:a:19129:1,", true, "A", 0)]
    [InlineData(6, "A:a:port:0,B:b,", false, "Vardeen", 6)]
    public void AListOfServersAppliesBehindTheFixedRows(int row, string list, bool isFirst, string labels, int chosen)
    {
        GameCanvas.IndexServer = (sbyte)row;
        // An entry is name:address:port:flag and counts only when a comma closes it, so
        // "A:a:19129:0,B:b:19130:1" gives A alone. If no entry can be used, the fixed server and
        // even row 6 stay.
        LogoScreen.getServerList(list, isFirst);
        Assert.Equal(labels, string.Join(' ', GameCanvas.listServer.Select(server => server[0])));
        Assert.Equal(chosen, GameCanvas.IndexServer);
        Assert.Equal(GameCanvas.listServer.Length, GameCanvas.portServer.Length);
    }

    [Fact]
    public void AServerThatNeverAnswersDoesntKeepThePlayerFromAnother()
    {
        using var silent = listen();
        using var other = listen();
        GameCanvas.listServer = [["A", $"ws://{silent.LocalEndpoint}"], ["B", $"ws://{other.LocalEndpoint}"]];
        GameCanvas.portServer = [1, 1];
        save(RecordNames.SavedLogin, "hero", "secret");
        GameCanvas.connect();
        // Accepting completes the TCP connection but sends no answer, so the first attempt is
        // still pending when the other row is chosen.
        using var waiting = silent.AcceptTcpClient();
        choose(1);
        // A listening socket becomes readable when a connection is waiting, which shows that the
        // client has turned to B.
        Assert.True(other.Server.Poll(TimeSpan.FromSeconds(20), SelectMode.SelectRead));
        Session_ME.gI().close();
    }

    private static TcpListener listen()
    {
        // Port 0 lets the system pick a free port, and LocalEndpoint carries the real number once
        // the listener has started.
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return listener;
    }

    private static void choose(int row) => new List_Ip_Server_Screen().commandPointer(0, row);
}
