using static Vardeen.Actors.People.Player;

namespace Vardeen.Actors.People;

/// <summary>The road that the player is on, and what he and the server tell each other about where he is.</summary>
internal sealed class OwnRoad(Player player)
{
    private const int Near = 24, LongestWay = 20, AtTile = 6;
    private const int ReportMillis = 250, StoodLong = 21, Displaced = 5;

    /// <summary>When the server was last told where the player is.</summary>
    private long timeSendmove = mSystem.currentTimeMillis();

    /// <summary>Steps in which no key has moved the player, or pushed him against a wall.</summary>
    private int stepsStood;

    public void countStanding(bool isSteered) => stepsStood = isSteered ? 0 : stepsStood + 1;

    /// <summary>
    /// A player who is only a little off, or for whom there is no short way, is put there. Otherwise he walks there, and the
    /// keys wait for him.
    /// </summary>
    public void correct(int x, int y)
    {
        if (Math.Abs(player.x - x) > Near || Math.Abs(player.y - y) > Near)
        {
            const int tile = LoadMap.wTile;
            player.leaveRoad();
            player.resetXY();
            player.posTransRoad = GameScreen.gI().updateFindRoad(x / tile, y / tile, player.x / tile, player.y / tile, LongestWay);
            if (player.posTransRoad?.Length < LongestWay)
            {
                isLockKey = true;
                isSendMove = false;
                (player.xStopMove, player.yStopMove) = (x, y);
                return;
            }
        }
        else if (player.posTransRoad?.Length < LongestWay)
        {
            return;
        }

        player.leaveRoad();
        (player.x, player.y) = (x, y);
        player.resetAction();
        endServerWalk();
    }

    /// <summary>A walk by which the server corrected the player's place is over: the keys work again.</summary>
    public void endServerWalk()
    {
        if (!isSendMove)
        {
            isSendMove = true;
            (player.xStand, player.yStand) = (player.x, player.y);
        }

        if (isLockKey && !GameScreen.help.isLeading)
        {
            isLockKey = false;
        }
    }

    /// <summary>Goes on to the next tile.</summary>
    public void follow(short[] road)
    {
        if (Math.Abs(player.x - player.toX) <= AtTile && Math.Abs(player.y - player.toY) <= AtTile)
        {
            if (player.countAutoMove >= road.Length)
            {
                player.leaveRoad();
                stepsStood = 0;
            }
            else
            {
                var isLast = player.countAutoMove == road.Length - 1;
                (player.toX, player.toY) = isLast && player.xStopMove >= 1 && player.yStopMove >= 1
                    ? (player.xStopMove, player.yStopMove)
                    : middleOf(road[player.countAutoMove]);
                player.countAutoMove++;
            }
        }

        player.move_to_XY();
    }

    /// <summary>Stands still. The tile that the player was on the way to comes first again when he can go on.</summary>
    public void pause()
    {
        if (player.countAutoMove > 0 && (player.toX != player.x || player.toY != player.y))
        {
            player.countAutoMove--;
        }

        player.resetXY();
        player.resetVx_vy();
    }

    /// <summary>Tells the server where the player is: often on the way, and once after the player was moved without walking.</summary>
    public void report()
    {
        var now = mSystem.currentTimeMillis();
        var isOnTheWay = player.posTransRoad != null || stepsStood < 1;
        var isDue = isOnTheWay
            ? now - timeSendmove > ReportMillis
            : stepsStood >= StoodLong && MainObject.getDistance(player.x, player.y, player.xStand, player.yStand) >= Displaced;
        if (!isDue)
        {
            return;
        }

        if (isSendMove && !player.isMoveOut)
        {
            GlobalService.gI().player_move(player.x, player.y);
            timeSendmove = now;
        }

        (player.xStand, player.yStand) = (player.x, player.y);
    }

    private static (int x, int y) middleOf(short tile) =>
        ((ushort)tile / 256 * LoadMap.wTile + LoadMap.wTile / 2, (ushort)tile % 256 * LoadMap.wTile + LoadMap.wTile / 2);
}
