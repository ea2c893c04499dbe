/*
 * Fires from the per-call fire() hook while there is a target, with a flash and a burst at the aim
 * mixed in at intervals.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>Bullets one after the other, as fast as the gun can.</summary>
public sealed class BulletStream(EffectSkill effect) : BulletHail(effect, 74)
{
    public override void cast()
    {
        base.cast();
        y += 8;
        life = 20;
        effect.timeAddNum = 10;
    }

    protected override void fire()
    {
        if (!hasTarget)
        {
            // Pulls the end of life forward to the current step instead of leaving it at 20.
            life = f;
            return;
        }

        if (f % 3 == 0)
        {
            flash();
        }

        shoot(16);
        // Within a life of 20 this matches f = 4, 9, 14 and 19.
        if (f % 5 == 4)
        {
            burstAtAim(EffectEnd.END_KILL_SUNG_LV1);
        }
    }
}
