/*
 * Throws 40 pieces that lose their speed on the way up and, unlike other falling pieces, get none
 * downwards.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>Lights that rise and hang in the air, then grow dim.</summary>
public sealed class RisingBurst : FallingBurst
{
    public RisingBurst(EffectEnd burst) : base(burst, 66)
    {
        life = 12;
        for (var i = 0; i < 40; i++)
        {
            add(CRes.random_Am_0(10), -CRes.random_Am_0(8), CRes.random(0, 3), CRes.random(3, 11));
        }
    }

    protected override bool splashes => false;

    protected override void move(Point piece)
    {
        piece.update();
        // From vy -3 a piece climbs 3, 2 and 1 pixels, then stays.
        if (piece.vy < 0)
        {
            piece.vy++;
        }
        else
        {
            piece.vx = 0;
        }
    }

    /// <summary>
    /// With life 12, pieces of frame 0 change to the dim one from f 8 on.
    /// </summary>
    protected override int frameOf(Point piece) => dimmed(piece);
}
