namespace Vardeen.Fx.Bursts;

/// <summary>The frames of an effect picture one after the other, each for so many steps. Other bursts may come out of it, some lower than itself.</summary>
public sealed class LoopBurst : BurstKind
{
    /// <summary>As many steps as the picture has frames.</summary>
    public const int Once = -1;

    private readonly FrameImage sheet;
    private readonly int pace, anchor;
    private readonly (int type, int dy)[] more;

    public LoopBurst(EffectEnd burst, int image, int life, int pace = 1, bool isStanding = false, params (int type, int dy)[] more) : base(burst)
    {
        sheet = new FrameImage(image);
        this.life = life == Once ? sheet.nFrame : life;
        this.pace = pace;
        this.more = more;
        anchor = isStanding ? Standing : Centred;
    }

    public override void step()
    {
        if (f == 1)
        {
            foreach (var (type, dy) in more)
            {
                GameScreen.addEffectEndKill(type, x, y + dy);
            }
        }

        base.step();
    }

    public override void paint(mGraphics g) => drawLoop(g, sheet, f / pace, x, y, anchor);
}
