/*
 * Keeps an effect at its target's feet for 15 steps. cast needs a target and takes its place; step
 * then follows it and now and then calls leaveTrace, which each subclass fills in.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>Something that clings to the target's feet, and leaves traces where the target flees.</summary>
public abstract class ClingingStrike(EffectSkill effect) : SkillKind(effect)
{
    private const int Still = 2;

    public override void cast()
    {
        life = 15;
        (x, y) = (target!.x, target.y);
    }

    public override void step()
    {
        if (f < life && target is { } actor)
        {
            // x and y still hold the place of the step before, so the trace stays behind the
            // target. A move from 100 to 102 leaves nothing; one to 103 may.
            if ((Math.Abs(actor.x - x) > Still || Math.Abs(actor.y - y) > Still) && CRes.random(3) == 0)
            {
                leaveTrace(x, y - 5);
            }

            (x, y) = (actor.x, actor.y);
        }

        base.step();
    }

    protected abstract void leaveTrace(int x, int y);

    /// <summary>Draws it flickering, mirrored or not.</summary>
    protected void paintFlickering(mGraphics g, FrameImage? sheet, int y)
    {
        // An empty sheet is refused because the frame is taken modulo nFrame.
        if (sheet is { nFrame: > 0 })
        {
            var trans = CRes.random(2) == 0 ? mGraphics.TRANS_NONE : mGraphics.TRANS_MIRROR;
            draw(g, sheet, f / 2 % sheet.nFrame, x, y, Standing, trans);
        }
    }
}
