/*
 * Sends out the ring of MissileRing twice as fast across as down, so speed 6 gives 12 and 6 and a
 * flat ellipse. The base class calls hit() for each shard that it removes.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A ring of shards of ice or poison.</summary>
public sealed class Nova(EffectSkill effect, int image, int speed, bool isIce) : MissileRing(effect)
{
    public override void cast()
    {
        life = 14;
        if (target!.typeObject == MainObject.CAT_PET)
        {
            effect.indexSound = mSound.SOUND_EFF_BOSS_S_TOA;
        }

        spread(image, 2 * speed, speed);
    }

    /// <summary>
    /// Shards also burst when their life of 14 runs out, not just at walls or the screen edge.
    /// </summary>
    protected override void hit(int x, int y)
    {
        if (isIce)
        {
            burst(EffectEnd.END_KILL_PS_LV1, x, y);
            burst(EffectEnd.END_PHAO_BANG, x, y + (target?.hOne ?? 0) / 4);
        }
        else
        {
            burst(EffectEnd.END_EFF_POISON_NOVA, x, y);
        }
    }

    protected override void paint(mGraphics g, Point missile, int x, int y) => Bullets.paint_Bullet(g, sheet, missile.frame, f, x, y);
}
