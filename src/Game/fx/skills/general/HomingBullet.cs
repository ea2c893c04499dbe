/*
 * Gives the homing flight a bullet that turns with its heading. `cast` starts it at 0, 90, 180 or
 * 270 degrees, and the base `step` steers it and calls `land` when the flight is over. From then
 * on only the smoke is painted, until it has run out.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>A bullet that starts off anywhere, finds its target, and leaves smoke.</summary>
public class HomingBullet(EffectSkill effect, int image, int smokeImage) : HomingShot(effect, 7)
{
    private FrameImage? sheet, smoke;
    private int direction;

    public override void cast()
    {
        sheet = new FrameImage(image);
        smoke = new FrameImage(smokeImage);
        fly(CRes.random(4) * 90);
        direction = Bullets.setFrameAngle(heading);
    }

    protected override void land()
    {
        burst(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, x, y - 15);
        burst(EffectEnd.END_PHAO_HOA, x, y - 15);
    }

    public override void step()
    {
        base.step();
        // Without a flight `heading` falls back to 0, which is no real direction.
        if (isFlying)
        {
            direction = Bullets.setFrameAngle(heading);
        }
    }

    public override void paint(mGraphics g)
    {
        paintTrail(g, smoke, 2);
        if (isFlying)
        {
            Bullets.paint_Bullet(g, sheet, direction, f, x, y);
        }
    }
}
