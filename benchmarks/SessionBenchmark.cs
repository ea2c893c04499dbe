/*
 * Compares how fast the game's session and a bare web socket take bursts of 1000 messages from a
 * server in the same process. The session connects first and the plain socket second, and their
 * places in server.online tell them apart. The rounds take turns, the session being driven by
 * update until the handler has counted the burst. A second part times a single update with five
 * messages already waiting.
 */
using System.Diagnostics;
using System.Net.WebSockets;
using Vardeen.PracticeServer;
using Vardeen.Support;

namespace Vardeen.Benchmarks;

/// <summary>Messages from the practice server to a handler, against a plain socket that only receives them.</summary>
internal static class SessionBenchmark
{
    private const sbyte Command = 100;
    private const int Burst = 1000, Rounds = 500, WarmUp = 200;
    private const int MessagesPerEvent = 5, Events = 500;

    public static void run(Action<string, double> print)
    {
        TestMachine.install();
        runAsync(print).GetAwaiter().GetResult();
    }

    private static async Task runAsync(Action<string, double> print)
    {
        // Port 0 lets the system choose a free one, so the clients take the address from the
        // server.
        await using var server = await GameServer.start(port: 0);

        // Shared by the handler and the loops below without a lock, so the handler has to run
        // inside session.update.
        var handled = 0;
        GlobalMessageHandler.gI().register(Command, message =>
        {
            message.reader().readLong();
            handled++;
        });
        var session = Session_ME.gI();
        session.setHandler(GlobalMessageHandler.gI());
        session.connect(server.address, 0);
        // Both ends must know of the connection, and the session gets on only while update is
        // called.
        while (!session.isConnected() || server.online.Count < 1)
        {
            session.update();
        }

        using var plain = new ClientWebSocket();
        await plain.ConnectAsync(new Uri(server.address), CancellationToken.None);
        SpinWait.SpinUntil(() => server.online.Count == 2);
        var (toSession, toPlain) = (server.online[0], server.online[1]);

        // Taking turns shares out whatever else the computer does; the median leaves out what hits only one.
        var ours = new double[Rounds];
        var bare = new double[Rounds];
        // Rounds from -200 to -1 do the same work, but their times are dropped.
        for (var round = -WarmUp; round < Rounds; round++)
        {
            var begun = Stopwatch.GetTimestamp();
            send(toSession, Burst);
            for (handled = 0; handled < Burst;)
            {
                session.update();
                // Without this check a lost connection would leave the loop waiting for messages
                // that never come.
                if (!session.isConnected())
                {
                    throw new IOException("The connection was lost");
                }

                if (session.waiting == 0)
                {
                    // No pause, but a busy computer may need this core for the threads that deliver.
                    Thread.Yield();
                }
            }

            var mine = Stopwatch.GetElapsedTime(begun);

            begun = Stopwatch.GetTimestamp();
            send(toPlain, Burst);
            await receive(plain, Burst);
            var theirs = Stopwatch.GetElapsedTime(begun);
            if (round >= 0)
            {
                ours[round] = mine.TotalSeconds;
                bare[round] = theirs.TotalSeconds;
            }
        }

        var events = new double[Events];
        for (var i = 0; i < Events; i++)
        {
            send(toSession, MessagesPerEvent);
            // Waits until all five have arrived, so that the time holds their handling and not
            // their delivery.
            SpinWait.SpinUntil(() => session.waiting == MessagesPerEvent);
            var begun = Stopwatch.GetTimestamp();
            session.update();
            events[i] = Stopwatch.GetElapsedTime(begun).TotalMicroseconds;
        }

        session.close();

        print("messages_per_second", Burst / median(ours));
        print("bare_messages_per_second", Burst / median(bare));
        // Of times, not of speeds: 1.2 means that the session takes a fifth longer than the bare
        // socket.
        print("ratio", median(ours) / median(bare));
        print("event_us", median(events));
    }

    private static void send(PlayerSession player, int count)
    {
        for (var i = 0; i < count; i++)
        {
            // The static lambda captures nothing, so no closure is made per message.
            player.send(Command, static w =>
            {
                w.writeLong(1);
                w.writeLong(2);
            });
        }
    }

    private static async Task receive(ClientWebSocket socket, int count)
    {
        var buffer = new byte[16384];
        for (var received = 0; received < count; received++)
        {
            // Counts one receive as one message, which holds while each arrives whole; the buffer
            // is far larger than two longs.
            await socket.ReceiveAsync(buffer.AsMemory(), CancellationToken.None);
        }
    }

    private static double median(double[] values)
    {
        // Sorts the caller's own array, so a second call on it gives the same result. Of 500
        // values it takes the one at index 250.
        Array.Sort(values);
        return values[values.Length / 2];
    }
}
