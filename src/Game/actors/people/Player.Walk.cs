/*
 * Checks the player's next step against the map and changes it where the ground demands. setMove()
 * reads the tile to which vx and vy lead: slow ground brakes and sinks, blocked ground leads to
 * setAutoMoveNear() or a stop. Last, a player without speed on a point that isn't free is moved by
 * leaveObstacle(). The methods hand their results on through vx, vy, x, y and Action.
 */
namespace Vardeen.Actors.People;

// How the player meets the tiles of the map.
public partial class Player
{
    private const int Ring = 24, ProbeAngle = 44;

    /// <summary>Checks the next step against the map.</summary>
    public void setMove(bool isAutomove)
    {
        if (isMoveOut)
        {
            return;
        }

        var tile = tileAt(x + vx, y + vy);
        isWater = false;
        dyWater = 0;
        if (tile == LoadMap.T_MAP_SLOW)
        {
            if (!isMountFly())
            {
                slowDown(1);
                sink();
            }
        }
        else
        {
            if (tile == LoadMap.T_MAP_STAND)
            {
                if (isAutomove)
                {
                    setAutoMoveNear();
                }
                else
                {
                    stopAndStand();
                }
            }

            // This looks at the tile underfoot, not the one ahead: on the way out of slow ground
            // the player still sinks but isn't slowed.
            if (tileAt(x, y) == LoadMap.T_MAP_SLOW && !isMountFly())
            {
                sink();
            }
        }

        // Tested after the slide, which may just have set vy to 0, so one call can both stop the
        // player and move it off the obstacle.
        if (vx == 0 && vy == 0 && !isFree(x, y))
        {
            leaveObstacle();
        }
    }

    /// <summary>Slides around a blocked tile: left before right, up before down.</summary>
    public void setAutoMoveNear()
    {
        int nextX = x + vx, nextY = y + vy, tile = LoadMap.wTile, step = vMax + getVmount();
        if (vy != 0)
        {
            var column = nextX / tile;
            // The tile beside the goal and the one beside the player must both be free, so that
            // sidestep and way on are open. With mapW 30, column 0 has no left side to try and
            // column 29 no right.
            if (column >= 1 && isFree(nextX - tile, nextY) && isFree(nextX - tile, y))
            {
                stepX(-step);
            }
            else if (column < GameCanvas.loadmap.mapW - 1 && isFree(nextX + tile, nextY) && isFree(nextX + tile, y))
            {
                stepX(step);
            }
            else
            {
                vy = 0;
            }

            if (vx == 0)
            {
                Action = AC_STAND;
            }
        }
        else if (vx != 0 && isFree(nextX, y - tile) && isFree(x, y - tile))
        {
            stepY(-step);
        }
        else if (vx != 0 && isFree(nextX, y + tile) && isFree(x, y + tile))
        {
            stepY(step);
        }
        else
        {
            stopAndStand();
        }
    }

    /// <summary>Puts the player on the nearest free point of the rings around it.</summary>
    private void leaveObstacle()
    {
        var map = GameCanvas.loadmap;
        var furthest = Math.Max(map.mapW, map.mapH) * LoadMap.wTile;
        for (var radius = Ring; radius <= furthest; radius += Ring)
        {
            for (var angle = 0; angle < 360; angle += ProbeAngle)
            {
                int px = x * 1000 + radius * CRes.cos(angle), py = y * 1000 + radius * CRes.sin(angle);
                // The sign is tested before dividing, since -500 / 1000 gives 0 and would pass for
                // a point on the map.
                if (px >= 0 && py >= 0 && isFree(px / 1000, py / 1000))
                {
                    x = px / 1000;
                    y = py / 1000;
                    resetAction();
                    return;
                }
            }
        }
    }
}
