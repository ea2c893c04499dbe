namespace Vardeen.Fx.Bursts;

/// <summary>Golden stars that spring out of an upgraded item and fall down.</summary>
public sealed class FountainBurst : FallingBurst
{
    public FountainBurst(EffectEnd burst) : base(burst, 2)
    {
        life = 30;
        for (var i = 0; i < 30; i++)
        {
            add(CRes.random_Am_0(10), -CRes.random_Am_0(8), CRes.random(0, 4), CRes.random(3, 11));
        }
    }

    protected override bool splashes => false;

    protected override int frameOf(Point piece) => (piece.frame + piece.f / 2) % Math.Max(sheet.nFrame, 1);
}
