/*
 * Flies an orb to its target, which it aims at afresh in each step. cast sets up a HomingFlight,
 * and step takes each new place from it until there is no target or no further place.
 */
namespace Vardeen.Fx.Skills.General;

/// <summary>The orb of a basic attack, which follows its target. Its colour is the element's.</summary>
public sealed class BasicOrb(EffectSkill effect) : SkillKind(effect)
{
    private const int UsualImage = 32;

    private static readonly int[] images = [101, 98, 100, 99, UsualImage, 102];

    private FrameImage? sheet;
    private HomingFlight? flight;

    public override void cast()
    {
        life = 60;
        // The cast to uint lets one test catch both ends: -1 becomes a huge number and gets
        // UsualImage, just as 6 does.
        sheet = new FrameImage((uint)effect.subType < (uint)images.Length ? images[effect.subType] : UsualImage);
        flight = new HomingFlight(HomingFlight.headingOf(effect.Direction), 4096, 2048, life);
    }

    public override void step()
    {
        // The pattern fails on null, so a missing flight and a finished one both lead to the end.
        if (hasTarget && flight?.next(x, y, target!.x, target.y - target.hOne / 2) is var (xNext, yNext))
        {
            x = xNext;
            y = yNext;
        }
        else
        {
            end();
        }
    }

    public override void paint(mGraphics g) => drawLoop(g, sheet, f / 2, x, y);
}
