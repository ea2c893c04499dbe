/*
 * Plays its frames for three steps each, turned by the burst's Direction, and has no sheet where
 * isLand is false.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>Dust behind the hoofs of a mount.</summary>
public sealed class DustBurst : BurstKind
{
    private readonly FrameImage? sheet;

    public DustBurst(EffectEnd burst) : base(burst)
    {
        life = 9;
        sheet = isLand(x, y) ? new FrameImage(145) : null;
    }

    public override void paint(mGraphics g)
    {
        var trans = burst.Direction switch
        {
            MainObject.DIR_UP => mGraphics.TRANS_ROT180,
            MainObject.DIR_RIGHT => mGraphics.TRANS_MIRROR,
            _ => mGraphics.TRANS_NONE,
        };
        // f 0 to 8 gives frames 0 to 2.
        draw(g, sheet, f / 3, x, y, trans: trans);
    }
}
