namespace Vardeen.World;

/// <summary>A point, or a particle that moves and ages.</summary>
public class Point(int x = 0, int y = 0)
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

    /// <summary>Ages a mark on the ground. Footprints stay until there are ten of them.</summary>
    public void updateInMap()
    {
        if (color == DAU_CHAN && GameScreen.vecStep.size() < 10)
        {
            return;
        }

        f++;
        if (maxframe > 1 && (++frame + 1) / 2 >= maxframe)
        {
            frame = 0;
        }

        isRemove |= f == fRe;
    }

    public void paint(mGraphics g)
    {
        if (!isRemove && (uint)color < (uint)FraEffInMap.Length)
        {
            var small = isSmall && f >= fSmall ? 1 : 0;
            FraEffInMap[color].drawFrame(frame / 2 + small, x, y, dis, mGraphics.HCENTER | mGraphics.VCENTER, g);
        }
    }
}
