namespace Vardeen.Fx.Bursts;

/// <summary>A ring of signs that turns around somebody who is petrified.</summary>
public sealed class RingBurst(EffectEnd burst) : TimedBurst(burst)
{
    private readonly FrameImage sheet = new(137);

    public override void paint(mGraphics g) => drawLoop(g, sheet, f / 2, x, y);
}
