/*
 * Runs a pet whose animations come from PET_DATA, looked up by imageId. Each update advances the
 * frame and then acts; in a blow the pet first chases, then stands still while p1 counts the
 * attack frames, strikes and finishes. huongY and isMirrored hold the view that paint uses.
 */
namespace Vardeen.Actors.Pets;

/// <summary>A pet whose frames the server describes, such as a little machine.</summary>
public sealed class PetTool : Pet
{
    private const int M_STAND = 0, M_WALK = 2, M_ATTACK = 3;
    private const int Near = 30, Height = 35, LowestFlight = -4;

    /// <summary>Seen from behind (1) or from the front.</summary>
    private int huongY;
    private bool isMirrored, isBeginAttack;

    /// <summary>Steps counted toward the strike.</summary>
    private int p1;

    internal PetTool(in Birth birth) : base(birth, 48) => timeAutoAction = CRes.random(200, 250);

    /// <summary>
    /// Paint uses x and not xPaint, so a sideways weave would not show.
    /// </summary>
    protected override bool canWeave => false;

    /// <summary>
    /// During the chase it still shows walking or standing; the attack frames begin with
    /// isBeginAttack.
    /// </summary>
    private int animation => state == ATTACK && isBeginAttack ? M_ATTACK : Action == AC_MOVE ? M_WALK : M_STAND;

    public override void paint(mGraphics g)
    {
        if (PET_DATA.get(imageId) is not { } data)
        {
            return;
        }

        ownEffects?.paintDataEff_Top(g, x, y);
        var isFlying = data.isFly < LowestFlight;
        if (isFlying || !isWater)
        {
            g.drawImage(shadow, x, isFlying ? y - 6 : y, Middle, mGraphics.isFalse);
        }
        else
        {
            FigurePainter.paintRipple(g, this, x + 1, y + dyWater - 4);
        }

        if (picture() is { } sheet)
        {
            data.paintPet(g, data.getFrame(frame, animation, huongY), x, isFlying ? y - Height : y, isMirrored ? mGraphics.TRANS_MIRROR : mGraphics.TRANS_NONE, sheet);
        }

        ownEffects?.paintDataEff_Bot(g, x, y);
    }

    protected override void animate()
    {
        if (PET_DATA.get(imageId) is { } data)
        {
            // The lower bound of 1 keeps an empty animation from dividing by zero.
            frame = (frame + 1) % Math.Max(1, data.getAnim(animation, huongY).frame.Length);
        }

        // Only a stroll takes its view from the motion; otherwise look turns it to a point.
        if (state == ROAM && Action == AC_MOVE)
        {
            isMirrored = Direction == DIR_RIGHT;
            huongY = vy < 0 ? 1 : 0;
        }
    }

    protected override void step()
    {
        base.step();
        look(toX, toY);
    }

    /// <summary>Hovers up to its target, and strikes with the last frame of its blow.</summary>
    protected override void attack()
    {
        vMax = 12;
        if (attackNow.target(0) is not { } target)
        {
            finish();
            return;
        }

        // A dead target or a late chase ends the approach, and the blow is made on the spot.
        if (!isBeginAttack && distanceTo(target) > Near && target.hp > 0 && !attackNow.isLate)
        {
            goTo(target.x, target.y);
            return;
        }

        if (!isBeginAttack)
        {
            (isBeginAttack, p1, frame, vx, vy) = (true, 0, 0, 0, 0);
        }

        look(target.x, target.y);
        // With 8 frames the ninth step strikes; without data the length is 0 and the first step
        // does.
        if (++p1 > (PET_DATA.get(imageId)?.getAnim(M_ATTACK, huongY).frame.Length ?? 0))
        {
            attackNow.strike();
            finish();
        }
    }

    private void look(int x, int y)
    {
        huongY = y < this.y ? 1 : 0;
        isMirrored = x > this.x;
    }

    protected override void finish()
    {
        base.finish();
        // Left set, it would make the next blow skip its chase and the reset of p1.
        isBeginAttack = false;
    }
}
