/*
 * Fires one bullet from 5 below the start, and bursts a quarter of the target's height below the
 * aim point.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>The gunner's second skill.</summary>
public sealed class GunShot(EffectSkill effect) : BulletShot(effect, 74)
{
    public override void cast()
    {
        y += 5;
        effect.indexSound = mSound.SOUND_SUNG_LV2_DANDIEN;
        fire(22);
    }

    protected override void land(MainObject target) => burst(EffectEnd.END_KILL_SUNG_LV1, effect.toX, effect.toY + target.hOne / 4);
}
