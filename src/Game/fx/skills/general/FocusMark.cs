namespace Vardeen.Fx.Skills.General;

/// <summary>Marks the actor that the player has just chosen: a peaceful one over its head, a monster around its middle.</summary>
public sealed class FocusMark(EffectSkill effect) : SkillKind(effect)
{
    private FrameImage? sheet;

    private bool isPeaceful => effect.subType != 0;

    public override bool? showsDamage => false;

    public override void cast()
    {
        effect.timeAddNum = 0;
        life = isPeaceful ? 8 : 6;
        sheet = new FrameImage(isPeaceful ? 112 : 111);
        follow();
    }

    public override void step()
    {
        if (target is { Action: MainObject.AC_DIE })
        {
            end();
            return;
        }

        follow();
        base.step();
    }

    public override void paint(mGraphics g) => draw(g, sheet, isPeaceful ? f / 2 : f, x, y);

    private void follow()
    {
        if (hasTarget)
        {
            x = target!.x;
            y = isPeaceful ? target.y - target.hOne - 8 : target.y - target.hOne / 2;
        }
    }
}
