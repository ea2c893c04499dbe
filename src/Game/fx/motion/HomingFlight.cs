namespace Vardeen.Fx.Motion;

/// <summary>A flight that turns toward its aim and gains speed. Speeds are 1/1024 of a pixel a step.</summary>
public sealed class HomingFlight(int heading, int speed, int gain, int longest)
{
    private const int Reach = 15, Turn = 15, TopSpeed = 8192, Near = 64;

    private int steps;

    public int heading { get; private set; } = heading;

    /// <summary>Straight ahead of an actor.</summary>
    public static int headingOf(int direction) => direction switch
    {
        MainObject.DIR_DOWN => 90,
        MainObject.DIR_UP => 270,
        MainObject.DIR_LEFT => 180,
        _ => 0,
    };

    /// <summary>The next place; null once it has arrived, or has flown too long.</summary>
    public (int x, int y)? next(int x, int y, int toX, int toY)
    {
        int dx = toX - x, dy = toY - y;
        if (++steps > longest || (Math.Abs(dx) <= Reach && Math.Abs(dy) <= Reach))
        {
            return null;
        }

        var wanted = CRes.angle(dx, dy);

        // What has just been passed is left behind for a moment.
        if (Math.Abs(wanted - heading) < 90 || dx * dx + dy * dy > Near * Near)
        {
            turnTo(wanted);
        }

        if (speed < TopSpeed)
        {
            speed += gain;
        }

        var vx = speed * CRes.cos(heading) >> 10;
        var vy = speed * CRes.sin(heading) >> 10;
        return (x + (dx + vx >> 10), y + (dy + vy >> 10));
    }

    private void turnTo(int wanted)
    {
        var by = wanted - heading;
        if (Math.Abs(by) < Turn)
        {
            heading = wanted;
            return;
        }

        heading = CRes.fixangle(heading + (by is >= 0 and < 180 or <= -181 ? Turn : -Turn));
    }
}
