/*
 * Keeps ten upright rays around the caster's feet for its subclasses to drive. `cast` places them
 * once; a subclass calls `follow` and `twinkle` from its `step` and `paintRays` from its `paint`.
 * Rays are stored as offsets, so `follow` moves them all by setting `x` and `y`. An override of
 * `cast` must call this one, or the rays stay unlit.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Rays that twinkle in half a ring around the feet of the caster, and go where it goes.</summary>
public abstract class LightRays(EffectSkill effect, int firstAngle, int height) : SkillKind(effect)
{
    private const int Violet = 0x9078D0, White = 0xFFFFFF, VioletLook = 1, DoubleLook = 2;

    private readonly Ray[] rays = new Ray[10];

    public override bool? showsDamage => false;

    public override void cast()
    {
        y = caster!.y;
        for (var i = 0; i < rays.Length; i++)
        {
            // `firstAngle` chooses the half of the ring: from 0, angle 90 lies 15 - 5 = 10 pixels
            // below the feet; from 180, angle 270 lies 20 above them.
            var angle = CRes.random(firstAngle, firstAngle + 180);
            rays[i] = new Ray(CRes.cos(angle) * 17 / 1000, CRes.sin(angle) * 15 / 1000 - 5, CRes.random(2) == 0, CRes.random(4));
        }
    }

    protected void follow()
    {
        if (caster != null)
        {
            x = caster.x;
            y = caster.y;
        }
    }

    protected void twinkle()
    {
        // `Ray` is a value type, so it is taken by reference for the new value to reach the array.
        foreach (ref var ray in rays.AsSpan())
        {
            if (CRes.random(3) == 0)
            {
                // Both parts read the old ray: one that goes out keeps its look, one that lights
                // up draws a new one.
                ray = ray with { isLit = !ray.isLit, look = ray.isLit ? ray.look : CRes.random(4) };
            }
        }
    }

    protected void paintRays(mGraphics g)
    {
        foreach (var ray in rays)
        {
            int xRay = x + ray.dx, yRay = y + ray.dy;
            if (ray.isLit)
            {
                g.setColor(ray.look == VioletLook ? Violet : White);
                g.drawLine(xRay, yRay, xRay, yRay - height, mGraphics.isFalse);
            }

            // Does not ask for `isLit`, so a ray of this look keeps its violet line while it is
            // out.
            if (ray.look == DoubleLook)
            {
                g.setColor(Violet);
                g.drawLine(xRay + 1, yRay, xRay + 1, yRay - height, mGraphics.isFalse);
            }
        }
    }

    private readonly record struct Ray(int dx, int dy, bool isLit, int look);
}
