namespace Vardeen.Fx.Skills.General;

/// <summary>Health or mana that the caster draws out of its target. Others tell the numbers.</summary>
public sealed class DrainedOrb(EffectSkill effect, int image) : HomingBullet(effect, image, image)
{
    protected override (int x, int y)? aim => middleOf(caster);

    public override void cast()
    {
        (x, y, effect.toX, effect.toY) = (effect.toX, effect.toY, x, y);
        base.cast();
    }

    protected override void land() => effect.timeAddNum = 0;
}
