namespace Vardeen.Fx.Bursts;

/// <summary>Sparks of fire or ice, which grow dim at the end.</summary>
public sealed class SparkBurst : FallingBurst
{
    public SparkBurst(EffectEnd burst, int image) : base(burst, image)
    {
        if (GameCanvas.lowGraphic)
        {
            end();
            return;
        }

        life = 12;
        for (var i = CRes.random(7, 12); i > 0; i--)
        {
            add(CRes.random_Am_0(4), CRes.random_Am_0(5), CRes.random(0, 3), CRes.random(5, 9));
        }
    }

    protected override int frameOf(Point piece) => dimmed(piece);
}
