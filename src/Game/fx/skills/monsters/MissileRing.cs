namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Sixteen missiles that fly out in a ring until they meet a wall, leave the view or have flown long enough.</summary>
public abstract class MissileRing(EffectSkill effect) : SkillKind(effect)
{
    private const int Count = 16, Scale = 1000;

    private readonly List<Point> missiles = [];

    protected FrameImage? sheet { get; private set; }

    /// <summary>Whether walls and the edge of the view stop them already.</summary>
    protected virtual bool canHit => true;

    /// <summary>The speeds shape the ring: most are wider than high, like everything that lies on the ground.</summary>
    protected void spread(int image, int speedAcross, int speedDown)
    {
        sheet = new FrameImage(image);
        for (var i = 0; i < Count; i++)
        {
            var heading = i * 360 / Count;
            int vx = CRes.cos(heading) * speedAcross, vy = CRes.sin(heading) * speedDown;
            missiles.Add(new Point(x * Scale, y * Scale) { vx = vx, vy = vy, frame = Bullets.setFrameAngle(CRes.angle(vx, vy)) });
        }
    }

    public override void step()
    {
        for (var i = missiles.Count - 1; i >= 0; i--)
        {
            var missile = missiles[i];
            missile.update();
            int xNow = missile.x / Scale, yNow = missile.y / Scale;
            if (f >= life || (canHit && isStopped(xNow, yNow)))
            {
                missiles.RemoveAt(i);
                hit(xNow, yNow);
            }
        }

        if (missiles.Count == 0 && !isBursting)
        {
            end();
        }
    }

    /// <summary>Whether something is still to be seen of those that have hit.</summary>
    protected virtual bool isBursting => false;

    /// <summary>What is seen where one ends.</summary>
    protected virtual void hit(int x, int y)
    {
    }

    protected abstract void paint(mGraphics g, Point missile, int x, int y);

    public override void paint(mGraphics g)
    {
        foreach (var missile in missiles)
        {
            paint(g, missile, missile.x / Scale, missile.y / Scale);
        }
    }

    private bool isStopped(int x, int y) =>
        LoadMap.get_Item().getTile(x, y) is LoadMap.T_MAP_NULL or LoadMap.T_MAP_STAND
        || !MainEffect.isInScreen(x, y, sheet?.frameWidth ?? 0, sheet?.frameHeight ?? 0);
}
