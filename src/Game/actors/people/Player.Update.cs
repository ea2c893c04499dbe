namespace Vardeen.Actors.People;

// A step of the player: what everyone does, and what only the player has.
public partial class Player
{
    private const int AtFirePoint = 4, AtTile = 6;
    private const int ReportMillis = 250, StoodLong = 21, Displaced = 5;

    public override void update()
    {
        if (mSystem.currentTimeMillis() >= autoExpire)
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
            endServerWalk();
        }
        else if (statuses.isBinded)
        {
            waitOnRoad();
            return;
        }
        else if (!Canmove())
        {
            waitOnRoad();
        }
        else
        {
            followRoad(posTransRoad);
        }

        report();
        updateAuto();
        choice.remember();
    }

    private void stopForBoss()
    {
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

        if (posTransRoad == null && !casting.isInPlace(AtFirePoint))
        {
            Move_to_Focus_Person();
        }
    }

    /// <summary>A walk by which the server corrected the player's place is over: the keys work again.</summary>
    private void endServerWalk()
    {
        if (!isSendMove)
        {
            isSendMove = true;
            (xStand, yStand) = (x, y);
        }

        if (isLockKey && !GameScreen.help.setStep_Next(0, -4) && !GameScreen.help.setStep_Next(0, -2))
        {
            isLockKey = false;
        }
    }

    private void followRoad(short[] road)
    {
        if (Math.Abs(x - toX) <= AtTile && Math.Abs(y - toY) <= AtTile)
        {
            if (countAutoMove >= road.Length)
            {
                leaveRoad();
                stepsStood = 0;
            }
            else
            {
                var isLast = countAutoMove == road.Length - 1;
                (toX, toY) = isLast && xStopMove >= 1 && yStopMove >= 1 ? (xStopMove, yStopMove) : middleOf(road[countAutoMove]);
                countAutoMove++;
            }
        }

        move_to_XY();
    }

    /// <summary>Stands still. The tile that the player was on the way to comes first again when he can go on.</summary>
    private void waitOnRoad()
    {
        if (countAutoMove > 0 && (toX != x || toY != y))
        {
            countAutoMove--;
        }

        resetXY();
        resetVx_vy();
    }

    private static (int x, int y) middleOf(short tile) =>
        ((ushort)tile / 256 * LoadMap.wTile + LoadMap.wTile / 2, (ushort)tile % 256 * LoadMap.wTile + LoadMap.wTile / 2);

    /// <summary>Tells the server where the player is: often on the way, and once after the player was moved without walking.</summary>
    private void report()
    {
        var now = mSystem.currentTimeMillis();
        var isOnTheWay = posTransRoad != null || stepsStood < 1;
        var isDue = isOnTheWay
            ? now - timeSendmove > ReportMillis
            : stepsStood >= StoodLong && getDistance(x, y, xStand, yStand) >= Displaced;
        if (!isDue)
        {
            return;
        }

        if (isSendMove && !isMoveOut)
        {
            GlobalService.gI().player_move(x, y);
            timeSendmove = now;
        }

        (xStand, yStand) = (x, y);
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
