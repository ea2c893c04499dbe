namespace Vardeen.Requests;

/// <summary>A request that has been sent. One that orders something is open until it is answered or refused, or the server has been silent for too long.</summary>
public sealed class Order
{
    private const int PatienceMillis = 5000, NoticeableMillis = 250;

    /// <summary>Who presses sooner after the answer hasn't seen what the next one costs.</summary>
    private const int ReadingMillis = 300;

    /// <summary>After a word that may have been the answer.</summary>
    private const int DoubtMillis = 1500;

    /// <summary>Stands for every request that orders nothing.</summary>
    internal static readonly Order ofNothing = new(OrderKind.none, [], false);

    internal readonly OrderKind kind;
    internal readonly sbyte[] payload;

    private readonly bool isPlayers;
    private readonly object? before;
    private readonly long since = mSystem.currentTimeMillis();
    private long patience = PatienceMillis, endedAt = -1;

    internal Order(OrderKind kind, sbyte[] payload, bool isPlayers)
    {
        (this.kind, this.payload, this.isPlayers) = (kind, payload, isPlayers);
        before = kind.stateFor(payload);
    }

    public bool isOpen => this != ofNothing && endedAt < 0 && age < patience;

    /// <summary>The player has pressed for it and sees nothing yet.</summary>
    internal bool isMissed => isPlayers && !kind.isFree && isOpen;

    /// <summary>That has lasted long enough to wonder about it.</summary>
    internal bool isAwaited => isMissed && age > NoticeableMillis;

    internal bool isOver => endedAt < 0 ? !isOpen : mSystem.currentTimeMillis() - endedAt >= ReadingMillis;

    internal bool isCarriedOut => !Equals(before, kind.stateFor(payload));

    private long age => mSystem.currentTimeMillis() - since;

    internal void end() => endedAt = endedAt < 0 ? mSystem.currentTimeMillis() : endedAt;

    internal void doubt() => patience = Math.Min(patience, age + DoubtMillis);
}
