namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A fireball from the top of a tower to the feet of its target.</summary>
public sealed class TowerFireball(EffectSkill effect) : BulletShot(effect, 133, 31)
{
    public override void cast()
    {
        effect.indexSound = mSound.SOUND_EFF_THIENTHACHROI;
        x += 20;
        y -= 50;
        effect.toY = target!.y;
        fire(16);
    }

    protected override void land(MainObject target)
    {
        burst(EffectEnd.END_KIEM_NUC_DAT_2, effect.toX, effect.toY);
        burst(EffectEnd.END_PHAO_HOA, effect.toX, effect.toY);
        burst(EffectEnd.END_ROCK_FIRE_BIG, effect.toX, effect.toY + 10);
    }
}
