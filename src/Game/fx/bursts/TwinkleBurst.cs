/*
 * Scatters seven flames around the burst's point; each step moves some of them at random before
 * the base step runs.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>Flames that go out and flare up again beside each other.</summary>
public sealed class TwinkleBurst : BurstKind
{
    private readonly FrameImage sheet = new(27);
    private readonly Point[] flames = new Point[7];

    public TwinkleBurst(EffectEnd burst) : base(burst)
    {
        life = 15;
        for (var i = 0; i < flames.Length; i++)
        {
            flames[i] = new Point();
            place(flames[i]);
        }
    }

    public override void step()
    {
        foreach (var flame in flames)
        {
            if (CRes.random(3) == 0)
            {
                place(flame);
            }
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
        foreach (var flame in flames)
        {
            // Halving the sum holds each picture for two values of f, while flame.f sets the
            // flames apart.
            drawLoop(g, sheet, (f + flame.f) / 2, flame.x, flame.y);
        }
    }

    private void place(Point flame)
    {
        flame.x = x + CRes.random_Am_0(22);
        flame.y = y + CRes.random_Am_0(8);
        // The bound stays at least 1 even for a sheet without frames.
        flame.f = CRes.random(Math.Max(sheet.nFrame, 1));
    }
}
