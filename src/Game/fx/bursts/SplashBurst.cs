/*
 * Paints a short water splash centred on its point, with a life of 2, and ends itself in the
 * constructor when low graphics are on.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>Where a falling piece meets water.</summary>
public sealed class SplashBurst : BurstKind
{
    private readonly FrameImage sheet = new(28);
    private readonly int firstFrame = 2 * CRes.random(2);

    public SplashBurst(EffectEnd burst) : base(burst)
    {
        life = 2;
        if (GameCanvas.lowGraphic)
        {
            end();
        }
    }

    public override void paint(mGraphics g)
    {
        // Without frames the remainder below would divide by zero.
        if (sheet.nFrame > 0)
        {
            draw(g, sheet, f % sheet.nFrame + firstFrame, x - sheet.frameWidth / 2, y - sheet.frameHeight / 2, anchor: 0);
        }
    }
}
