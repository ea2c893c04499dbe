namespace Vardeen.Fx.Skills.Spells;

/// <summary>A charge that hops to its target in strides.</summary>
public abstract class HoppingCharge(EffectSkill effect, int image) : SkillKind(effect)
{
    private const int Stride = 20;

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

    public override void paint(mGraphics g) => drawLoop(g, sheet, f / 2, x, y);

    /// <summary>What is seen where it hits.</summary>
    protected abstract void land();
}
