/*
 * Decides speed, facing and action for a walk, while update adds vx and vy to the position.
 * move_to_XY steers toward toX and toY, one axis at a time; remote characters are handed to
 * remoteWalk instead. The various stops differ in what they give up: resetVx_vy keeps the target,
 * resetXY drops it, and forceResetSkillAction also ends the cast and the planned path.
 */
namespace Vardeen.Actors;

// Steps over the tiles of the map.
public partial class MainObject
{
    private const int Shake = 10;

    public int getVmount() => ride?.speed() ?? 0;

    public bool isMountFly() => ride?.isFlying() == true;

    /// <summary>Walks straight to the target, along x first.</summary>
    public virtual void move_to_XY()
    {
        // A held actor gives up its target, so it doesn't walk on by itself once released.
        if (!Canmove() || statuses.isBinded)
        {
            toX = x;
            toY = y;
            return;
        }

        // During a push move_to_point owns the movement.
        if (isMoveOut)
        {
            return;
        }

        var step = vMax + getVmount();
        // Less than or equal to one step away counts as arrived, without snapping to the target.
        // With step 5, x 100 and toX 112, it walks to 105 and 110, then turns to y.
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
                GameScreen.addEffectEndKill(EffectEnd.END_EFF_DETONATE, x, y);
                LoadMap.timeVibrateScreen = Shake;
                isStop = true;
            }

            vx = vy = 0;
        }
    }

    /// <summary>Walks a remote character to where the server has it.</summary>
    public virtual void Move_to_Focus_Person() => remoteWalk.follow();

    public virtual void move_to_XY_Normal() => remoteWalk.approach();

    /// <summary>Lets a remote mover react to the tile ahead.</summary>
    public void setMove(int MonWater, int t) => remoteWalk.meet(t, MonWater);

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

    /// <summary>
    /// Only walking turns into standing here, so a cast or a death keeps its action.
    /// </summary>
    public void resetVx_vy()
    {
        vx = vy = 0;
        if (Action == AC_MOVE)
        {
            Action = AC_STAND;
        }
    }

    /// <summary>
    /// With the target at its own place, move_to_XY finds the actor arrived.
    /// </summary>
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
        f = weapon_frame = 0;
        IDAttack = -1;
        ownCasting?.clear();
        posTransRoad = null;
        // These two flags are static, so only the player's own reset may touch them.
        if (this == GameScreen.player)
        {
            Player.isLockKey = false;
            Player.isSendMove = true;
        }
    }

    public virtual void beginFire()
    {
        f = vx = vy = 0;
        ownCasting?.fplash = 0;
        Action = AC_FIRE;
    }

    internal static int tileAt(int x, int y) => GameCanvas.loadmap.getTile(x, y);

    internal static bool isFree(int x, int y) => tileAt(x, y) is LoadMap.T_MAP_NORMAL or LoadMap.T_MAP_SLOW;

    internal void stepX(int speed)
    {
        vx = speed;
        vy = 0;
        Action = AC_MOVE;
        Direction = speed > 0 ? DIR_RIGHT : DIR_LEFT;
    }

    internal void stepY(int speed)
    {
        vx = 0;
        vy = speed;
        Action = AC_MOVE;
        Direction = speed > 0 ? DIR_DOWN : DIR_UP;
    }

    /// <summary>Sets a speed along the facing that strays from it a little.</summary>
    internal void stray(int max)
    {
        var aside = CRes.random_Am_0(3);
        // Straying by more than 1 costs one pixel ahead: facing down with max 4, an aside of 2
        // gives (2, 3).
        var speed = Math.Abs(aside) > 1 ? max - 1 : max;
        (vx, vy) = Direction switch
        {
            DIR_DOWN => (aside, speed),
            DIR_UP => (aside, -speed),
            DIR_LEFT => (-speed, aside),
            DIR_RIGHT => (speed, aside),
            _ => (vx, vy),
        };
    }

    internal void stopAndStand()
    {
        vx = vy = 0;
        Action = AC_STAND;
    }

    internal void sink()
    {
        isWater = GameCanvas.loadmap.isUnderWater(x, y);
        dyWater = isWater ? 3 : 0;
    }

    /// <summary>
    /// Computes from full speed and not from the current one, so repeated calls don't add up. With
    /// vMax 5, mount 2 and loss 3, a vx of -7 becomes -4; an axis at rest stays 0.
    /// </summary>
    internal void slowDown(int loss)
    {
        var step = vMax + getVmount() - loss;
        vx = Math.Sign(vx) * step;
        vy = Math.Sign(vy) * step;
    }
}
