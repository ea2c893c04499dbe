/*
 * Fits the next step of the Player it is given to the tiles of the map. Player.setMove() calls
 * meet(), which probes the point that vx and vy lead to and slows, sinks, slides or stops the
 * player by its tile. leaveObstacle() comes last, for a player at rest on a point that isn't free.
 * Nothing is returned: the results lie in the player's speed, position and Action, so the speed of
 * the step must be set before.
 */
using static Vardeen.Actors.MainObject;

namespace Vardeen.Actors.People;

/// <summary>How the player meets the tiles of the map.</summary>
internal sealed class TileSteps(Player player)
{
    private const int Ring = 24, ProbeAngle = 44;

    /// <summary>Checks the next step against the map.</summary>
    public void meet(bool isAutomove)
    {
        if (player.isMoveOut)
        {
            return;
        }

        var tile = tileAt(player.x + player.vx, player.y + player.vy);
        // Cleared at each check, so no water carries over from the last step; the early return for
        // isMoveOut leaves both values as they were.
        player.isWater = false;
        player.dyWater = 0;
        if (tile == LoadMap.T_MAP_SLOW)
        {
            if (!player.isMountFly())
            {
                player.slowDown(1);
                player.sink();
            }
        }
        else
        {
            if (tile == LoadMap.T_MAP_STAND)
            {
                if (isAutomove)
                {
                    slide();
                }
                else
                {
                    player.stopAndStand();
                }
            }

            if (tileAt(player.x, player.y) == LoadMap.T_MAP_SLOW && !player.isMountFly())
            {
                player.sink();
            }
        }

        if (player.vx == 0 && player.vy == 0 && !isFree(player.x, player.y))
        {
            leaveObstacle();
        }
    }

    /// <summary>Slides around a blocked tile: left before right, up before down.</summary>
    private void slide()
    {
        int nextX = player.x + player.vx, nextY = player.y + player.vy, tile = LoadMap.wTile, step = player.vMax + player.getVmount();
        if (player.vy != 0)
        {
            var column = nextX / tile;
            if (column >= 1 && isFree(nextX - tile, nextY) && isFree(nextX - tile, player.y))
            {
                player.stepX(-step);
            }
            else if (column < GameCanvas.loadmap.mapW - 1 && isFree(nextX + tile, nextY) && isFree(nextX + tile, player.y))
            {
                player.stepX(step);
            }
            else
            {
                // With both sides shut the vertical speed goes. If vx is 0 as well, nothing is
                // left of the step and the player stands.
                player.vy = 0;
            }

            if (player.vx == 0)
            {
                player.Action = AC_STAND;
            }
        }
        else if (player.vx != 0 && isFree(nextX, player.y - tile) && isFree(player.x, player.y - tile))
        {
            player.stepY(-step);
        }
        else if (player.vx != 0 && isFree(nextX, player.y + tile) && isFree(player.x, player.y + tile))
        {
            player.stepY(step);
        }
        else
        {
            player.stopAndStand();
        }
    }

    /// <summary>Puts the player on the nearest free point of the rings around it.</summary>
    private void leaveObstacle()
    {
        var map = GameCanvas.loadmap;
        var furthest = Math.Max(map.mapW, map.mapH) * LoadMap.wTile;
        // Rings grow by 24 up to the longer side of the map, with nine probes each, at 0, 44, 88
        // and so on to 352 degrees. The first free probe wins; if there is none, the player stays
        // put and the next check at rest searches again.
        for (var radius = Ring; radius <= furthest; radius += Ring)
        {
            for (var angle = 0; angle < 360; angle += ProbeAngle)
            {
                // Reckoned in thousandths, to match the scale of cos and sin: from x 100, radius
                // 24 and a cosine of 500 give 112000, which is 112.
                int px = player.x * 1000 + radius * CRes.cos(angle), py = player.y * 1000 + radius * CRes.sin(angle);
                if (px >= 0 && py >= 0 && isFree(px / 1000, py / 1000))
                {
                    player.x = px / 1000;
                    player.y = py / 1000;
                    player.resetAction();
                    return;
                }
            }
        }
    }
}
