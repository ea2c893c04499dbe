using System.Net.WebSockets;
using System.Runtime.InteropServices;
using System.Threading.Channels;
using Vardeen.PracticeServer.Characters;

namespace Vardeen.PracticeServer;

/// <summary>One connection, and who plays through it.</summary>
public sealed class PlayerSession(GameServer server, WebSocket socket)
{
    private const int MaxRequestSize = 1 << 20;

    private readonly Channel<(byte[] frame, long due)> outgoing = Channel.CreateUnbounded<(byte[], long)>();
    private readonly CancellationTokenSource ended = new();
    private bool isSilent;

    public GameServer server { get; } = server;

    /// <summary>Null until the player has logged in.</summary>
    public Account? account { get; set; }

    public bool isAdministrator { get; set; }

    /// <summary>Device pixels a logical unit on the player's screen.</summary>
    public int zoom { get; set; } = 2;

    /// <summary>Null until the player has chosen one.</summary>
    public Character? character { get; private set; }

    /// <summary>What the player was last told of their character.</summary>
    public Sheet? toldSheet { get; set; }

    /// <summary>And of its Coin.</summary>
    public long toldCoins { get; set; }

    /// <summary>Null until the client has reached the map that it was last sent to.</summary>
    public Visitor? visitor { get; private set; }

    public bool isOnMap => visitor != null;

    /// <summary>Milliseconds that everything the player is told takes on its way, for whoever tries a slow line.</summary>
    public int lateness { get; set; }

    public void send(sbyte command, Action<myWriter>? write = null)
    {
        var payload = new myWriter();
        write?.Invoke(payload);
        if (isSilent)
        {
            return;
        }

        var frame = new byte[1 + payload.size];
        frame[0] = (byte)command;
        MemoryMarshal.AsBytes(payload.getData().AsSpan()).CopyTo(frame.AsSpan(1));
        outgoing.Writer.TryWrite((frame, Environment.TickCount64 + lateness));
    }

    /// <summary>The client stands on the map that it was sent to, and can see who else is there.</summary>
    public void arrive()
    {
        leaveMap();
        if (character != null)
        {
            visitor = new Visitor(this, character, server.world.zoneOf(character));
            visitor.zone.visitors.Add(visitor);
            server.tellArrival(visitor);
        }
    }

    public void leaveMap()
    {
        if (visitor is { } leaving)
        {
            visitor = null;
            leaving.zone.visitors.Remove(leaving);
            server.tellDeparture(leaving);
        }
    }

    /// <summary>Whoever was played through this connection has gone out of the world, and somebody else may come.</summary>
    public void play(Character? next)
    {
        leaveMap();
        var last = character;
        character = null;
        if (last != null)
        {
            server.tellFarewell(last);
        }

        character = next;
    }

    /// <summary>Lets a line pass over the player's screen.</summary>
    public void notify(string text) => send(Net.Cmd_Message.INFO_EASY_SERVER, w => Visitor.writeNotice(w, text, isForAll: false));

    /// <summary>Shows the player a text to confirm.</summary>
    public void notice(string text) => send(Net.Cmd_Message.INFO_FROM_SERVER, w =>
    {
        w.writeUTF(text);
        w.writeUTF("");
        w.writeByte(0);
    });

    /// <summary>Closes the connection once everything sent so far is out.</summary>
    public void leave()
    {
        outgoing.Writer.TryComplete();
        ended.Cancel();
    }

    /// <summary>
    /// Says nothing any more but keeps the connection. After the message that is being heard, or the next one, it doesn't
    /// even answer whether it is there.
    /// </summary>
    public void fallSilent()
    {
        isSilent = true;
        leaveMap();
    }

    internal async Task run(Action<PlayerSession, sbyte, myReader> handle)
    {
        var sending = sendAll();
        try
        {
            await receiveAll(handle);
        }
        catch (Exception error) when (error is WebSocketException or IOException or OperationCanceledException)
        {
            // The client is gone, or asked for too much.
        }

        leave();
        await sending;
    }

    private async Task receiveAll(Action<PlayerSession, sbyte, myReader> handle)
    {
        var buffer = new byte[16384];
        var message = new MemoryStream();
        while (true)
        {
            if (isSilent)
            {
                await Task.Delay(Timeout.Infinite, ended.Token);
            }

            var part = await socket.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
            if (part.MessageType == WebSocketMessageType.Close)
            {
                return;
            }

            message.Write(buffer, 0, part.Count);
            if (message.Length > MaxRequestSize)
            {
                throw new IOException("The request is too long");
            }

            if (part.EndOfMessage && message.Length > 0)
            {
                var frame = message.GetBuffer().AsSpan(0, (int)message.Length);
                handle(this, (sbyte)frame[0], new myReader(MemoryMarshal.Cast<byte, sbyte>(frame[1..]).ToArray()));
                message.SetLength(0);
            }
        }
    }

    private async Task sendAll()
    {
        try
        {
            await foreach (var (frame, due) in outgoing.Reader.ReadAllAsync())
            {
                await Task.Delay((int)Math.Max(0, due - Environment.TickCount64));
                await socket.SendAsync(frame.AsMemory(), WebSocketMessageType.Binary, true, CancellationToken.None);
            }

            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, CancellationToken.None);
        }
        catch (Exception error) when (error is WebSocketException or IOException or OperationCanceledException or ObjectDisposedException)
        {
            // The client is gone.
        }
    }
}
