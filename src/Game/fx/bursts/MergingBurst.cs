/*
 * Runs on the burst's f: sparks are added up to f 49, wait on their ring and leave at f 80; once
 * they are gone, three bursts start at the aim. Count and aim come from the EffectEnd constructor
 * with num.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>Sparks leave an item cell one after the other, hang around it in a ring, and fly to another cell together, which lights up.</summary>
public sealed class MergingBurst(EffectEnd burst) : SparkleBurst(burst)
{
    private const int StepsBetween = 3, LastStart = 49, Waiting = 50, Departure = 80, Speed = 4, WayOut = 10;
    private const int Sent = 100, Flight = 8;

    public override void step()
    {
        if (f % StepsBetween == 0 && f <= LastStart && sparks.Count < burst.count)
        {
            add(360 / burst.count * sparks.Count, Speed);
            if (sparks.Count == burst.count)
            {
                // Skips the rest of the adding time, so a full ring leaves 30 steps later whatever
                // its count.
                burst.f = Waiting;
            }
        }

        foreach (var spark in sparks)
        {
            if (f == Departure)
            {
                spark.f = Sent;
                send(spark, Flight);
            }
            else if (spark.f == WayOut)
            {
                spark.vx = spark.vy = 0;
            }
        }

        // After 8 moves a spark is at the aim and still painted; the ninth drops it.
        move(Sent + Flight + 1);
        if (f > Departure && sparks.Count == 0)
        {
            TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_LEVEL_UP_REBUILD, burst.toX, burst.toY - 11);
            TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_EFF_LV_UP_REBUILD, burst.toX, burst.toY);
            TabRebuildItem.addEffectEnd_ReBuild_ss(EffectEnd.END_EFF_FINISH_REBUILD, burst.toX, burst.toY);
            end();
        }
    }
}
