/*
 * Moves, fights and paints a pet on the ground. In attack() it closes in on the current target of
 * attackNow, then strikes at intervals until the blow has counted far enough, and calls finish().
 * The cell it paints comes from the strip that StripPet keeps for its action and facing.
 */
namespace Vardeen.Actors.Pets;

/// <summary>A pet on four paws, or on two.</summary>
public sealed class PetWalk : StripPet
{
    private const int StrikeMillis = 200, Blasts = 3;

    private readonly int limitAttack;
    private long nextStrike;

    internal PetWalk(in Birth birth) : base(birth, birth.owner == null ? 120 : 60, PetStrips.mWoftAnimFrame)
    {
        limitAttack = birth.owner == null ? 200 : 30;
        timeAutoAction = CRes.random(50, 70);
    }

    /// <summary>It finishes its leap first.</summary>
    protected override int waitingAction => Action == AC_FIRE ? AC_FIRE : AC_STAND;

    protected override void paintBody(mGraphics g, mImage sheet)
    {
        paintCell(g, sheet, cellOf(), xPaint, isWater ? y + dyWater + 4 : y);
        if (isWater)
        {
            FigurePainter.paintRipple(g, this, xPaint + 1, y + dyWater - 4);
        }
    }

    /// <summary>Runs up to one target after the other, and strikes until it has done what its blow asks for.</summary>
    protected override void attack()
    {
        vMax = 9;
        if (attackNow.target(attackNow.attackCount) is not { } target)
        {
            finish();
            return;
        }

        // A dead target or a late blow is struck from where the pet stands, so the blow still
        // comes to its end without a chase.
        if (distanceTo(target) > limitAttack && target.hp > 0 && !attackNow.isLate)
        {
            goTo(target.x, target.y);
            return;
        }

        if (GameCanvas.timeNow <= nextStrike)
        {
            return;
        }

        nextStrike = GameCanvas.timeNow + StrikeMillis;
        beginFire();
        Direction = target.x >= x ? DIR_RIGHT : DIR_LEFT;
        attackNow.strike();
        // The count is read after strike(), against a limit for each type: at size 4 a melee blow
        // is done at 3, a fire blast at 3 whatever its size, another blow at 4.
        var isDone = attackNow.attackType switch
        {
            PetAttack.ATTACK_FIRE_BLAST => attackNow.attackCount >= Blasts,
            PetAttack.ATTACK_MELEE => attackNow.attackCount >= attackNow.size - 1,
            _ => attackNow.attackCount >= attackNow.size,
        };
        if (isDone)
        {
            finish();
        }
    }
}
