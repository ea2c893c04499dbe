namespace Vardeen.Fx.Bursts;

/// <summary>The torn ground around somebody who is bound. It closes after the binding.</summary>
public sealed class RootBurst(EffectEnd burst) : TimedBurst(burst, 2000)
{
    private readonly FrameImage sheet = new(86);

    public override void paint(mGraphics g)
    {
        if (millisLeft >= 0)
        {
            draw(g, sheet, (int)Math.Min(millisLeft / 1000, 2), x, y);
        }
    }
}
