/*
 * Decides when BulletHail fires: six bullets in every third step, each up to 35 off the aim.
 */
namespace Vardeen.Fx.Skills.Spells;

/// <summary>Volley after volley of bullets, strewn around the target.</summary>
public sealed class BulletStorm(EffectSkill effect) : BulletHail(effect, 47)
{
    private const int Volley = 6, Near = 30;

    public override int hitSound => mSound.SOUND_SUNG_LV4_BAODAN;

    public override void cast()
    {
        base.cast();
        y += 5;
        life = 20;
        effect.timeAddNum = 10;
        effect.indexSound = mSound.SOUND_SUNG_LV4_BAODAN;
    }

    protected override void fire()
    {
        if (!hasTarget)
        {
            // Setting life to f ends the firing; BulletHail then waits for the bullets still in
            // flight before it ends.
            life = f;
            return;
        }

        if (f % 3 == 0)
        {
            flash();
            for (var i = 0; i < Volley; i++)
            {
                shoot(22, stray: 35, further: CRes.random(2));
            }
        }

        int atX = target!.x, atY = target.y - target.hOne / 2;
        // The target must still be near the aim on both axes: 30 pixels off shows a hit, 31 none.
        if (f % 5 == 4 && Math.Abs(atX - effect.toX) <= Near && Math.Abs(atY - effect.toY) <= Near)
        {
            burst(EffectEnd.END_KILL_SUNG_LV2, atX, atY + target.hOne / 4);
        }
    }
}
