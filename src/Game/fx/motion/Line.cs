namespace Vardeen.Fx.Motion;

/// <summary>A line that moves along with an effect.</summary>
public sealed class Line
{
    public int x0, y0, x1, y1, vx, vy;

    /// <summary>Steps lived, and the steps it has.</summary>
    public int f, fRe;

    public int idColor, Rec_h;

    /// <summary>Drawn twice, side by side.</summary>
    public bool is2Line;

    /// <summary>One that rises beside a point. The longer it is, the faster it goes and the sooner it ends.</summary>
    public static Line rising(int x, int y)
    {
        var length = CRes.random(3, 12);
        var (steps, speed) = length switch
        {
            < 6 => (16, 2),
            < 9 => (12, 4),
            _ => (9, 5),
        };
        x += CRes.random_Am_0(15);
        y -= CRes.random_Am_0(10);
        return new Line { x0 = x, y0 = y, x1 = x, y1 = y - length, vy = -speed, fRe = steps };
    }

    public void update()
    {
        x0 += vx;
        x1 += vx;
        y0 += vy;
        y1 += vy;
        f++;
    }
}
