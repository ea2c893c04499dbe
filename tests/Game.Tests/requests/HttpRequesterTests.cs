/*
 * Checks HttpRequester against a listener on this machine. Requests start with connectHTTP, and
 * their answers reach the commands when update is called on the test's side. A command adds its
 * name and the answer to texts, which waitForText watches while it calls update.
 */
using System.Net;
using System.Text;

namespace Vardeen.Game.Tests.Requests;

[Collection("game")]
public sealed class HttpRequesterTests
{
    private readonly List<string> texts = [];

    [Fact]
    public async Task OnlyTheLatestRequestIsAnsweredAndAFailureIsEmpty()
    {
        using var web = new HttpListener();
        var link = $"http://127.0.0.1:{freePort()}/";
        web.Prefixes.Add(link);
        web.Start();

        HttpRequester.connectHTTP("http://127.0.0.1:1/", command("first "));
        // Started before an update has run, so it displaces the first request, whose failure then
        // adds no text.
        HttpRequester.connectHTTP(link, command("second "));
        var asked = await web.GetContextAsync();
        asked.Response.Close(Encoding.UTF8.GetBytes("chào"), true);
        waitForText();
        HttpRequester.connectHTTP("not a link", command("third "));
        waitForText();
        // One more update shows that nothing is delivered twice.
        HttpRequester.update();
        Assert.Equal(["second chào", "third "], texts);
    }

    private iCommand command(string name) => new() { actionChat = text => texts.Add(name + text) };

    private void waitForText()
    {
        var before = texts.Count;
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                HttpRequester.update();
                return texts.Count > before;
            },
            TimeSpan.FromSeconds(20)));
    }

    private static int freePort()
    {
        // Port 0 lets the system choose a free one, which is released again on return.
        using var listener = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
