namespace Vardeen.Fx.Skills.Spells;

/// <summary>A charge that hops to its target in strides, glowing, with a streak behind it.</summary>
public abstract class HoppingCharge(EffectSkill effect, int image, int glow) : SkillKind(effect)
{
    private const int Stride = 20, Halo = 44, StreakLength = 56, StreakWidth = 16;

    private FrameImage? sheet;
    private int fromX, fromY, hops, heading;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_PS_LV3;
        sheet = new FrameImage(image);
        (fromX, fromY) = (x, y);
        heading = CRes.angle(effect.toX - x, effect.toY - y);
        hops = Math.Max((Math.Abs(effect.toX - x) + Math.Abs(effect.toY - y)) / Stride, 2);
    }

    public override void step()
    {
        if (f >= hops)
        {
            end();
            land();
            return;
        }

        x = fromX + f * (effect.toX - fromX) / hops;
        y = fromY + f * (effect.toY - fromY) / hops;
    }

    public override void paint(mGraphics g)
    {
        if (f > 0)
        {
            int back = StreakLength / 2, tailX = x - CRes.cos(heading) * back / 1000, tailY = y - CRes.sin(heading) * back / 1000;
            g.drawVfxSpark(tailX, tailY, StreakLength, StreakWidth, heading, glow, 0.9f);
        }

        g.drawVfxParticle(x, y, Halo, glow, 0.9f);
        drawLoop(g, sheet, f / 2, x, y);
    }

    /// <summary>What is seen where it hits.</summary>
    protected abstract void land();
}
