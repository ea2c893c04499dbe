namespace Vardeen.Fx.Bursts;

/// <summary>A mark on the ground that stands for a while and sinks away in its last steps.</summary>
public sealed class HeldBurst : BurstKind
{
    private const int WholeFrame = 2;

    private readonly FrameImage sheet;

    public HeldBurst(EffectEnd burst, int image, int life) : base(burst)
    {
        sheet = new FrameImage(image);
        this.life = life;
        burst.levelPaint = -1;
    }

    public static int longLife() => GameCanvas.lowGraphic ? CRes.random(16, 25) : CRes.random(74, 85);

    public override void paint(mGraphics g)
    {
        if (f <= life)
        {
            draw(g, sheet, f <= life - 5 ? WholeFrame : (life - f - 1) / 2, x, y);
        }
    }
}
