namespace Vardeen.Fx.Skills.Monsters;

/// <summary>An arrow from the top of a tower, which finds its target.</summary>
public sealed class TowerArrow(EffectSkill effect) : HomingBullet(effect, 132, 9)
{
    public override void cast()
    {
        playAtOnce(mSound.SOUND_PET_BAN_TEN);
        x += 4;
        y -= 50;
        base.cast();
    }

    protected override void land()
    {
        if (target != null)
        {
            burst(EffectEnd.END_EFF_TORNADO, target.x, target.y - 20);
        }
    }
}
