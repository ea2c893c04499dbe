namespace Vardeen.Fx.Bursts;

/// <summary>The word that tells of a gained level, on its way up from an upgraded item.</summary>
public sealed class WordBurst : BurstKind
{
    private readonly FrameImage sheet = new(67);

    public WordBurst(EffectEnd burst) : base(burst) => life = 23;

    public override void paint(mGraphics g) => draw(g, sheet, 0, x, y + (life / 2 - f) * 2);
}
