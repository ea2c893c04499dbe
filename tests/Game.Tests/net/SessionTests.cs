/*
 * Tests the client's network session against a test server: order of messages, limits, loss of the
 * connection and the reading of addresses. Ask makes the server send something, while Count
 * carries a number or nothing. Received messages wait in the session until update hands them out,
 * which fills handled; losses counts the reported ends of a connection. waitFor keeps the session
 * running while it waits, whereas waitQuietly lets messages pile up.
 */
namespace Vardeen.Game.Tests.Net;

[Collection("game")]
public sealed class SessionTests : ServerTests
{
    private const sbyte Count = 100, Ask = 101;

    [Fact]
    public void MessagesSentWhileConnectingKeepTheirOrderAndOlderOnesAreDropped()
    {
        var seen = new List<int>();
        server.on(Count, (_, r) => seen.Add(r.readInt()));
        // Sent before connect, this message must be dropped. The hundred after it do not wait for
        // the connection and must still arrive in order.
        send(Count, -1);
        session.connect(server.address, 0);
        for (var i = 0; i < 100; i++)
        {
            send(Count, i);
        }

        waitFor(() => seen.Count == 100);
        Assert.Equal(Enumerable.Range(0, 100), seen);
    }

    [Fact]
    public void WaitingMessagesAreHandedOutFiveAtATimeWhateverAHandlerThrows()
    {
        server.on(Ask, (player, _) => Enumerable.Range(0, 12).ToList().ForEach(i => player.send(Count, w => w.writeInt(i))));
        whenHandled = m => throw new InvalidOperationException("no " + m.command);
        connect();
        send(Ask);
        // All 12 must be waiting before the first update, or the counts 5, 5 and 2 would depend on
        // timing.
        waitQuietly(() => session.waiting == 12);
        var counts = new List<int>();
        for (var i = 0; i < 3; i++)
        {
            var before = handled.Count;
            session.update();
            counts.Add(handled.Count - before);
        }

        Assert.Equal([5, 5, 2], counts);
        // A handler that throws costs neither its own message nor the ones after it; the error
        // goes to the log.
        Assert.Equal(Enumerable.Range(0, 12), handled.Select(m => m.reader().readInt()));
        Assert.Contains("error Error onMessage cmd: 100 - no 100", machine.log.lines);
    }

    [Theory]
    [InlineData(4194304, true)]
    [InlineData(4194305, false)]
    public void AMessageOfFourMebibytesIsTheLargest(int size, bool accepted)
    {
        // The payload is one byte shorter than size because the command takes a byte as well.
        // 4194304 is 4 × 1024 × 1024, and one byte more ends the connection.
        server.on(Ask, (player, _) => player.send(Count, w => w.write(new sbyte[size - 1])));
        connect();
        send(Ask);
        waitFor(() => handled.Count + losses > 0);
        Assert.Equal((accepted ? 1 : 0, accepted ? 0 : 1), (handled.Count, losses));
        Assert.Equal(accepted, session.isConnected());
    }

    [Fact]
    public void WhatTheServerSaidBeforeItHungUpComesBeforeTheLoss()
    {
        server.on(Ask, (player, _) =>
        {
            player.send(Count);
            player.leave();
        });
        // The -1 would remain if the handler did not run, so 0 proves both that it ran and that
        // the loss had not been reported by then.
        var lossesBefore = -1;
        whenHandled = _ => lossesBefore = losses;
        connect();
        send(Ask);
        waitFor(() => losses > 0);
        Assert.Single(handled);
        Assert.Equal(0, lossesBefore);
        // A further update must not report the same loss again.
        session.update();
        Assert.Equal(1, losses);
        Assert.False(session.isConnected());
    }

    [Fact]
    public void AFloodThatNobodyTakesEndsTheConnection()
    {
        var isAsked = false;
        // The handler sends one message more than the 2048 that may wait. It runs beside the test,
        // hence the volatile read of isAsked below.
        server.on(Ask, (player, _) =>
        {
            isAsked = true;
            Enumerable.Range(0, 2049).ToList().ForEach(_ => player.send(Count));
        });
        connect();
        send(Ask);
        // Taking a message earlier would make room for the last. The server may list the player later than the client is connected.
        waitQuietly(() => Volatile.Read(ref isAsked) && server.online.Count == 0);
        waitFor(() => losses > 0);
        Assert.Equal(2048, handled.Count);
    }

    [Fact]
    public void TooManyWaitingRequestsEndTheConnection()
    {
        // Nothing is connected, so the requests stay in the queue. MaxSendQueue of them fit; one
        // more ends the connection, and the next update reports it.
        for (var i = 0; i < Session_ME.MaxSendQueue; i++)
        {
            send(Count, i);
        }

        session.update();
        Assert.Equal(0, losses);
        send(Count, 0);
        session.update();
        Assert.Equal(1, losses);
    }

    [Fact]
    public async Task AnAttemptThatFailsIsReportedOnceAfterTwentyOneSeconds()
    {
        var nobody = server.address;
        await server.DisposeAsync();
        session.connect(nobody, 0);
        // The log line shows that the attempt has already failed, so the clock measures the delay
        // of the report: none at 20 seconds, one at 21 and no second one a minute later.
        waitFor(() => machine.log.lines.Count > 0);
        machine.clock.utcMillis += 20_000;
        session.update();
        Assert.Equal(0, losses);
        machine.clock.utcMillis += 1_000;
        session.update();
        Assert.Equal(1, losses);
        machine.clock.utcMillis += 60_000;
        session.update();
        Assert.Equal(1, losses);
    }

    [Fact]
    public void AServerCanBeChangedAgainAndAgain()
    {
        const int times = 50;
        var logins = new List<int>();
        server.on(Count, (_, r) => logins.Add(r.readInt()));
        for (var i = 0; i < times; i++)
        {
            // Closing by the client itself is not reported as a loss. Each number must arrive
            // before the next close, which might otherwise discard it.
            session.close();
            session.connect(server.address, 0);
            send(Count, i);
            var due = i + 1;
            waitFor(() => logins.Count >= due);
        }

        Assert.Equal(Enumerable.Range(0, times), logins);
        Assert.Equal(0, losses);
    }

    /// <summary>
    /// Lowercase localhost and numeric addresses get ws and port 19130, except one that leads to
    /// the default host; other names get wss. Case is ignored for the game's own host but not for
    /// localhost. IPv6 addresses receive brackets unless they have them, and a full ws address is
    /// kept.
    /// </summary>
    [Theory]
    [InlineData(null, "wss://play.vardeen.example")]
    [InlineData("VARDEEN.example", "wss://play.vardeen.example")]
    [InlineData("192.0.2.1", "wss://play.vardeen.example")]
    [InlineData("ws://10.0.0.7:5/x", "ws://10.0.0.7:5/x")]
    [InlineData("127.0.0.1", "ws://127.0.0.1:19130")]
    [InlineData("localhost", "ws://localhost:19130")]
    [InlineData("LOCALHOST", "wss://LOCALHOST")]
    [InlineData("::1", "ws://[::1]:19130")]
    [InlineData("[::1]", "ws://[::1]:19130")]
    [InlineData("fe80::2", "ws://[fe80::2]:19130")]
    [InlineData("10.0.0.7", "ws://10.0.0.7:19130")]
    [InlineData("other.example", "wss://other.example")]
    public void AHostBecomesAnAddress(string? host, string address) => Assert.Equal(address, ServerAddress.of(host));

    /// <summary>
    /// parse returns null for a foreign scheme, a missing host, a space in the name or a port that
    /// is not a number.
    /// </summary>
    [Theory]
    [InlineData("ws://10.0.0.7:5/x", true)]
    [InlineData("::1", true)]
    [InlineData("http://other.example", false)]
    [InlineData("ws://", false)]
    [InlineData("my server", false)]
    [InlineData("other.example:x", false)]
    public void AWrongAddressIsNone(string host, bool isAddress) => Assert.Equal(isAddress, ServerAddress.parse(host) != null);

    /// <summary>Waits without handing out any message.</summary>
    private static void waitQuietly(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, TimeSpan.FromSeconds(20)));
}
