/*
 * Counts the steps of an actor whose isMonPhoBangDie is set, with random bursts and shakes on the
 * way, and removes it after the last one.
 */
namespace Vardeen.Actors.People;

/// <summary>Somebody of a finished dungeon bursts into flames, more and more of them, and is gone.</summary>
internal sealed class FieryEnd
{
    private const int Steps = 70, StrongShake = 103;

    /// <summary>
    /// Never set back, so each actor needs an instance of its own.
    /// </summary>
    private int step;

    public void update(MainObject actor)
    {
        if (!actor.isMonPhoBangDie)
        {
            return;
        }

        if (step < Steps)
        {
            step++;
            if (CRes.random(3) == 1)
            {
                if (CRes.random(2) == 0)
                {
                    LoadMap.timeVibrateScreen = StrongShake;
                }

                burst(actor, CRes.random(1, 3));
            }
        }

        // Tested after the counting, so the 70th step already brings the big burst and the
        // removal.
        if (step >= Steps)
        {
            burst(actor, 6);
            GameScreen.addEffectKill(EffectSkill.EFF_PHO_BANG, actor.x, actor.y - 20, 200, 0, 0);
            actor.isRemove = true;
            actor.isMonPhoBangDie = false;
        }
    }

    private static void burst(MainObject actor, int count) => Flames.burst(actor.x, actor.y - actor.hOne / 2, 25, count);
}
