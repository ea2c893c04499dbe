namespace Vardeen.Fx.Skills.Monsters;

/// <summary>A whirlwind at the feet of the attacker sends others to the targets.</summary>
public sealed class WhirlwindVolley(EffectSkill effect) : BoltVolley(effect)
{
    private FrameImage? wind;

    public override void cast()
    {
        base.cast();
        wind = new FrameImage(63);
    }

    public override void paint(mGraphics g)
    {
        var feet = (caster?.hOne ?? 0) / 2;
        if (f < life)
        {
            drawLoop(g, wind, f / 2, x, y + feet, Standing);
        }

        foreach (var bolt in bolts)
        {
            drawLoop(g, wind, f / 2, bolt.x, bolt.y + feet, Standing);
        }
    }
}
