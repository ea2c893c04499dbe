/*
 * Moves a monster one step at a time, either freely round its anchor or between strikes. auto_Move
 * runs its tests from the strongest to the weakest: held monsters do nothing, dungeon monsters
 * follow their own target, and strayed ones go home. Only then does it stroll, with a slower
 * manner when the player is near. The stroll, stand and start helpers share the time counter,
 * which starts again at 0 with each change between standing and walking, and timeAutoAction, drawn
 * once per monster, is the limit it is measured against.
 */
namespace Vardeen.Actors.Monsters;

/// <summary>How a monster strolls around its home while nobody minds it.</summary>
public sealed class Wandering(MainMonster monster)
{
    private const int Sight = 50;
    private const int Shake = 103, StrongShake = 110;

    /// <summary>Steps since it last changed its mind, and how many it takes at most.</summary>
    public int time, timeAutoAction = CRes.random(50, 70);

    /// <summary>How far it goes from home.</summary>
    public int limitMove = 60;

    public void auto_Move()
    {
        if (monster.typeBoss == MainObject.CUCDA_BANGHOI || monster.statuses.isHeld() || monster.statuses.isBinded || monster.isMoveOut)
        {
            return;
        }

        if (monster.typeBoss is MainObject.MON_PHOBANG or MainObject.BOSS_PHOBANG)
        {
            leaveDungeon();
            return;
        }

        // Both the monster and its home must be out of view before it is put back in one jump;
        // otherwise the player would see it vanish or appear.
        if (!MainObject.isInScreen(monster) && !monster.setIsInScreen(monster.xAnchor, monster.yAnchor, monster.wOne, monster.hOne))
        {
            (monster.x, monster.y) = (monster.xAnchor, monster.yAnchor);
            monster.resetXY();
            return;
        }

        // With limitMove 60 this is 90, so from a distance of 91 the monster gives up strolling
        // and heads for the anchor itself. Between 61 and 90 the softer turnHome below does the
        // work.
        if (isOutside(limitMove * 3 / 2, 0, 0))
        {
            (monster.toX, monster.toY) = (monster.xAnchor, monster.yAnchor);
            monster.move_to_XY();
            return;
        }

        time++;
        if (monster.timeStand > 0)
        {
            // stand() sets time back to 0 at each step of the pause, so the wait before the next
            // walk is counted only from its end.
            monster.timeStand--;
            stand();
        }
        else if (GameScreen.player is { } player && isNear(monster.x + monster.vx - player.x, monster.y + monster.vy - player.y, Sight))
        {
            strollNear(player);
        }
        else
        {
            stroll();
        }

        // Runs last so that it overrules whatever was chosen above, even a pause: a monster beyond
        // its limit walks.
        if (isOutside(limitMove, 0, 0))
        {
            turnHome();
        }
    }

    /// <summary>Strolls between two strikes.</summary>
    public void autoMoveFire()
    {
        if (monster.typeBoss == MainObject.CUCDA_BANGHOI)
        {
            return;
        }

        time++;
        if (monster.Action == MainObject.AC_STAND)
        {
            monster.vx = monster.vy = 0;
            // With timeAutoAction 60 it stands for 30 steps at most, since the 31st makes time
            // exceed the half, and a random draw may end the wait sooner.
            if (time > timeAutoAction / 2 || CRes.random(12) == 0)
            {
                start();
                monster.setSpeed(monster.vMax);
            }
        }
        else if (time > timeAutoAction || CRes.random(16) == 0)
        {
            stand();
            // If the target is no longer found, the monster keeps the direction it had.
            if (MainObject.get_Object(monster.IDAttack, MainObject.CAT_PLAYER) is { } target)
            {
                monster.lookAt(target);
            }
        }
    }

    private void stroll()
    {
        if (monster.Action == MainObject.AC_MOVE)
        {
            // Stops at the limit, by chance, or when the next step would bring it to the edge, so
            // that turnHome is seldom needed.
            if (time > timeAutoAction || CRes.random(16) == 0 || isAtTheEdge())
            {
                stand();
            }

            return;
        }

        monster.vx = monster.vy = 0;
        if (time > timeAutoAction / 2 || CRes.random(12) == 0)
        {
            walk(monster.vMax);
        }
    }

    /// <summary>Who sees a player moves less, and keeps an eye on him.</summary>
    private void strollNear(Player player)
    {
        if (monster.Action == MainObject.AC_MOVE)
        {
            // The limits are swapped against stroll: here walking gets half of timeAutoAction and
            // standing the whole of it, without a lucky early start.
            if (time > timeAutoAction / 2 || CRes.random(12) == 0 || isAtTheEdge())
            {
                stand();
                monster.lookAt(player);
            }

            return;
        }

        monster.vx = monster.vy = 0;
        if (time > timeAutoAction)
        {
            walk(monster.vMax - 2);
        }

        // Comes after walk, which draws a random direction and sets the speed for it, so that the
        // monster ends the step looking at the player.
        monster.lookAt(player);
    }

    /// <summary>
    /// Goes along the axis on which home is farther, and vertically if both are equal. Home at
    /// (100, 100) and the monster at (160, 120) give dx -60 and dy -20, so it turns left.
    /// </summary>
    private void turnHome()
    {
        int dx = monster.xAnchor - monster.x, dy = monster.yAnchor - monster.y;
        monster.Direction = Math.Abs(dx) > Math.Abs(dy)
            ? dx < 0 ? MainObject.DIR_LEFT : MainObject.DIR_RIGHT
            : dy < 0 ? MainObject.DIR_UP : MainObject.DIR_DOWN;
        monster.Action = MainObject.AC_MOVE;
        monster.setSpeedInDirection(monster.vMax);
    }

    /// <summary>Monsters of a dungeon go where the server wants them, and burst there once it is over.</summary>
    private void leaveDungeon()
    {
        (monster.toX, monster.toY) = (monster.xPhoBang, monster.yPhoBang);
        monster.move_to_XY();
        // Until the dungeon is over, and until the monster is within half a tile of its target, it
        // only keeps walking.
        if (!monster.isMonPhoBangDie || MainObject.getDistance(monster.x, monster.y, monster.toX, monster.toY) > LoadMap.wTile / 2)
        {
            return;
        }

        var middle = monster.y - monster.hOne / 2;
        if (monster.typeBoss == MainObject.MON_PHOBANG)
        {
            GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, monster.x, middle);
            LoadMap.timeVibrateScreen = Shake;
        }
        else
        {
            for (var i = 0; i < 3; i++)
            {
                GameScreen.addEffectEndKill(EffectEnd.END_EFF_REMOVE_MON_PHO_BANG, monster.x + CRes.random_Am_0(half(monster.wOne)), middle + CRes.random_Am_0(half(monster.hOne)));
            }

            LoadMap.timeVibrateScreen = StrongShake;
        }

        monster.isRemove = true;
        // Cleared together with the removal, so that the burst isn't played again.
        monster.isMonPhoBangDie = false;
    }

    /// <summary>
    /// A size of 0 or 1 says nothing useful about the body, so the bursts then scatter by 20.
    /// </summary>
    private static int half(int size) => size > 1 ? size / 2 : 20;

    /// <summary>
    /// Looks at the position after the next step. With limitMove 60 and vMax 4 the edge is reached
    /// at a distance of 56.
    /// </summary>
    private bool isAtTheEdge() => isOutside(limitMove - monster.vMax - 1, monster.vx, monster.vy);

    /// <summary>
    /// The added 1 keeps a distance equal to reach inside, because isNear excludes its own limit.
    /// </summary>
    private bool isOutside(int reach, int vx, int vy) => !isNear(monster.x + vx - monster.xAnchor, monster.y + vy - monster.yAnchor, reach + 1);

    // Asked a few times at every step of every monster, which a root would make slow.
    private static bool isNear(int dx, int dy, int reach) => dx * dx + dy * dy < reach * reach;

    private void stand()
    {
        time = 0;
        monster.stand();
    }

    /// <summary>
    /// Sets no speed: the caller must do so afterwards, when the new direction is known.
    /// </summary>
    private void start()
    {
        time = 0;
        monster.Action = MainObject.AC_MOVE;
        monster.Direction = CRes.random(4);
    }

    private void walk(int speed)
    {
        start();
        monster.setSpeedInDirection(speed);
    }
}
