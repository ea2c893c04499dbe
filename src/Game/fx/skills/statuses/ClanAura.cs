/*
 * Holds a looping light at the middle of its carrier; once the carrier is lost or dead, the light
 * stays at the last place until Aura ends it.
 */
namespace Vardeen.Fx.Skills.Statuses;

/// <summary>The light of a clan's blessing.</summary>
public sealed class ClanAura(EffectSkill effect) : Aura(effect)
{
    private readonly FrameImage light = new(11);

    public override void step()
    {
        if (isCarried)
        {
            (x, y) = (target!.x, target.y - target.hOne / 2);
        }

        base.step();
    }

    public override void paint(mGraphics g) => drawLoop(g, light, f / 2, x, y);
}
