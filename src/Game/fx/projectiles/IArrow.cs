namespace Vardeen.Fx.Projectiles;

/// <summary>A projectile on its way.</summary>
public class IArrow
{
    public bool wantDestroy;

    public virtual void update()
    {
    }

    public virtual void paint(mGraphics g)
    {
    }
}
