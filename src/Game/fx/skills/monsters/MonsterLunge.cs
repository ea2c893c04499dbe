/*
 * Moves the caster itself towards its target for three steps and back for three, and paints a blow
 * in front of it on the way out. cast() needs both caster and target, and fixes the stride that
 * step() uses in both directions.
 */
namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A monster leaps at its target and back again.</summary>
public sealed class MonsterLunge(EffectSkill effect) : SkillKind(effect)
{
    private const int Leap = 3, Near = 14, FirstImage = 106, Elements = 5;

    private FrameImage? sheet;
    private int dx, dy;

    public override void cast()
    {
        life = 2 * Leap;
        (dx, dy) = ahead(MainObject.getDistance(caster!.x, caster.y, target!.x, target.y) <= Near ? 2 : 5);
        x += dx;
        y += dy;
        // The cast to uint turns a negative subtype into a huge number, so one comparison checks
        // both ends: 3 gives image 109, while -1 and 5 give 106.
        sheet = new FrameImage(FirstImage + ((uint)effect.subType < Elements ? effect.subType : 0));
        if (target.typeObject == MainObject.CAT_PET)
        {
            effect.indexSound = mSound.SOUND_PET_SOI;
        }
    }

    public override void step()
    {
        if (caster != null && f < life)
        {
            // Three strides out and three back cancel out, so the caster is not left displaced:
            // with a stride of 5 it goes 15 pixels and returns 15.
            var way = f < Leap ? 1 : -1;
            caster.x += dx * way;
            caster.y += dy * way;
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        if (f >= Leap)
        {
            return;
        }

        // The anchor is the edge nearest the caster, so the turned image reaches away from it.
        var (anchor, trans) = effect.Direction switch
        {
            MainObject.DIR_DOWN => (mGraphics.TOP | mGraphics.HCENTER, mGraphics.TRANS_ROT90),
            MainObject.DIR_UP => (mGraphics.BOTTOM | mGraphics.HCENTER, mGraphics.TRANS_ROT270),
            MainObject.DIR_LEFT => (mGraphics.RIGHT | mGraphics.VCENTER, mGraphics.TRANS_MIRROR),
            _ => (mGraphics.LEFT | mGraphics.VCENTER, mGraphics.TRANS_NONE),
        };
        draw(g, sheet, f, x, y, anchor, trans);
    }
}
