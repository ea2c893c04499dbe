/*
 * Plays a shield where the damage struck and sends a shot from there to the effect's end point.
 * `cast` stores the start for the shield, because `x` and `y` belong to the shot.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>Damage that flies back to the attacker from whom it hit.</summary>
public sealed class ReflectedHit(EffectSkill effect) : SkillKind(effect)
{
    private const int Speed = 18, ShieldSteps = 7;

    private FrameImage? shield, shot;
    private int xShield, yShield;

    public override bool? showsDamage => true;

    public override void cast()
    {
        shield = new FrameImage(21);
        shot = new FrameImage(6);
        (xShield, yShield) = (x, y);
        flyTo(effect.toX, effect.toY, Speed);
    }

    public override void step()
    {
        // The base step waits until `f` is 8, and `paint` drops the shot at `life`, so after a
        // short flight the shield plays on alone.
        if (f > ShieldSteps)
        {
            base.step();
        }
    }

    public override void paint(mGraphics g)
    {
        draw(g, shield, f / 2, xShield, yShield);
        if (f < life)
        {
            drawLoop(g, shot, f, x, y);
        }
    }
}
