/*
 * Shoots at the targets in list order, one every four steps, and leaves a wake behind each sting.
 * step() first moves the stings, then shoots, so a new one waits a step before it flies.
 * base.step() is held back until stings and wake are gone, so life cannot cut a flight short.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Stings shot at one target after the other.</summary>
public sealed class StingVolley(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 20, Pause = 4, Muzzle = 20, TrailSteps = 7, AfterLast = 40;

    private readonly List<Point_Focus> stings = [];
    private readonly List<Point> trail = [];
    private FrameImage? sting, wake;

    /// <summary>The next target's place in the list.</summary>
    private int next;

    public override void cast()
    {
        playAtOnce(mSound.SOUND_EFF_BOSS_S_PHONG);
        y += 8;
        life = AfterLast;
        sting = new FrameImage(48);
        wake = new FrameImage(38);
    }

    public override void step()
    {
        age(trail, TrailSteps);
        // fly() moves a sting as well as telling whether it has arrived, so this call is the whole
        // flight step.
        if (stings.RemoveAll(fly) > 0 && stings.Count == 0 && next >= effect.vecObjBeKill.size())
        {
            effect.timeAddNum = f + 1;
        }

        if (f % Pause == 0 && next < effect.vecObjBeKill.size())
        {
            shootNext();
        }

        if (stings.Count == 0 && trail.Count == 0)
        {
            base.step();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var point in trail)
        {
            drawLoop(g, wake, point.f / 2, point.x, point.y);
        }

        foreach (var one in stings)
        {
            // A sting that has not moved yet is still at the muzzle and is not drawn.
            if (one.f > 0)
            {
                Bullets.paint_Bullet(g, sting, one.frame, f, one.x, one.y);
            }
        }
    }

    private void shootNext()
    {
        while (next < effect.vecObjBeKill.size())
        {
            // next advances before the test, so dead or missing targets are passed over within the
            // same call: if the second of three is dead, the third is shot at in its turn.
            if (effect.vecObjBeKill.elementAt(next++)?.actor is not { } actor || actor.Action == MainObject.AC_DIE)
            {
                continue;
            }

            if (caster != null)
            {
                effect.Direction = caster.Direction = MainListSkill.setDirection(caster, actor);
            }

            stings.Add(new Point_Focus(x, y, actor.x, actor.y - actor.hOne / 2, Speed));
            var (dx, dy) = ahead(Muzzle);
            burst(EffectEnd.END_KILL_SUNG_LV2_BEGIN, x + dx, y + dy);
            // Every shot moves the end to 40 steps from now.
            life = f + AfterLast;
            return;
        }

        // Nobody is left to shoot at.
        life = f;
    }

    private bool fly(Point_Focus one)
    {
        one.update_Vx_Vy();
        if (one.hasArrived)
        {
            burst(EffectEnd.END_KILL_SUNG_LV2, one.x, one.y + 10);
        }
        else if (one.f > 1)
        {
            // The wake lies one stride behind the sting, and not before its second step.
            trail.Add(new Point(one.x - one.vx, one.y - one.vy));
        }

        return one.hasArrived;
    }
}
