/*
 * Renews crossing rays around an actor on each step while statuses.isno is set. The rays share one
 * set of colours, picked when the mark is made, and base.step() ends it all when isOn() fails.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>Rays flicker around somebody whom a boss holds, and the ground trembles.</summary>
public sealed class BossGrip(EffectSkill effect) : StatusMark(effect)
{
    private const int Middle = 15, Near = 240, Tremor = 3, RayLife = 4;

    private readonly LineSwarm rays = new();
    private readonly int[] colors = EffectSkill.colorStar[CRes.random(2)];

    /// <summary>
    /// Running out of hp ends the mark even if the flag is still set.
    /// </summary>
    protected override bool isOn(MainObject actor) => actor is { statuses.isno: true, hp: > 0 };

    protected override void set(MainObject actor, long until) => (actor.statuses.isno, actor.statuses.timeno) = (true, until);

    public override void step()
    {
        if (target is { } actor)
        {
            rays.step();
            // Clears the whole swarm before new rays are added, not after, so the fresh ones are
            // there to be painted.
            if (rays.isOlderThan(RayLife))
            {
                rays.clear();
            }

            rays.addCrossing(actor.x, actor.y - Middle, 5, 10, 20, colors);
            if (MainObject.getDistance(actor.x, actor.y, GameScreen.player.x, GameScreen.player.y) <= Near)
            {
                shakeScreen(Tremor);
            }
        }

        base.step();
    }

    public override void paint(mGraphics g) => rays.paint(g);
}
