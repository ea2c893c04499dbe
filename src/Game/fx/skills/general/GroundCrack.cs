/*
 * Opens a crack from the caster through the target and 24 pixels beyond. `cast` fixes the path
 * once, so it does not follow a target that moves later, and it needs both caster and target.
 * `paint` then uncovers more pieces as `f` grows, with the edges first and the core last, so that
 * the core lies on top.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>A crack that runs along the ground, through the target and a little further.</summary>
public sealed class GroundCrack(EffectSkill effect) : SkillKind(effect)
{
    private const int Beyond = 24, Edge = 0x5E352D, Core = 0x3F2E17;

    private Lightning? crack;

    /// <summary>One pixel across the crack.</summary>
    private int dx, dy;

    public override void cast()
    {
        playAtOnce(mSound.SOUND_EFF_THIENTHACHROI);
        shakeScreen(CRes.random(6, 12));
        effect.indexSound = mSound.SOUND_PS_LV4;
        effect.timeAddNum = 8;
        effect.levelPaint = -1;
        life = 20;
        y = caster!.y;
        int xEnd = target!.x, yEnd = target.y, xWay = xEnd - x, yWay = yEnd - y;
        (dx, dy) = Math.Abs(yWay) >= Math.Abs(xWay) ? (1, 0) : (0, 1);
        var heading = CRes.angle(xWay, yWay);
        crack = new Lightning(x, y, xEnd + CRes.cos(heading) * Beyond / 1000, yEnd + CRes.sin(heading) * Beyond / 1000, isEnd: false);
    }

    public override void paint(mGraphics g)
    {
        if (crack == null)
        {
            return;
        }

        // The extra 2 makes up for the rounding down, so the whole crack shows before its life of
        // 20 is over: 50 pieces give 50 / 20 + 2 = 4 a step, and step 13 reaches 52.
        var pieces = f * (crack.length / life + 2);
        crack.paint(g, -dx, -dy, Edge, pieces);
        crack.paint(g, dx, dy, Edge, pieces);
        // The twigs and the outermost edge go two steps early, which thins the crack before it
        // vanishes.
        if (f <= life - 2)
        {
            crack.paint(g, 2 * dx, 2 * dy, Edge, pieces);
            var twigs = f * (crack.branchLength / life + 2);
            crack.paintBranches(g, 0, 0, Edge, twigs);
            crack.paintBranches(g, dx, dy, Edge, twigs);
        }

        crack.paint(g, 0, 0, Core, pieces);
    }
}
