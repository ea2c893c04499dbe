/*
 * Drives ground monsters: each update runs the base, asks for missing data and advances the death,
 * and only those that can move go on to act and live. One catalogue number, Burrower, gets its own
 * path: move_to_XY turns Digging into Buried on arrival, and paint hides it for as long as that
 * lasts.
 */
namespace Vardeen.Actors.Monsters;

/// <summary>A monster on the ground: most of them, and houses, gates and engines of a siege.</summary>
public class MonsterWalk : MainMonster
{
    private const int Burrower = 103;

    private static readonly int[] slowBeasts = [83, 84, 101];

    public MonsterWalk(int ID, CatalogyMonster entry, int x, int y) : base(ID, entry, x, y)
    {
        // These three get strips of 12 steps in place of 6, but only if their move type is the
        // plain one whose cells those strips match.
        if (typeMonster == MONSTER_MOVE_012 && Array.IndexOf(slowBeasts, catalogyMonster) >= 0)
        {
            mAction = MonsterStrips.mMonBossMesdusa;
        }
    }

    public override bool isMonsterHouse() => typeMonster == MONSTER_HOUSE;

    public override void update()
    {
        base.update();
        askForInfo();
        death.setDie();
        if (Canmove())
        {
            updateAction();
            live();
        }
    }

    public override void move_to_XY()
    {
        base.move_to_XY();
        // Zero speed alone doesn't prove arrival, since a bound monster or one that can't move
        // stands still too. The base call comes first so that the speeds are those of this step.
        var hasArrived = vx == 0 && vy == 0 && !isMoveOut && !statuses.isBinded && Canmove();
        if (hasArrived && catalogyMonster == Burrower && StepMovebocap == Digging)
        {
            GameScreen.addEffectEndKill(EffectEnd.END_EFF_MOVE_BOSS, x, y - 20);
            StepMovebocap = Buried;
        }
    }

    public override void Move_to_Focus()
    {
        if (catalogyMonster == Burrower && isMove)
        {
            return;
        }

        // Under server control it only stops and turns to its target, without the base's own
        // handling.
        if (isServerControl)
        {
            attack.face();
        }
        else
        {
            base.Move_to_Focus();
        }
    }

    public override void paint(mGraphics g)
    {
        if (isDie || moveType.isUnseen || (catalogyMonster == Burrower && StepMovebocap == Buried))
        {
            return;
        }

        var effects = ownEffects;
        effects?.paintBuffFirst(g);
        effects?.paintDataEff_Top(g, x, y);
        effects?.paintEffauto_Low(g, x, y);
        // Subtracting death.height lifts the body during its hops. Houses are drawn unmirrored,
        // whichever way they face.
        paintCell(g, cell(), x, y + dyWater - dy - death.height, isMonsterHouse() ? mGraphics.TRANS_NONE : mirror());
        if (isWater && dy == 0)
        {
            FigurePainter.paintRipple(g, this, x + 1, y + dyWater - 4);
        }

        paintIconClan(g);
        effects?.paintBuffLast(g);
        effects?.paintDataEff_Bot(g, x, y);
        base.paint(g);
    }

    /// <summary>The dead are left alone.</summary>
    internal override bool isSparing(MainObject target) => target.Action == AC_DIE;
}
