namespace Vardeen.Fx.Skills.Blades;

/// <summary>A glowing lump that hops to its target and splinters the armour.</summary>
public sealed class SwordCharge(EffectSkill effect) : HoppingCharge(effect, 115, 0xFFB040)
{
    protected override void land()
    {
        burst(EffectEnd.END_FAR_NEAR, effect.toX, effect.toY);
        burst(EffectEnd.END_XUYEN_GIAP, x + 3, y + 10);
    }
}
