namespace Vardeen.Fx.Skills.Monsters;

/// <summary>Pillars of stone under every target; the strongest blow throws it into the air.</summary>
public sealed class StonePillars(EffectSkill effect, bool isThrowing)
    : RisingSpikes(effect, 117, EffectEnd.END_ROCK, EffectEnd.END_EFF_KIEM_LV6, sound: -1)
{
    public override void cast()
    {
        base.cast();
        playAtOnce(mSound.SOUND_EFF_THIENTHACHROI);
        if (isThrowing)
        {
            target!.jum();
        }
    }
}
