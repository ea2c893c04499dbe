namespace Vardeen.Actors.Figures;

/// <summary>The weapon in a character's hand, and the streak of its swing.</summary>
internal sealed class HeldWeapon(MainObject actor, Figure figure)
{
    private const int FirstSwingFrame = 4;

    public void paint(mGraphics g)
    {
        if (actor.weapon_frame < 0 || !ClassDefinitions.IsValid(actor.clazz))
        {
            return;
        }

        if (HandWeapons.wpSplashInfos[actor.clazz, 0, 0] is not { } swing)
        {
            CRes.GetWPSplashInfo(actor.clazz, 0, 0);
            return;
        }

        int step = actor.weapon_frame, dir = actor.Direction;
        if (actor.Action == MainObject.AC_FIRE && step >= FirstSwingFrame)
        {
            // The newer classes borrow the streak of an older one, which begins with that one's weapon: theirs stays in their hands.
            var isBorrowed = ClassDefinitions.VisualBaseClass(actor.clazz) != actor.clazz;
            if (isBorrowed)
            {
                paintAtRest(g, actor.x, actor.figureY(), dir, Math.Min(actor.frame, 2), mGraphics.isTrue);
            }

            if (step < swing.P0_X[dir].Length && !(isBorrowed && step == FirstSwingFrame))
            {
                g.drawRegion(swing.image, swing.P0_X[dir][step], swing.P0_Y[dir][step], swing.PF_W[dir][step], swing.PF_H[dir][step],
                    mGraphics.TRANS_NONE, actor.x + swing.PF_X[dir][step], actor.figureY() + swing.PF_Y[dir][step], 0, mGraphics.isTrue);
            }

            return;
        }

        if (actor.weapon_frame >= 2)
        {
            actor.weapon_frame = 0;
        }

        if (paintAtRest(g, actor.x, actor.figureY(), dir, Math.Min(actor.frame, 2), mGraphics.isTrue))
        {
            figure.glow.paintEffectWeapon(g);
        }
    }

    /// <summary>The weapon's picture, asked for if it is missing.</summary>
    public WeaponInfo? load() => figure.weaponType == -1 ? null : CRes.loadImgWeaPone(actor.clazz, figure.weaponType, 0);

    /// <summary>Paints the weapon at rest; false while it has no picture.</summary>
    public bool paintAtRest(mGraphics g, int x, int y, int dir, int frame, bool useClip)
    {
        if (load() is not { img: { } strip } weapon)
        {
            return false;
        }

        sbyte[] region = weapon.mRegion[dir], offset = weapon.mPos[dir][frame];
        g.drawRegion(strip, region[0], 0, region[1], weapon.himg, mGraphics.TRANS_NONE, x + offset[0], y + offset[1], 0, useClip);
        return true;
    }
}
