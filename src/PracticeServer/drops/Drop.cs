using Vardeen.PracticeServer.Goods;

namespace Vardeen.PracticeServer.Drops;

/// <summary>Something that lies on a map for a while.</summary>
public sealed record Drop(int id, Thing thing, short x, short y)
{
    private const int Lifetime = 60_000;

    private readonly long end = Environment.TickCount64 + Lifetime;

    public bool isGone => Environment.TickCount64 >= end;
}
