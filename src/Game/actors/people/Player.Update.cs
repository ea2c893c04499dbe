/*
 * Runs one step of the player, with update() as the entry. Speed that wasn't steered is dropped
 * early; the action, the choice of a target and the tile check follow, and then updatePlayer()
 * settles waiting casts, death and the road. Cool-downs, effects and base.update() come after
 * that. The calls share vx, vy, Action and isWater, so their order matters.
 */
namespace Vardeen.Actors.People;

// A step of the player: what everyone does, and what only the player has.
public partial class Player
{
    private const int AtFirePoint = 4;

    public override void update()
    {
        if (mSystem.wallMillis() >= autoExpire)
        {
            endExtras();
        }

        if (moveToBoss)
        {
            stopForBoss();
        }

        if (!isSteered)
        {
            vx = vy = 0;
        }

        // countStanding() has to see isSteered before it is cleared. Whatever steers must set the
        // flag again before the next update(), or that one zeroes the speed.
        road.countStanding(isSteered);
        isSteered = false;
        updateActionPerson();
        wayToTalk.update();
        if (currentQuest == null)
        {
            setFocus();
        }

        FocusArrow.updatefocus();
        setMove(true);
        updatePlayer();
        figure.updateEye();
        ownEffects?.updateDataEffect();
        if (party?.update() == true)
        {
            party = null;
        }

        updateDelaySkill();
        timeResetAuto = Math.Max(0, timeResetAuto - 1);
        leaveFootprint();
        updateoverHP_MP();
        ownEffects?.updateEffectCharWearing();
        updateNameStore();
        base.update();
        // Read before the countdown, so a timeHit of 2 shows the hit for two steps and clears it
        // on the third.
        ispaintHit = timeHit > 0;
        timeHit = Math.Max(0, timeHit - 1);
    }

    private void updatePlayer()
    {
        castAtFirePoint();
        if (hp < 1 && Action != AC_DIE)
        {
            resetAction();
            Action = AC_DIE;
            deathCommands.show();
            GameScreen.addEffectEndKill(EffectEnd.END_DIE_MONSTER, x, y);
        }

        if (Action == AC_DIE)
        {
            casting.KillFire = -1;
            leaveRoad();
        }

        if (currentQuest == null)
        {
            deathCommands.update();
        }

        if (posTransRoad == null || moveToBoss)
        {
            road.endServerWalk();
        }
        else if (statuses.isBinded)
        {
            // Being bound also skips report(), updateAuto() and remember(); the !Canmove() case
            // pauses the road but still goes on to them.
            road.pause();
            return;
        }
        else if (!Canmove())
        {
            road.pause();
        }
        else
        {
            road.follow(posTransRoad);
        }

        road.report();
        updateAuto();
        choice.remember();
    }

    private void stopForBoss()
    {
        // The pull ends once a step finds the speed already zero. A step that finds some zeroes it
        // and leaves moveToBoss set for the next.
        if (vx == 0 && vy == 0)
        {
            moveToBoss = false;
        }

        vx = vy = 0;
    }

    /// <summary>Casts the skill that waits until the player stands where it reaches.</summary>
    private void castAtFirePoint()
    {
        if (!casting.isWaiting())
        {
            return;
        }

        if (casting.isInPlace(AtFirePoint))
        {
            casting.cast();
        }

        // A road already being walked is left alone, so the walk isn't begun anew at each step of
        // waiting.
        if (posTransRoad == null && !casting.isInPlace(AtFirePoint))
        {
            Move_to_Focus_Person();
        }
    }

    private void leaveFootprint()
    {
        if ((vx == 0 && vy == 0) || statuses.isTanHinh || GameCanvas.gameTick % 3 != 0)
        {
            return;
        }

        if (isWater || figure.isFootSnow)
        {
            GameScreen.addEffInMap(x, y, Point.DONG_NUOC, Direction);
        }
        else
        {
            GameScreen.addEffInMap(x + CRes.random_Am(0, 3), y + CRes.random_Am(0, 3), Point.DAU_CHAN, Direction);
        }
    }
}
