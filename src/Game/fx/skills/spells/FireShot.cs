/*
 * Starts a bullet 8 below the given start; land() sets off two bursts at one spot, a quarter of
 * the target's height below the aim point.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>A burning bullet of the gunner, which leaves smoke.</summary>
public sealed class FireShot(EffectSkill effect) : BulletShot(effect, 97, 31)
{
    public override void cast()
    {
        y += 8;
        effect.indexSound = mSound.SOUND_SUNG_LV3_TENLUA;
        fire(16);
    }

    protected override void land(MainObject target)
    {
        burst(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, effect.toX, effect.toY + target.hOne / 4);
        burst(EffectEnd.END_PHAO_HOA, effect.toX, effect.toY + target.hOne / 4);
    }
}
