namespace Vardeen.Fx.Bursts;

/// <summary>A footprint or a hoofprint, turned the way its maker walked.</summary>
public sealed class TrackBurst(EffectEnd burst, int image) : HeldBurst(burst, image, shortened(CRes.random(20, 30)))
{
    protected override int trans => burst.Direction switch
    {
        MainObject.DIR_DOWN => mGraphics.TRANS_ROT180,
        MainObject.DIR_LEFT => mGraphics.TRANS_MIRROR_ROT270,
        MainObject.DIR_RIGHT => mGraphics.TRANS_MIRROR_ROT90,
        _ => mGraphics.TRANS_NONE,
    };
}
