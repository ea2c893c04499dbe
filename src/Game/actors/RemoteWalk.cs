namespace Vardeen.Actors;

/// <summary>Takes an actor to where the server has it, one axis after the other, and round what stands in the way.</summary>
public sealed class RemoteWalk(MainObject actor)
{
    /// <summary>Blocked steps after which it walks through, and what the counter restarts from.</summary>
    private const int Tries = 9, Stubborn = 11, FreeSteps = 25;

    /// <summary>How often it met an obstacle lately.</summary>
    public int timeFreeMove;

    /// <summary>It goes along x first.</summary>
    public bool isDirMove;

    /// <summary>Walks a character, and lets it stand once it has come.</summary>
    public void follow()
    {
        if ((actor.x == actor.toX && actor.y == actor.toY) || actor.isMoveOut)
        {
            return;
        }

        if (actor.iscuop && !MainObject.isFree(actor.x + actor.vx, actor.y + actor.vy))
        {
            leapOver();
        }

        if (distance(actor.x, actor.toX) > step() || distance(actor.y, actor.toY) > step())
        {
            actor.move_to_XY_Normal();
        }
        else if (actor.Action is MainObject.AC_STAND or MainObject.AC_MOVE)
        {
            actor.stopAndStand();
            (actor.toX, actor.toY) = (actor.x, actor.y);
            if (actor.ownCasting is { } casting)
            {
                (casting.xFire, casting.yFire) = (actor.x, actor.y);
            }
        }
    }

    public void approach()
    {
        if (actor.isMoveOut)
        {
            return;
        }

        bool isFarX = distance(actor.x, actor.toX) >= step(), isFarY = distance(actor.y, actor.toY) >= step();
        if (isFarX && (isDirMove || !isFarY))
        {
            actor.stepX(actor.x < actor.toX ? step() : -step());
        }
        else if (isFarY)
        {
            actor.stepY(actor.y < actor.toY ? step() : -step());
        }
        else
        {
            actor.vx = actor.vy = 0;
        }
    }

    /// <summary>Reacts to the tile ahead. At an obstacle it tries the other axis a few times, then walks through.</summary>
    public void meet(int tile, int waterLoss)
    {
        if (actor.isMoveOut || actor.statuses.isBinded || actor.statuses.isDongBang)
        {
            return;
        }

        actor.isWater = false;
        actor.dyWater = 0;
        if (tile is LoadMap.T_MAP_STAND or LoadMap.T_MAP_NULL)
        {
            if (timeFreeMove > Stubborn)
            {
                timeFreeMove--;
            }
            else
            {
                actor.vx = actor.vy = 0;
                isDirMove = !isDirMove;
                countObstacle();
            }

            return;
        }

        if (timeFreeMove > 0)
        {
            timeFreeMove--;
        }

        if (tile == LoadMap.T_MAP_SLOW && !actor.isMountFly())
        {
            actor.sink();
            actor.slowDown(waterLoss);
        }
    }

    /// <summary>A robber jumps over walls.</summary>
    private void leapOver()
    {
        actor.isWater = false;
        actor.dyWater = actor.vx = actor.vy = 0;
        (actor.x, actor.y) = (actor.toX, actor.toY);
        countObstacle();
        GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_OBJ, actor.toX, actor.toY - 20);
    }

    private int step() => actor.vMax + actor.getVmount();

    private static int distance(int from, int to) => Math.Abs(from - to);

    private void countObstacle() => timeFreeMove = timeFreeMove < Tries ? timeFreeMove + 1 : FreeSteps;
}
