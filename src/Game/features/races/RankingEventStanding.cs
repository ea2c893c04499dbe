/*
 * Holds one racer's place and figures, read left to right in the message's order.
 */
namespace Vardeen.Features.Races;

/// <summary>Somebody's place in a race.</summary>
public sealed record RankingEventStanding(int rank, string playerName, long score, long currentValue)
{
    public static RankingEventStanding read(myReader r) => new(r.readInt(), r.readName(), r.readLong(), r.readLong());
}
