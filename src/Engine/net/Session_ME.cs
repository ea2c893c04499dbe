using System.Threading.Channels;

namespace Vardeen.Net;

/// <summary>The one connection to a game server. All of it is used on the main thread; only the transport has tasks.</summary>
public sealed class Session_ME : ISession
{
    public const int MaxSendQueue = 2048;
    private const int ConnectGiveUpSeconds = 21;
    private const int MessagesPerUpdate = 5;

    private static readonly Session_ME instance = new();

    private IMessageHandler? messageHandler;
    private NativeWebSocketTransport? transport;
    private Channel<Message> outgoing = newOutgoing();
    private bool queueOverflowed;
    private int generation;
    private long timeOut;

    public static Session_ME gI() => instance;

    public static void initStatics()
    {
        instance.close();
        instance.messageHandler = null;
        instance.generation = 0;
        instance.timeHeard = 0;
    }

    /// <summary>True until the session has noticed a loss, which it does in <see cref="update"/>.</summary>
    public bool isConnected() => transport is { wasOpened: true };

    /// <summary>When the server last said something, or was called.</summary>
    public long timeHeard { get; private set; }

    /// <summary>Messages that have arrived and wait to be handed out.</summary>
    internal int waiting => transport?.waiting ?? 0;

    public void setHandler(IMessageHandler handler) => messageHandler = handler;

    public void connect(string? host, int port)
    {
        if (isConnected() || transport is { State: TransportState.Connecting })
        {
            return;
        }

        var address = ServerAddress.parse(host) ?? throw new UriFormatException("No server address: " + host);
        // What piled up since the last connection must not leave before the login.
        outgoing = newOutgoing();
        timeOut = seconds();
        timeHeard = mSystem.currentTimeMillis();
        transport = new NativeWebSocketTransport(++generation, address, outgoing.Reader);
    }

    public void sendMessage(Message message)
    {
        if (!outgoing.Writer.TryWrite(message))
        {
            queueOverflowed = true;
        }
    }

    public void close()
    {
        transport?.Close();
        transport = null;
        outgoing = newOutgoing();
        queueOverflowed = false;
        timeOut = 0;
    }

    /// <summary>Notices losses and hands out a few messages, so that a burst never stalls a frame.</summary>
    public void update()
    {
        if (queueOverflowed)
        {
            lose();
            return;
        }

        if (timeOut != 0)
        {
            if (isConnected())
            {
                timeOut = 0;
            }
            else if (seconds() - timeOut >= ConnectGiveUpSeconds)
            {
                timeOut = 0;
                messageHandler?.onConnectionFail();
                return;
            }
        }

        // A handler may close the session or start another connection.
        for (var i = 0; i < MessagesPerUpdate && transport is { } current && current.TryDequeue(out var message); i++)
        {
            dispatch(message);
        }

        // What the server said last often explains why it hung up, so that is handled first.
        if (transport is { State: TransportState.Closed, waiting: 0 } ended)
        {
            Machine.log.warning($"Connection {ended.Generation} ended: {ended.failure ?? "closed by the server"}");
            if (ended.wasOpened)
            {
                lose();
            }
            else
            {
                transport = null;
            }
        }
    }

    private void dispatch(Message message)
    {
        timeHeard = mSystem.currentTimeMillis();
        try
        {
            messageHandler?.onMessage(message);
        }
        catch (Exception error)
        {
            Machine.log.error($"Error onMessage cmd: {message.command} - {error.Message}");
            Guard.report($"Message {message.command}", error);
        }
    }

    private void lose()
    {
        close();
        messageHandler?.onDisconnected();
    }

    private static Channel<Message> newOutgoing() =>
        Channel.CreateBounded<Message>(new BoundedChannelOptions(MaxSendQueue) { SingleReader = true, SingleWriter = true });

    private static long seconds() => mSystem.currentTimeMillis() / 1000;
}
