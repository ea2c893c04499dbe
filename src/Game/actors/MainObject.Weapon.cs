/*
 * Paints the hand weapon, its swing and the mount for the current Direction and frame. The outer
 * paintWeapon leads to a second one that chooses between the streak of a swing and the weapon at
 * rest, and adds the glow only when the resting weapon was really painted. Missing pictures are
 * asked for while painting, and that pass goes without them.
 */
namespace Vardeen.Actors;

// The weapon in a character's hand, the streak of its swing, and the sheet of its mount.
public partial class MainObject
{
    private const int FirstSwingFrame = 4;

    private void paintWeapon(mGraphics g, DataSkillEff? fashion)
    {
        // A negative weapon_frame hides the weapon but not the overlay.
        if (weapon_frame >= 0 && ClassDefinitions.IsValid(clazz))
        {
            paintWeapon(g);
        }

        if (Action != AC_FIRE)
        {
            paintOverlay(g, fashion, FrameWP);
        }
    }

    private void paintWeapon(mGraphics g)
    {
        if (HandWeapons.wpSplashInfos[clazz, 0, 0] is not { } swing)
        {
            CRes.GetWPSplashInfo(clazz, 0, 0);
            return;
        }

        int step = weapon_frame, dir = Direction;
        // The first four steps of a cast still show the weapon at rest. Past the end of the
        // streak's table nothing is painted.
        if (Action == AC_FIRE && step >= FirstSwingFrame)
        {
            if (step < swing.P0_X[dir].Length)
            {
                g.drawRegion(swing.image, swing.P0_X[dir][step], swing.P0_Y[dir][step], swing.PF_W[dir][step], swing.PF_H[dir][step],
                    mGraphics.TRANS_NONE, x + swing.PF_X[dir][step], figureY() + swing.PF_Y[dir][step], 0, mGraphics.isTrue);
            }

            return;
        }

        if (weapon_frame >= 2)
        {
            weapon_frame = 0;
        }

        // Offsets are looked up for body frames 0 to 2; later frames use the third.
        if (paintWeapon(g, x, figureY(), dir, Math.Min(frame, 2), mGraphics.isTrue))
        {
            paintEffectWeapon(g);
        }
    }

    /// <summary>Paints the weapon at rest; false while it has no picture.</summary>
    private bool paintWeapon(mGraphics g, int x, int y, int dir, int frame, bool useClip)
    {
        if (weaponType == -1 || CRes.loadImgWeaPone(clazz, weaponType, 0) is not { img: { } strip } weapon)
        {
            return false;
        }

        sbyte[] region = weapon.mRegion[dir], offset = weapon.mPos[dir][frame];
        g.drawRegion(strip, region[0], 0, region[1], weapon.himg, mGraphics.TRANS_NONE, x + offset[0], y + offset[1], 0, useClip);
        return true;
    }

    private void paintMount(mGraphics g, bool isOver)
    {
        // Only the pass whose isOver matches the current frame paints the mount, which puts it
        // before or behind the rider.
        if (idHorse == -1 && typeMount != -1 && !isDongBang && isFramePaintMount_Truoc() == isOver)
        {
            paintMount(g, x + xMount, y + dyWater + yMount - ysai - dy - yjum);
        }
    }

    protected void paintMount(mGraphics g, int x, int y) =>
        FrameImage.getFrameImageMount(typeMount, 3, 5, 0).drawFrameNew(frameMount, x, y, mirror(), Feet, g);
}
