namespace Vardeen.Requests;

/// <summary>
/// What has been ordered and isn't answered yet. Nobody pays twice for one thing because its answer is late: the same order
/// isn't sent again until it is answered or refused, or some seconds have gone by without a word.
/// </summary>
internal sealed class Orders
{
    private readonly List<Order> placed = [];

    /// <summary>The player has ordered something, and the answer takes its time.</summary>
    public bool areAwaited => placed.Exists(static order => order.isAwaited);

    /// <summary>Null for a request that mustn't be sent now. One that orders something is remembered.</summary>
    public Order? place(Message request, bool isPlayers)
    {
        if (OrderKind.of(request) is not { } kind)
        {
            return Order.ofNothing;
        }

        placed.RemoveAll(static order => order.isOver);
        var payload = request.getData() ?? [];
        if (!kind.isFree && placed.Exists(other => kind.isSame(payload, other.kind, other.payload) || (other.isOpen && kind.isBehind(other.kind))))
        {
            return null;
        }

        var order = new Order(kind, payload, isPlayers);
        placed.Add(order);
        return order;
    }

    /// <summary>Hears every message, once the game has applied it.</summary>
    public void hear(Message message)
    {
        if (placed.Count == 0)
        {
            return;
        }

        if (OrderKind.isObjection(message))
        {
            // Whoever has read it may try again. It may have been about something else, or about a later order.
            if (placed.Find(static order => order.isOpen) is { } refused)
            {
                refused.end();
                placed.Remove(refused);
            }

            doubt();
            return;
        }

        if (OrderKind.isRemark(message))
        {
            doubt();
        }

        // Answers come in the order of what was asked: whatever was ordered before has been dealt with, too.
        var answered = Math.Max(
            placed.FindIndex(order => order.isOpen && order.kind.isAnswer(message)),
            placed.FindLastIndex(static order => order.isOpen && order.isCarriedOut));
        for (var i = 0; i <= answered; i++)
        {
            placed[i].end();
        }
    }

    /// <summary>Nothing that is open will be answered any more. Tells whether the player was waiting for something else than to get away.</summary>
    public bool forget()
    {
        var wasWaiting = placed.Exists(static order => order is { isMissed: true, kind.leadsAway: false });
        placed.ForEach(static order => order.end());
        placed.Clear();
        return wasWaiting;
    }

    private void doubt() => placed.ForEach(static order => order.doubt());
}
