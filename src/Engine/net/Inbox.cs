namespace Vardeen.Net;

/// <summary>
/// Messages on their way from the receiving task to the main thread. The task gathers what arrived together and hands
/// it over in one piece, so that the two rarely touch the same memory.
/// </summary>
internal sealed class Inbox(int maxMessages, int maxBytes)
{
    private readonly Lock sync = new();
    private List<Message> handedOver = [];
    private long published;
    private long taken, takenBytes;

    // The receiving task's own.
    private readonly List<Message> batch = [];
    private long added, addedBytes;
    private long leastTaken, leastTakenBytes;

    // The main thread's own.
    private List<Message> current = [];
    private int next;

    /// <summary>Messages handed over and not taken yet.</summary>
    public int waiting => (int)(Volatile.Read(ref published) - Volatile.Read(ref taken));

    /// <summary>Messages gathered and not handed over yet. For the receiving task.</summary>
    public int gathered => batch.Count;

    /// <summary>Gathers a message; false when that would exceed a limit.</summary>
    public bool add(Message message)
    {
        var bytes = message.reader().available();
        if (isFull(bytes))
        {
            leastTaken = Volatile.Read(ref taken);
            leastTakenBytes = Volatile.Read(ref takenBytes);
            if (isFull(bytes))
            {
                return false;
            }
        }

        added++;
        addedBytes += bytes;
        batch.Add(message);
        return true;
    }

    /// <summary>Hands over what was gathered. Call it before waiting for more.</summary>
    public void publish()
    {
        if (batch.Count == 0)
        {
            return;
        }

        lock (sync)
        {
            handedOver.AddRange(batch);
        }

        batch.Clear();
        Volatile.Write(ref published, added);
    }

    public bool tryTake(out Message message)
    {
        message = null!;
        if (waiting == 0)
        {
            return false;
        }

        if (next == current.Count)
        {
            current.Clear();
            next = 0;
            lock (sync)
            {
                (current, handedOver) = (handedOver, current);
            }
        }

        message = current[next];
        current[next++] = null!;
        Volatile.Write(ref takenBytes, takenBytes + message.reader().available());
        Volatile.Write(ref taken, taken + 1);
        return true;
    }

    private bool isFull(int bytes) => added - leastTaken >= maxMessages || addedBytes + bytes - leastTakenBytes > maxBytes;
}
