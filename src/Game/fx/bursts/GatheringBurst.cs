namespace Vardeen.Fx.Bursts;

/// <summary>Where a great monster has died, sparks gather for a while.</summary>
public sealed class GatheringBurst : BurstKind
{
    private const int SparkMillis = 400;

    public GatheringBurst(EffectEnd burst) : base(burst) => life = 55;

    public override void step()
    {
        if (CRes.random(2) == 0)
        {
            GameScreen.addEffectKill(EffectSkill.EFF_HUT_MP_HP, x, y, SparkMillis, -1, 0);
        }

        base.step();
    }

    public override void paint(mGraphics g)
    {
    }
}
