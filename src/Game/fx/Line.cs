namespace Vardeen.Fx;

/// <summary>A line that moves along with an effect.</summary>
public class Line
{
    public int x0, y0, x1, y1, vx, vy;

    /// <summary>Steps lived, and the steps it has.</summary>
    public int f, fRe;
    public int idColor, Rec_h;
    public bool is2Line;

    public void setLine(int x0, int y0, int x1, int y1, int vx, int vy, bool is2Line)
    {
        (this.x0, this.y0, this.x1, this.y1) = (x0, y0, x1, y1);
        (this.vx, this.vy) = (vx, vy);
        this.is2Line = is2Line;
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
