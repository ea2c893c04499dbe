/*
 * Gives each test its own practice server and drives the real session against it, with the test
 * object as the session's handler. The test runner calls InitializeAsync before the test and
 * DisposeAsync after it, so server is null in constructors. In between, waitFor keeps the session
 * going by calling its update until a condition holds.
 */
using System.Diagnostics;
using Vardeen.PracticeServer;

namespace Vardeen.Support;

/// <summary>Tests of the real session against the real practice server, on a free port.</summary>
public abstract class ServerTests : IAsyncLifetime, IMessageHandler
{
    protected readonly TestMachine machine = TestMachine.install();
    protected readonly Session_ME session = Session_ME.gI();
    protected readonly List<Message> handled = [];
    protected Action<Message>? whenHandled;
    /// <summary>
    /// Lost connections and failed attempts count alike.
    /// </summary>
    protected int losses;
    protected GameServer server = null!;

    /// <summary>The time by which the server's world lives.</summary>
    protected virtual TimeProvider time => TimeProvider.System;

    public async Task InitializeAsync()
    {
        session.setHandler(this);
        server = await GameServer.start(port: 0, time);
    }

    public virtual async Task DisposeAsync()
    {
        Session_ME.initStatics();
        await server.DisposeAsync();
    }

    void IMessageHandler.onMessage(Message message)
    {
        handled.Add(message);
        // The message is in handled by now, so the callback can look it up there.
        whenHandled?.Invoke(message);
    }

    void IMessageHandler.onDisconnected() => losses++;

    void IMessageHandler.onConnectionFail() => losses++;

    protected void connect()
    {
        session.connect(server.address, 0);
        waitFor(session.isConnected);
    }

    /// <summary>
    /// Null leaves the payload unwritten, while 0 is written as an int.
    /// </summary>
    protected void send(sbyte command, int? value = null)
    {
        var message = new Message(command);
        if (value is { } number)
        {
            message.writer().writeInt(number);
        }

        session.sendMessage(message);
    }

    protected void waitFor(Func<bool> condition)
    {
        var patience = Stopwatch.StartNew();
        // A condition that already holds returns without an update.
        while (!condition())
        {
            Assert.True(patience.Elapsed < TimeSpan.FromSeconds(20), "Nothing happened for too long");
            session.update();
            Thread.Sleep(1);
        }
    }
}
