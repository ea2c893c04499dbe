/*
 * Throws a handful of pieces that FallingBurst moves and paints; as a detail on low graphics it
 * ends at once without any.
 */
namespace Vardeen.Fx.Bursts;

/// <summary>Stones and splinters of armour.</summary>
public sealed class RockBurst : FallingBurst
{
    public RockBurst(EffectEnd burst, int image, int most, bool isDetail) : base(burst, image)
    {
        if (isDetail && GameCanvas.lowGraphic)
        {
            end();
            return;
        }

        life = CRes.random(11, 15);
        // Counts down so that the random number of pieces is drawn only once.
        for (var i = CRes.random(3, most); i > 0; i--)
        {
            add(CRes.random_Am_0(5), CRes.random_Am_0(7), CRes.random(1, 4), CRes.random(6, 9));
        }
    }
}
