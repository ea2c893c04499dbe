namespace Vardeen.Fx.Bursts;

/// <summary>A mark under an actor that is held in its place. It lasts until a time of the clock.</summary>
public abstract class TimedBurst : BurstKind
{
    private readonly int extraMillis;

    protected TimedBurst(EffectEnd burst, int extraMillis = 0) : base(burst)
    {
        this.extraMillis = extraMillis;
        burst.levelPaint = -1;
    }

    protected long millisLeft => burst.until + extraMillis - mSystem.currentTimeMillis();

    public override void step()
    {
        if (millisLeft < 0)
        {
            end();
        }
    }
}
