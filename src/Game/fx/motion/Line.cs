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

    public void update()
    {
        x0 += vx;
        x1 += vx;
        y0 += vy;
        y1 += vy;
        f++;
    }
}
