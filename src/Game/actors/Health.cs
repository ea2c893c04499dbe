namespace Vardeen.Actors;

/// <summary>
/// An actor's health, as the server has last told it. A blow is seen later than it is told, and by then the server may
/// have told something newer: reports are numbered as they arrive, and none undoes a newer one.
/// </summary>
public sealed class Health
{
    private long arrived, newest;
    private Report last;

    public long left { get; private set; }

    /// <summary>What the server tells now, and is seen now.</summary>
    public void tell(long left) => hear(left).apply();

    /// <summary>What the server tells now, and is seen later.</summary>
    public Report hear(long left) => last = new(this, left, ++arrived);

    /// <summary>Lets all that was told count, for whoever won't see it any more.</summary>
    public void settle() => last.apply();

    public readonly record struct Report(Health? health, long left, long number)
    {
        /// <summary>Lets it count; false when something newer already does.</summary>
        public bool apply()
        {
            if (health == null || number < health.newest)
            {
                return false;
            }

            health.newest = number;
            health.left = Math.Max(0, left);
            return true;
        }
    }
}
