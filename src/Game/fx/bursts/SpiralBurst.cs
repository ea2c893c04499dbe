/*
 * Keeps the light as a radius and a heading around the burst's aim. While it circles, each step
 * turns the heading, and every second one shortens the radius; below Nearest the light is gone and
 * the burst waits for its trail to fade.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>A light that circles an item cell closer and closer, with a trail of stars.</summary>
public sealed class SpiralBurst : BurstKind
{
    private const int Start = 5, Turn = 14, Nearest = 6, TrailSteps = 7;

    private readonly FrameImage head = new(7), star = new(2);
    private readonly List<Point> trail = [];
    private int radius, heading;

    public SpiralBurst(EffectEnd burst) : base(burst)
    {
        radius = MainObject.getDistance(x - burst.toX, y - burst.toY);
        heading = CRes.angle(x - burst.toX, y - burst.toY);
    }

    public override void step()
    {
        // Comes before the early returns, so that the stars still age when the light is gone.
        age(trail, TrailSteps);
        if (f < Start)
        {
            return;
        }

        if (radius < Nearest)
        {
            if (trail.Count == 0)
            {
                end();
            }

            return;
        }

        heading = CRes.fixangle(heading + Turn);
        var (xHead, yHead) = place();
        // Two steps together turn 14 + 28 = 42 degrees and come one pixel closer.
        if (f % 2 == 0)
        {
            radius--;
            heading = CRes.fixangle(heading + Turn);
        }

        trail.Add(new Point(xHead + CRes.random(-1, 2), yHead + CRes.random(-1, 2)));
    }

    public override void paint(mGraphics g)
    {
        foreach (var point in trail)
        {
            draw(g, star, point.f / 2, point.x, point.y);
        }

        if (radius >= Nearest)
        {
            var (xHead, yHead) = place();
            draw(g, head, f / 2 % 2, xHead, yHead);
        }
    }

    /// <summary>
    /// Multiplies before it divides, as the cosine is in thousandths: radius 20 and cosine 500 give
    /// 10.
    /// </summary>
    private (int x, int y) place() => (burst.toX + radius * CRes.cos(heading) / 1000, burst.toY + radius * CRes.sin(heading) / 1000);
}
