namespace Vardeen.Fx.Motion;

/// <summary>A jagged way from one point to another with short branches: a flash, or a crack in the ground.</summary>
public sealed class Lightning
{
    private const int Scale = 1000, Stride = 20, NearEnd = 25, LargestStray = 50;

    private readonly List<(int x0, int y0, int x1, int y1)> path = [], branches = [];

    /// <summary>With <paramref name="isEnd"/> it reaches its end exactly; a crack runs wherever it likes.</summary>
    public Lightning(int xFrom, int yFrom, int xTo, int yTo, bool isEnd)
    {
        var way = CRes.angle(xTo - xFrom, yTo - yFrom);
        var count = CRes.random(3) + MainObject.getDistance(xTo - xFrom, yTo - yFrom) / 15;
        int side = CRes.random(2), stray = 0;
        int x = xFrom * Scale, y = yFrom * Scale;
        for (var i = 1; i < count; i++)
        {
            if (isEnd && (i == count - 1 || MainObject.getDistance(x / Scale - xTo, y / Scale - yTo) < NearEnd))
            {
                addTo(path, ref x, ref y, xTo * Scale, yTo * Scale);
                return;
            }

            // What has strayed far turns back.
            int turn;
            if (Math.Abs(stray) > LargestStray)
            {
                turn = stray <= 0 ? CRes.random(5, 50) : -CRes.random(5, 50);
            }
            else
            {
                turn = isEnd ? CRes.random(5, 50) : CRes.random(10, 40);
                turn = side == i % 2 ? -turn : turn;
            }

            stray += turn;
            walk(path, ref x, ref y, way + turn, Stride + CRes.random_Am_0(10));
            if (CRes.random(6) != 0)
            {
                addBranch(x, y, way + turn, side);
            }
        }
    }

    /// <summary>How many pieces the way and its branches have.</summary>
    public int length => path.Count;

    public int branchLength => branches.Count;

    /// <summary>Draws the first pieces of the way, moved a little; several times side by side they make it thick.</summary>
    public void paint(mGraphics g, int dx, int dy, int color, int pieces = int.MaxValue) => paint(g, path, dx, dy, color, pieces);

    public void paintBranches(mGraphics g, int dx, int dy, int color, int pieces = int.MaxValue) => paint(g, branches, dx, dy, color, pieces);

    private static void paint(mGraphics g, List<(int x0, int y0, int x1, int y1)> lines, int dx, int dy, int color, int pieces)
    {
        g.setColor(color);
        for (var i = 0; i < Math.Min(lines.Count, pieces); i++)
        {
            var (x0, y0, x1, y1) = lines[i];
            g.drawLine(x0 / Scale + dx, y0 / Scale + dy, x1 / Scale + dx, y1 / Scale + dy, mGraphics.isFalse);
        }
    }

    private void addBranch(int x, int y, int heading, int side)
    {
        for (var j = CRes.random(2, 6); j > 0; j--)
        {
            var turn = CRes.random(10, 40);
            walk(branches, ref x, ref y, side == j % 2 ? heading - turn : heading + turn, 5 + CRes.random_Am_0(3));
        }
    }

    private static void walk(List<(int x0, int y0, int x1, int y1)> lines, ref int x, ref int y, int heading, int distance)
    {
        heading = CRes.fixangle(heading);
        addTo(lines, ref x, ref y, x + CRes.cos(heading) * distance, y + CRes.sin(heading) * distance);
    }

    private static void addTo(List<(int x0, int y0, int x1, int y1)> lines, ref int x, ref int y, int toX, int toY)
    {
        lines.Add((x, y, toX, toY));
        (x, y) = (toX, toY);
    }
}
