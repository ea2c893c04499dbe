/*
 * Lets its whole volley go at f = 0, and ignores later calls of fire().
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>Four bullets at once.</summary>
public sealed class FourShots(EffectSkill effect) : BulletHail(effect, 47)
{
    public override void cast()
    {
        base.cast();
        // Set after base.cast(), so that 5 stands over any life given there.
        life = 5;
        y += 5;
        effect.indexSound = mSound.SOUND_SUNG_LV2_3VIEN;
    }

    protected override void fire()
    {
        if (f > 0)
        {
            return;
        }

        flash();
        for (var i = 0; i < 4; i++)
        {
            shoot(22, stray: 13);
        }
    }

    protected override void burstOut() => burstAtAim(EffectEnd.END_KILL_SUNG_LV2);
}
