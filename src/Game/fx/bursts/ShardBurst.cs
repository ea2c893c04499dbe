namespace Vardeen.Fx.Bursts;

/// <summary>Three shards of a block that has broken on the ground. They lie where they fall.</summary>
public sealed class ShardBurst : FallingBurst
{
    public ShardBurst(EffectEnd burst, int image) : base(burst, image)
    {
        life = 21;
        burst.levelPaint = -1;
        for (var i = 0; i < 3; i++)
        {
            pieces.Add(new Point(x + CRes.random_Am_0(3), y + CRes.random_Am_0(3))
            {
                vx = CRes.random(-2, 3),
                vy = -5,
                fRe = CRes.random(6, 12),
                frame = i,
            });
        }
    }

    protected override bool splashes => false;

    protected override void move(Point piece)
    {
        if (piece.f < piece.fRe)
        {
            base.move(piece);
        }
    }
}
