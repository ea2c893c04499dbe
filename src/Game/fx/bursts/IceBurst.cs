namespace Vardeen.Fx.Bursts;

/// <summary>A block of ice, which bursts when its time is over.</summary>
public sealed class IceBurst(EffectEnd burst) : TimedBurst(burst)
{
    private const int Ice = 51;

    private readonly EffectAuto block = new(Ice, burst.x, burst.y, 0, 0, 0, 0);

    public override void step()
    {
        block.update();
        base.step();
        if (burst.isRemove)
        {
            GameScreen.addEffectEndKill(EffectEnd.END_PHAO_BANG, x, y);
        }
    }

    public override void paint(mGraphics g) => block.paint(g);
}
