namespace Vardeen.Shell;

/// <summary>A point, or a particle that moves and ages.</summary>
public partial class Point(int x = 0, int y = 0)
{
    public const int DAU_CHAN = 0, DONG_NUOC = 1;

    /// <summary>Frame sets of footprints and ripples, by <see cref="color"/>.</summary>
    public static FrameImage[] FraEffInMap = [];

    public int x = x, y = y, vx, vy;

    /// <summary>Steps lived, steps to live, and the step from which the small frame shows.</summary>
    public int f, fRe, fSmall;

    public int frame, maxframe, color, dis;
    public bool isRemove, isSmall;
    public int g, v, w, h, limitY, x2, y2;
    public string? name;
    public mVector<Point>? vecEffPoint;

    public void update()
    {
        x += vx;
        y += vy;
        f++;
    }
}
