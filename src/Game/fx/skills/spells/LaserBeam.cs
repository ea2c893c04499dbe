/*
 * Runs in phases on f. Up to step 8 the muzzle glows; at step 8 the target is aimed at once and
 * farEnd is set; after that the beam is drawn until life is over, while sparks gather at the hit
 * point. If there is no target at step 8, farEnd stays null and neither beam nor sparks appear.
 * charge() holds the setup apart from the start position, and aimAt() can be overridden to end the
 * beam elsewhere.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>A muzzle that glows, then a beam at the target, which grows thinner until it is gone.</summary>
public class LaserBeam(EffectSkill effect, int sparkImage = 59, int edge = 0xFF0000) : SkillKind(effect)
{
    private const int Aiming = 8, SparkSteps = 3, LeastReach = 320, Near = 40, Core = 0xFFFFFF;

    private readonly List<Point> sparks = [];
    private FrameImage? muzzle, spark;
    private (int x, int y)? farEnd;

    /// <summary>From one line of the beam to the next.</summary>
    private (int x, int y) side;

    public override int hitSound => mSound.SOUND_SUNG_LV3_LASER;

    public override void cast()
    {
        y += 7;
        moveAhead(20);
        charge();
    }

    public override void step()
    {
        age(sparks, SparkSteps);
        if (f >= life)
        {
            // Sparks may outlast the beam; ending at life would cut off the last ones.
            if (sparks.Count == 0)
            {
                end();
            }
        }
        else if (f == Aiming && hasTarget)
        {
            // Aims at where the target stands now, not where it stood at the cast. The beam does
            // not follow it afterwards.
            caster!.Direction = effect.Direction = MainListSkill.setDirection(caster, target!);
            // The beam is widened across its direction: up and down for a shot to the left or
            // right, sideways otherwise.
            side = effect.Direction is MainObject.DIR_LEFT or MainObject.DIR_RIGHT ? (0, 1) : (1, 0);
            (effect.toX, effect.toY) = (target!.x, target.y - target.hOne / 2);
            // Also serves as the sign, for step() and paint(), that there is a beam.
            farEnd = aimAt(target);
        }
        else if (f > Aiming && f % 3 == 2 && farEnd != null)
        {
            // With a life of 16 this happens at f = 11 and 14.
            sparks.Add(new Point(effect.toX + CRes.random_Am_0(5), effect.toY + CRes.random_Am_0(5)));
        }
    }

    public override void paint(mGraphics g)
    {
        if (f < life)
        {
            if (f > Aiming && farEnd is { } to)
            {
                paintBeam(g, to);
            }

            drawLoop(g, muzzle, f, x, y);
        }

        foreach (var point in sparks)
        {
            drawLoop(g, spark, point.f, point.x, point.y);
        }
    }

    protected void charge()
    {
        life = 16;
        effect.timeAddNum = 3;
        muzzle = new FrameImage(21);
        spark = new FrameImage(sparkImage);
    }

    /// <summary>Where the beam ends: far beyond the target.</summary>
    protected virtual (int x, int y) aimAt(MainObject target)
    {
        // Level from the muzzle if the target is that high. One that stands beside the muzzle would turn the beam round.
        int middle = target.y - target.hOne / 2, quarter = target.hOne / 4;
        int dx = target.x - caster!.x, dy = middle - (caster.y - caster.hOne / 2);
        // A target nearer than 40 is aimed at from the caster's middle to its own. Otherwise the
        // muzzle's height is clamped to the middle half of the target: with middle 100 and quarter
        // 10, a muzzle at 95 shoots level, while one at 60 aims at 90.
        var heading = MainObject.getDistance(dx, dy) < Near
            ? CRes.angle(dx, dy)
            : CRes.angle(target.x - x, Math.Clamp(y, middle - quarter, middle + quarter) - y);
        var reach = Math.Max(LeastReach, Math.Max(GameCanvas.w, GameCanvas.h));
        return (x + CRes.cos(heading) * reach / 1000, y + CRes.sin(heading) * reach / 1000);
    }

    private void paintBeam(mGraphics g, (int x, int y) to)
    {
        // With a life of 16, f = 9 gives 6, a beam 13 lines wide, and f = 15 gives 0, a single
        // line in the edge colour.
        var outermost = Math.Max(life - f, 1) - 1;
        for (var d = outermost; d >= 0; d--)
        {
            g.setColor(d == outermost ? edge : Core);
            int dx = side.x * d, dy = side.y * d;
            g.drawLine(x - dx, y - dy, to.x - dx, to.y - dy, mGraphics.isFalse);
            g.drawLine(x + dx, y + dy, to.x + dx, to.y + dy, mGraphics.isFalse);
        }
    }
}
