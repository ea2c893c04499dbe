namespace Vardeen.Fx.Skills.Spells;

/// <summary>A lump of ice that hops to its target.</summary>
public sealed class IceCharge(EffectSkill effect) : HoppingCharge(effect, 92, 0x8FDCFF)
{
    protected override void land()
    {
        burst(EffectEnd.END_KILL_PS_LV1, effect.toX, effect.toY);
        burst(EffectEnd.END_PHAO_BANG, effect.toX, effect.toY + target!.hOne / 4);
    }
}
