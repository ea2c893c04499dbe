namespace Vardeen.Actors.People;

// The server says where the player is.
public partial class Player
{
    private const int Near = 24, LongestWay = 20;

    /// <summary>
    /// A player who is only a little off, or for whom there is no short way, is put there. Otherwise he walks there, and the
    /// keys wait for him.
    /// </summary>
    public void correct(int x, int y)
    {
        if (Math.Abs(this.x - x) > Near || Math.Abs(this.y - y) > Near)
        {
            const int tile = LoadMap.wTile;
            leaveRoad();
            resetXY();
            posTransRoad = GameScreen.gI().updateFindRoad(x / tile, y / tile, this.x / tile, this.y / tile, LongestWay);
            if (posTransRoad?.Length < LongestWay)
            {
                isLockKey = true;
                isSendMove = false;
                (xStopMove, yStopMove) = (x, y);
                return;
            }
        }
        else if (posTransRoad?.Length < LongestWay)
        {
            return;
        }

        leaveRoad();
        (this.x, this.y) = (x, y);
        resetAction();
        endServerWalk();
    }
}
