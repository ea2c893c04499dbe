/*
 * Flies to the fixed end point of the effect, then calls `land` and ends. Subclasses can bring
 * their own sheet, start with `fly` and show something in `land`, which does nothing here.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>A shot that flies straight to where its target stood.</summary>
public class StraightShot(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 14, Reach = 8;

    protected FrameImage? sheet;

    public override void cast()
    {
        sheet = new FrameImage(32);
        fly();
    }

    public override void step()
    {
        // Within 8 pixels counts as arrived; `life` ends a flight that never comes so near.
        if (f >= life || MainObject.getDistance(x, y, effect.toX, effect.toY) <= Reach)
        {
            land();
            end();
        }
    }

    public override void paint(mGraphics g) => drawLoop(g, sheet, f / 2, x, y);

    protected void fly() => flyTo(effect.toX, effect.toY, Speed);

    protected virtual void land()
    {
    }
}
