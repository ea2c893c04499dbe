/*
 * Keeps a looping light and rays 60 pixels high on the caster as it moves; `base.cast()` has to
 * run, since it places the rays.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>The light in front of somebody who gains a level.</summary>
public sealed class LevelLight(EffectSkill effect) : LightRays(effect, 0, 60)
{
    private FrameImage? sheet;

    public override void cast()
    {
        base.cast();
        life = 11;
        sheet = new FrameImage(50);
    }

    public override void step()
    {
        follow();
        twinkle();
        base.step();
    }

    public override void paint(mGraphics g)
    {
        drawLoop(g, sheet, f / 2, x, y - 10);
        paintRays(g);
    }
}
