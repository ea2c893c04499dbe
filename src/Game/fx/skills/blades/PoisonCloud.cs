/*
 * Shows a cloud over the target for steps 0 to 2, then bubbles at its feet. ClingingStrike does
 * the following and the timing.
 */
namespace Vardeen.Fx.Skills.Blades;

/// <summary>A cloud of poison, which goes on bubbling.</summary>
public sealed class PoisonCloud(EffectSkill effect) : ClingingStrike(effect)
{
    private FrameImage? cloud, bubbles;

    public override void cast()
    {
        base.cast();
        effect.indexSound = mSound.SOUND_2KIEM_LV2;
        cloud = new FrameImage(70);
        bubbles = new FrameImage(72);
    }

    public override void paint(mGraphics g)
    {
        if (f > 2)
        {
            paintFlickering(g, bubbles, y + 5);
        }
        else if (target != null)
        {
            // The cloud needs the target's height, so it is not drawn when the target is gone.
            drawLoop(g, cloud, f, x, y - target.hOne / 2);
        }
    }

    /// <summary>
    /// The trace is a burst of its own, so no list has to be aged here.
    /// </summary>
    protected override void leaveTrace(int x, int y) => burst(EffectEnd.END_EFF_2KIEM_DOC, x, y);
}
