namespace Vardeen.Fx.Motion;

/// <summary>Short bright lines that run together at a point. Places and speeds are thousandths of a pixel.</summary>
public sealed class LineSwarm
{
    private const int Scale = 1000;

    private readonly List<Line> lines = [];

    public int count => lines.Count;

    public void clear() => lines.Clear();

    /// <summary>Adds four pairs that come from opposite sides and run through the point.</summary>
    public void addCrossing(int x, int y, int speed, int shortest, int longest, int[] colors)
    {
        for (var sector = 40; sector <= 175; sector += 45)
        {
            var color = colors[CRes.random(2) == 0 ? 2 : CRes.random(3)];
            var length = longest > shortest ? CRes.random(shortest, longest) : shortest;
            int pace = CRes.random(speed, speed + 3), heading = CRes.random(sector - 35, sector), from = CRes.random(13, 23);
            var isDouble = CRes.random(4) == 0;
            add(x, y, heading, from + length, from, pace, color, isDouble);
            add(x, y, heading + 180 + CRes.random_Am(2, 5), from + length, from, pace, color, isDouble);
        }
    }

    /// <summary>Adds a ring of twelve. Some are <paramref name="far"/>: they start further out and are faster.</summary>
    public void addRing(int x, int y, (int least, int most, int speed) near, (int least, int most, int speed) far, int[] colors)
    {
        var phase = CRes.random(30);
        for (var i = 0; i < 12; i++)
        {
            var (least, most, speed) = CRes.random(3) == 0 ? far : near;
            var distance = CRes.random(least, most);
            add(x, y, phase + 30 * i, distance, distance + 6, speed, colors[CRes.random(3)], CRes.random(3) == 0);
        }
    }

    public void step()
    {
        foreach (var line in lines)
        {
            line.update();
        }
    }

    /// <summary>Makes them a fifth faster.</summary>
    public void speedUp()
    {
        foreach (var line in lines)
        {
            line.vx += line.vx / 5;
            line.vy += line.vy / 5;
        }
    }

    public bool isOlderThan(int steps) => lines.Count > 0 && lines[0].f > steps;

    /// <summary>The second of two lines side by side starts <paramref name="slant"/> pixels lower.</summary>
    public void paint(mGraphics g, int slant = 0)
    {
        foreach (var line in lines)
        {
            int x0 = line.x0 / Scale, y0 = line.y0 / Scale, x1 = line.x1 / Scale, y1 = line.y1 / Scale;
            g.setColor(line.idColor);
            g.drawLine(x0, y0, x1, y1, mGraphics.isFalse);
            if (line.is2Line)
            {
                g.drawLine(x0 + 1, y0 + slant, x1 + 1, y1, mGraphics.isFalse);
            }
        }
    }

    private void add(int x, int y, int heading, int start, int end, int speed, int color, bool isDouble)
    {
        heading = CRes.fixangle(heading);
        int dx = CRes.sin(heading), dy = CRes.cos(heading);
        lines.Add(new Line
        {
            x0 = x * Scale - dx * start,
            y0 = y * Scale - dy * start,
            x1 = x * Scale - dx * end,
            y1 = y * Scale - dy * end,
            vx = dx * speed,
            vy = dy * speed,
            idColor = color,
            is2Line = isDouble,
        });
    }
}
