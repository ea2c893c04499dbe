namespace Vardeen.Fx.Skills.Spells;

/// <summary>A charge that hops to its target in strides, glowing, and leaves a streak.</summary>
public abstract class HoppingCharge(EffectSkill effect, int image, int glow) : SkillKind(effect)
{
    private const int Stride = 20, Halo = 44, StreakWidth = 16;

    private FrameImage? sheet;
    private int fromX, fromY, hops;

    public override void cast()
    {
        effect.indexSound = mSound.SOUND_PS_LV3;
        sheet = new FrameImage(image);
        (fromX, fromY) = (x, y);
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
            // It is over in a few steps: the whole way stays lit, or nobody sees where it came from.
            g.drawVfxBeam(fromX, fromY, x, y, StreakWidth, glow, 0.9f);
            g.drawVfxBeam((fromX + x) / 2f, (fromY + y) / 2f, x, y, StreakWidth / 3f, 0xFFFFFF, 0.9f);
        }

        g.drawVfxParticle(x, y, Halo, glow, 0.9f);
        drawLoop(g, sheet, f / 2, x, y);
    }

    /// <summary>What is seen where it hits.</summary>
    protected abstract void land();
}
