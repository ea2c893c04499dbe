namespace Vardeen.Actors;

/// <summary>
/// How whoever isn't led by hand comes to a place: along one axis after the other, and past what stands in the way. The
/// practice server's monsters walk by it too.
/// </summary>
public class Steering
{
    /// <summary>Blocked steps after which it walks through, and what the counter restarts from.</summary>
    private const int Tries = 9, Stubborn = 11, FreeSteps = 25;

    /// <summary>How often it met an obstacle lately.</summary>
    public int timeFreeMove;

    /// <summary>It goes along x first.</summary>
    public bool isDirMove;

    /// <summary>The next step to a place that is so far away; none once that is less than a step.</summary>
    public (int vx, int vy) stepTo(int dx, int dy, int step)
    {
        bool isFarX = Math.Abs(dx) >= step, isFarY = Math.Abs(dy) >= step;
        return isFarX && (isDirMove || !isFarY) ? (dx > 0 ? step : -step, 0)
            : isFarY ? (0, dy > 0 ? step : -step)
            : (0, 0);
    }

    /// <summary>Whether the tile ahead holds it up. At an obstacle it tries the other axis a few times, then walks through.</summary>
    public bool isHeldUp(bool isBlocked)
    {
        if (isBlocked && timeFreeMove <= Stubborn)
        {
            isDirMove = !isDirMove;
            countObstacle();
            return true;
        }

        if (timeFreeMove > 0)
        {
            timeFreeMove--;
        }

        return false;
    }

    protected void countObstacle() => timeFreeMove = timeFreeMove < Tries ? timeFreeMove + 1 : FreeSteps;
}
