/*
 * Hands the lightning effect to the barrage, and bursts at each target's point on every step
 * before the barrage takes its own.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>The gunner shoots at the sky, and lightning strikes every target.</summary>
public sealed class LightningStorm(EffectSkill effect) : Barrage(effect, EffectSkill.EFF_LIGHTING, mSound.SOUND_SUNG_LV5_MUASET)
{
    public override bool turnsCaster => false;

    public override void cast()
    {
        base.cast();
        // Comes after base.cast(), so that the upward direction stands whatever is set there.
        caster!.Direction = effect.Direction = MainObject.DIR_UP;
    }

    public override void step()
    {
        foreach (var point in pointsAtTargets())
        {
            burst(EffectEnd.END_NUC_DAT, point.x, point.y + 5);
        }

        base.step();
    }
}
