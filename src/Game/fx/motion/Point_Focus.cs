namespace Vardeen.Fx.Motion;

/// <summary>A particle that flies straight from one point to another, in whole steps.</summary>
public sealed class Point_Focus
{
    public int x, y, vx, vy;

    /// <summary>Where it is bound for.</summary>
    public readonly int toX, toY;

    /// <summary>Steps flown, and the steps that the flight takes.</summary>
    public int f, fRe;

    /// <summary>The direction in which a bullet is drawn.</summary>
    public int frame;

    public Point_Focus(int x, int y, int toX, int toY, int speed)
    {
        (this.x, this.y) = (x, y);
        (this.toX, this.toY) = (toX, toY);
        var dx = toX == x ? 1 : toX - x;
        var dy = toY == y ? 1 : toY - y;
        fRe = Math.Max(MainObject.getDistance(dx, dy) / Math.Max(speed, 1), 1);
        vx = dx / fRe;
        vy = dy / fRe;
        frame = Bullets.setFrameAngle(CRes.angle(dx, dy));
    }

    public bool hasArrived => f >= fRe;

    public void update_Vx_Vy()
    {
        f++;
        x += vx;
        y += vy;
    }
}
