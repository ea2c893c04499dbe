using System.Net.WebSockets;
using System.Runtime.InteropServices;
using System.Threading.Channels;

namespace Vardeen.Net;

/// <summary>
/// One attempt to reach a server, and the connection it becomes. Its tasks change nothing but this object,
/// so an abandoned attempt can end whenever it likes.
/// </summary>
internal sealed class NativeWebSocketTransport
{
    private const int MaxMessageSize = 4194304;
    private const int MaxQueuedMessages = 2048;
    private const int MaxQueuedBytes = 33554432;

    private const int LargestBatch = 32;

    private static readonly TimeSpan ConnectTimeout = TimeSpan.FromSeconds(20);

    private readonly ClientWebSocket socket = new();
    private readonly CancellationTokenSource cancellation = new();
    private readonly Inbox inbox = new(MaxQueuedMessages, MaxQueuedBytes);
    private readonly ChannelReader<Message> outgoing;
    private volatile TransportState state = TransportState.Connecting;
    private volatile bool opened;

    public NativeWebSocketTransport(int generation, Uri address, ChannelReader<Message> outgoing)
    {
        Generation = generation;
        this.outgoing = outgoing;
        socket.Options.KeepAliveInterval = socket.Options.KeepAliveTimeout = KeepAlive;
        Task.Run(() => run(address));
    }

    /// <summary>How often a quiet server is asked whether it is there, and how long it may take to answer.</summary>
    public static TimeSpan KeepAlive { get; set; } = TimeSpan.FromSeconds(20);

    /// <summary>Counts the attempts of this run, to tell them apart in the log.</summary>
    public int Generation { get; }

    public TransportState State => state;

    /// <summary>Why the connection ended, unless either side closed it. Read it once the state is closed.</summary>
    public string? failure { get; private set; }

    /// <summary>Whether the server was reached, even if the connection is lost by now.</summary>
    public bool wasOpened => opened;

    /// <summary>Messages received and not taken yet.</summary>
    public int waiting => inbox.waiting;

    public bool TryDequeue(out Message message) => inbox.tryTake(out message);

    public void Close()
    {
        state = TransportState.Closed;
        cancellation.Cancel();
        socket.Dispose();
    }

    private async Task run(Uri address)
    {
        try
        {
            using (var limit = CancellationTokenSource.CreateLinkedTokenSource(cancellation.Token))
            {
                limit.CancelAfter(ConnectTimeout);
                await socket.ConnectAsync(address, limit.Token);
            }

            opened = true;
            state = TransportState.Open;
            await await Task.WhenAny(receiveAll(), sendAll());
        }
        catch (Exception error)
        {
            if (!cancellation.IsCancellationRequested)
            {
                failure = error.Message;
            }
        }

        Close();
    }

    private async Task receiveAll()
    {
        var buffer = new byte[16384];
        var whole = new MemoryStream();
        try
        {
            while (true)
            {
                // Disposing the socket ends a pending receive; a token would cost a registration for each message.
                var receiving = socket.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
                if (!receiving.IsCompleted || inbox.gathered >= LargestBatch)
                {
                    inbox.publish();
                }

                var part = await receiving;
                if (part.MessageType == WebSocketMessageType.Close)
                {
                    return;
                }

                if (part.EndOfMessage && whole.Length == 0)
                {
                    accept(part.MessageType, buffer.AsSpan(0, part.Count));
                    continue;
                }

                if (whole.Length + part.Count > MaxMessageSize)
                {
                    throw new IOException("WSS message exceeds packet limit");
                }

                whole.Write(buffer, 0, part.Count);
                if (part.EndOfMessage)
                {
                    accept(part.MessageType, whole.GetBuffer().AsSpan(0, (int)whole.Length));
                    whole = new MemoryStream();
                }
            }
        }
        finally
        {
            inbox.publish();
        }
    }

    private void accept(WebSocketMessageType type, ReadOnlySpan<byte> frame)
    {
        if (type != WebSocketMessageType.Binary || frame.IsEmpty)
        {
            return;
        }

        var payload = MemoryMarshal.Cast<byte, sbyte>(frame[1..]).ToArray();
        if (!inbox.add(new Message((sbyte)frame[0], payload)))
        {
            throw new IOException("WSS receive queue exceeded its safe limit");
        }
    }

    private async Task sendAll()
    {
        await foreach (var message in outgoing.ReadAllAsync(cancellation.Token))
        {
            var payload = message.getData() ?? [];
            var frame = new byte[payload.Length + 1];
            frame[0] = (byte)message.command;
            Buffer.BlockCopy(payload, 0, frame, 1, payload.Length);
            await socket.SendAsync(frame.AsMemory(), WebSocketMessageType.Binary, true, cancellation.Token);
        }
    }
}

internal enum TransportState
{
    Closed,
    Connecting,
    Open,
}
