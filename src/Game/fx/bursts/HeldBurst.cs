namespace Vardeen.Fx.Bursts;

/// <summary>A mark on the ground that stands for a while and sinks away in its last steps.</summary>
public class HeldBurst : BurstKind
{
    private const int WholeFrame = 2, Sinking = 5;

    private readonly FrameImage sheet;
    private readonly bool opens;

    /// <summary>With <paramref name="opens"/> it also opens step by step.</summary>
    public HeldBurst(EffectEnd burst, int image, int life, bool opens = false) : base(burst)
    {
        sheet = new FrameImage(image);
        this.life = life;
        this.opens = opens;
        burst.levelPaint = -1;
    }

    /// <summary>How the picture is turned.</summary>
    protected virtual int trans => mGraphics.TRANS_NONE;

    public static int longLife() => shortened(CRes.random(74, 85));

    protected static int shortened(int life) => GameCanvas.lowGraphic ? CRes.random(16, 25) : life;

    public override void paint(mGraphics g)
    {
        if (f <= life)
        {
            draw(g, sheet, opens && f < WholeFrame ? f : frameAt(life - f), x, y, trans: trans);
        }
    }

    protected virtual int frameAt(int stepsLeft) => stepsLeft >= Sinking ? WholeFrame : (stepsLeft - 1) / 2;
}
