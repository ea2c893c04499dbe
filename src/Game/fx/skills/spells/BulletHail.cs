namespace Vardeen.Fx.Skills.Spells;

/// <summary>Many small bullets in flight at once. It ends when all have flown.</summary>
public abstract class BulletHail(EffectSkill effect, int image) : SkillKind(effect)
{
    private readonly List<Point_Focus> bullets = [];
    private FrameImage? sheet;

    public override void cast() => sheet = new FrameImage(image);

    public override void step()
    {
        foreach (var bullet in bullets)
        {
            bullet.update_Vx_Vy();
        }

        bullets.RemoveAll(static bullet => bullet.hasArrived);
        if (f < life)
        {
            fire();
        }
        else if (bullets.Count == 0)
        {
            burstOut();
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        foreach (var bullet in bullets)
        {
            // One that has just been fired is still in the gun.
            if (bullet.f > 0)
            {
                Bullets.paint_Bullet(g, sheet, bullet.frame, f, bullet.x, bullet.y);
            }
        }
    }

    /// <summary>One step of firing.</summary>
    protected abstract void fire();

    protected virtual void burstOut()
    {
    }

    /// <summary>Sends a bullet past the aim by up to so many pixels.</summary>
    protected void shoot(int speed, int stray = 0, int further = 0)
    {
        int toX = effect.toX, toY = effect.toY;
        if (stray > 0)
        {
            toX += CRes.random_Am(0, stray);
            toY += CRes.random_Am(0, stray);
        }

        var bullet = new Point_Focus(x, y, toX, toY, speed);
        bullet.fRe += further;
        bullets.Add(bullet);
    }

    protected void flash()
    {
        var (dx, dy) = ahead(20);
        burst(EffectEnd.END_KILL_SUNG_LV2_BEGIN, x + dx, y + dy);
    }

    protected void burstAtAim(int type)
    {
        if (hasTarget)
        {
            burst(type, effect.toX, effect.toY + target!.hOne / 4);
        }
    }
}
