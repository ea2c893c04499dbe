namespace Vardeen.Actors;

// Steps over the tiles of the map.
public partial class MainObject
{
    private const int Detonation = 43, RobberJumps = 35, Shake = 10;

    /// <summary>Blocked steps after which a remote mover walks through, and what the counter restarts from.</summary>
    private const int Tries = 9, Stubborn = 11, FreeSteps = 25;

    public int getVmount() => ride?.speed() ?? 0;

    public bool isMountFly() => ride?.isFlying() == true;

    /// <summary>Walks straight to the target, along x first.</summary>
    public virtual void move_to_XY()
    {
        if (!Canmove() || statuses.isBinded)
        {
            toX = x;
            toY = y;
            return;
        }

        if (isMoveOut)
        {
            return;
        }

        var step = vMax + getVmount();
        if (Math.Abs(x - toX) > step)
        {
            PrevDir = Direction;
            stepX(x <= toX ? step : -step);
        }
        else if (Math.Abs(y - toY) > step)
        {
            PrevDir = Direction;
            stepY(y <= toY ? step : -step);
        }
        else
        {
            if (isDetonateInDest)
            {
                GameScreen.addEffectEndKill(Detonation, x, y);
                LoadMap.timeVibrateScreen = Shake;
                isStop = true;
            }

            vx = vy = 0;
        }
    }

    /// <summary>Walks a remote character to where the server has it.</summary>
    public virtual void Move_to_Focus_Person()
    {
        if ((x == toX && y == toY) || isMoveOut)
        {
            return;
        }

        if (iscuop && !isFree(x + vx, y + vy))
        {
            isWater = false;
            dyWater = vx = vy = 0;
            x = toX;
            y = toY;
            countObstacle();
            GameScreen.addEffectEndKill(RobberJumps, toX, toY - 20);
        }

        var step = vMax + getVmount();
        if (Math.Abs(x - toX) > step || Math.Abs(y - toY) > step)
        {
            move_to_XY_Normal();
        }
        else if (Action is AC_STAND or AC_MOVE)
        {
            stopAndStand();
            xFire = toX = x;
            yFire = toY = y;
        }
    }

    public virtual void move_to_XY_Normal()
    {
        if (isMoveOut)
        {
            return;
        }

        var step = vMax + getVmount();
        bool isFarX = Math.Abs(x - toX) >= step, isFarY = Math.Abs(y - toY) >= step;
        if (isFarX && (isDirMove || !isFarY))
        {
            moveX();
        }
        else if (isFarY)
        {
            moveY();
        }
        else
        {
            vx = vy = 0;
        }
    }

    public virtual void moveX()
    {
        if (isMoveOut)
        {
            return;
        }

        var step = vMax + getVmount();
        if (Math.Abs(x - toX) < step)
        {
            vy = 0;
            vx = toX - x;
            Action = AC_MOVE;
        }
        else
        {
            stepX(x < toX ? step : -step);
        }
    }

    public virtual void moveY()
    {
        if (isMoveOut)
        {
            return;
        }

        var step = vMax + getVmount();
        if (Math.Abs(y - toY) < step)
        {
            vx = 0;
            vy = toY - y;
            Action = AC_MOVE;
        }
        else
        {
            stepY(toY < y ? -step : step);
        }
    }

    /// <summary>
    /// Lets a remote mover react to the tile ahead. At an obstacle it tries the other axis a few times, then walks through.
    /// </summary>
    public void setMove(int MonWater, int t)
    {
        if (isMoveOut || statuses.isBinded || statuses.isDongBang)
        {
            return;
        }

        isWater = false;
        dyWater = 0;
        if (t is LoadMap.T_MAP_STAND or LoadMap.T_MAP_NULL)
        {
            if (timeFreeMove > Stubborn)
            {
                timeFreeMove--;
            }
            else
            {
                vx = vy = 0;
                isDirMove = !isDirMove;
                countObstacle();
            }

            return;
        }

        if (timeFreeMove > 0)
        {
            timeFreeMove--;
        }

        if (t == LoadMap.T_MAP_SLOW && !isMountFly())
        {
            sink();
            slowDown(MonWater);
        }
    }

    /// <summary>Stops the actor, which stands unless it is casting or dead.</summary>
    public void resetAction()
    {
        resetXY();
        if (Action is not (AC_FIRE or AC_DIE))
        {
            Action = AC_STAND;
            weapon_frame = 0;
        }
    }

    public void resetVx_vy()
    {
        vx = vy = 0;
        if (Action == AC_MOVE)
        {
            Action = AC_STAND;
        }
    }

    public void resetXY()
    {
        vx = vy = 0;
        toX = x;
        toY = y;
    }

    /// <summary>Turns one actor toward another.</summary>
    public static void resetDirection(MainObject idFrom, MainObject idTo) => idFrom.Direction = MainListSkill.setDirection(idFrom, idTo);

    /// <summary>Ends a skill that is done or has failed.</summary>
    public void forceResetSkillAction()
    {
        resetXY();
        Action = AC_STAND;
        f = weapon_frame = fplash = 0;
        KillFire = IDAttack = -1;
        vecObjFocusSkill = null;
        posTransRoad = null;
        if (this == GameScreen.player)
        {
            Player.isLockKey = false;
            Player.isSendMove = true;
        }
    }

    public virtual void beginFire()
    {
        fplash = f = vx = vy = 0;
        Action = AC_FIRE;
    }

    /// <summary>Sends a ground item to the one who picked it up.</summary>
    public void setVx_Vy_Item(int xto, int yto)
    {
        toX = xto;
        toY = yto;
        var dx = xto == x ? 1 : xto - x;
        var dy = yto == y ? 1 : yto - y;
        var step = vMax + getVmount();
        timeHuyKill = step == 0 ? 1 : Math.Max(getDistance(dx, dy) / step, 1);
        vx = dx / timeHuyKill;
        vy = dy / timeHuyKill;
    }

    protected static int tileAt(int x, int y) => GameCanvas.loadmap.getTile(x, y);

    protected static bool isFree(int x, int y) => tileAt(x, y) is LoadMap.T_MAP_NORMAL or LoadMap.T_MAP_SLOW;

    protected void stepX(int speed)
    {
        vx = speed;
        vy = 0;
        Action = AC_MOVE;
        Direction = speed > 0 ? DIR_RIGHT : DIR_LEFT;
    }

    protected void stepY(int speed)
    {
        vx = 0;
        vy = speed;
        Action = AC_MOVE;
        Direction = speed > 0 ? DIR_DOWN : DIR_UP;
    }

    protected void stopAndStand()
    {
        vx = vy = 0;
        Action = AC_STAND;
    }

    protected void sink()
    {
        isWater = true;
        dyWater = 3;
    }

    protected void slowDown(int loss)
    {
        var step = vMax + getVmount() - loss;
        vx = Math.Sign(vx) * step;
        vy = Math.Sign(vy) * step;
    }

    private void countObstacle() => timeFreeMove = timeFreeMove < Tries ? timeFreeMove + 1 : FreeSteps;
}
