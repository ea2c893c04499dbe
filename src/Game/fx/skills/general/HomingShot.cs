namespace Vardeen.Fx.Skills.General;

/// <summary>A shot that follows its aim and leaves a trail, which outlives it for so many steps.</summary>
public abstract class HomingShot(EffectSkill effect, int trailSteps) : SkillKind(effect)
{
    private const int StartSpeed = 4096, Gain = 3096;

    private readonly List<Point> trail = [];
    private HomingFlight? flight;

    protected bool isFlying => flight != null;

    protected int heading => flight?.heading ?? 0;

    /// <summary>Where it is bound for; null once its aim is gone.</summary>
    protected virtual (int x, int y)? aim => middleOf(target);

    protected static (int x, int y)? middleOf(MainObject? actor) =>
        actor is { isRemove: false, isStop: false } ? (actor.x, actor.y - actor.hOne / 2) : null;

    protected void fly(int heading, int speed = StartSpeed)
    {
        life = 60;
        flight = new HomingFlight(heading, speed, Gain, life);
    }

    /// <summary>It has arrived, or has nobody left to follow.</summary>
    protected virtual void land()
    {
    }

    /// <summary>Draws the trail, each frame for so many steps.</summary>
    protected void paintTrail(mGraphics g, FrameImage? sheet, int pace)
    {
        foreach (var point in trail)
        {
            drawLoop(g, sheet, point.f / pace, point.x, point.y);
        }
    }

    public override void step()
    {
        if (flight != null)
        {
            if (aim is var (xAim, yAim) && flight.next(x, y, xAim, yAim) is var (xNext, yNext))
            {
                x = xNext;
                y = yNext;
                trail.Add(new Point(x, y));
            }
            else
            {
                flight = null;
                land();
            }
        }

        age(trail, trailSteps);
        if (flight == null && trail.Count == 0)
        {
            end();
        }
    }
}
