namespace Vardeen.Fx.Skills;

/// <summary>A bullet that flies straight to where its target stood, turned into its direction, with smoke behind it if it has any.</summary>
public abstract class BulletShot(EffectSkill effect, int image, int smokeImage = -1, int smokeSteps = 7) : SkillKind(effect)
{
    private readonly List<Point> smoke = [];
    private FrameImage? sheet, smokeSheet;
    private int direction;

    /// <summary>What is seen where it hits.</summary>
    protected abstract void land(MainObject target);

    protected void fire(int speed)
    {
        sheet = new FrameImage(image);
        smokeSheet = smokeImage < 0 ? null : new FrameImage(smokeImage);
        direction = Bullets.setFrameAngle(CRes.angle(effect.toX - x, effect.toY - y));
        flyTo(effect.toX, effect.toY, speed);
    }

    public override void step()
    {
        if (f == life && target != null)
        {
            land(target);
        }

        if (smokeSheet != null && f > 1 && f < life)
        {
            smoke.Add(new Point(x - effect.vx, y - effect.vy));
        }

        age(smoke, smokeSteps);
        if (f >= life && smoke.Count == 0)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var puff in smoke)
        {
            drawLoop(g, smokeSheet, puff.f * 4 / (smokeSteps + 1), puff.x, puff.y);
        }

        if (f < life)
        {
            Bullets.paint_Bullet(g, sheet, direction, f, x, y);
        }
    }
}
