/*
 * Holds one spark still at the burst for 4 steps, then sends it to the aim, and ends when its
 * sparkles are gone too.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>A spark flies from one item cell to another.</summary>
public sealed class JourneyBurst : SparkleBurst
{
    private const int Start = 4, Flight = 12;

    public JourneyBurst(EffectEnd burst) : base(burst) => add(0, 0);

    public override void step()
    {
        // The limit of 16 drops the spark on the move that brings it to the aim.
        move(Start + Flight);
        foreach (var spark in sparks)
        {
            if (spark.f == Start)
            {
                send(spark, Flight);
            }
        }

        if (isOver)
        {
            end();
        }
    }
}
