/*
 * Moves a flying pet through strolling, landing and diving, all built on yfly, its height above
 * the ground point x, y. On each update animate runs first and climbs unless the pet stands; then
 * wander or attack may lower it again. Kinds that don't land use the plain stroll.
 */
namespace Vardeen.Actors.Pets;

/// <summary>A pet that flies; some land now and then.</summary>
public sealed class PetFly : StripPet
{
    private const int Height = 50, Climb = 3, Near = 30, Pounce = 4, Glide = 3, RestInAir = 20;

    private readonly bool isLanding;

    /// <summary>How much higher than the ground the shadow is painted.</summary>
    private readonly int dyshadow;

    private int yfly = Height;

    /// <summary>Steps for which it has been about to land.</summary>
    private int count;

    internal PetFly(in Birth birth, bool isLanding) : base(birth, 48, isLanding ? PetStrips.mOwl : PetStrips.mBat)
    {
        this.isLanding = isLanding;
        dyshadow = birth.imageId is 3 or 9 ? 0 : 6;
        timeAutoAction = CRes.random(200, 250);
    }

    /// <summary>
    /// Waiting counts as moving, so animate goes on lifting it after a dive.
    /// </summary>
    protected override int waitingAction => AC_MOVE;

    protected override void paintBody(mGraphics g, mImage sheet)
    {
        var isDown = yfly <= 0;
        var cell = isDown ? 0 : cellOf();
        g.drawImage(shadow, xPaint, y - dyshadow, Middle, mGraphics.isFalse);
        if (isDown && isWater)
        {
            paintCell(g, sheet, cell, xPaint, y + dyWater + 8);
            FigurePainter.paintRipple(g, this, xPaint, y + dyWater - 8);
        }
        else
        {
            paintCell(g, sheet, cell, xPaint, y - yfly);
        }
    }

    protected override void animate()
    {
        // Update calls setMove after this, so the faster slant already applies to the same step.
        if (state == ROAM && vx != 0 && vy > 0 && yfly >= Near)
        {
            (f, vx, vy) = (Glide, vx > 0 ? 3 : -3, 3);
        }

        base.animate();
        if (Action != AC_STAND && yfly < Height)
        {
            // From 0 it takes 17 steps and ends at 51, just over Height.
            yfly += Climb;
        }
    }

    protected override void wander()
    {
        if (!isLanding)
        {
            stroll();
            return;
        }

        vMax = 1;
        if (Action == AC_MOVE)
        {
            flyAbout();
            return;
        }

        vx = vy = 0;
        yfly = Math.Max(0, yfly - 5);
        if (GameCanvas.gameTick % 30 == 0)
        {
            Direction = CRes.random(4);
        }

        // It takes off only once it is fully down and its rest has lasted long enough.
        if (time > timeAutoAction && yfly == 0)
        {
            setOut();
        }
    }

    /// <summary>Climbs toward its target, dives at it, and strikes low over the ground.</summary>
    protected override void attack()
    {
        vMax = 12;
        if (attackNow.target(0) is not { hp: > 0 } target)
        {
            finish();
            return;
        }

        goTo(target.x, target.y);
        // A chase that is late dives from wherever the pet is.
        if (distanceTo(target) >= Near && !attackNow.isLate)
        {
            yfly = Math.Min(yfly + 5, Height + 5);
            return;
        }

        // The height before the dive decides the strike: leaving out the climb in animate, 55
        // drops to 40, then 25, and the third step strikes.
        var height = yfly;
        f = Pounce;
        if (yfly > 14)
        {
            yfly -= 15;
        }

        if (height <= Near)
        {
            attackNow.strike();
            finish();
        }
    }

    private void flyAbout()
    {
        if ((time > timeAutoAction || isLeaving()) && yfly >= Height)
        {
            count++;
            if (isLeaving())
            {
                // It circles over its place until it lands.
                (vx, vy) = (-vx, -vy);
                Direction = vx > 0 ? DIR_RIGHT : DIR_LEFT;
            }

            // The first landing needs 21 counted steps, later ones 20 since count restarts at 1.
            // Over water it keeps circling.
            if (count > RestInAir && !isWater)
            {
                count = 1;
                rest();
            }
        }
    }
}
