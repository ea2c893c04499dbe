/*
 * Moves an actor step by step toward the toX and toY set on it. follow leaves the walking to the
 * actor's own method, while approach takes the step that Steering picks. meet is told the tile
 * ahead and may hold the actor up, which also flips the axis that the next approach tries first. A
 * leap in follow raises the same obstacle counter that meet uses.
 */
namespace Vardeen.Actors;

/// <summary>Takes an actor to where the server has it, one axis after the other, and round what stands in the way.</summary>
public sealed class RemoteWalk(MainObject actor) : Steering
{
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

        // With a step of 6, a gap of 7 on either axis is walked and a gap of 6 counts as arrived.
        if (distance(actor.x, actor.toX) > step() || distance(actor.y, actor.toY) > step())
        {
            actor.move_to_XY_Normal();
        }
        else if (actor.Action is MainObject.AC_STAND or MainObject.AC_MOVE)
        {
            // The target is pulled to the actor, not the actor to the target, so the small rest of
            // the way is dropped and the next call returns at once. During other actions the
            // target stays.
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

        var (vx, vy) = stepTo(actor.toX - actor.x, actor.toY - actor.y, step());
        if (vx != 0)
        {
            actor.stepX(vx);
        }
        else if (vy != 0)
        {
            actor.stepY(vy);
        }
        else
        {
            actor.vx = actor.vy = 0;
        }
    }

    /// <summary>Reacts to the tile ahead.</summary>
    public void meet(int tile, int waterLoss)
    {
        if (actor.isMoveOut || actor.statuses.isBinded || actor.statuses.isDongBang)
        {
            return;
        }

        actor.isWater = false;
        actor.dyWater = 0;
        // From a counter of 0, ten blocked calls in a row hold the actor and leave it at 25; the
        // next 14 pass even a blocked tile, until it is down to 11.
        if (isHeldUp(tile is LoadMap.T_MAP_STAND or LoadMap.T_MAP_NULL))
        {
            actor.vx = actor.vy = 0;
        }
        else if (tile == LoadMap.T_MAP_SLOW && !actor.isMountFly())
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
}
