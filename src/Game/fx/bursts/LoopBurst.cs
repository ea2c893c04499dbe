namespace Vardeen.Fx.Bursts;

/// <summary>The frames of an effect picture one after the other, each for so many steps.</summary>
public sealed class LoopBurst : BurstKind
{
    /// <summary>As many steps as the picture has frames.</summary>
    public const int Once = -1;

    private readonly FrameImage sheet;
    private readonly int pace, anchor;

    public LoopBurst(EffectEnd burst, int image, int life, int pace = 1, bool isStanding = false) : base(burst)
    {
        sheet = new FrameImage(image);
        this.life = life == Once ? sheet.nFrame : life;
        this.pace = pace;
        anchor = isStanding ? Standing : Centred;
    }

    public override void paint(mGraphics g) => drawLoop(g, sheet, f / pace, x, y, anchor);
}
