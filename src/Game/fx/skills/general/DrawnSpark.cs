namespace Vardeen.Fx.Skills.General;

/// <summary>A spark that is drawn in to the place where a great monster has died.</summary>
public sealed class DrawnSpark(EffectSkill effect) : HomingShot(effect, 4)
{
    private const int Speed = 6144, Nearest = 24, Farthest = 48;

    private static readonly int[] images = [103, 104, 23];

    private FrameImage? sheet;

    protected override (int x, int y)? aim => (effect.toX, effect.toY);

    public override void place(int id, sbyte category)
    {
        sheet = new FrameImage(images[CRes.random(images.Length)]);
        (effect.toX, effect.toY) = (x, y);
        x += CRes.random_Am(Nearest, Farthest);
        y += CRes.random_Am(Nearest, Farthest);
        fly(CRes.random(4) * 90, Speed);
    }

    public override void paint(mGraphics g) => paintTrail(g, sheet, 1);
}
