/*
 * Logs a player in over a WebSocket and lets a test send and await single messages. enter does the
 * whole handshake: login, list of characters, creating one if needed, selection and arrival on the
 * map. send writes a frame at once; answer searches the messages kept in received and reads from
 * the socket only when none fits. Nothing is read in between, so messages wait in the socket until
 * some answer call takes them in.
 */
using System.Net.WebSockets;
using System.Runtime.InteropServices;
using Vardeen.PracticeServer;
using static Vardeen.Net.Cmd_Message;

namespace Vardeen.Game.Tests.Practice;

/// <summary>A player without a game: speaks to the practice server byte by byte. Several may play at once.</summary>
internal sealed class WirePlayer : IDisposable
{
    /// <summary>
    /// Limits one whole call of answer, however many other messages arrive meanwhile; after that
    /// the call throws.
    /// </summary>
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(20);

    private readonly ClientWebSocket socket = new();
    /// <summary>
    /// Messages taken in but not yet asked for, oldest first.
    /// </summary>
    private readonly List<(sbyte command, sbyte[] payload)> received = [];
    /// <summary>
    /// Holds one message at a time, of up to 1,048,576 bytes.
    /// </summary>
    private readonly byte[] buffer = new byte[1 << 20];

    /// <summary>Logs in and goes to where the account's first character stands; makes one if there is none.</summary>
    public static async Task<WirePlayer> enter(GameServer server, string account)
    {
        var player = new WirePlayer();
        await player.socket.ConnectAsync(new Uri(server.address), CancellationToken.None);
        player.send(LOGIN, w =>
        {
            foreach (var text in (string[])[account, account, "1.0", "0", "0", "0"])
            {
                w.writeUTF(text);
            }

            w.writeByte(2);
            w.write(new sbyte[10]);
            w.writeShort(-1);
        });
        var characters = await player.answer(LIST_CHAR);
        if (characters.readByte() == 0)
        {
            player.send(CREATE_CHAR, w =>
            {
                w.writeByte(0);
                w.writeUTF("thuthach");
                w.write(new sbyte[3]);
            });
            characters = await player.answer(LIST_CHAR);
            // Skips the count, as the condition above did for the first list, so that the id comes
            // next either way.
            characters.readByte();
        }

        var id = characters.readInt();
        player.send(SELECT_CHAR, w =>
        {
            w.writeByte(0);
            w.writeInt(id);
        });
        await player.answer(CHANGE_MAP);
        // Reports the arrival with an empty message and doesn't wait for the server to handle it;
        // whoever needs the visitor there must wait.
        player.send(CHANGE_MAP);
        return player;
    }

    public void send(sbyte command, Action<myWriter>? write = null)
    {
        var payload = new myWriter();
        write?.Invoke(payload);
        // The command comes first and no length follows, since the socket keeps messages apart. A
        // negative command keeps its bits: -1 goes out as 255.
        byte[] frame = [(byte)command, .. MemoryMarshal.AsBytes(payload.getData().AsSpan())];
        // Blocks until the frame is handed over, so messages leave in the order of the calls, and
        // callers needn't be async.
        socket.SendAsync(frame, WebSocketMessageType.Binary, true, CancellationToken.None).GetAwaiter().GetResult();
    }

    public void say(string text) => send(CHAT_POPUP, w => w.writeUTF(text));

    /// <summary>Says yes to whatever the server has asked.</summary>
    public void agree() => send(DIALOG_SERVER, static w => w.write([0, 0, 0, 1]));

    /// <summary>The next message of a kind that passes, whatever came before it. Each is given once.</summary>
    public async Task<myReader> answer(sbyte command, Func<myReader, bool>? passes = null)
    {
        using var timeout = new CancellationTokenSource(patience);
        while (true)
        {
            // Each try gets a new reader, so a condition may read from the start and leaves no
            // trace. Without a condition the left side is null, which is also not false, and the
            // command alone decides.
            var place = received.FindIndex(message => message.command == command && passes?.Invoke(new myReader(message.payload)) != false);
            if (place >= 0)
            {
                var payload = received[place].payload;
                received.RemoveAt(place);
                return new myReader(payload);
            }

            var size = 0;
            ValueWebSocketReceiveResult part;
            do
            {
                // A message may come in parts; each is placed behind the bytes already there.
                part = await socket.ReceiveAsync(buffer.AsMemory(size), timeout.Token);
                size += part.Count;
            }
            while (!part.EndOfMessage);
            // The payload is copied, because the next message overwrites the buffer. It is added
            // even if it doesn't fit this call, so that a later one can find it.
            received.Add(((sbyte)buffer[0], MemoryMarshal.Cast<byte, sbyte>(buffer.AsSpan(1, size - 1)).ToArray()));
        }
    }

    public void Dispose() => socket.Dispose();
}
