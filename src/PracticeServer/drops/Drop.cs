using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Drops;

/// <summary>Something that lies on a map for a while.</summary>
public sealed record Drop(int id, Thing thing, short x, short y)
{
    private TimeSpan left = TimeSpan.FromMinutes(1);

    /// <summary>Lets time pass; true if it is gone.</summary>
    public bool fade(TimeSpan step) => (left -= step) <= TimeSpan.Zero;
}
