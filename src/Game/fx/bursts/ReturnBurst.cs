namespace Vardeen.Fx.Bursts;

/// <summary>Somebody comes back: a ring and a column of light, then a flash.</summary>
public sealed class ReturnBurst : BurstKind
{
    private readonly FrameImage ring = new(65), column = new(122), flash = new(14);

    public ReturnBurst(EffectEnd burst) : base(burst) => life = 12;

    public override void paint(mGraphics g)
    {
        if (f < life / 2)
        {
            draw(g, ring, f, x, y);
            draw(g, column, 2 - f / 2, x, y, Standing);
        }
        else
        {
            draw(g, flash, f - life / 2, x, y - 20);
        }
    }
}
