/*
 * Draws a picture at the targets' points for a life of 20 steps, with bursts where it breaks out,
 * and shortens it as the life runs out.
 */
namespace Vardeen.Fx.Skills;

/// <summary>Blades, ice or stone that stand under every target and sink away in their last steps.</summary>
public class RisingSpikes(EffectSkill effect, int image, int firstBurst, int mark, int sound) : TargetStrike(effect)
{
    private const int Sinking = 5;

    private FrameImage? spikes, dust;

    public override void cast()
    {
        base.cast();
        life = 20;
        // Must be set in cast, because EffectSkill plays indexSound right after it.
        effect.indexSound = sound;
        spikes = new FrameImage(image);
        dust = new FrameImage(53);
    }

    protected override void breakOut(Point point)
    {
        burst(EffectEnd.END_ROCK, point.x, point.y);
        if (firstBurst != EffectEnd.END_ROCK)
        {
            burst(firstBurst, point.x, point.y);
        }

        burst(mark, point.x, point.y - 2);
    }

    public override void paint(mGraphics g)
    {
        if (spikes is not { nFrame: > 0 })
        {
            return;
        }

        var left = life - f;
        // In the last steps only the top rows are drawn. The division comes first and drops the
        // remainder: a height of 48 gives 9 a step, so 4 steps left show 45 rows and 0 left show
        // 9.
        var height = left >= Sinking ? spikes.frameHeight : spikes.frameHeight / Sinking * (left + 1);
        var picture = ImageEffect.setImage(spikes.Id);
        foreach (var point in points)
        {
            g.drawRegion(picture, 0, 0, spikes.frameWidth, height, mGraphics.TRANS_NONE, point.x, point.y, Standing, mGraphics.isTrue);
            if (f <= 2)
            {
                draw(g, dust, f, point.x, point.y + 10, Standing);
            }
        }
    }
}
