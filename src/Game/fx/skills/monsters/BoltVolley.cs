/*
 * Shoots one bolt at each target that still has an actor, and leaves the painting to subclasses,
 * which read `bolts`. `cast` aims at the middle of the actor as it stands then, so bolts do not
 * follow it.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A missile for each target, all shot at once.</summary>
public abstract class BoltVolley(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 14;

    protected List<Point_Focus> bolts { get; } = [];

    public override void cast()
    {
        playAtOnce(mSound.SOUND_EFF_BOSS_S_PHONG);
        life = 10;
        foreach (var record in effect.vecObjBeKill)
        {
            if (record.actor is { } actor)
            {
                bolts.Add(new Point_Focus(x, y, actor.x, actor.y - actor.hOne / 2, Speed));
            }
        }
    }

    public override void step()
    {
        // The test also moves the bolt; `RemoveAll` calls it once for each, so each makes one move
        // a step.
        bolts.RemoveAll(static bolt =>
        {
            bolt.update_Vx_Vy();
            if (bolt.hasArrived)
            {
                burst(EffectEnd.END_KILL_SUNG_LV2, bolt.x, bolt.y + 10);
            }

            return bolt.hasArrived;
        });
        // Bolts still in flight hold back the base step, even past the life of 10.
        if (bolts.Count == 0)
        {
            base.step();
        }
    }
}
