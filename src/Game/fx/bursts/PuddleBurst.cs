namespace Vardeen.Fx.Bursts;

/// <summary>Poison on the ground that dries up in the end.</summary>
public sealed class PuddleBurst(EffectEnd burst) : HeldBurst(burst, 12, CRes.random(18, 23))
{
    protected override int frameAt(int stepsLeft) => stepsLeft > 4 ? 0 : (4 - stepsLeft) / 2;
}
