/*
 * Aims a bolt 6 below the given point, and bursts relative to the point as it was given.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>A bolt of ice in a cloud of cold.</summary>
public sealed class MageBolt(EffectSkill effect) : BulletShot(effect, 57, smokeImage: 3, smokeSteps: 3)
{
    private const int Drop = 6;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_PS_LV2;
        y += 14;
        // This changes the effect's own aim point, which is why land() has to take Drop off again.
        effect.toY += Drop;
        fire(16);
    }

    protected override void land(MainObject target)
    {
        burst(EffectEnd.END_KILL_PS_LV1, effect.toX, effect.toY - Drop);
        burst(EffectEnd.END_PHAO_BANG, effect.toX, effect.toY - Drop + target.hOne / 4);
    }
}
