namespace Vardeen.Requests;

/// <summary>
/// What has been ordered and isn't answered yet. Nobody pays twice for one thing because its answer is late: the same order
/// isn't sent again until it is answered or refused, or some seconds have gone by without a word.
/// </summary>
internal sealed class Orders
{
    private const int PatienceMillis = 5000, NoticeableMillis = 250;

    /// <summary>Who presses sooner after the answer hasn't seen what the next one costs.</summary>
    private const int ReadingMillis = 300;

    private readonly List<Order> placed = [];

    /// <summary>An order has been under way for long enough to wonder about it.</summary>
    public bool areAwaited => placed.Exists(static order => !order.kind.isFree && order.isOpen && order.age > NoticeableMillis);

    /// <summary>Whether a request may be sent now. One that orders something is remembered.</summary>
    public bool place(Message request)
    {
        if (OrderKind.of(request) is not { } kind)
        {
            return true;
        }

        placed.RemoveAll(static order => order.isOver);
        var payload = request.getData() ?? [];
        if (!kind.isFree && placed.Exists(other => kind.isSame(payload, other.kind, other.payload) || (other.isOpen && kind.isBehind(other.kind))))
        {
            return false;
        }

        placed.Add(new Order(kind, payload));
        return true;
    }

    /// <summary>Hears every message, once the game has applied it. Answers come in the order of what was asked.</summary>
    public void hear(Message message)
    {
        if (placed.Count == 0)
        {
            return;
        }

        if (OrderKind.isObjection(message))
        {
            // Whoever has read it may try again.
            placed.RemoveAll(static order => order.isOpen);
            return;
        }

        placed.Find(order => order.isOpen && order.kind.isAnswer(message))?.end();
        foreach (var order in placed)
        {
            if (order.isOpen && order.isCarriedOut)
            {
                order.end();
            }
        }
    }

    public void forget() => placed.Clear();

    private sealed class Order(OrderKind kind, sbyte[] payload)
    {
        public readonly OrderKind kind = kind;
        public readonly sbyte[] payload = payload;

        private readonly object? before = kind.stateFor(payload);
        private long since = mSystem.currentTimeMillis();
        private bool isEnded;

        public long age => mSystem.currentTimeMillis() - since;

        public bool isOpen => !isEnded && age < PatienceMillis;

        public bool isOver => age >= (isEnded ? ReadingMillis : PatienceMillis);

        public bool isCarriedOut => !Equals(before, kind.stateFor(payload));

        public void end() => (isEnded, since) = (true, mSystem.currentTimeMillis());
    }
}
